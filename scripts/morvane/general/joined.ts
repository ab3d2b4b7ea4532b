/** Values as a list query takes them. Empty ones are left out; what stands first has no separator before it. */
export const joined = (values: readonly (string | null | undefined)[]): string =>
  values.map((value, at) => (value ? `${at > 0 ? '|' : ''}${value}` : '')).join('')
