/*
 * Answers the trial requests of the benches: notes that pile up in the bank's records, lists of
 * states and branches, and a plan of instalments packed into fixed-width text. The branches are
 * built once on loading and only filtered afterwards. For a plan, `BenchInstalments` takes the
 * message apart and has `instalment` write one entry for each month.
 */
import type { Interface } from '../bank'
import { answerLists } from '../model/lists'
import { bankHas } from '../model/records'
import { Refusal } from '../wire'

/** What the developers' benches ask. */
interface Note {
  readonly subject?: string
  readonly text?: string
}
declare global {
  interface BankRecords {
    readonly benchNotes: Note[]
  }
}
bankHas('benchNotes', () => [])

const states = [
  { NAME: 'Karnataka', CODE: 'KA', cities: ['Bengaluru', 'Hubballi', 'Mangaluru', 'Mysuru'] },
  { NAME: 'Maharashtra', CODE: 'MH', cities: ['Nagpur', 'Nashik', 'Pune'] },
  { NAME: 'Tamil Nadu', CODE: 'TN', cities: ['Chennai', 'Madurai', 'Salem'] },
]
const places = ['Bazaar', 'College Road', 'Fort', 'Lake View', 'Main', 'Station']
/**
 * Ten cities with six places each make 60 branches, with the codes 101 to 160 in this order.
 */
const branches = states
  .flatMap(({ CODE: state, cities }) =>
    cities.flatMap((CITY) => places.map((place) => ({ state, CITY, BRANCH: `${CITY} ${place}` }))),
  )
  .map((branch, at) => ({ ...branch, CODE: String(101 + at) }))
/**
 * Percent signs are dropped, so "%pun%" finds Pune, and an empty filter fits everything.
 */
const holds = (value: string, filter = ''): boolean =>
  value.toLowerCase().includes(filter.replaceAll('%', '').toLowerCase())

answerLists({
  BenchStates: () => states.map(({ NAME, CODE }) => ({ NAME, CODE })),
  // A state that is not in the list does not narrow the search.
  BenchBranches: ([bound], _context, [branch, city] = []) =>
    branches.filter(
      ({ state, BRANCH, CITY }) =>
        (state === bound || !states.some(({ CODE }) => CODE === bound)) && holds(BRANCH, branch) && holds(CITY, city),
    ),
})

const digits = (value: number, length: number): string => String(value).padStart(length, '0')
/**
 * An entry is the date as YYMMDD, the paise in 12 digits, the length of the note in 2, then the
 * note. UTC keeps the day at the 5th in every time zone, and months past December roll into the
 * next year.
 */
function instalment(month: number, paise: number, note: string): string {
  const now = new Date()
  const due = new Date(Date.UTC(now.getFullYear(), now.getMonth() + month, 5)).toISOString()
  return due.slice(2, 10).replaceAll('-', '') + digits(paise, 12) + digits(note.length, 2) + note
}

export const bench: Record<string, Interface> = {
  BenchNote: ({ Note: note }: { Note?: Note }, { bank }) => {
    if (!note?.subject) throw new Refusal('BANK-NOTE', 'A note needs a subject')
    const count = bank.records.benchNotes.push(note)
    return { Answer: { words: `It's note ${count} at the bank.` } }
  },
  /** The amount in paise; shop (12), months (2) and day (4) spread over two tags. */
  BenchInstalments: ({ Message_Req: { F4, F47, F48 } }: { Message_Req: Record<'F4' | 'F47' | 'F48', string> }) => {
    // The tags are joined first, as a value may be cut between them.
    const [, shop = '', count] = /^(.{12})(\d\d)\d{4}$/.exec(F47 + F48) ?? []
    const months = Number(count)
    if (!months || !/^\d+$/.test(F4)) throw new Refusal('BANK-FORMAT', 'The message cannot be read')
    // The first instalment takes the rest of the division: 10000 paise over 3 months are 3334,
    // 3333 and 3333.
    const share = Math.floor(Number(F4) / months)
    const block = Array.from({ length: months }, (_, at) =>
      instalment(at + 1, at ? share : Number(F4) - share * (months - 1), `${shop.trim()} ${at + 1}`),
    ).join('')
    // The cut at 40 characters may fall inside an entry, so a reader has to join both tags first.
    return { Message_Res: { F39: '00', F62: block.slice(0, 40), F63: block.slice(40) } }
  },
}
