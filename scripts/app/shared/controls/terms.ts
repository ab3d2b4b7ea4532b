import { messageText } from '#core'
import { closePanel, fetchFile, focusFirstRefused, openPanel, showFieldError } from '#morvane'
import { showAwaited } from './awaited'
import { byId, partOf, saying } from './parts'

/** Terms and their check box. Nobody can agree in the panel to a text that did not come. */
export class Terms {
  private readonly root: HTMLElement
  private readonly box: HTMLInputElement
  private readonly panel: string

  /** `file` names a data file without its language, like "BlockAccountTC". It holds a text, or a list of paragraphs. */
  constructor(
    private readonly id: string,
    private readonly file?: string,
    /** Puts into a paragraph what only the bank can tell. */
    private readonly fill = (paragraph: string): string => paragraph,
  ) {
    this.root = byId(`${id}_ctrl_grp_div`)
    this.box = byId(id)
    this.panel = partOf(this.root, '.modalscreen').id
    this.box.addEventListener('change', () => showFieldError(id, ''))
  }

  async open(): Promise<void> {
    const awaited = `${this.id}_awaited`
    showAwaited(awaited, this.file ? 'waiting' : 'ready')
    openPanel(this.panel)
    if (!this.file) return
    const paragraphs = await paragraphsOf(this.file)
    if (!this.root.isConnected) return
    const written = paragraphs
      .map(this.fill)
      .map((textContent) => Object.assign(document.createElement('p'), { textContent }))
    partOf(this.root, '.long-text').replaceChildren(...written)
    showAwaited(awaited, paragraphs.length ? 'ready' : 'failed')
  }

  agree(): void {
    this.answer(true)
  }

  decline(): void {
    this.answer(false)
  }

  /** Whether the box is ticked. If not, it says so, in its own words or those of a message, and takes the focus. */
  check(refusal?: string): boolean {
    const { checked } = this.box
    const words = refusal ? messageText(refusal) : saying(this.root, 'needed')
    showFieldError(this.id, checked ? '' : words)
    if (!checked) focusFirstRefused([this.id])
    return checked
  }

  private answer(isAgreed: boolean): void {
    closePanel(this.panel)
    if (this.box.checked !== isAgreed) this.box.click()
  }
}

async function paragraphsOf(file: string): Promise<string[]> {
  const language = morvane.app.retrieveContent('termsConLang') ?? ''
  const text = await fetchFile(`${morvane.data.dataJsonFilePath}${file}${language}.json`)
  try {
    const parts = [JSON.parse(text ?? '') as unknown].flat()
    return parts.flatMap((part) => (typeof part === 'string' ? part.split('\n') : [])).filter((line) => line.trim())
  } catch {
    return []
  }
}
