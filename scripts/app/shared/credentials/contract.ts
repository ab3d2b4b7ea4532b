/** The old secret where one is asked for, the new one, and its repetition. */
export type SecretPart = 'current' | 'wanted' | 'again'
export type SecretEntry = Readonly<Record<SecretPart, string>>

/** What the customer reads. */
export interface Told {
  readonly code: string
  /** The message whose text fills its place, or else the words that do. */
  readonly text?: string
  readonly words?: string
  /** The literal that stands above it in place of "Error" or "Information". */
  readonly title?: string
  readonly look?: 'info'
  /** What it is about, where it can say so itself. */
  readonly field?: string
}
export interface SecretRefusal extends Told {
  /** What has to be typed again: usually the new secret, twice. */
  readonly empties?: readonly SecretPart[]
  /** Emptied once the message was read, not before. */
  readonly later?: boolean
}

export type SecretFault =
  | 'incomplete'
  | 'short'
  /** The sign-in would never take it: an MPIN has four digits, a password 8 to 32 characters. */
  | 'unusable'
  | 'unchanged'
  | 'differs'
  | 'weak'

/** How one road to a new password or MPIN differs from the others. */
export interface SecretRules {
  readonly kind: 'password' | 'mpin'
  /** The ids of each part's field, or of its boxes. */
  readonly fields: Readonly<Partial<Record<SecretPart, readonly string[]>>>
  /** What has to be typed again is marked as missing. */
  readonly marksEmptied?: boolean
  /** What is checked, in this order, and how each fault is told. */
  readonly faults: Readonly<Partial<Record<SecretFault, SecretRefusal>> & { unusable: SecretRefusal }>
  /** By the bank's error code. What is not listed is told in the bank's words. */
  readonly refusals: Readonly<Record<string, (reason: string) => Told>>
}
