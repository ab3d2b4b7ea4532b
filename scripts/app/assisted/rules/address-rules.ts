/*
 * Checks a new communication address, puts it into words and describes the request that files it.
 * The list of address fields gives both the type of an entry and the order in which its parts are
 * joined, so the address told to the customer and the one in the summary agree.
 */
import { literal } from '#core'
import { missing, type Problem } from '../../shared/orders/kit'
import { countOpen } from '../../shared/cases/earlier-requests'
import { anyAllowed } from './accounts'
import type { AssistedRules } from '../contract'
import { places } from '../places'
import { gazette, proofOf, register } from '../papers/upload'
import { byLogin } from './usual'

/** In the order in which an address is written. */
export const addressFields = [
  'usrEntAdLn1',
  'usrEntAdLn2',
  'usrEntAdLn3',
  'usrSelCity1',
  'usrSelState1',
  'usrSelPincdcomm',
  'usrSelCountry',
] as const
export type AddressEntry = Readonly<Record<(typeof addressFields)[number], string>>

const lines = ['usrEntAdLn1', 'usrEntAdLn2', 'usrEntAdLn3'] as const
/**
 * The second and third address lines may stay empty.
 */
const needed = ['usrEntAdLn1', 'usrSelPincdcomm', 'usrSelState1', 'usrSelCity1', 'usrSelCountry'] as const
/**
 * Empty parts go before the joining, so a missing second line leaves no double comma.
 */
const parts = (entry: AddressEntry): string[] => addressFields.map((id) => entry[id]).filter(Boolean)

export function lineProblems(id: string, line: string): Problem[] {
  // An empty line passes, since a required one is reported as missing instead. "Flat 4/B, #12"
  // passes, "Flat 4 (B)" does not because of the brackets.
  if (/^[a-z\d ./,#-]*$/i.test(line)) return []
  // The last character of the id picks the label: usrEntAdLn2 leads to LIT_BA_ELE_ADDRESSLINE2. A
  // new line field must end in its digit.
  const detail = ` ${literal(`LIT_BA_ELE_ADDRESSLINE${id.at(-1)}`)}`
  return [{ code: 'BA_COM_ERROR', text: 'POPMSG_ID_158', detail, fields: [id] }]
}

/**
 * A needed field that holds '91' counts as missing, just like an empty one.
 */
const check = (entry: AddressEntry): Problem[] => [
  ...missing(needed.filter((id) => ['', '91'].includes(entry[id]))),
  ...lines.flatMap((id) => lineProblems(id, entry[id])),
]

const subject = 'Change your Communication Address'

export const addressRules: AssistedRules<AddressEntry> = {
  module: 'AssistedCommuniAddr',
  places: places.address,
  gate: anyAllowed('Change_your_Communication_Address'),
  pending: { tally: countOpen(['50', '309', '923'], 'kind'), at: { load: 'held', otp: 'held' }, leaves: true },
  check,
  terms: 'AssChangeCommAddrTC',
  papers: [{ kind: 'proof', list: 'getIdProofComm', name: 'LIT_LD_ELE_ADDRESSPROOF' }],
  facts: (entry) => ({ address: parts(entry).join(', ') }),
  signOff: () =>
    byLogin(
      {
        wrong: { code: 'BA_COM_ERROR', text: 'ERR_MOB_AND_EMAIL_ER', entry: 'empty' },
        refusedCheck: { 'OTP-LOCKSERVICE-FAILED': { code: 'BA_COM_ERROR' } },
      },
      ['True'],
    ),
  filing: {
    subject,
    comment: subject,
    fields: ['UCIC', 'sbjct', 'addInfo', 'addDocRq'],
    summary: (order) => `ID Proof -  ${proofOf(order)}, New Address -  ${parts(order).join(' , ')}`,
    key: 'customer',
    storeNames: { ...gazette, ...register },
  },
}
