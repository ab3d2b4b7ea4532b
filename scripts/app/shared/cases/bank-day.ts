import { askList } from '#core'

/** The bank's own time, by which the days between two requests are counted. Nothing where it does not tell. */
export async function askBankDay(): Promise<string | undefined> {
  const day = (await askList('GetDate')).rows.at(-1)?.SYSDATE
  return day ? (sysdate = day) : undefined
}
