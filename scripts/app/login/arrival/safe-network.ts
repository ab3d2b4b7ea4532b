/** A network is safe with WPA, unless it also takes the old WEP. */
export const isSafeNetwork = (status: string): boolean => !status.includes('WEP') && status.includes('WPA')
