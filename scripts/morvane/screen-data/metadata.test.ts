/*
 * Checks how a definition becomes metadata, how a call form joins it, and how records are found,
 * counted and made in the data tree. The tests share the two definitions, but `buildMetadata`
 * makes new nodes and containers each time, so positions moved in one test do not reach the next.
 * `interfacesmap` is shared as well, so the test that fills it empties it again.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { field, screenData } from '../../../build/page/screen-data'
import '../namespaces'
import '../general'
import '../formats'
import { buildMetadata, joinMetadata } from './metadata'
import { countRecords, createRecord, findRecord } from './tree'

const { data } = morvane
// The separator must be set before metadata is built, as it joins the paths of renamed nodes.
Object.assign(data, { idSeperator: '__', interfacesmap: {} })
const payees = screenData({
  nodes: {
    Payee: {
      list: true,
      interface: 'PayeeList',
      fields: { name: field.text({ mand: 'N', maxlen: 20 }) },
      nodes: {
        Bank: { extname: 'BankDtls', nodes: { Branch: { extname: 'BrnchDtls' } } },
        Payment: { list: true, fields: { paid: field.amount() } },
      },
    },
  },
  containers: { payees: { type: 'LIST', nodes: ['Payee'], paginationstyle: 'PAGE1' } },
})
const note = screenData({
  nodes: { Note: { list: true, fields: { text: field.text() } } },
  containers: { note: { type: 'LIST', nodes: ['Note'] } },
})

test('what the bank says of a field overrules the screen, but for the limits', () => {
  data.interfacesmap = {
    PayeeList: {
      nodesmap: { Payee: { name: 'Payee', elmsmap: { Payee__name: { name: 'name', mand: 'Y', maxlen: 5 } } } },
    },
  }
  const { elmsmap, containersmap, ifacedet } = buildMetadata(payees)
  assert.deepEqual(
    [elmsmap.Payee__name?.mand, elmsmap.Payee__name?.maxlen, elmsmap.Payee__name?.splchr],
    ['Y', 20, 'N'],
  )
  assert.deepEqual([containersmap.payees?.paginationstyle, containersmap.payees?.pagesize], ['PAGE1', undefined])
  // Branch lies below Payee and Bank, so its path uses the outside names of both: `Payee`,
  // `BankDtls`, `BrnchDtls`.
  assert.deepEqual(ifacedet.PayeeList, {
    correctionreqd: 'Y',
    ifaceextmap: { Payee__BankDtls: 'Bank', Payee__BankDtls__BrnchDtls: 'Branch' },
  })
  data.interfacesmap = {}
})

test('a call form joins the screen without moving its records, and leaves the kept definition alone', () => {
  const screen = buildMetadata(payees)
  Object.assign(screen.nodesmap.Payee!, { currrec: 4 })
  Object.assign(screen.containersmap.payees!, { currpage: 2 })
  const once = joinMetadata(screen, buildMetadata(note))
  // This position must be lost: the second join replaces the form's container and node, so Note is
  // back at -1.
  once.nodesmap.Note!.currrec = 3
  const twice = joinMetadata(once, buildMetadata(note))
  assert.deepEqual(
    [twice.nodesmap.Payee?.currrec, twice.containersmap.payees?.currpage, twice.nodesmap.Note?.currrec],
    [4, 2, -1],
  )
  // The form opened twice counts once, and the screen keeps its one container and its four nodes.
  assert.deepEqual([twice.containers.length, screen.containers.length, screen.nodes.length], [2, 1, 4])
})

test('records are found and made below the current record of each list above', () => {
  const { nodesmap } = buildMetadata(payees)
  const tree = {
    Payee: [
      { name: 'A', Bank: { ifsc: '1' } },
      { name: 'B', Payment: [{ paid: 1 }, { paid: 2 }] },
    ],
  }
  // Payee still stands at -1, which counts as its first record here, so Bank comes from "A". An
  // empty node name gives the whole tree.
  assert.deepEqual(
    [findRecord(nodesmap, tree, 'Payee', 2), findRecord(nodesmap, tree, 'Bank', 0), findRecord(nodesmap, tree, '', 7)],
    [null, { ifsc: '1' }, tree],
  )
  assert.deepEqual([countRecords(nodesmap, tree, 'Payee'), countRecords(nodesmap, tree, 'Payment')], [2, 0])
  // Now "B" is current, and its two payments come into view.
  nodesmap.Payee!.currrec = 1
  assert.deepEqual(
    [countRecords(nodesmap, tree, 'Payment'), findRecord(nodesmap, tree, 'Payment', 1)],
    [2, { paid: 2 }],
  )
  // Forcing inserts a new record at the index and moves the later ones down.
  createRecord(nodesmap, tree, 'Payment', 1, true)
  assert.deepEqual(tree.Payee[1]?.Payment, [{ paid: 1 }, {}, { paid: 2 }])

  const empty = {}
  // Without force, index 3 of an empty list makes a single record and leaves no gaps.
  assert.deepEqual([createRecord(nodesmap, empty, 'Payee', 3, false), empty], [{}, { Payee: [{}] }])
})
