import { spawnSync } from 'node:child_process'
import { formatter } from '../checks/tools'
import type { Command } from '../command'

/** `npm run format`: sets all sources, or the given paths, as `npm test` wants them. */
export const run = ({ words }: Command): number =>
  spawnSync(process.execPath, [formatter, ...words], { stdio: 'inherit' }).status ?? 1
