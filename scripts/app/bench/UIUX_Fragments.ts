import { runCall, screenOps } from '#morvane'
import { type AwaitedState, closePicker, showAwaited, type Standing } from '../shared/controls/kit'
import { Examples } from './controls'
import { signInToTry } from './sign-in'

let examples: Examples

/** The developers' page with every fragment and the bench. */
const app = screenOps(
  {
    load_UIUX_Fragments: (): void => {
      uibase.handleMainMenu()
      examples = new Examples()
      void signInToTry()
    },
    /** As after a change in the settings: everything is read anew. */
    showIn: (language: string): void => {
      Android.setSetting?.('LANGUAGE', language)
      location.reload()
    },
    nothing: (): void => {},
    say: (type: string, words: string): void => {
      const code = `FRAGMENT-${type}`
      Object.assign((morvane.data.messages ??= {}), { [code]: { type, Message: words } })
      morvane.util.displayMessage(code)
    },
    /** Runs the call in the button's `data-call` and writes the answer behind it. */
    tryCall: (button: HTMLElement): void => {
      const answer = runCall(button.dataset.call ?? '', { self: button })
      const place = button.parentElement?.querySelector('output')
      if (place) place.textContent = typeof answer === 'string' ? answer : (JSON.stringify(answer) ?? 'no answer')
    },

    openBanks: (): void => examples.bank.open(),
    bankChosen: (row: Element): void => examples.bankChosen(row),
    showBanks: (state: AwaitedState): void => examples.showBanks(state),
    checkBank: (): void => examples.checkBank(),
    openBranches: (): void => examples.branch.open(),
    branchChosen: (row: Element): void => void examples.branch.take(row),
    openOperators: (): void => examples.operator.open(),
    operatorChosen: (row: Element): void => void examples.operator.take(row),
    openSoughtBanks: (): void => examples.soughtBank.open(),
    soughtBankChosen: (row: Element): void => void examples.soughtBank.take(row),
    searchBookings: (): void => examples.searchBookings(),
    showBookings: (state: Exclude<AwaitedState, 'ready'>): void => examples.showBookings(state),
    shareBooking: (button: Element): void => examples.shareBooking(button),
    showLimits: (state: 'ready' | 'disabled' | 'empty'): void => examples.showLimits(state),
    tellLimits: (): void => examples.tellLimits(),
    pickProof: (): void => void examples.proof.pick(),
    takeProof: (source: string): void => examples.takeProof(source),
    proofTaken: ({ encodedImage }: { encodedImage: string }): void => examples.proofTaken(encodedImage),
    removeProof: (button: Element): void => examples.proof.remove(button),
    openTerms: (): void => void examples.terms.open(),
    agreeToTerms: (): void => examples.terms.agree(),
    declineTerms: (): void => examples.terms.decline(),
    sendPapers: (): void => examples.sendPapers(),
    clearPapers: (): void => examples.proof.clear(),
    togglePapers: (): void => examples.togglePapers(),
    showHours: (state: AwaitedState): void => showAwaited('hours', state),
    showDelivery: (at: number, state: Standing['state']): void => examples.showDelivery({ at, state }),
  },
  { window: { backPressed: closePicker } },
)
export type BenchOps = typeof app
