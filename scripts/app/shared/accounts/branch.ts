import { askList, readText } from '#core'

/** Empty where the look-up fails. */
export const ifscOfBranch = async (branch: string): Promise<string> =>
  readText((await askList('getIFSCBranch', [branch])).rows[0]?.IFSC_CODE)
