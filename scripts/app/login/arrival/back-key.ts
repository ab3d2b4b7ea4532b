import { isWeb } from '#core'

/** Of all that a phone could tell the page, the back key alone is wanted. */
const others = [
  'allEvents',
  'batteryEvent',
  'menuButtonEvent',
  'volUpButtonEvent',
  'volDownButtonEvent',
  'appPausedEvent',
  'appResumedEvent',
  'appSearchButtonEvent',
  'appCallStartEvent',
  'appCallEndEvent',
]
export function askForBackKey(): void {
  if (!isWeb())
    morvane.plugin.controlEvent({ ...Object.fromEntries(others.map((event) => [event, 'off'])), backButtonEvent: 'on' })
}
