import type { Text } from '#page'
import { words } from '../fragments/words'
import { paymentTitles } from '../shared/payments/titles'
import { serviceNames } from '../shared/menus/service-names'
import { services } from './services'
import { changeMaturity } from '../shared/deposits/titles'
import { texts } from './texts'

/** What the app calls the screens that customers look for, for a search in their language. */
export const screenNames: Readonly<Partial<Record<ScreenId, Text>>> = {
  ...Object.fromEntries(services.flatMap(({ opens, label }) => (opens ? [[opens, label]] : []))),
  UIUX_AccountDashboard: texts.accounts,
  UIUX_PlimsyAccount: texts.instantAccount,
  UIUX_QZSAccount: texts.coBrandedAccount,
  UIUX_TransferMenu: texts.transfer,
  UIUX_CreateSI: serviceNames.newInstruction,
  UIUX_ViewSI: serviceNames.instructions,
  UIUX_PaymentsRecharge: texts.payments,
  UIUX_BillNestMenu: paymentTitles.myBills,
  UIUX_PaymentHistory: paymentTitles.billHistory,
  UIUX_UpdateMaturityInstructions: changeMaturity,
  UIUX_ServiceRequestMenu: texts.services,
  UIUX_AssistedServicesMBMenu: texts.videoBanking,
  UIUX_AssistedUpdateEmailID: {
    en: 'Change e-mail address by video call',
    hi: 'वीडियो कॉल से ई-मेल पता बदलें',
    ka: 'ವೀಡಿಯೊ ಕರೆಯ ಮೂಲಕ ಇ-ಮೇಲ್ ವಿಳಾಸ ಬದಲಾಯಿಸಿ',
    ta: 'வீடியோ அழைப்பில் மின்னஞ்சல் முகவரியை மாற்று',
  },
  UIUX_Assisted_ChangeCommunicationAddr: {
    en: 'Change address by video call',
    hi: 'वीडियो कॉल से पता बदलें',
    ka: 'ವೀಡಿಯೊ ಕರೆಯ ಮೂಲಕ ವಿಳಾಸ ಬದಲಾಯಿಸಿ',
    ta: 'வீடியோ அழைப்பில் முகவரியை மாற்று',
  },
  UIUX_ServiceReqStatus: serviceNames.requestStatus,
  UIUX_DSBCashdelivery: serviceNames.cashDelivery,
  UIUX_DSBCashpickup: serviceNames.cashPickup,
  UIUX_DSBChequePickUp: serviceNames.chequePickup,
  UIUX_WealthManagement: texts.investments,
  UIUX_IPOMenu: texts.ipo,
  UIUX_DebitCardMain: texts.debitCards,
  UIUX_ProfileSettingsMain: texts.settings,
  UIUX_ChangePassword: {
    en: 'Change password or MPIN',
    hi: 'पासवर्ड या MPIN बदलें',
    ka: 'ಪಾಸ್‌ವರ್ಡ್ ಅಥವಾ MPIN ಬದಲಾಯಿಸಿ',
    ta: 'கடவுச்சொல் அல்லது MPIN-ஐ மாற்று',
  },
  UIUX_Help: texts.help,
  UIUX_HelpWriteToUs: words.writeToUs,
  UIUX_MFINewProductRequest: serviceNames.newLoan,
  UIUX_MFIAddressChange: serviceNames.changeContact,
  UIUX_MFIRaiseGrievance: serviceNames.complaint,
}
