import type { Problem } from '../orders/kit'

/** One message for all that a form lacks; each of these fields is marked. By their ids. */
export function missingOf(values: Readonly<Record<string, unknown>>, code = 'QPLD-ERROR-001'): Problem[] {
  const fields = Object.keys(values).filter((id) => !values[id])
  return fields.length ? [{ code, text: 'POPMSG_ID_347', fields, missing: true }] : []
}
