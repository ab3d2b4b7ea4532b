import type { AndroidBridge } from '../../../host/contract'
import type { PluginRequest } from '../contract'
import type { Order } from './contract'
import { firstFault, type Rule } from './rules'

/** The container's methods that take one record. */
type Method = { [Name in keyof AndroidBridge]: Parameters<AndroidBridge[Name]> extends [string] ? Name : never }[keyof AndroidBridge]

/** Whether a request breaks a rule; the first fault is told. */
export function isRefused(rules: readonly Rule[], request: PluginRequest): boolean {
  const fault = firstFault(rules, request)
  if (fault) morvane.util.displayMessage(fault)
  return fault !== undefined
}

/** An order is one method of the container, called with the request and what the bridge itself adds to it. */
export const order = (method: Method, rules: readonly Rule[] = [], added: object = {}): Order => (request) => {
  if (!isRefused(rules, request)) Android[method](JSON.stringify({ ...request, ...added }))
}
