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

const coreNames = new Map<Slots, Set<string>>()
const definitions = new Map<string, Map<Slots, Slots>>()
/** The latest first, as are the scripts of each: the first definition that is found holds. */
let displays: Display[] = []
let running: string | undefined

/** Fixes which names are the core's. Called when start-up ends; later calls change nothing. */
export function sealCoreNames(owners: readonly object[]): void {
  if (coreNames.size) return
  for (const owner of owners) coreNames.set(owner as Slots, new Set(Object.keys(owner)))
}

/** The rest of the core has come: its names are the core's, too, also one that a screen has defined before it. */
export function extendCoreNames(): void {
  for (const [owner, names] of coreNames) {
    for (const name of Object.keys(owner).filter((name) => !names.has(name))) {
      const ofScreens = [...definitions.values()].flatMap((own) => own.get(owner)?.[name] ?? [])
      if (ofScreens.some((operation) => operation === owner[name])) continue
      names.add(name)
      if (ofScreens.length) makeReplaceable(owner, name)
    }
  }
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
  const staying = displays.filter((shown) => shown.root.isConnected && !replaced.contains(shown.root))
  displays = [{ root, units: [...units].reverse() }, ...staying]
}

export function define(owner: object, operations: object): void {
  const own = running && definitions.get(running)
  if (!own) throw new Error('Only a page script that is being run can define operations')
  const slots = owner as Slots
  own.set(slots, Object.assign(own.get(slots) ?? {}, operations))
  for (const [name, operation] of Object.entries(operations)) {
    if (coreNames.get(slots)?.has(name)) makeReplaceable(slots, name)
    else slots[name] = operation
  }
}

function makeReplaceable(owner: Slots, name: string): void {
  if (Object.getOwnPropertyDescriptor(owner, name)?.get) return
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
  for (const { root, units } of displays) {
    if (!root.isConnected) continue
    for (const unit of units) {
      const operation = definitions.get(unit)?.get(owner)?.[name]
      if (operation) return operation
    }
  }
  return undefined
}
