import { keepLayout } from '#morvane'

/** Replaces a record or list whole, where members of an older one must not live on. */
export function replaceContent<Key extends keyof ContentKeys>(key: Key, value: ContentKeys[Key]): void {
  morvane.app.storeContent(key, null)
  morvane.app.storeContent(key, value)
}

/**
 * Hands out what was left for this page, and forgets it. Opened anew the page would know nothing of it, so it stays as
 * it is when the device is turned.
 */
export function takeContent<Key extends keyof ContentKeys>(key: Key): ContentKeys[Key] | undefined {
  const value = morvane.app.retrieveContent(key)
  morvane.app.storeContent(key, null)
  if (value) keepLayout()
  return value
}

/** Writes what the bank's other code may look up by these names. Nothing in this app reads them. */
export function publish(values: Partial<PublishedKeys>): void {
  for (const [key, value] of Object.entries(values)) replaceContent(key as keyof ContentKeys, value as never)
}
