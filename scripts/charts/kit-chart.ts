import { guard } from '#morvane'
import type { Description } from './description'

interface Size {
  readonly width: string
  readonly height: string
}

/** In pixels, without the unit. */
export const heightOf = (height = ''): string => height.replace('px', '') || '300'
const length = (size: string | number): string => (Number.isFinite(Number(size)) ? `${size}px` : String(size))

const charts = new Map<string, KitChart>()

/** A chart or gauge in the page. Its room is kept at once; the kit that draws it comes with the first one. */
export class KitChart {
  description: Description = { chart: {} }
  private wipe?: () => void

  /** Takes the place of the one that had its id. */
  constructor(
    readonly type: string,
    readonly id: string,
    readonly size: Size,
  ) {
    charts.get(id)?.dispose()
    charts.set(id, this)
  }

  /** Settles when it is drawn, or when it is clear that it will not be. */
  async render(elementId: string): Promise<void> {
    const element = document.getElementById(elementId)
    if (!element) return this.dispose()
    Object.assign(element.style, { width: length(this.size.width), height: length(this.size.height) })
    const kit = await import('../ui/later/chart-kit').catch(() => undefined)
    if (charts.get(this.id) !== this) return
    if (!element.isConnected) return this.dispose()
    const gone = (): void => this.dispose()
    this.wipe = kit && guard(`Drawing ${this.id}`, () => kit.draw(element, this.type, this.description, gone))
    if (!this.wipe) element.replaceChildren(excuse())
  }

  dispose(): void {
    if (charts.get(this.id) === this) charts.delete(this.id)
    guard(`Disposing of ${this.id}`, () => this.wipe?.())
    this.wipe = undefined
  }
}

const excuse = (): HTMLElement =>
  Object.assign(document.createElement('p'), {
    className: 'chart-excuse',
    textContent: morvane.util.getLabel('LIT_CHART_NOT_DRAWN'),
  })
