import './contract'
import { provide } from '#morvane'
import { messageText } from '../../page/messages/kit'

provide(morvane.app, {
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
