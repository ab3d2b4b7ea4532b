import { readPdfPage } from '#morvane'
import { type ChallanFile, challanIn, fileFault } from './challan-file'

const getPageText = async (number: number, file: File): Promise<string> =>
  (await readPdfPage(file, number)).map((item) => `${item} `).join('')

/** The challan on the first page of the customer's file, or the message that says why there is none. */
export async function readChallan(file: File | undefined): Promise<ChallanFile | string> {
  if (!file) return 'GST_NO_FILE'
  try {
    return fileFault(file) ?? challanIn(await getPageText(1, file)) ?? 'GST_NO_CHALLAN'
  } catch {
    // The reader could not be fetched, or the file is gone: neither says anything of the challan.
    return 'BA_GENERIC_ERROR'
  }
}
