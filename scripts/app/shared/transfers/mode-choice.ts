import { holdsMinorProduct, setShown } from '#core'
import { tellFault } from '#morvane'
import { inputOf } from '../controls/parts'
import { type Mode, modes } from './modes'
import { typedFields } from './typed-fields'

const road = 'transfermode_type'
const impsTarget = 'imps_transfermode_type'
const rows = {
  web: { imps: 'Imps_sub_row_sec_row_div', byMobile: ['mobrow_main_div', 'mmidrow_main_div'] },
  phone: { imps: 'impsrow_sec_row_div', byMobile: ['mobrow_sec_row_div', 'mmidrow_sec_row_div'] },
}
/** They say nothing of where an IMPS by mobile number goes. */
const ofAccount = ['chosen_account', 'to_byAccount']
const optionsOf = (group: string): HTMLInputElement[] => [
  ...document.querySelectorAll<HTMLInputElement>(`input[name="${group}"]`),
]
const tickedIn = (group: string): string | undefined => optionsOf(group).find(({ checked }) => checked)?.value

/** Holders of an instant account may use what minors may. */
export function openModes(): readonly Mode[] {
  const isRestricted = holdsMinorProduct() || gPlimsyAccHolder === 'YES'
  return (Object.keys(modes) as Mode[]).filter((mode) => !isRestricted || modes[mode].forMinors)
}

/** What the customer has just ticked. */
export function tickedMode(): Mode {
  const ticked = tickedIn(road)
  return (ticked === 'IMPSP2A' ? tickedIn(impsTarget) : ticked) as Mode
}

/** The controls mirror the one mode, with its fields. Only the `open` ones can be ticked. */
export function showMode(mode: Mode, open: readonly Mode[]): void {
  const isImps = mode.startsWith('IMPS')
  for (const option of optionsOf(road)) {
    const modes = option.value === 'IMPSP2A' ? ['IMPSP2A', 'IMPSMMID'] : [option.value]
    option.checked = modes.includes(mode)
    option.disabled = !open.some((one) => modes.includes(one))
  }
  for (const option of optionsOf(impsTarget)) {
    option.checked = option.value === (isImps ? mode : 'IMPSP2A')
    option.disabled = !open.includes(option.value as Mode)
  }
  const { imps, byMobile } = rows[lmobile ? 'phone' : 'web']
  setShown(imps, isImps)
  for (const row of [...byMobile, 'to_byMobile', 'to_whose']) setShown(row, mode === 'IMPSMMID')
  for (const line of ofAccount) setShown(line, mode !== 'IMPSMMID')
  limitRemarks(mode)
  gTransactionType = mode
}

/** What stands there already may be longer than this mode takes. */
function limitRemarks(mode: Mode): void {
  const field = inputOf(typedFields.remarks)
  field.dataset.most = String(modes[mode].remarks)
  if (field.value) tellFault(field)
}
