/*
 * Lets small Node scripts, passed with `-e`, play the tool.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { problemsOf } from './tools'

test('a tool that dies fails its check for every folder, whatever it had said', async () => {
  const filesTold = async (script: string): Promise<unknown> =>
    (await problemsOf({ name: 'lint', command: ['-e', script], finding: /^(\S+):\d/ })).map(({ files }) => files)
  assert.deepEqual(await filesTold(''), [])
  assert.deepEqual(await filesTold('console.log("a.ts:1 wrong"); process.exitCode = 1'), [['a.ts']])
  assert.deepEqual(await filesTold('process.exit(1)'), [[]])
  // A killed process has a signal but no numeric exit code, so the finding it printed gives way to
  // one problem without files.
  assert.deepEqual(await filesTold('console.log("a.ts:1 wrong"); process.kill(process.pid, "SIGKILL")'), [[]])
})
