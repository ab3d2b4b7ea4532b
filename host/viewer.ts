/*
 * Turns the bytes of a PDF into one canvas per page, in page order; if one page fails, the whole
 * call fails.
 */
import { getDocument, GlobalWorkerOptions } from 'pdfjs-dist'

/** Draws a PDF document for the phone's viewer, a canvas a page. */
GlobalWorkerOptions.workerSrc = new URL('workers/pdf.js', import.meta.url).href

export async function drawPages(data: ArrayBuffer): Promise<HTMLCanvasElement[]> {
  const file = await getDocument({ data }).promise
  return Promise.all(
    Array.from({ length: file.numPages }, async (_page, at) => {
      // PDF pages count from 1 and the array from 0, so index 0 asks for page 1.
      const page = await file.getPage(at + 1)
      const viewport = page.getViewport({ scale: 2 })
      const canvas = Object.assign(document.createElement('canvas'), { width: viewport.width, height: viewport.height })
      // At scale 2 a page 612 points wide has 1224 pixels, which this fits to the parent's width.
      canvas.style.width = '100%'
      await page.render({ canvas, viewport }).promise
      return canvas
    }),
  )
}
