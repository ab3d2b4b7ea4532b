import { say } from '../../page/messages/kit'
import type { MandateService } from './services'

/** Whether the customer may use a service with this account. A refusal has been told. */
export const passesMandateGate = (
  service: MandateService,
  accountNo: string,
  toldIn = 'BA-COM-ERROR',
): Promise<boolean> =>
  new Promise((resolve) =>
    morvane.app.getNreNroStatuFromAccountSelections(service, accountNo, (allowed, message = '') => {
      if (!allowed) void say(toldIn, message)
      resolve(allowed)
    }),
  )
