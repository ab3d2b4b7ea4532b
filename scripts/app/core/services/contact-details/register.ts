import './contract'
import { ask, provide } from '#morvane'
import { readText, type ReplyText } from '../../bank/replies'
import { quietly } from '../../page/busy/kit'
import { messageText } from '../../page/messages/kit'

async function lookUpCountry(): Promise<void> {
  const countryCode = gCustomerContext.cntry ?? ''
  const request = { Casa: '', Fd: '', Rd: '', countryCode }
  const { body } = await ask('NreNroCheckingAccounts', request, { reply: 'NreNroCheckingAccounts_Res', async: true })
  const { countryName }: { countryName?: ReplyText } = body ?? {}
  gProfileCountry = readText(countryName) || countryCode
}

provide(morvane.app, {
  getCountryName: () => void (gOffline || quietly(lookUpCountry)),
  closeDemographic: () => {
    morvane.app.updateDemographicStatus?.()
    morvane.util.displayMessage('BA_COM_INFO', messageText('MRV-Demo-Confirm'), () =>
      morvane.app.closeDemographicPopup(),
    )
    document.getElementById('popup_content')?.classList.add('info')
  },
  closeDemographicPopup: () => {
    document.getElementById('generateMMID_main_div')?.remove()
    document.getElementById('body_wrapper_div')?.classList.remove('mmidshow')
  },
})
