import type { Problem } from '../orders/kit'

const forms = {
  month: { form: /^(0[1-9]|1[0-2])$/, text: 'POPMSG_ID_255' },
  year: { form: /^([2-4]\d|50)$/, text: 'MSG_VALIDYEAR' },
}

/** What is wrong with a part of the expiry date that a card bears. Nothing with one that was left out. */
export function expiryProblems(part: keyof typeof forms, typed: string, field: string): Problem[] {
  const { form, text } = forms[part]
  return !typed || form.test(typed) ? [] : [{ code: 'BA-COM-ERROR', text, fields: [field] }]
}
