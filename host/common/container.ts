import { callPage, readOrder } from './answer'

/**
 * Completes a host: what a browser cannot do answers its caller with a plain refusal, so that every request ends.
 */
export function container<Bridge extends object>(bodies: Partial<Bridge>): Bridge {
  return new Proxy(bodies, {
    get: (methods, name) => methods[name as keyof Bridge] ?? refuse(String(name)),
  }) as Bridge
}

const refuse =
  (name: string) =>
  (...args: readonly string[]): string => {
    const record = args.find((text) => text.includes('"failureCallback"'))
    const refusal = { errorCode: 'MRV-CNT-200', errorMessage: `This browser offers no ${name}` }
    if (record) callPage(readOrder(record)?.failureCallback, refusal)
    return ''
  }
