import { type Call, calls, type Piece } from '#page'
import type { CallOps } from '../../../scripts/app/shared/video-call/call'
import { callSteps } from '../../../scripts/app/shared/video-call/places'
import { Button, Card, Receipt, Step } from '../../fragments'
import { DoneBar } from '../requests/parts'

const on = calls<CallOps>()

export const callTexts = {
  call: { en: 'Video call', hi: 'वीडियो कॉल', ka: 'ವೀಡಿಯೊ ಕರೆ', ta: 'வீடியோ அழைப்பு' },
  start: { en: 'Initiate Video Call', hi: 'वीडियो कॉल शुरू करें', ka: 'ವೀಡಿಯೊ ಕರೆ ಆರಂಭಿಸಿ', ta: 'வீடியோ அழைப்பைத் தொடங்கு' },
  end: { en: 'End the call', hi: 'कॉल समाप्त करें', ka: 'ಕರೆ ಮುಗಿಸಿ', ta: 'அழைப்பை முடி' },
  completed: {
    en: 'Your Service has been successfully Completed',
    hi: 'आपकी सेवा सफलतापूर्वक पूरी हो गई है',
    ka: 'ನಿಮ್ಮ ಸೇವೆ ಯಶಸ್ವಿಯಾಗಿ ಪೂರ್ಣಗೊಂಡಿದೆ',
    ta: 'உங்கள் சேவை வெற்றிகரமாக நிறைவடைந்தது',
  },
}

/** The call with an officer, and its good end. Their script: `VideoCall`. */
export const CallSteps = ({ leave }: { leave: Call }): Piece => (
  <>
    <Step id={callSteps.call} hidden>
      <Card
        class="ifform"
        title={callTexts.call}
        action={
          <Button
            class="iframeclosebtn"
            look="danger"
            small
            label={callTexts.end}
            data-on-click={on((app) => app.closeififrame())}
          />
        }
      >
        <div class="iframebox" role="group" aria-label={callTexts.call} />
      </Card>
    </Step>
    <Step id={callSteps.completed} hidden>
      <Receipt outcome="good" title={callTexts.completed} />
      <DoneBar leave={leave} />
    </Step>
  </>
)
