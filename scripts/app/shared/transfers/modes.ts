/**
 * The ways to another bank. Each new one is a row here: the compiler then asks for its rules, its place on the page and
 * the words for a quick transfer.
 * `remarks`: how many characters of them arrive.
 */
export const modes = {
  NEFT: { forMinors: true, quick: true, remarks: 30 },
  RTGS: { forMinors: false, quick: false, remarks: 30 },
  IMPSP2A: { forMinors: true, quick: true, remarks: 20 },
  IMPSMMID: { forMinors: true, quick: true, remarks: 30 },
} as const
export type Mode = keyof typeof modes
/** The modes in which money goes to somebody who is no payee. */
export type QuickMode = { [mode in Mode]: (typeof modes)[mode]['quick'] extends true ? mode : never }[Mode]
