/** The bank's letter paper: a heading, facts in two columns, a table, remarks below; as many pages as they need. */
export interface Letter {
  readonly title: string
  readonly facts?: readonly (readonly [name: string, value: string])[]
  readonly table?: Table
  readonly text?: readonly string[]
}
interface Table {
  /** Widths in points. Figures are set flush right. */
  readonly columns: readonly { readonly heading: string; readonly width: number; readonly figures?: boolean }[]
  readonly rows: readonly (readonly string[])[]
}

/**
 * In points, with y counted upwards from the bottom edge, so drawing moves down by lowering y. The
 * rows and paragraphs stay above `foot`, which keeps them clear of the footer at 40.
 */
const page = { width: 595, height: 842, margin: 56, foot: 72 }
const petrol = '0.043 0.31 0.361 rg'
const ink = '0.078 0.149 0.169 rg'
const soft = '0.294 0.376 0.404 rg'

/** The fonts that every reader has know Latin letters alone. */
const written = (text: string): string =>
  text
    .replaceAll('₹', 'Rs. ')
    .replace(/[^\x20-\x7e]/g, '?')
    .replace(/[\\()]/g, '\\$&')
const put = (x: number, y: number, text: string, size: number, font = 'F1', colour = ink): string =>
  `BT ${colour} /${font} ${size} Tf ${x} ${y} Td (${written(text)}) Tj ET`

const longestLine = 88
/**
 * A line holds 88 characters at most, the joining space included. A longer word is not cut and
 * runs on.
 */
function wrapped(text: string): string[] {
  const lines = ['']
  for (const word of text.split(' ')) {
    if (lines.at(-1)!.length + word.length >= longestLine) lines.push('')
    lines.push(`${lines.pop()!} ${word}`.trim())
  }
  return lines
}

const rule = (y: number): string => `0.85 0.89 0.89 RG 0.5 w ${page.margin} ${y} m ${page.width - page.margin} ${y} l S`

/** Exact for figures, near enough for their headings. */
const widthOf = (text: string, size: number): number =>
  size * 0.278 * (text.length + text.replace(/[.,ilt]/g, '').length)

/**
 * Plain text is cut to the column, at about 4.9 points a character: a width of 98 keeps 20.
 * Figures are never cut, since a shortened amount would read as another one; they end at the
 * column's right edge instead.
 */
function tableRow(y: number, { columns }: Table, cells: readonly string[], font: string): string[] {
  const size = 8
  let x = page.margin
  return columns.map(({ width, figures }, at) => {
    const text = (cells[at] ?? '').slice(0, figures ? undefined : Math.floor(width / 4.9))
    x += width
    return put(figures ? Math.round((x - widthOf(text, size)) * 10) / 10 : x - width, y, text, size, font)
  })
}

/** What is drawn on each page. */
function pagesOf({ title, facts = [], table, text = [] }: Letter): string[][] {
  const pages: string[][] = []
  let y = 0
  // Opens a new page unless `height` still fits above the foot. It only checks and does not move
  // y, so ask for room before drawing.
  const room = (height: number): void => {
    if (pages.length && y - height >= page.foot) return
    pages.push([
      `${petrol} 0 ${page.height - 64} ${page.width} 64 re f`,
      put(page.margin, page.height - 41, 'halvern', 20, 'F2', '1 g'),
      put(page.margin, 40, "Made by the bank's computer; valid without a signature.", 8, 'F1', soft),
      put(page.width - page.margin - 32, 40, `Page ${pages.length + 1}`, 8, 'F1', soft),
    ])
    y = page.height - 112
  }
  // The arguments are worked out before y drops, so a caller draws at the current y and the next
  // line lands below.
  const line = (height: number, ...drawn: string[]): void => void (pages.at(-1)!.push(...drawn), (y -= height))

  room(0)
  line(36, put(page.margin, y, title, 18, 'F2'))
  for (const [name, value] of facts) {
    room(26)
    line(26, put(page.margin, y, name, 10, 'F1', soft), put(240, y, value, 11, 'F2'), rule(y - 9))
  }
  if (table) {
    const headings = table.columns.map(({ heading }) => heading)
    const add = (cells: readonly string[], font = 'F1'): void =>
      line(18, ...tableRow(y, table, cells, font), rule(y - 6))
    // The page count when the headings were last drawn. Once `room` has opened another page the
    // count is higher, and the headings are repeated there.
    let headed = 0
    y -= 12
    for (const row of table.rows) {
      // Room for two lines of 18, so that headings never stand at the foot of a page without a
      // row.
      room(36)
      if (headed < pages.length) add(headings, 'F2')
      headed = pages.length
      add(row)
    }
  }
  for (const paragraph of text) {
    room(28)
    y -= 12
    for (const words of wrapped(paragraph)) {
      room(16)
      line(16, put(page.margin, y, words, 10))
    }
  }
  return pages
}

export function pdf(letter: Letter): Buffer {
  const pages = pagesOf(letter)
  const fonts = ['Helvetica', 'Helvetica-Bold']
  // Objects are numbered by their place in the list: 1 is the catalog, 2 the page tree, 3 and 4
  // the fonts. Each page then takes two numbers, itself and its content, so the second page is 7
  // and its content 8. Another font would shift the pages by itself, but has to be named in their
  // resources too.
  const first = 3 + fonts.length
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Count ${pages.length} /Kids [${pages.map((_page, at) => `${first + at * 2} 0 R`).join(' ')}] >>`,
    ...fonts.map((font) => `<< /Type /Font /Subtype /Type1 /BaseFont /${font} /Encoding /WinAnsiEncoding >>`),
    ...pages.flatMap((drawn, at) => {
      const content = drawn.join('\n')
      return [
        `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${page.width} ${page.height}] /Resources << /Font << /F1 3 0 R /F2 4 0 R >> >> /Contents ${first + at * 2 + 1} 0 R >>`,
        `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
      ]
    }),
  ]
  let file = '%PDF-1.4\n'
  const places = objects.map((object, at) => {
    // The cross-reference table needs byte offsets. String length serves because `written` leaves
    // only ASCII and the file is encoded as latin1, one byte a character; the same holds for the
    // stream's `/Length`.
    const place = file.length
    file += `${at + 1} 0 obj\n${object}\nendobj\n`
    // Entries of that table have a fixed width of 20 bytes, which is why the offset is padded to
    // ten digits and a space stands before each line break.
    return String(place).padStart(10, '0')
  })
  const table = file.length
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${places.map((place) => `${place} 00000 n \n`).join('')}`
  return Buffer.from(
    `${file}trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${table}\n%%EOF\n`,
    'latin1',
  )
}
