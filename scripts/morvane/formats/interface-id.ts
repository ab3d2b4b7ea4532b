/**
 * Finds the interface behind a message name by cutting off _Req, _Res or a listed action.
 */
const actions = ['Query', 'New', 'Modify', 'Delete', 'Authorize']

export function getIfaceId(name: string): string {
  if (name.length <= 4) return name
  if (/_Re[qs]$/.test(name)) return name.slice(0, -4)
  const at = name.lastIndexOf('_')
  // "Loan_Query" becomes "Loan" only if Loan is a DATABASE interface; otherwise the name stays
  // whole.
  const isDatabase =
    actions.includes(name.slice(at + 1)) && morvane.data.interfacesmap[name.slice(0, at)]?.servicetype === 'DATABASE'
  return isDatabase ? name.slice(0, at) : name
}
