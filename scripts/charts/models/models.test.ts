import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { ScreenRecord } from '../../morvane/screen-data/contract'
import type { ChartSettings } from '../../morvane/screen-data/definition'
import type { Series } from '../description'
import { groupedByName, groupedBySize } from './dual-y'
import { plainValue, readingsOf, singleValue, valueAndTarget } from './gauges'
import { draggable, heatMap, multiSeries, stackedGroups } from './multi-series'
import { nodeTree } from './node-tree'
import type { Records } from './records'
import { bubble } from './scatter'
import { singleSeries, spark } from './single-series'

/** Records of `Outer`, each with its lists `Inner` and `Other`. */
function recordsOf(outer: readonly ScreenRecord[]): Records {
  // Which outer record the inner lists belong to. It outlives a call, so code that reads inner
  // lists must choose the outer record first.
  let chosen = 0
  // A list that the chosen record lacks counts as empty, which lets tests leave nodes out.
  const list = (node: string): readonly ScreenRecord[] =>
    node === 'Outer' ? outer : ((outer[chosen]?.[node] ?? []) as ScreenRecord[])
  return {
    count: (node) => list(node).length,
    at: (node, record) => list(node)[record] ?? null,
    choose: (node, record) => {
      if (node === 'Outer') chosen = record
    },
    isChild: (child, parent) => parent === 'Outer' && child !== 'Outer',
    // The empty name among the children is deliberate input: the tree test expects no branch for
    // it.
    childrenOf: (node) => (node === 'Outer' ? ['Inner', '', 'Other'] : []),
  }
}
/**
 * Z shares the node of X unless it is named, so two arguments describe a chart without a series
 * node of its own.
 */
const on = (xaxisnode: string, yaxisnode: string, zaxisnode = xaxisnode): ChartSettings => ({
  xaxisnode,
  yaxisnode,
  zaxisnode,
  xaxiselement: 'x',
  yaxiselement: 'y',
  zaxiselement: 'z',
  ydatatype: 'NUMBER',
})
const flat = on('Outer', 'Outer')
/**
 * Flattens each series to its name followed by its values, with null for a gap, so that whole
 * charts compare as short lists.
 */
const valuesOf = (series: readonly Series[] = []): unknown[] =>
  series.map(({ name, points }) => [name, ...points.map((point) => point?.value ?? null)])

test('records of one X value are merged by the aggregate, without binary noise', () => {
  // The X value "constructor" is also a property that plain objects inherit, so merging by X must
  // not look it up on one. The figures also carry a thousands comma and a trailing word.
  const records = recordsOf([
    { x: 'constructor', y: '1,000.1' },
    { x: 'b', y: '7 rupees' },
    { x: 'constructor', y: '0.2' },
  ])
  const values = (settings: ChartSettings): unknown =>
    singleSeries({ ...flat, ...settings }, records).data?.map(({ value }) => value)
  // Both "constructor" records are merged: 1000.1 and 0.2 sum to 1000.3 and average 500.15. With
  // no function named, the later record's 0.2 holds.
  const merged = { SUM: 1000.3, AVERAGE: 500.15, MIN: 0.2, MAX: 1000.1, '': 0.2 }
  for (const [yaxisfunction, value] of Object.entries(merged))
    assert.deepEqual(values({ xaxisfunction: 'DISTINCT', yaxisfunction }), [value, 7], yaxisfunction)
  // Without DISTINCT nothing is merged, and each of the three records keeps its own figure.
  assert.deepEqual(values({ yaxisfunction: 'SUM' }), [1000.1, 7, 0.2])

  const summed = { ...flat, xaxisfunction: 'DISTINCT', yaxisfunction: 'SUM' }
  // A spark line merges X too, but holds the later figure, 0.2, even though SUM is set.
  assert.deepEqual(valuesOf(spark({ ...summed, charttype: 'SparkLine' }, records).series), [['', 0.2, 7]])
  // Box plots need the figures of each record, so these stay as the text that was held.
  assert.deepEqual(values({ charttype: 'BoxAndWhisker2D' }), ['1,000.1', '7 rupees', '0.2'])
})

test('Y values are those below their X record, or of the record that holds it', () => {
  const records = recordsOf([
    { x: 'a', y: 1, Inner: [2, 4, 9].map((y) => ({ x: `a${y}`, y })) },
    { x: 'b', y: 2 },
    { x: 'c', y: 3, Inner: [{ x: 'c1', y: 1 }] },
  ])
  // The average of 2, 4 and 9 is 5. Record b has no inner list and still gets a row, with 0.
  const below = singleSeries({ ...on('Outer', 'Inner'), yaxisfunction: 'AVERAGE', jshook: 'told' }, records)
  assert.deepEqual(
    below.data?.map(({ click }) => click?.argument),
    ['a,5', 'b,0', 'c,1'],
  )
  // Here X lies below Y, so each inner record repeats the figure of its outer one. The rows are
  // a2, a4, a9 and c1, as b has no inner record; the first two are skipped.
  const above = singleSeries({ ...on('Inner', 'Outer'), yaxisfunction: 'SUM' }, records)
  assert.deepEqual(above.data?.slice(2), [
    { label: 'a9', value: 1 },
    { label: 'c1', value: 3 },
  ])
})

const bySeries = recordsOf([
  {
    z: 'Rent',
    Inner: [
      { x: 'Apr', y: 1 },
      { x: 'May', y: 2 },
    ],
  },
  { z: 'Food', Inner: [{ x: 'May', y: 3 }] },
])
/**
 * The list Other matters only to the test of stacks, where it forms the second group.
 */
const byCategory = recordsOf([
  { x: 'Apr', Inner: [{ z: 'Rent', y: 1 }], Other: [{ z: 'Rent', y: 8 }] },
  {
    x: 'May',
    Inner: [
      { z: 'Rent', y: 2 },
      { z: 'Food', y: 3 },
    ],
  },
])
const inOneList = recordsOf([
  { x: 'Apr', z: 'Rent', y: 1 },
  { x: 'May', z: 'Food', y: 3 },
  { x: 'May', z: 'Rent', y: 2 },
])

test('the same figures give the same series, however their nodes stand', () => {
  // X below Z, Z below X, and both in one list: the three cases that arrange tells apart.
  const arrangements = [
    [on('Inner', 'Inner', 'Outer'), bySeries],
    [on('Outer', 'Inner', 'Inner'), byCategory],
    [flat, inOneList],
  ] as const
  for (const [settings, records] of arrangements) {
    const { categories, series } = multiSeries({ ...settings, jshook: 'told' }, records)
    assert.deepEqual(categories, ['Apr', 'May'])
    // Food has no figure for Apr, so a gap must hold the place and keep May's 3 in the second
    // column.
    assert.deepEqual(valuesOf(series), [
      ['Rent', 1, 2],
      ['Food', null, 3],
    ])
    // The place in a click names the series before the category, then the value follows the comma.
    assert.deepEqual(series[1]?.points[1]?.click, { call: 'told', argument: 'Food|May,3' })
  }
  assert.equal(draggable(flat, inOneList).series?.[1]?.points[1]?.id, 'Food_1')
  assert.equal(
    multiSeries({ ...flat, charttype: 'MSCombiDY2D', chartytitle: 'Y' }, inOneList).chart.primaryYAxisName,
    'Y',
  )
})

test('of two series of one name the later holds where they are merged', () => {
  // Two outer records share the name Rent and hold 1 and 2 for the same month. DISTINCT keeps only
  // the second; otherwise both stay as separate series.
  const records = recordsOf([1, 2].map((y) => ({ z: 'Rent', Inner: [{ x: 'Apr', y }] })))
  const series = (zaxisfunction: string): unknown =>
    valuesOf(multiSeries({ ...on('Inner', 'Inner', 'Outer'), zaxisfunction }, records).series)
  assert.deepEqual(
    [series('DISTINCT'), series('')],
    [
      [['Rent', 2]],
      [
        ['Rent', 1],
        ['Rent', 2],
      ],
    ],
  )
})

test('a heat map names row and column; stacks share their categories; the pie of levels shows the nodes', () => {
  const { rows, cells } = heatMap({ ...on('Inner', 'Inner', 'Outer'), jshook: 'told' }, bySeries)
  // May stands twice and Apr not at all. The table built from this drops repeated rows and adds
  // those that only a cell names.
  assert.deepEqual(
    rows?.map(({ id }) => id),
    ['May', 'May'],
  )
  assert.deepEqual(
    cells?.map(({ click }) => click?.argument),
    ['Apr|Rent,1', 'May|Rent,2', 'May|Food,3'],
  )

  // Elements and types are comma lists that pair up with the nodes Inner and Other, one entry for
  // each.
  const lists = { zaxiselement: 'z,z', yaxiselement: 'y,y', ydatatype: 'NUMBER,NUMBER' }
  const { groups } = stackedGroups({ ...on('Outer', 'Inner,Other', 'Inner,Other'), ...lists }, byCategory)
  // Other is missing for May, so the second stack gets null there and stays in step with the
  // first.
  assert.deepEqual(groups?.map(valuesOf), [
    [
      ['Rent', 1, 2],
      ['Food', null, 3],
    ],
    [['Rent', 8, null]],
  ])

  assert.deepEqual(nodeTree({ parentnode: 'Outer' }, bySeries).tree, [
    { label: 'Outer', branches: [{ label: 'Inner' }, { label: 'Other' }] },
  ])
})

test('series are regrouped for two axes, by number or by name', () => {
  const series = (names: string): Series[] => names.split('').map((name) => ({ name, points: [{ value: 1 }] }))
  const names = (list: readonly Series[] = []): string => list.map(({ name }) => name).join('')
  // Series names, number of lines and expected result, with stacks of two. In the last case one
  // series is stacked, and the two lines b and c come out in reverse.
  const cases = [
    ['abcde', 1, 'ab cd / e'],
    ['abcd', 1, 'ab c / d'],
    ['a', 1, ' / a'],
    ['abc', 2, 'a / cb'],
  ] as const
  for (const [all, lines, expected] of cases) {
    const { groups = [], lineset } = groupedBySize(series(all), 2, lines)
    assert.equal(`${groups.map(names).join(' ')} / ${names(lineset)}`, expected)
  }
  // More lines than series leaves a negative number to stack, and the result is empty.
  assert.deepEqual(groupedBySize([], 2, 1), {})
  // No series is called x, so it gets an empty one of that name and the stack keeps its second
  // place.
  const named = groupedByName(series('ab'), { datagroups: [{ datasets: ['b', 'x'] }], lineset: ['a'] })
  assert.deepEqual([named.groups?.map(valuesOf), valuesOf(named.lineset)], [[[['b', 1], ['x']]], [['a', 1]]])
})

test('bubbles keep their X as it is held, and get seven labels from its span', () => {
  const { series, xLabels } = bubble(
    flat,
    recordsOf([
      { x: '100.9', y: 4 },
      { x: '1,000', y: 5 },
      { x: 'none', y: 6 },
    ]),
  )
  // X keeps its comma as text while Y is a number. The records hold no z, and the expected size
  // equals Y.
  assert.deepEqual(series?.[0]?.points[1], { x: '1,000', y: 5, z: 5, value: 5 })
  // The labels start just below 100.9 and run past 1000 in steps of 200. The X value "none" does
  // not pull the start down to 0.
  assert.deepEqual(
    xLabels?.map(({ x }) => x),
    [100, 300, 500, 700, 900, 1100, 1300],
  )
})

test('a gauge shows first records, and the last of its targets', () => {
  const gauge = {
    gaugevaluenode: ['Outer', 'Lacking'],
    gaugevalueelement: ['y', 'y'],
    gaugevaluetype: ['NUMBER', 'NUMBER'],
    gaugetargetnode: 'Outer',
    gaugetargetelement: 'y',
    guageminrange: ['0', '5'],
    guagemaxrange: ['5', '9'],
    guagerangecolor: ['red'],
  }
  // The node Lacking has no records, so its reading is 0. No type is given for the target, which
  // therefore stays the text "2,000".
  const readings = readingsOf(gauge, recordsOf([{ y: '1,200.50' }, { y: '2,000' }]), true)
  assert.deepEqual(singleValue({ ...gauge, guagetype: 'ANGULARGAUGE' }, readings).dials, {
    dial: [
      { id: 'Dial0', value: 1200.5 },
      { id: 'Dial1', value: 0 },
    ],
  })
  // Only the last of each list is shown: 0 from the lacking node, and the second record's target.
  assert.deepEqual(valueAndTarget(gauge, readings), {
    chart: {},
    colorrange: {
      color: [
        { minvalue: '0', maxvalue: '5', code: 'red' },
        { minvalue: '5', maxvalue: '9' },
      ],
    },
    value: 0,
    target: '2,000',
  })
  assert.deepEqual(plainValue(gauge, { values: [], targets: [] }), { chart: {} })
})
