import { calls, page } from '#page'
import type { OtpModalCommonOps } from '../../scripts/app/sign-off/UIUX_OtpModalCommon'
import { Button, ButtonBar, Card, OtpEntry, PageBody, TitleBar } from '../fragments'

const on = calls<OtpModalCommonOps>()
const text = {
  title: { en: 'Confirm with OTP', hi: 'OTP से पुष्टि करें', ka: 'OTP ಮೂಲಕ ದೃಢೀಕರಿಸಿ', ta: 'OTP மூலம் உறுதிசெய்' },
  confirm: { en: 'Confirm', hi: 'पुष्टि करें', ka: 'ದೃಢೀಕರಿಸಿ', ta: 'உறுதிசெய்' },
  cancel: { en: 'Cancel', hi: 'रद्द करें', ka: 'ರದ್ದುಮಾಡಿ', ta: 'ரத்துசெய்' },
}

/** The opener asks for the OTP, so there is no resend here. */
export default page({
  screen: 'UIUX_OtpModalCommon',
  title: text.title,
  layouts: ['IB'],
  view: () => (
    <>
      <TitleBar title={text.title} />
      <PageBody narrow>
        <Card>
          <OtpEntry />
          <ButtonBar>
            <Button label={text.confirm} data-on-click={on((app) => app.validateOtp())} />
            <Button label={text.cancel} look="secondary" data-on-click={on((app) => app.Cancel())} />
          </ButtonBar>
        </Card>
      </PageBody>
    </>
  ),
})
