/*
 * Renders a pair of date fields for a period, with a row of buttons for common periods above them.
 * Each button carries the key of its period in `data-period`, and no dates are worked out here:
 * the script reads the key and fills the fields. The messages for a faulty date are rendered as
 * hidden spans, found by their kind in `data-says`, with a place for the day that the script puts
 * in.
 */
import type { Call, Piece, Text } from '#page'
import type { PeriodFault, QuickPeriod } from '../../../scripts/app/shared/controls/period-rules'
import { DateField } from '../../fragments'
import { classes } from '../../fragments/parts'

/**
 * `period` is the legend unless a screen passes a `label`; `from` and `to` always name the two
 * date fields.
 */
const words = {
  period: { en: 'Period', hi: 'अवधि', ka: 'ಅವಧಿ', ta: 'காலம்' },
  from: { en: 'From', hi: 'इस तारीख से', ka: 'ಆರಂಭದ ದಿನಾಂಕ', ta: 'தொடக்கத் தேதி' },
  to: { en: 'To', hi: 'इस तारीख तक', ka: 'ಕೊನೆಯ ದಿನಾಂಕ', ta: 'முடிவுத் தேதி' },
}
/**
 * Typed by `QuickPeriod`, so a period added to the rules does not compile until it has a name
 * here.
 */
const quickNames: Record<QuickPeriod, Text> = {
  week: { en: 'Last 7 days', hi: 'पिछले 7 दिन', ka: 'ಕಳೆದ 7 ದಿನಗಳು', ta: 'கடந்த 7 நாட்கள்' },
  month: { en: 'Last 1 month', hi: 'पिछला 1 महीना', ka: 'ಕಳೆದ 1 ತಿಂಗಳು', ta: 'கடந்த 1 மாதம்' },
  threeMonths: { en: 'Last 3 months', hi: 'पिछले 3 महीने', ka: 'ಕಳೆದ 3 ತಿಂಗಳು', ta: 'கடந்த 3 மாதங்கள்' },
  sixMonths: { en: 'Last 6 months', hi: 'पिछले 6 महीने', ka: 'ಕಳೆದ 6 ತಿಂಗಳು', ta: 'கடந்த 6 மாதங்கள்' },
  financialYear: { en: 'This financial year', hi: 'यह वित्त वर्ष', ka: 'ಈ ಹಣಕಾಸು ವರ್ಷ', ta: 'இந்த நிதியாண்டு' },
}
/** "<#>" is the place of a day. */
const faults: Record<PeriodFault['kind'], Text> = {
  missing: { en: 'Choose a date.', hi: 'तारीख चुनें।', ka: 'ದಿನಾಂಕವನ್ನು ಆಯ್ಕೆಮಾಡಿ.', ta: 'தேதியைத் தேர்ந்தெடுக்கவும்.' },
  unreadable: {
    en: 'Write the date like <#>.',
    hi: 'तारीख ऐसे लिखें: <#>',
    ka: 'ದಿನಾಂಕವನ್ನು ಹೀಗೆ ಬರೆಯಿರಿ: <#>',
    ta: 'தேதியை இப்படி எழுதவும்: <#>',
  },
  tooEarly: {
    en: 'Choose <#> or later.',
    hi: '<#> या उसके बाद की तारीख चुनें।',
    ka: '<#> ಅಥವಾ ನಂತರದ ದಿನಾಂಕ ಆಯ್ಕೆಮಾಡಿ.',
    ta: '<#> அல்லது அதற்குப் பிந்தைய தேதியைத் தேர்ந்தெடுக்கவும்.',
  },
  tooLate: {
    en: 'Choose <#> or earlier.',
    hi: '<#> या उससे पहले की तारीख चुनें।',
    ka: '<#> ಅಥವಾ ಹಿಂದಿನ ದಿನಾಂಕ ಆಯ್ಕೆಮಾಡಿ.',
    ta: '<#> அல்லது அதற்கு முந்தைய தேதியைத் தேர்ந்தெடுக்கவும்.',
  },
  reversed: {
    en: 'The period cannot end before <#>, its first day.',
    hi: 'अवधि अपने पहले दिन, <#>, से पहले समाप्त नहीं हो सकती।',
    ka: 'ಅವಧಿಯು ಅದರ ಮೊದಲ ದಿನವಾದ <#>ಕ್ಕಿಂತ ಮೊದಲು ಮುಗಿಯುವಂತಿಲ್ಲ.',
    ta: 'காலம் அதன் முதல் நாளான <#>-க்கு முன் முடிய இயலாது.',
  },
  tooLong: {
    en: 'The period is too long. Start on <#> or later.',
    hi: 'अवधि बहुत लंबी है। <#> या उसके बाद से शुरू करें।',
    ka: 'ಅವಧಿ ತುಂಬಾ ದೀರ್ಘವಾಗಿದೆ. <#> ಅಥವಾ ನಂತರದಿಂದ ಆರಂಭಿಸಿ.',
    ta: 'காலம் மிக நீளமானது. <#> அல்லது அதற்குப் பிறகு தொடங்கவும்.',
  },
}

/** A date field, and the call that follows each change of it: by typing, the calendar or a quick choice. */
interface End {
  /**
   * Goes unchanged to the date field, so the two ends need different ids.
   */
  id: string
  change?: Call
}
interface PeriodProps {
  /**
   * Of the fieldset itself, without a suffix. The ids of the date fields are not derived from it.
   */
  id: string
  from: End
  /**
   * Rendered after `from`, whatever order the props are written in.
   */
  to: End
  /** Those that reach beyond the screen's limits are not offered. */
  quick?: readonly QuickPeriod[]
  /**
   * Replaces the word "Period" in the legend, for instance where a screen has more than one
   * period.
   */
  label?: Text
  /**
   * Set on the fieldset, so the quick buttons are disabled together with the date fields.
   */
  disabled?: boolean
  hidden?: boolean
}
/** From which day to which, as dd-MMM-yyyy, with the usual periods at one tap. Its script: `new Period(id, limits)`. */
export const Period = ({
  id,
  from,
  to,
  quick = ['week', 'month', 'threeMonths'],
  label = words.period,
  disabled,
  hidden,
}: PeriodProps): Piece => (
  <fieldset id={id} class={classes('period-field', hidden && 'dispnone')} disabled={disabled}>
    <legend>{label}</legend>
    <div class="period-quick">
      {quick.map((period) => (
        <button type="button" data-period={period} aria-pressed="false">
          {quickNames[period]}
        </button>
      ))}
    </div>
    <div class="period-days">{[day(from, words.from), day(to, words.to)]}</div>
    {Object.entries(faults).map(([kind, text]) => (
      <span hidden data-says={kind}>
        {text}
      </span>
    ))}
  </fieldset>
)
/**
 * Declared below `Period`, which works because it is called only when `Period` renders, after the
 * module has loaded.
 */
const day = ({ id, change }: End, label: Text): Piece => <DateField id={id} label={label} data-on-change={change} />
