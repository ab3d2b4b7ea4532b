import { askBeforeLeaving, closePanel, openPanel, panelClosed } from '#morvane'
import { hasStoppedWaiting, releaseBusy } from '../busy/kit'
import { answeredBy, isWeb } from '../device'
import { setShown } from '../elements/elements'
import { openMailProgram } from './mail-program'
import type * as Picture from './picture'
import { literal, refuse, say } from './kit'

/**
 * The phone's report of a failure: what was said, when, and how the page looked; it leaves by the customer's own mail.
 */
const panel = 'errorModal_main_div'
const folder = '/storage/emulated/0/Pictures/Screenshots/'
const savedOnAndroid =
  '/storage/emulated/0/Android/data/com.brontel.halvern.consumer/apps/com.brontel.halvern.consumer/app/storage/emulated/0/Pictures/Screenshots/Default_JPG_img.jpg'

/** The kit that draws the page is heavy and seldom needed: its script is fetched with the first report. */
const drawing = './picture.js'
const draw = async (): Promise<string> => ((await import(drawing)) as typeof Picture).pictureOfPage()

const views = {
  error: { shown: ['captureScreen_ctrl_grp_div', 'errorImageRow_sec_row_div'], tab: 'element_text_58_ctrl_ul' },
  picture: { shown: ['captureScreenShotImageRow_sec_row_div', 'sendEmail'], tab: 'element_text_60_ctrl_ul' },
} as const

function show(view: keyof typeof views): void {
  for (const [name, { shown, tab }] of Object.entries(views)) {
    for (const id of shown) setShown(id, name === view)
    document.querySelector(`#${tab} > li:nth-child(2)`)?.classList.toggle('active', name === view)
  }
  morvane.data.setElemValue('date_time', morvane.app.generateDateTime())
}

export function fnCallErrorModal(message: string): void {
  if (hasStoppedWaiting()) return
  morvane.app.storeContent('errorMsgSave', message)
  morvane.app.canvasClick()
}

/** Aborted by whoever fills in a field: they try again, and no panel may come between their digits. */
function watchForTyping(): AbortController {
  const watch = new AbortController()
  const note = ({ target }: Event): void => {
    if (target instanceof Element && target.matches('input, textarea')) watch.abort()
  }
  for (const type of ['pointerdown', 'input'])
    document.addEventListener(type, note, { capture: true, signal: watch.signal })
  return watch
}

/**
 * The failure may end the page, which then stays until the customer has done with its report. Whoever leads on has put
 * up the overlay: it would cover the report.
 */
function stayWhileOpen(): void {
  const report = document.getElementById(panel)
  const mayGo = (): Promise<boolean> => {
    releaseBusy()
    return panelClosed(panel).then(() => true)
  }
  if (report) askBeforeLeaving(report, mayGo)
}

/**
 * Drawing takes a moment, and whoever leaves meanwhile leaves. A page that cannot be drawn is reported in words alone:
 * the panel stays closed.
 */
export function canvasClick(): void {
  const { scrid } = morvane.data
  const typing = watchForTyping()
  void draw()
    .then(
      (picture) => {
        if (morvane.data.scrid !== scrid) return
        morvane.app.storeContent('imageStored', picture)
        if (typing.signal.aborted) return
        openPanel(panel)
        stayWhileOpen()
        show('error')
        morvane.data.setElemValue('errormsg', morvane.app.retrieveContent('errorMsgSave'))
      },
      (failure: unknown) => console.warn('The page could not be drawn:', failure),
    )
    .finally(() => typing.abort())
}

export function fnCaptureScreenAndSend(): void {
  show('picture')
  document.getElementById('captureScreenShotImage')?.setAttribute('src', picture())
}

const picture = (): string => morvane.app.retrieveContent('imageStored') ?? ''
export const fnCloseErrorModal = (): void => closePanel(panel)

export function fnSendViaMail(): void {
  morvane.app.fnCloseErrorModal()
  morvane.app.convertToImg()
}

export function convertToImg(): void {
  morvane.plugin.saveBase64ToPdf({
    successCallback: 'base64ToFilefnSuccess',
    failureCallback: 'base64ToFilefnFailure',
    base64: picture().split(',')[1] ?? '',
    filePath: folder,
    fileName: 'Default_JPG_img',
    extension: 'jpg',
  })
}

/** The customer fills in the recipient; the container refuses an empty one. */
const mail = { ...answeredBy('emailSuccess', 'emailFail'), id: 'mail001', recipientMailId: ' ', internal: 'N' }

export function base64ToFilefnSuccess(reply: { filePath?: string }): void {
  if (isWeb()) return
  morvane.plugin.mail({
    ...mail,
    senderMailId: ' ',
    ccIdList: '',
    subject: 'Error Screenshot',
    body: 'Please find the attachment of screenshot',
    filePaths: [isAndroid ? savedOnAndroid : reply.filePath],
    maxAttachmentSize: 25,
  })
}
export const base64ToFilefnFailure = (): void => void say('Halv-DWNLD-FAILED')

export function emailtransferhistory(): void {
  const reference = `${literal('LIT_REF_NO')} : \n<img src=${picture()}>`
  const text = `${literal('LIT_HI')},\n\n\n${literal('LIT_QxEmailMsg')}\n\n\n${reference}`
  if (isAndroid) {
    morvane.plugin.mail({
      ...mail,
      senderMailId: '',
      ccIdList: '',
      subject: 'Payment Acknowledgement',
      body: text,
      filepaths: savedOnAndroid,
    })
  } else {
    openMailProgram('Error Occured', text)
  }
}

/** The customer sees the mail app open; only its failure has to be told. */
export const emailSuccess = (): void => {}
export const emailFail = (): void => void refuse('POPMSG_ID_133')
