/** JSON to XML in the BadgerFish convention: `$` is text, `@name` an attribute, `@xmlns` the declarations. */
type Json = Record<string, unknown>
type Scope = Readonly<Record<string, string>>
const isRecord = (value: unknown): value is Json => typeof value === 'object' && value !== null && !Array.isArray(value)
/**
 * One pass over the text, so the ampersand of a sign just written is not escaped again.
 */
const text = (value: unknown): string =>
  String(value).replace(/[&<>]/g, (sign) => ({ '&': '&amp;', '<': '&lt;', '>': '&gt;' })[sign]!)
const quoted = (value: unknown): string =>
  `"${String(value).replace(/[&<"]/g, (sign) => ({ '&': '&amp;', '<': '&lt;', '"': '&quot;' })[sign]!)}"`

export function json2xml(record: unknown): string | null {
  if (!isRecord(record)) return null
  // The first key without an @ becomes the root; further keys beside it are not written.
  const root = Object.keys(record).find((key) => !key.includes('@'))
  return root === undefined ? null : element(root, record[root], {})
}

function element(name: string, value: unknown, scope: Scope): string {
  if (Array.isArray(value)) return value.map((item) => element(name, item, scope)).join('')
  // A plain null gives an open and a close tag, `<a></a>`, while an empty record gives `<a/>`.
  if (!isRecord(value)) return `<${name}>${text(value ?? '')}</${name}>`
  const declared = isRecord(value['@xmlns']) ? (value['@xmlns'] as Record<string, string>) : {}
  // A declaration is written only where it differs from what the ancestors have in force.
  const fresh = Object.entries(declared).filter(([prefix, space]) => scope[prefix] !== space)
  const attributes = fresh.map(([prefix, space]) => ` ${prefix === '$' ? 'xmlns' : `xmlns:${prefix}`}=${quoted(space)}`)
  // A new object for the children, so that a declaration in here does not reach the element's
  // siblings.
  const inner = { ...scope, ...declared }
  let words = ''
  let children = ''
  for (const [key, part] of Object.entries(value)) {
    if (key === '@xmlns') continue
    // Text is gathered apart from the children and written before them, wherever `$` stands in the
    // record.
    if (key === '$') words += text(part)
    else if (key.startsWith('@')) attributes.push(` ${key.slice(1)}=${quoted(part)}`)
    else children += element(key, part, inner)
  }
  const start = `<${name}${attributes.join('')}`
  return words || children ? `${start}>${words}${children}</${name}>` : `${start}/>`
}
