/*
 * Ties the letter form to its screen: each load makes a new LetterPage, which gets the same way
 * out as cancelling and the back key. That way leads to the search only if the previous screen was
 * not the help itself.
 */
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/back-key'
import { backToSearch } from '../shared/service-menu/kit'
import { LetterPage } from './letter-page'

function backToHelp(): void {
  if (gmenu === 'search' && morvane.data.prevscrid !== 'UIUX_Help') backToSearch()
  else morvane.util.launchScreen('UIUX_Help')
}

let letter: LetterPage

const app = screenOps(
  {
    load_UIUX_HelpWriteToUs: (): void => void (letter = new LetterPage(backToHelp)),
    fn_writeTous: (): void => void letter.send(),
    quibsfnCancel: backToHelp,
  },
  { window: { backPressed: backKey(backToHelp) } },
)
export type WriteToUsPageOps = typeof app
