/*
 * Builds the screen on which a customer looks at, adds, changes or deletes the nominee of an
 * account. The view gives RequestPage its texts, handlers and fact labels, and puts the account
 * field and four further parts inside it: the note that there is no nominee, the actions on an
 * existing one, the form, and the deletion. These four start with the class dispnone, so they stay
 * out of sight until it is taken off at run time. Presses go through `on` to operations of
 * NomineeScreenOps; the markup keeps no state of its own.
 */
import { calls, page, type Piece, screenData } from '#page'
import { nomineePlaces } from '../../scripts/app/details/places'
import type { NomineeScreenOps } from '../../scripts/app/details/UIUX_ManageNominee'
import { Button, CheckBox, Summary } from '../fragments'
import { words } from '../fragments/words'
import { Terms } from '../shared/controls'
import { serviceNames } from '../shared/menus/service-names'
import { NomineeUpkeepFields } from '../shared/nominee/form'
import { texts as form } from '../shared/nominee/texts'
import { accountData } from '../shared/requests/data'
import { AccountField, RequestPage } from '../shared/requests/parts'

/**
 * The type argument ties the handlers below to the operations of the script: one that is renamed
 * there stops compiling here. The import is of a type only, so it brings none of the script's code
 * into this module.
 */
const on = calls<NomineeScreenOps>()

/**
 * An entry holds the same statement in four languages, so a change of substance has to be made
 * four times. In `terms`, for example, the age limit of 18 for the guardian stands in each
 * version. `terms` goes with naming a nominee and `deletionTerms` with removing one.
 */
const texts = {
  about: {
    en: 'A nominee receives the money in an account when its holder dies. An account has one nominee. For a joint account, please ask your branch.',
    hi: 'खाताधारक की मृत्यु होने पर खाते का पैसा नॉमिनी को मिलता है। एक खाते का एक नॉमिनी होता है। संयुक्त खाते के लिए अपनी शाखा से संपर्क करें।',
    ka: 'ಖಾತೆದಾರರು ನಿಧನರಾದರೆ ಖಾತೆಯ ಹಣ ನಾಮಿನಿಗೆ ಸಿಗುತ್ತದೆ. ಒಂದು ಖಾತೆಗೆ ಒಬ್ಬ ನಾಮಿನಿ. ಜಂಟಿ ಖಾತೆಗಾಗಿ ನಿಮ್ಮ ಶಾಖೆಯನ್ನು ಸಂಪರ್ಕಿಸಿ.',
    ta: 'கணக்குதாரர் இறந்தால் கணக்கிலுள்ள பணம் நாமினிக்குக் கிடைக்கும். ஒரு கணக்குக்கு ஒரு நாமினி. கூட்டுக் கணக்குக்கு உங்கள் கிளையை அணுகவும்.',
  },
  add: { en: 'Add a nominee', hi: 'नॉमिनी जोड़ें', ka: 'ನಾಮಿನಿ ಸೇರಿಸಿ', ta: 'நாமினியைச் சேர்' },
  change: { en: 'Change', hi: 'बदलें', ka: 'ಬದಲಾಯಿಸಿ', ta: 'மாற்று' },
  delete: { en: 'Delete', hi: 'हटाएँ', ka: 'ಅಳಿಸಿ', ta: 'நீக்கு' },
  keep: { en: 'Keep the nominee', hi: 'नॉमिनी रहने दें', ka: 'ನಾಮಿನಿಯನ್ನು ಉಳಿಸಿಕೊಳ್ಳಿ', ta: 'நாமினி தொடரட்டும்' },
  asked: { en: 'Request', hi: 'अनुरोध', ka: 'ವಿನಂತಿ', ta: 'கோரிக்கை' },
  acknowledge: {
    en: 'Delete this nominee. I know that the account will then have none.',
    hi: 'इस नॉमिनी को हटाएँ। मुझे पता है कि फिर खाते का कोई नॉमिनी नहीं रहेगा।',
    ka: 'ಈ ನಾಮಿನಿಯನ್ನು ಅಳಿಸಿ. ನಂತರ ಖಾತೆಗೆ ನಾಮಿನಿ ಇರುವುದಿಲ್ಲ ಎಂದು ನನಗೆ ತಿಳಿದಿದೆ.',
    ta: 'இந்த நாமினியை நீக்கவும். பின்னர் கணக்குக்கு நாமினி இருக்காது என்பதை அறிவேன்.',
  },
  terms: {
    en: 'When you die, the bank may pay the balance of this account to the nominee, or to the guardian while the nominee is under 18. This nomination replaces any earlier one for the account.',
    hi: 'आपकी मृत्यु होने पर बैंक इस खाते की शेष राशि नॉमिनी को, या नॉमिनी के 18 से कम होने पर अभिभावक को दे सकता है। यह नामांकन खाते के हर पिछले नामांकन की जगह लेता है।',
    ka: 'ನೀವು ನಿಧನರಾದರೆ ಬ್ಯಾಂಕ್ ಈ ಖಾತೆಯ ಬ್ಯಾಲೆನ್ಸ್ ಅನ್ನು ನಾಮಿನಿಗೆ, ಅವರಿಗೆ 18 ವರ್ಷ ತುಂಬಿರದಿದ್ದರೆ ಪಾಲಕರಿಗೆ ನೀಡಬಹುದು. ಈ ಖಾತೆಯ ಹಿಂದಿನ ನಾಮನಿರ್ದೇಶನದ ಬದಲು ಇದು ಜಾರಿಗೆ ಬರುತ್ತದೆ.',
    ta: 'நீங்கள் இறந்தால் இந்தக் கணக்கின் இருப்பை வங்கி நாமினிக்கோ, அவர் 18 வயதுக்குட்பட்டவர் எனில் பாதுகாவலருக்கோ வழங்கலாம். இந்த நியமனம் முந்தையதற்குப் பதிலாக அமையும்.',
  },
  deletionTerms: {
    en: 'Without a nominee, your heirs have to prove their claim before the bank can pay them the balance. You can name a nominee again at any time.',
    hi: 'नॉमिनी न होने पर आपके वारिसों को शेष राशि पाने से पहले अपना दावा साबित करना होगा। आप कभी भी फिर से नॉमिनी बना सकते हैं।',
    ka: 'ನಾಮಿನಿ ಇಲ್ಲದಿದ್ದರೆ ಬ್ಯಾಲೆನ್ಸ್ ಪಡೆಯುವ ಮೊದಲು ನಿಮ್ಮ ವಾರಸುದಾರರು ತಮ್ಮ ಹಕ್ಕನ್ನು ಸಾಬೀತುಪಡಿಸಬೇಕು. ನೀವು ಯಾವಾಗ ಬೇಕಾದರೂ ಮತ್ತೆ ನಾಮಿನಿಯನ್ನು ಹೆಸರಿಸಬಹುದು.',
    ta: 'நாமினி இல்லையெனில், இருப்பைப் பெறும் முன் உங்கள் வாரிசுகள் தம் உரிமையை நிரூபிக்க வேண்டும். எப்போது வேண்டுமானாலும் மீண்டும் நாமினியை நியமிக்கலாம்.',
  },
  done: {
    en: 'The change applies from now on.',
    hi: 'बदलाव अभी से लागू है।',
    ka: 'ಬದಲಾವಣೆ ಈಗಿನಿಂದಲೇ ಅನ್ವಯಿಸುತ್ತದೆ.',
    ta: 'மாற்றம் இப்போதிலிருந்து பொருந்தும்.',
  },
  whereToLook: {
    en: 'Look at the nominee on record before you try again.',
    hi: 'दोबारा कोशिश करने से पहले कृपया बैंक में दर्ज नॉमिनी देखें।',
    ka: 'ಮತ್ತೆ ಪ್ರಯತ್ನಿಸುವ ಮೊದಲು ದಯವಿಟ್ಟು ಬ್ಯಾಂಕ್‌ನಲ್ಲಿ ದಾಖಲಾದ ನಾಮಿನಿಯನ್ನು ನೋಡಿ.',
    ta: 'மீண்டும் முயலும் முன் வங்கியில் பதிவான நாமினியைப் பார்க்கவும்.',
  },
  seeNominee: { en: 'See the nominee', hi: 'नॉमिनी देखें', ka: 'ನಾಮಿನಿಯನ್ನು ನೋಡಿ', ta: 'நாமினியைப் பார்க்க' },
}

/**
 * Shared by the terms of a nomination and those of a deletion. The calls carry no argument that
 * says which of the two was opened or answered, so the operations have to know that from
 * elsewhere.
 */
const answers = {
  open: on((app) => app.termspopNominee()),
  agree: on((app) => app.termsOKMobile()),
  decline: on((app) => app.termsCancelMobile()),
}

/**
 * The deletion has its own tick box and its own terms, with ids apart from those of the
 * nomination, because both sets belong to one page. The only button here leads back; going on is
 * left to the `proceed` handler that the page gets. The name of the nominee is an empty span to be
 * filled before this part is shown, or the customer would agree to delete nobody in particular.
 */
const deletion = (): Piece => (
  <div id="nomineeDeletion" class="fields dispnone">
    <Summary facts={[{ name: form.nominee, value: <span id="nomineeToDelete" /> }]} />
    <CheckBox id="checkDel" label={texts.acknowledge} />
    <Terms id="agreesstoermsdel" panel="termsconddel" textId="TERMSDEL" {...answers}>
      <p>{texts.deletionTerms}</p>
    </Terms>
    <div class="inline-buttons">
      <Button label={texts.keep} look="secondary" data-on-click={on((app) => app.back())} />
    </div>
  </div>
)

/**
 * The definition is that of the shared account data, unchanged, because the markup written here
 * lists no records of its own. The e-mail screen, which also lists cards, has to extend it.
 */
export default page({
  screen: 'UIUX_ManageNominee',
  title: serviceNames.nominee,
  layouts: ['IB', 'MB'],
  definition: screenData(accountData),
  // Adding and changing share one operation and differ only in the letter: the button in
  // `nomineeNone` passes 'A', the one in `nomineeActions` passes 'M'. Swapping them would ask for
  // the wrong kind of request. Deleting has an operation of its own. As one page ends all three,
  // the title of `done` is an element marked for the fact `result` instead of a fixed sentence,
  // and its note is worded to fit each outcome. `nomineeNoneNote` starts empty with the role
  // status, so that screen readers announce the text once it is put in.
  view: () => (
    <RequestPage
      title={serviceNames.nominee}
      places={nomineePlaces}
      about={[texts.about]}
      terms={{ ...answers, children: <p>{texts.terms}</p> }}
      proceed={on((app) => app.onProceed())}
      leave={on((app) => app.exit())}
      facts={{
        asked: texts.asked,
        account: words.account,
        nominee: form.nominee,
        born: form.born,
        relation: form.relationToYou,
        mobile: words.mobile,
        landline: form.landline,
        email: words.email,
        address: form.address,
        printed: form.printName,
        guardian: form.guardian,
      }}
      last={{ label: words.confirm }}
      done={{ title: <span data-fact="result" />, note: texts.done }}
      unknownNote={texts.whereToLook}
      seen={texts.seeNominee}
      withoutCase
    >
      <AccountField id="AccountNo" />
      <div id="nomineeNone" class="fields dispnone">
        <p id="nomineeNoneNote" role="status" />
        <div class="inline-buttons">
          <Button label={texts.add} data-on-click={on((app, self) => app.onClickModifyNominee(self, 'A'))} />
        </div>
      </div>
      <div id="nomineeActions" class="inline-buttons dispnone">
        <Button label={texts.change} data-on-click={on((app, self) => app.onClickModifyNominee(self, 'M'))} />
        <Button label={texts.delete} look="secondary" data-on-click={on((app) => app.onClickDeleteNominee())} />
      </div>
      <div id="nomineeForm" class="fields dispnone">
        <NomineeUpkeepFields />
      </div>
      {deletion()}
    </RequestPage>
  ),
})
