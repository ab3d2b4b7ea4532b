/** One row of the bench: what was measured, and the most that it may be. */
export interface Figure {
  readonly what: string
  readonly value: number
  readonly limit: number
  readonly unit: string
  readonly note?: string
}

export const median = (values: readonly number[]): number =>
  values.toSorted((one, other) => one - other)[values.length >> 1]!

export const isKept = ({ value, limit }: Figure): boolean => value <= limit

export function lineOf(figure: Figure): string {
  const { what, value, limit, unit, note } = figure
  const amount = `${Number(value.toPrecision(3))} ${unit}`.trim()
  return `${isKept(figure) ? '✔' : '✖'} ${what}: ${amount} (at most ${limit}${note ? `; ${note}` : ''})`
}
