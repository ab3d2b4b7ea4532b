/** What the landing knows beyond one visit; what stands there already stays. */
const initial = {
  launchflag: true,
  lastLogin: '',
  bannerCount: 0,
  holdFundsRecheckCount: 0,
  rURL: '',
  mergedAccounts: [],
  selectedUserDataforItPortal: undefined,
} satisfies Partial<typeof globalThis>

for (const [name, value] of Object.entries(initial))
  if (!(name in globalThis)) Object.assign(globalThis, { [name]: value })
