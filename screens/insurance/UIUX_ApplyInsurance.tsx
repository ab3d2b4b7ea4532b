/*
 * Draws the insurance menu with one card for the government schemes and one for the partners. On
 * the phone the partners are a flat list of kinds; on the site `level` walks the tree of web rows
 * and nests tabs until it reaches products. The view must not run before the module has loaded,
 * since it uses constants declared further down.
 */
import { type Call, calls, isPhone, page, type Piece } from '#page'
import { kinds } from '../../scripts/app/insurance/partners/phone-rows'
import { type WebRow, webRows } from '../../scripts/app/insurance/partners/web-rows'
import type { InsuranceMenuOps } from '../../scripts/app/insurance/UIUX_ApplyInsurance'
import { Button, Card, Row, Rows } from '../fragments'
import { MenuFrame } from '../shared/menus/menu-frame'
import { texts as menu } from '../shared/menus/texts'
import { rowNames } from './names'
import { Disclaimer, PhoneRows } from './partner-pages'
import { schemeNames, schemeNotes, texts } from './texts'

const on = calls<InsuranceMenuOps & MorvaneApp>()
/** The unit makes its operations from the same table. */
const callOf = ({ call }: WebRow): Call => calls<Record<string, () => void>>()((app) => app[call]!())

export default page({
  screen: 'UIUX_ApplyInsurance',
  title: menu.insurance,
  layouts: ['IB', 'MB'],
  // The second scheme's line starts with dispnone while the first shows at once. The disclaimer is
  // added for the site alone, because there the product rows stand on this very page.
  view: () => (
    <>
      <MenuFrame screen="UIUX_ApplyInsurance" title={menu.insurance} back={on((app) => app.backPresssed())}>
        <Card title={texts.government}>
          <ul class="rows">
            <li id="pmjjbyRow_ul">
              {schemeRow(
                'PMJJBY',
                on((app) => app.pmjjbyInsuranceDetailscheck()),
              )}
            </li>
            <li id="pmsbyRow_ul" class="dispnone">
              {schemeRow(
                'PMSBY',
                on((app) => app.pmsbyInsurance()),
              )}
            </li>
          </ul>
        </Card>
        <Card title={texts.partners}>
          {isPhone() ? (
            <PhoneRows rows={kinds} call={on((app, self) => app.applyInsurance(self))} />
          ) : (
            <div>{level(webRows)}</div>
          )}
        </Card>
      </MenuFrame>
      {!isPhone() && <Disclaimer />}
    </>
  ),
})

/**
 * One key picks both the name and the note, so a further scheme needs an entry in each table.
 */
const schemeRow = (scheme: keyof typeof schemeNames, call: Call): Piece => (
  <Row icon="insurance" leads title={schemeNames[scheme]} note={schemeNotes[scheme]} data-on-click={call} />
)

/**
 * Read by depth, so the order matters: 0 is the kind, 1 the insurer, 2 the cover. A fourth level
 * of tabs would have no name.
 */
const levelNames = [texts.kind, texts.insurer, texts.cover]

/** A line of tabs with what stands below each, down to the products. */
function level(rows: readonly WebRow[] = [], depth = 0): Piece {
  // Only the first row decides, so the rows of one level must all have panels or all be products.
  // An empty or absent list ends as an empty Rows.
  if (!rows[0]?.panel) return <Rows>{rows.map(product)}</Rows>
  return (
    <>
      <div class="insurer-tabs" role="group" aria-label={levelNames[depth]}>
        <span aria-hidden="true">{levelNames[depth]}</span>
        {rows.map((row) => (
          <Button id={row.id} look="secondary" small label={rowNames[row.name]} data-on-click={callOf(row)} />
        ))}
      </div>
      {rows.map((row) => (
        <div id={`${row.panel}_main_div`} class="dispnone">
          {level(row.rows, depth + 1)}
        </div>
      ))}
    </>
  )
}

/**
 * A row's `call` must name an operation that exists: the `!` in callOf only quiets the type
 * checker, and a wrong name throws when the call runs.
 */
const product = (row: WebRow): Piece => (
  <Row
    id={row.id}
    icon="insurance"
    leads
    title={rowNames[row.name]}
    note={texts.atInsurer}
    data-on-click={callOf(row)}
  />
)
