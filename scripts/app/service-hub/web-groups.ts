import { takeContent } from '#core'
import { eTaxRefusal } from '../shared/admission/refusals'
import { MenuGroups } from '../shared/controls/menu-groups'
import { tell } from '../shared/orders/kit'
import { groupOf, type ServiceGroup, serviceGroups } from '../shared/service-menu/kit'

const { eTax } = serviceGroups

/** The groups of the web's hub. It opens at the one from which the customer comes back. */
export class WebGroups {
  readonly #menu = new MenuGroups('serviceGroups')
  #open: string | undefined

  constructor() {
    const { fromModule } = gBackNavigation.screen
    gBackNavigation.screen = { subScreen: '', fromModule: '' }
    const group = takeContent('etaxmenu') ? eTax : groupOf(fromModule)
    if (group) this.open(group)
    document.getElementById(`service_${fromModule}`)?.classList.add('visited')
  }

  /** A group that is refused leaves the one before it open. */
  open(group: ServiceGroup): void {
    const refusal = group === eTax ? eTaxRefusal() : undefined
    if (refusal) void tell(refusal)
    else this.#open = group.tab
    this.#menu.show(this.#open)
  }
}

declare global {
  interface ContentKeys {
    /** The hub is to open at its tax services, once. */
    etaxmenu: boolean
  }
}
