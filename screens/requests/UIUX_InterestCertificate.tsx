import { calls, page, screenData, textFields } from '#page'
import type { InterestOps } from '../../scripts/app/requests/UIUX_InterestCertificate'
import { Summary } from '../fragments'
import { words } from '../fragments/words'
import { Period, Picker } from '../shared/controls'
import { RequestPage } from '../shared/requests/parts'
import { serviceNames } from '../shared/menus/service-names'

const on = calls<InterestOps>()

const texts = {
  year: { en: 'Financial year', hi: 'वित्त वर्ष', ka: 'ಹಣಕಾಸು ವರ್ಷ', ta: 'நிதியாண்டு' },
  chooseYear: { en: 'Choose the year.', hi: 'वर्ष चुनें।', ka: 'ವರ್ಷವನ್ನು ಆಯ್ಕೆಮಾಡಿ.', ta: 'ஆண்டைத் தேர்ந்தெடுக்கவும்.' },
  first: { en: 'First day', hi: 'पहला दिन', ka: 'ಮೊದಲ ದಿನ', ta: 'முதல் நாள்' },
  last: { en: 'Last day', hi: 'आख़िरी दिन', ka: 'ಕೊನೆಯ ದಿನ', ta: 'கடைசி நாள்' },
  about: {
    en: 'The certificate shows the interest on your fixed deposits in one financial year, from 1 April.',
    hi: 'प्रमाणपत्र में 1 अप्रैल से एक वित्त वर्ष में आपकी सावधि जमा पर मिला ब्याज होता है।',
    ka: 'ಏಪ್ರಿಲ್ 1ರಿಂದ ಒಂದು ಹಣಕಾಸು ವರ್ಷದಲ್ಲಿ ನಿಮ್ಮ ನಿಶ್ಚಿತ ಠೇವಣಿಗಳ ಮೇಲಿನ ಬಡ್ಡಿಯನ್ನು ಪ್ರಮಾಣಪತ್ರ ತೋರಿಸುತ್ತದೆ.',
    ta: 'ஏப்ரல் 1 முதல் ஒரு நிதியாண்டில் உங்கள் நிலையான வைப்புகளுக்கான வட்டியைச் சான்றிதழ் காட்டும்.',
  },
  done: {
    en: 'The bank sends the certificate to your e-mail address.',
    hi: 'बैंक प्रमाणपत्र आपके ई-मेल पते पर भेजेगा।',
    ka: 'ಬ್ಯಾಂಕ್ ಪ್ರಮಾಣಪತ್ರವನ್ನು ನಿಮ್ಮ ಇ-ಮೇಲ್ ವಿಳಾಸಕ್ಕೆ ಕಳುಹಿಸುತ್ತದೆ.',
    ta: 'வங்கி சான்றிதழை உங்கள் மின்னஞ்சல் முகவரிக்கு அனுப்பும்.',
  },
}

export default page({
  screen: 'UIUX_InterestCertificate',
  title: serviceNames.interestCertificate,
  layouts: ['IB', 'MB'],
  definition: screenData({
    nodes: { assesYearDetails15G: { list: true, fields: textFields('nextYear') } },
    containers: { form15GAssessmentYear: { type: 'LIST', nodes: ['assesYearDetails15G'], paginationstyle: 'NONE' } },
  }),
  view: () => (
    <RequestPage
      title={serviceNames.interestCertificate}
      terms={{
        open: on((app) => app.termspopIC()),
        agree: on((app) => app.termsOKIC()),
        decline: on((app) => app.termsCancelIC()),
      }}
      proceed={on((app) => app.submitForm())}
      leave={on((app) => app.closeForm15G15HSubmission())}
      about={[texts.about, texts.done]}
      facts={{ customer: words.customerId, year: texts.year, from: texts.first, to: texts.last, mail: words.email }}
      factIds={{ customer: 'fromucic', year: 'selfinyearr', from: 'fromDatesel', to: 'Todatesel' }}
      done={{ note: texts.done }}
    >
      <Summary
        facts={[
          { name: words.customerId, value: <span id="gucic" class="figures" /> },
          { name: words.email, value: <span id="gemail" /> },
        ]}
      />
      <Picker
        id="form15g_assessment_year"
        openerClass="yrdrop"
        label={texts.year}
        container="form15GAssessmentYear"
        text="assesYearDetails15G__nextYear"
        short
        missing={texts.chooseYear}
        open={on((app) => app.populateYearList())}
        choose={on((app, self) => app.clickYearList(self))}
      />
      <Period id="certificatePeriod" from={{ id: 'fromDate' }} to={{ id: 'Todate' }} quick={[]} hidden />
    </RequestPage>
  ),
})
