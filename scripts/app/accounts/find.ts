/** The first record with a field that reads like the searched text, in capitals or not; -1 when there is none. */
export function findRecord(records: readonly object[], text: string): number {
  const wanted = text.toUpperCase()
  return wanted
    ? records.findIndex((record) => Object.values(record).some((value) => String(value).toUpperCase() === wanted))
    : -1
}
