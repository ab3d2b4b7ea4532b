/*
 * Provides the chart, builder, gauge and utility operations on morvane when loaded; getLabel falls
 * back to the title itself.
 */
import './contract'
import { provide } from '#morvane'
import { builderOps } from './builders'
import { chartOps } from './charts'
import { gaugeOps } from './gauges'
import { serCurrRec } from './screen-records'

provide(morvane.chart, { ...chartOps, ...builderOps })
provide(morvane.guage, gaugeOps)
provide(morvane.util, { serCurrRec, getLabel: (title = '') => morvane.data.lits?.[title]?.Description ?? title })
