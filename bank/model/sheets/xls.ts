/*
 * Turns a sheet into binary workbook records and wraps them in a compound file, the container that
 * holds the stream named Workbook. `xls` builds the part about the whole book and then the sheet,
 * each as a run of records between a begin and an end. `compoundFile` pads that stream to whole
 * sectors and adds the header, directory and sector table. Offsets and lengths are computed from
 * the finished pieces, so a piece must be complete before its size is used.
 */
import { longs, type Sheet, shorts } from './sheet'

const kinds = {
  begin: 0x809,
  end: 0x0a,
  codePage: 0x42,
  bookWindow: 0x3d,
  font: 0x31,
  format: 0xe0,
  sheet: 0x85,
  column: 0x7d,
  extent: 0x200,
  number: 0x203,
  text: 0x204,
  sheetWindow: 0x23e,
}
/**
 * A record is its kind and the length of its content, two bytes each, and then the content. The
 * code page record comes out as 42 00 02 00 b0 04, since 1200 is 0x4b0.
 */
function record(kind: keyof typeof kinds, ...parts: Buffer[]): Buffer {
  const content = Buffer.concat(parts)
  return Buffer.concat([shorts(kinds[kind], content.length), content])
}
const wide = (text: string): Buffer => Buffer.from(text, 'utf16le')
/**
 * The length is a single byte and counts UTF-16 units, so the text may have 255 at most. The 1
 * says that two bytes follow for each.
 */
const shortText = (text: string): Buffer => Buffer.concat([Buffer.of(text.length, 1), wide(text)])
const begin = (part: number): Buffer => record('begin', shorts(0x600, part, 0xdbb, 0x7cc), longs(0, 6))
const times = (count: number, piece: Buffer): Buffer[] => Array.from({ length: count }, () => piece)

/** Readers expect fifteen formats of styles; those of cells follow. */
const [plainCell, amountCell] = [15, 16]
const format = (numberFormat: number, kind: number): Buffer =>
  record('format', shorts(0, numberFormat, kind, 0x20, numberFormat && 0x400, 0, 0, 0, 0, 0x20c0))

/**
 * The type of the value picks the record: text keeps the plain style, while a number is stored as
 * an eight-byte double in the amount style.
 */
function cell(value: string | number, row: number, column: number): Buffer {
  if (typeof value === 'string')
    return record('text', shorts(row, column, plainCell, value.length), Buffer.of(1), wide(value))
  const amount = Buffer.alloc(8)
  amount.writeDoubleLE(value)
  return record('number', shorts(row, column, amountCell), amount)
}

/** The older format: binary records in a compound file. */
export function xls({ name, widths, rows }: Sheet): Buffer {
  // The book must state where the sheet starts, which is its own length. It is therefore built
  // once with 0 just to be measured and again with the result; the number takes four bytes either
  // way, so the length does not change.
  const book = (sheetStart: number): Buffer =>
    Buffer.concat([
      begin(0x05),
      record('codePage', shorts(1200)),
      record('bookWindow', shorts(0, 0, 0x4000, 0x2000, 0x38, 0, 0, 1, 600)),
      ...times(4, record('font', shorts(200, 0, 0x7fff, 400, 0, 0, 0), shortText('Arial'))),
      ...times(plainCell, format(0, 0xfff5)),
      format(0, 1),
      format(4, 1),
      record('sheet', longs(sheetStart), shorts(0), shortText(name)),
      record('end'),
    ])
  // Widths are stored in 256ths of a character. Empty strings get no record at all, but `column`
  // still counts them, so later cells keep their place.
  const sheet = [
    begin(0x10),
    ...widths.map((width, at) => record('column', shorts(at, at, width * 256, plainCell, 0, 0))),
    record('extent', longs(0, rows.length), shorts(0, widths.length, 0)),
    ...rows.flatMap((row, at) => row.flatMap((value, column) => (value === '' ? [] : [cell(value, at, column)]))),
    record('sheetWindow', shorts(0x6b6, 0, 0, 64, 0, 0, 0, 0, 0)),
    record('end'),
  ]
  return compoundFile('Workbook', Buffer.concat([book(book(0).length), ...sheet]))
}

const sector = 512
/**
 * `longs` stores these as unsigned numbers, so -1 becomes 0xffffffff.
 */
const [none, chainEnd, tableSector] = [-1, -2, -3]

/** A header, the one stream, its directory, and the table that chains their sectors. */
function compoundFile(name: string, stream: Buffer): Buffer {
  // A stream below eight sectors would have to lie in a store of its own.
  const length = Math.max(8, Math.ceil(stream.length / sector))
  // A table sector has 128 links of four bytes, and the table must also list its own sectors,
  // which leaves 127 for the rest. With 126 stream sectors and the directory one table sector is
  // enough; with 127 it takes two.
  const tableLength = Math.ceil((length + 1) / (sector / 4 - 1))
  const filled = (count: number, values: readonly number[]): Buffer =>
    longs(...Array.from({ length: count }, (_value, at) => values[at] ?? none))
  // Sectors are counted from the one after the header: first the stream, then one for the
  // directory, then the table.
  const tablePlaces = Array.from({ length: tableLength }, (_place, at) => length + 1 + at)
  // Each link names the next sector of the stream: for eight sectors 1, 2 and so on to 7, then the
  // end mark.
  const chain = Array.from({ length }, (_link, at) => (at + 1 < length ? at + 1 : chainEnd))
  // An entry must come to 128 bytes, so that the four of the directory fill one sector. The name
  // is padded to 64 bytes, and its stated length includes a closing zero of two bytes.
  const entry = (title: string, kind: number, child: number, start: number, size: number): Buffer[] => [
    Buffer.concat([wide(title)], 64),
    shorts(title ? (title.length + 1) * 2 : 0),
    Buffer.of(kind, kind && 1),
    longs(none, none, child),
    Buffer.alloc(36),
    longs(start, size, 0),
  ]
  // The header is 24 + 16 + 36 + 436 bytes, exactly one sector. The order of the parts below must
  // agree with the sector numbers given in it.
  return Buffer.concat([
    Buffer.concat([Buffer.from('d0cf11e0a1b11ae1', 'hex')], 24),
    shorts(0x3e, 3, 0xfffe, 9, 6, 0, 0, 0),
    longs(0, tableLength, length, 0, 8 * sector, chainEnd, 0, chainEnd, 0),
    filled(109, tablePlaces),
    Buffer.concat([stream], length * sector),
    ...entry('Root Entry', 5, 1, chainEnd, 0),
    ...entry(name, 2, none, 0, length * sector),
    ...times(2, Buffer.concat(entry('', 0, none, 0, 0))),
    filled((tableLength * sector) / 4, [...chain, chainEnd, ...tablePlaces.map(() => tableSector)]),
  ])
}
