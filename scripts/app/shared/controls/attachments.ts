import { rowOf, setShown, whileBusy } from '#core'
import { openPanel, showFieldError } from '#morvane'
import {
  type Attachment,
  type AttachmentFault,
  attachmentFault,
  type AttachmentRules,
  extensionOf,
  type Picked,
} from './attachment-rules'
import { byId, paintedRows, paintList, partOf, saying, whenGone } from './parts'
import { bytesOf, canBeDrawn, drawnSmaller } from './picture'

/** The papers of one field. They live here and end with the page: a file that is read late joins no other request. */
export class Attachments {
  private readonly root: HTMLElement
  private readonly way: HTMLElement
  private attached: readonly Attachment[] = []
  private clearings = 0
  private isWatched = false

  constructor(
    private readonly id: string,
    private readonly rules: AttachmentRules,
  ) {
    this.root = byId(`${id}_ctrl_grp_div`)
    this.way = partOf(this.root, 'input, .attachment-ways button')
    if (this.way instanceof HTMLInputElement) {
      this.way.accept = rules.types.map((type) => `.${type}`).join(',')
      this.way.multiple = rules.most > 1
    }
    this.root.addEventListener('click', ({ target }) => {
      const button = (target as Element).closest('.attachment-view')
      if (button) this.preview(this.attached[rowOf(button)]!)
    })
  }

  get files(): readonly Attachment[] {
    return this.attached
  }

  /** Takes all the files of the web's input, or none. What is wrong stands at the field, and is the answer. */
  async pick(): Promise<AttachmentFault | undefined> {
    const input = byId<HTMLInputElement>(this.id)
    const picked = [...(input.files ?? [])]
    // Or the same file could not be chosen again after its removal.
    input.value = ''
    // A photo is drawn to fit, whatever it weighs.
    const early = this.refusal(
      picked.map(({ name, size }) => ({ name, size: isPicture(name) ? Math.min(size, 1) : size })),
    )
    if (early) return early
    const { clearings } = this
    const read = await whileBusy(() => Promise.all(picked.map((file) => this.fitted(file))))
    if (clearings !== this.clearings || !this.root.isConnected) return undefined
    // Again: another pick may have been faster, and a file that could not be read is empty.
    const late = this.refusal(read)
    if (!late) this.add(...read.map(({ name, Base64 }) => ({ DocName: name, Type: extensionOf(name), Base64 })))
    return late
  }

  private async fitted(file: File): Promise<{ readonly name: string; readonly size: number; readonly Base64: string }> {
    const { name, size } = file
    const Base64 = await base64Of(file)
    if (isPicture(name) && size >= this.rules.kilobytes * 1024) {
      const drawn = await this.drawn(Base64)
      return { name, size: bytesOf(drawn), Base64: drawn }
    }
    const isReadable = Base64 !== '' && (!isPicture(name) || (await canBeDrawn(Base64)))
    return { name, size: isReadable ? size : 0, Base64 }
  }

  /** Thousands of bytes are a little less than the kilobytes that a file must stay below. */
  private drawn(picture: string): Promise<string> {
    return drawnSmaller(picture, this.rules.kilobytes * 1000)
  }

  /** Whether one more fits, before the camera opens. If not, the field says so. */
  checkRoom(): boolean {
    const hasRoom = this.attached.length < this.rules.most
    showFieldError(this.id, hasRoom ? '' : saying(this.root, 'count'))
    return hasRoom
  }

  /** Lists a picture of the device's camera, whatever it weighs there. */
  async addPicture(DocName: string, picture: string): Promise<void> {
    const { clearings } = this
    const Base64 = await whileBusy(() => this.drawn(picture))
    if (clearings !== this.clearings) return
    if (Base64) this.add({ DocName, Type: 'jpg', Base64 })
    else showFieldError(this.id, saying(this.root, 'unreadable', DocName))
  }

  private add(...files: readonly Attachment[]): void {
    if (!this.root.isConnected || !files.length) return
    // A screen's script keeps its controls until its next visit.
    if (!this.isWatched) whenGone(this.root, () => this.hold([]))
    this.isWatched = true
    this.show([...this.attached, ...files], saying(this.root, 'added', files.map(({ DocName }) => DocName).join(', ')))
  }

  remove(button: Element): void {
    const at = rowOf(button)
    this.show(
      this.attached.filter((_, number) => number !== at),
      saying(this.root, 'removed', this.attached[at]?.DocName),
    )
    this.way.focus()
  }

  /** Also drops what is still being read. */
  clear(): void {
    this.clearings += 1
    this.show([], '')
  }

  /** Whether anything is attached. If not, the field says so and takes the focus. */
  check(): boolean {
    const hasAny = this.attached.length > 0
    showFieldError(this.id, hasAny ? '' : saying(this.root, 'missing'))
    if (!hasAny) this.way.focus()
    return hasAny
  }

  private refusal(files: readonly Picked[]): AttachmentFault | undefined {
    const others: Partial<Attachment>[] = [...this.attached]
    for (const file of files) {
      const fault = attachmentFault(file, others, this.rules)
      if (fault) {
        showFieldError(this.id, saying(this.root, fault, file.name))
        return fault
      }
      others.push({ DocName: file.name, Base64: file.Base64 ?? '' })
    }
    return undefined
  }

  private hold(files: readonly Attachment[]): void {
    this.attached = files
    for (const picture of this.root.querySelectorAll('img')) picture.remove()
  }

  private show(files: readonly Attachment[], news: string): void {
    const container = this.root.dataset.container!
    this.hold(files)
    paintList(
      container,
      files.map(({ DocName }) => ({ DocName })),
    )
    setShown(`fgp_${container}_main`, files.length > 0)
    for (const [at, file] of files.entries()) describe(paintedRows(this.root)[at]!, file)
    showFieldError(this.id, '')
    partOf(this.root, '.attachment-news').textContent = news
  }

  private preview(file: Attachment): void {
    partOf(this.root, '.attachment-large').replaceChildren(pictureOf(file, file.DocName))
    openPanel(`${this.id}_preview_main_div`)
  }
}

const pictureTypes: Readonly<Record<string, string>> = { jpg: 'image/jpeg', jpeg: 'image/jpeg', png: 'image/png' }

const isPicture = (name: string): boolean => extensionOf(name).toLowerCase() in pictureTypes

function describe(row: HTMLElement, file: Attachment): void {
  const hasPicture = file.Type.toLowerCase() in pictureTypes
  row.classList.toggle('with-picture', hasPicture)
  if (hasPicture) partOf(row, '.attachment-view').append(pictureOf(file, ''))
  const kilobytes = Math.max(1, Math.round(bytesOf(file.Base64) / 1024))
  partOf(row, '.row-note').textContent = `${file.Type.toUpperCase()} · ${kilobytes} KB`
}

const pictureOf = ({ Type, Base64 }: Attachment, alt: string): HTMLImageElement =>
  Object.assign(new Image(), { alt, src: `data:${pictureTypes[Type.toLowerCase()]};base64,${Base64}` })

/** Empty when the file cannot be read. */
const base64Of = (file: File): Promise<string> =>
  new Promise((resolve) => {
    const reader = new FileReader()
    reader.addEventListener('loadend', () => resolve((reader.result as string | null)?.split('base64,')[1] ?? ''))
    reader.readAsDataURL(file)
  })
