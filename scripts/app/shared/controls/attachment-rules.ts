/** A paper as the bank's requests know it. */
export interface Attachment {
  readonly DocName: string
  /** The extension, as the name has it. */
  readonly Type: string
  readonly Base64: string
}
export interface AttachmentRules {
  /** Extensions in lower case. */
  readonly types: readonly string[]
  /** A file stays below this size, read to two decimals. */
  readonly kilobytes: number
  readonly most: number
}
export type AttachmentFault = 'type' | 'size' | 'count' | 'twice' | 'unreadable'

export const extensionOf = (name: string): string => /\.([^.]*)$/.exec(name)?.[1] ?? ''

/** What keeps a file from joining the files of these names. */
export function attachmentFault(
  { name, size }: Pick<File, 'name' | 'size'>,
  names: readonly string[],
  rules: AttachmentRules,
): AttachmentFault | undefined {
  if (!rules.types.includes(extensionOf(name).toLowerCase())) return 'type'
  if (size === 0) return 'unreadable'
  if (Number((size / 1024).toFixed(2)) >= rules.kilobytes) return 'size'
  if (names.length >= rules.most) return 'count'
  return names.includes(name) ? 'twice' : undefined
}
