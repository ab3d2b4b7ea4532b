/** What a mandate holder must be allowed. */
export const gstService = (name: 'Transfers' | 'Challan_Upload' | 'Reports'): readonly [string, string] => [
  'GST_PAYMENTS',
  `GST_PAYMENTS-${name}`,
]
