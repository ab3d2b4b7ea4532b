import {
  getDocument,
  GlobalWorkerOptions,
  type PDFDocumentLoadingTask,
  type PDFPageProxy,
} from 'pdfjs-dist/legacy/build/pdf.mjs'
import { answeredInTime } from '../../morvane/general/within'

GlobalWorkerOptions.workerSrc = new URL('workers/pdf.js', import.meta.url).href

/** No document gets to run anything: its scripts have no interpreter here, and its fonts are not compiled. */
const open = (data: ArrayBuffer): PDFDocumentLoadingTask => getDocument({ data, isEvalSupported: false })

/** A document from outside may be made never to end. */
const patience = 20_000

/** The words of one page in reading order, without the gaps between them. None where it cannot be read. */
export async function wordsOfPage(data: ArrayBuffer, number: number): Promise<string[]> {
  const reading = open(data)
  const words = reading.promise
    .then((file) => file.getPage(number))
    .then((page) => page.getTextContent())
    .then(({ items }) => items.flatMap((item) => ('str' in item && item.str.trim()) || []))
    .catch(() => [])
  try {
    return await answeredInTime(words, [], patience)
  } finally {
    void reading.destroy()
  }
}

/** Draws a PDF document, a canvas a page: phones and tablets have no viewer that a page could embed. */
export async function drawPages(data: ArrayBuffer): Promise<HTMLCanvasElement[]> {
  const reading = open(data)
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
