import { askList, literal, messageText, quietly, readText, type ReplyText, whileBusy } from '#core'
import { ask, showFieldError } from '#morvane'
import { Attachments, Picker } from '../../shared/controls/kit'
import { byId, whenGone } from '../../shared/controls/parts'
import { yesOrNo } from '../../shared/controls/yes-or-no'
import type { Problem } from '../../shared/orders/kit'
import type { Bundle, PaperRules } from '../contract'
import { paperFields } from '../places'
import { fileStamp } from './upload'

declare global {
  interface BankInterfaces {
    AssistedPDFConverter: { request: object; reply: { readonly mergedbase64?: ReplyText } }
  }
}

const most = 2
const types = ['pdf', 'jpg', 'jpeg', 'docx', 'doc']
const answeredIn = { proof: 'showCapturedUsrPhoto', certificate: 'showCapturedUsrPhotocertificate' }

/** The size of the merged file is estimated from its text. */
export const isTooLarge = (base64: string): boolean => ((base64.length * 3) / 4 - 1) / 1000 >= 2048

/** One list of papers and the type that they are of. They exist nowhere else, and end with the page. */
export class Papers {
  readonly #ids: (typeof paperFields)[keyof typeof paperFields]
  readonly #types: Picker<{ readonly name: string }>
  readonly #attached: Attachments

  constructor(readonly rules: PaperRules) {
    this.#ids = paperFields[rules.kind]
    this.#types = new Picker(this.#ids.picker)
    this.#attached = new Attachments(this.#ids.input, { types, most, kilobytes: rules.small ? 512 : 1024 })
    this.#types.wait()
  }

  async askTypes(): Promise<void> {
    const place = document.getElementById(this.#ids.picker)
    this.#types.wait()
    const { status, rows } = await quietly(() => askList(this.rules.list))
    if (!place?.isConnected) return
    if (status !== 'success') return this.#types.fail()
    this.#types.show(
      rows
        .map(({ DOC_TY_DESC }) => readText(DOC_TY_DESC).trim())
        .map((name) => ({ name, AccNo: name, certificate: name })),
    )
  }

  openTypes(): void {
    this.#types.open()
  }

  /** Papers of the type before do not go out under another. Whoever has attached some may keep both. */
  async chooseType(row: Element): Promise<void> {
    const before = this.#types.chosen
    if (this.#types.take(row) === before || !before) return
    if (!this.#attached.files.length || (await yesOrNo('PAPERS_OF_OTHER_TYPE'))) this.clear()
    else this.#types.choose(before)
  }

  async pick(input: HTMLInputElement): Promise<void> {
    if ((input.files?.length ?? 0) > most) {
      input.value = ''
      return showFieldError(this.#ids.input, literal('LIT_AssistedFileLimit'))
    }
    const fault = await this.#attached.pick()
    const { input: id } = this.#ids
    if (fault === 'type') showFieldError(id, messageText('MSG_UPLOADFILETYPE'))
    if (fault === 'size')
      showFieldError(id, literal(this.rules.small ? 'LIT_UPLOADFILESIZE_NAMECHANGE' : 'LIT_UPLOADFILESIZE'))
    if (fault === 'count') showFieldError(id, messageText('ERR_MaxNoOfFileVB'))
    if (fault === 'twice') showFieldError(id, messageText('ERR_FileAlreadySelectedVB'))
  }

  /** Only the camera counts the pictures. */
  photograph(sourceType: 'Camera' | 'Photo'): void {
    const byCamera = sourceType === 'Camera'
    if (byCamera && !this.#attached.checkRoom()) return
    morvane.plugin.camera({
      size: '4200,3200',
      ...(byCamera && { crop: 'Y' }),
      action: 'base64',
      fileName: byCamera ? 'Document' : 'barcode',
      compressionLevel: byCamera && morvane.plugin.deviceType() === 'IOS' ? '30' : '100',
      openNativeCamera: 'Y',
      htmlId: this.#ids.input,
      fileOverwrite: 'Y',
      sourceType,
      successCallback: `morvane.app.${answeredIn[this.rules.kind]}`,
      failureCallback: 'morvane.app.showCapturedImageFail',
    })
  }

  addPicture(picture: string): Promise<void> {
    return this.#attached.addPicture(`Document_${gCustomerContext.customerno}_${fileStamp()}.jpg`, picture)
  }

  remove(button: Element): void {
    this.#attached.remove(button)
  }

  clear(): void {
    this.#attached.clear()
  }

  get problems(): readonly Problem[] {
    const { name, typeMissing: text } = this.rules
    const code = 'BA-COM-ERROR'
    const words = text ? { text } : { detail: `${literal('LIT_PLEASESELECT')} ${literal(name)}` }
    const noType = { code, ...words, fields: [`${this.#ids.picker}_opener`], missing: true }
    const noFile = { code, text: 'MRV_UPLOADFILE_VAL', detail: ` (${literal(name)})`, fields: [this.#ids.input] }
    return [...(this.#types.chosen ? [] : [noType]), ...(this.#attached.files.length ? [] : [noFile])]
  }

  get tooLarge(): Problem {
    return { code: 'BA-COM-ERROR', fields: [this.#ids.input], detail: literal('LIT_UPLOADFILESIZE') }
  }
  get notJoined(): Problem {
    return { code: 'BA-COM-ERROR', fields: [this.#ids.input], text: 'PICTURES_NOT_JOINED' }
  }

  /** A copy for the order. An order that is never sent outlives its page; its papers do not. */
  async bundle(): Promise<Bundle | 'too large' | 'failed'> {
    const [type, field] = [this.#types.chosen!.name, byId(this.#ids.input)]
    const attached = this.#attached.files
    showFieldError(field.id, '')
    const files = lmobile ? await pdfconverter(attached) : attached.map(({ Base64, Type }) => ({ Base64, type: Type }))
    if (typeof files === 'string') return files
    whenGone(field, () => files.splice(0))
    return { type, files }
  }
}

/** The bank makes one file of the phone's pictures. */
async function pdfconverter(files: Attachments['files']): Promise<Bundle['files'][number][] | 'too large' | 'failed'> {
  const request = { addDocumentReq: { msgBdy: { addDocRq: files.map(({ Base64 }) => ({ currentBase64: Base64 })) } } }
  const { status, body } = await whileBusy(() => ask('AssistedPDFConverter', request, { paint: true, async: true }))
  const Base64 = status === 'success' ? readText(body?.mergedbase64) : ''
  if (!Base64) return 'failed'
  return isTooLarge(Base64) ? 'too large' : [{ Base64, type: 'pdf' }]
}
