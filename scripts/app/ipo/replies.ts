import { readVerdict, type ReplyBody, saysRefused } from '#core'

/** "success" is only the envelope: the bank may still refuse inside it, at the top or in one of its blocks. */
export const wentWell = ({ status, body }: { readonly status: string; readonly body?: object }): boolean =>
  status === 'success' && readVerdict(body).result !== 'error' && !saysRefused(body as ReplyBody | undefined)
