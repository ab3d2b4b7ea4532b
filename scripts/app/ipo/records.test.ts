import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { AccountRecord } from '#core'
import type { Demat } from '../shared/demat/kit'
import { type BidEntry, bidOf, type BidRules, ipoapply_BidDetails, getMinMax, heldBid } from './application/bids'
import { nameOf, readCategories } from './application/categories'
import { bidmaxamount, readLines } from './orders/orders'
import { type DematEntry, depositories, problemsIn } from './registration/registration-rules'

const rules: BidRules = {
  lot: 14,
  band: getMinMax('95.00-100.00')!,
  discount: 500,
  category: 'Retail Individual Bidders~x',
}
/** In an order of the bank's own, and without the shareholders. */
const limits = [
  { category: 'Non- Institutional Bidders', amount: 2_00_000_00 },
  { category: 'Policy Holders', amount: undefined },
  { category: 'Retail Individual Bidders', amount: 2_00_000_00 },
  { category: 'Eligible Employee', amount: 5_00_000_00 },
]
/** "14@100" */
const entry = (text = ''): BidEntry => {
  const [shares = '', price = ''] = text.split('@')
  return { shares, price, isAtCutOff: false }
}

test('bids keep to lot, band and the limit of their category, and leave no gap', () => {
  const cases: [bids: string[], problem?: string, category?: string][] = [
    [['28@100', '14@95']],
    [['20@100'], 'IPOPOPMSG_ID_19 bid1_Noofshares'],
    [['14@100', '0@100'], 'IPOPOPMSG_ID_19 bid2_Noofshares'],
    [['14@94'], 'IPO_PRICE_BAND bid1_price'],
    [['14@101'], 'IPO_PRICE_BAND bid1_price'],
    [[], 'IPO_BID_INCOMPLETE bid1_Noofshares'],
    [['14@100', '28'], 'IPO_BID_INCOMPLETE bid2_price'],
    [['14@100', '', '28@100'], 'IPO_BID_INCOMPLETE bid2_Noofshares'],
    [['2100@100']],
    [['2114@100'], 'IPOPOPMSG_ID_10 bid1_Noofshares'],
    [['2100@100'], 'IPOPOPMSG_ID_11 bid1_Noofshares', 'HNI'],
    [['2114@100'], undefined, 'Non- Institutional Bidders~x'],
    [['5600@100'], 'IPOPOPMSG_ID_29 bid1_Noofshares', 'Eligible Employee~x'],
    [['5600@100'], undefined, 'Anchor'],
    [['5600@100'], undefined, 'Policy Holders~x'],
    [['5600@100'], undefined, 'Eligible Shareholder~x'],
  ]
  for (const [bids, expected, category = rules.category] of cases) {
    const entries = [0, 1, 2].map((row) => entry(bids[row]))
    const problem = ipoapply_BidDetails(entries, { ...rules, category }, limits)
    assert.equal(problem && `${problem.text} ${problem.fields?.[0]}`, expected, bids.join())
  }
})

test('the highest value is blocked, among equals that with more shares', () => {
  const bids = ['30@25', '120@10', '20@20'].map((text) => bidOf(entry(text), rules)!)
  assert.deepEqual(heldBid(bids), { shares: 120, price: 1000, value: 60_000, isAtCutOff: false })
})

test('a band is read in the forms that issuers write, and never guessed', () => {
  assert.deepEqual(getMinMax('Rs.1,080 to Rs.1,100.50'), { minRange: 108_000, maxRange: 110_050 })
  assert.deepEqual(getMinMax('60'), { minRange: 6000, maxRange: 6000 })
  for (const band of ['', 'to be announced', '0-100', '1-2-3']) assert.equal(getMinMax(band), undefined)
})

test('a discount belongs to its own category alone', () => {
  const read = (row: Record<string, string>): string[] =>
    readCategories(row).map(({ label, discount }) => `${nameOf(label)} ${discount}`)
  assert.deepEqual(read({ INVESTOR_CATEGORY: '12,21', DISCOUNT_TYPE: '21', DISCOUNT_VALUE: '5' }), [
    'Non- Institutional Bidders 0',
    'Retail Individual Bidders 5',
  ])
  assert.deepEqual(read({ INVESTOR_CATEGORY: 'HNI', DISCOUNT_TYPE: 'HNI', DISCOUNT_VALUE: '5' }), [
    'Non- Institutional Bidders 0',
  ])
  assert.deepEqual(read({ INVESTOR_CATEGORY: 'null' }), [])
})

test('the history names the highest bid by value, shares and number', () => {
  const cases: [bids: string, highest: number][] = [
    ['900/10 900/12 600/8', 2],
    ['900/10 600/8 900/10', 1],
    ['900/10 600/8 900/11', 3],
    ['900/10 900/15 900/12', 3],
    ['1000.00/9 900.00/10', 1],
  ]
  for (const [text, highest] of cases) {
    const bids = [0, 1, 2].map((at) => {
      const [value, shares = ''] = text.split(' ')[at]?.split('/') ?? []
      return value ? { value, shares, price: '', isAtCutOff: false } : undefined
    })
    assert.equal(bidmaxamount(bids) + 1, highest, text)
  }
})

test('the history lists the very same entry once', () => {
  const order = { ApplicationId: '1', Status: 'Success', DpId: 'A' }
  const lines = readLines([order, { ...order, DpId: 'B' }, { ...order }])
  assert.deepEqual(
    lines.map(({ Status, DpId }) => Status + DpId),
    ['ExecutedA', 'ExecutedB'],
  )
})

test('a demat account has the numbers of its depository, and is registered once', () => {
  const [nsdl, cdsl] = depositories
  const sixteen = '1208160012345678'
  const registered = [
    { DpName: 'NSDL', DpId: 'IN300999', ClientId: '10445511' },
    { DpName: 'CDSL', DpId: '', ClientId: sixteen },
  ] as Demat[]
  const good = { depository: nsdl, dpId: 'IN300111', clientId: '10445511', nickname: 'A', isAgreed: true, registered }
  const cases: [Partial<DematEntry>, string?][] = [
    [{}],
    [{ isAgreed: false }, 'POPMSG_ID_223'],
    [{ isAgreed: false, clientId: '' }, 'POPMSG_ID_347 POPMSG_ID_223'],
    [{ dpId: '' }, 'POPMSG_ID_347'],
    [{ dpId: '12345678' }, 'IPOPOPMSG_ID_23'],
    [{ dpId: 'ABCDEFGH' }, 'IPOPOPMSG_ID_23'],
    [{ clientId: '1234567' }, 'IPOPOPMSG_ID_24'],
    [{ clientId: '00000000' }, 'IPOPOPMSG_ID_28'],
    [{ dpId: 'in300999' }, 'IPOPOPMSG_ID_26'],
    [{ depository: cdsl, dpId: '' }, 'IPOPOPMSG_ID_25'],
    [{ depository: cdsl, dpId: '', clientId: sixteen }, 'IPOPOPMSG_ID_26'],
    [{ depository: cdsl, dpId: '', clientId: '1208160012345679' }],
  ]
  for (const [change, text] of cases)
    assert.equal(
      problemsIn({ ...good, account: {} as AccountRecord, ...change })
        .map((problem) => problem.text)
        .join(' '),
      text ?? '',
      JSON.stringify(change),
    )
})
