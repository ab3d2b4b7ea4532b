/*
 * Makes the rule lists that guard the orders callable as yes-or-no checks. Each list in checks
 * becomes a function of the same name, and checkOps adds those for app names, callbacks and
 * ranges.
 */
import type { PluginRequest } from '../contract'
import { isRefused } from './order'
import { checks, hasAppName, validateinrange, type Rule } from './rules'

type Check = (request: PluginRequest) => boolean
type NameCheck = (appName: string) => boolean

/** The checks by themselves: false after the message of the first fault. */
interface CheckOps extends Record<keyof typeof checks, Check> {
  validatelaunchApp: NameCheck
  validatesubappDelete: NameCheck
  validateupgradeApp: NameCheck
  validategetCurrentVersion: NameCheck
  successcallvalidate: Check
  failurecallvalidate: Check
  validateinrange: typeof validateinrange
}
declare global {
  interface MorvanePlugin extends CheckOps {}
}

const check =
  (rules: readonly Rule[]): Check =>
  (request) =>
    !isRefused(rules, request)
/**
 * Built from the entries, so a list added to checks gets its function here too. Object.fromEntries
 * forgets the names, hence the cast.
 */
const named = Object.fromEntries(Object.entries(checks).map(([name, rules]) => [name, check(rules)])) as Record<
  keyof typeof checks,
  Check
>
/**
 * The rules read a request, so the bare name is wrapped in one.
 */
export const isNamed: NameCheck = (appId) => !isRefused(hasAppName, { appId })

export const checkOps: CheckOps = {
  ...named,
  validatelaunchApp: isNamed,
  validatesubappDelete: isNamed,
  validateupgradeApp: isNamed,
  validategetCurrentVersion: isNamed,
  // Shows no message; an empty name counts as missing.
  successcallvalidate: ({ successCallback }) => Boolean(successCallback),
  failurecallvalidate: ({ failureCallback }) => Boolean(failureCallback),
  validateinrange,
}
