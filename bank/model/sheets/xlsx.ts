/*
 * Writes a sheet as the XML parts of a workbook and packs them into a zip archive built by hand.
 * The parts find each other by path and by relationship id, so a name changed in one place must
 * change in the others. `zip` compresses each part with gzip, takes over its checksum and length,
 * and writes the directory after all the parts.
 */
import { gzipSync } from 'node:zlib'
import { longs, type Sheet, shorts } from './sheet'

const schemas = 'http://schemas.openxmlformats.org'
const main = `xmlns="${schemas}/spreadsheetml/2006/main"`
const relation = `${schemas}/officeDocument/2006/relationships`
/**
 * One pass replaces all four signs, so the & of a new reference is not escaped again: '<' becomes
 * '&#60;'.
 */
const escaped = (text: string): string => text.replace(/[<>&"]/g, (sign) => `&#${sign.charCodeAt(0)};`)

/**
 * The key serves both as the id and as the last word of the type. The workbook names its sheet by
 * the id "worksheet", so that key must stay the same in both places.
 */
const links = (targets: Readonly<Record<string, string>>): string =>
  `<Relationships xmlns="${schemas}/package/2006/relationships">${Object.entries(targets)
    .map(([kind, target]) => `<Relationship Id="${kind}" Type="${relation}/${kind}" Target="${target}"/>`)
    .join('')}</Relationships>`
const typed = (part: string, kind: string): string =>
  `<Override PartName="/xl/${part}.xml" ContentType="application/vnd.openxmlformats-officedocument.spreadsheetml.${kind}+xml"/>`

/** The second format of a cell is that of amounts. */
const styles = `<styleSheet ${main}><fonts><font><sz val="10"/><name val="Arial"/></font></fonts><fills><fill><patternFill patternType="none"/></fill></fills><borders><border/></borders><cellStyleXfs><xf/></cellStyleXfs><cellXfs><xf/><xf numFmtId="4" applyNumberFormat="1"/></cellXfs><cellStyles><cellStyle name="Normal" xfId="0" builtinId="0"/></cellStyles></styleSheet>`

/**
 * A zero is still written as a number, while an empty string gives no cell. Text stands in the
 * cell itself, so no separate table of strings is needed.
 */
function cell(value: string | number, place: string): string {
  if (typeof value === 'number') return `<c r="${place}" s="1"><v>${value}</v></c>`
  return value && `<c r="${place}" t="inlineStr"><is><t>${escaped(value)}</t></is></c>`
}
function worksheet({ widths, rows }: Sheet): string {
  const columns = widths.map((width, at) => `<col min="${at + 1}" max="${at + 1}" width="${width}" customWidth="1"/>`)
  const lines = rows.map((row, at) => {
    // Places are a letter and a row counted from 1: column 2 of row 0 is C1. One letter reaches to
    // Z, so a row may have 26 cells at most.
    const cells = row.map((value, column) => cell(value, `${String.fromCharCode(65 + column)}${at + 1}`))
    return `<row r="${at + 1}">${cells.join('')}</row>`
  })
  return `<worksheet ${main}><cols>${columns.join('')}</cols><sheetData>${lines.join('')}</sheetData></worksheet>`
}

/** The newer format: XML files in a zip archive. */
export const xlsx = (sheet: Sheet): Buffer =>
  zip({
    '[Content_Types].xml': `<Types xmlns="${schemas}/package/2006/content-types"><Default Extension="rels" ContentType="application/vnd.openxmlformats-package.relationships+xml"/>${typed('workbook', 'sheet.main')}${typed('sheet', 'worksheet')}${typed('styles', 'styles')}</Types>`,
    '_rels/.rels': links({ officeDocument: 'xl/workbook.xml' }),
    'xl/workbook.xml': `<workbook ${main} xmlns:r="${relation}"><sheets><sheet name="${escaped(sheet.name)}" sheetId="1" r:id="worksheet"/></sheets></workbook>`,
    'xl/_rels/workbook.xml.rels': links({ worksheet: 'sheet.xml', styles: 'styles.xml' }),
    'xl/styles.xml': styles,
    'xl/sheet.xml': worksheet(sheet),
  })

function zip(files: Readonly<Record<string, string>>): Buffer {
  // The date packs the day into the low five bits and the month above them: 1 × 32 + 1 = 33, with
  // the year counted from 1980.
  const [version, deflated, firstOfJanuary1980] = [20, 8, 33]
  const entries: Buffer[] = []
  const index: Buffer[] = []
  for (const [path, xml] of Object.entries(files)) {
    // Between its header and its trailer a gzip file is the packed content; the trailer holds checksum and length.
    const gzip = gzipSync(`<?xml version="1.0" encoding="UTF-8"?>${xml}`)
    // Gzip stores the checksum and the unpacked length with the lowest byte first, as zip does, so
    // both can be copied as they are.
    const [packed, checksum, length] = [gzip.subarray(10, -8), gzip.subarray(-8, -4), gzip.subarray(-4)]
    const name = Buffer.from(path)
    // The same facts go before the content and into the directory, where readers expect them to
    // agree.
    const facts = [shorts(version, 0, deflated, 0, firstOfJanuary1980), checksum, longs(packed.length), length]
    // Must be taken before this entry is pushed: it is the offset at which the entry's own header
    // begins.
    const start = Buffer.concat(entries).length
    index.push(longs(0x02014b50), shorts(version), ...facts, shorts(name.length, 0, 0, 0, 0), longs(0, start), name)
    entries.push(longs(0x04034b50), ...facts, shorts(name.length, 0), name, packed)
  }
  const [body, directory] = [Buffer.concat(entries), Buffer.concat(index)]
  const count = Object.keys(files).length
  // Readers start from this closing record: it gives the number of entries, the size of the
  // directory and its offset, which is the length of the body.
  const end = [longs(0x06054b50), shorts(0, 0, count, count), longs(directory.length, body.length), shorts(0)]
  return Buffer.concat([body, directory, ...end])
}
