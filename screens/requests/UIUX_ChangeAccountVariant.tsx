import { calls, page, screenData, textFields } from '#page'
import { variantPlaces } from '../../scripts/app/requests/places'
import type { VariantOps } from '../../scripts/app/requests/UIUX_ChangeAccountVariant'
import { Button, Summary } from '../fragments'
import { words } from '../fragments/words'
import { Picker } from '../shared/controls'
import { accountData } from '../shared/requests/data'
import { AccountField, RequestPage } from '../shared/requests/parts'
import { serviceNames } from '../shared/menus/service-names'

const on = calls<VariantOps>()

const texts = {
  current: { en: 'Current type', hi: 'मौजूदा प्रकार', ka: 'ಈಗಿನ ಪ್ರಕಾರ', ta: 'தற்போதைய வகை' },
  future: { en: 'New type', hi: 'नया प्रकार', ka: 'ಹೊಸ ಪ್ರಕಾರ', ta: 'புதிய வகை' },
  chooseFuture: {
    en: 'Choose the new type.',
    hi: 'नया प्रकार चुनें।',
    ka: 'ಹೊಸ ಪ್ರಕಾರವನ್ನು ಆಯ್ಕೆಮಾಡಿ.',
    ta: 'புதிய வகையைத் தேர்ந்தெடுக்கவும்.',
  },
  charges: { en: 'See its charges', hi: 'इसके शुल्क देखें', ka: 'ಇದರ ಶುಲ್ಕಗಳನ್ನು ನೋಡಿ', ta: 'இதன் கட்டணங்களைப் பார்' },
  about: {
    en: 'The new type may have other charges and another minimum balance. Please look at them before you ask.',
    hi: 'नए प्रकार के शुल्क और न्यूनतम शेष अलग हो सकते हैं। अनुरोध से पहले कृपया उन्हें देख लें।',
    ka: 'ಹೊಸ ಪ್ರಕಾರದ ಶುಲ್ಕಗಳು ಮತ್ತು ಕನಿಷ್ಠ ಬ್ಯಾಲೆನ್ಸ್ ಬೇರೆಯಾಗಿರಬಹುದು. ವಿನಂತಿಸುವ ಮೊದಲು ದಯವಿಟ್ಟು ಅವನ್ನು ನೋಡಿ.',
    ta: 'புதிய வகையின் கட்டணங்களும் குறைந்தபட்ச இருப்பும் வேறுபடலாம். கோரும் முன் அவற்றைப் பார்க்கவும்.',
  },
  done: {
    en: 'The current type applies until the bank has made the change.',
    hi: 'बैंक के बदलाव करने तक मौजूदा प्रकार लागू रहेगा।',
    ka: 'ಬ್ಯಾಂಕ್ ಬದಲಾಯಿಸುವವರೆಗೆ ಈಗಿನ ಪ್ರಕಾರವೇ ಇರುತ್ತದೆ.',
    ta: 'வங்கி மாற்றும்வரை தற்போதைய வகையே தொடரும்.',
  },
}

export default page({
  screen: 'UIUX_ChangeAccountVariant',
  title: serviceNames.accountVariant,
  layouts: ['IB', 'MB'],
  definition: screenData({
    nodes: {
      ...accountData.nodes,
      futureProd: { list: true, interface: 'FutureProdListIface', fields: textFields('prod') },
    },
    containers: {
      ...accountData.containers,
      futureProdList: { type: 'LIST', nodes: ['futureProd'], paginationstyle: 'NONE' },
    },
  }),
  view: () => (
    <RequestPage
      title={serviceNames.accountVariant}
      terms={{
        open: on((app) => app.termspopCAV()),
        agree: on((app) => app.termsOKCAV()),
        decline: on((app) => app.termsCancelCAV()),
      }}
      proceed={on((app) => app.proceedforOTP())}
      leave={on((app) => app.cancelCAV())}
      places={variantPlaces}
      about={[texts.about]}
      facts={{ account: words.account, current: texts.current, future: texts.future }}
      done={{ note: texts.done }}
    >
      <AccountField id="CAVaccno" />
      <Summary facts={[{ id: 'currentProduct', hidden: true, name: texts.current, value: <span id="CurProduct" /> }]} />
      <Picker
        id="futureProductDetails"
        label={texts.future}
        container="futureProdList"
        text="futureProd__prod"
        short
        missing={texts.chooseFuture}
        open={on((app) => app.populateFutureProdList())}
        choose={on((app, self) => app.onClickFutureProdList(self))}
        retry={on((app) => app.askForProducts())}
      />
      <div>
        <Button
          id="SheduleOfChargesLink"
          look="secondary"
          small
          icon="statement"
          label={texts.charges}
          data-on-click={on((app) => app.SocForMB())}
        />
      </div>
    </RequestPage>
  ),
})
