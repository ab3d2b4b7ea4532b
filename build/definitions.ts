/*
 * Settles which definition a page has in a given layout, and reads two things from such
 * definitions. One is a check that finds ids on a page which no field accounts for; its caller
 * passes a definition already settled. The other is a merged list of interfaces, for which the
 * definitions of all pages and layouts are gathered here and the features' own entries are laid
 * over them.
 */
import type { InterfaceNode, InterfaceSource, ScreenDefinition } from '../scripts/morvane/screen-data/definition'
import type { Layout } from './page/jsx-runtime'
import type { PageSource } from './page/page'

const noData: ScreenDefinition = { interfaces: [], nodes: [], groups: [], containers: [] }
export const definitionOf = ({ definition = noData }: PageSource, layout: Layout): ScreenDefinition =>
  typeof definition === 'function' ? definition(layout) : definition

/** Ids of the page that carry the name of a data record but none of its fields. */
export function unknownFields({ nodes, containers }: ScreenDefinition, ids: Iterable<string>): string[] {
  // A field's id need only begin the page's id: with record `Acc` and field `Acc__no`,
  // `Acc__no_label` passes and `Acc__sum` is reported.
  const known = containers.flatMap(({ elms = [] }) => elms.map(({ id }) => id))
  return [...ids]
    .filter(
      (id) => nodes.some(({ name }) => id.startsWith(`${name}__`)) && !known.some((field) => id.startsWith(field)),
    )
    .map((id) => `id="${id}" shows no field of the screen's definition`)
}

/** What the screens say of their interfaces' records, below what the features say themselves. */
export function withScreenNodes(
  interfaces: readonly [string, InterfaceSource][],
  pages: readonly PageSource[],
): { readonly name: string }[] {
  const all = new Map<string, Map<string, InterfaceNode>>(interfaces.map(([name]) => [name, new Map()]))
  for (const page of pages) {
    for (const { ifaceid, ifacename, name, extname } of page.layouts.flatMap(
      (layout) => definitionOf(page, layout).nodes,
    )) {
      if (!ifaceid) continue
      // An interface that only a screen names starts here, so the result can hold names that no
      // feature has.
      const nodes = all.get(ifaceid) ?? new Map<string, InterfaceNode>()
      all.set(
        ifaceid,
        nodes.set(ifacename ?? name, { name: ifacename ?? name, interfaceid: ifaceid, extname: extname ?? name }),
      )
    }
  }
  const own = new Map(interfaces)
  return [...all].map(([name, nodes]) => {
    const source = own.get(name)
    // Set last, so that a feature's record replaces a screen's of the same name.
    for (const node of source?.nodes ?? []) nodes.set(node.name, node)
    return { name, ...source, nodes: [...nodes.values()] }
  })
}
