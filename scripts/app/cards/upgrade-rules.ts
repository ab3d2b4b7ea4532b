/*
 * Checks an order for another kind of card, has it signed off and then files it as a service case.
 * The check has to pass before freeze, which takes the variant for granted. The sign-off request
 * says nothing of the card or the variant; the frozen Upgrade carries them on to the case, the
 * summary and the text on its whereabouts.
 */
import { type AccountRecord, type CardRecord, mailAddress } from '#core'
import { accountFacts, heldIn, joined, ownAccount } from '../shared/accounts/own'
import { lockTexts, maskedNumber, type ServiceRules, serviceTexts } from '../shared/cards/kit'
import { type Case, caseCall, judgeCase } from '../shared/cases/case'
import type { Problem } from '../shared/orders/kit'
import { wholeRequest } from './lock-rules'
import { upgradePlaces } from './places'
import type { Variant } from './variants'

/**
 * The variant is undefined as long as none has been chosen; Upgrade, the frozen form, no longer
 * allows that.
 */
export interface UpgradeEntry {
  readonly variant: Variant | undefined
  readonly agrees: boolean
}
export interface Upgrade {
  readonly card: CardRecord
  readonly variant: Variant
}

export const accountOf = ({ prmryAcctNb }: CardRecord): AccountRecord | undefined => ownAccount(prmryAcctNb)

/** The account has to hold more than ₹500, as far as anybody knows. */
export const holdsEnough = ({ prmryAcctNb }: CardRecord): boolean => heldIn(prmryAcctNb) > 500_00

/**
 * A list of one, so that a caller can return it alone or spread it among others.
 */
const problem = (text: string, ...fields: string[]): Problem[] => [{ code: 'BA-COM-ERROR', text, fields }]

function cardUpgDownValidation({
  card,
  variant,
  agrees,
}: UpgradeEntry & { readonly card: CardRecord | undefined }): Problem[] {
  // Too low a balance is reported alone, since no other entry could mend it; exactly ₹500 is still
  // too low. A missing variant and a missing consent are reported together, each with its own
  // field.
  if (card && !holdsEnough(card)) return problem('POPMSG_ID_453')
  return [
    ...(variant ? [] : problem('POPMSG_ID_451', 'cardVariant_opener')),
    ...(agrees ? [] : problem('POPMSG_ID_452', 'consentAgree')),
  ]
}

/** The case names the account and the wanted kind of card; the card's number stays out of it. */
function upgradeCase({ card, variant }: Upgrade): Case {
  const { customerno, name } = gCustomerContext
  // The keys are data for caseCall, so the space at the end of "Reported On " is part of that
  // name.
  return {
    kind: ['5', '19', '102'],
    subject: 'Card Upgrade/Downgrade',
    fields: {
      'Customer ID': customerno,
      UCIC: customerno,
      Channel: 'Self Service',
      'Account Number': card.prmryAcctNb,
      'Service Type': 'Request',
      'Complainant Name': name,
      'Logging Branch Name': '',
      'Reported On ': '',
      ProductCode: variant.code,
      ProductName: variant.desc,
      'Name on Card Cs': name,
      'Additional Information': 'Card Upgrade or downgrade',
      'Debit Card Lnk Cs': variant.code,
    },
  }
}

/** Asking for another kind of card. The sign-off carries nothing: the case follows it. */
export const upgradeRules: ServiceRules<UpgradeEntry, Upgrade> = {
  places: upgradePlaces,
  lock: { proof: wholeRequest, say: lockTexts },
  check: cardUpgDownValidation,
  // The assertion holds because the check above reports a problem when no variant is chosen.
  freeze: ({ card, variant }) => ({ card, variant: variant! }),
  facts: ({ card, variant }) => ({ ...accountFacts(card.prmryAcctNb), variant: variant.desc }),
  signOff: () => ({
    request: () => {
      const { mobile, customerno: ucic } = gCustomerContext
      const body = { GenOTP: { mobile, emailid: mailAddress(), ucic } }
      return { name: 'GenOTP', reply: 'GenOTP', callId: 'GenOTP', body }
    },
    resend: 'rebuilt',
    carried: false,
    opens: 'CreateMbSr',
    otp: { replyId: 'ConsumerValNProcess' },
    proof: { replyId: '', service: '', passes: ['True', ''] },
    say: { ...serviceTexts, refusedCheck: { other: { code: 'BA_COM_ERROR', entry: 'empty' } } },
  }),
  // Only here does the wanted variant leave for the bank, so a sign-off without this call would
  // order nothing.
  afterSignOff: (upgrade) => caseCall(upgradeCase(upgrade)),
  judge: judgeCase({ code: 'BA-COM-ERROR' }),
  whereabouts: ({ card, variant }) => ({
    screen: 'UIUX_ServiceReqStatus',
    account: card.prmryAcctNb,
    to: joined(maskedNumber(card), variant.desc),
  }),
  /** The profile lists the customer's open requests. */
  refresh: () => {
    gInterfaceCovidGetOrvixDetails = false
  },
}
