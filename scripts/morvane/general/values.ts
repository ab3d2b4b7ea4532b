/** The small operations that every screen uses. Their names and answers are fixed by some thousand callers. */
export const isNull = (value: unknown): value is null | undefined | '' =>
  value === null || value === undefined || value === ''

/**
 * Arrays and null are told apart first, since `typeof` calls both 'object'.
 */
const getDataType = (value: unknown): string =>
  Array.isArray(value) ? 'Array' : value === null ? 'Null' : typeof value === 'object' ? 'Object' : typeof value

/**
 * Reads the leading digits only: '12px' gives 12, '2.9' gives 2, and a text that starts with no
 * number gives null.
 */
export function getInt(value: unknown): number | null {
  const number = Number.parseInt(String(value), 10)
  return Number.isNaN(number) ? null : number
}

function getFloat(value: unknown): number | null {
  const number = Number.parseFloat(String(value))
  return Number.isNaN(number) ? null : number
}

/**
 * A deep copy, so changes to it leave the source alone. It throws on a function within the value.
 */
const copyJSONObject = <Value>(value: Value): Value => structuredClone(value)

function getObjRowNumber(element: Element): number {
  // An absent attribute is read as the text 'null', which is no number, so the row is -1.
  return getInt(element.getAttribute('rowno')) ?? -1
}

function getObjIdWORowNumber(element: Element): string {
  const row = getObjRowNumber(element)
  const tail = `_${row}`
  // With `rowno` 3, 'amount_3' becomes 'amount'. An id without that exact ending is left whole.
  return row >= 0 && element.id.endsWith(tail) ? element.id.slice(0, -tail.length) : element.id
}

export function groupFunction(values: readonly unknown[], name: string): number | undefined {
  // What is no number counts as 0 and still counts in the average: ['', 4] gives 4 / 2 = 2.
  const numbers = values.map((value) => getInt(value) ?? 0)
  const sum = numbers.reduce((total, number) => total + number, 0)
  const functions: Record<string, () => number | undefined> = {
    sum: () => sum,
    // The check for 0 also covers an empty list, where 0 / 0 would give NaN.
    avg: () => (sum === 0 ? 0 : sum / numbers.length),
    min: () => (numbers.length ? Math.min(...numbers) : undefined),
    max: () => (numbers.length ? Math.max(...numbers) : undefined),
  }
  // Only own keys count, so a name such as 'toString' is not run as a function.
  const run = Object.hasOwn(functions, name) ? functions[name] : undefined
  if (run) return run()
  alert('not a valid function')
  return 0
}

function populateDefProps<Target extends object>(record: Target, property: string, value: unknown): Target {
  const fields = record as Record<string, unknown>
  // Changes the record itself; 0 and false count as filled in and stay.
  if (isNull(fields[property])) fields[property] = value
  return record
}

export const generalOps = {
  isNull,
  getDataType,
  getInt,
  getFloat,
  copyJSONObject,
  getObjRowNumber,
  getObjIdWORowNumber,
  groupFunction,
  populateDefProps,
  getNewArray: () => [],
  getNewObject: () => ({}),
  containsKey: (map: object, key: string) => Object.hasOwn(map, key),
  containsArrayElm: (list: readonly unknown[], value: unknown) => list.includes(value),
  isObjectEmpty: (record: object) => Object.keys(record).length === 0,
  // `find` is taken literally: signs that mean something in a pattern or a replacement have no
  // effect here.
  replaceAll: (text: string, find: string, replacement: string) => text.split(find).join(replacement),
}
