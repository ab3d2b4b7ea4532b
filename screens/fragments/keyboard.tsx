import { Call, type Piece } from '#page'
import { CheckBox } from './choice'

const text = {
  offer: {
    en: 'Use the on-screen keyboard',
    hi: 'ऑन-स्क्रीन कीबोर्ड का उपयोग करें',
    ka: 'ಪರದೆಯ ಕೀಬೋರ್ಡ್ ಬಳಸಿ',
    ta: 'திரை விசைப்பலகையைப் பயன்படுத்தவும்',
  },
  keyboard: { en: 'On-screen keyboard', hi: 'ऑन-स्क्रीन कीबोर्ड', ka: 'ಪರದೆಯ ಕೀಬೋರ್ಡ್', ta: 'திரை விசைப்பலகை' },
}

/**
 * The web's shuffled keyboard for password fields: `fields` is their class, `area` the id of what it can be dragged in.
 * The unit calls `checkingDeviceMode` at its load and names the first field in `forgotPasswordID`.
 */
export const ScreenKeyboard = ({ area, fields }: { area: string; fields: string }): Piece => (
  <>
    <div id="virtualCheckboxRow_sec_row_div">
      <CheckBox
        id="CheckboxKeyboard"
        label={text.offer}
        data-on-change={new Call(`morvane.app.checkingKeyboard('${area}','${fields}')`)}
      />
    </div>
    <div id="fgp_containerKeyboard_main" class="VirtualKeyDrag dispnone" role="group" aria-label={text.keyboard}>
      <ul>
        <li id="onlineKeyboard_li" />
      </ul>
    </div>
  </>
)
