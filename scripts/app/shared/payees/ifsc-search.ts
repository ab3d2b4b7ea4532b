/*
 * Narrows the choice from bank to state, city and branch until one branch yields its IFSC. One
 * index ties a row of `levels` to its picker, so the order of that table is the order of the
 * questions. Opening asks for the banks; each pick above the branch asks for the next list, with
 * the names chosen so far. The latest question is kept as an object, which tells late answers
 * apart and gives a retry its level. Confirming stores the branch, hands it to the callback and
 * closes the panel.
 */
import { askList, type ListRow, quietly, readText, replaceContent } from '#core'
import { closePanel, isPanelOpen, openPanel } from '#morvane'
import { Picker } from '../controls/kit'
import { noneMissing } from './fields'
import type { Branch } from './verdicts'

const panel = 'IFSSearchModal_main_div'
/** Each list is asked for with the choices above it. */
const levels = [
  {
    id: 'IfscCodeEnq__bankReq_drop',
    opener: 'BankInput_ul',
    list: 'getBankLov',
    column: 'bank_name',
    field: 'BankName',
  },
  { id: 'StateName_drop', opener: 'StateInput_ul', list: 'getStateLov_bene', column: 'State', field: 'StateName' },
  { id: 'CityName_drop', opener: 'CityInput_ul', list: 'getcityLov_bene', column: 'City', field: 'CityName' },
  {
    id: 'IfscCodeEnq__branchRqe_drop',
    opener: 'BranchInput_ul',
    list: 'getbranchLov_bene',
    column: 'Branch',
    field: 'BranchName',
  },
] as const

interface Place {
  readonly name: string
  /** Of a branch. */
  readonly ifsc: string
}

/** Finds an IFSC by bank, state, city and branch. Its page part is `IfscSearchPanel`. */
export class IfscSearch {
  readonly #pickers = levels.map(({ id }) => new Picker<Place>(id))
  readonly #panel = document.getElementById(panel)!
  /** Only the latest question is still wanted. */
  #question = { level: 0 }

  constructor(private readonly found: (branch: Branch) => void) {}

  get isOpen(): boolean {
    return isPanelOpen(panel)
  }

  open(): void {
    openPanel(panel)
    void this.#ask(0)
  }

  openList(level: number): void {
    this.#pickers[level]!.open()
  }

  take(level: number, row: Element): void {
    this.#pickers[level]!.take(row)
    // The branch is the last level: 3 + 1 is not below 4, so picking one asks for nothing more.
    if (level + 1 < levels.length) void this.#ask(level + 1)
  }

  retry(): void {
    void this.#ask(this.#question.level)
  }

  confirm(): void {
    // Picked by position, so this breaks if the rows of `levels` change places; state and city
    // only serve to narrow the lists.
    const [bank, , , branch] = this.#pickers.map(({ chosen }) => chosen)
    const isComplete = noneMissing(
      levels.filter((_level, at) => !this.#pickers[at]!.chosen).map(({ opener }) => opener),
    )
    if (!isComplete || !bank || !branch) return
    replaceContent(
      'IFSC_DET',
      JSON.stringify([{ ifscCode: branch.ifsc, bankName: bank.name, bankAddress: branch.name }]),
    )
    this.found({ ifsc: branch.ifsc, bank: bank.name, branch: branch.name })
    this.close()
  }

  close(): void {
    closePanel(panel)
  }

  /** What stood from this list downwards goes at once. */
  async #ask(level: number): Promise<void> {
    // A new object for each question, even at the same level, so that the comparison after the
    // wait is by identity and a repeated question also outdates the earlier one.
    const question = (this.#question = { level })
    const { list, column, field } = levels[level]!
    const picker = this.#pickers[level]!
    picker.wait()
    for (const below of this.#pickers.slice(level + 1)) below.disable()
    // For the cities (level 2) this is the bank's name and the state's, in that order. Each list
    // above must have a choice by now, or reading `name` throws.
    const above = this.#pickers.slice(0, level).map(({ chosen }) => chosen!.name)
    const { status, rows } = await quietly(() => askList(list, above))
    // An answer is dropped when a newer question has been asked or the panel has left the page;
    // otherwise it could fill a list that no longer fits the choices above it.
    if (question !== this.#question || !this.#panel.isConnected) return
    if (status !== 'success') return picker.fail()
    const placeOf = (row: ListRow): Place => {
      const name = readText(row[column])
      // The name stands twice: as `name` for this class and under the level's own key, so a state
      // also carries it as `StateName`.
      return { name, ifsc: readText(row.ifsc_code), [field]: name }
    }
    picker.show(rows.map(placeOf))
  }
}

type ListOps = Record<`${'Bank' | 'State' | 'City' | 'Branch'}ValueClick`, () => void> &
  Record<`IFSC${'Bank' | 'State' | 'City' | 'Branch'}ListClick`, (row: HTMLElement) => void>
interface IfscSearchGlobals extends ListOps {
  findIFSC: () => void
}
export interface IfscSearchOps {
  ifscSearch: () => void
  toggleIfscModal: () => void
  retryIfscList: () => void
}
declare global {
  interface PageGlobals extends IfscSearchGlobals {}
  interface ContentKeys {
    /** JSON text of a list of the one branch that the search has found. */
    IFSC_DET: string
  }
}

/** The names that the panel calls: `app` for a unit's table, `window` for its globals. */
export const ifscSearchNames = (search: () => IfscSearch): { app: IfscSearchOps; window: IfscSearchGlobals } => ({
  app: {
    // `search` is called at each click, not when the tables are built, so they can be made before
    // the search exists.
    ifscSearch: () => search().confirm(),
    toggleIfscModal: () => search().close(),
    retryIfscList: () => search().retry(),
  },
  window: {
    findIFSC: () => search().open(),
    BankValueClick: () => search().openList(0),
    StateValueClick: () => search().openList(1),
    CityValueClick: () => search().openList(2),
    BranchValueClick: () => search().openList(3),
    IFSCBankListClick: (row) => search().take(0, row),
    IFSCStateListClick: (row) => search().take(1, row),
    IFSCCityListClick: (row) => search().take(2, row),
    IFSCBranchListClick: (row) => search().take(3, row),
  },
})
