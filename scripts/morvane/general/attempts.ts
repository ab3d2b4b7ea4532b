/** A file of the app that takes longer counts as lost: nobody waits for ever before the overlay. */
export const longestFetch = 30_000

/** Answers whether the file has come. */
export type Attempt = () => Promise<boolean>

/** Fetches a script or a style sheet by its element. After a failure, and only then, a call tries anew. */
export function attemptsAt(path: string, elementFor: (address: string) => HTMLElement): Attempt {
  let attempt: Promise<boolean> | undefined
  let failures = 0
  // A browser remembers a module that failed, and joins a request that hangs: each attempt has an address of its own.
  const address = (): string => (failures ? `${path}?again=${failures}` : path)
  const tryNow = async (): Promise<boolean> => {
    const element = elementFor(address())
    if (await arrival(element)) return true
    element.remove()
    attempt = undefined
    failures += 1
    return false
  }
  return () => (attempt ??= tryNow())
}

const arrival = (element: HTMLElement): Promise<boolean> =>
  new Promise((resolve) => {
    element.addEventListener('load', () => resolve(true))
    element.addEventListener('error', () => resolve(false))
    setTimeout(() => resolve(false), longestFetch)
    document.head.append(element)
  })
