/*
 * Keeps the app's files as blobs on the shelf, each under a key built from its path, and gives
 * them back as text, base64, a size or a sheet on the screen. Saving returns the path, and later
 * calls must arrive at that same path to find the file. The same store also stands in front of
 * `fetch`, so a page saved in the folder `screens` is served from there.
 */
import { operation, Refusal, type Order } from '../common/answer'
import { pickFile } from '../common/pick-file'
import { bytesOf, fileOf, saveOnComputer } from '../common/saved-file'
import type { AndroidBridge } from '../contract'
import { button, choose, line, sheet } from './sheet'
import type { Shelf } from './shelf'

/** The phone's files, each under folder and name. */
const pathOf = (folder: unknown, name: unknown): string =>
  `${String(folder ?? '').replace(/\/$/, '')}/${String(name ?? '')}`
/**
 * The prefix keeps a file's entry from meeting others on a shelf, such as the `key` and `secret …`
 * entries of the secrets.
 */
const keyOf = (path: string): string => `file ${path}`
export function files(shelf: Shelf): Partial<AndroidBridge> {
  // Rejects when nothing lies under the path, so the operations that use it need no check of their
  // own.
  const read = async (path: string): Promise<Blob> => {
    const file = await shelf.get<Blob>(keyOf(path))
    if (!file) throw new Refusal({ errorCode: 'MRV-CNT-204', errorMessage: `This phone has no file ${path}` })
    return file
  }
  // A file already under this path is replaced.
  const save = async (path: string, content: BlobPart): Promise<object> => {
    await shelf.set(keyOf(path), fileOf(path, content))
    return { filePath: path }
  }
  // With a `fileName`, the folder is `directory` or else `filePath`; without one, `filePath` is
  // the whole path. So `docs/` with `a.txt` and the single path `docs/a.txt` mean the same file.
  const named = ({ filePath, directory, fileName }: Order): string =>
    fileName ? pathOf(directory ?? filePath, fileName) : String(filePath)

  return {
    saveBase64ToPdf: operation(({ filePath, fileName, extension, base64 }) =>
      save(pathOf(filePath, `${String(fileName)}.${String(extension)}`), bytesOf(String(base64))),
    ),
    fileCreate: operation(({ filePath, fileName, fileContent }) =>
      save(pathOf(filePath, fileName), String(fileContent)),
    ),
    fileContent: operation(async (order) => ({ fileContent: await (await read(named(order))).text() })),
    fileToBase64: operation(async (order) => ({ base64: (await addressOf(await read(named(order)))).split(',')[1] })),
    getfileSize: operation(async (order) => ({ fileSize: (await read(named(order))).size })),
    fileDelete: operation(async (order) => {
      // Deleting a path that holds nothing succeeds as well, whereas reading it is refused.
      await shelf.delete(keyOf(named(order)))
      return {}
    }),
    fileOpen: operation(async (order) => {
      const path = named(order)
      // The app is answered once the sheet is up, not when it is closed.
      await show(path, await read(path))
      return {}
    }),
    browserPlugin: operation(async ({ filter, location }) => {
      const pick = await choose(
        'Files',
        [['Choose a file', true]],
        [line('Files of this computer stand in for the phone’s.')],
      )
      // Closing the sheet leaves `pick` undefined and skips the file dialog; both ways of choosing
      // nothing end in the same refusal.
      const file = pick && (await pickFile(String(filter ?? '')))
      if (!file) throw new Refusal({ errorCode: 'MRV-CNT-205', errorMessage: 'No file was chosen' })
      return save(pathOf(location, file.name), bytesOf(file.address.split(',')[1]!))
    }),
  }
}

const addressOf = (file: Blob): Promise<string> =>
  new Promise((resolve) => {
    const reader = new FileReader()
    reader.addEventListener('load', () => resolve(String(reader.result)))
    reader.readAsDataURL(file)
  })

/** The phone's viewer draws documents and pictures itself; any other file leaves for an app of this computer. */
async function show(path: string, file: Blob): Promise<void> {
  const name = path.split('/').at(-1)!
  const pages =
    file.type === 'application/pdf'
      ? await drawDocument(file)
      : file.type.startsWith('image/')
        ? [await drawImage(file)]
        : undefined
  const save = button(pages ? 'Save on this computer' : `Save ${name} on this computer`, () =>
    saveOnComputer(name, file),
  )
  sheet(name, [save, ...(pages ?? [])], () => {})
}

const drawImage = async (file: Blob): Promise<HTMLElement> =>
  Object.assign(new Image(), { src: await addressOf(file), alt: '' })

/** The phone borrows the site's kit for drawing documents. It is heavy, and comes with the first one. */
const viewer = '../scripts/ui/pdf-pages.js'
/**
 * The module is imported through a variable, so the compiler does not know its type; this states
 * the part used here.
 */
interface Viewer {
  readonly drawPages: (data: ArrayBuffer) => Promise<HTMLElement[]>
}
const drawDocument = async (file: Blob): Promise<HTMLElement[]> =>
  ((await import(viewer)) as Viewer).drawPages(await file.arrayBuffer())

/** Pages that came over the air are found before those the app was delivered with. */
export function serveSavedPages(shelf: Shelf): void {
  // Taken before the replacement below, which would otherwise call itself without end.
  const deliver = globalThis.fetch.bind(globalThis)
  globalThis.fetch = async (address, options) => {
    // Only a bare page name is looked up: `home.html` is sought as `screens/home.html`, while
    // `a/home.html`, `home.html?x=1` or a `Request` object goes straight on to the original
    // `fetch`.
    const page =
      typeof address === 'string' && /^[\w.-]+\.html$/.test(address)
        ? await shelf.get<Blob>(keyOf(pathOf('screens', address)))
        : undefined
    return page ? new Response(page) : deliver(address, options)
  }
}
