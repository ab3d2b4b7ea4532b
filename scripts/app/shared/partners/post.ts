import { say, sendForm } from '#core'

/**
 * Posts fields to a partner in a window of its own, which cannot reach ours. The window opens after the customer's
 * tap: a browser that holds it back gets another one.
 */
export function postToPartner(address: string, fields: Readonly<Record<string, string>>): void {
  const name = `partner${Date.now()}`
  const view = window.open('about:blank', name)
  if (!view) return void say('PARTNER_WINDOW').then(() => postToPartner(address, fields))
  sendForm(address, name, fields)
  // Not before: a window without an opener may refuse to be led anywhere.
  view.opener = null
}
