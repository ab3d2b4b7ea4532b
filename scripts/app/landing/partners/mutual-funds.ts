import { closePanel, openPanel, type ServerCallback } from '#morvane'
import {
  answeredBy,
  callBank,
  isWeb,
  literal,
  messageText,
  openView,
  ownLanding,
  partnerAddress,
  readText,
  releaseBusy,
  say,
} from '#core'
import { postToPartner } from '../../shared/partners/post'
import { hideSideBar } from '../frame/shell'

/** The way to the mutual-fund partner: a panel that explains it, the bank's sign-on, the partner's own page. */
const panel = 'invest_Togrow_main_div'

function fnLaunchInvestment(): void {
  selected_val = literal('LIT_MutualFund')
  if (!morvane.app.access_restriction_minoraccnt(selected_val)) return
  hideSideBar()
  openPanel(panel)
}

function fnContinueInvestment(): void {
  if (!isWeb()) closePanel(panel)
  morvane.app.startLoader()
  callBank('MutualFundSso', { data: '' }, (...reply) => morvane.app.fnContinueInvestmentCB?.(...reply), {
    callId: 'MFSso',
    async: true,
  })
}

const fnContinueInvestmentCB: ServerCallback = (_callId, _interface, status, [error], body) => {
  releaseBusy()
  const { MFLoginResponse: reply }: BankInterfaces['MutualFundSso']['reply'] = body ?? {}
  const address = status === 'success' && partnerAddress(readText(reply?.URL))
  closePanel(panel)
  if (!address) return void refuse(error?.errorMessage)
  morvane.app.storeContent('isTransactionCompleted', true)
  rURL = address
  if (isWeb())
    void say('BA-COM-CONFIRM', messageText('POPMSG_ID_356')).then((answer) =>
      morvane.app.redirecttoWealvora?.(answer === true),
    )
  else openView(address, answeredBy('wmOpensuccess', 'wmOpenfailure'))
}

async function refuse(reason?: string): Promise<void> {
  if (reason) await say('BA-COM-ERROR', reason)
  else await say('BA_GENERIC_ERROR')
  backcancelin()
}

/**
 * What the partner is to know travels in the address that the bank gives;
 * on the web it is posted, so that it stays out of the history.
 */
function redirecttoWealvora(confirmed: boolean): void {
  if (!confirmed) return
  const [address = '', msg = ''] = rURL.split('?data=')
  postToPartner(address, { msg })
}

function backcancelin(): void {
  closePanel(panel)
  hideSideBar()
  morvane.app.common_launchscreen(ownLanding())
}

export const mutualFundOps = {
  fnLaunchInvestment,
  fnContinueInvestment,
  fnContinueInvestmentCB,
  redirecttoWealvora,
  backcancelin,
}
