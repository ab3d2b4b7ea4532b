/*
 * Runs the form of positive pay, both for announcing a cheque and for changing an announcement. A
 * registration left by another screen is picked up when the form object is made, painted on
 * opening and passed along on submit as "before", by which the rules tell a change from a new
 * entry. The remaining functions serve single controls of the page: the check of one field, the
 * calendar, the amount and the sample image.
 */
import { addDays } from 'date-fns'
import {
  bankTime,
  handOver,
  literal,
  readRecord,
  readText,
  refuse,
  type ReplyRecord,
  type ReplyText,
  setShown,
  setText,
  whileBusy,
} from '#core'
import { ask } from '#morvane'
import { typedIn } from '../../shared/controls/parts'
import { markProblems } from '../../shared/orders/kit'
import { RequestRoad } from '../../shared/requests/kit'
import { chequeFields } from '../places'
import { type ChequePart, chequeParts, faultIn, type IssuedCheque } from './positive-pay-records'
import { positivePayRules, type Registration } from './positive-pay-rules'

declare global {
  interface BankInterfaces {
    CustomFileDownload: {
      request: { FileDownloadRequest: { fileName: string; filePath: string } }
      reply: { readonly FileDownloadResponse?: ReplyRecord<{ readonly BASE64?: ReplyText }> }
    }
  }
}

/** The registration that another screen has handed over to be changed. */
function handedOver(): Registration | undefined {
  const { retrieveContent } = morvane.app
  // The action is looked at first, so PPDATA is parsed only when a change has been handed over.
  // Text that is not JSON would throw on the next line.
  if (retrieveContent('PPACTION') !== 'EDIT') return undefined
  const record = JSON.parse(retrieveContent('PPDATA') ?? '') as Readonly<Record<string, ReplyText>>
  return {
    account: readText(record.accountNumber),
    number: readText(record.chequeNumber),
    date: readText(record.chequeDate),
    amount: readText(record.chequeAmt),
    payee: readText(record.payeeName),
    phone: readText(record.payeeMobile),
    purpose: readText(record.chequeIssuPurpose),
  }
}

/** One opening of the form of positive pay. */
export class PositivePayForm {
  readonly road = new RequestRoad(positivePayRules)
  /**
   * Read once for each form object. Content stored later does not alter what this form compares
   * against.
   */
  readonly #before = handedOver()

  async open(): Promise<void> {
    if (this.#before) paintEditScreen(this.#before)
    await this.road.open()
  }

  async submit(): Promise<void> {
    // Object.fromEntries loses the names of its keys. The cast holds because chequeParts is taken
    // from the keys of chequeFields, so no part is left out.
    const cheque = Object.fromEntries(chequeParts.map((part) => [part, typedIn(chequeFields[part])])) as IssuedCheque
    await this.road.proceed({ ...cheque, before: this.#before })
  }
}

/**
 * The choice of accounts gives way to a plain field that shows the account; the rules take the
 * account from the registration and not from that field. The cheque number is locked because the
 * rules skip its format check during a change.
 */
function paintEditScreen(before: Registration): void {
  setShown('ddlAccountNumRow_main_div', false)
  setShown('txtAccountNumRow_main_div', true)
  setText('lblPositivePayTitle', literal('LIT_EDITPOSPAYTITLE'))
  morvane.data.setElemValue('txtAccountNumber', before.account)
  for (const part of chequeParts) morvane.data.setElemValue(chequeFields[part], before[part])
  document.querySelector<HTMLInputElement>(`#${chequeFields.number}`)!.readOnly = true
}

/**
 * Looks at one part alone. An empty field brings no problem here, since missing values are told on
 * submit.
 */
export const checkPart = (part: ChequePart): void => void markProblems(faultIn(part, typedIn(chequeFields[part])))

export function initDate(): void {
  const [id, today] = [chequeFields.date, bankTime()]
  // The calendar reaches 90 days either way from the bank's day: on 10 April 2027 it runs from 10
  // January to 9 July.
  const days = { minDate: addDays(today, -90), maxDate: addDays(today, 90) }
  guiutils.initCalendar(id, id, { dateFormat: 'dd-M-yy', ...days, closeOnSelect: true })
}

export function filterAmount(field: HTMLInputElement, event: Event): void {
  morvane.app.AmountValidation(field, event)
  // Fourteen digits in a row at the start bring the message. Thirteen digits followed by a point
  // do not match.
  if (/^\d{14}/.test(field.value)) void markProblems([{ code: 'ERR_CHEQUEAMTLEN', fields: [field.id] }])
}

export async function downloadSampleCheque(): Promise<void> {
  if (!morvane.app.access_restriction_minoraccnt(literal('LIT_DWNLDSAMCHQ'))) return
  const fileName = 'SampleCheque.jpg'
  const { status, body } = await whileBusy(() =>
    ask(
      'CustomFileDownload',
      { FileDownloadRequest: { fileName, filePath: '' } },
      { callId: 'FileDownload', async: true },
    ),
  )
  // A failed call and a reply without a file both end as empty text, and so in the same refusal.
  const file = status === 'success' ? readText(readRecord(body?.FileDownloadResponse)?.BASE64) : ''
  if (file) handOver({ fileName, file }, { service: 'none' })
  else await refuse('SAMPLE-CHEQUE-FAILED')
}
