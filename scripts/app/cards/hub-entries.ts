import { askList, type CardRecord, isLocked, literal, messageText, openInBrowser, say, whileBusy } from '#core'

type Service = Parameters<MorvaneApp['getNreNroStatuFromAccountSelections']>[0]
interface Choice {
  readonly card: CardRecord
  readonly isPicked: boolean
}
/** Nothing, or the message and its text. */
type Check = (choice: Choice) => readonly [code: string, text: string] | undefined

const refusal = (code: string): ReturnType<Check> => [lmobile ? 'BA_COM_ERROR' : 'BA-COM-ERROR', messageText(code)]
const picked: Check = ({ isPicked }) => (isPicked ? undefined : refusal('POPMSG_ID_258'))
const unlocked: Check = ({ card }) => (isLocked(card) ? refusal('POPMSG_ID_BLKUNBLK') : undefined)
const active: Check = ({ card }) => (card.actvInactvFlg === 'A' ? undefined : refusal('POPMSG_ID_37'))
const gate =
  (service: Service): Check =>
  ({ card }) => {
    let refused: ReturnType<Check>
    morvane.app.getNreNroStatuFromAccountSelections(service, card.prmryAcctNb, (allowed, words = '') => {
      if (!allowed) refused = ['BA-COM-INFO', words]
    })
    return refused
  }

const forPin = [gate('Debit_Card-Reset_Instant_Pin'), picked, unlocked]
/** A locked card can still be blocked for good or upgraded. */
const checks = {
  UIUX_ModifyPin: forPin,
  UIUX_InstantPin: forPin,
  UIUX_CardHotlist: [gate('Debit_Card_Hot_list_Self')],
  UIUX_CardLimit: [gate('Card_Limit-Increase_Decrease'), picked, unlocked, active],
  UIUX_CardUpgrade: [picked],
} satisfies Record<ScreenId, readonly Check[]>
export type ServiceScreen = keyof typeof checks

export function openService(screen: ServiceScreen, choice: Choice): void {
  for (const check of checks[screen]) {
    const refused = check(choice)
    if (refused) return void say(...refused)
  }
  gdebitFlagFrom = 'DebitMain'
  morvane.app.common_launchscreen(screen)
}

/** Recurring payments with the card are kept by a partner. */
export async function openMandates(): Promise<void> {
  if (!morvane.app.access_restriction_minoraccnt(literal('LIT_E_MANDATE'))) return
  const { rows } = await whileBusy(() => askList('getSystemParam', ['DEBIT_EMANDATE_URL']))
  openInBrowser(rows[0]?.SYSTEM_VAR_VALUE ?? '')
}
