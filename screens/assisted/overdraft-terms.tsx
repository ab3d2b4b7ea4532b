/*
 * Shows the terms of an overdraft against deposits: paragraphs in four languages, then a worked
 * table of three deposits. The wording and figures are constants at module level, and the
 * component only lays them out. The figures are typed in, not calculated, so a change to one must
 * be carried by hand into the others.
 */
import { type Piece, same } from '#page'

/**
 * An entry is one paragraph and needs a text in all four languages; the order here is the order on
 * the screen.
 */
const terms = [
  {
    en: 'While the overdraft is open, the deposit is held as security (lien). What is not repaid by maturity is taken from the deposit.',
    hi: 'ओवरड्राफ़्ट चालू रहने तक जमा खाते पर बैंक का लियन (ग्रहणाधिकार) रहता है। परिपक्वता तक न चुकाई गई राशि जमा खाते से ली जाती है।',
    ka: 'ಓವರ್‌ಡ್ರಾಫ್ಟ್ ಇರುವವರೆಗೆ ಠೇವಣಿ ಭದ್ರತೆಯಾಗಿ (ಲೀನ್) ಬ್ಯಾಂಕಿನಲ್ಲಿರುತ್ತದೆ. ಅವಧಿ ಮುಗಿಯುವವರೆಗೆ ತೀರಿಸದ ಮೊತ್ತವನ್ನು ಠೇವಣಿಯಿಂದ ಪಡೆಯಲಾಗುತ್ತದೆ.',
    ta: 'ஓவர்டிராஃப்ட் இருக்கும் வரை வைப்பு ஈடாக (lien) வைக்கப்பட்டிருக்கும். முதிர்வுக்குள் செலுத்தாத தொகை வைப்பிலிருந்து எடுக்கப்படும்.',
  },
  {
    en: 'With several deposits, interest is charged in their sequence, as in this example.',
    hi: 'कई जमा खाते होने पर ब्याज उनके क्रम में लगता है, जैसे इस उदाहरण में।',
    ka: 'ಹಲವು ಠೇವಣಿಗಳಿದ್ದರೆ ಈ ಉದಾಹರಣೆಯಂತೆ ಅವುಗಳ ಕ್ರಮದಲ್ಲಿ ಬಡ್ಡಿ ವಿಧಿಸಲಾಗುತ್ತದೆ.',
    ta: 'பல வைப்புகள் இருந்தால், இந்த எடுத்துக்காட்டில் உள்ளபடி அவற்றின் வரிசையில் வட்டி விதிக்கப்படும்.',
  },
]
const example = { en: 'Example', hi: 'उदाहरण', ka: 'ಉದಾಹರಣೆ', ta: 'எடுத்துக்காட்டு' }
const table = {
  LIT_Sequence: { en: 'Sequence', hi: 'क्रम', ka: 'ಕ್ರಮ', ta: 'வரிசை' },
  LIT_FD_Value: { en: 'Deposit', hi: 'जमा', ka: 'ಠೇವಣಿ', ta: 'வைப்பு' },
  LIT_Interest_FD: { en: 'Its interest', hi: 'उसका ब्याज', ka: 'ಅದರ ಬಡ್ಡಿ', ta: 'அதன் வட்டி' },
  LIT_OD_Amt_Rat: { en: 'Overdraft', hi: 'ओवरड्राफ़्ट', ka: 'ಓವರ್‌ಡ್ರಾಫ್ಟ್', ta: 'ஓவர்டிராஃப்ட்' },
  LIT_OD_Interest_Rat: { en: 'Its interest', hi: 'उसका ब्याज', ka: 'ಅದರ ಬಡ್ಡಿ', ta: 'அதன் வட்டி' },
  LIT_OD_Utilized: { en: 'Used', hi: 'इस्तेमाल', ka: 'ಬಳಕೆ', ta: 'பயன்பாடு' },
  LIT_Interest_Charge: { en: 'Interest charged', hi: 'लगने वाला ब्याज', ka: 'ವಿಧಿಸುವ ಬಡ್ಡಿ', ta: 'விதிக்கப்படும் வட்டி' },
  LIT_Table_first_range: same('70000 × 8%'),
  LIT_Table_second_range: same('70000 × 10%'),
  LIT_Table_three_range: same('35000 × 9%'),
}
/**
 * The order must match the cells built in `OverdraftTerms`: seven headings for the seven cells of
 * the first row.
 */
const headings = [
  table.LIT_Sequence,
  table.LIT_FD_Value,
  table.LIT_Interest_FD,
  table.LIT_OD_Amt_Rat,
  table.LIT_OD_Interest_Rat,
  table.LIT_OD_Utilized,
  table.LIT_Interest_Charge,
]
/**
 * The charged amounts split the used total in sequence: 70000 + 70000 + 35000 = 175000. The third
 * overdraft is therefore charged on half of its 70000, at its own 9%.
 */
const rows = [
  { earns: '6%', costs: '8%', charged: table.LIT_Table_first_range },
  { earns: '8%', costs: '10%', charged: table.LIT_Table_second_range },
  { earns: '7%', costs: '9%', charged: table.LIT_Table_three_range },
]

/**
 * The used total spans the whole body, so it is written in the first row alone. That row has seven
 * cells and the others six; without the `at === 0` test the later rows would run one column too
 * wide. The span follows rows.length, so a new row is covered. The tabindex lets a keyboard user
 * focus the region and scroll it, and aria-label gives it a name.
 */
export const OverdraftTerms = (): Piece => (
  <>
    {terms.map((paragraph) => (
      <p>{paragraph}</p>
    ))}
    <div id="table_sec_row_div" class="table-scroll overdraft-example" role="region" aria-label={example} tabindex={0}>
      <table class="table">
        <thead>
          <tr>
            {headings.map((heading) => (
              <th scope="col">{heading}</th>
            ))}
          </tr>
        </thead>
        <tbody>
          {rows.map(({ earns, costs, charged }, at) => (
            <tr>
              {[String(at + 1), '100000', earns, '70000', costs].map((figure) => (
                <td>{same(figure)}</td>
              ))}
              {at === 0 && <td rowspan={rows.length}>{same('175000')}</td>}
              <td>{charged}</td>
            </tr>
          ))}
        </tbody>
      </table>
    </div>
  </>
)
