import { type AccountRecord, payingAccounts } from '#core'

const isOwn = ({ custRltnsp }: AccountRecord): boolean => custRltnsp === 'SOW'

/** Those that the customer holds alone first, and savings before current accounts. */
export const gstAccounts = (): AccountRecord[] =>
  payingAccounts().toSorted((one, other) => Number(isOwn(other)) - Number(isOwn(one)))

/** What a mandate holder must be allowed. */
export const gstService = (name: 'Transfers' | 'Challan_Upload' | 'Reports'): readonly [string, string] => [
  'GST_PAYMENTS',
  `GST_PAYMENTS-${name}`,
]
