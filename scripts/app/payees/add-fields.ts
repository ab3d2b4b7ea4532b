import { countryPrefix } from '#core'
import { showFieldError } from '#morvane'
import { inputOf, typedIn } from '../shared/controls/parts'
import { blankPayee, ifscId, type Payee, type PayeeForm, payeeForms, type PayeeKind } from '../shared/payees/kit'

/** The two forms of the add-payee page: what each is checked by, and the ids of its fields. */
export interface Tab {
  readonly form: PayeeForm
  readonly code: string
  readonly account: string
  readonly again: string
  readonly name: string
  readonly nick: string
  readonly ifsc?: string
}
export const tabs: Readonly<Record<PayeeKind, Tab>> = {
  same: {
    form: payeeForms.addSame,
    code: 'QX',
    account: 'QVMAccNo',
    again: 'QVMAccNoconf',
    name: 'QVMBeneName',
    nick: 'QVMNikName',
  },
  other: {
    form: payeeForms.addOther,
    code: 'OT',
    account: 'OTHAccNo',
    again: 'OTHAccNoConf',
    name: 'OTHName',
    nick: 'OTHNikName',
    ifsc: ifscId,
  },
}

export const neededFields = ({ account, again, ifsc, name, nick }: Tab): string[] =>
  [account, again, ifsc, name, nick].filter((id) => id !== undefined)

/** What stands in the fields now. */
export function typedPayee({ form, account, name, nick }: Tab): Payee {
  return {
    ...blankPayee(form.kind),
    account: typedIn(account),
    name: typedIn(name),
    nick: typedIn(nick),
    mobile: typedIn(form.fields.mobile),
    email: typedIn(form.fields.email),
  }
}

/** By the ids of the fields. */
const textsOf = ({ form, ...tab }: Tab, payee: Payee): Record<string, string> => ({
  [tab.account]: payee.account,
  [tab.again]: payee.account,
  ...(tab.ifsc && { [tab.ifsc]: payee.ifsc }),
  [tab.name]: payee.name,
  [tab.nick]: payee.nick,
  [form.fields.mobile]: payee.mobile || countryPrefix,
  [form.fields.email]: payee.email,
})

export function fill(tab: Tab, payee: Payee): void {
  for (const [id, text] of Object.entries(textsOf(tab, payee))) {
    inputOf(id).value = text
    showFieldError(id, '')
  }
}

/** Nothing would be lost with what stands in the fields. */
export const isBlank = (tab: Tab): boolean =>
  Object.entries(textsOf(tab, blankPayee(tab.form.kind))).every(([id, text]) => inputOf(id).value.trim() === text)
