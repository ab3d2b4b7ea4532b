interface KeyboardOps {
  /** The check box beside a password field: opens and closes the keyboard, which can be dragged within an area. */
  checkingKeyboard: (dragArea: string, fieldClass: string) => void
  /** The on-screen keyboard types into this field. */
  getIdValue: (field: HTMLInputElement) => void
  drawVirtualKeyboard: () => void
  /** Each adds the key of one sign to the markup being put together. */
  alphabetsRandomize: (at: number) => void
  specialCharRandomize: (at: number) => void
  numberRandomize: (at: number) => void
  /** Gives every key another sign of its kind. */
  allCharRandomize: () => false
  /** So many entries of a list in any order, or false when it has fewer. */
  numChange: <Entry>(count: number, list: readonly Entry[]) => Entry[] | false
  showValue: (key: Element) => void
  addCase: () => false
  caseChange: () => false
  deletingPwd: () => void
  ClearPwdKeyboard: () => void
  /** Phones and tablets have a keyboard of their own: there the check box is not offered. */
  checkingDeviceMode: () => void
  mobileAndTabletCheck: () => void
}

declare global {
  interface MorvaneApp extends KeyboardOps {}
  var alphaArr: readonly string[], numArr: readonly string[], SpCharArr: readonly string[]
  /** The keys write capital letters. */
  var isUpper: boolean
  var keyBoardStr: string
  /** The field that the keys write into. */
  var forgotPasswordID: string | undefined
}
export {}
