/** The bridge takes a statement as text alone: every value passes here on its way into one. */
export type Values = Readonly<Record<string, string | number>>

/**
 * A number loses its fraction and NaN becomes 0, so 12.7 gives 12; a text is quoted with its inner
 * quotes doubled, so it's gives 'it''s'.
 */
const literal = (value: string | number): string =>
  typeof value === 'number' ? String(Math.trunc(value) || 0) : `'${value.replaceAll("'", "''")}'`
const pairs = (values: Values): string[] =>
  Object.entries(values).map(([column, value]) => `${column} = ${literal(value)}`)

export const matching = (values: Values): string => pairs(values).join(' AND ')
export const assigning = (values: Values): string => pairs(values).join(', ')
/**
 * References become numbers before they are written, so the text '7' and the number 7 both give an
 * unquoted 7.
 */
export const among = (column: string, references: readonly (string | number)[]): string =>
  `${column} IN (${references.map((reference) => literal(Number(reference))).join(', ')})`

export const insertion = (table: string, values: Values): string =>
  `INSERT INTO ${table} (${Object.keys(values).join(', ')}) VALUES (${Object.values(values).map(literal).join(', ')})`
