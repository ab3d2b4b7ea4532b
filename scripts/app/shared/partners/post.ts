import { openApart, say, sendForm } from '#core'

/**
 * Posts fields to a partner in a window of its own, which cannot reach ours. The window opens after the customer's
 * tap: a browser that holds it back gets another one.
 */
export function postToPartner(address: string, fields: Readonly<Record<string, string>>): void {
  const name = `partner${Date.now()}`
  if (openApart(name, () => sendForm(address, name, fields))) return
  void say('PARTNER_WINDOW').then(() => postToPartner(address, fields))
}
