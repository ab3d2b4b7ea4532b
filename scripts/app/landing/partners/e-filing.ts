import { closePanel, openPanel, type ServerCallback } from '#morvane'
import {
  type AccountRecord,
  askList,
  callBank,
  messageText,
  neededSetting,
  openPartnerPage,
  partnerAddress,
  payingAccounts,
  readText,
  releaseBusy,
  say,
  whileBusy,
} from '#core'
import { namedAccount } from '../../shared/accounts/own'
import { handOffRecord, tokenRequest, type HandOff } from './e-filing-records'

/** To the income-tax portal: the customer picks an account and confirms; the bank's own page takes them there. */
const accountPanel = 'selectaccount_main_div'
const confirmation = 'redirectconfirmation_main_div'

const refuse = (reason: string): void => void say('BA-COM-ERROR', reason).then(() => morvane.app.sessionFailedFun?.())

function bankSelectModal(): void {
  selected_val = document.getElementById('eTAX')?.textContent?.trim() ?? ''
  if (!morvane.app.access_restriction_minoraccnt(selected_val)) return
  if (!gCustomerContext.panNumber) return refuse(messageText('ETAX_NO_PAN'))
  mergedAccounts = payingAccounts()
  offer(mergedAccounts)
  openPanel(accountPanel)
}

/** The options stand in the page as one pattern; their values are places in the list. */
function offer(accounts: readonly AccountRecord[]): void {
  const group = document.getElementById('bankOptions')
  const pattern = group?.querySelector<HTMLElement>('label')
  if (!group || !pattern) return
  group.replaceChildren(
    ...accounts.map(({ acctId }, at) => {
      const option = pattern.cloneNode(true) as HTMLElement
      const input = option.querySelector('input')!
      Object.assign(input, { id: `bankOptions_option_${at}`, value: String(at), checked: accounts.length === 1 })
      option.querySelector('span')!.textContent = namedAccount(acctId)
      return option
    }),
  )
}

async function bankSelectYes(): Promise<void> {
  const chosen = document.querySelector<HTMLInputElement>('#bankOptions input:checked')
  const account = chosen && mergedAccounts[Number(chosen.value)]
  if (!account) return refuse(messageText('ETAX_NO_ACCOUNT'))
  const { status, rows } = await whileBusy(() => askList('getIFSCBranch', [account.brnchId]))
  const ifscCode = rows[0]?.IFSC_CODE
  // The portal cannot do without it: the confirmation opens only when the code is there.
  if (!ifscCode) return refuse(messageText(status === 'success' ? 'ETAX_NO_DATA' : 'ETAX_SERVER_ERROR'))
  selectedUserDataforItPortal = { ...handOffRecord(gCustomerContext, account), ifscCode }
  closePanel(accountPanel)
  openPanel(confirmation)
}

function eFilingYes(): void {
  closePanel(confirmation)
  morvane.app.startLoader()
  const request = { RequestJson: tokenRequest(neededSetting('ITRBANKUSERID'), selectedUserDataforItPortal as HandOff) }
  callBank('CustomerTokenGenerationITR', request, (...reply) => morvane.app.callDigitalServer?.(...reply), {
    async: true,
    paint: true,
  })
}

const callDigitalServer: ServerCallback = (_callId, _interface, status, _errors, body) => {
  releaseBusy()
  if (status !== 'success') return refuse(messageText('ETAX_SERVER_ERROR'))
  const { status: verdict, encryptedData }: BankInterfaces['CustomerTokenGenerationITR']['reply'] = body ?? {}
  const token = readText(encryptedData)
  const address = partnerAddress(
    `${neededSetting('DIGITALSERVICESSITE')}/DigitalServices/?token=${encodeURIComponent(token)}`,
  )
  if (verdict !== 'success' || !token || !address) return refuse(messageText('ETAX_NO_DATA'))
  openPartnerPage(address)
}

export const eFilingOps = { bankSelectModal, bankSelectYes, eFilingYes, callDigitalServer }
