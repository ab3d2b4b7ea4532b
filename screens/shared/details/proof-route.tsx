import type { Call, Piece } from '#page'
import { RadioGroup } from '../../fragments'
import { callTexts } from '../video-call/parts'

export const proofs = {
  card: { en: 'Debit card', hi: 'डेबिट कार्ड', ka: 'ಡೆಬಿಟ್ ಕಾರ್ಡ್', ta: 'டெபிட் கார்டு' },
  aadhaar: { en: 'Aadhaar', hi: 'आधार', ka: 'ಆಧಾರ್', ta: 'ஆதார்' },
}
const question = {
  en: 'How do you want to prove who you are?',
  hi: 'आप अपनी पहचान कैसे देंगे?',
  ka: 'ನಿಮ್ಮ ಗುರುತನ್ನು ಹೇಗೆ ಸಾಬೀತುಪಡಿಸುತ್ತೀರಿ?',
  ta: 'இது நீங்கள்தான் என்பதை எப்படி உறுதிசெய்வீர்கள்?',
}

interface ProofRouteProps {
  /** What takes the place of the officer. */
  proof: keyof typeof proofs
  /** On the screen of the video call. */
  byCall?: boolean
  chosen: Call
}
/** For a change that is made alone or with an officer: each way has a screen, which leads to the other. */
export const ProofRoute = ({ proof, byCall, chosen }: ProofRouteProps): Piece => (
  <RadioGroup
    id="radioGRP"
    label={question}
    tiles
    value={byCall ? 'Two' : 'One'}
    options={[
      { value: 'One', text: proofs[proof] },
      { value: 'Two', text: callTexts.call },
    ]}
    data-on-click={chosen}
  />
)
