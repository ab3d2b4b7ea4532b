/** What a check has found. */
export interface Problem {
  /** The files that it is about. One about no file is everybody's, whatever folders they check. */
  readonly files: readonly string[]
  readonly text: string
}

/** The texts of the project's sources, by their paths. */
export type Sources = ReadonlyMap<string, string>
