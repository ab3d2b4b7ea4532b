import { closePanel, openPanel } from '#morvane'
import { literal, neededSetting, openInBrowser } from '#core'
import { type Offer, type Product, products } from './products'

const panel = 'disclaimer_main_div'

const check_minor = (): boolean => morvane.app.access_restriction_minoraccnt(selected_val) === true

export interface DisclaimerOps {
  disclaimerOK: () => void
  disclaimerCancel: () => void
}

/** The one way to an insurer's page: past the gate for minors, and the customer's OK. */
export class Disclaimer {
  /** The product whose page the customer's OK opens. */
  #fileNavigation: Product | undefined

  /** Answers whether the customer may have this product. They have been told if not. */
  showFor({ name, product, ungated }: Offer): boolean {
    selected_val = literal(name)
    if (!ungated && !check_minor()) return false
    this.#fileNavigation = product
    openPanel(panel)
    return true
  }

  readonly ops: DisclaimerOps = {
    disclaimerOK: () => {
      const product = this.#close()
      if (product) openInBrowser(neededSetting(products[product].page))
    },
    disclaimerCancel: () => void this.#close(),
  }

  #close(): Product | undefined {
    const product = this.#fileNavigation
    this.#fileNavigation = undefined
    closePanel(panel)
    return product
  }
}
