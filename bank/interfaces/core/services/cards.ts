import type { Context, Interface } from '../../../bank'
import { forFullCustomers } from '../../../model/customers'
import { day } from '../../../model/day'
import { signedOff } from '../../../model/held-orders'
import { rupees } from '../../../model/money'
import { pinCheck } from '../../../model/pin-block'
import { customersHave } from '../../../model/records'
import { ok, refused } from '../../../wire'

/** The card system: a customer's debit cards and their lock. */
interface Card {
  readonly number: string
  readonly accountId: string
  readonly name: string
  readonly expiry: string
  status: 'active' | 'locked' | 'inactive' | 'hotlisted'
  readonly virtual?: boolean
  readonly cvv: string
  pinCheck: string
  readonly limits: Record<'atm' | 'pos' | 'atmAbroad' | 'posAbroad', number>
  abroad: boolean
  /** Where ATM, shop, online and contactless use are allowed, a letter each. */
  channels: string
}
declare global {
  interface CustomerRecords {
    readonly cards: Card[]
  }
}

const card = (number: string, accountId: string, name: string, status: Card['status'] = 'active'): Card => ({
  number,
  accountId,
  name,
  status,
  expiry: '09/29',
  cvv: '123',
  pinCheck: pinCheck('1234', number),
  limits: { atm: rupees(40_000), pos: rupees(1_00_000), atmAbroad: rupees(25_000), posAbroad: rupees(50_000) },
  abroad: false,
  channels: 'DDDD',
})
const fullSet = forFullCustomers((tail, { name, accounts: [main, , current] }) => [
  card(`40000012345678${tail}`, main!.id, name),
  card(`40000012345611${tail}`, main!.id, name, 'locked'),
  card(`40000012345622${tail}`, main!.id, name, 'inactive'),
  card(`50890012345633${tail}`, current!.id, name),
  { ...card(`40000012345644${tail}`, main!.id, name), virtual: true },
  card(`40000012345655${tail}`, main!.id, name, 'hotlisted'),
])
customersHave('cards', (customer) => {
  const { traits, number, accounts, name, userId } = customer
  if (userId === 'instant')
    return [{ ...card('4000007000037201', accounts[0]!.id, name), virtual: true, channels: 'NNDN' }]
  return traits.nonResident || ['requester', 'unregistered'].includes(userId)
    ? [card(`400000123456${number.slice(-4)}`, accounts[0]!.id, name)]
    : fullSet(customer)
})

const reasons: Readonly<Record<Card['status'], string>> = {
  active: 'NM',
  inactive: 'NM',
  locked: 'DC',
  hotlisted: 'HL',
}

const cardRecord = ({
  number,
  accountId,
  name,
  status,
  virtual,
  limits,
  abroad,
  channels,
  expiry,
  cvv,
}: Card): object => ({
  cardNb: number,
  mskCardNb: `${number.slice(0, 4)}${'X'.repeat(number.length - 8)}${number.slice(-4)}`,
  prmryAcctNb: accountId,
  outAccList: [{ accNb: accountId }],
  embssNm1: name,
  embssNm2: 'null',
  expDt: `20${expiry.slice(3)}${expiry.slice(0, 2)}`,
  CVV2: cvv,
  clntSrchNm: name,
  clntFstNm: name.split(' ')[0],
  stsRsn: reasons[status],
  actvInactvFlg: status === 'inactive' ? 'I' : 'A',
  blckDt: status === 'locked' || status === 'hotlisted' ? day(new Date()) : null,
  tknIndctr: virtual ? 'V' : '',
  dmsAtmLmt: String(limits.atm / 100),
  dmsPosLmt: String(limits.pos / 100),
  osAtmLmt: String(limits.atmAbroad / 100),
  osPosLmt: String(limits.posAbroad / 100),
  ovsActvnSts: abroad ? 'Y' : 'N',
  ovsActvnChnl: channels,
  crdTp: number.slice(0, 6),
})

const cardList: Interface = (_body, { customer }) => ({
  getCMSCardListResponse: customer.cards.length
    ? { msgHdr: ok, msgBdy: { getCardListResp: customer.cards.map(cardRecord) } }
    : { msgHdr: refused('LC07', 'No card found for this customer') },
})

interface StatusRequest {
  readonly updateCMSCardStatusRequest: {
    readonly msgBdy: { readonly AccNbHl: string; readonly cardNb: string; readonly cardTrnTp: 'T' | 'U' | 'B' }
  }
}
const statuses = { T: 'locked', U: 'active', B: 'hotlisted' } as const
function changeStatus({ updateCMSCardStatusRequest: { msgBdy } }: StatusRequest, { customer }: Context): object {
  const card = customer.cards.find(({ number, accountId }) => number === msgBdy.cardNb && accountId === msgBdy.AccNbHl)
  if (!card || card.status === 'hotlisted')
    return { updateCMSCardStatusResponse: { msgHdr: refused('LC12', 'This card cannot be changed') } }
  card.status = statuses[msgBdy.cardTrnTp]
  return { updateCMSCardStatusResponse: { msgHdr: ok } }
}

export const cards: Record<string, Interface> = {
  getCMSCardList: cardList,
  CovidGetCardList: cardList,
  ...signedOff({ updateCMSCardStatus: changeStatus }),
}
