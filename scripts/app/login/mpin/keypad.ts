/*
 * Collects MPIN digits from taps, one per box, and starts the sign-in when the last box is filled.
 * gMPINNew and gClickcount must change together, because the count picks the box: 2 means mpin2.
 * The operations call one another through morvane.app, and funlogin decides whether the opened row
 * stands still or drifts.
 */
import { literal, mpinBoxIds, setText } from '#core'
import { empty } from '../attempt/entry'
import { startFloating, stopFloating } from './floating-keys'

/** The keypad for the MPIN. There is no confirm key: the fourth digit signs in. */
const row = (): HTMLElement | null => document.querySelector('.MPinRow')
const mask = (id: string, isMasked: boolean): void =>
  void document.getElementById(id)?.classList.toggle('custom-password-field', isMasked)

export function emptyMpin(): void {
  empty(...mpinBoxIds)
  Object.assign(globalThis, { gMPINNew: '', gClickcount: 0 })
}

function addDigit(digit: string): void {
  gClickcount += 1
  gMPINNew += digit
  document.querySelector<HTMLInputElement>(`#mpin${gClickcount}`)!.value = digit
  if (!gShowpass) morvane.app.setInputBackground?.('mpin', gClickcount)
  if (gMPINNew.length < mpinBoxIds.length) return
  morvane.app.startLoader()
  morvane.app.closempinrow?.()
  // The count returns to 0 before signin runs, so a later tap starts at mpin1 instead of looking
  // for a box after the last. The boxes keep their digits until emptyMpin.
  Object.assign(globalThis, { gmpin: gMPINNew, gMPINNew: '', gClickcount: 0, loginMode: MPIN })
  morvane.app.ba.signin?.()
}

function showDigits(key: Element, isShown: boolean): void {
  // Digits still to come follow this flag; the loop below handles the boxes already filled.
  gShowpass = isShown
  key.classList.replace(isShown ? 'showpwd' : 'hidepass', isShown ? 'hidepass' : 'showpwd')
  key.firstElementChild?.setAttribute('class', isShown ? 'icon-eye-open' : 'icon-eye-close')
  for (const box of mpinBoxIds) mask(box, !isShown)
}

export const keypadOps = {
  FirstLaunchMpin: (key, event) => {
    event.stopPropagation()
    const digit = key.textContent.trim()
    // The class tells the present state, so showDigits has to swap it for the next tap to do the
    // opposite.
    if (key.matches('.showpwd, .hidepass')) showDigits(key, key.matches('.showpwd'))
    else if (digit && !key.matches('.clearpwd')) addDigit(digit)
    else if (gMPINNew) morvane.app.clearInputBackground?.('mpin', gClickcount)
  },
  setInputBackground: (prefix, at) => mask(`${prefix}${at}`, true),
  clearInputBackground: (prefix, at) => {
    gClickcount -= 1
    gMPINNew = gMPINNew.slice(0, -1)
    empty(`${prefix}${at}`)
    mask(`${prefix}${at}`, false)
  },

  openkeyPad: () => {
    const keys = row()
    if (funlogin && keys) {
      keys.classList.remove('viewhidden')
      startFloating(keys)
    } else {
      setTimeout(() => keys?.classList.remove('viewhidden'), 200)
      document.getElementById('login_icon_main_div')?.scrollIntoView({ behavior: 'smooth', block: 'nearest' })
    }
    guiutils.readjustHeight()
  },
  closempinrow: () => row()?.classList.add('viewhidden'),
  noFunLogin: () => {
    funlogin = !funlogin
    // Switching on starts no drift here; openkeyPad does that.
    if (!funlogin) stopFloating()
    row()?.classList.toggle('keypad', funlogin)
    row()?.classList.toggle('keyboard-animate', !funlogin)
    // These keys have no floating rule, so they are hidden while funlogin is on.
    for (const fixed of row()?.querySelectorAll('.key9, .keya') ?? []) fixed.classList.toggle('viewhidden', funlogin)
    setText('keypad_normal_button', literal(funlogin ? 'LIT_Qx_NOFUNLOGIN' : 'LIT_SWITCHTO_FUNLOGIN'))
  },
} satisfies Partial<MorvaneApp>
