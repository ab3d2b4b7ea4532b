import type { Call, Piece, Text } from '#page'
import { Panel, TermsToRead, Tick } from '../../fragments'
import { classes } from '../../fragments/parts'
import { Awaited } from './awaited'

const words = {
  title: { en: 'Terms and conditions', hi: 'नियम और शर्तें', ka: 'ನಿಯಮಗಳು ಮತ್ತು ಷರತ್ತುಗಳು', ta: 'விதிமுறைகளும் நிபந்தனைகளும்' },
  accept: {
    en: 'I accept the terms and conditions',
    hi: 'मुझे नियम और शर्तें स्वीकार हैं',
    ka: 'ನಾನು ನಿಯಮಗಳು ಮತ್ತು ಷರತ್ತುಗಳನ್ನು ಒಪ್ಪುತ್ತೇನೆ',
    ta: 'விதிமுறைகள், நிபந்தனைகளை ஏற்கிறேன்',
  },
  read: { en: 'Read the terms', hi: 'शर्तें पढ़ें', ka: 'ನಿಯಮಗಳನ್ನು ಓದಿ', ta: 'விதிமுறைகளைப் படி' },
  needed: {
    en: 'Accept the terms to continue.',
    hi: 'आगे बढ़ने के लिए शर्तें स्वीकार करें।',
    ka: 'ಮುಂದುವರಿಯಲು ನಿಯಮಗಳನ್ನು ಒಪ್ಪಿಕೊಳ್ಳಿ.',
    ta: 'தொடர விதிமுறைகளை ஏற்கவும்.',
  },
}

interface TermsProps {
  /** Of the check box, whose value is "y" or "n". */
  id: string
  /** The panel is `<panel>_main_div`. */
  panel: string
  /** Of the text in the panel. */
  textId: string
  label?: Text
  disabled?: boolean
  hidden?: boolean
  /** Answered with `terms.open()`, `terms.agree()` and `terms.decline()`. */
  open: Call
  agree: Call
  decline: Call
  /** Terms that stand in the page, in place of a data file. */
  children?: Piece
}
/** The box to tick, and the terms behind it in a panel. Its script: `new Terms(id, file)`. */
export const Terms = ({
  id,
  panel,
  textId,
  label = words.accept,
  disabled,
  hidden,
  open,
  agree,
  decline,
  children,
}: TermsProps): Piece => (
  <div id={`${id}_ctrl_grp_div`} class={classes('terms-field tostyle', hidden && 'dispnone')}>
    <Tick id={id} label={label} disabled={disabled} />
    <button type="button" class="terms-link" aria-haspopup="dialog" data-on-click={open}>
      {words.read}
    </button>
    <p id={`${id}_error`} class="field-error" role="alert" />
    <span hidden data-says="needed">
      {words.needed}
    </span>
    <Panel name={panel} title={words.title} wide>
      <Awaited id={`${id}_awaited`} retry={open}>
        <TermsToRead id={textId} title={words.title} agree={agree} decline={decline}>
          {children}
        </TermsToRead>
      </Awaited>
    </Panel>
  </div>
)
