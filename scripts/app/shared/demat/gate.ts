import { holdsMinorProduct, messageText, ofAge, say } from '#core'

/** Why this customer can use none of the services for public offers: the codes of a message and of its words. */
export function barrier(): { readonly code: string; readonly text: string } | undefined {
  if (!gCustomerContext.panNumber) return { code: 'BA-COM-ERROR', text: 'IPOPOPMSG_ID_21' }
  return isUnderAge() && !holdsMinorProduct() ? notEligible : undefined
}
export const notEligible = { code: 'BA_COM_INFO', text: 'POPMSG_ID_IPO_1' } as const
export const isUnderAge = (): boolean => gCustomerContext.age < ofAge

/** Whether a menu may open the screen. The bank's list of what minors may do can have another name for it. */
export function mayOpen(screen: ScreenId, name: string = screen): boolean {
  selected_val = screen
  if (!morvane.app.access_restriction_minoraccnt(name)) return false
  const notice = barrier()
  if (notice) void say(notice.code, messageText(notice.text))
  return notice === undefined
}
