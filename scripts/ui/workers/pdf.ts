import 'pdfjs-dist/legacy/build/pdf.worker.mjs'

const { pdfjsWorker } = globalThis as unknown as { readonly pdfjsWorker: { readonly WorkerMessageHandler: unknown } }
/** @public For Firefox before 114, which starts no such worker: the page imports this file and reads by itself. */
export const { WorkerMessageHandler } = pdfjsWorker
