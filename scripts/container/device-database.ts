import type { PluginRequest } from './contract'
import { order, type Order } from './orders/order'
import { answersSuccess } from './orders/rules'

export interface SqlAnswer {
  /** "success" for a statement without rows, else the rows. */
  readonly sqlResult: 'success' | readonly Readonly<Record<string, unknown>>[]
}

/** The device's own databases, and the push messages that it keeps. */
interface DatabaseOps {
  /** Runs one statement (`executeQuery`) on the database `databaseName`: answers `sqlResult`. */
  executeSql: Order
  offlineData: (query: string) => void
  offlineSuccess: (answer: SqlAnswer) => void
  offlineFailure: (answer?: object) => void

  shownotification: Order
  deletenotification: Order
  getNotification: Order
  deleteNotification: Order
  updateNotification: Order
}
declare global {
  interface MorvanePlugin extends DatabaseOps {
    /** The database of a web container that has one. */
    offlineDB?: string
  }
  interface MorvaneOffline {
    /** Takes what the store of unsent requests was told: "S", "F", or the rows as JSON. */
    executeSqlCallBack?: (answer: string) => void
  }
}

const database = 'APPSDB'
const run = (request: PluginRequest, id: unknown, databaseName: string, executeQuery: string): void =>
  morvane.plugin.executeSql({ ...request, id, databaseName, executeQuery })

const rowOf = ({ notificationID }: PluginRequest): number => Number.parseInt(String(notificationID), 10) || 0
const textOf = (value: unknown): string => `'${String(value ?? '').replaceAll("'", "''")}'`

export const databaseOps: DatabaseOps = {
  executeSql: order('storagePlugin', answersSuccess),
  offlineData: (query) =>
    run(
      { successCallback: 'morvane.plugin.offlineSuccess', failureCallback: 'morvane.plugin.offlineFailure' },
      'offlineID',
      database,
      query,
    ),
  offlineSuccess: ({ sqlResult }) =>
    morvane.offline.executeSqlCallBack?.(sqlResult === 'success' ? 'S' : JSON.stringify(sqlResult)),
  offlineFailure: () => morvane.offline.executeSqlCallBack?.('F'),

  shownotification: order('showPushMessages'),
  deletenotification: order('deletePushMessages'),
  getNotification: (request) => run(request, 1, database, 'SELECT * FROM tb_notifications'),
  deleteNotification: (request) =>
    run(request, request.notificationID, database, `DELETE FROM tb_notifications WHERE id = ${rowOf(request)}`),
  updateNotification: (request) =>
    run(
      request,
      request.notificationID,
      'notificationDB',
      `UPDATE tb_notifications SET readFlag = ${textOf(request.readFlag)} WHERE id = ${rowOf(request)}`,
    ),
}
