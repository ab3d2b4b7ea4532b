import { showFieldError } from '#morvane'
import { Pincode } from './pincode'
import { askPlaces } from './places'

/** A single choice is made for the customer. */
function offer(id: string, places: readonly { readonly name: string }[]): void {
  const list = document.getElementById(id) as HTMLSelectElement
  list.replaceChildren(list.options[0]!, ...places.map(({ name }) => new Option(name, name)))
  list.selectedIndex = places.length === 1 ? 1 : 0
  showFieldError(id, '')
}

/** The pincode of an address that is being changed: the bank takes its places by their names. */
export const addressPincode = (field: string): Pincode =>
  new Pincode({
    field,
    ask: (pincode) => askPlaces({ input: 'pincode', pincode }),
    show: ({ states, cities }) => {
      offer('usrSelState1', states)
      offer('usrSelCity1', cities)
    },
    says: { unknown: 'MSG_pnNtAvl', short: 'MSG_ComAddrPincod' },
  })

/** What stands in a field of the address. The first line of a list is no choice. */
export function entered(id: string): string {
  const field = document.getElementById(id) as HTMLInputElement | HTMLSelectElement
  return field instanceof HTMLSelectElement && field.selectedIndex < 1 ? '' : field.value.trim()
}
