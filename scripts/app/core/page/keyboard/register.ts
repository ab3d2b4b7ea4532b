/*
 * Draws an on-screen keyboard and writes its keys into a password field. Ticking the check box
 * runs checkingKeyboard, which picks the field and has drawVirtualKeyboard build the markup,
 * attach the listeners and shuffle the signs. Key presses then go through write, the one place
 * that changes the field. The parts share three globals: forgotPasswordID names the field, isUpper
 * holds the case, and keyBoardStr collects markup during a drawing.
 */
import './contract'
import { makeDraggable, provide } from '#morvane'
import { literal } from '../messages/kit'
import { setShown, setText } from '../elements/elements'
import { isEmptyText } from '../validators/kit'
import { digits, escaped, letters, shuffled, symbols, typed } from './keys'

/** The shuffled keyboard of the web's password fields: what a key logger or an onlooker learns of it is of no use. */
Object.assign(globalThis, { alphaArr: letters, numArr: digits, SpCharArr: symbols, isUpper: false, keyBoardStr: '' })

const { app } = morvane
const element = (id: string): HTMLElement | null => document.getElementById(id)
const keyFor = (id: string, sign: string): string =>
  `<button type="button" class="key" id="${id}">${escaped(sign)}</button>`

/** Puts the signs into the keys of one kind, in the order of their ids. */
const relabel = (kind: string, signs: readonly string[] | false): void => {
  // A list of false leaves the old labels standing. The signs go in as markup because < and > are
  // stored as escapes, and a key that is not on the page is passed over.
  if (signs) signs.forEach((sign, at) => Object.assign(element(kind + at) ?? {}, { innerHTML: escaped(sign) }))
}

function write(change: (password: string) => string): void {
  const field = isEmptyText(forgotPasswordID) ? null : (element(forgotPasswordID!) as HTMLInputElement | null)
  if (!field) return
  const password = change(field.value)
  // A sign beyond the longest password, or deleting from an empty field, changes nothing and so
  // raises no input event.
  if (password === field.value) return
  field.value = password
  // Setting a value from script fires no event of its own; without this one, listeners for input
  // would miss what the keys write.
  field.dispatchEvent(new Event('input', { bubbles: true }))
}

/** A key writes when the pointer goes down on it; who comes by keyboard presses it as a button. */
function listen(keyboard: Element): void {
  const actions: Record<string, () => unknown> = {
    caseElement: () => app.addCase(),
    backElement: () => app.deletingPwd(),
    clearElement: () => app.ClearPwdKeyboard(),
  }
  const keyOf = (event: Event): Element | null => (event.target as Element).closest('button')
  // Signs are written here, while the case, back and clear keys wait for the click. The click that
  // follows a mouse press has a detail above 0, so the sign is not written a second time; a press
  // of Enter or Space gives 0 and is written there.
  keyboard.addEventListener('mousedown', (event) => {
    const key = keyOf(event)
    if (key && !(key.id in actions)) app.showValue(key)
  })
  keyboard.addEventListener('click', (event) => {
    const key = keyOf(event)
    if (key && key.id in actions) actions[key.id]!()
    else if (key && !(event as MouseEvent).detail) app.showValue(key)
  })
}

provide(app, {
  getIdValue: (field) => {
    forgotPasswordID = field.id
  },
  checkingKeyboard: (dragArea, fieldClass) => {
    const area = element(dragArea) ?? undefined
    for (const box of document.querySelectorAll<HTMLElement>('.VirtualKeyDrag')) makeDraggable(box, box, area)
    const isOn = (element('CheckboxKeyboard') as HTMLInputElement | null)?.checked ?? false
    const fields = [...document.querySelectorAll<HTMLInputElement>(`input.${CSS.escape(fieldClass)}`)]
    // While the on-screen keyboard is on, the fields refuse ordinary typing; unticking the box
    // opens them again.
    for (const field of fields) field.readOnly = isOn
    // Until another one is pressed the keys write into the first.
    const onPage = fields.filter((field) => field.getClientRects().length)
    // A field chosen earlier is kept as long as it is among the visible ones.
    if (isOn && onPage[0] && !onPage.some(({ id }) => id === forgotPasswordID)) app.getIdValue(onPage[0])
    setShown('fgp_containerKeyboard_main', isOn)
    if (isOn) return app.drawVirtualKeyboard()
    keyBoardStr = ''
    element('onlineKeyboard_li')?.replaceChildren()
  },

  drawVirtualKeyboard: () => {
    const keys = (signs: readonly string[], add: (at: number) => void): string => {
      // The add functions append to the shared string, so it is emptied before each kind;
      // otherwise the symbols would carry the letters' keys along.
      keyBoardStr = ''
      signs.forEach((_sign, at) => add(at))
      return keyBoardStr
    }
    const place = element('onlineKeyboard_li')
    if (!place) return
    const others = ['caseElement', 'backElement', 'clearElement'].map(
      (id) => `<button type="button" id="${id}"></button>`,
    )
    place.innerHTML = `<div class="parentKeyboardDiv">
      <div class="alphabetsDiv">${keys(alphaArr, app.alphabetsRandomize)}</div>
      <div class="symbolNumberDiv">
        <div class="symbolDiv">${keys(SpCharArr, app.specialCharRandomize)}</div>
        <div class="numberDiv">${keys(numArr, app.numberRandomize)}</div>
      </div>
      <div class="otherButtonDiv">${others.join('')}</div>
    </div>`
    setText('caseElement', literal('LIT_KEYBOARD_CAPS_ON'))
    setText('backElement', literal('LIT_KEYBOARD_BACK'))
    setText('clearElement', literal('LIT_KEYBOARD_CLEAR'))
    // The listeners hang on the new inner element, not on the lasting container, so drawing again
    // does not pile them up and write a sign twice.
    listen(place.firstElementChild!)
    app.allCharRandomize()
  },
  alphabetsRandomize: (at) => void (keyBoardStr += keyFor(`alphaElement${at}`, alphaArr[at]!)),
  specialCharRandomize: (at) => void (keyBoardStr += keyFor(`specialElement${at}`, SpCharArr[at]!)),
  numberRandomize: (at) => void (keyBoardStr += keyFor(`numberElement${at}`, numArr[at]!)),
  // Each kind is shuffled within its own keys, so every sign keeps exactly one key. The case comes
  // last, since relabelling writes the letters in lower case again.
  allCharRandomize: () => {
    relabel('alphaElement', app.numChange(alphaArr.length, alphaArr))
    relabel('numberElement', app.numChange(numArr.length, numArr))
    relabel('specialElement', app.numChange(SpCharArr.length, SpCharArr))
    return app.caseChange()
  },
  numChange: shuffled,

  // Takes the sign from the label as it now reads: a capital Q is written as Q, and an escaped <
  // counts as one character.
  showValue: (key) => write((password) => typed(password, key.textContent ?? '')),
  addCase: () => {
    isUpper = !isUpper
    setText('caseElement', literal(isUpper ? 'LIT_KEYBOARD_CAPS_OFF' : 'LIT_KEYBOARD_CAPS_ON'))
    return app.caseChange()
  },
  caseChange: () => {
    for (const key of document.querySelectorAll('[id^="alphaElement"]'))
      key.textContent = isUpper ? key.textContent.toUpperCase() : key.textContent.toLowerCase()
    return false
  },
  deletingPwd: () => write((password) => password.slice(0, -1)),
  ClearPwdKeyboard: () => write(() => ''),

  checkingDeviceMode: () => {
    // This sets checkVirMob, so it has to run before the flag is read.
    app.mobileAndTabletCheck()
    if (checkVirMob) element('virtualCheckboxRow_sec_row_div')?.classList.add('dispnone')
  },
  mobileAndTabletCheck: () => {
    const { userAgent, maxTouchPoints } = navigator
    // Tablets of one maker call themselves a desktop computer, which has no touch screen.
    checkVirMob =
      /Android|iPhone|iPad|iPod|Mobile|Tablet/i.test(userAgent) ||
      (userAgent.includes('Macintosh') && maxTouchPoints > 1)
  },
})
