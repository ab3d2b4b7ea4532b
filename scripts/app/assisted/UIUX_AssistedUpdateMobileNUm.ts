import { refuse, setText } from '#core'
import { screenOps } from '#morvane'
import { keepDigits, typedIn } from '../shared/controls/parts'
import { shownMobile } from '../shared/details/mobile'
import { tellProblems } from '../shared/orders/notice'
import { type MobileEntry, numberProblems, mobileRules } from './rules/mobile-rules'
import { assistedOps } from './ops'
import { AssistedRequest } from './request'

let request: AssistedRequest<MobileEntry>
const shared = assistedOps(() => request)

/** The phone's field holds the country code; on the web it stands before the field. */
const prefix = '+91'
const typed = (): string => (lmobile ? '' : '91') + typedIn('new_mobileNo')

const app = screenOps(
  {
    ...shared,
    load_UIUX_AssistedUpdateMobileNUm: (): void => {
      setText('gucic', gCustomerContext.customerno)
      setText('gmobile', shownMobile(gCustomerContext.mobile))
      void (request = new AssistedRequest(mobileRules)).open()
    },
    termspopMobile: (): void => void request.road.terms?.open(),
    termsOKMobile: (): void => request.road.terms?.agree(),
    termsCancelMobile: (): void => request.road.terms?.decline(),
    numberValidation: keepDigits,
    addDefMobNo: (field: HTMLInputElement): void => void (field.value ||= prefix),
    default91: (field: HTMLInputElement): void => {
      const kept = prefix + field.value.replace(/^\+9?1?|^91(?=\d{10}$)/, '').replace(/\D/g, '')
      if (kept !== field.value) field.value = kept
    },
    validateMobile: (): void => {
      if (/^\+?91$/.test(typed())) return
      void tellProblems(numberProblems(typed()).map((problem) => (lmobile ? { ...problem, leaves: prefix } : problem)))
    },
    countryNumberVal: ({ value }: HTMLInputElement): void => {
      if (!/^[\d+|[]{0,5}[7-9]\d{9}$/.test(value)) void refuse('POPMSG_ID_177')
    },
    submitconfirmation: (): void => void request.road.proceed({ number: typed(), registered: gCustomerContext.mobile }),
    exit: (): void => request.road.leave(),
  },
  { window: { backPressed: shared.backPresssed_DIY } },
)
export type MobileOps = typeof app
