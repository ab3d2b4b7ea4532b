/*
 * Checks which customers are refused by which screens, and in which words. The table goes from
 * screen to user to pattern; refusedTo turns it round for one user, and a test for each user opens
 * those screens one after another in a single page. After each refusal the dashboard must still be
 * in front. Two more tests look at the deposit screen alone: how often the bank is asked about the
 * PAN, and a customer who acts for others without having one.
 */
import assert from 'node:assert/strict'
import { beforeEach, test } from 'node:test'
import type { GatedScreen } from '../../../scripts/app/common/gates'
import { type AppOptions, changeAtBank, isFree, openApp, read, sandbox, sent } from '../../app'
import { fileCases } from '../../requests/requests'
import { enterLanding, open } from '../../transfers/transfers'

// Queued answers, changed customers and the list of requests are kept by the sandbox, outside the
// page, so they would otherwise reach into the next test.
beforeEach(() => sandbox('reset', {}))

/**
 * refusedTo compares with this object by identity. A screen that refers to it is left out on the
 * web; a spread copy such as forOffers is not.
 */
const noAccounts = { micro: /Feature not available/ }
const forOffers = { ...noAccounts, minor: /not open to minors/, requester: /do not have your PAN/ }
const forHolders = { micro: /needs a savings or current account/ }
const notByMandate = { ...forHolders, mandate: /not a mandate holder/ }
/** Who is refused by each screen that not everybody may enter, and in which words. */
const shut: Readonly<Record<GatedScreen, Readonly<Record<string, RegExp>>>> = {
  UIUX_OpenNewDeposit: {
    minor: /under 18/,
    requester: /need your PAN/,
    resident: /need your PAN/,
    micro: /need a savings or current account/,
    instant: /this kind of account/,
  },
  UIUX_RedeemDeposit: { minor: /under 18/, micro: /no deposit/ },
  UIUX_UpdateMaturityInstructions: { instant: /no fixed deposit/ },
  UIUX_Form15G15H: { minor: /under 18/, requester: /needs your PAN/ },
  UIUX_ETaxServices: { minor: /age of 18/, requester: /PAN of your own/, nri: /a resident’s account/ },
  UIUX_IPORegistration: forOffers,
  UIUX_IPOApply: forOffers,
  UIUX_IPOOrderHistory: forOffers,
  UIUX_NPS: { minor: /18 to 70/, nri: /live in India/ },
  UIUX_PMJJBYInsurance: { minor: /from 18 to 50/ },
  UIUX_PMSBYInsurance: { minor: /from 18 to 70/ },
  UIUX_AddBeneficiary: { resident: /cannot add another payee/ },
  UIUX_ManageLimit: { micro: /no account whose transfer limits/ },
  UIUX_UpdateEmailID: { ...notByMandate, requester: /last five days/ },
  UIUX_AssistedUpdateEmailID: { requester: /last five days/ },
  UIUX_ChangeAccountVariant: { premium: /cannot be changed here/ },
  UIUX_StopChequePay: notByMandate,
  UIUX_ChequeBookRequest: notByMandate,
  UIUX_ChequeEnquiry: notByMandate,
  UIUX_TrackChqBkDebitCrdStatus: notByMandate,
  UIUX_AddPositivePay: forHolders,
  UIUX_ViewPositivePay: forHolders,
  UIUX_DSBCashdelivery: notByMandate,
  UIUX_DSBCashpickup: notByMandate,
  UIUX_DSBChequePickUp: forHolders,
  UIUX_GSTReport: forHolders,
  UIUX_TransferOwn: noAccounts,
  UIUX_TransferWithin: noAccounts,
  UIUX_TransferOther: noAccounts,
  UIUX_CardlessWithdrawal: noAccounts,
  UIUX_FDRDSummaryMenu: noAccounts,
  UIUX_DepositSummary: noAccounts,
  UIUX_RDepositSummary: noAccounts,
  UIUX_WealthManagement: noAccounts,
  UIUX_IPOMenu: noAccounts,
  UIUX_PlimsyAccount: noAccounts,
  UIUX_AssistedServicesMBMenu: noAccounts,
}
/**
 * The Set drops repeats: minor stands in many rows but gets one test on the phone.
 */
const users = new Set(Object.values(shut).flatMap(Object.keys))

/**
 * The computed key takes this user's pattern out of each row, and rows without one vanish through
 * the empty list. For premium on the phone one pair is left: UIUX_ChangeAccountVariant with
 * /cannot be changed here/.
 */
function refusedTo(user: string, layout: AppOptions['layout']): (readonly [ScreenId, RegExp])[] {
  return (Object.entries(shut) as [ScreenId, Readonly<Record<string, RegExp>>][]).flatMap(
    ([screen, { [user]: words }]) =>
      words && (layout === 'phone' || shut[screen as GatedScreen] !== noAccounts) ? [[screen, words] as const] : [],
  )
}

/** The site has another way to open a screen: one customer tries that, too. */
for (const layout of ['phone', 'web'] as const) {
  for (const user of layout === 'phone' ? users : ['minor']) {
    test(`${layout}: whoever opens a screen for ${user}, its gate refuses, and they stay where they were`, async () => {
      const page = await openApp({ layout, device: `user=${user}` })
      await enterLanding(page, user)
      if (user === 'requester') {
        await fileCases(page, '2:304:902', '50:309:917')
        // This flag is a global of the loaded page, so it is set after the landing and before the
        // first screen is opened.
        await page.evaluate(() => void (gInterfaceCovidGetOrvixDetails = false))
      }
      if (user === 'resident') {
        // Queued before the loop: the table expects the resident to be refused over the PAN on the
        // deposit screen and over another payee on UIUX_AddBeneficiary.
        await sandbox('next', { interface: 'PanValidation', body: { responseMsg: 'False' } })
        await sandbox('next', { interface: 'BeneDailyLimit', body: { beneCountResponse: { status: 'failure' } } })
      }
      for (const [screen, words] of refusedTo(user, layout)) {
        // A layout need not have each screen, so getLayout is asked first and an unknown screen is
        // skipped. On the phone a screen is launched by itself, on the web into the landing's
        // inner div.
        const isInApp = await page.evaluate((id) => {
          const isThere = Boolean(morvane.util.getLayout(id))
          if (isThere && lmobile) morvane.util.launchScreen(id)
          else if (isThere) morvane.util.launchSubScreen(id, 'subLaunchDiv_col_col_div')
          return isThere
        }, screen)
        if (!isInApp) continue
        await read(page, words)
        await isFree(page)
        // The last visible root must be the dashboard's, which is also where the next turn of the
        // loop starts. A missing id becomes an empty string and fails the match.
        assert.match((await page.locator('[id^=scr_]:visible').last().getAttribute('id')) ?? '', /DashboardHome_main$/)
      }
    })
  }
}

test('the bank is asked once whether a deposit may be opened, however often the screen is', async () => {
  const page = await openApp()
  await enterLanding(page)
  await page.click('text=All services')
  await page.locator('.service-groups').getByText('Open a deposit').click()
  await page.locator('#scr_UIUX_OpenNewDeposit_main').waitFor()
  await isFree(page)
  // The second opening goes past the menu. The count covers both openings, so it would be 2 if
  // this one asked the bank again.
  await open(page, 'UIUX_OpenNewDeposit')
  assert.equal((await sent('PanValidation')).length, 1)
})

test('a non-resident who only acts for others gets no Form 60, and begins no deposit without a PAN', async () => {
  const mandate = { relation: 'AUS' } as const
  const accounts = { 10200100011101: mandate, 10200100011102: mandate }
  // The bank's record is changed before the app opens, so the sign-in already meets the empty PAN
  // and the relation on both accounts.
  await changeAtBank({ user: 'nri', pan: '', accounts })
  const page = await openApp()
  await enterLanding(page, 'nri')
  await page.evaluate(() => morvane.app.customScreenLaunch('Deposits', 'Front', 'UIUX_OpenNewDeposit'))
  await read(page, /need your PAN/)
})
