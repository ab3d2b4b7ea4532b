/** What the page starts from at each visit: nothing of an earlier try or session. */
export const entryState = {
  gMPINNew: '', gClickcount: 0, gShowpass: false, funlogin: false, gmpin: '', lUserId: '', failcountlogin: 0, glLastLoginTs: '', lastLoginDetails: [],
  loginAllowedFlag: '', pLoginCallFlag: false, RegenerateKey: false, LOGINFPTMODE: 'PRELOGIN', forgotPasswordID: 'password', fetchCard: false,
  gInterfaceDynamicChequeLeaves: false, gInterfaceCovidGetOrvixDetails: false, gInterfaceHoldFunds: false, gInterfacefetchNetBalance: false,
  APPTOKENSET: false, isVerify: true, getWifiStatus: true, orvCustDetRep: {},
  custType: '', custFlag: '', gBranch: '',
} satisfies Partial<typeof globalThis>
