import { type Call, isPhone, type Piece, type Text } from '#page'
import { ErrorReport, PageBody, TitleBar } from '../../fragments'
import { PhoneFrame } from './phone-frame'

interface MenuFrameProps {
  screen: ScreenId
  title: Text
  /** The phone's way back; the site has its side menu. */
  back: Call
  children: Piece
}
/** A menu that is a page of its own on the phone, and stands in the landing on the web. */
export const MenuFrame = ({ screen, title, back, children }: MenuFrameProps): Piece =>
  isPhone() ? (
    <>
      <PhoneFrame screen={screen} header={<TitleBar title={title} back={back} />}>
        {children}
      </PhoneFrame>
      <ErrorReport />
    </>
  ) : (
    <>
      <TitleBar title={title} />
      <PageBody>{children}</PageBody>
    </>
  )
