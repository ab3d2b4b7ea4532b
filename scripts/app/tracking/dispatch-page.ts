/*
 * Asks the tracker what was sent out for an account and paints the parcels that match the chosen
 * kind. The choices come from two pickers, and track checks them before it asks. A reply comes
 * back either as a list of parcels or as a text that explains the failure, and that difference
 * decides what is shown. The result area moves from waiting to failed, empty or ready.
 */
import {
  literal,
  messageText,
  neededSetting,
  readList,
  readRecord,
  readVerdict,
  reasonOf,
  releaseBusy,
  say,
  setShown,
  setText,
  withHeader,
} from '#core'
import { ask } from '#morvane'
import { ownAccountsFirst } from '../shared/accounts/own'
import { bookAndStatus } from '../shared/admission/mandates'
import { Picker, Questions, showAwaited, showProgress } from '../shared/controls/kit'
import { byId, paintedRows, paintList, partOf } from '../shared/controls/parts'
import { tellProblems } from '../shared/orders/kit'
import { AccountChoice, missingOf } from '../shared/requests/kit'
import type { Deliverable } from './contract'
import { dispMsg, type Kind, getDeliveryStatus, stageOf } from './deliveries'

const result = 'Status_col_div'
const items = { book: 'LIT_TRACK_BOOK', card: 'LIT_TRACK_CARD', both: 'LIT_TRACK_CARD_AND_BOOK' }
/**
 * The picker and the parcel lines share two names but differ for both: a customer chooses
 * LIT_TRACK_BOTH, while one parcel with both things is called LIT_TRACK_CARD_AND_BOOK.
 */
const choices = { ...items, both: 'LIT_TRACK_BOTH' }

/** Everything that was sent out for the account, or why the tracker does not say. */
async function trackChqueBkDebitCrdRequestStatus(accountNumber: string): Promise<Deliverable[] | string> {
  // Just the header is taken from withHeader, because the tracker wants its body under msgBody and
  // a token inside authInfo.
  const { msgHdr } = withHeader({})
  const getDigiDeliverableTrackerReq = {
    msgHdr: { ...msgHdr, authInfo: { ...msgHdr?.authInfo, token: neededSetting('HALVERNAUTHTOKEN') } },
    msgBody: { deliverableTrackerReq: { accountNumber } },
  }
  const options = { reply: 'getDigiDeliverableTracker_Res', callId: 'CBDC', async: true }
  const { status, errors, body } = await ask('getDigiDeliverableTracker_Req', { getDigiDeliverableTrackerReq }, options)
  if (status !== 'success') return reasonOf(errors)
  const [reply] = readList(body?.getDigiDeliverableTrackerRep)
  const verdict = readVerdict(reply)
  // A refusal without a reason still needs a text, since the caller shows nothing for an empty
  // string.
  if (verdict.result !== 'ok') return verdict.reason || messageText('BA_GENERIC_ERROR')
  return readList(readRecord(readRecord(reply?.msgBody)?.deliverableTrackerRep)?.cdtDetails)
}

/** A list stays while another account is chosen, so it names the account that it was fetched for. */
export class DispatchPage {
  readonly accounts = new AccountChoice('CBR_AccountNo', { mandate: bookAndStatus })
  readonly kind = new Picker<{ kind: Kind; DispFlag: string }>('CBR_DispatchFlag')
  readonly #tracker = new Questions(result)

  constructor() {
    this.accounts.show(ownAccountsFirst())
    this.accounts.preset()
    const kinds = (Object.keys(choices) as Kind[]).map((kind) => ({ kind, DispFlag: literal(choices[kind]) }))
    this.kind.show(kinds)
    // The first kind is book, following the key order of items, so a kind is chosen from the
    // start.
    this.kind.choose(kinds[0])
    releaseBusy()
  }

  /** What was found, or was not, is of the kind that was asked after. */
  takeKind(row: Element): void {
    this.kind.take(row)
    // Withdraws the question under way before hiding the result, so that an answer for the former
    // kind is not painted under the new one.
    this.#tracker.withdraw()
    setShown(result, false)
  }

  async track(): Promise<void> {
    const { chosen: account } = this.accounts
    const { chosen: asked } = this.kind
    if (!account || !asked)
      return tellProblems(
        missingOf({ CBR_AccountNo_opener: account, CBR_DispatchFlag_opener: asked }, 'ERR_FIELDS_MISSING'),
      )
    setText('trackedAccount', account.acctId)
    setShown(result, true)
    showAwaited('parcels', 'waiting')
    // Three outcomes: an array is painted, even when empty; a text is reported; with anything
    // else, such as no answer, the page is left as it stands.
    const parcels = await this.#tracker.askBeside(() => trackChqueBkDebitCrdRequestStatus(account.acctId))
    if (typeof parcels === 'object') this.#trackChqueBkDebitCrdRes(parcels, asked.kind)
    else if (parcels) {
      showAwaited('parcels', 'failed')
      void say('BA-COM-ERROR', parcels)
    }
  }

  #trackChqueBkDebitCrdRes(parcels: readonly Deliverable[], asked: Kind): void {
    // Parcels that do not concern the question drop out here. Asked for both, a DC+CB parcel whose
    // card is another customer's stays, but is named as a book.
    const listed = parcels.flatMap((parcel) => {
      const kind = getDeliveryStatus(parcel, asked, gCustomerContext.customerno)
      return kind ? [{ parcel, item: literal(items[kind]) }] : []
    })
    if (!listed.length) return showAwaited('parcels', 'empty')
    paintList(
      'getDigiDeliverableTrackerResp',
      listed.map(({ parcel, item }) => ({ deliverableType: item, deliveryStatus: dispMsg(parcel, item, literal) })),
    )
    // Lines and parcels are paired by position, so the painted rows must keep the order of listed.
    for (const [at, line] of paintedRows(byId(result)).entries()) {
      const steps = partOf(line, '.progress-steps')
      const stage = stageOf(listed[at]!.parcel)
      // A status without a known stage keeps its sentence but hides the steps, which would have
      // nothing to mark.
      setShown(steps.id, stage !== undefined)
      if (stage) showProgress(steps.id, stage.standing)
    }
    showAwaited('parcels', 'ready')
  }
}
