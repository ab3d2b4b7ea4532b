/** Replaces a record or list whole, where members of an older one must not live on. */
export function replaceContent<Key extends keyof ContentKeys>(key: Key, value: ContentKeys[Key]): void {
  morvane.app.storeContent(key, null)
  morvane.app.storeContent(key, value)
}

/** Hands out a secret and forgets it: once the request that needs it is built, nobody else can read it. */
export function takeContent<Key extends keyof ContentKeys>(key: Key): ContentKeys[Key] | undefined {
  const value = morvane.app.retrieveContent(key)
  morvane.app.storeContent(key, null)
  return value
}
