const kept = new Set(['OL', 'UL', 'LI', 'P', 'BR', 'B', 'STRONG', 'I', 'EM'])
/** What stands in these is no text for a reader. */
const unread = new Set(['SCRIPT', 'STYLE', 'TEMPLATE', 'NOSCRIPT', 'IFRAME', 'OBJECT'])

/** Nothing runs or is fetched in such a document. */
const inert = (markup: string): HTMLElement => new DOMParser().parseFromString(markup, 'text/html').body

function rebuilt(node: Node): Node[] {
  if (node instanceof Text) return [new Text(node.data)]
  if (unread.has(node.nodeName.toUpperCase())) return []
  const inside = [...node.childNodes].flatMap(rebuilt)
  if (!kept.has(node.nodeName)) return inside
  const element = document.createElement(node.nodeName)
  element.append(...inside)
  return [element]
}

/** A provider's terms as lists, paragraphs and emphasis of our own making. Some write their tags as entities. */
export function termsOf(markup: string): Node[] {
  const read = inert(markup)
  return rebuilt(read.childElementCount ? read : inert(read.textContent))
}
