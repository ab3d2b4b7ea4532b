/*
 * Draws a bench page for charts, gauges, the map and the device functions. The view shows one
 * chart with its table and a form, then the part for the device, then a gallery of the other
 * charts and the gauges. The gallery is built from the keys of `charts` and `gauges`, so a new
 * entry there appears without a change here. The helpers below are constants, so the view must not
 * run before the module has loaded.
 */
import { calls, isPhone, onPage, page, type Piece, same } from '#page'
import type { ChartBenchOps } from '../../scripts/app/bench/UIUX_Charts'
import { Button, ButtonBar, Card, Chart, Gauge, PageBody, RecordTable, TextField, TitleBar } from '../fragments'
import { chartData, charts, gauges } from './chart-data'

const on = calls<ChartBenchOps>()

/** Charts, gauges, the map and the device actions, as definitions ask for them. For developers and the tests. */
export default page({
  screen: 'UIUX_Charts',
  title: same('Charts'),
  layouts: ['IB', 'MB'],
  development: true,
  definition: chartData,
  // The gallery leaves out the first key of `charts`, which relies on `spending` being declared
  // first; otherwise it would appear twice and another chart not at all. `actions` and `map` both
  // hold an output with the id `said`, and drawing one or the other keeps that id unique.
  view: () => (
    <>
      <TitleBar title={same('Charts')} back={onPage((page) => page.morvane.util.launchScreen('UIUX_Fragments'))} />
      <PageBody>
        <Card title={same('A chart, its table and a form')}>
          <Chart container="spending" table={months()} />
          <TextField id="Month__note" label={same('Note on the month')} />
          <output id="clicked" />
        </Card>
        {isPhone() ? actions() : map()}
        <div class="bench-gallery">
          {Object.keys(charts)
            .slice(1)
            .map((container) => (
              <Card>
                <Chart container={container} />
              </Card>
            ))}
          {Object.keys(gauges).map((container) => (
            <Card>
              <Gauge container={container} />
            </Card>
          ))}
        </div>
      </PageBody>
    </>
  ),
})

/**
 * The cell ids are made of node, field and the row number 0, as in Month__name_0, and must match
 * the definition in `chartData`.
 */
const months = (): Piece => (
  <RecordTable
    container="months"
    caption={same('Months')}
    columns={[
      { heading: same('Month'), cell: <span id="Month__name_0" /> },
      { heading: same('Rupees'), cell: <span id="Month__total_0" />, figures: true },
    ]}
  />
)

/**
 * For the operations of `page.morvane.util` that take the pressed element. `name` picks the
 * operation, so action('scanCode', 'Barcode', 'barcode') calls util.barcode with that button.
 */
const action = (id: string, label: string, name: 'map' | 'camera' | 'barcode' | 'sms' | 'mail'): Piece => (
  <Button
    id={id}
    look="secondary"
    label={same(label)}
    data-on-click={onPage((page, self) => page.morvane.util[name](self))}
  />
)

/**
 * The routes and the places nearby go through the bench's own script, since they take a position
 * or nothing instead of the button. The picture starts with an empty data URL, so the image has a
 * source without a request to the server.
 */
const actions = (): Piece => (
  <Card title={same('The map and the device')}>
    <TextField id="mobile" type="tel" label={same('Mobile number')} />
    <ButtonBar>
      {action('showBranches', 'Markers', 'map')}
      <Button
        id="showRoute"
        look="secondary"
        label={same('Route')}
        data-on-click={on((app) => app.showRoute('12.9784,77.6408'))}
      />
      <Button
        id="showNoRoute"
        look="secondary"
        label={same('Route abroad')}
        data-on-click={on((app) => app.showRoute('51.5,-0.12'))}
      />
      <Button
        id="showNearby"
        look="secondary"
        label={same('Places nearby')}
        data-on-click={on((app) => app.showNearby())}
      />
      {action('takePicture', 'Camera', 'camera')}
      {action('scanCode', 'Barcode', 'barcode')}
      {action('writeText', 'Text message', 'sms')}
      {action('writeMail', 'Mail', 'mail')}
    </ButtonBar>
    <div>
      <img id="picture" src="data:," alt={same('The picture')} />
    </div>
    <output id="said" />
  </Card>
)

/** The site's container opens no map: here the bench is its container. */
const map = (): Piece => (
  <Card title={same('The map')}>
    <iframe id="mapFrame" class="bench-map" title={same('Map')} />
    <output id="said" />
  </Card>
)
