import type { PluginRequest } from '#morvane'

/** The app runs in a browser, not on a phone. Which layout the page has is another question: `lmobile`. */
export const isWeb = (): boolean => morvane.plugin.deviceType() === 'WEBCONTAINER'

/** The container calls these operations of the app with its answer. */
export const answeredBy = (success: string, failure = success): PluginRequest => ({
  successCallback: `morvane.app.${success}`,
  failureCallback: `morvane.app.${failure}`,
})

/** Opens an address in a view above the phone's app. */
export const openView = (URL: string, answers: PluginRequest): void =>
  morvane.plugin.launchWebview({
    URL,
    postData: '',
    cancelButton: 'Y',
    ...answers,
    ...(morvane.plugin.deviceType() === 'IOS' && { trackURL: '' }),
  })
