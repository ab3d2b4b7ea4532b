import type { Interface } from '../../../bank'

/** What the app asks before anybody has signed in. */
export const start: Record<string, Interface> = {
  preLoginParams: () => ({
    Param: {
      securitykey: '0123456789ABCDEFFEDCBA9876543210',
      ESBDateFormat: 'yyyy-MM-dd',
      AppDateFormat: 'dd-MMM-yyyy',
    },
  }),
}
