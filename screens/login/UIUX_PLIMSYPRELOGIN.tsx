/*
 * Draws the phone page for people who want to open an account. A card with three rows leads to the
 * savings account, the video KYC and the fixed deposit, each through its own call, and the visitor
 * tiles follow below it. The wording special to this page is kept here, while the title comes from
 * the shared login texts.
 */
import { calls, page } from '#page'
import type { NewCustomerOps } from '../../scripts/app/login/UIUX_PLIMSYPRELOGIN'
import { Card, PageBody, Row, Rows, Step, TitleBar } from '../fragments'
import { text } from './texts'
import { VisitorTiles } from './visitor-tiles'

const on = calls<NewCustomerOps>()

/**
 * Named texts, one letter away from the imported text, and both are used in the view. Each entry
 * carries the same four language keys as the shared ones, and a new language would have to be
 * added to both places.
 */
const texts = {
  instant: {
    en: 'Plimsy, the instant account',
    hi: 'प्लिम्सी, तुरंत खुलने वाला खाता',
    ka: 'ಪ್ಲಿಮ್ಸಿ, ತಕ್ಷಣದ ಖಾತೆ',
    ta: 'பிளிம்சி, உடனடிக் கணக்கு',
  },
  savings: { en: 'Open a savings account', hi: 'बचत खाता खोलें', ka: 'ಉಳಿತಾಯ ಖಾತೆ ತೆರೆಯಿರಿ', ta: 'சேமிப்புக் கணக்கைத் தொடங்கு' },
  kyc: { en: 'Complete your video KYC', hi: 'वीडियो KYC पूरा करें', ka: 'ವೀಡಿಯೊ KYC ಪೂರ್ಣಗೊಳಿಸಿ', ta: 'வீடியோ KYC-ஐ முடி' },
  deposit: { en: 'Open a fixed deposit', hi: 'सावधि जमा खोलें', ka: 'ನಿಶ್ಚಿತ ಠೇವಣಿ ತೆರೆಯಿರಿ', ta: 'நிலையான வைப்பைத் தொடங்கு' },
  onSite: {
    en: 'These open on the bank’s site.',
    hi: 'ये बैंक की साइट पर खुलते हैं।',
    ka: 'ಇವು ಬ್ಯಾಂಕ್‌ನ ಜಾಲತಾಣದಲ್ಲಿ ತೆರೆಯುತ್ತವೆ.',
    ta: 'இவை வங்கியின் தளத்தில் திறக்கும்.',
  },
}

export default page({
  screen: 'UIUX_PLIMSYPRELOGIN',
  title: text.newCustomer,
  layouts: ['MB'],
  // The tiles stand inside the same Step as the card, so whatever hides or shows
  // grdMainRow_main_div takes them along. VisitorTiles brings fixed ids with it and may therefore
  // be drawn only once on the page.
  view: () => (
    <>
      <TitleBar title={text.newCustomer} back={on((app) => app.clickback())} />
      <PageBody>
        <Step id="grdMainRow_main_div">
          <Card title={texts.instant}>
            <Rows>
              <Row icon="account" title={texts.savings} leads data-on-click={on((app) => app.plimsysavings())} />
              <Row icon="camera" title={texts.kyc} leads data-on-click={on((app) => app.plimsySavingsV())} />
              <Row icon="deposit" title={texts.deposit} leads data-on-click={on((app) => app.plimsyFD())} />
            </Rows>
            <p class="hint">{texts.onSite}</p>
          </Card>
          <VisitorTiles />
        </Step>
      </PageBody>
    </>
  ),
})
