import { closePanel, isPanelOpen, openPanel, type ServerCallback } from '#morvane'
import { answeredBy, greeting, readText, type ReplyText, showPortrait } from '#core'
import { hideSideBar } from '../frame/shell'

/** The customer's photo, taken by the phone's camera and kept by the phone, and the greeting. */
const panel = 'setprofile_main_div'

function setImage(): void {
  if (morvane.plugin.deviceType() === 'IOS') return
  hideSideBar()
  if (isPanelOpen(panel)) closePanel(panel)
  else openPanel(panel)
}

function takeProfilePhoto(): void {
  const { plugin } = morvane
  plugin.camera({
    ...answeredBy('cameraAddressSuccess', 'cameraAddressFailure'),
    flash: 'Y',
    action: 'save',
    fileName: `profile_photo_${Date.now()}`,
    compressionLevel: '50',
    openNativeCamera: 'Y',
    htmlId: '',
    fileOverwrite: 'Y',
    frontCamera: 'Y',
    ...(plugin.retrieve('PLUGIN.OS') !== 'iOS' && { crop: 'Y' }),
  })
}

function cameraAddressSuccess({ path = '' }: { readonly path?: string }): void {
  morvane.plugin.setSetting('PROFILE_IMG_PATH', path.split('?')[0]!)
  showPortrait()
  closePanel(panel)
}
const cameraAddressFailure = (): void => closePanel(panel)

export const greet = (): void => morvane.data.setElemValue('nickname', greeting())

const getNicknameCB: ServerCallback = (_callId, _interface, _status, _errors, body) => {
  const { nickname }: { nickname?: ReplyText } = body ?? {}
  if (nickname !== undefined) gnickname = readText(nickname)
  if (nickname === undefined) morvane.data.setElemValue('nickname', '')
  else greet()
}

export const photoOps = { setImage, takeProfilePhoto, cameraAddressSuccess, cameraAddressFailure, getNicknameCB }
