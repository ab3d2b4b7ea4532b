/** Code of the message that says what is wrong with a field, or "". */
type ErrorCode = string
type Field = HTMLInputElement | HTMLSelectElement | HTMLTextAreaElement

interface ScreenChecks {
  /** Checks every field of the screen and marks what is wrong; shows no message. */
  validateScreen: () => boolean
  /** Checks one field and says what is wrong with it. */
  validateInput: (field: Field | null) => ErrorCode
  validateInputAct: (field: Field | null, showMessage: boolean) => ErrorCode
  validateString: (field: Field) => ErrorCode
  validateNumber: (field: Field) => ErrorCode
  validateDate: (field: Field) => ErrorCode
  addClass: (element: Element) => void
  removeClass: (element: Element) => void
  /** Checks a password change and says what is wrong with it. */
  validatePassword: (userId: string, old: string, changed: string, confirmation: string) => boolean
}

interface ValueChecks {
  isNumber: (value: unknown) => boolean
  isInt: (value: unknown) => boolean
  isFloat: (value: unknown) => boolean
  isString: (value: unknown) => value is string
  isDate: (value: unknown, pattern: string) => boolean
}

/** A pre-hook's false lets the field pass. */
interface CheckHooks {
  preValidateString?: (field: Field) => unknown
  postValidateString?: (field: Field) => unknown
  preValidateNumber?: (field: Field) => unknown
  postValidateNumber?: (field: Field) => unknown
  preValidateDate?: (field: Field) => unknown
  postValidateDate?: (field: Field) => unknown
}

declare global {
  interface MorvaneVal extends ScreenChecks, ValueChecks {}
  interface MorvaneApp extends CheckHooks {}
}
export type { Field }
