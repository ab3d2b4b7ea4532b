/*
 * Shows the transfer limits of accounts for minors in a panel, and gives pages a pair of notes on
 * charges. The page's data takes the node and the container from here, and the panel's table
 * refers to that container by name, with cells for row 0. The panel's button leads on through
 * `backToTransferMenu`. The notes share only the texts with the panel; their ids come from the
 * page.
 */
import { calls, field, type Piece } from '#page'
import { Button, Notice, Panel, RecordTable, rupees } from '../../fragments'
import { words } from '../../fragments/words'

const on = calls<MorvaneApp>()
/**
 * `title` serves as both the panel's title and the table's caption. `lower` and `charges` are
 * joined by a space in the notice for minors, while `charges` also stands alone, so both have to
 * remain whole sentences in each language.
 */
const minorTexts = {
  title: { en: 'Your transfer limits', hi: 'आपकी ट्रांसफ़र सीमाएँ', ka: 'ನಿಮ್ಮ ವರ್ಗಾವಣೆ ಮಿತಿಗಳು', ta: 'உங்கள் பரிமாற்ற வரம்புகள்' },
  least: { en: 'Minimum', hi: 'कम से कम', ka: 'ಕನಿಷ್ಠ', ta: 'குறைந்தது' },
  most: { en: 'Maximum', hi: 'अधिकतम', ka: 'ಗರಿಷ್ಠ', ta: 'அதிகபட்சம்' },
  daily: { en: 'Per day', hi: 'एक दिन में', ka: 'ದಿನಕ್ಕೆ', ta: 'ஒரு நாளில்' },
  lower: {
    en: 'Accounts for minors have lower limits.',
    hi: 'नाबालिगों के खातों की सीमाएँ कम होती हैं।',
    ka: 'ಅಪ್ರಾಪ್ತರ ಖಾತೆಗಳಿಗೆ ಕಡಿಮೆ ಮಿತಿಗಳಿವೆ.',
    ta: 'மைனர் கணக்குகளுக்கு வரம்புகள் குறைவு.',
  },
  charges: {
    en: 'Charges, where they apply, follow the bank’s schedule of charges.',
    hi: 'जहाँ शुल्क लागू हो, वह बैंक की शुल्क सूची के अनुसार लगता है।',
    ka: 'ಶುಲ್ಕಗಳು ಅನ್ವಯಿಸಿದರೆ, ಅವು ಬ್ಯಾಂಕಿನ ಶುಲ್ಕಗಳ ಪಟ್ಟಿಯಂತೆ ಇರುತ್ತವೆ.',
    ta: 'கட்டணங்கள் பொருந்தினால், அவை வங்கியின் கட்டணப் பட்டியலின்படி இருக்கும்.',
  },
}

/** For the page's data: the node `minor` and the container `transLmts`. */
export const minorLimitsNode = {
  list: true,
  interface: 'TxnLimits',
  fields: { txnType: field.text(), minLmt: field.amount(), maxLmtPerTxn: field.amount(), maxLmtPerDay: field.amount() },
} as const
/**
 * An element is the node, two underscores and the field: `minor__minLmt` is `minLmt` of `minor`,
 * and its cell in the panel has the id `minor__minLmt_0`. A renamed field must change in all three
 * places.
 */
export const minorLimitsTable = {
  type: 'TABLE',
  nodes: ['minor'],
  elements: ['minor__txnType', 'minor__minLmt', 'minor__maxLmtPerTxn', 'minor__maxLmtPerDay'],
  paginationstyle: 'NONE',
} as const

/** What holders of a product for minors read first. Its script: `showMinorLimits`. */
export const MinorLimits = (): Piece => (
  <Panel name="minorlimits_row" class="minor-limits" title={minorTexts.title} wide>
    <RecordTable
      container="transLmts"
      caption={minorTexts.title}
      columns={[
        { heading: words.transferType, cell: <span id="minor__txnType_0" /> },
        { heading: minorTexts.least, cell: rupees('minor__minLmt_0'), figures: true },
        { heading: minorTexts.most, cell: rupees('minor__maxLmtPerTxn_0'), figures: true },
        { heading: minorTexts.daily, cell: rupees('minor__maxLmtPerDay_0'), figures: true },
      ]}
    />
    <Button label={words.goOn} data-on-click={on((app) => app.backToTransferMenu())} />
  </Panel>
)

/** One of the two is shown, by the customer's product. */
export const ChargesNotes = ({ minor, usual }: { minor: string; usual: string }): Piece => (
  <>
    <p id={usual} class="hint">
      {minorTexts.charges}
    </p>
    <Notice id={minor} hidden>
      {minorTexts.lower} {minorTexts.charges}
    </Notice>
  </>
)
