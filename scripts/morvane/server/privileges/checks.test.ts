import assert from 'node:assert/strict'
import { test } from 'node:test'
import { allows } from './checks'
import type { PrivilegeMode } from './contract'

test('a list names what is refused (0) or allowed (1), "*" everything; any other mode restricts nothing', () => {
  const cases: [mode: PrivilegeMode | undefined, list: string[], id: string, allowed: boolean][] = [
    [0, ['A'], 'A', false],
    [0, ['A'], 'B', true],
    [0, ['*'], 'B', false],
    [0, [], 'A', true],
    ['1', ['A'], 'A', true],
    [1, ['A'], 'B', false],
    [1, ['*'], 'B', true],
    [1, [], 'A', false],
    [2, ['A'], 'A', true],
    [undefined, [], 'A', true],
  ]
  for (const [mode, screens, id, allowed] of cases) {
    const privileges = {
      screens,
      interfaces: [],
      controls: [],
      ...(mode !== undefined && { screensalwdordisalowd: mode }),
    }
    assert.equal(allows(privileges, id, 'screens'), allowed, [mode, screens, id].join(' '))
  }
})
