import { answeredBy, openView, viewClosed } from '../../page/device'
import { neededSetting } from '../../page/state/kit'

Object.defineProperty(globalThis, 'botURL', {
  configurable: true,
  get: () => `${neededSetting('HALVERNSITE')}/assistant`,
})

/** The bank's chat assistant, a page above the app. */
export const assistantOps = {
  bot: () => openView(botURL, answeredBy('botSuccess', 'botFailure')),
  botSuccess: viewClosed,
  botFailure: viewClosed,
} satisfies Partial<MorvaneApp>
