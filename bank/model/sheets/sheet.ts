/** One sheet of a spreadsheet. Numbers are amounts of rupees, shown with two decimals. */
export interface Sheet {
  readonly name: string
  /** Of the columns, in letters. */
  readonly widths: readonly number[]
  readonly rows: readonly (readonly (string | number)[])[]
}

/** Both formats write their numbers with the lowest byte first. */
function numbers(size: number, values: readonly number[]): Buffer {
  const bytes = Buffer.alloc(size * values.length)
  values.forEach((value, at) => bytes.writeUIntLE(value >>> 0, at * size, size))
  return bytes
}
export const shorts = (...values: number[]): Buffer => numbers(2, values)
export const longs = (...values: number[]): Buffer => numbers(4, values)
