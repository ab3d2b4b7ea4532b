/*
 * Takes the customer through registering a biller in three steps: a category tile, the details,
 * and a receipt. Picking a tile narrows the list of billers to that category and records whether
 * it holds one, which decides if the details may open. The biller picked there decides which
 * further fields are asked for. Submitting checks nickname and fields, sends them through
 * `changeRegister`, and the outcome leads to the receipt, back to the bill desk, or leaves the
 * form as it was. Requests take time, so code that goes on after one first checks that the page is
 * still on show.
 */
import { Alone, messageText, publish, receiptStamp, refuseEntry, replaceContent, say, setShown } from '#core'
import { focusFirstRefused, markUnfit, showFieldError, showFieldMissing } from '#morvane'
import { Picker, Questions, showAwaited, Stages, writeLines } from '../../shared/controls/kit'
import { byId } from '../../shared/controls/parts'
import { tellMeanwhile } from '../../shared/orders/kit'
import { AuthenticatorFields } from '../authenticator-fields'
import { type Biller, categoriesIn, isSameCategory, registrableBillers } from '../billers'
import { type Change, changeRegister } from './change'
import { backToBillDesk } from '../exits'
import { billerMaster } from '../master'
import { tellNoYes } from '../replies'

const nicknameField = 'Biller__shortName'
const stages = {
  category: { place: 'categoryrow_main_div', title: 'LIT_SELECT_CATEGORY', mark: 0 },
  details: { place: 'detailsrow_main_div', title: 'LIT_ADD_DETCS', mark: 1 },
  done: { place: 'successrow_main_div', title: 'LIT_DISP_MSG_SUCCESS', mark: 2 },
}
/**
 * Only what the receipt repeats. The request itself carries further fields.
 */
type Wish = Readonly<Record<'shortName' | 'AuthRef1' | 'AuthRef2', string>>
const shownName = ({ name, region }: Biller): string => (region ? `${name}, ${region}` : name)

const categories = 'categories_awaited'

/** The page has a tile for each category that it can name, and before them one for any other. */
function showCategories(names: readonly string[]): void {
  const menu = byId('billerCategories')
  const [general, ...known] = [...menu.querySelectorAll<HTMLElement>('.tile')]
  const tiles = known.flatMap((tile) => {
    // A tile whose category the list does not have is dropped. One that matches takes over the
    // spelling of the list, so later comparisons start from the bank's name and not from the
    // page's.
    const name = names.find((one) => isSameCategory(one, tile.dataset.category!))
    if (!name) return []
    tile.dataset.category = name
    return [{ place: tile.parentElement!, name }]
  })
  const others = names.filter((name) => !tiles.some((tile) => tile.name === name))
  menu.replaceChildren(
    ...tiles.map(({ place }) => place),
    ...others.map((name) => {
      // The general tile is the model for each remaining name. It is copied before
      // `replaceChildren` takes effect, so it may itself vanish from the menu.
      const place = general!.parentElement!.cloneNode(true) as HTMLElement
      place.querySelector('.tile > :last-child')!.textContent = name
      place.querySelector<HTMLElement>('.tile')!.dataset.category = name
      return place
    }),
  )
}

/** One opening of the page on which a biller is registered. */
export class AddBiller {
  readonly billers = new Picker<{ BillerListVal: string; BillerListDesc: string; biller: Biller }>(
    'Biller__billerIdDesc',
  )
  readonly #fields = new AuthenticatorFields('Biller__AuthRef', 5)
  readonly #questions = new Questions(stages.category.place)
  readonly #stages = new Stages(stages, 'billerSteps')
  #step: keyof typeof stages = 'category'
  readonly #alone = new Alone()
  /** In the chosen category. */
  #hasBillers = false

  async open(): Promise<void> {
    replaceContent('USERID', gCustomerContext.customerno)
    publish({ SelectedCategory: '' })
    this.#go('category')
    await this.listCategories()
  }

  async listCategories(): Promise<void> {
    showAwaited(categories, 'waiting')
    const master = await billerMaster(this.#questions, { saysItWaits: true })
    // The customer may have left during the wait; nothing is painted then.
    if (!this.#questions.isOnShow) return
    if (master) showCategories(categoriesIn(master))
    showAwaited(categories, master ? 'ready' : 'failed')
  }

  /** Answers whether the category has a biller to register. */
  async pickCategory(tile: HTMLElement): Promise<boolean> {
    const master = await billerMaster(this.#questions)
    // Without the list the earlier choice stays untouched: tiles, lines and `#hasBillers` are as
    // before.
    if (!master) return false
    const { category = '' } = tile.dataset
    for (const other of byId(stages.category.place).querySelectorAll('.tile')) {
      other.classList.toggle('active', other === tile)
      other.setAttribute('aria-pressed', String(other === tile))
    }
    publish({ SelectedCategory: category })
    // The children are cloned because `replaceChildren` would otherwise move them out of the tile
    // and leave it blank.
    byId('billerCategory').replaceChildren(...tile.cloneNode(true).childNodes)
    // The value of a line is its position among the billers of this category, not in the whole
    // list: the second match gets "1" wherever it stood before.
    const lines = registrableBillers(master)
      .filter((biller) => isSameCategory(biller.category, category))
      .map((biller, at) => ({ BillerListVal: String(at), BillerListDesc: shownName(biller), biller }))
    this.billers.show(lines)
    this.#showFields()
    this.#hasBillers = lines.length > 0
    setShown('noBillers', !this.#hasBillers)
    return this.#hasBillers
  }

  pickBiller(row: Element): void {
    this.billers.take(row)
    this.#showFields()
  }

  /**
   * Starts the details afresh for the biller now chosen, so it has to run after the picker has
   * changed. With none chosen there is nothing to ask, and the list of fields is empty.
   */
  #showFields(): void {
    morvane.data.setElemValue(nicknameField, '')
    showFieldError(nicknameField, '')
    this.#fields.show(this.billers.chosen?.biller.asks ?? [])
  }

  toDetails(): void {
    // The flag is false until a category with billers has been picked, so pressing on without any
    // choice ends in the same message.
    if (this.#hasBillers) this.#go('details')
    else void say('BA_COM_ERROR', messageText('POPMSG_ID_260'))
  }

  /** Answers whether what stands there can be a nickname. */
  checkNickname(): boolean {
    const field = byId<HTMLInputElement>(nicknameField)
    // An empty nickname passes here; `submit` reports it as missing. " home (2) " becomes "HOME
    // (2)", while "home_2" is refused for its underscore.
    const isFit = /^[A-Za-z0-9 ()*+,\-./:?]*$/.test(field.value)
    if (isFit) field.value = field.value.trim().toUpperCase()
    else void refuseEntry(field, 'POPMSG_ID_251')
    return isFit
  }

  async submit(): Promise<void> {
    // Counts only on the details step, so a second press once the receipt is up does nothing.
    const isOpen = this.#questions.isOnShow && this.#step === 'details'
    const biller = isOpen && this.billers.check()?.biller
    if (!biller) return
    // Has to come before the value is read, since it trims the field. A nickname of three blanks
    // passes the pattern, is trimmed to nothing and is then reported as missing.
    if (!this.checkNickname()) return focusFirstRefused([nicknameField])
    const nickname = morvane.data.getElemValue(nicknameField)
    // Both checks run before anything returns, so all unfit fields are marked in one go and the
    // focus goes to the first, the nickname leading.
    const fields = [...this.#fields.check(), ...markUnfit()]
    if (!nickname) showFieldMissing(nicknameField)
    if (!nickname || fields.length) return focusFirstRefused([...(nickname ? [] : [nicknameField]), ...fields])
    await this.#alone.run(() => this.#register(biller, nickname, this.#fields.values))
  }

  async #register(biller: Biller, shortName: string, values: readonly string[]): Promise<void> {
    // The first two fall back to an empty text because the receipt prints them; the others stay
    // undefined when the biller asks for fewer. With one value given, `AuthRef2` is '' and
    // `AuthRef3` is undefined.
    const [AuthRef1 = '', AuthRef2 = '', AuthRef3, AuthRef4, AuthRef5] = values
    const answers = { AuthRef1, AuthRef2, AuthRef3, AuthRef4, AuthRef5 }
    publish({ ReqBackup: { AuthRef1, AuthRef2 } })
    const wish = {
      billerId: biller.id,
      shortName,
      ...answers,
      userId: gCustomerContext.customerno,
      cat: biller.category,
    }
    await this.#showOutcome(biller, wish, await changeRegister('AddBiller', wish))
  }

  async #showOutcome(biller: Biller, wish: Wish, change: Change): Promise<void> {
    // A refusal is told before the page is checked, so it reaches a customer who has already gone
    // elsewhere.
    if (change.outcome === 'refused') await tellNoYes('BA_COM_ERROR', change)
    if (!this.#questions.isOnShow) return tellMeanwhile(change.outcome)
    // An unknown outcome, or a refusal without a reason, gives the customer nothing to correct, so
    // the page is left.
    if (change.outcome === 'unknown' || (change.outcome === 'refused' && !change.reason))
      return backToBillDesk('AddBiller')
    // What remains is a refusal with a reason: the details stay as typed and can be changed and
    // sent again.
    if (change.outcome !== 'done') return
    writeLines({
      added_id: change.id,
      added_time: receiptStamp(),
      added_nickname: wish.shortName,
      added_biller: shownName(biller),
      added_auth1_lbl: biller.asks[0]?.label ?? '',
      added_auth1: wish.AuthRef1,
      added_auth2_lbl: biller.asks[1]?.label ?? '',
      added_auth2: wish.AuthRef2,
    })
    this.#go('done')
  }

  back(): void {
    if (this.#step === 'details') this.#go('category')
    else backToBillDesk('AddBiller')
  }

  /**
   * Step and visible stage change together here, because `submit` and `back` decide by `#step`.
   */
  #go(step: keyof typeof stages): void {
    this.#step = step
    this.#stages.show(step)
  }
}
