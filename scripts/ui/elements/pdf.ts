/** The pages of a PDF document, ready to be put into the page. The kit that draws them comes with the first one. */
export async function drawPdf(base64: string): Promise<HTMLElement[]> {
  const { drawPages } = await import('../later/pdf-pages')
  return drawPages(Uint8Array.from(atob(base64), (sign) => sign.charCodeAt(0)).buffer)
}

/** The pieces of text on a page, from 1. None for a document that is damaged or locked. */
export async function readPdfPage(file: Blob, number: number): Promise<string[]> {
  const { wordsOfPage } = await import('../later/pdf-pages')
  return wordsOfPage(await file.arrayBuffer(), number)
}
