import type { Call, Piece, Text } from '#page'
import { Button, icon, type IconName, Waiting } from '../../fragments'

const words = {
  waiting: { en: 'Loading…', hi: 'लोड हो रहा है…', ka: 'ಲೋಡ್ ಆಗುತ್ತಿದೆ…', ta: 'ஏற்றப்படுகிறது…' },
  failed: {
    en: 'We could not load this.',
    hi: 'हम इसे लोड नहीं कर सके।',
    ka: 'ಇದನ್ನು ಲೋಡ್ ಮಾಡಲು ಸಾಧ್ಯವಾಗಲಿಲ್ಲ.',
    ta: 'இதை ஏற்ற முடியவில்லை.',
  },
  retry: { en: 'Try again', hi: 'फिर से प्रयास करें', ka: 'ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ', ta: 'மீண்டும் முயற்சி செய்' },
}

interface AwaitedProps {
  id: string
  /** What is said when the bank has nothing. */
  empty?: Text
  icon?: IconName
  /** Asks again after a failure. */
  retry?: Call
  /** It can be refused for a reason that `showRefused` writes. */
  refusable?: boolean
  children: Piece
}
/**
 * The place of something that has to be fetched. It starts waiting; `showAwaited(id, state)` makes it "ready", "empty"
 * or "failed", so that a failure never reads as "you have none".
 */
export const Awaited = ({ id, empty, icon: picture = 'search', retry, refusable, children }: AwaitedProps): Piece => (
  <div id={id} class="awaited">
    <div role="status">
      <div data-when="waiting">
        <span class="for-readers">{words.waiting}</span>
        <Waiting lines={6} />
      </div>
      {empty && (
        <div data-when="empty" class="empty dispnone">
          {icon(picture)}
          <p>{empty}</p>
        </div>
      )}
      <div data-when="failed" class="empty dispnone">
        {icon('warning')}
        <p>{words.failed}</p>
        {retry && <Button look="secondary" small icon="refresh" label={words.retry} data-on-click={retry} />}
      </div>
      {refusable && (
        <div data-when="refused" class="empty dispnone">
          {icon('info')}
          <p />
        </div>
      )}
    </div>
    <div data-when="ready" class="dispnone">
      {children}
    </div>
  </div>
)
