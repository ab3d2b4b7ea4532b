import './contract'
import { provide } from '#morvane'
import { messageText, say } from '../../page/messages/kit'

provide(morvane.app, {
  closeDemographic: () => {
    morvane.app.updateDemographicStatus?.()
    void say('BA_COM_INFO', { look: 'info' }, messageText('MRV-Demo-Confirm')).then(() =>
      morvane.app.closeDemographicPopup(),
    )
  },
  closeDemographicPopup: () => {
    document.getElementById('generateMMID_main_div')?.remove()
    document.getElementById('body_wrapper_div')?.classList.remove('mmidshow')
  },
})
