/** The names of the frequencies, in the order of their codes, which begin with 1. */
export const frequencies = [
  'Daily',
  'Weekly',
  'Fortnightly',
  'Monthly',
  'Bimonthly',
  'Quarterly',
  'Halfyearly',
  'Yearly',
] as const
/** The list of instructions spells two of them in its own way. */
export const listedFrequencies = frequencies.map((name) =>
  name === 'Bimonthly' ? 'Bi-Monthly' : name === 'Halfyearly' ? 'HalfYearly' : name,
)

export const transferTypes = ['Within Bank', 'Inter Bank'] as const
export const purposes = [
  'Deposit Or Investment',
  'Gifts to relatives Or Friends',
  'Donation',
  'Payment of education fee',
  'Rent',
  'Others',
] as const

export type Term = (typeof frequencies | typeof listedFrequencies | typeof transferTypes | typeof purposes)[number]
/** The literal under which the customer reads one of the bank's words. */
export const literalOf = (term: Term): string => `LIT_SI_${term.replace(/\W/g, '_')}`

/** The fields of the two forms, which the checks point at. */
export const newFields = {
  amount: 'amount',
  frequency: 'paymentmode_opener',
  start: 'payeestartdate',
  end: 'payeeenddate',
  priority: 'priority',
  reason: 'otherreason',
  terms: 'Checkboxterms',
} as const
export const amendId = (field: string): string => `AmendEditStandingInstructionDetails__${field}`
export const amendFields = {
  amount: amendId('amt'),
  frequency: amendId('pmtFreq'),
  priority: amendId('priority'),
  end: amendId('noOfPmt'),
} as const
