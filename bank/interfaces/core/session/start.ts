import type { Interface } from '../../../bank'
import { pinKey } from '../../../model/pin-block'

/** What the app asks before anybody has signed in. */
export const start: Record<string, Interface> = {
  preLoginParams: () => ({
    Param: {
      securitykey: pinKey,
      ESBDateFormat: 'yyyy-MM-dd',
      AppDateFormat: 'dd-MMM-yyyy',
    },
  }),
}
