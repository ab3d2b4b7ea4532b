/*
 * Defines a small screen with a paged payee table, a note field and an order form, and puts it
 * into the running app. The data definition names the nodes and containers, the view carries the
 * elements whose ids match them, and openPayees serves both in answer to the app's own requests.
 * The node Payee belongs to the table and to the details form at once, which lets the note follow
 * the chosen row. Served files have to be in place before the app asks for the screen.
 */
import type { Page } from 'playwright-core'
import { calls, field, onPage, page, same, screenData } from '#page'
import type { PageSource } from '#page'
import { write, type Writing } from '../../../build/page/jsx-runtime'

/** The smallest page that has a paged table of entries, the form beside it and a form for a new order. */
const payeeData = screenData({
  nodes: {
    Payee: {
      list: true,
      interface: 'TestPayees',
      fields: {
        name: field.text({ maxlen: 20 }),
        limit: field.amount(),
        since: field.date(),
        kind: field.text(),
        note: field.text(),
      },
    },
    Order: {
      interface: 'TestOrder',
      fields: {
        amount: field.amount({ mand: 'Y', minval: 1 }),
        remarks: field.text({ maxlen: 10 }),
        on: field.date(),
        code: field.text({ pattern: '^[A-Z]{4}$' }),
      },
    },
  },
  containers: {
    payees: {
      type: 'TABLE',
      nodes: ['Payee'],
      elements: ['Payee__name', 'Payee__limit', 'Payee__since', 'Payee__kind'],
      paginationstyle: 'PAGE1',
      pagesize: 10,
    },
    details: { type: 'FORM', nodes: ['Payee'], elements: ['Payee__note'] },
    order: { type: 'FORM', nodes: ['Order'] },
  },
})

/**
 * Handlers made with this receive morvane.data of the running page, and the element itself as a
 * second argument where they need it.
 */
const onData = calls<MorvaneData>('morvane.data')
/**
 * The screen name is written once, here. The served file names, the id of the main element and the
 * call that loads the screen all take it from this object, so they cannot drift apart.
 */
const source = page({
  screen: 'UIUX_TestPayees',
  title: same('-'),
  layouts: ['IB'],
  definition: payeeData,
  // The table body holds a single hidden row whose ids end in 0. The tests find further rows under
  // the same ids with higher endings, such as Payee__name_3, so a new cell needs an id that starts
  // from 0 in the same way and an entry among the container's elements.
  view: () => (
    <>
      <header id="header" class="header" />
      <div id="body_wrapper_div">
        <table id="fgp_payees_table">
          <thead>
            <tr>
              <th>
                <input
                  type="CHECKBOX"
                  id="payees_0"
                  class="group-checkable"
                  data-on-change={onPage((page) => page.morvane.util.selectAll('fgp_payees_table'))}
                />
              </th>
              <th />
              <th />
              <th />
              <th />
            </tr>
          </thead>
          <tbody id="payees_tbody">
            <tr id="fgp_payees_row_0" class="viewhidden" data-on-click={onData((data, self) => data.rowClicked(self))}>
              <td>
                <input type="CHECKBOX" id="payees_selcb_0" class="group-checkable" />
              </td>
              <td>
                <input type="text" id="Payee__name_0" />
              </td>
              <td>
                <input type="text" id="Payee__limit_0" />
              </td>
              <td>
                <span id="Payee__since_0" />
              </td>
              <td>
                <select id="Payee__kind_0">
                  <option value="select">-</option>
                  <option value="own">1</option>
                  <option value="other">2</option>
                </select>
              </td>
            </tr>
          </tbody>
        </table>
        <input
          type="text"
          id="fgp_payees_cp"
          class="pagination-input"
          data-on-change={onData((data) => data.changePage('payees', 'S'))}
        />
        <span id="fgp_payees_tp" /> <span id="fgp_payees_pr" />
        <button type="button" id="next" data-on-click={onData((data) => data.changePage('payees', 'N'))}>
          {'>'}
        </button>
        <input type="text" id="Payee__note" />
        <input
          type="text"
          id="Order__amount"
          data-on-input={onPage((page, self) => page.morvane.util.formatAmount(self))}
        />{' '}
        <input type="text" id="Order__remarks" /> <input type="text" id="Order__on" />{' '}
        <input type="text" id="Order__code" />
      </div>
    </>
  ),
})

/** Serves the page beside the app's own and opens it. */
export async function openPayees(app: Page): Promise<void> {
  // The routes must be set before loadScreen runs, or its requests would go past them.
  await serve(app, source)
  // The name is handed over as an argument because the callback runs in the browser, where source
  // does not exist.
  await app.evaluate((screen) => loader.loadScreen(screen, 'IB', 0), source.screen)
  await app.locator(`[id="scr_${source.screen}_main"]:visible`).waitFor()
}

/**
 * Answers three requests for the screen: its markup, its definition and its script. Other requests
 * are not touched by these patterns.
 */
async function serve(app: Page, { screen, view, definition }: PageSource): Promise<void> {
  const writing: Writing = { language: 'en', layout: 'IB', ids: new Set(), problems: [] }
  // The layout and language in this file name have to agree with those in the writing object and
  // with the 'IB' given to loadScreen.
  await app.route(`**/${screen}_IB_en.html`, (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: `<div id="scr_${screen}_main" class="rolepage">${write(view, writing)}</div>`,
    }),
  )
  await app.route(`**/${screen}_IB.json`, (route) => route.fulfill({ json: definition }))
  // The script is empty because the handlers are already part of the markup, but the request still
  // gets a proper answer.
  await app.route(`**/${screen}.js`, (route) => route.fulfill({ contentType: 'text/javascript', body: '' }))
}
