/*
 * Turns a gauge's declaration into a drawing. The state of the gauge at hand lives on the shared
 * `guage` object: preparing resets it, a builder picked by data model merges the readings into its
 * description, and rendering passes the result to a KitChart. The steps find each other through
 * `guage` and run in that order, with the app's hooks called after the data and just before the
 * drawing.
 */
import { guard } from '#morvane'
import type { GaugeSettings } from '../morvane/screen-data/definition'
import { boxId, showDrawing } from './boxes'
import type { GaugeDescription } from './description'
import { heightOf, KitChart } from './kit-chart'
import { plainValue, type Readings, readingsOf, scaleOf, singleValue, valueAndTarget } from './models/gauges'
import { convertAmt, getVal } from './models/records'
import { screenRecords } from './screen-records'
import { guagedetails } from './types'

/** A gauge's road. It has no style sheet, and the loader does not wait for it. */
const { guage } = morvane
const modelOf = ({ guagetype = '' }: GaugeSettings): string | undefined => guage.guagedetails[guagetype]?.datamodel

const builder =
  (model: (gauge: GaugeSettings, readings: Readings) => GaugeDescription) =>
  (declaration: GaugeSettings): void => {
    const built = model(declaration, guage.prepareDataset(declaration))
    // `chart` is merged one level deeper, because a plain assign would replace it whole and drop
    // the settings already there.
    Object.assign(guage.description, built, { chart: { ...guage.description.chart, ...built.chart } })
  }

export const gaugeOps = {
  guagedetails,
  height: '300px',
  description: { chart: {} },
  getVal,
  convertAmt,

  prepareGuage: (declaration) => {
    const { id, guagetype = '', height } = declaration
    // The description starts anew from the scale, so nothing of the gauge prepared before stays in
    // it.
    Object.assign(guage, { type: guagetype, id, height: heightOf(height), description: scaleOf(declaration) })
    guage.getGuageData(declaration)
    guage.renderGuage()
  },
  getGuageData: (declaration) => {
    const model = modelOf(declaration)
    // A type without a known model also goes to CG.
    guage[model === 'SG' || model === 'MG' ? (`prepareGuage${model}` as const) : 'prepareGuageCG'](declaration)
    guard('Hook manipulateguage', () => guage.manipulateguage?.())
  },
  prepareGuageSG: builder(singleValue),
  prepareGuageMG: builder(valueAndTarget),
  prepareGuageCG: builder(plainValue),
  prepareDataset: (declaration) => readingsOf(declaration, screenRecords, modelOf(declaration) === 'MG'),

  renderGuage: () => {
    const { type, id, height, description } = guage
    const box = document.getElementById(boxId(id, 'guage'))
    const kitChart = new KitChart(type, box ? id : `${id}_element`, { width: '100%', height })
    guard('Hook updateGuageBeforeRender', () =>
      guage.updateGuageBeforeRender?.(type, description, kitChart.id, kitChart),
    )
    // This object was read before the hook ran: what the hook changes inside it is drawn, but a
    // new object put on `guage.description` is not.
    kitChart.description = description
    void kitChart.render(box?.id ?? id)
    if (box) showDrawing(id, 'guage')
  },
} satisfies Partial<MorvaneGuage>
