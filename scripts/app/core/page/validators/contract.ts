type Field = HTMLInputElement

/** What a field does when the customer leaves it: a refusal is told and shows at the field. */
interface LeaveFieldOps {
  validatePan: (field: Field) => void
  validateMobile: (field: Field) => void
  /** True when it is NOT a mobile number; an unfilled field is not. */
  validateMobileNo: (field: Field) => boolean
  /** An address anywhere in the value will do. */
  validateemail: (field: Field) => void
  /** The whole value is one address. */
  validateEmail: (field: Field) => void
  validName: (field: Field) => boolean
  validCustomerNumber: (field: Field) => void
  validateAadhar: (field: Field) => void
  passLenghtcheck: (field: Field) => void
  checkIsNum: (field: Field) => false | void
  validateDateCommon: (field: Field) => void
  validateTillToday: (field: Field) => boolean
  validateTillTodayError: (field: Field) => boolean
  validateAfterToday: (field: Field) => boolean
  /** A date of birth. */
  validDateformat: (field: Field) => void
  amountEntered: (field: Field) => void
  FT_validateAmount: (elementId: string) => void
}

/** What a field does while the customer types. */
interface TypingOps {
  numeric: (field: Field) => void
  AmountValidation: (field: Field, event?: Event) => void
  securityAnswerValidation: (field: Field) => void
  preFixWith91: (field: Field) => void
  /** The number of a tax challan. */
  cpin: (field: Field) => void
}

interface FieldGroupOps {
  /** True when every field is filled; the others are marked. */
  validateMandatory: (ids: readonly string[]) => boolean
  performValidation: (ids: readonly string[]) => boolean
  /** True when something is chosen in every drop-down of the screen. */
  validatedropdown: () => boolean
  addMandatory: (ids: readonly string[]) => void
  DropDownmandatoryLabel: (ids: readonly string[]) => void
  addErrorClass: (ids: readonly string[]) => void
  removeErrorClass: (ids: readonly string[]) => void
  validFields: (ids: readonly string[]) => void
  /** Appends one option. */
  populateDropDownofcountry: (value: string, text: string, select: HTMLSelectElement) => void
}

interface ValueTests {
  /** True when it is NOT a mobile number. */
  mobValidation: (value: unknown) => boolean
  /** True when it is EMPTY. */
  isValidValue: (value: unknown) => boolean
  /** True when nothing is chosen. */
  isValidDropdown: (value: unknown) => boolean
  aadhaarValidation: (value: string) => boolean
  mpinPasswordCriteriaCheck: (pin: string) => boolean
  checkSameNumber: (pin: string) => boolean
  checkSequentialNumber: (pin: string) => boolean
  /** The bank checks limits itself: always true. */
  checkInLimit: (interfaceId: string, amount: unknown) => boolean
  /** Kept for the screens that call it; does nothing. */
  validatePhone: (value: unknown) => void
}

declare global {
  interface MorvaneApp extends LeaveFieldOps, TypingOps, FieldGroupOps, ValueTests {}
  interface PageGlobals {
    /** For key presses: false refuses the key. */
    isChars: (event: KeyboardEvent, element?: Element) => boolean
    isNumericValues: (event: KeyboardEvent, element?: Element) => boolean
  }
  var isChars: PageGlobals['isChars']
  var isNumericValues: PageGlobals['isNumericValues']
}
export {}
