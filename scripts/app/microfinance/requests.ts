import { isMobileNumber, isNoMobile } from '#core'
import { caseCall, judgeCase } from '../shared/cases/case'
import type { Option } from '../shared/controls/kit'
import type { Problem } from '../shared/orders/kit'
import { missingOf, type OfAccount, type RequestRules } from '../shared/requests/kit'
import { backToServices, type ServiceModule } from '../shared/service-menu/kit'

/** The one form of these requests: a choice, and what the customer writes about it. */
export interface Entry {
  readonly choice: Option
  readonly text: string
}
export type MicrofinanceRules = RequestRules<Entry, Entry & OfAccount>

interface Kind {
  readonly module: ServiceModule
  /** The last of the case's three codes. */
  readonly code: string
  readonly subject: (entry: Entry) => string
  readonly information: (entry: Entry) => string
  /** What is wrong with the text. */
  readonly check?: (entry: Entry) => Problem[]
}

const rulesOf = ({ module, code, subject, information, check }: Kind): MicrofinanceRules => ({
  module,
  exit: () => backToServices(module, { toSearch: true }),
  check: (entry) => (entry.choice.value ? (check?.(entry) ?? []) : missingOf({ mfiChoice: '' })),
  freeze: (entry) => entry,
  facts: ({ choice, text }) => ({ choice: choice.caption, text }),
  signOff: (order) => {
    const { customerno } = gCustomerContext
    const fields = {
      'Customer ID': customerno,
      UCIC: customerno,
      'Service Type': 'Request',
      'Additional Information': information(order),
      Source: 'Customer',
      Channel: 'MFI Customer App',
    }
    const call = caseCall({ kind: ['8', '109', code], subject: subject(order), channel: '17', fields })
    return { ...call, name: 'MFISRIntf', reply: 'MFISRIntf' }
  },
  judge: judgeCase({ text: 'POPMSG_ID_302' }),
  done: (_reply, _order, reference) => morvane.app.storeContent('REF_ID', reference),
})

export const newProduct = rulesOf({
  module: 'MFINewProductRequest',
  code: '890',
  subject: () => 'Request for New Product',
  information: ({ choice }) => `Product Type: ${choice.value}`,
})

export const isMobile = ({ value }: Option): boolean => value === 'Mobile number'

function checkContact({ choice, text }: Entry): Problem[] {
  if (!isMobile(choice)) return missingOf({ mfiText: text })
  if (isNoMobile(text)) return missingOf({ mfiMobile: '' })
  return isMobileNumber(text) ? [] : [{ code: 'BA-COM-ERROR', text: 'POPMSG_ID_177', fields: ['mfiMobile'] }]
}

export const addressChange = rulesOf({
  module: 'MFIAddressChange',
  code: '632',
  subject: () => 'Address or Mobile Number Updation',
  information: ({ choice, text }) => `${choice.value}: ${text}`,
  check: checkContact,
})

export const grievance = rulesOf({
  module: 'MFIRaiseGrievance',
  code: '891',
  subject: ({ choice }) => choice.value,
  information: ({ choice, text }) => (text ? `${choice.value} - ${text}` : choice.value),
})
