import { calls, type Piece } from '#page'
import type { MenuOps } from '../../../scripts/app/shared/menus/contract'
import { Button, ButtonBar, errorLine, icon, Panel } from '../../fragments'
import { words } from '../../fragments/words'

const on = calls<MenuOps>()

const texts = {
  title: {
    en: 'How did we do today?',
    hi: 'आज आपका अनुभव कैसा रहा?',
    ka: 'ಇಂದು ನಿಮ್ಮ ಅನುಭವ ಹೇಗಿತ್ತು?',
    ta: 'இன்று உங்கள் அனுபவம் எப்படி?',
  },
  stars: {
    en: 'The more stars, the better.',
    hi: 'जितने अधिक सितारे, उतना बेहतर।',
    ka: 'ಹೆಚ್ಚು ನಕ್ಷತ್ರಗಳು ಎಂದರೆ ಹೆಚ್ಚು ಉತ್ತಮ.',
    ta: 'அதிக நட்சத்திரங்கள் என்றால் அதிகச் சிறப்பு.',
  },
  send: { en: 'Send and sign out', hi: 'भेजें और साइन आउट करें', ka: 'ಕಳುಹಿಸಿ ಸೈನ್ ಔಟ್ ಮಾಡಿ', ta: 'அனுப்பி வெளியேறு' },
  skip: { en: 'Just sign out', hi: 'केवल साइन आउट करें', ka: 'ಸೈನ್ ಔಟ್ ಮಾತ್ರ ಮಾಡಿ', ta: 'வெளியேறினால் போதும்' },
}

/** The one star is copied for each step of the bank's range. */
export const RatingPanel = (): Piece => (
  <Panel
    name="rateus_row"
    class="rateus"
    title={texts.title}
    closeClass="cross1"
    close={on((app) => app.rateusCancel())}
  >
    <div id="ratingStars_ctrl_grp_div" class="field">
      <p id="ratingStars_lbl" class="lede">
        {texts.stars}
      </p>
      <div
        id="ratingStars"
        class="stars"
        role="radiogroup"
        aria-labelledby="ratingStars_lbl"
        aria-describedby="ratingStars_error"
      >
        <label>
          <input type="radio" name="ratingStars" />
          {icon('star')}
          <span data-text="" />
        </label>
      </div>
      {errorLine({ id: 'ratingStars', missing: words.chooseOne })}
    </div>
    <ButtonBar>
      <Button label={texts.send} data-on-click={on((app) => app.sendRating())} />
      <Button label={texts.skip} look="secondary" data-on-click={on((app) => app.skipRating())} />
    </ButtonBar>
  </Panel>
)
