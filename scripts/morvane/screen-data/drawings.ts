import type { ScreenContainer } from './contract'

/** Charts and gauges draw themselves from the screen data. Answers whether the container was such a drawing. */
export function draw(container: ScreenContainer): boolean {
  if (container.type === 'GAUGE') morvane.guage.prepareGuage(container)
  else if (container.type !== 'CHART') return false
  else if (container.charttype === 'MultiLevelPie') morvane.chart.prepareMPChart(container)
  else morvane.chart.prepareChart(container)
  return true
}
