import { tellNotFetched } from '#morvane'

type Operation = (...values: unknown[]) => unknown

/**
 * Names that answer from the start, while their bodies lie in a file that the first call fetches. They serve the screen
 * on display: a call whose screen has left by then is dropped. Hands back a look at the last call that still waits.
 */
export function provideAtFirstUse<Name extends string>(
  namespace: Record<NoInfer<Name>, unknown>,
  fetchBodies: () => Promise<Record<NoInfer<Name>, unknown>>,
  names: readonly Name[],
): () => Promise<unknown> | undefined {
  let waiting: Promise<unknown> | undefined
  /** One for all calls that wait, so that they run in the order in which they were made. */
  let coming: Promise<Record<Name, unknown> | undefined> | undefined
  const standIns = new Map<Name, Operation>(names.map((name) => [name, (...values) => (waiting = call(name, values))]))
  for (const [name, standIn] of standIns) namespace[name] = standIn
  return () => waiting

  async function call(name: Name, values: unknown[]): Promise<unknown> {
    const visit = loader.launchid
    coming ??= fetchBodies().catch(() => void tellNotFetched())
    const bodies = await coming
    waiting = coming = undefined
    if (!bodies) return undefined
    // What an app has put in a name's place meanwhile stays there.
    for (const [other, standIn] of standIns) if (namespace[other] === standIn) namespace[other] = bodies[other]
    return visit === loader.launchid ? (bodies[name] as Operation)(...values) : undefined
  }
}
