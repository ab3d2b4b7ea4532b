/**
 * Decides what a name means. The framework and the bank's core define names once, at start-up; screens define
 * theirs at every visit. A screen's version of a core name counts only while a page that lists its script is on
 * display. Among the screens' own names the latest definition holds.
 */
type Slots = Record<string, unknown>
interface Display {
  readonly root: Element
  readonly units: readonly string[]
}

const coreNames = new Map<Slots, ReadonlySet<string>>()
const definitions = new Map<string, Map<Slots, Slots>>()
let displays: Display[] = []
let running: string | undefined

/** Fixes which names are the core's. Called when start-up ends; later calls change nothing. */
export function sealCoreNames(owners: readonly object[]): void {
  if (coreNames.size) return
  for (const owner of owners) coreNames.set(owner as Slots, new Set(Object.keys(owner)))
}

/** Runs a page script: what it defines meanwhile belongs to it, in place of what it defined at its last visit. */
export function runUnit(unit: string, script: () => void): void {
  const outer = running
  running = unit
  definitions.set(unit, new Map())
  try {
    script()
  } finally {
    running = outer
  }
}

/** A page or sub-screen comes on display with its scripts; whatever stood in the same place has left. */
export function display(root: Element, units: readonly string[], replaced: Element): void {
  displays = displays.filter((shown) => shown.root.isConnected && !replaced.contains(shown.root))
  displays.push({ root, units })
}

export function define(owner: object, operations: object): void {
  const unit = running
  if (!unit) throw new Error('Only a page script that is being run can define operations')
  for (const [name, operation] of Object.entries(operations)) {
    if (coreNames.get(owner as Slots)?.has(name)) {
      makeReplaceable(owner as Slots, name)
      const own = definitions.get(unit)!
      own.set(owner as Slots, { ...own.get(owner as Slots), [name]: operation })
    } else {
      ;(owner as Slots)[name] = operation
    }
  }
}

const replaceable = new Map<Slots, Set<string>>()
function makeReplaceable(owner: Slots, name: string): void {
  const done = replaceable.get(owner) ?? new Set()
  if (done.has(name)) return
  replaceable.set(owner, done.add(name))
  let core = owner[name]
  Object.defineProperty(owner, name, {
    configurable: true,
    enumerable: true,
    get: () => onDisplay(owner, name) ?? core,
    set: (operation: unknown) => {
      core = operation
    },
  })
}

function onDisplay(owner: Slots, name: string): unknown {
  for (const { root, units } of [...displays].reverse()) {
    if (!root.isConnected) continue
    for (const unit of [...units].reverse()) {
      const operation = definitions.get(unit)?.get(owner)?.[name]
      if (operation) return operation
    }
  }
  return undefined
}
