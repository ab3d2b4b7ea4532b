import { type Call, isPhone, type Piece, type Text } from '#page'
import { ErrorReport, PageBody, TitleBar, WriteToUs, WriteToUsButton } from '../../fragments'
import { PhoneFrame } from './phone-frame'

interface MenuFrameProps {
  screen: ScreenId
  title: Text
  back: Call
  /** The page's part of the name of its letter to the bank. Such a page has `writeToUs` in its `screenData`. */
  letter?: string
  children: Piece
}
/** A menu that is a page of its own on the phone, and stands in the landing on the web. */
export const MenuFrame = ({ screen, title, back, letter, children }: MenuFrameProps): Piece => (
  <>
    {isPhone() ? (
      <>
        <PhoneFrame screen={screen} header={<TitleBar title={title} back={back} />}>
          {children}
          {letter && <WriteToUsButton />}
        </PhoneFrame>
        <ErrorReport />
      </>
    ) : (
      <>
        <TitleBar title={title} back={back} actions={letter && <WriteToUsButton />} />
        <PageBody>{children}</PageBody>
      </>
    )}
    {letter && <WriteToUs screen={letter} />}
  </>
)
