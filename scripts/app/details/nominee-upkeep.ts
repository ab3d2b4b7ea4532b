/*
 * Runs the screen on which the nominee of one account is looked at, added, changed or deleted.
 * Choosing an account fetches its recorded nominee, and the stage then decides which parts of the
 * page show, which terms apply and what `proceed` does. Additions and changes are validated by the
 * form and turned into a record, while a deletion sends only the account and deposit numbers. Both
 * end in the request road, which works by the nominee rules. `open` has to come first, and the
 * other actions rely on an account having been chosen.
 */
import {
  type AccountRecord,
  literal,
  messageText,
  ofAge,
  productCode,
  publish,
  readList,
  readVerdict,
  reasonOf,
  refuse,
  say,
  setShown,
  setText,
  whileBusy,
} from '#core'
import { accountFacts, joined, noteOn } from '../shared/accounts/own'
import { Picker, Questions, Terms } from '../shared/controls/kit'
import { byId } from '../shared/controls/parts'
import { yesOrNo } from '../shared/controls/yes-or-no'
import { depositChoice } from '../shared/deposits/held'
import { askAccountDetail } from '../shared/details/account'
import {
  addressOf,
  askRecordedNominee,
  isNamesake,
  namesakeRecord,
  type Nomination,
  NomineeForm,
  type Party,
  purposes,
  relationName,
} from '../shared/nominee/kit'
import { tellProblems } from '../shared/orders/kit'
import { RequestRoad } from '../shared/requests/kit'
import { type Holding, type Mode, nomineeRecord } from './nominee-request'
import { nomineeRules } from './nominee-rules'

declare global {
  interface PublishedKeys {
    DIGIACCDETAILRESP: string
  }
}

/** A line of the list. Its `acctId` is what the customer reads. */
interface Line extends Holding {
  readonly acctId: string
  readonly note: string
  readonly record: AccountRecord
}
/**
 * Keyed by the first digit of the account number. Numbers that begin otherwise are no deposits and
 * are asked about as 'CASA'.
 */
const depositTypes: Readonly<Record<string, string>> = { 3: 'TD', 4: 'RD' }

function lineOf(record: AccountRecord): Line {
  const { acctId: accountId, depCdNb = '' } = record
  const isDeposit = accountId.charAt(0) in depositTypes
  const shown = isDeposit ? depositChoice(record) : { acctId: accountId, note: noteOn(record) }
  // `acctId` may be worded for reading, so `accountId` keeps the bank's own number. Account '3012'
  // with depCdNb ' 7 ' gets the deposit '7'; account '1012' gets '0'.
  return { ...shown, accountId, depositId: isDeposit ? depCdNb.trim() : '0', record }
}

/**
 * Tested when an account is chosen, not when the list is filled, so the list can hold accounts
 * that are then turned down.
 */
const mayNominate = ({ custRltnsp }: AccountRecord): boolean =>
  ['I', 'S', 'NRI'].includes(custType) && custRltnsp === 'SOW' && gCustomerContext.age >= ofAge

/**
 * An empty mobile number stays empty instead of leaving a lone country code. The no-break space
 * keeps code and number on one line.
 */
const contactsOf = (party: Party): Readonly<Record<'mobile' | 'landline' | 'email' | 'address', string>> => ({
  mobile: party.mobile && `+${party.phoneCode.id}\u00A0${party.mobile}`,
  landline: party.landline && `${party.areaCode} ${party.landline}`.trim(),
  email: party.email,
  address: addressOf(party).replaceAll(/,\s*/g, ', '),
})
/** All that can be changed: often it is a number alone. */
const factsOf = ({ nominee, guardian, isNamePrinted }: Nomination): Readonly<Record<string, string>> => ({
  nominee: nominee.name,
  born: nominee.born,
  relation: relationName(nominee.relation),
  ...contactsOf(nominee),
  printed: literal(isNamePrinted ? 'LIT_YES' : 'LIT_NO'),
  guardian: guardian
    ? joined(guardian.name, guardian.born, relationName(guardian.relation), ...Object.values(contactsOf(guardian)))
    : '',
})

/**
 * The modes are stages as well, so `proceed` can use the stage as the mode of the request.
 */
type Stage = 'choosing' | 'none' | 'recorded' | Mode
/**
 * Ids of page parts with the stages that show them. 'choosing' is in none of the lists, so it
 * hides them all.
 */
const shownAt: Readonly<Record<string, readonly Stage[]>> = {
  nomineeNone: ['none'],
  nomineeActions: ['recorded'],
  nomineeForm: ['recorded', 'A', 'M'],
  agreesstoerms_ctrl_grp_div: ['A', 'M'],
  nomineeDeletion: ['D'],
}

/** The nominee of one account: looked at, added, changed or deleted. */
export class NomineeUpkeep {
  readonly road = new RequestRoad(nomineeRules)
  readonly accounts = new Picker<Line>('AccountNo')
  readonly form = new NomineeForm(
    {
      // A function, because the account is chosen only after the form has been made.
      isHolderMinor: () => this.accounts.chosen?.record.custRltnsp === 'GUR',
    },
    purposes.upkeep,
  )
  readonly #questions = new Questions('AccountNo')
  readonly #terms = { form: new Terms('agreesstoerms'), deletion: new Terms('agreesstoermsdel') }
  #stage: Stage = 'choosing'
  #recorded: Nomination | undefined

  /**
   * Follows the stage, so it must be read after `#show` has set the one in question.
   */
  get terms(): Terms {
    return this.#terms[this.#stage === 'D' ? 'deletion' : 'form']
  }

  async open(): Promise<void> {
    this.#show('choosing')
    this.accounts.wait()
    if (!(await this.road.open())) return
    const { SavingsAccount, CurrentAccount, Deposits } = gCustomerContext
    this.accounts.show([...SavingsAccount, ...CurrentAccount, ...Deposits].map(lineOf))
    if (this.road.comesToLook) this.accounts.open()
  }

  async choose(row: Element): Promise<void> {
    const { record, accountId, depositId } = this.accounts.take(row)
    // What belongs to the former account is withdrawn and hidden before any test, so its nominee
    // never stands beside the new choice.
    this.#questions.withdraw()
    this.#show('choosing')
    if (!mayNominate(record))
      return tellProblems([
        { code: 'BA-COM-ERROR', text: 'MSG_NOM_UPDATION_NOT_AVAILABLE', fields: ['AccountNo_opener'] },
      ])
    // A form that cannot be prepared is put in the shape of a failed answer, so both cases share
    // the branch below. It is no refusal, so the customer stays on the screen.
    const found = await this.#questions.ask(async () =>
      (await this.form.prepare())
        ? askRecordedNominee(accountId, depositId)
        : { failure: messageText('MRV-SVR-ERR'), isRefusal: false },
    )
    if (!found) return
    // The word 'none' has to be ruled out first, since `in` throws on a string.
    if (found !== 'none' && 'failure' in found) {
      this.accounts.choose(undefined)
      await say('BA_COM_ERROR', found.failure)
      return found.isRefusal ? this.road.leave() : undefined
    }
    // Undefined means that the account has no nominee; `#showRecorded` picks the stage by it.
    this.#recorded = found === 'none' ? undefined : found
    this.#showRecorded()
  }

  async edit(mode: 'A' | 'M'): Promise<void> {
    this.#show(mode)
    await Promise.all([this.form.unlock(), this.#askDetail(this.accounts.chosen!)])
    // The customer may have left during the wait, and the focus must not jump then.
    if (this.road.view.isOpen) document.getElementById('nom_name')?.focus()
  }

  /**
   * Needs a recorded nominee, whose name is read without a test here and again in
   * `#confirmDelete`.
   */
  askToDelete(): void {
    setText('nomineeToDelete', this.#recorded!.nominee.name)
    this.#show('D')
    byId('checkDel').focus()
  }

  async proceed(): Promise<void> {
    // Both are read before any wait, so a later change of stage or account cannot mix into this
    // request. In other stages nothing happens.
    const [mode, line] = [this.#stage, this.accounts.chosen!]
    if (mode === 'D') await this.#confirmDelete(line)
    else if (mode === 'A' || mode === 'M') await this.#manageNominee(mode, line)
  }

  /** From the question about a deletion back to the nominee; otherwise as every request. */
  back(): void {
    if (this.#stage === 'D' && this.road.view.isAt('form')) this.#showRecorded()
    else this.road.back()
  }

  async #manageNominee(mode: Mode, line: Line): Promise<void> {
    // The answer about the terms is held back until the form has been validated too, so one
    // attempt brings up the faults of both.
    const isAgreed = this.terms.check('POPMSG_ID_40')
    const nomination = await this.form.nomineeValidation()
    if (!nomination || !isAgreed) return
    const { nominee, guardian } = nomination
    const record = nomineeRecord(mode, line, nomination, this.form.countries)
    // An empty code means the country was not found in the list. The guardian's code is empty by
    // right when there is no guardian.
    if (!record.country || (guardian && !record.guardianCountry)) return void refuse('NOMINEE_COUNTRY_UNKNOWN')
    const namesake = isNamesake(nominee.name, line.accountId)
    // A nominee who bears the holder's name needs a yes. A no leads back to the name field and
    // sends nothing; a yes adds the block `nomineeNameIns` to the body.
    if (namesake && !(await yesOrNo('BA-COM-CONFIRM', messageText('MSG_NOM_NAME_CONF'))))
      return byId('nom_name').focus()
    await this.road.proceed({
      mode,
      facts: { ...accountFacts(line.acctId), ...factsOf(nomination) },
      body: {
        manageDigiNomineeDetailsReq: record,
        ...(namesake && {
          nomineeNameIns: {
            Account: line.accountId,
            prodCode: productCode(line.record),
            ...namesakeRecord(nominee.name),
          },
        }),
      },
    })
  }

  async #confirmDelete({ acctId, accountId, depositId }: Line): Promise<void> {
    const isAgreed = this.terms.check('POPMSG_ID_40')
    if (!byId<HTMLInputElement>('checkDel').checked)
      return tellProblems([{ code: 'BA-COM-ERROR', text: 'POPMSG_ACK_001', fields: ['checkDel'] }])
    if (!isAgreed) return
    await this.road.proceed({
      mode: 'D',
      facts: { ...accountFacts(acctId), nominee: this.#recorded!.nominee.name },
      body: { manageDigiNomineeDetailsReq: { mntMode: 'D', accountId, depositId } },
    })
  }

  /**
   * The kind comes from the first digit: '3012' asks as 'TD', '4012' as 'RD' and '1012' as 'CASA'.
   */
  async #askDetail({ accountId }: Line): Promise<void> {
    const kind = depositTypes[accountId.charAt(0)] ?? 'CASA'
    const { errors, body } = await whileBusy(() => askAccountDetail(accountId, kind))
    const { result, reason, body: rows } = readVerdict(body?.getDigiAccountDetailResponse)
    // Publishes the first row, or an empty object if there is none. A failure is only told, and
    // the form stays open for editing.
    if (result === 'ok') publish({ DIGIACCDETAILRESP: JSON.stringify(readList(rows)[0] ?? {}) })
    else if (this.road.view.isOpen) await say('BA_COM_ERROR', reason || reasonOf(errors))
  }

  #showRecorded(): void {
    this.form.show(this.#recorded)
    this.#show(this.#recorded ? 'recorded' : 'none')
    setText('nomineeNoneNote', this.#recorded ? '' : messageText('MSG_NOM_NOT_AVAILABLE'))
  }

  /** What was agreed to holds for one account and one kind of change. */
  #show(stage: Stage): void {
    this.#stage = stage
    for (const [id, stages] of Object.entries(shownAt)) setShown(id, stages.includes(stage))
    setShown(this.road.view.places.formBar, ['A', 'M', 'D'].includes(stage))
    // Unticked at every change of stage, even back to the same one, so no consent carries over to
    // another account or action.
    for (const id of ['agreesstoerms', 'agreesstoermsdel', 'checkDel']) byId<HTMLInputElement>(id).checked = false
    guiutils.readjustHeight()
  }
}
