/** Which model builds the description of which type. */
const detailsOf = (types: Readonly<Record<string, string>>): TypeTable =>
  Object.fromEntries(
    Object.entries(types).flatMap(([datamodel, names]) => names.split(/\s+/).map((name) => [name, { datamodel }])),
  )
/**
 * Keys are exact chart types, capitals included: chartdetails.Kagi is { datamodel: 'SS' }.
 */
export type TypeTable = Readonly<Record<string, { readonly datamodel: string }>>

/**
 * The names are split at white space, so a list may run over several lines, but none may begin or
 * end with a space, or an empty name would get an entry. A name belongs in one list only, since a
 * later list would replace the earlier entry.
 */
export const chartdetails = detailsOf({
  SS: `Area2D Bar2D Column2D Column3D Doughnut2D Doughnut3D ChartExporter Line Pareto2D Pareto3D Pie2D Pie3D SSGrid
    Funnel Pyramid Spline SplineArea Waterfall2D Kagi`,
  MS: `Marimekko MSArea MSBar2D MSBar3D MSColumn2D MSColumn3D MSColumn3DLineDY MSColumnLine3D MSCombi2D MSCombi3D
    MSCombiDY2D MSLine MSStackedColumn2DLineDY ScrollArea2D ScrollColumn2D ScrollCombi2D ScrollCombiDY2D
    ScrollLine2D ScrollStackedColumn2D StackedArea2D StackedBar2D StackedBar3D StackedColumn2D
    StackedColumn2DLine StackedColumn3D StackedColumn3DLine StackedColumn3DLineDY ZoomLine LogMSColumn2D
    LogMSLine MSSpline MSSplineArea InverseMSArea InverseMSColumn2D InverseMSLine Radar BoxAndWhisker2D
    MSStepLine ErrorBar2D ErrorLine`,
  SP: 'SparkLine SparkColumn SparkWinLoss',
  SB: 'ErrorScatter SelectScatter Scatter',
  DG: 'DragColumn2D DragLine DragArea',
  BS: 'Bubble',
  SC: 'MSStackedColumn2D',
  MA: 'MultiAxisLine',
  MP: 'MultiLevelPie',
  HM: 'HeatMap',
})

/**
 * Gauges have a table of their own, with names in capitals: VLED gives { datamodel: 'SG' }.
 */
export const guagedetails = detailsOf({
  SG: 'ANGULARGAUGE BULB HLED HLINEARGAUGE VLED',
  CG: 'CYLINDER THERMOMETER',
  MG: 'HBULLET VBULLET',
})
