import type { LockIds } from '#core'

declare global {
  interface ContentKeys {
    /** The place of the card whose switch was moved: on the hub, on a service's screen, and on the home. */
    LROWNO: number
    ROWNO: number
    ROWNOO: number
  }
}

/** A list of cards, by the ids that its page and its script agree on. */
export interface FacePlaces {
  readonly node: string
  readonly list: string
  readonly lock: string
  readonly numberButton: string
  readonly limitButton: string
  readonly rowKey: 'LROWNO' | 'ROWNO' | 'ROWNOO'
}

export const cardList = 'debitcard_list'
export const tablePlaces = {
  node: 'DebitCrd',
  list: cardList,
  lock: 'toggle',
  numberButton: 'cardEye',
  limitButton: 'limitEye',
} as const

/** The lock's panel. Beside a sign-off of the screen's own, some of its ids end in "1". */
export const lockIds = (suffix: '' | '1'): LockIds => ({
  panel: 'debitCardOtpRow_main_div',
  questionRow: 'lockQuestion_sec_row_div',
  question: 'blockmess',
  questionBar: 'conf1_navbar_ul',
  offers: {
    otp: `sendotprow${suffix}_navbar_ul`,
    mpin: `sendmpinrow${suffix}_navbar_ul`,
    face: `sendfrsrow${suffix}_navbar_ul`,
  },
  otpEntry: 'lockOtp_sec_row_div',
  otpBar: 'conf2_navbar_ul',
  mpinEntry: 'lockMpin_sec_row_div',
  mpinBar: 'mpinconfirmRow_navbar_ul',
  result: 'succ_main_div',
  message: 'lmsg',
  time: `time${suffix}`,
  resultBar: 'conf3_navbar_ul',
})

/** On a service's page `time` belongs to the receipt. */
export const serviceLockIds = ({ lockMpin }: ServicePlaces): LockIds =>
  lockMpin ? lockIds('1') : { ...lockIds(''), time: 'datetime' }

/** The steps of a service and its sign-off; each is the name of a `<name>_main_div`. */
export interface ServicePlaces {
  readonly form: string
  readonly done: string
  /** A service without a sign-off lacks these three, and its lock has the page's only entries. */
  readonly confirm?: string
  readonly otpPanel?: string
  /** What the ids of the lock's MPIN boxes begin with. */
  readonly lockMpin?: string
  /** The id of the card's field, where it is not `cardNum`. */
  readonly cardField?: string
  /** The web shows the card's field alone, without the card and its lock. */
  readonly fieldAloneOnWeb?: boolean
}

export const cardFieldOf = ({ cardField = 'cardNum' }: ServicePlaces): string => cardField
