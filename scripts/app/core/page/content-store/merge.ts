type Plain = Record<string, unknown>
const isPlain = (value: unknown): value is Plain =>
  typeof value === 'object' &&
  value !== null &&
  [Object.prototype, null].includes(Object.getPrototypeOf(value) as object | null)

/**
 * The value that stands under a name after `added` was stored over `old`: records and lists merge member by member
 * into the old ones, an absent value changes nothing, anything else replaces.
 */
export function merged(old: unknown, added: unknown): unknown {
  if (added === undefined) return old
  if (Array.isArray(added))
    return mergeInto(Array.isArray(old) ? (old as unknown as Plain) : ([] as unknown as Plain), added)
  if (isPlain(added)) return mergeInto(isPlain(old) ? old : {}, added)
  return added
}

function mergeInto(target: Plain, added: object): Plain {
  for (const [name, value] of Object.entries(added)) {
    if (name === '__proto__' || value === undefined) continue
    target[name] = merged(Object.hasOwn(target, name) ? target[name] : undefined, value)
  }
  return target
}
