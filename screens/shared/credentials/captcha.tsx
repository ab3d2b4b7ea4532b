import type { Call, Piece } from '#page'
import { IconButton, TextField } from '../../fragments'
import { texts } from './texts'

/** Its script: `askForCaptcha`. */
export const Captcha = ({ another }: { another: Call }): Piece => (
  <div id="captchaMain_main_div" class="captcha">
    <TextField
      id="captcha_input_text"
      label={texts.captcha}
      autocomplete="off"
      autocapitalize="none"
      spellcheck="false"
      maxlength={10}
    />
    <img id="captcha_image" src="data:," alt={texts.captchaPicture} width={160} height={48} />
    <IconButton icon="refresh" label={texts.otherPicture} data-on-click={another} />
  </div>
)
