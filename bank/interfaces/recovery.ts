import type { Interface } from '../bank'
import { signedInCustomer } from '../model/asking'
import { checkHeaders } from '../model/form'

const fraudDesk: Interface = (request: object, context) => {
  signedInCustomer(context)
  checkHeaders(request)
  return { status: 'SUCCESS' }
}

export const recovery: Record<string, Interface> = {
  customPreventiveFRM: fraudDesk,
  customMonitoringFRM: fraudDesk,
}
