/*
 * Turns the wish from the limits form into a signed order and, once that is done, into an updated
 * stored card. freeze settles the limits to send and looks up their profile names. The resulting
 * LimitChange feeds the summary, the request and the stored card alike, so these agree on limits
 * and channel code. The request is built anew for a resend and may then carry the other profile.
 */
import {
  type CardRecord,
  changeStoredCard,
  isLocked,
  literal,
  messageText,
  publish,
  renewCards,
  type ReplyMessage,
  say,
  type SignOffTexts,
  usualFactor,
  whileBusy,
} from '#core'
import {
  cardVerdict,
  lockTexts,
  ownQuestion,
  plainNumber,
  type ServiceRules,
  serviceTexts,
  wholeRupees,
} from '../shared/cards/kit'
import { getSelectedValue, currentLimits, isInUse, type Limits, type LimitWish, newLimits } from './limit-model'
import { fetchProfile } from './limit-terms'
import { limitPlaces } from './places'

/**
 * The wish as the customer left it, with what freeze has settled. The limits in "sent" can differ
 * from those in "limits", because newLimits replaces the ones that have no use.
 */
export interface LimitChange extends LimitWish {
  readonly card: CardRecord
  readonly sent: Limits
  /** The profile of the form as it was read, and that of the limits that are sent. The bank takes both. */
  readonly profiles: { readonly asRead: string; readonly asSent: string }
}

declare global {
  interface PublishedKeys {
    SENDOTP: string
    defaultProfilename: string
    finaldomatm: string
    finaldompos: string
    finalintatm: string
    finalintpos: string
    newfieldValue: string
  }
}

/**
 * The profile is passed in because it depends on the attempt, and it has to be the one in the
 * request body. SENDOTP is published only when the usual factor is an OTP; otherwise the spread
 * adds no key.
 */
function keepChange(change: LimitChange, profile: string): void {
  const { sent } = change
  publish({
    defaultProfilename: profile,
    newfieldValue: channelCode(change),
    finaldomatm: sent.domAtm,
    finaldompos: sent.domPos,
    finalintatm: sent.intAtm,
    finalintpos: sent.intPos,
    ...(usualFactor() === 'otp' && { SENDOTP: 'true' }),
  })
}

const choiceOf = (isAllowed: boolean): string => (isAllowed ? 'Allowed' : 'Restricted')

/**
 * The old limits abroad are named only for an international card, while the new ones are there in
 * either case. When the card stays at home, newLimits has kept those at the card's current values.
 */
function details(change: LimitChange, LimitProfile: string): object {
  const { card, terms, goesAbroad, sent } = change
  const old = currentLimits(card)
  const { isInternational } = terms
  return {
    AccNo: card.prmryAcctNb,
    ucic: gCustomerContext.customerno,
    CardNo: plainNumber(card),
    Old_DomAtm: old.domAtm,
    Old_DomPos: old.domPos,
    New_DomAtm: sent.domAtm,
    New_DomPos: sent.domPos,
    Type_limit: isInternational ? 'INT' : 'DSL',
    OverseasValue: isInternational ? choiceOf(goesAbroad) : '',
    ...(isInternational && { Old_IntAtm: old.intAtm }),
    New_IntAtm: sent.intAtm,
    New_IntPos: sent.intPos,
    ...(isInternational && { Old_IntPos: old.intPos }),
    participationId: 'HLN',
    cardMemberNumber: '1',
    optionRestrictionFlag: 'O',
    fieldNumber: '6',
    fieldValue: channelCode(change),
    Channel_prop: '',
    LimitProfile,
  }
}

async function freeze(wish: LimitWish & { readonly card: CardRecord }): Promise<LimitChange | undefined> {
  const { card, terms, limits, goesAbroad } = wish
  const sent = newLimits(wish, currentLimits(card))
  // The two lookups differ in more than the limits. For an international card that stays at home,
  // asRead is sought among the domestic profiles and asSent among the international ones.
  const [asRead, asSent] = await whileBusy(() =>
    Promise.all([fetchProfile(card, limits, goesAbroad), fetchProfile(card, sent, terms.isInternational)]),
  )
  // An order always needs asRead. A missing asSent is tolerated only with an OTP, and asRead then
  // stands in for it; with another factor the order stops with a message.
  if (asRead && (asSent || usualFactor() === 'otp'))
    return { ...wish, sent, profiles: { asRead, asSent: asSent || asRead } }
  await say('BA_COM_ERROR', messageText('POPMSG_ID_174'))
  return undefined
}

/** Of a function that the bank does not list for this kind of card, the card's own letter stays. */
function channelCode({ card, terms, channels, goesAbroad }: LimitChange): string {
  // Without the contactless function both selects are disabled and read as restricted, so the
  // fourth letter would come out as "N". If the form gives "BDBN" and the card has "BDBD", the
  // result is "BDBD". A card without a fourth letter keeps the computed one.
  const code = getSelectedValue(channels, goesAbroad)
  const contactless = terms.contactless === 'none' ? card.ovsActvnChnl?.[3] : undefined
  return contactless ? code.slice(0, 3) + contactless : code
}

/**
 * Contactless counts only where the card has that function; otherwise the other three channels
 * decide.
 */
const isShutAbroad = ({ channels, terms }: LimitChange): boolean =>
  !channels.intAtm && !channels.intPos && !channels.intEcom && (terms.contactless === 'none' || !channels.intCless)

/**
 * Five entries describe a card that travels. A single "abroad" entry takes their place when it
 * stays at home, or when it may travel but no channel abroad is open. An empty text stands for a
 * limit or function that does not apply.
 */
function facts(change: LimitChange): Record<string, string> {
  const { terms, goesAbroad, channels, sent } = change
  const word = (isAllowed: boolean): string => literal(isAllowed ? 'LIT_CARD_ALLOWED' : 'LIT_CARD_RESTRICTED')
  const hasContactless = terms.contactless !== 'none'
  const abroad = {
    intAtm: channels.intAtm ? wholeRupees(sent.intAtm) : word(false),
    intPos: isInUse('intPos', channels) ? wholeRupees(sent.intPos) : '',
    intShops: word(channels.intPos),
    intEcom: word(channels.intEcom),
    intCless: hasContactless ? word(channels.intCless) : '',
  }
  return {
    domAtm: wholeRupees(sent.domAtm),
    domPos: wholeRupees(sent.domPos),
    domEcom: word(channels.domEcom),
    domCless: hasContactless ? word(channels.domCless) : '',
    ...(goesAbroad && !isShutAbroad(change)
      ? abroad
      : { abroad: goesAbroad ? literal('LIT_CARD_SHUT_ABROAD') : word(false) }),
  }
}

const texts: SignOffTexts = {
  ...serviceTexts,
  tooShort: { code: 'BA_COM_ERROR', text: 'POPMSG_ID_248', entry: 'empty' },
  refusedRequest: {
    ...serviceTexts.refusedRequest,
    other: { code: 'BA_COM_ERROR', text: 'POPMSG_ID_373' },
  },
}
const paysNothingAbroad = ({ goesAbroad, channels, sent }: LimitChange): boolean =>
  goesAbroad && isInUse('intPos', channels) && sent.intPos === '0'

/**
 * The lock is tested first, so a card that is both locked and inactive gets the message for the
 * lock.
 */
function cardRefusal(card: CardRecord): string | undefined {
  if (isLocked(card)) return 'POPMSG_ID_36'
  return card.actvInactvFlg === 'A' ? undefined : 'POPMSG_ID_37'
}

/** Changing where a card may be used, and for how much. */
export const limitRules: ServiceRules<LimitWish, LimitChange> = {
  places: limitPlaces,
  lock: { question: ownQuestion, say: { refusedRequest: lockTexts.refusedRequest } },
  offers: ({ actvInactvFlg }) => actvInactvFlg === 'A',
  refusal: cardRefusal,
  // No entry is refused at this step; a wish without usable profiles is stopped in freeze.
  check: () => [],
  freeze,
  facts,
  signOff: (change) => ({
    request: (again) => {
      const { customerno } = gCustomerContext
      // The first request with an OTP carries asRead; a repeated one, or one with another factor,
      // carries asSent.
      const profile = change.profiles[usualFactor() === 'otp' && !again ? 'asRead' : 'asSent']
      keepChange(change, profile)
      const body = {
        GenOTP: { mobile: '', emailid: '', ucic: customerno, custucic: customerno },
        RequestJson: { CardLimitDetails: details(change, profile) },
      }
      return { name: 'CardlimitJVA_Req', reply: 'CardlimitJVA_Res', callId: 'CardlimitJVA', body }
    },
    resend: 'rebuilt',
    carried: true,
    otp: { replyId: 'amendCMSCardLimit_Res' },
    proof: { replyId: 'CardlimitJVA_Res', service: 'CardlimitJVA' },
    say: { ...texts, ...(paysNothingAbroad(change) && { sent: { code: 'BA_COM_INFO', text: 'POPMSG_ID_372' } }) },
  }),
  judge: (reply: { readonly amendCMSCardLimitResponse?: ReplyMessage }) => cardVerdict(reply.amendCMSCardLimitResponse),
  unreferenced: true,
  // These are the fields from which the form fills itself. For a card that stays at home the
  // stored code has lost its letters for abroad, "BBBB" becoming "DDDD", so those channels start
  // as restricted next time.
  done: (change) => {
    const { card, sent, goesAbroad } = change
    changeStoredCard(card.cardNb, {
      dmsAtmLmt: sent.domAtm,
      dmsPosLmt: sent.domPos,
      osAtmLmt: sent.intAtm,
      osPosLmt: sent.intPos,
      ovsActvnSts: goesAbroad ? 'Y' : 'N',
      ovsActvnChnl: channelCode(change),
    })
    renewCards()
  },
}
