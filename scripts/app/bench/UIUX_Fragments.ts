import { runCall, screenOps } from '#morvane'

/** The developers' page with every fragment and the bench. */
const app = screenOps({
  load_UIUX_Fragments: (): void => uibase.handleMainMenu(),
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
})
export type BenchOps = typeof app
