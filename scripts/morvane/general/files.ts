import { longestFetch } from './attempts'
import { appPath } from './paths'
import { within } from './within'
import type { LoadRequest } from './contract'

/** Texts that were read or fetched ahead: reading them again costs no request and blocks nothing. */
const held = new Map<string, string>()
const arriving = new Map<string, Promise<string | undefined>>()
const missingMarks = ['Resource does not exist', 'The requested resource is not available']
const isMissing = (text: string): boolean => missingMarks.some((mark) => text.includes(mark))

/** Fetches a file in the background, for a later `getFile`. Answers its text, or undefined when it cannot be read. */
export async function fetchFile(path: string): Promise<string | undefined> {
  const address = appPath(path)
  const known = held.get(address) ?? arriving.get(address)
  if (known !== undefined) return known
  const arrival = textAt(address)
  arriving.set(address, arrival)
  const text = await arrival
  // What was forgotten meanwhile is read anew.
  if (arriving.get(address) !== arrival) return text
  arriving.delete(address)
  if (text !== undefined) held.set(address, text)
  return text
}

/** Fetches a file and keeps nothing. */
export async function textAt(address: string): Promise<string | undefined> {
  try {
    const answer = await fetch(address, { signal: within(longestFetch) })
    const text = await answer.text()
    return answer.ok && !isMissing(text) ? text : undefined
  } catch {
    return undefined
  }
}

export function forgetFiles(): void {
  held.clear()
  arriving.clear()
}

export function getFile(path: string): string | false {
  const address = appPath(path)
  const known = held.get(address)
  if (known !== undefined) return known
  const request = new XMLHttpRequest()
  try {
    request.open('GET', address, false)
    request.send()
  } catch {
    return false
  }
  const text = request.responseText
  if (![0, 200, 1100].includes(request.status) || isMissing(text)) return false
  held.set(address, text)
  return text
}

export function loadFile(
  { id, path, async }: LoadRequest,
  success: (id: string, text: string) => unknown,
  failure: () => unknown,
): unknown {
  const quiet = morvane.plugin.retrieve('PLUGIN.OS') === 'iOS'
  if (async) {
    void fetchFile(path).then((text) => {
      if (quiet) return
      if (text === undefined) failure()
      else success(id, text)
    })
    return undefined
  }
  const text = getFile(path)
  if (!quiet) {
    if (text === false) failure()
    else success(id, text)
  }
  return text === false ? undefined : content(id, text)
}

/** The layout mapping is a whole file; the other project files hold their content under their own name. */
export function content(id: string, text: string): unknown {
  try {
    const file = JSON.parse(text) as Record<string, unknown>
    return id === 'los' ? file : file[id]
  } catch {
    return undefined
  }
}
