import { askList, literal, messageText, onceHandsAreFree, openInBrowser, quietly, say } from '#core'

declare global {
  /** Where the customer completes the video KYC. */
  var popUpURL: string
}

/** Once a session, holders of the instant account read what they gain by a video KYC. */
export async function offerVideoKyc(home: Element): Promise<void> {
  if (gPlimsyAccHolder !== 'YES') return
  markBell()
  if (!plimsypop) return
  const language = morvane.plugin.retrieve('LANGUAGE') ?? ''
  const { rows } = await quietly(() => askList('getSystemParam', [`PLIMSY_VIDEO_URL_${language}`]))
  const [address = ''] = rows[0]?.VAR_DESCRIPTION?.split('||') ?? []
  if (address) onceHandsAreFree(home, () => void tell(address))
}

async function tell(address: string): Promise<void> {
  if (!plimsypop) return
  plimsypop = false
  popUpURL = address
  const limits = ['MSG_FST_72_HRS', 'MSG_AFT_72_HRS', 'MSG_FOR_MONTH'].map((code) => `● ${messageText(code)}`)
  const answer = await say(
    'BA-COM-PLIMSY-NOTIFI',
    { yes: literal('LIT_KYC_SIGNS_OUT'), no: literal('LIT_NOT_NOW') },
    [messageText('MSG_PLIMSY_POPUP'), '', messageText('MSG_PLIMSY_TRANS_LIMIT'), ...limits].join('\n'),
  )
  redirectNotify(answer === true)
}

/** The pending video KYC counts as one notification, unless the bell counts others already. */
function markBell(): void {
  for (const badge of document.querySelectorAll('.notifyBadge.dispnone')) {
    badge.textContent = '1'
    badge.classList.remove('dispnone')
  }
}

/** The page is the bank partner's; this session ends there. */
export function redirectNotify(confirmed: boolean): void {
  if (confirmed && openInBrowser(popUpURL)) morvane.app.logoutDisplay()
}
