/*
 * Serves the landing page: banners, a notification, the search entries and the links to partners.
 * Some answers go out through the interfaces, others through the lists given to answerLists. The
 * two sides share the set of customers who have read their notification: UpdateReadNotification
 * fills it and getConsumerNotification asks it.
 */
import { randomBytes } from 'node:crypto'
import type { Context, Interface } from '../bank'
import { brandedAccount } from '../model/branded'
import { answerLists, type Row, systemHas } from '../model/lists'
import { ofMicrofinance, type Searched, searched } from '../model/search'
import { Refusal } from '../wire'

/** News, notifications and search of the landing, and the partners to whom it leads. */
const news = {
  LOGIN: [],
  LANDING: [
    'Never share your OTP: nobody at halvern will ask for it.',
    'Branches are closed on Republic Day, 26 January. Transfers work as usual.',
    'Deposits of 12 months earn 7.10 % a year from this week on.',
  ],
}

/**
 * Holds the customer objects themselves, so a mark lasts as long as the object and does not keep
 * it in memory. It is not part of the customer's record.
 */
const seen = new WeakSet<Context['customer']>()
/**
 * Nine random bytes give 18 hex digits behind the customer number, so each call returns a
 * different token for the same customer.
 */
const ownToken = (customer: Context['customer']): string =>
  Buffer.from(`${customer.number}:${randomBytes(9).toString('hex')}`).toString('base64')

export const landing: Record<string, Interface> = {
  // A place without news, or one that is not known, gets an empty list.
  ReportBanner: ({ place }: { place: keyof typeof news }) => ({
    tbReportBanner: (news[place] ?? []).map((message) => ({ message })),
  }),
  UpdateReadNotification: (_body, { customer }) => {
    seen.add(customer)
    return { status: 'success' }
  },
  MutualFundSso: (_body, { customer }) => ({
    MFLoginResponse: { URL: `/sandbox/partner/mutual-funds?data=${ownToken(customer)}` },
  }),
  CustomerTokenGenerationITR: (
    { RequestJson: { dataPart1 } }: { RequestJson: { dataPart1: string } },
    { customer },
  ) => {
    // The text has the form "user^PAN". The user part only has to be present, while the PAN must
    // equal the customer's.
    const [bankUser, pan] = dataPart1.split('^')
    if (!bankUser || pan !== customer.pan) throw new Refusal('BANK-ITR', 'The PAN does not belong to this customer')
    return { status: 'success', encryptedData: ownToken(customer) }
  },
}

/** Holders of the instant account are asked for a video KYC; each language has a page of its own. */
systemHas(
  Object.fromEntries(
    ['en', 'hi', 'ka', 'ta'].map((language) => [
      `PLIMSY_VIDEO_URL_${language}`,
      { VAR_DESCRIPTION: '/sandbox/partner/video-kyc||Video KYC' },
    ]),
  ),
)

/** Found by their holders alone. */
const branded = (customer: Context['customer']): readonly Searched[] => [
  ...(brandedAccount(customer, 'instant')
    ? [['Plimsy account and virtual card', 'UIUX_PlimsyAccount', 'morvane.app.plimsy()'] as const]
    : []),
  ...(brandedAccount(customer, 'coBranded') ? [['Ochrelan account and virtual card', 'UIUX_QZSAccount'] as const] : []),
]
const slot = 'subLaunchDiv_col_col_div'
/** What the site has as a tab of the profile. */
const profileTabs: Readonly<Record<string, string>> = { UIUX_ChangePassword: '2', UIUX_ManageLimit: '5' }
/**
 * A screen that is a tab of the profile opens through the menu, so UIUX_ManageLimit calls it with
 * '5'. Other screens are launched into the slot.
 */
const onSite = (screen: string): string =>
  profileTabs[screen]
    ? `morvane.app.fnClickProfileSettingMenu('${profileTabs[screen]}')`
    : `morvane.util.launchSubScreen('${screen}','${slot}')`
/** The others need an account that money can leave. */
const forEverybody: readonly string[] = ['Service requests', 'Profile and settings', 'Help', 'Write to us']
/**
 * Only the types SA and CA count; a customer with neither finds just the general entries, plus
 * those for microfinance where they apply.
 */
const hasAccount = ({ accounts }: Context['customer']): boolean =>
  accounts.some(({ type }) => type === 'SA' || type === 'CA')

answerLists({
  // Returns its row until the customer is marked as having read it, and then none. The "~" in the
  // text separates two messages.
  getConsumerNotification: (_binds, { customer }): Row[] =>
    seen.has(customer)
      ? []
      : [
          {
            NOTIFICATION:
              'Your statement for last month is ready.~Your debit card works abroad now. Switch it off in the card settings if you don’t travel.',
          },
        ],
  // The microfinance entries are added after the filter, so they appear even without a suitable
  // account, while the branded ones must pass it. An entry without a third element gets a
  // launchScreen call for the phone: UIUX_QZSAccount does, whereas the Plimsy entry brings its
  // own.
  getSearchCategory: (_binds, { customer }) =>
    [...searched, ...branded(customer)]
      .filter(([name]) => hasAccount(customer) || forEverybody.includes(name))
      .concat(customer.traits.microfinance ? ofMicrofinance : [])
      .map(([MODULE_NAME, screen, phone = `morvane.util.launchScreen('${screen}')`]) => ({
        MODULE_NAME,
        MODULE_LAUNCH: onSite(screen),
        MODULE_LAUNCH_MB: phone,
      })),
})
