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

/** A file that was picked. Its content comes once it has been read. */
export interface Picked extends Pick<File, 'name' | 'size'> {
  readonly Base64?: string
}

/** What keeps a file from joining others. Tablets give all photos one name: only the same content is there twice. */
export function attachmentFault(
  { name, size, Base64 }: Picked,
  others: readonly Partial<Attachment>[],
  rules: AttachmentRules,
): AttachmentFault | undefined {
  if (!rules.types.includes(extensionOf(name).toLowerCase())) return 'type'
  if (size === 0) return 'unreadable'
  if (Number((size / 1024).toFixed(2)) >= rules.kilobytes) return 'size'
  if (others.length >= rules.most) return 'count'
  const isThere = Base64 !== undefined && others.some((one) => one.DocName === name && one.Base64 === Base64)
  return isThere ? 'twice' : undefined
}
