type NamesakeRecord = Readonly<Record<'custName' | 'nomineeName' | 'UCIC' | 'accountLeadId', string>> & {
  readonly channelName: 'MB' | 'IB'
}

const plain = (name: string): string => name.trim().toLowerCase()

/** Whether the nominee bears the name of the account or of its holder: the bank is told so. */
export const isNamesake = (name: string, account: string, holder = gCustomerContext.name): boolean =>
  name.trim() !== '' && [holder, morvane.app.getAccountTitle(account)].map(plain).includes(plain(name))

export const namesakeRecord = (nomineeName = ''): NamesakeRecord => ({
  custName: gCustomerContext.name,
  nomineeName,
  UCIC: gCustomerContext.customerno,
  accountLeadId: '',
  channelName: lmobile ? 'MB' : 'IB',
})
