import { among, assigning, matching, type Values } from '../database/sql'
import { Statements } from '../database/statements'
import type { OfflineAction } from './contract'

/** The requests that did not go through. Rows outlive a session, and each user sees their own alone. */
export const table = 'TB_TESK_OFFLINE_DATA'
const texts = [
  'USERID',
  'SCREENID',
  'INTERFACEID',
  'SCREENPAYLOAD',
  'SCREENRESPONSE',
  'STATUS',
  'APPJSONSTR',
  'APPREQBODY',
  'STARTTIME',
  'ENDTIME',
].map((column) => `${column} TEXT`)

export const statements = new Statements<OfflineAction>(
  `CREATE TABLE IF NOT EXISTS ${table} (REFNO INTEGER PRIMARY KEY AUTOINCREMENT, ${texts.join(', ')})`,
  (statement) => morvane.plugin.offlineData(statement),
  (action) => morvane.offline.setofflineaction(action),
)

export const currentUser = (): string => morvane.plugin.retrieve('USERID') ?? ''

export const deleteSql: MorvaneOffline['deleteSql'] = (references) =>
  `DELETE FROM ${table} WHERE ${matching({ USERID: currentUser() })} AND ${among('REFNO', references)}`

export function update(action: OfflineAction, reference: string, values: Values): Promise<boolean> {
  const statement = morvane.offline.updateSql(table, assigning(values), matching({ REFNO: Number(reference) }))
  return statements.change(action, statement)
}

/** Rows that the bank has taken, until the table says so. No query finds them, and a logout keeps the key. */
const deliveredKey = 'OFFLINEDELIVERED'
const delivered = (): string[] => morvane.plugin.retrieve(deliveredKey)?.split(',') ?? []
export const isDelivered = (reference: string): boolean => delivered().includes(reference)

/** Writes down that a row has gone through. Should that fail, or the app end meanwhile, it is still not sent again. */
export async function markDelivered(reference: string, write: () => Promise<boolean>): Promise<boolean> {
  const { plugin } = morvane
  plugin.store(deliveredKey, [...delivered(), reference].join())
  const isWritten = await write()
  if (isWritten)
    plugin.store(
      deliveredKey,
      delivered()
        .filter((other) => other !== reference)
        .join(),
    )
  return isWritten
}

/** By its number alone: whoever is signed in by now, the mark must not be taken off a row that has stayed. */
export const deleteDelivered = (reference: string): Promise<boolean> =>
  markDelivered(reference, () =>
    statements.change('DELETEDATA', `DELETE FROM ${table} WHERE ${among('REFNO', [reference])}`),
  )

/** Makes up for what could not be written then. */
export async function dropDelivered(): Promise<void> {
  for (const reference of new Set(delivered())) await deleteDelivered(reference)
}

export const selection = (columns: string, values: Values = {}): string =>
  `SELECT ${columns} FROM ${table} WHERE ${matching({ USERID: currentUser(), ...values })} ` +
  `AND NOT ${among('REFNO', delivered())} ORDER BY REFNO`

/** Stored replies bear this in place of each apostrophe. */
const apostrophe = 'M@#VR%Q'
export const storedReply = (body: object | null | undefined): string =>
  body ? JSON.stringify(body).replaceAll("'", apostrophe) : ''
export const readReply = (text: string): string => text.replaceAll(apostrophe, "'")
