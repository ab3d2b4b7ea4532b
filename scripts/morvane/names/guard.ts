/** Runs a step whose failure must not stop its caller. The developer sees it in the console. */
export function guard<Result>(where: string, step: () => Result): Result | undefined {
  try {
    return step()
  } catch (failure) {
    console.error(`${where} failed:`, failure)
    return undefined
  }
}

/**
 * The same for a step that answers the customer, the bank or the device: somebody may be waiting, so the app hears of
 * its failure.
 */
export function guardHandler<Result>(where: string, step: () => Result): Result | undefined {
  const outcome = guard(where, () => ({ result: step() }))
  if (!outcome) callHook('handlerFailed')
  return outcome?.result
}

type Hook = (...args: unknown[]) => unknown
const hook = (name: string): Hook | undefined => {
  const value = (morvane.app as unknown as Record<string, unknown>)[name]
  return typeof value === 'function' ? (value as Hook) : undefined
}

/** Calls an optional hook of the bank app and hands back its answer. */
export const callHook = (name: string, ...args: unknown[]): unknown => {
  const operation = hook(name)
  return operation && guard(`Hook ${name}`, () => operation.apply(morvane.app, args))
}

/** Asks a hook that may say no: only false is a no, whatever else it answers, and also when it is absent or fails. */
export const askHook = (name: string, ...args: unknown[]): boolean => callHook(name, ...args) !== false
