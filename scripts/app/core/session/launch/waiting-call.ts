/*
 * Runs a call text, then looks at a named flag every half second and runs the next call once it is
 * truthy.
 */
import { readName, runCall } from '#morvane'

const pause = 500

export function executeFunctionInSync(call: string, flag: string, next: string): void {
  runCall(call)
  morvane.app.executepostCallBackFun(flag, next)
}

export function executepostCallBackFun(flag: string, next: string): void {
  setTimeout(() => {
    if (readName(flag)) runCall(next)
    else morvane.app.executepostCallBackFun(flag, next)
  }, pause)
}
