/*
 * Builds the line pictures that the other screen fragments place beside their words or inside
 * their buttons. Three small helpers turn coordinates into SVG shape strings, and a table joins
 * those strings into one drawing per name while the module loads. A call to `icon` looks up the
 * name, sets the drawing inside an `svg` element of 24 by 24 units and wraps the result in a new
 * `Markup`. The list of permitted names comes from the table itself, so a drawing and its name
 * cannot drift apart.
 */
import { Markup } from '#page'

/** One set, drawn on 24 px with a 1.75 px line. Each entry is the inside of its picture. */
const line = (...paths: string[]): string => paths.map((path) => `<path d="${path}"/>`).join('')
/**
 * The centre and radius are in units of the 24-unit square, and the stroke adds half its width
 * outside the radius. For example, `circle(12, 12, 8.5)` runs from 3.5 to 20.5 both ways, which
 * leaves room for the line before the edge.
 */
const circle = (x: number, y: number, radius: number): string => `<circle cx="${x}" cy="${y}" r="${radius}"/>`
/**
 * `x` and `y` are the top left corner, not the centre as in `circle`. So `box(4, 3.5, 16, 17)`
 * reaches from 4 to 20 across and from 3.5 to 20.5 down. Only `rx` is written, because SVG takes
 * the same value for `ry` when that is absent.
 */
const box = (x: number, y: number, width: number, height: number, corner = 2): string =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${corner}"/>`

/**
 * The helpers are `const` functions that run while this object is built, so they have to stay
 * above it. Each argument of `line` becomes a path of its own, and that matters for strings
 * starting with a small `m`: at the start of a path it counts as absolute, later on as relative to
 * the last point. In `recharge` the second string starts at 12.5, 9.5; joined to the first, which
 * ends at 13.5, 6, it would start at 26, 15.5, outside the picture. Shapes joined with `+` are
 * painted in that order.
 */
const drawings = {
  home: line('M4 11.2 12 4.5l8 6.7', 'M6 9.8V19h12V9.8', 'M10 19v-5h4v5'),
  menu: line('M4 7h16M4 12h16M4 17h10'),
  transfer: line('M4 8.5h14.5M15 5l3.5 3.5L15 12', 'M20 15.5H5.5M9 12l-3.5 3.5L9 19'),
  payments: box(4, 3.5, 16, 17) + line('M8 8h8M8 12h8M8 16h4'),
  recharge: box(7, 3, 10, 18) + line('M10.5 6h3', 'm12.5 9.5-2 3h3l-2 3'),
  card: box(3, 5.5, 18, 13) + line('M3 10h18M7 14.5h4'),
  deposit: line('M5 20h14M6 20v-8M18 20v-8', 'M12 3v9M8.5 8.5 12 12l3.5-3.5', 'M9 16h6'),
  loan:
    circle(12, 7.5, 4) +
    line(
      'M12 5.8v3.4',
      'M3.5 14.5h3.2c1 0 1.8.4 2.5 1l1 .9h3.3a1.6 1.6 0 0 1 0 3.2H9.8',
      'm14.8 17.4 3.6-2.2a1.5 1.5 0 0 1 1.7 2.5l-4.4 3.1H8.2l-4.7-1.2',
    ),
  account: line('M4 9.5 12 4l8 5.5H4ZM6 9.5V17M10 9.5V17M14 9.5V17M18 9.5V17M4 20h16M5 17h14'),
  statement: line('M6 3.5h8.5L19 8v12.5H6z', 'M14 3.5V8.5h5M9 12.5h7M9 16h5'),
  investment: line('M4 4v16h16', 'm7.5 15 4-4.5 3 2.5L20 7', 'M16 7h4v4'),
  insurance: line('M12 3.5 19 6v5.5c0 4.3-2.9 7.4-7 9-4.1-1.6-7-4.7-7-9V6z', 'M12 8.5v6M9 11.5h6'),
  cheque: box(3, 6, 18, 12) + line('M6.5 10h6M6.5 14h3', 'M13 14.5c1-1.6 1.8-1.6 2.2 0 .5 1 1.3.6 2.3-.7'),
  tax: circle(8, 8, 2) + circle(16, 16, 2) + line('M17 7 7 17'),
  service: line(
    'M5 13v-1a7 7 0 0 1 14 0v1',
    'M5 13h2.5v5H6a1 1 0 0 1-1-1zM19 13h-2.5v5',
    'M19 13v4.5a2.5 2.5 0 0 1-2.5 2.5H13',
  ),
  electricity: line('M13.5 3.5 5.5 13.5h6l-1 7 8-10h-6z'),
  water: line('M12 3.5c4 4.6 6 8 6 11a6 6 0 0 1-12 0c0-3 2-6.4 6-11Z'),
  flame: line('M12 3.5c.5 4 6 6 6 11a6 6 0 0 1-12 0c0-2 1-3.5 2.2-4.8.5 1.2 1 1.8 1.8 2.3-.3-3.3.3-6 2-8.5Z'),
  heart: line('M12 19.5C6.5 16 4 12.8 4 9.5a4.2 4.2 0 0 1 8-1.8 4.2 4.2 0 0 1 8 1.8c0 3.3-2.5 6.5-8 10Z'),
  television: box(3, 7.5, 18, 12) + line('m8.5 3.5 3.5 4 3.5-4'),
  offers: line('M4 4.5h7.5L20 13l-7 7-8.5-8.5z') + circle(8.2, 8.7, 1.2),
  bell: line(
    'M6 16.5h12c-1.2-1.4-1.5-2.8-1.5-6a4.5 4.5 0 0 0-9 0c0 3.2-.3 4.6-1.5 6Z',
    'M10.3 19.5c.8 1 2.6 1 3.4 0M12 6V4',
  ),
  search: circle(10.5, 10.5, 6) + line('m15 15 5 5'),
  back: line('M20 12H5M11 5.5 4.5 12l6.5 6.5'),
  forward: line('m9 5.5 6.5 6.5L9 18.5'),
  down: line('m5.5 9 6.5 6.5L18.5 9'),
  close: line('m6 6 12 12M18 6 6 18'),
  eye:
    line('M2.5 12c2.4-4.2 5.6-6.3 9.5-6.3s7.1 2.1 9.5 6.3c-2.4 4.2-5.6 6.3-9.5 6.3S4.9 16.2 2.5 12Z') +
    circle(12, 12, 2.8),
  'eye-off': line(
    'M9.5 6c.8-.2 1.6-.3 2.5-.3 3.9 0 7.1 2.1 9.5 6.3a15 15 0 0 1-2.6 3.4M6.2 7.6A14 14 0 0 0 2.5 12c2.4 4.2 5.6 6.3 9.5 6.3 1.7 0 3.3-.4 4.7-1.2M4 4l16 16',
  ),
  copy: box(8.5, 8.5, 11.5, 11.5) + line('M15.5 8.5V6a2 2 0 0 0-2-2H6a2 2 0 0 0-2 2v7.5a2 2 0 0 0 2 2h2.5'),
  share:
    circle(17.5, 5.5, 2.5) +
    circle(6.5, 12, 2.5) +
    circle(17.5, 18.5, 2.5) +
    line('m8.7 10.7 6.6-3.9M8.7 13.3l6.6 3.9'),
  download: line('M12 4v11M7 10.5l5 5 5-5M4.5 20h15'),
  upload: line('M12 16V5M7 9.5l5-5 5 5M4.5 20h15'),
  call: line(
    'M5 4h4l1.7 4.7-2.2 1.6a12 12 0 0 0 5.2 5.2l1.6-2.2L20 15v4a1.5 1.5 0 0 1-1.6 1.5C10.6 20 4 13.4 3.5 5.6A1.5 1.5 0 0 1 5 4Z',
  ),
  mail: box(3, 5.5, 18, 13) + line('m4 7.5 8 6 8-6'),
  message: line('M4 5h16v11.5h-8.5L7 20v-3.5H4z', 'M8 9.5h8M8 12.5h5'),
  location: line('M12 21c4.3-4.6 6.5-8.2 6.5-11a6.5 6.5 0 0 0-13 0c0 2.8 2.2 6.4 6.5 11Z') + circle(12, 10, 2.3),
  fingerprint: line(
    'M5.5 8.5a7.5 7.5 0 0 1 13 0M4.5 13c0-.9.1-1.7.3-2.5M19.5 12c.2 1.8 0 3.6-.4 5.3',
    'M7.5 17.5c.6-1.7.8-3.3.8-5a3.7 3.7 0 0 1 7.4 0c0 2.7-.4 5.2-1.3 7.5',
    'M12 12.5c0 2.9-.5 5.5-1.7 8',
  ),
  face: line(
    'M4 8.5V6a2 2 0 0 1 2-2h2.5M15.5 4H18a2 2 0 0 1 2 2v2.5M20 15.5V18a2 2 0 0 1-2 2h-2.5M8.5 20H6a2 2 0 0 1-2-2v-2.5',
    'M9 9.5v1.2M15 9.5v1.2M12 9.5v3.5M9 15.5c1.7 1.3 4.3 1.3 6 0',
  ),
  lock: box(5, 10.5, 14, 10) + line('M8 10.5V8a4 4 0 0 1 8 0v2.5M12 14.5v2'),
  unlock: box(5, 10.5, 14, 10) + line('M8 10.5V8a4 4 0 0 1 7.7-1.5M12 14.5v2'),
  check: line('m5 12.5 4.7 4.7L19 7.5'),
  done: circle(12, 12, 8.5) + line('m8 12.3 2.8 2.8L16 9.5'),
  warning: line('M12 4 21 19.5H3zM12 10v4.5M12 17v.1'),
  info: circle(12, 12, 8.5) + line('M12 11.5V16M12 8v.1'),
  refused: circle(12, 12, 8.5) + line('m9 9 6 6M15 9l-6 6'),
  pending: circle(12, 12, 8.5) + line('M12 7.5V12l3 2'),
  calendar: box(4, 5.5, 16, 15) + line('M4 10h16M8 3.5v4M16 3.5v4'),
  plus: line('M12 5v14M5 12h14'),
  edit: line('M4.5 19.5 5.5 15 16 4.5l3.5 3.5L9 18.5zM13.5 7l3.5 3.5'),
  remove: line('M4.5 7h15M9.5 7V4.5h5V7M6.5 7l1 13h9l1-13M10.5 11v5M13.5 11v5'),
  settings:
    circle(12, 12, 3) +
    line('M12 3.5v3M12 17.5v3M3.5 12h3M17.5 12h3M6 6l2.1 2.1M15.9 15.9 18 18M18 6l-2.1 2.1M8.1 15.9 6 18'),
  person: circle(12, 8, 4) + line('M4.5 20.5c.8-4 3.5-6 7.5-6s6.7 2 7.5 6'),
  people:
    circle(9, 8.5, 3.5) +
    line('M2.5 19.5c.6-3.6 2.9-5.5 6.5-5.5s5.9 1.9 6.5 5.5M15 5.3a3.5 3.5 0 0 1 0 6.4M17.5 14.5c2.2.7 3.5 2.4 4 5'),
  star: line('m12 4 2.5 5.2 5.7.8-4.1 4 1 5.7-5.1-2.7-5.1 2.7 1-5.7-4.1-4 5.7-.8z'),
  help: circle(12, 12, 8.5) + line('M9.7 9.5a2.4 2.4 0 1 1 3.5 2.2c-.8.4-1.2.9-1.2 1.8M12 16.3v.1'),
  logout: line('M13.5 4H6v16h7.5M10 12h10.5M17 8.5l3.5 3.5-3.5 3.5'),
  language: line(
    'M3.5 6h9M8 4v2M10.5 6c-.7 3.5-3 6.3-6.5 8M5.5 9c1 2 2.6 3.6 5 4.7',
    'm11.5 20 4.3-10 4.2 10M13 16.7h5.6',
  ),
  camera: box(3, 7, 18, 13) + circle(12, 13.5, 3.5) + line('m8.5 7 1.2-2.5h4.6L15.5 7'),
  filter: line('M4 6.5h16M7 12h10M10 17.5h4'),
  refresh: line('M19.5 12a7.5 7.5 0 1 1-2.2-5.3L19.5 9M19.5 4.5V9H15'),
  backspace: line('M8.5 6H20v12H8.5L3.5 12zM11.5 9.5l5 5M16.5 9.5l-5 5'),
  more: circle(12, 5.5, 0.8) + circle(12, 12, 0.8) + circle(12, 18.5, 0.8),
  grid:
    box(4, 4, 6.5, 6.5, 1.5) +
    box(13.5, 4, 6.5, 6.5, 1.5) +
    box(4, 13.5, 6.5, 6.5, 1.5) +
    box(13.5, 13.5, 6.5, 6.5, 1.5),
} as const
/**
 * A new entry in `drawings` widens this type at once, and removing one makes the places that still
 * name it fail to compile. Tables that map to icon names need `as const`, like `pictures` for the
 * notices; otherwise their values widen to `string` and `icon` does not accept them.
 */
export type IconName = keyof typeof drawings
/**
 * `Object.keys` is typed as `string[]`, hence the cast; it holds because the table is a plain
 * literal with no other keys. The names come in the order they are written there, from `home` to
 * `grid`.
 */
export const iconNames = Object.keys(drawings) as IconName[]

/**
 * A picture beside words: readers skip it. A control that shows an icon alone needs a name of its own (`IconButton`).
 */
export const icon = (name: IconName, size?: 'small'): Markup =>
  new Markup(
    `<svg class="icon${size ? ` ${size}` : ''}" viewBox="0 0 24 24" aria-hidden="true">${drawings[name]}</svg>`,
  )
