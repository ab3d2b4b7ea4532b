import { calls, type Piece } from '#page'
import { icon } from '../fragments'
import { text } from './texts'

const on = calls<Required<MorvaneApp>>()

/**
 * Sign in without typing. Each way appears once the phone has said that it is there; grey, it still has to be set up.
 */
export const FingerAndFace = (): Piece => (
  <div class="finger-and-face">
    <div id="section_row_10_sec_row_div" class="dispnone">
      <button
        type="button"
        id="login_Fingerprint_sec_col_div"
        class="fptdisable"
        data-on-click={on((app) => app.DeviceCompactFPT())}
      >
        {icon('fingerprint')}
        <span>{text.fingerprint}</span>
      </button>
    </div>
    <div id="section_row_11_sec_row_div" class="dispnone">
      <button type="button" id="login_Facial_sec_col_div" data-on-click={on((app) => app.takePlimsy())}>
        {icon('face')}
        <span>{text.face}</span>
      </button>
    </div>
  </div>
)
