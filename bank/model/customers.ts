/*
 * Builds the sandbox's starting customers from short descriptions. A person in the table lists
 * only what sets them apart; `sandboxCustomers` fills in the rest and passes the result to
 * `withRecords`. Accounts go through `account`, which takes figures in rupees and lets `entries`
 * work the statement backwards from the present balance. Entries, deposits and logins are dated
 * from the moment of the call, so a deposit with nine months left has nine months left at each
 * start. Order matters twice: a person's place in the table yields the customer number, and the
 * first account listed becomes the default.
 */
import { addMonths, subDays, subMonths, subYears } from 'date-fns'
import type { Account, Customer, Deposit, Entry, Traits } from './customer'
import { rupees } from './money'
import { withRecords } from './records'

/** The customers that the sandbox starts with, made anew at every start. */
const branches = [
  { id: '1021', name: 'Bengaluru, Indiranagar', ifsc: 'HLVN0001021' },
  { id: '1187', name: 'Chennai, T. Nagar', ifsc: 'HLVN0001187' },
] as const
/**
 * The keys are what an `AccountWish` names as its product. `residenceOf` reads the first three
 * letters of a product's name to decide which accounts may take a deposit's money, so the names of
 * `nre` and `nro` must go on starting with NRE and NRO. `savings` and `minor` carry the same code
 * and name: an account of the one cannot be told from the other by its product.
 */
const products = {
  savings: { code: '1001', name: 'SAVINGS REGULAR' },
  second: { code: '1005', name: 'SAVINGS ADVANTAGE' },
  current: { code: '2001', name: 'CURRENT REGULAR' },
  minor: { code: '1001', name: 'SAVINGS REGULAR' },
  minorplus: { code: '1060', name: 'SAVINGS YOUNG STARS' },
  staff: { code: '1010', name: 'SAVINGS STAFF' },
  instant: { code: '1021', name: 'SAVINGS PLIMSY' },
  coBranded: { code: '1024', name: 'SAVINGS OCHRELAN' },
  nre: { code: '1301', name: 'NRE SAVINGS' },
  nro: { code: '1302', name: 'NRO SAVINGS' },
  term: { code: '3001', name: 'FIXED DEPOSIT REGULAR' },
  recurring: { code: '4001', name: 'RECURRING DEPOSIT' },
} as const

/**
 * Amounts are in rupees here and are converted in `entries`. Below zero is money that left the
 * account.
 */
type Move = readonly [daysAgo: number, amount: number, description: string]
/**
 * Must run from the latest to the oldest, since `entries` carries the balance from one move to the
 * next in this order.
 */
const history: readonly Move[] = [
  [1, -1250, 'UPI/GREEN LEAF GROCERS'],
  [2, -499, 'BILLPAY/MOBILE POSTPAID'],
  [4, -15000, 'NEFT/HOUSE RENT'],
  [6, 42500, 'SALARY/NOVEMBER'],
  [9, -2340.5, 'POS/CITY PHARMACY'],
  [12, -3000, 'ATM/INDIRANAGAR'],
  [16, 750, 'UPI/ANITA RAO'],
  [21, -899, 'POS/METRO BOOKS'],
  [26, -1200, 'BILLPAY/ELECTRICITY'],
  [33, 312.75, 'INTEREST CREDIT'],
  [41, -5000, 'IMPS/RAVI KUMAR'],
  [55, 2500, 'CHEQUE/102938'],
]

/**
 * One month's moves, which add up to a gain of 259.50 rupees. Because they nearly cancel out, the
 * balance drifts little when the month is repeated, and the salary need not be cut down in
 * `entries`. Days must stay within 30, or the repeated months would overlap and lose their order.
 */
const aMonth: readonly Move[] = [
  [1, -1250, 'UPI/GREEN LEAF GROCERS'],
  [3, -2340.5, 'POS/CITY PHARMACY'],
  [3, 750, 'UPI/ANITA RAO'],
  [8, -3000, 'ATM/INDIRANAGAR'],
  [13, -1200, 'BILLPAY/ELECTRICITY'],
  [17, -4500, 'NEFT/SCHOOL FEES'],
  [22, -15_700, 'IMPS/MUTUAL FUND'],
  [25, -15_000, 'NEFT/HOUSE RENT'],
  [27, 42_500, 'NEFT/SALARY'],
]
/**
 * Repeats the month 14 times, 30 days further back each time: the rent of 25 days ago recurs at
 * 55, 85 and so on. That gives 126 entries, the oldest 417 days back, so a statement can reach
 * past a full year.
 */
const aYear = Array.from({ length: 14 }, (_month, back) =>
  aMonth.map(([daysAgo, ...rest]): Move => [daysAgo + 30 * back, ...rest]),
).flat()

/** Entries from the latest back, each with the balance that it left. */
function entries(balance: number, moves: readonly Move[]): Entry[] {
  // The balance after the move at hand. It starts as today's balance, and each step takes it back
  // to what it was before that move.
  let after = balance
  // A credit is cut to the balance that it left, so the balance before it cannot fall below zero.
  // With 3,200 rupees today, undoing payments of 1,250, 499 and 15,000 leads back to 19,949; the
  // salary of 42,500 then shrinks to 19,949 and the balance before it is 0. References depend on
  // the place in the list alone, so accounts with the same moves share them.
  return moves.map(([daysAgo, amount, description], at) => {
    const entry = {
      date: subDays(new Date(), daysAgo),
      // A small account has had smaller credits: it was never overdrawn.
      amount: Math.min(rupees(amount), after),
      description,
      // What was paid with a card has a reference of twelve characters.
      reference: `${/^(POS|ATM)\//.test(description) ? '604' : 'HB'}${810_000_000 + at * 7919}`,
      balance: after,
    }
    // Subtracts the amount as cut down, not as listed; with the listed one the balances would no
    // longer follow from one another. A debit is negative, so subtracting it raises the earlier
    // balance.
    after -= entry.amount
    return entry
  })
}

/**
 * What a caller of `account` may ask for. `balance` is in rupees, unlike the balance of the
 * finished `Account`, and `product` is a key of `products`.
 */
interface AccountWish extends Partial<Omit<Account, 'balance' | 'entries' | 'product'>> {
  readonly id: string
  readonly type: Account['type']
  readonly product: keyof typeof products
  readonly balance: number
  readonly moves?: readonly Move[]
  readonly deposit?: Deposit
}
/**
 * The defaults stand before `rest`, so a wish can replace them: an open account in the customer's
 * own name, at the first branch, opened four years ago. Product, balance and entries come after it
 * because they are converted from the wish. Without moves the statement is empty.
 */
function account({ product, balance, moves = [], ...rest }: AccountWish): Account {
  return {
    status: '8',
    statusText: 'ACCOUNT OPEN REGULAR',
    relation: 'SOW',
    branch: branches[0],
    opened: subYears(new Date(), 4),
    unclear: 0,
    hold: 0,
    ...rest,
    product: products[product],
    balance: rupees(balance),
    entries: entries(rupees(balance), moves),
  }
}

/**
 * `left` is the number of months until maturity, and the opening date follows from it: 24 months
 * with 9 left was opened 15 months ago. Interest is simple, at 7.1 per cent: 1,00,000 rupees for
 * 24 months mature at 1,14,200. For a recurring deposit `amount` is what has been paid in so far,
 * so it should match the months gone by: 24 months with 18 left and instalments of 5,000 make
 * 30,000.
 */
function deposit(id: string, amount: number, months: number, left: number, instalment?: number): Account {
  const matures = addMonths(new Date(), left)
  const details = {
    number: '1',
    principal: rupees(amount),
    rate: 7.1,
    months,
    matures,
    maturityAmount: rupees(amount * (1 + (0.071 * months) / 12)),
    ...(instalment !== undefined && { instalment: rupees(instalment) }),
  }
  // An instalment is what makes a deposit a recurring one; even 0 would count, as only `undefined`
  // means none.
  const [type, product] = instalment === undefined ? (['TD', 'term'] as const) : (['RD', 'recurring'] as const)
  return account({ id, type, product, balance: amount, opened: subMonths(matures, months), deposit: details })
}

/**
 * Returns a copy with some terms replaced, as `number` is read-only. The account passed in must
 * have a deposit. This is how two deposits come to share one account number, told apart by "1" and
 * "2".
 */
const withTerms = (held: Account, terms: Partial<Deposit>): Account => ({
  ...held,
  deposit: { ...held.deposit!, ...terms },
})

/**
 * An absent `pan` gets a generated one, while an empty string stays empty and stands for a
 * customer without a PAN.
 */
interface Person {
  readonly name: string
  readonly age?: number
  readonly pan?: string
  readonly accounts?: readonly Account[]
  readonly traits?: Traits
  /** In place of what everybody has. */
  readonly own?: Partial<Pick<Customer, 'number' | 'mobile' | 'born' | 'password' | 'mpin' | 'lastLogin'>>
}

/**
 * The wish is spread last, so it can replace the product and the moves as well as status, relation
 * or branch.
 */
const savings = (id: string, balance: number, wish: Partial<AccountWish> = {}): Account =>
  account({ id, type: 'SA', product: 'savings', balance, moves: history, ...wish })

/**
 * Keyed by user id. The tail goes into each account number of that customer, so the two never
 * share one.
 */
const tails = { resident: '11', face: '22' }
/** Samples for those who have everything that a customer can have. Their numbers differ by the tail. */
export const forFullCustomers =
  <Sample>(samples: (tail: string, customer: Customer) => Sample[]) =>
  (customer: Customer): Sample[] =>
    customer.userId in tails ? samples(tails[customer.userId as keyof typeof tails], customer) : []

/**
 * The last digit of a number is the account's place in the list, 1 to 6. The savings account must
 * stay first, as it becomes the default account.
 */
function full(tail: string, name: string): Person {
  return {
    name,
    accounts: [
      savings(`1020010000${tail}1`, 10_000),
      savings(`1020010000${tail}2`, 2_500, { product: 'second', moves: [], branch: branches[1] }),
      account({ id: `2020020000${tail}3`, type: 'CA', product: 'current', balance: 5_00_000, moves: history }),
      deposit(`3030030000${tail}4`, 1_00_000, 24, 9),
      deposit(`3030030000${tail}5`, 2_50_000, 12, 3),
      deposit(`4040040000${tail}6`, 30_000, 24, 18, 5_000),
    ],
  }
}

/**
 * The people are built inside the function, so each call yields accounts of its own and a change
 * to one set of customers does not show in another.
 */
export function sandboxCustomers(): Customer[] {
  // The key is the user id. Customer number, mobile, generated PAN, gender and house number come
  // from the position here, so a person put in the middle shifts those of everyone below; at the
  // end nobody else changes.
  const people: Readonly<Record<string, Person>> = {
    resident: full(tails.resident, 'Meera Krishnan'),
    face: { ...full(tails.face, 'Arjun Nair'), traits: { face: true } },
    stepup: { name: 'Farah Sheikh', accounts: [savings('10200100003301', 18_400)], traits: { stepUp: true } },
    expired: { name: 'Dev Malhotra', accounts: [savings('10200100004401', 7_820)], traits: { expired: true } },
    single: { name: 'Kavitha Reddy', accounts: [savings('10200100005501', 6_315.4)] },
    depositor: { name: 'Suresh Iyer', accounts: [deposit('30300300006601', 3_00_000, 36, 20)] },
    micro: { name: 'Lakshmi Devi', traits: { microfinance: true } },
    microsaver: { name: 'Radha Bai', accounts: [savings('10200100008801', 3_200)], traits: { microfinance: true } },
    minor: {
      name: 'Ishaan Gupta',
      age: 17,
      accounts: [savings('10200100009901', 4_100, { product: 'minor' }), deposit('30300300009902', 25_000, 24, 15)],
    },
    minorplus: {
      name: 'Tara Menon',
      age: 17,
      traits: { minorProduct: true },
      accounts: [savings('10200100010101', 5_600, { product: 'minorplus' }), deposit('30300300010102', 40_000, 24, 11)],
    },
    nri: {
      name: 'Vikram Shah',
      traits: { nonResident: 'owner' },
      accounts: [
        savings('10200100011101', 9_40_000, { product: 'nre' }),
        savings('10200100011102', 62_000, { product: 'nro' }),
      ],
    },
    mandate: {
      name: 'Nisha Shah',
      traits: { nonResident: 'mandate holder' },
      accounts: [
        savings('10200100012101', 3_10_000, { product: 'nre', relation: 'AUS' }),
        savings('10200100012102', 48_000, { product: 'nro', relation: 'AUS' }),
      ],
    },
    newcomer: { name: 'Rohan Das', own: { lastLogin: undefined } },
    closed: {
      name: 'Geeta Pillai',
      accounts: [savings('10200100013301', 0, { status: '1', statusText: 'ACCOUNT CLOSED', moves: [] })],
    },
    joint: {
      name: 'Maria Thomas',
      accounts: [
        savings('10200100014401', 10_000, { moves: aYear }),
        savings('10200100014402', 86_500, { product: 'second', relation: 'JOF', moves: aYear }),
        account({ id: '20200200014403', type: 'CA', product: 'current', balance: 1_20_000, moves: history }),
        deposit('30300300014404', 8_00_000, 48, 14),
      ],
    },
    saver: {
      name: 'Anjali Deshpande',
      accounts: [
        savings('10200100015501', 50_000),
        account({ id: '20200200015502', type: 'CA', product: 'current', balance: 80_000, moves: history }),
        withTerms(deposit('30300300015503', 1_00_000, 24, 9), {
          atMaturity: { renews: 'nothing', payTo: '20200200015502' },
        }),
        withTerms(deposit('30300300015503', 20_000, 12, 7), { number: '2' }),
        deposit('40400400015504', 12_000, 24, 18, 2_000),
      ],
    },
    thrifty: {
      name: 'Gopal Hegde',
      accounts: [
        savings('10200100016601', 21_000),
        ...Array.from({ length: 12 }, (_deposit, at) =>
          deposit(`404004000166${10 + at}`, 1_000 * (at + 1), 24, 23 - at, 1_000),
        ),
      ],
    },
    microdepositor: {
      name: 'Shanti Kumari',
      accounts: [deposit('30300300017701', 15_000, 24, 10)],
      traits: { microfinance: true },
    },
    requester: {
      name: 'Anil Joshi',
      age: 35,
      pan: '',
      accounts: [
        savings('10200100025501', 10_00_000),
        account({ id: '20200200025502', type: 'CA', product: 'current', balance: 75_000, moves: history }),
        savings('10200100025503', 12_000, { status: '3', statusText: 'ACCOUNT OPEN - NO DEBIT' }),
        savings('10200100025504', 1_850, { status: '7', statusText: 'ACCOUNT DORMANT', moves: [] }),
        savings('10200100025505', 4_300, { product: 'second' }),
        deposit('30300300025506', 2_00_000, 24, 10),
      ],
    },
    guardian: {
      name: 'Prakash Kulkarni',
      age: 63,
      accounts: [
        savings('10200100035101', 4_00_000),
        savings('10200100035102', 35_000, { product: 'minor', relation: 'GUR' }),
        savings('10200100035103', 90_000, { product: 'staff' }),
      ],
    },
    nrinopan: {
      name: 'Leena Varghese',
      accounts: [savings('10200100035301', 2_00_000, { product: 'nre' })],
      pan: '',
      traits: { nonResident: 'owner' },
    },
    senior: {
      name: 'Kamala Rao',
      age: 60,
      accounts: [savings('10200100037101', 64_000), deposit('30300300037102', 9_00_000, 36, 22)],
    },
    instant: { name: 'Neha Bansal', accounts: [savings('10200100037201', 14_000, { product: 'instant' })] },
    instantnew: {
      name: 'Kiran Shetty',
      accounts: [savings('10200100037301', 2_000, { product: 'instant', moves: [] })],
      traits: { face: true },
      own: { lastLogin: undefined },
    },
    cobranded: { name: 'Imran Qureshi', accounts: [savings('10200100037401', 27_500, { product: 'coBranded' })] },
    premium: { name: 'Aditi Menon', accounts: [savings('10200100034101', 32_00_000)], traits: { premium: true } },
    unregistered: {
      name: 'Sanjay Patil',
      accounts: [savings('10200100043101', 23_750)],
      own: {
        number: '70020001',
        mobile: '919812345678',
        born: new Date(1990, 2, 5),
        password: '',
        mpin: '',
        lastLogin: undefined,
      },
    },
    returning: { name: 'Naveen Gowda', accounts: [savings('10200100049101', 16_200)], traits: { unconfirmed: true } },
  }

  // The second person, for example, gets number 70010037 and mobile 919800001111. The birthday is
  // set 40 days back, so an `age` of 17 is already reached and holds for months. `own` is spread
  // last and wins even where it says `undefined`: that is how a customer comes to have no last
  // login. Without accounts the default account is left out altogether.
  return Object.entries(people).map(([userId, { name, age = 34, pan, accounts = [], traits = {}, own }], at) =>
    withRecords({
      userId,
      name,
      traits: { ...traits },
      number: String(70_010_000 + at * 37),
      mobile: `91${9_800_000_000 + at * 1_111}`,
      email: `${userId}@example.in`,
      born: subDays(subYears(new Date(), age), 40),
      pan: pan ?? `ABCPK${1200 + at}F`,
      gender: at % 2 ? 'M' : 'F',
      address: {
        lines: [`${12 + at}, 4th Cross`, 'HAL 2nd Stage', 'Indiranagar'],
        city: 'Bengaluru',
        state: 'Karnataka',
        pin: '560038',
      },
      password: 'Sandbox@123',
      mpin: '2580',
      sim: '89910000000000000011',
      accounts: [...accounts],
      ...(accounts[0] && { defaultAccount: accounts[0].id }),
      lastLogin: subDays(new Date(), 2),
      ...own,
    }),
  )
}
