/*
 * Checks what `screenData` derives from one sample of nested records and containers, and the types
 * that come with it. The first test compares the finished definition at run time. The second
 * asserts nothing when run: its checks count when the compiler reads the file.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { BodyOf, DataOf, IdOf } from '../../scripts/morvane/screen-data/source'
import { field, screenData } from './screen-data'

const payees = screenData({
  nodes: {
    Payee: {
      list: true,
      interface: 'PayeeList',
      fields: { name: field.text({ mand: 'Y' }), limit: field.amount() },
      nodes: { Bank: { fields: { ifsc: field.text() } }, Payment: { list: true, fields: { paidOn: field.date() } } },
    },
    Owner: { fields: { name: field.text() } },
  },
  containers: {
    list: { type: 'LIST', nodes: ['Payee', 'Bank'] },
    payments: { type: 'TABLE', nodes: ['Payment'] },
    details: {
      type: 'FORM',
      nodes: ['Payee'],
      elements: [{ id: 'Payee__name', maxlen: 30 }],
      others: { search: { type: 'INPUTBOX' } },
    },
  },
})

test('records know their ancestors, and containers that show the same record move together', () => {
  const payment = payees.nodes.find(({ name }) => name === 'Payment')
  assert.deepEqual(payment?.parents, ['Payee'])
  // Payment names no interface of its own and takes over its parent's.
  assert.equal(payment?.ifaceid, 'PayeeList')
  // `mrparent` is the record itself if it is a list, else the nearest list above it, else again
  // itself: Bank gives Payee, Owner gives Owner.
  assert.deepEqual(
    payees.nodes.map(({ name, mrparent }) => [name, mrparent]),
    [
      ['Payee', 'Payee'],
      ['Bank', 'Payee'],
      ['Payment', 'Payment'],
      ['Owner', 'Owner'],
    ],
  )
  // `details` shares Payee with `list` and joins its group, which is then added anew behind
  // `payments`; hence this order.
  assert.deepEqual(
    payees.groups.map(({ containers }) => [...containers].sort()),
    [['payments'], ['details', 'list']],
  )
  // `mand` comes from the field, `maxlen` from the container's element. `limit` is absent because
  // `elements` picks what is shown; `others` follow at the end.
  assert.deepEqual(
    payees.containers[2]?.elms?.map(({ id, mand, maxlen }) => [id, mand, maxlen]),
    [
      ['Payee__name', 'Y', 30],
      ['search', undefined, undefined],
    ],
  )
})

test('misspelt names and a single record in the place of a list do not compile', () => {
  const data: DataOf<typeof payees> = { Payee: [{ name: 'Meera', limit: 5000, Bank: { ifsc: 'HALV0000001' } }] }
  const body: BodyOf<typeof payees, 'PayeeList'> = { Payee: data.Payee }
  const ids: IdOf<typeof payees>[] = ['Payee__name', 'Payment__paidOn', 'search']
  // @ts-expect-error a list is wanted
  data.Payee = { name: 'Meera' }
  // @ts-expect-error no such field
  ids.push('Payee__nmae')
  // @ts-expect-error belongs to no interface
  body.Owner = {}
  // @ts-expect-error no such node
  screenData({ nodes: { Payee: {} }, containers: { list: { type: 'LIST', nodes: ['Paye'] } } })
})
