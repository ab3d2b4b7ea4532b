import { getDocument, GlobalWorkerOptions, type PDFPageProxy } from 'pdfjs-dist/legacy/build/pdf.mjs'

GlobalWorkerOptions.workerSrc = new URL('workers/pdf.js', import.meta.url).href

/** Draws a PDF document, a canvas a page: phones and tablets have no viewer that a page could embed. */
export async function drawPages(data: ArrayBuffer): Promise<HTMLCanvasElement[]> {
  const reading = getDocument({ data })
  try {
    const file = await reading.promise
    return await Promise.all(Array.from({ length: file.numPages }, (_page, at) => file.getPage(at + 1).then(draw)))
  } finally {
    await reading.destroy()
  }
}

async function draw(page: PDFPageProxy): Promise<HTMLCanvasElement> {
  const viewport = page.getViewport({ scale: 2 })
  const canvas = Object.assign(document.createElement('canvas'), { width: viewport.width, height: viewport.height })
  canvas.style.width = '100%'
  await page.render({ canvas, viewport }).promise
  // What stands inside a canvas is what a screen reader reads.
  const { items } = await page.getTextContent()
  canvas.textContent = items.map((item) => ('str' in item ? item.str : '')).join(' ')
  return canvas
}
