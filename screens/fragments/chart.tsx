import { onPage, type Piece, type Text } from '#page'
import { Button } from './button'

const flip: Text = { en: 'Chart or table', hi: 'चार्ट या तालिका', ka: 'ಚಾರ್ಟ್ ಅಥವಾ ಕೋಷ್ಟಕ', ta: 'விளக்கப்படம் அல்லது அட்டவணை' }

/** The place of a container of the type CHART. With a `table` of the same records, a button changes between the two. */
export const Chart = ({ container, table }: { container: string; table?: Piece }): Piece => (
  <div>
    {table && (
      <div class="chart-flip">
        <Button
          id={`fgp_${container}_flip_btn`}
          look="quiet"
          small
          label={flip}
          data-on-click={onPage((page) => page.morvane.chart.flipTblChart(container))}
        />
      </div>
    )}
    <div id={`fgp_${container}_chart`} />
    {table && (
      <div id={`fgp_${container}_tablebox`} class="dispnone">
        {table}
      </div>
    )}
  </div>
)

/** The place of a container of the type GAUGE. */
export const Gauge = ({ container }: { container: string }): Piece => <div id={`fgp_${container}_guage`} />
