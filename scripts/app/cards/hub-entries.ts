import {
  askList,
  type CardRecord,
  isLocked,
  literal,
  messageText,
  openInBrowser,
  type MandateService,
  passesMandateGate,
  say,
  whileBusy,
} from '#core'
import { handCardOver } from '../shared/cards/kit'

interface Choice {
  readonly card: CardRecord
  readonly isPicked: boolean
}
/** Nothing, or the message that refuses. */
type Check = (choice: Choice) => string | undefined
interface Entry {
  /** The service's name at the gate for mandate holders. */
  readonly gate?: MandateService
  readonly checks: readonly Check[]
  /** On the web the card is looked at before the gate is asked. */
  readonly cardFirst?: boolean
}

const picked: Check = ({ isPicked }) => (isPicked ? undefined : 'POPMSG_ID_258')
const unlocked: Check = ({ card }) => (isLocked(card) ? 'POPMSG_ID_BLKUNBLK' : undefined)
const active: Check = ({ card }) => (card.actvInactvFlg === 'A' ? undefined : 'POPMSG_ID_37')

const forPin = { gate: 'Debit_Card-Reset_Instant_Pin', checks: [picked, unlocked] } satisfies Entry
/** A locked card can still be blocked for good or upgraded. */
const entries = {
  UIUX_ModifyPin: forPin,
  UIUX_InstantPin: { ...forPin, cardFirst: true },
  UIUX_CardHotlist: { gate: 'Debit_Card_Hot_list_Self', checks: [] },
  UIUX_CardLimit: { gate: 'Card_Limit-Increase_Decrease', checks: [picked, unlocked, active], cardFirst: true },
  UIUX_CardUpgrade: { checks: [picked] },
} satisfies Record<ScreenId, Entry>
export type ServiceScreen = keyof typeof entries

/** The card of the press is checked and handed over: a deck that still moves cannot put another in its place. */
export async function openService(screen: ServiceScreen, choice: Choice): Promise<void> {
  const { gate, checks, cardFirst }: Entry = entries[screen]
  const refusal = checks.map((check) => check(choice)).find(Boolean)
  const isSettled = refusal !== undefined && cardFirst && !lmobile
  if (gate && !isSettled && !(await passesMandateGate(gate, choice.card.prmryAcctNb, 'BA-COM-INFO'))) return
  if (refusal) return void say(lmobile ? 'BA_COM_ERROR' : 'BA-COM-ERROR', messageText(refusal))
  handCardOver(choice.card, choice.isPicked)
  morvane.app.common_launchscreen(screen)
}

/** Recurring payments with the card are kept by a partner. */
export async function openMandates(): Promise<void> {
  if (!morvane.app.access_restriction_minoraccnt(literal('LIT_E_MANDATE'))) return
  const { rows } = await whileBusy(() => askList('getSystemParam', ['DEBIT_EMANDATE_URL']))
  openInBrowser(rows[0]?.SYSTEM_VAR_VALUE ?? '')
}
