/** Puts a family's operations into their namespace, checked against its contract. */
export function provide<Namespace extends object>(namespace: Namespace, operations: Partial<Namespace>): void {
  Object.assign(namespace, operations)
}
