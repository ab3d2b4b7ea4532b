import { guard } from '#morvane'

/** Only Android hands text messages to the app. A listener that is not running may refuse to stop. */
const onAndroid = (step: () => void): void => {
  if (morvane.plugin.deviceType() === 'ANDROID') guard('Listening for text messages', step)
}
export const stopListening = (): void => onAndroid(() => morvane.app.stopsmslistener())
export function listenForSms(): void {
  stopListening()
  onAndroid(() => morvane.app.startsmslistener())
}
