/*
 * Defines the data and containers for a page of charts, gauges and device actions. A base object
 * holds what the charts share, and each model spreads it and overrides what differs; the gauges
 * are made the same way from a list of types. Everything is then spread into the containers of one
 * definition, whose nodes supply the months, the budget and the branches that the axes and values
 * name.
 */
import { field, screenData } from '#page'

/**
 * Plots the sum of Spent.amount for each Month.name, with Spent.on as the third axis. Properties
 * after the spread win, so spark replaces the height. Where stacks names two nodes, the comma
 * lists match by position: Spent goes with on and amount, Earned with from and amount.
 */
const chart = {
  type: 'CHART',
  height: '280px',
  chartstylesheet: 'halvern',
  jshook: 'morvane.app.chartClicked',
  chartytitle: 'Rupees',
  xaxisnode: 'Month',
  xaxiselement: 'name',
  yaxisnode: 'Spent',
  yaxiselement: 'amount',
  ydatatype: 'NUMBER',
  yaxisfunction: 'SUM',
  zaxisnode: 'Spent',
  zaxiselement: 'on',
} as const
/**
 * For scatter and bubble, which place points along a numeric x axis: the month's name gives way to
 * days, a whole number in the node below.
 */
const byDay = { ...chart, xaxiselement: 'days', xdatatype: 'NUMBER', chartxtitle: 'Days of the year' } as const

/** One of each model. */
export const charts = {
  spending: { ...chart, charttype: 'Column2D', caption: 'LIT_UI_MONTH', subcaption: 'What was spent' },
  spark: { ...chart, charttype: 'SparkLine', caption: 'Spark', height: '96' },
  series: { ...chart, charttype: 'MSColumn2D', caption: 'Several series' },
  axes: { ...chart, charttype: 'MultiAxisLine', caption: 'Several axes' },
  drag: { ...chart, charttype: 'DragArea', caption: 'Series with ids' },
  heat: { ...chart, charttype: 'HeatMap', caption: 'Heat map', chartytitle: '' },
  stacks: {
    ...chart,
    charttype: 'MSStackedColumn2D',
    caption: 'Stacks side by side',
    zaxisnode: 'Spent,Earned',
    zaxiselement: 'on,from',
    yaxisnode: 'Spent,Earned',
    yaxiselement: 'amount,amount',
    ydatatype: 'NUMBER,NUMBER',
  },
  scatter: { ...byDay, charttype: 'Scatter', caption: 'Scatter' },
  bubble: { ...byDay, charttype: 'Bubble', caption: 'Bubbles' },
  tree: { type: 'CHART', charttype: 'MultiLevelPie', parentnode: 'Month', chartstylesheet: 'halvern', height: '280' },
} as const

/**
 * The three range lists match by position: 0 to 50, 50 to 80 and 80 to 100, each with its colour.
 * A used value of 65 falls in the second. The bands meet and fill the span from lowerlimit to
 * upperlimit, so a changed limit needs changed bands.
 */
const gauge = {
  type: 'GAUGE',
  height: '220',
  lowerlimit: '0',
  upperlimit: '100',
  numbersuffix: '%',
  guageminrange: ['0', '50', '80'],
  guagemaxrange: ['50', '80', '100'],
  guagerangecolor: ['#7fbf9a', '#e9c46a', '#e08a80'],
  gaugevaluenode: ['Budget'],
  gaugevalueelement: ['used'],
  gaugevaluetype: ['NUMBER'],
  gaugetargetnode: 'Budget',
  gaugetargetelement: 'aim',
  gaugetargettype: 'NUMBER',
} as const
/**
 * The type serves as key, guagetype and caption, so BULB becomes a container named BULB.
 */
export const gauges = Object.fromEntries(
  ['ANGULARGAUGE', 'BULB', 'CYLINDER', 'THERMOMETER', 'VLED', 'VBULLET', 'HLED', 'HLINEARGAUGE', 'HBULLET'].map(
    (guagetype) => [guagetype, { ...gauge, guagetype, caption: guagetype }],
  ),
)

/**
 * Success and failure go to the same function, so it has to tell them apart by what it is given.
 */
const told = { type: 'BUTTON', successcallback: 'morvane.app.deviceSaid', failurecallback: 'morvane.app.deviceSaid' }

/**
 * Month appears in two containers: months is the read-only table with name and total, month the
 * form with the note, which is also the body of the mail. Charts and gauges become containers
 * under their own keys, so a key that is already used, such as month, would silently replace the
 * earlier container.
 */
export const chartData = screenData({
  nodes: {
    Month: {
      list: true,
      fields: { name: field.text(), days: field.wholeNumber(), total: field.amount(), note: field.text() },
      nodes: {
        Spent: { list: true, fields: { on: field.text(), amount: field.amount() } },
        Earned: { list: true, fields: { from: field.text(), amount: field.amount() } },
      },
    },
    Budget: { fields: { used: field.amount(), aim: field.amount() } },
    Branch: { list: true, fields: { name: field.text(), north: field.text(), east: field.text() } },
  },
  containers: {
    months: { type: 'TABLE', nodes: ['Month'], elements: ['Month__name', 'Month__total'], readonly: 'Y' },
    month: { type: 'FORM', nodes: ['Month'], elements: ['Month__note'] },
    ...charts,
    ...gauges,
    actions: {
      type: 'FORM',
      others: {
        showBranches: {
          ...told,
          latinode: 'Branch',
          latielement: 'north',
          longelement: 'east',
          locelement: 'name',
        },
        takePicture: { ...told, htmlid: 'picture' },
        scanCode: told,
        writeText: { ...told, htmlid: 'mobile' },
        writeMail: {
          ...told,
          internal: 'N',
          mailvalue: 'bench',
          recvalue: 'care@halvern.example',
          subvalue: 'A note',
          bodyhtmlid: 'Month__note',
        },
      },
    },
  },
})
