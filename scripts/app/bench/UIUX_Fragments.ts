import { runCall, screenOps } from '#morvane'

/** The developers' page with every fragment and the bench. */
const app = screenOps({
  showIn: (language: string): void => {
    morvane.user.language = language
    morvane.util.launchScreen('UIUX_Fragments')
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
})
export type BenchOps = typeof app
