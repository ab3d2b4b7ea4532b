/*
 * Gives the tests of requests with papers their common steps: attaching or photographing a paper,
 * and reading back what was uploaded. attach gives most small files their own name as content and
 * uploads decodes it, so a test can expect 'front.pdf' as the content.
 */
import type { Page } from 'playwright-core'
import { atBank, sent } from '../app'
import { user } from '../requests/requests'
import { dot, pick } from '../steps'

/** The steps that journeys of requests with papers have in common. */
export const deposit = '30300300025506'
/** Every one of them is filed with its papers. */
export const filed = {
  carriedBy: 'AssistedDocumentUpload',
  timesDone: async (): Promise<number> => (await atBank(user)).cases.length,
}

/**
 * Resolves when the input has its files, not when they are listed, so callers wait for the row or
 * the error. The media type is PDF whatever the name says.
 */
export const attach = (
  page: Page,
  names: readonly string[],
  { kilobytes = 0, input = 'uploadIDProof' } = {},
): Promise<void> =>
  page.setInputFiles(
    `#${input}`,
    names.map((name) => ({
      name,
      mimeType: 'application/pdf',
      buffer: kilobytes ? Buffer.alloc(kilobytes * 1024) : /jpg$/i.test(name) ? dot : Buffer.from(name),
    })),
  )

export const listed = (page: Page, list = 'AddedDocList'): Promise<string[]> =>
  page.locator(`[id^="${list}__DocName_"]:visible`).allInnerTexts()

/**
 * Waits for row 0, so it expects a list that starts empty.
 */
export async function prove(page: Page, type = 'Passport'): Promise<void> {
  await pick(page, 'BCC_IDProof_opener', type)
  await attach(page, ['front.pdf'])
  await page.locator('#AddedDocList__DocName_0:visible').waitFor()
}

export async function photograph(page: Page, row: number): Promise<void> {
  await page.getByRole('button', { name: 'Take a photo' }).click()
  await page.getByRole('button', { name: 'Take the picture' }).click()
  await page.locator(`#AddedDocList__DocName_${row}:visible`).waitFor()
}

/** In the order of their fields; a document's name without its time, its content as text. */
export const uploads = async (): Promise<string[]> =>
  (await sent('AssistedDocumentUpload')).map(({ body }) =>
    JSON.stringify(body.docJSON, (name, value: string) => {
      // 'front.pdf' has exactly nine characters.
      if (name === 'bsPyld') return Buffer.from(value, 'base64').toString().slice(0, 9).trim()
      // The look-ahead spares an account number of 14 digits, which is followed by the time and
      // not by an ending such as _0.pdf.
      return name === 'docNm' ? value.replace(/_\d{14}(?=_\d\.)/, '_time') : value
    }),
  )

export const paper = (
  docSbCtgry: string,
  docNm: string,
  bsPyld: string,
  docCmnts: string,
  docTp = 'ID PROOF',
): object => ({
  docTp,
  docSbCtgry,
  docNm,
  bsPyld,
  docCmnts,
})
