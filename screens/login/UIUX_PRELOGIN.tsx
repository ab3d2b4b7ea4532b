import { calls, page } from '#page'
import type { PreloginOps } from '../../scripts/app/login/UIUX_PRELOGIN'
import { Brand, Button, ButtonBar, PageBody } from '../fragments'

const on = calls<PreloginOps>()
const text = {
  title: { en: 'Welcome', hi: 'स्वागत है', ka: 'ಸ್ವಾಗತ', ta: 'வரவேற்கிறோம்' },
  lead: { en: 'Your money, close at hand.', hi: 'आपका पैसा, आपके हाथ में।', ka: 'ನಿಮ್ಮ ಹಣ, ನಿಮ್ಮ ಕೈಯಲ್ಲಿ.', ta: 'உங்கள் பணம், உங்கள் கையில்.' },
  signIn: { en: 'Sign in', hi: 'साइन इन करें', ka: 'ಸೈನ್ ಇನ್ ಮಾಡಿ', ta: 'உள்நுழைக' },
}

export default page({
  screen: 'UIUX_PRELOGIN',
  title: text.title,
  layouts: ['MB'],
  view: () => (
    <>
      <header id="header" class="header" />
      <PageBody>
        <div class="welcome">
          <div class="welcome-field"><Brand /><h1>{text.title}</h1><p>{text.lead}</p></div>
          <ButtonBar><Button label={text.signIn} data-on-click={on((app) => app.existingCustomer())} /></ButtonBar>
        </div>
      </PageBody>
    </>
  ),
})
