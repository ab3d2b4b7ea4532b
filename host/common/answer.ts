/**
 * The container answers by calling a function of the page by its name, with one result record, in a turn of its own.
 */
export function callPage(name: unknown, result: object): void {
  if (typeof name !== 'string' || !name.trim()) return
  setTimeout(() => {
    let owner: unknown = globalThis
    let value: unknown = globalThis
    for (const part of name.split('.')) [owner, value] = [value, (value as Record<string, unknown> | undefined)?.[part]]
    if (typeof value === 'function') value.call(owner, result)
    else console.error(`The page has no function ${name} for the container's answer`)
  })
}

export interface Order extends Record<string, unknown> {
  readonly successCallback?: string
  readonly failureCallback?: string
}

export function readOrder(text: string): Order | undefined {
  try {
    return JSON.parse(text) as Order
  } catch {
    callPage('jsonParseExceptionCallBack', { errorCode: 'MRV-CNT-077' })
    return undefined
  }
}

/** An operation that works on its record and answers through the record's callbacks. */
export const operation =
  (work: (order: Order) => object | Promise<object>) =>
  (text: string): void => {
    const order = readOrder(text)
    if (!order) return
    new Promise<object>((resolve) => resolve(work(order))).then(
      (result) => callPage(order.successCallback, result),
      (failure: unknown) =>
        callPage(
          order.failureCallback,
          failure instanceof Refusal ? failure.record : { errorCode: 'MRV-CNT-200', errorMessage: String(failure) },
        ),
    )
  }

/** A failure that the page is told about, with the container's own code. */
export class Refusal extends Error {
  constructor(readonly record: { readonly errorCode: string; readonly errorMessage: string; readonly error?: string }) {
    super(record.errorMessage)
  }
}
