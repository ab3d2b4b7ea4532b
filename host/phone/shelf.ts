/** What outlives the page: files, databases and secrets lie in the browser's own database, one for each phone. */
export class Shelf {
  /**
   * A constructor cannot wait, so the promise is kept and each request awaits it; those made while
   * the database is still opening simply wait.
   */
  readonly #database: Promise<IDBDatabase>

  constructor(name: string) {
    const opening = indexedDB.open(name)
    // Comes only when the browser has no database of this name yet, so the store is created once.
    opening.addEventListener('upgradeneeded', () => opening.result.createObjectStore('kept'))
    this.#database = answer(opening)
  }

  get<Value>(key: string): Promise<Value | undefined> {
    return this.#ask('readonly', (kept) => kept.get(key) as IDBRequest<Value | undefined>)
  }

  async set(key: string, value: unknown): Promise<void> {
    await this.#ask('readwrite', (kept) => kept.put(value, key))
  }

  async delete(key: string): Promise<void> {
    await this.#ask('readwrite', (kept) => kept.delete(key))
  }

  async #ask<Value>(mode: IDBTransactionMode, act: (kept: IDBObjectStore) => IDBRequest<Value>): Promise<Value> {
    // Nothing may be awaited between opening the transaction and making the request: an idle
    // transaction finishes by itself and takes no more requests.
    return answer(act((await this.#database).transaction('kept', mode).objectStore('kept')))
  }
}

const answer = <Value>(request: IDBRequest<Value>): Promise<Value> =>
  new Promise((resolve, reject) => {
    request.addEventListener('success', () => resolve(request.result))
    request.addEventListener('error', () => reject(request.error ?? new Error('The browser keeps nothing')))
  })
