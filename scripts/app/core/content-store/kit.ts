/** Replaces a record or list whole, where members of an older one must not live on. */
export function replaceContent<Key extends keyof ContentKeys>(key: Key, value: ContentKeys[Key]): void {
  morvane.app.storeContent(key, null)
  morvane.app.storeContent(key, value)
}
