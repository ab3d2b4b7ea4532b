interface ShortcutOps {
  /** Opens the notifications, or closes them. */
  launchNotifications: () => void
  /** Dials the number that the element shows. */
  initiateDialPad: (element: Element) => void
  getCoupon: () => void
}
declare global {
  interface MorvaneApp extends ShortcutOps {}
}
export {}
