import { operation, readOrder, callPage, Refusal } from '../common/answer'
import type { AndroidBridge, NativeServices } from '../contract'

/** What a phone has beside the app: an address on the net, SIM cards, contacts, a dialler and a view for other pages. */
const contacts = [
  { name: 'Anita Rao', phoneno: ['+91 98765 43210'] },
  { name: 'Ravi Kumar', phoneno: ['099000-12345', '080 2345 6789'] },
  { name: 'Green Leaf Grocers', phoneno: ['1800'] },
  { name: 'Suma (no number)', phoneno: [] },
]
const sims = { 'SIM1-Subscription ID': 1, 'SIM1-ID': '89910000000000000011', 'SIM2-Subscription ID': 0, 'SIM2-ID': '' }
const extensions: Readonly<Record<string, () => object>> = { simDeatils: () => sims, getCamera: () => ({ status: 'granted' }) }

/** A sheet of the phone above the app; the way out is at its top. */
function sheet(title: string, content: readonly HTMLElement[], closed: () => void): HTMLDialogElement {
  const dialog = document.createElement('dialog')
  dialog.className = 'phone-sheet'
  dialog.setAttribute('aria-label', title)
  Object.assign(dialog.style, { inset: '0', width: '100%', height: '100%', maxWidth: 'none', maxHeight: 'none', border: '0', padding: '16px', background: '#fff' })
  const close = document.createElement('button')
  close.type = 'button'
  close.textContent = 'Close'
  close.addEventListener('click', () => dialog.close())
  dialog.append(close, ...content)
  dialog.addEventListener('close', () => {
    dialog.remove()
    closed()
  })
  document.body.append(dialog)
  dialog.showModal()
  return dialog
}

const pickContact = (): Promise<object> =>
  new Promise((resolve, reject) => {
    const choices = contacts.map((contact) => {
      const choice = document.createElement('button')
      choice.type = 'button'
      choice.textContent = [contact.name, ...contact.phoneno].join(' · ')
      Object.assign(choice.style, { display: 'block', width: '100%', minHeight: '48px', textAlign: 'start' })
      choice.addEventListener('click', () => {
        resolve(contact)
        dialog.close()
      })
      return choice
    })
    const dialog = sheet('Contacts', choices, () => reject(new Refusal({ errorCode: 'MRV-CNT-201', errorMessage: 'No contact was chosen' })))
  })

let webView: HTMLDialogElement | undefined
const showPage = (address: string): Promise<object> =>
  new Promise((resolve) => {
    const frame = document.createElement('iframe')
    frame.src = address
    frame.title = 'Partner page'
    frame.referrerPolicy = 'no-referrer'
    frame.setAttribute('sandbox', 'allow-forms allow-scripts')
    Object.assign(frame.style, { width: '100%', height: 'calc(100% - 40px)', border: '0' })
    webView = sheet('Web view', [frame], () => resolve({ status: 'closed' }))
  })

export const device: Partial<AndroidBridge> = {
  getIP: operation(() => ({ ip: '10.20.30.40' })),
  fetchContact: operation(pickContact),
  makePhoneCall: (number) => void sheet(`Calling ${number}`, [Object.assign(document.createElement('p'), { textContent: `Calling ${number} …` })], () => {}),
  openBrowser: operation(({ url }) => {
    window.open(String(url), '_blank', 'noopener')
    return { status: 'opened' }
  }),
  launchWebview: operation(({ URL: address }) => showPage(String(address))),
  closeWebview: (text) => {
    webView?.close()
    callPage(readOrder(text)?.successCallback, {})
  },
}

export const extensionServices: NativeServices = {
  nativeServiceExt: operation(({ action }) => {
    const service = extensions[String(action)]
    if (!service) throw new Refusal({ errorCode: 'MRV-CNT-200', errorMessage: `This phone offers no ${String(action)}` })
    return service()
  }),
}
