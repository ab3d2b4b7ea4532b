/** How the nodes of the current screen stand to each other. */
export function isChild(child: string, parent: string): boolean {
  const nodes = morvane.data.scrmetadata.nodesmap
  for (let name = nodes[child]?.parent; name; name = nodes[name]?.parent) if (name === parent) return true
  return false
}

/** The external names of a node's ancestors, root first. */
export function getHeirarchy(node: string): string {
  const nodes = morvane.data.scrmetadata.nodesmap
  const ancestors = nodes[node]?.parents ?? []
  return ancestors.map((name) => nodes[name]?.extname ?? name).join(morvane.data.idSeperator)
}
