import type { PluginRequest } from '#morvane'
import { answeredBy } from '../../page/device'

/** The database in which the device remembers, across starts of the app, who signs in on it and how. */
const loginState = { id: 'QWE42K', databaseName: 'Halvern_SIT' }

/** At most one row: fingerprint login is set up on this device. */
export const fingerprintTable = {
  create: 'CREATE TABLE IF NOT EXISTS tb_user_FPTdetails(TouchID VARCHAR (255), FPTFailCount INT NOT NULL)',
  add: "INSERT OR REPLACE INTO tb_user_FPTdetails VALUES ('R','0')",
  read: 'SELECT * FROM tb_user_FPTdetails',
  empty: 'DELETE FROM tb_user_FPTdetails',
  mark: "UPDATE tb_user_FPTdetails SET TouchID ='N'",
} as const

export const contactTable = {
  create:
    'CREATE TABLE IF NOT EXISTS tb_user_cdetails(custID VARCHAR (255), mobileNo VARCHAR (255), emailID VARCHAR (255))',
  add: (...values: readonly string[]) =>
    `INSERT OR REPLACE INTO tb_user_cdetails VALUES (${values.map(literalOf).join(',')})`,
  read: 'SELECT * FROM tb_user_cdetails',
  empty: 'DELETE FROM tb_user_cdetails',
} as const

export const literalOf = (value: string): string => `'${value.replaceAll("'", "''")}'`

export const sendStatement = (executeQuery: string, answers: PluginRequest, place: object = loginState): void =>
  morvane.plugin.executeSql({ ...place, executeQuery, ...answers })
/** For operations whose answers go to `<name>Success` and `<name>Fail`. */
export const runStatement = (name: string, executeQuery: string): void =>
  sendStatement(executeQuery, answeredBy(`${name}Success`, `${name}Fail`))
