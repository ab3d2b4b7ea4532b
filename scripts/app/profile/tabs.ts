import { SecurityAnswers, signedInChange } from '../shared/credentials/kit'
import { LimitsForm } from '../shared/limits/kit'

/** By the numbers under which other screens ask for them. */
export type Tab = '1' | '2' | '3' | '5'
const tabOf = (number: string | undefined): HTMLElement | null => document.getElementById(`profileTab${number}`)

/** The web's profile: each tab holds the form of a screen of the phone, and asks the bank when it is first opened. */
export class ProfileTabs {
  readonly password = signedInChange(() => this.toFirst())
  readonly answers = new SecurityAnswers(() => this.toFirst())
  readonly limits: LimitsForm
  readonly #waiting = new Map<Tab, () => Promise<void>>([
    ['3', () => this.answers.start()],
    ['5', () => this.limits.fetchAccounts()],
  ])

  constructor(limitsLeft: () => void) {
    this.limits = new LimitsForm(limitsLeft)
    morvane.app.checkingDeviceMode()
    const asked = launchflag ? undefined : morvane.app.retrieveContent('profileNO')
    // A wish holds for one opening.
    launchflag = true
    if (!tabOf(asked)) return
    tabOf('1')?.classList.remove('current')
    tabOf(asked)?.classList.add('current')
    this.opened(asked as Tab)
  }

  opened(tab: Tab): void {
    if (tab !== '2') this.password.secret.empty()
    void this.#waiting.get(tab)?.()
    this.#waiting.delete(tab)
  }

  toFirst(): void {
    tabOf('1')?.click()
  }
}
