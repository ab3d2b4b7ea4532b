/**
 * The ways to another bank. Each new one is a row here: the compiler then asks for its rules, its place on the page and
 * the words for a quick transfer.
 */
export const modes = {
  NEFT: { forMinors: true, quick: true },
  RTGS: { forMinors: false, quick: false },
  IMPSP2A: { forMinors: true, quick: true },
  IMPSMMID: { forMinors: true, quick: true },
} as const
export type Mode = keyof typeof modes
/** The modes in which money goes to somebody who is no payee. */
export type QuickMode = { [mode in Mode]: (typeof modes)[mode]['quick'] extends true ? mode : never }[Mode]
