/** What the bank records of a transfer, in its order. */
export const auditedFields = [
  'customerid',
  'draccno',
  'txnamount',
  'txntype',
  'appid',
  'cracc',
  'txnstatus',
  'txnrefno',
  'benefid',
  'customf1',
  'customf2',
  'customf3',
] as const
export type TransferAudit = Readonly<Record<(typeof auditedFields)[number], string>>
