import type { ScreenContainer, ScreenElement } from './contract'

/** Charts and gauges draw themselves from the screen data, where their adapters are loaded. */
interface Adapters {
  readonly prepareGuage?: (gauge: ScreenContainer | ScreenElement) => void
  readonly prepareChart?: (chart: ScreenContainer) => void
  readonly prepareMPChart?: (chart: ScreenContainer) => void
}

/** Answers whether the container was such a drawing. */
export function draw(container: ScreenContainer): boolean {
  if (container.type === 'GAUGE') drawGauge(container)
  else if (container.type !== 'CHART') return false
  else if (container.charttype === 'MultiLevelPie') (morvane.chart as Adapters).prepareMPChart?.(container)
  else (morvane.chart as Adapters).prepareChart?.(container)
  return true
}

export const drawGauge = (gauge: ScreenContainer | ScreenElement): void =>
  (morvane.guage as Adapters).prepareGuage?.(gauge)
