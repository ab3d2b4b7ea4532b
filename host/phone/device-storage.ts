/**
 * Each phone keeps its own store, though all of them and the web site run in one browser: the page sees a part of
 * the browser's storage under the usual name.
 */
export function useDeviceStorage(storage: Storage, prefix: string): void {
  const own = (): string[] => Object.keys(storage).filter((key) => key.startsWith(prefix))
  const part = {
    getItem: (key: string) => storage.getItem(prefix + key),
    setItem: (key: string, value: string) => storage.setItem(prefix + key, value),
    removeItem: (key: string) => storage.removeItem(prefix + key),
    clear: () => own().forEach((key) => storage.removeItem(key)),
    key: (at: number) => own()[at]?.slice(prefix.length) ?? null,
  }
  const view = new Proxy(part, {
    ownKeys: () => own().map((key) => key.slice(prefix.length)),
    getOwnPropertyDescriptor: (_part, key) => ({
      configurable: true,
      enumerable: true,
      value: storage.getItem(prefix + String(key)),
    }),
  })
  Object.defineProperty(globalThis, 'localStorage', { configurable: true, value: view })
}
