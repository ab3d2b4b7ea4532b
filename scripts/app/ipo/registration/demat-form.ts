import { type AccountRecord, areAccountsKnown, askList, quietly, setShown, setText, settleAccounts } from '#core'
import { showFieldError } from '#morvane'
import { isRegular, ownAccount } from '../../shared/accounts/own'
import { Picker, Terms } from '../../shared/controls/kit'
import { inputOf, takeOnly, typedIn } from '../../shared/controls/parts'
import { isUnderAge, notForOffers } from '../../shared/admission/refusals'
import type { Demat } from '../../shared/demat/kit'
import { askAccountType } from '../../shared/deposits/product-match'
import { type Problem, markProblems } from '../../shared/orders/kit'
import { Funding, notRegular, type Objection, restriction } from '../funding'
import { type DematEntry, depositories, type Depository, fields } from './registration-rules'

/** The signs that a field takes. */
const taken = { [fields.dpId]: 'A-Za-z0-9', [fields.clientId]: '0-9', [fields.nickname]: 'A-Za-z0-9 ' }

async function objectionTo(account: AccountRecord): Promise<Objection | undefined> {
  const restricted = await restriction(account)
  if (restricted) return restricted
  const type = await quietly(() => askAccountType(account.acctId))
  if (!type) return { code: 'BA_COM_ERROR', text: 'POPMSG_ID_323', isFailure: true }
  const isNonResident = ['NRE', 'NRO'].includes(type)
  const isForAnother = account.acctTp === 'SA' && ['GUR', 'AUS'].includes(account.custRltnsp)
  if (isNonResident || isForAnother || isUnderAge()) return notForOffers
  const isOpen = (): boolean => isRegular(ownAccount(account.acctId) ?? account)
  await settleAccounts(!isOpen())
  return areAccountsKnown() && !isOpen() ? notRegular : undefined
}

/** The fields of a new registration. */
export class DematForm {
  readonly depository = new Picker<Depository>('DepName')
  readonly funding = new Funding(objectionTo)
  readonly terms = new Terms('tcCheckbox', 'TCIPOREG')

  constructor(private readonly registered: () => readonly Demat[]) {}

  open(): void {
    setText('Customername_inputbox', gCustomerContext.name)
    this.depository.show(depositories)
    this.chooseDepository(depositories[0])
    this.funding.getAccounts()
    void this.funding.look()
  }

  chooseDepository(depository: Depository): void {
    this.depository.choose(depository)
    setShown(`${fields.dpId}_ctrl_grp_div`, depository.hasDpId)
    inputOf(fields.clientId).dataset.most = String(depository.digits)
    for (const id of [fields.dpId, fields.clientId]) {
      inputOf(id).value = ''
      showFieldError(id, '')
    }
  }

  typed(field: HTMLInputElement): void {
    takeOnly(field, taken[field.id as keyof typeof taken])
  }

  left(problemOf: (entry: DematEntry) => Problem | undefined): void {
    const problem = problemOf(this.read())
    if (problem) void markProblems([problem])
  }

  /** A nickname that is taken is worth a warning, no more. An overlay would swallow the press that left the field. */
  async nicknameLeft(): Promise<void> {
    const field = inputOf(fields.nickname)
    const { nickname } = this.read()
    field.value = nickname
    if (!nickname) return
    const { rows } = await quietly(() => askList('formatInput', [gCustomerContext.customerno, nickname]))
    const isTaken = field.isConnected && field.value === nickname && Number(rows[0]?.count) > 0
    if (isTaken) await markProblems([{ code: 'ERR-BENEF', fields: [field.id] }])
  }

  read(): DematEntry {
    return {
      depository: this.depository.chosen!,
      dpId: inputOf(fields.dpId).value.toUpperCase(),
      clientId: inputOf(fields.clientId).value,
      nickname: typedIn(fields.nickname).toUpperCase(),
      account: this.funding.account,
      isAgreed: inputOf('tcCheckbox').checked,
      registered: this.registered(),
    }
  }
}
