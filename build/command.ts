/** Behind a command: the sandbox bank says the same in other words (`bank/other-words.ts`). */
export const otherWords = '--other-words'

/** What every command gets: the project, a folder of its own that goes when it ends, and the words behind its name. */
export interface Command {
  readonly root: string
  readonly workplace: string
  readonly words: readonly string[]
}
