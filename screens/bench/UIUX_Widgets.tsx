/*
 * Lays out one example of each widget for developers and tests: date fields, lists, a grid,
 * carousels, an accordion, tabs and a panel. The markup supplies elements with fixed ids, and the
 * definition in widget-data says what is to be made of them, so an id changed here has to be
 * changed there too. Apart from the Terms button, which opens the panel, and Agree inside it, the
 * page wires up no clicks itself.
 */
import { calls, isPhone, onPage, page, type Piece, same } from '#page'
import type { WidgetBenchOps } from '../../scripts/app/bench/UIUX_Widgets'
import {
  Accordion,
  Button,
  Card,
  Carousel,
  DateField,
  DropList,
  icon,
  PageBody,
  Panel,
  RecordList,
  Row,
  Tabs,
  TextField,
  TitleBar,
} from '../fragments'
import { widgetData } from './widget-data'

const on = calls<WidgetBenchOps>()
/**
 * The option's value comes from its position: Halvern Bank is B0 and Nashik Bank B4. Inserting a
 * bank in the middle therefore shifts the values of those after it; add new ones at the end.
 */
const banks = ['Halvern Bank', 'Canara Nagar Bank', 'Bank of Mandya (Rural)', 'Thanjavur Bank', 'Nashik Bank']

/** The widgets that a screen's definition asks for, as pages write them. Developers see them, and the tests. */
export default page({
  screen: 'UIUX_Widgets',
  title: same('Widgets'),
  layouts: ['IB', 'MB'],
  development: true,
  definition: widgetData,
  // The panel is named terms but toggled as terms_main_div. The list items get the ids termOne,
  // termTwo and termThree from their texts, so a changed text changes the id. The carousel called
  // bare is written out by hand with a single slide and no label, beside the Carousel fragment
  // with three. grid is a const declared further down, so this function may run only after the
  // module has loaded.
  view: () => (
    <>
      <TitleBar title={same('Widgets')} />
      <PageBody>
        <Card title={same('Fields')}>
          <DateField id="birthday" label={same('Date of birth')} />
          <DateField id="visit" label={same('Visit')} />
          <DateField id="from" label={same('From')} />
          <DateField id="until" label={same('Until')} />
          <DropList
            id="bank"
            label={same('Bank')}
            options={banks.map((bank, at) => ({ value: `B${at}`, text: same(bank) }))}
          />
          <TextField id="labels" label={same('Labels')} />
          <div id="amounts" />
          <span id="amountsChosen" />
          <Button id="more" label={same('More')} look="secondary" />
          <Button
            id="openTerms"
            label={same('Terms')}
            data-on-click={onPage((page) => page.toggleModal('terms_main_div'))}
          />
        </Card>
        <div id="moreMenu_main_div">
          <button type="button" class="button quiet">
            {same('Rename')}
          </button>
        </div>
        <Card title={same('Lists')}>
          <RecordList container="payees">
            <Row title={<span id="Payee__name_0" />} />
          </RecordList>
          <ul id="fgp_terms_ul" class="rows">
            {['One', 'Two', 'Three'].map((term) => (
              <li class="row" id={`term${term}`}>
                {same(term)}
              </li>
            ))}
          </ul>
          <ul id="branches">
            <li>
              {same('Karnataka')}
              <ul>
                <li>{same('Mysuru')}</li>
                <li>{same('Hubballi')}</li>
              </ul>
            </li>
            <li>
              {same('Tamil Nadu')}
              <ul>
                <li>{same('Madurai')}</li>
              </ul>
            </li>
          </ul>
        </Card>
        <Card title={same('Grid')}>{grid()}</Card>
        <Carousel id="offers" label={same('Offers')}>
          {['First', 'Second', 'Third'].map((offer) => (
            <p class="card">{same(offer)}</p>
          ))}
        </Carousel>
        <div id="bare" class="swipe">
          <div class="swipe-wrap">
            <p>{same('No bullets')}</p>
          </div>
        </div>
        <Accordion
          parts={['Charges', 'Limits'].map((part) => ({ title: same(part), children: <p>{same(`${part} apply`)}</p> }))}
        />
        <Tabs tabs={['Savings', 'Deposits'].map((tab) => ({ title: same(tab), pane: <p>{same(`${tab} pane`)}</p> }))} />
      </PageBody>
      <Panel name="terms" title={same('Terms')}>
        <Button id="agree" label={same('Agree')} data-on-click={on((app) => app.agreed())} />
      </Panel>
    </>
  ),
})

/**
 * Each name is used twice, for a column's heading and for the id of its cell: y3 gives the cell
 * Rate__y3_0. A name added here adds both, so headings and cells stay in step.
 */
const years = ['y1', 'y2', 'y3', 'y4', 'y5', 'y6', 'y7']
/**
 * Writes the table by hand with the ids of a container called rates: fgp_rates_table, rates_tbody
 * and fgp_rates_row_0. Row 0 has eight cells, the term and seven years. Phones get the short
 * heading y1, other layouts Year y1. The two pairs of arrows stand in their own blocks before the
 * table, as siblings inside one wrapper; scripts that look for them by position depend on that
 * order.
 */
const grid = (): Piece => (
  <div>
    <div>
      <a>{icon('down', 'small')}</a>
      <a>{icon('down', 'small')}</a>
    </div>
    <div>
      <a>{icon('back', 'small')}</a>
      <a>{icon('forward', 'small')}</a>
    </div>
    <table id="fgp_rates_table" class="table">
      <thead>
        <tr>
          <th scope="col">{same('Term')}</th>
          {years.map((year) => (
            <th scope="col">{same(`${isPhone() ? '' : 'Year '}${year}`)}</th>
          ))}
        </tr>
      </thead>
      <tbody id="rates_tbody">
        <tr id="fgp_rates_row_0" rowno={0}>
          <td>
            <span id="Rate__term_0" />
          </td>
          {years.map((year) => (
            <td>
              <span id={`Rate__${year}_0`} />
            </td>
          ))}
        </tr>
      </tbody>
    </table>
  </div>
)
