/**
 * What the customer types of a transfer, and the field for each. Whatever stands here is read with the entry, emptied
 * for the next payee, and filled by a favourite. A screen with fields of its own adds them to its flow's `fields`.
 */
export const typedFields = { amount: 'amt', remarks: 'desc' } as const

export type Typed = { readonly [name in keyof typeof typedFields]: string }
export type TypedFields = { readonly [name in keyof Typed]: string } & Readonly<Record<string, string>>
