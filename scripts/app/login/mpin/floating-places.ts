/** Where a floating key goes next. Each key has its own rule, so that they spread over the screen. */
interface Screen {
  readonly width: number
  readonly height: number
  /** Height of what must stay free: the page's heading and its links. */
  readonly taken: number
  readonly scrolled: number
}
export interface Place {
  readonly top: number
  readonly left: number
}
interface Rule {
  /**
   * Random share of the height left out when top is drawn, beyond a fixed 100: a rise of 40 gives
   * 100 to 139.
   */
  readonly rise: number
  readonly span: (screen: Screen, random: () => number) => number
  readonly lower: (top: number) => number
  readonly inward: (left: number, width: number) => number
}

/**
 * Narrower(100, 50) on a width of 320 yields a span of 171 to 220; a large range such as key3's
 * can make it negative.
 */
const narrower =
  (least: number, range: number) =>
  ({ width }: Screen, random: () => number): number =>
    width - Math.floor(least + random() * range)
/**
 * Reaches past the width, so some draws land off the right edge and are left to inward.
 */
const wider =
  (range: number) =>
  ({ width }: Screen, random: () => number): number =>
    width + Math.floor(100 + random() * range)
const by =
  (step: number) =>
  (place: number): number =>
    place + step
const fromRight =
  (distance: number) =>
  (_left: number, width: number): number =>
    width - distance

const rules = {
  key: {
    rise: 40,
    // On a width of 320 with 300 taken, the span is at most 320 - 100 - 300 = -80; a draw of 0.5
    // then gives -40, which inward moves to 10.
    span: (screen, random) => narrower(100, 30)(screen, random) - screen.taken,
    lower: by(50),
    inward: by(50),
  },
  key1: { rise: 45, span: narrower(100, 50), lower: by(-50), inward: by(-100) },
  key2: { rise: 75, span: narrower(100, 100), lower: by(50), inward: fromRight(110) },
  key3: { rise: 80, span: narrower(100, 460), lower: by(50), inward: fromRight(100) },
  key4: { rise: 95, span: narrower(100, 150), lower: by(50), inward: fromRight(100) },
  key5: { rise: 100, span: wider(210), lower: by(50), inward: fromRight(200) },
  key6: { rise: 65, span: wider(180), lower: () => 150, inward: fromRight(170) },
  key7: { rise: 55, span: wider(300), lower: by(-60), inward: fromRight(100) },
  key8: { rise: 86, span: wider(30), lower: by(50), inward: fromRight(100) },
  key0: { rise: 50, span: narrower(200, 420), lower: by(50), inward: fromRight(100) },
} as const satisfies Readonly<Record<string, Rule>>
export type FloatingKey = keyof typeof rules
/**
 * The names double as the CSS classes by which startFloating finds the keys.
 */
export const floatingKeys = Object.keys(rules) as FloatingKey[]

export const keySize = 56
/**
 * On a width of 320, a place of 400 becomes 264.
 */
const within = (place: number, room: number): number => Math.min(Math.max(place, 0), room - keySize)

/** A key that left the screen could not be pressed: whatever the rule says, it stays inside. */
export function nextPlace(key: FloatingKey, screen: Screen, random: () => number = Math.random): Place {
  const { rise, span, lower, inward }: Rule = rules[key]
  const { width, height, taken, scrolled } = screen
  // Negative when taken and the margin exceed the height; within then lifts it to 0.
  const top = Math.floor(random() * (height - taken - Math.floor(100 + random() * rise)))
  const left = Math.floor(random() * span(screen, random))
  // The rule's own correction runs before the clamp, otherwise keys drawn outside would line up
  // along the edge. For key5 on a width of 320, a left of 378 becomes 120.
  return {
    top: within(top > height - Math.abs(scrolled) ? lower(top) : top, height),
    left: within(left < 0 || left > width - 50 ? inward(left, width) : left, width),
  }
}
