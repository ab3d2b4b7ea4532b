import { caseKinds } from '../model/cases'

caseKinds({
  'Unblock Your Account': {
    codes: '1:305:901',
    oneFor: 'account',
    fields: ['acctId'],
    describe: () => 'Choice: Unblock Account',
    refusal: (_asked, _customer, account) => account?.status !== '3' && 'This account is not blocked.',
  },
})
