import { calls, page, screenData, textFields } from '#page'
import type { DraftOps } from '../../scripts/app/requests/UIUX_DemandDraft'
import { AmountField, Summary, TextField } from '../fragments'
import { words } from '../fragments/words'
import { Picker } from '../shared/controls'
import { Repeated } from '../shared/orders/repeated'
import { accountData } from '../shared/requests/data'
import { AccountField, RequestPage } from '../shared/requests/parts'
import { texts as common } from '../shared/requests/texts'
import { serviceNames } from '../shared/menus/service-names'

const on = calls<DraftOps>()

const texts = {
  available: { en: 'Available balance', hi: 'उपलब्ध शेष', ka: 'ಲಭ್ಯ ಬ್ಯಾಲೆನ್ಸ್', ta: 'கிடைக்கும் இருப்பு' },
  amount: { en: 'Amount', hi: 'राशि', ka: 'ಮೊತ್ತ', ta: 'தொகை' },
  branch: { en: 'Payable at', hi: 'भुगतान की शाखा', ka: 'ಪಾವತಿಯಾಗುವ ಶಾಖೆ', ta: 'பணம் வழங்கும் கிளை' },
  chooseBranch: {
    en: 'Choose a branch from the list.',
    hi: 'सूची से शाखा चुनें।',
    ka: 'ಪಟ್ಟಿಯಿಂದ ಶಾಖೆಯನ್ನು ಆಯ್ಕೆಮಾಡಿ.',
    ta: 'பட்டியலிலிருந்து கிளையைத் தேர்ந்தெடுக்கவும்.',
  },
  payee: { en: 'In favour of', hi: 'किसके पक्ष में', ka: 'ಯಾರ ಹೆಸರಿಗೆ', ta: 'யார் பெயருக்கு' },
  limits: {
    en: 'You can order two drafts a day from one account, for up to ₹5,00,000 in total.',
    hi: 'एक खाते से दिन में दो ड्राफ़्ट बनवाए जा सकते हैं, कुल ₹5,00,000 तक।',
    ka: 'ಒಂದು ಖಾತೆಯಿಂದ ದಿನಕ್ಕೆ ಎರಡು ಡ್ರಾಫ್ಟ್‌ಗಳನ್ನು, ಒಟ್ಟು ₹5,00,000 ವರೆಗೆ ವಿನಂತಿಸಬಹುದು.',
    ta: 'ஒரு கணக்கிலிருந்து நாளொன்றுக்கு இரண்டு வரைவோலைகளை, மொத்தம் ₹5,00,000 வரை கோரலாம்.',
  },
  done: {
    en: 'The bank issues the draft from your account and posts it to your address on record.',
    hi: 'बैंक आपके खाते से ड्राफ़्ट बनाकर आपके दर्ज पते पर डाक से भेजेगा।',
    ka: 'ಬ್ಯಾಂಕ್ ನಿಮ್ಮ ಖಾತೆಯಿಂದ ಡ್ರಾಫ್ಟ್ ನೀಡಿ, ದಾಖಲಾದ ವಿಳಾಸಕ್ಕೆ ಅಂಚೆಯಲ್ಲಿ ಕಳುಹಿಸುತ್ತದೆ.',
    ta: 'வங்கி உங்கள் கணக்கிலிருந்து வரைவோலையை வழங்கி, பதிவான முகவரிக்கு அஞ்சலில் அனுப்பும்.',
  },
}

export default page({
  screen: 'UIUX_DemandDraft',
  title: serviceNames.demandDraft,
  layouts: ['IB', 'MB'],
  definition: screenData({
    nodes: {
      ...accountData.nodes,
      BranchData: { list: true, interface: 'Branchlocation', fields: textFields('branch') },
    },
    containers: {
      ...accountData.containers,
      BranchList: { type: 'LIST', nodes: ['BranchData'], paginationstyle: 'NONE' },
    },
  }),
  view: () => (
    <RequestPage
      title={serviceNames.demandDraft}
      terms={{
        open: on((app) => app.termspopDD()),
        agree: on((app) => app.termsOKDD()),
        decline: on((app) => app.termsCancelDD()),
      }}
      proceed={on((app) => app.submitdemanddraft_method())}
      leave={on((app) => app.closeDemandDraft())}
      about={[texts.limits, texts.done]}
      facts={{
        amount: texts.amount,
        payee: texts.payee,
        branch: texts.branch,
        account: words.account,
        name: words.name,
      }}
      aboveFacts={<Repeated />}
      factIds={{ amount: 'accbal_verify', payee: 'toacc_name', account: 'fromacc_num', name: 'fromacc_name' }}
      done={{ note: texts.done }}
    >
      <AccountField id="AccountNo" />
      <Summary
        facts={[
          {
            id: 'draftBalanceLine',
            hidden: true,
            name: texts.available,
            value: <span id="draftBalance" class="figures" />,
          },
        ]}
      />
      <AmountField id="DDAmount" label={texts.amount} />
      <Picker
        id="DDPayableLocation"
        label={texts.branch}
        container="BranchList"
        text="BranchData__branch"
        missing={texts.chooseBranch}
        open={on((app) => app.populateBranchList())}
        choose={on((app, self) => app.onClickBranchList(self))}
        retry={on((app) => app.askForBranches())}
      />
      <TextField id="FavBenefiName" label={texts.payee} autocomplete="off" />
      <Summary facts={[{ name: common.sendTo, value: <span id="DispatchFlag" />, optional: true }]} />
    </RequestPage>
  ),
})
