/*
 * Lists gift coupons for the last recharge and shows the details of a chosen one. Loading, or
 * asking again, first turns the stored location into a circle code and then requests the coupons
 * with that code, the recharge type and the operator. The answer is kept in `coupons` and painted
 * from there, and a selected row is looked up in that same array.
 */
import {
  askList,
  appDay,
  publish,
  readFields,
  readList,
  readText,
  readVerdict,
  rowOf,
  say,
  setText,
  withHeader,
} from '#core'
import { ask, openPanel, screenOps } from '#morvane'
import { backKey, Questions, showAwaited, writeLines } from '../shared/controls/kit'
import { byId, paintList } from '../shared/controls/parts'
import { backToHub } from '../shared/payments/kit'
import type { Fields } from './contract'
import { termsOf } from './coupon-terms'

/** The gift coupons that come with the last recharge. */
const container = 'ShowGiftCoupons'
const awaited = 'coupons_awaited'
let questions: Questions
let coupons: readonly Fields[] = []
const leave = (): void => backToHub('Recharge')

async function circleCode(): Promise<string> {
  // Cleared before the question, so that a look-up that fails or finds nothing does not leave the
  // code of an earlier circle published.
  publish({ locationCode: '' })
  const { rows } = await askList('RechargeCircleCode', [morvane.app.retrieveContent('getLocation') ?? ''])
  const code = rows[0]?.LOC_NAME ?? ''
  publish({ locationCode: code })
  return code
}

async function list(): Promise<void> {
  showAwaited(awaited, 'waiting')
  const lctn = await questions.askBeside(circleCode)
  if (lctn === undefined) return
  const msgBdy = {
    lctn,
    svcNm: morvane.app.retrieveContent('rechargeType'),
    svcPrvdrNm: morvane.app.retrieveContent('getOperator'),
  }
  const header = withHeader({}).msgHdr!
  // Copies the header with its `authInfo` and changes the user in the copy, so the header that
  // `withHeader` gave stays as it was.
  const msgHdr = { ...header, authInfo: { ...header.authInfo, usrId: 'MBUSER' } }
  const answer = await questions.askBeside(() =>
    ask(
      'ShowGiftCoupons',
      { getDigiCouponsForClientsRequest: { msgHdr, msgBdy } },
      { callId: 'GenerateCoupons', paint: true },
    ),
  )
  if (!answer) return
  const { result, reason, body } = readVerdict(answer.body?.getDigiCouponsForClientsResponse)
  if (result !== 'ok') {
    showAwaited(awaited, 'failed')
    return void (reason ? say('BA_COM_ERROR', reason) : say('SI_VIEW_GENERIC_ERROR'))
  }
  coupons = readList(body?.getCouponsForClientsResp).map(readFields)
  // Painted from the array that `showCoupon` reads by position; filtering or sorting one without
  // the other would open the wrong coupon.
  paintList(container, coupons)
  showAwaited(awaited, coupons.length ? 'ready' : 'empty')
}

function showCoupon(row: HTMLElement): void {
  const { brndNm, ctgNm, cpnCd, cpnDsc, endDt, trms } = coupons[morvane.data.getDataRec(container, rowOf(row))]!
  setText('couponName', readText(brndNm))
  writeLines({
    couponCode: readText(cpnCd),
    couponOffer: readText(cpnDsc),
    couponCategory: readText(ctgNm),
    couponEnd: appDay(endDt, ''),
  })
  byId('couponTerms').replaceChildren(...termsOf(readText(trms)))
  // Folded again for each coupon, or terms unfolded for the one before would still stand open.
  byId<HTMLDetailsElement>('couponTerms_fold').open = false
  openPanel('couponDetails_main_div')
}

const app = screenOps(
  {
    load_UIUX_RechargeCoupons: (): void => {
      questions = new Questions('scr_UIUX_RechargeCoupons_main')
      void list()
    },
    getLocationCode: (): void => void list(),
    turnPage: (direction: 'P' | 'N' | 'S', control: HTMLElement): void =>
      morvane.data.changePage(container, direction, control),
    selectCoupon: showCoupon,
    backClickEvent: leave,
  },
  { window: { backPressed: backKey(leave) } },
)
export type CouponsOps = typeof app
