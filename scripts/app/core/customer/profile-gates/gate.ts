import { answeredInTime, type SharedQuestion } from '#morvane'
import { releaseBusy } from '../../page/busy/kit'
import { literal } from '../../page/messages/kit'
import type { Outcome } from './profile'

const patience = 60_000
/** Changes with every launch: it is stamped when somebody asks for a page, and counted when the page comes. */
const place = (): string => `${loader.launchid} ${morvane.plugin.retrieve('MAINSCREEN')}`

/** Waits behind the busy overlay, then opens the screen; who has gone elsewhere meanwhile stays there. */
export async function openWhenAnswered(
  question: SharedQuestion<Outcome>,
  isReady: () => boolean,
  open: () => void,
): Promise<void> {
  const here = place()
  const outcome = isReady() ? 'ready' : await answeredInTime<Outcome>(question.answer, 'refused', patience)
  releaseBusy()
  if (place() !== here) return
  if (succeeded(outcome)) open()
}

/** Whether the data is in. Whoever waited for it has been told why not. */
export function succeeded(outcome: Outcome): boolean {
  if (outcome === 'refused') morvane.util.displayMessage('BA_COM_ERROR', literal('LIT_PROFILE_LATE'))
  return outcome === 'ready'
}
