/** Of all that a phone could tell the page, the back key alone is wanted. */
const others = [
  'allEvents', 'batteryEvent', 'menuButtonEvent', 'volUpButtonEvent', 'volDownButtonEvent', 'appPausedEvent', 'appResumedEvent', 'appSearchButtonEvent',
  'appCallStartEvent', 'appCallEndEvent',
]
export function askForBackKey(): void {
  const { plugin } = morvane
  if (plugin.deviceType() !== 'WEBCONTAINER') plugin.controlEvent({ ...Object.fromEntries(others.map((event) => [event, 'off'])), backButtonEvent: 'on' })
}
