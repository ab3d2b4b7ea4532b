import { type Call, readList, type ReplyBody, readVerdict, saysRefused, sendOperation, tellUnknown } from '#core'
import type { ServerError } from '#morvane'

/** "success" is only the envelope: the bank may still refuse inside it, at the top or in one of its blocks. */
export const wentWell = ({ status, body }: { readonly status: string; readonly body?: object }): boolean =>
  status === 'success' && readVerdict(body).result !== 'error' && !saysRefused(body as ReplyBody | undefined)

/**
 * Keeps or deletes a record for which the bank answers no result, only whether it went well. Twice would cost nothing,
 * so a failure that it names is a refusal. Whatever is no success has been told.
 */
export async function changeRecord(
  call: Call,
  tellRefused: (errors: readonly ServerError[]) => unknown,
  tellLost: () => unknown = () => tellUnknown('', 'CHANGE'),
): Promise<'done' | 'refused' | 'unknown'> {
  const { status, errors, body } = await sendOperation(call)
  if (wentWell({ status, body })) return 'done'
  const isRefused = status === 'failure' && readList(errors).length > 0
  await (isRefused ? tellRefused(errors) : tellLost())
  return isRefused ? 'refused' : 'unknown'
}
