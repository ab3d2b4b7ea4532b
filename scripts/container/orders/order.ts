import type { AndroidBridge } from '../../../host/contract'
import type { PluginRequest } from '../contract'
import { firstFault, type Rule } from './rules'

/**
 * An order to the device. It returns at once; the container then calls the function that the request names as
 * `successCallback` or `failureCallback`, with one record. A request that the device could not use is refused with its
 * message, and neither the container nor a callback is called.
 */
export type Order = (request: PluginRequest) => void

/** The container's methods that take one record. */
type Method = {
  [Name in keyof AndroidBridge]: Parameters<AndroidBridge[Name]> extends [string] ? Name : never
}[keyof AndroidBridge]

/** Whether a request breaks a rule; the first fault is told. */
export function isRefused(rules: readonly Rule[], request: PluginRequest): boolean {
  const fault = firstFault(rules, request)
  if (fault) morvane.util.displayMessage(fault)
  return fault !== undefined
}

/** The container gets the request, with what the bridge itself adds to it, as one record. */
export const order =
  (send: Method | ((record: string) => void), rules: readonly Rule[] = [], added: object = {}): Order =>
  (request) => {
    if (isRefused(rules, request)) return
    const record = JSON.stringify({ ...request, ...added })
    if (typeof send === 'string') Android[send](record)
    else send(record)
  }
