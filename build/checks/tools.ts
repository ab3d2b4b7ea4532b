import { execFile } from 'node:child_process'
import type { Problem } from './problem'

/** An installed program that checks the whole project. */
export interface Tool {
  readonly name: string
  /** Its script and arguments. */
  readonly command: readonly string[]
  /** A line of its output that tells a finding; the first group is the file. */
  readonly finding: RegExp
  readonly advice?: string
}

export const formatter = 'node_modules/oxfmt/bin/oxfmt'

export const tools: readonly Tool[] = [
  {
    name: 'types',
    command: ['node_modules/typescript/bin/tsc', '--pretty', 'false'],
    finding: /^(\S+)\(\d+,\d+\): error TS/,
  },
  {
    name: 'lint',
    command: ['node_modules/oxlint/bin/oxlint', '--type-aware', '--format', 'unix', '--deny-warnings'],
    finding: /^(\S+?):\d+:\d+/,
  },
  { name: 'format', command: [formatter, '--list-different'], finding: /^(\S+\.\w+)$/, advice: 'run `npm run format`' },
  {
    name: 'unused code',
    command: ['node_modules/knip/bin/knip.js', '--reporter', 'compact', '--no-progress', '--no-config-hints'],
    finding: /^(\S+\.\w+)(?::|$)/,
    advice: 'not used, or not declared (see knip.jsonc)',
  },
]

/** A tool has passed only if it says so by its exit code: one that dies, however quietly, has checked nothing. */
export function problemsOf({ command, finding, advice }: Tool): Promise<Problem[]> {
  return new Promise((resolve) => {
    execFile(
      process.execPath,
      command,
      { maxBuffer: 1e8, env: { ...process.env, NO_COLOR: '1' } },
      (failure, stdout, stderr) => {
        if (!failure) return resolve([])
        const found = stdout
          .replaceAll(`${process.cwd()}/`, '')
          .split('\n')
          .flatMap((line) => {
            const [, file] = finding.exec(line) ?? []
            return file ? [{ files: [file], text: advice ? `${line}: ${advice}` : line }] : []
          })
        if (found.length && typeof failure.code === 'number') return resolve(found)
        resolve([
          { files: [], text: `${command[0]} broke off (${failure.signal ?? failure.code})\n${stdout}${stderr}`.trim() },
        ])
      },
    )
  })
}
