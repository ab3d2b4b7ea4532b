import { isPhone, type Piece } from '#page'
import { icon } from '../../fragments'
import { texts } from './texts'

/** The customer's photo; a drawing until there is one. */
export const Portrait = ({ id }: { id: string }): Piece => (
  <span class="portrait">
    <img id={id} class="dispnone" src="data:," alt="" />
    <span class="no-photo">{icon('person')}</span>
  </span>
)

export const LastLogin = (): Piece => (
  <p id="loginTimeStap_column_sec_col_div" class="row-note">
    {texts.lastLogin} <span id="id_dateshow" class="figures" /> <span id="id_timeShow" class="figures" />
  </p>
)
export const PasswordExpiry = (): Piece => (
  <p class="row-note dispnone">
    {isPhone() ? texts.mpinUntil : texts.passwordUntil} <span id="id_expirydate" class="figures" />
  </p>
)
