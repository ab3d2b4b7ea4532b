/*
 * Renders a field for attaching files: a drop area with a file input on the web, camera and
 * gallery buttons on the phone, and below either one a list, hidden at first, whose row names a
 * file and offers to view or remove it. The markup decides nothing itself: the calls passed in are
 * put on its controls, and the screen answers them through the script. The messages in `sayings`
 * are rendered as hidden spans, each found by its kind in `data-says`. The error line, the status
 * line for screen readers and the preview panel start empty.
 */
import { type Call, isPhone, type Piece, type Text } from '#page'
import type { AttachmentFault } from '../../../scripts/app/shared/controls/attachment-rules'
import { Button, describedBy, icon, IconButton, Panel, RecordList } from '../../fragments'
import { classes } from '../../fragments/parts'

/**
 * `choose` is shown on the web only, `camera` and `gallery` on the phone only. The file input is
 * named by the legend and `choose` together, so a screen reader says what is wanted before how to
 * give it.
 */
const words = {
  choose: {
    en: 'Choose a file, or drop it here',
    hi: 'फ़ाइल चुनें या यहाँ छोड़ें',
    ka: 'ಫೈಲ್ ಆಯ್ಕೆಮಾಡಿ ಅಥವಾ ಇಲ್ಲಿಗೆ ಎಳೆದು ಬಿಡಿ',
    ta: 'கோப்பைத் தேர்ந்தெடுக்கவும் அல்லது இங்கே இழுத்து விடவும்',
  },
  camera: { en: 'Take a photo', hi: 'फ़ोटो लें', ka: 'ಫೋಟೋ ತೆಗೆಯಿರಿ', ta: 'படம் எடு' },
  gallery: { en: 'From the gallery', hi: 'गैलरी से', ka: 'ಗ್ಯಾಲರಿಯಿಂದ', ta: 'கேலரியிலிருந்து' },
  view: { en: 'View', hi: 'देखें', ka: 'ನೋಡಿ', ta: 'பார்' },
  remove: { en: 'Remove', hi: 'हटाएँ', ka: 'ತೆಗೆದುಹಾಕಿ', ta: 'நீக்கு' },
}
/** "<#>" is the place of a file's name. */
const sayings: Record<AttachmentFault | 'missing' | 'added' | 'removed', Text> = {
  type: {
    en: '<#> is not a type of file that you can attach.',
    hi: '<#>: इस प्रकार की फ़ाइल हम स्वीकार नहीं कर सकते।',
    ka: '<#>: ಈ ಬಗೆಯ ಫೈಲ್ ಅನ್ನು ಸ್ವೀಕರಿಸಲಾಗದು.',
    ta: '<#>: இந்த வகைக் கோப்பை ஏற்க இயலாது.',
  },
  size: {
    en: '<#> is too large. Choose a smaller file.',
    hi: '<#> बहुत बड़ी है। छोटी फ़ाइल चुनें।',
    ka: '<#> ತುಂಬಾ ದೊಡ್ಡದಾಗಿದೆ. ಚಿಕ್ಕ ಫೈಲ್ ಆಯ್ಕೆಮಾಡಿ.',
    ta: '<#> மிகப் பெரியது. சிறிய கோப்பைத் தேர்ந்தெடுக்கவும்.',
  },
  count: {
    en: 'That is too many files. Choose fewer, or remove one first.',
    hi: 'फ़ाइलें बहुत ज़्यादा हैं। कम चुनें या पहले एक हटाएँ।',
    ka: 'ಫೈಲ್‌ಗಳು ಹೆಚ್ಚಾಗಿವೆ. ಕಡಿಮೆ ಆಯ್ಕೆಮಾಡಿ ಅಥವಾ ಮೊದಲು ಒಂದನ್ನು ತೆಗೆದುಹಾಕಿ.',
    ta: 'கோப்புகள் அதிகம். குறைவாகத் தேர்ந்தெடுக்கவும் அல்லது முதலில் ஒன்றை நீக்கவும்.',
  },
  twice: {
    en: '<#> is attached already.',
    hi: '<#> पहले से संलग्न है।',
    ka: '<#> ಈಗಾಗಲೇ ಲಗತ್ತಾಗಿದೆ.',
    ta: '<#> ஏற்கெனவே இணைக்கப்பட்டுள்ளது.',
  },
  unreadable: {
    en: '<#> is empty or cannot be read.',
    hi: '<#> खाली है या पढ़ी नहीं जा सकती।',
    ka: '<#> ಖಾಲಿಯಾಗಿದೆ ಅಥವಾ ಓದಲು ಆಗುತ್ತಿಲ್ಲ.',
    ta: '<#> காலியாக உள்ளது அல்லது படிக்க இயலவில்லை.',
  },
  missing: { en: 'Attach a document.', hi: 'दस्तावेज़ संलग्न करें।', ka: 'ದಾಖಲೆಯನ್ನು ಲಗತ್ತಿಸಿ.', ta: 'ஆவணத்தை இணைக்கவும்.' },
  added: { en: 'Attached: <#>', hi: 'संलग्न किया गया: <#>', ka: 'ಲಗತ್ತಿಸಲಾಗಿದೆ: <#>', ta: 'இணைக்கப்பட்டது: <#>' },
  removed: { en: 'Removed: <#>', hi: 'हटाया गया: <#>', ka: 'ತೆಗೆದುಹಾಕಲಾಗಿದೆ: <#>', ta: 'நீக்கப்பட்டது: <#>' },
}

/**
 * The ids of the parts are built from `id`: with "proof" the fieldset is "proof_ctrl_grp_div", the
 * error line "proof_error" and the preview "proof_preview". So `id` must be unique on the page,
 * and a changed suffix has to be changed wherever that part is looked up.
 */
interface AttachmentsProps {
  /** Of the web's file input; on the phone, of the two buttons' group. */
  id: string
  /**
   * Used twice: as the legend of the fieldset and as the title of the preview panel, so it must
   * make sense in both places.
   */
  label: Text
  /** Which files, how large, how many. */
  hint: Text
  /** A LIST container on the list `node`, which binds the field `DocName`. */
  container: string
  /**
   * Joined to the field with two underscores and the row number: "Docs" gives "Docs__DocName_0"
   * for row 0. The view and remove buttons point to that same id in `aria-describedby`, so that a
   * screen reader tells which file they act on.
   */
  node: string
  /**
   * Set on the fieldset, which in HTML disables the form controls inside it: the file input or the
   * phone's buttons, and the view buttons of the rows as well.
   */
  disabled?: boolean
  /**
   * Only adds the class `dispnone`. The field and its ids stay in the page, so a script can show
   * it later.
   */
  hidden?: boolean
  /** The web's input has changed. Answered with `attachments.pick()`. */
  pick: Call
  /** The phone's buttons. The screen asks the device and gives its answer to `attachments.add(…)`. */
  camera: Call
  /**
   * Like `camera`, it is put on a button only when `isPhone()` is true, while `pick` is used only
   * on the web. A screen has to pass all three all the same, since none is optional.
   */
  gallery: Call
  /** Answered with `attachments.remove(button)`. */
  remove: Call
}
/**
 * Files on the web, photos on the phone, each with its preview and a way to remove it.
 * Its script: `new Attachments(id, rules)`.
 */
export const Attachments = ({
  id,
  label,
  hint,
  container,
  node,
  disabled,
  hidden,
  pick,
  camera,
  gallery,
  remove,
}: AttachmentsProps): Piece => (
  <fieldset
    id={`${id}_ctrl_grp_div`}
    class={classes('attachment-field', hidden && 'dispnone')}
    disabled={disabled}
    data-container={container}
  >
    <legend id={`${id}_lbl`}>{label}</legend>
    <p id={`${id}_hint`} class="hint">
      {hint}
    </p>
    {isPhone() ? (
      <div id={id} class="attachment-ways" role="group" {...describedBy({ id, hint })}>
        <Button look="secondary" small icon="camera" label={words.camera} data-on-click={camera} />
        <Button look="secondary" small icon="upload" label={words.gallery} data-on-click={gallery} />
      </div>
    ) : (
      <div class="attachment-drop">
        <input
          type="file"
          id={id}
          aria-labelledby={`${id}_lbl ${id}_prompt`}
          {...describedBy({ id, hint })}
          data-on-change={pick}
        />
        <span id={`${id}_prompt`}>
          {icon('upload')}
          {words.choose}
        </span>
      </div>
    )}
    <p id={`${id}_error`} class="field-error" role="alert" />
    <RecordList container={container} hidden>
      <div class="row">
        <button type="button" class="attachment-view" aria-label={words.view} aria-describedby={`${node}__DocName_0`}>
          {icon('eye')}
        </button>
        <span class="attachment-paper">{icon('statement')}</span>
        <span class="row-main">
          <span id={`${node}__DocName_0`} />
          <span class="row-note" />
        </span>
        <IconButton icon="remove" label={words.remove} aria-describedby={`${node}__DocName_0`} data-on-click={remove} />
      </div>
    </RecordList>
    <p class="for-readers attachment-news" role="status" />
    {Object.entries(sayings).map(([kind, text]) => (
      <span hidden data-says={kind}>
        {text}
      </span>
    ))}
    <Panel name={`${id}_preview`} title={label} wide>
      <div class="attachment-large" />
    </Panel>
  </fieldset>
)
