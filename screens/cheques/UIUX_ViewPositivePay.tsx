/*
 * Lists the cheques announced for an account and shows one of them in full. Choosing an account
 * and pressing the button calls `fetchPositivePayData`; a press on a row calls `viewPosPayItem`
 * with that row. The list, the empty message and the detail step all start hidden, so the script
 * decides which of them is seen.
 */
import { calls, isPhone, page, type Piece, same, screenData, type Text, textFields } from '#page'
import type { ViewPositivePayOps } from '../../scripts/app/cheques/UIUX_ViewPositivePay'
import {
  backButton,
  Beside,
  Button,
  ButtonBar,
  Card,
  EmptyState,
  PageBody,
  RecordList,
  Row,
  Step,
  Summary,
  TitleBar,
} from '../fragments'
import { words } from '../fragments/words'
import { serviceNames } from '../shared/menus/service-names'
import { accountData } from '../shared/requests/data'
import { AccountField } from '../shared/requests/parts'
import { texts } from './texts'

const on = calls<ViewPositivePayOps>()

/**
 * These names serve both as the fields of the `tbPositivePay` node and, through `keyof`, as the
 * names that `cell` accepts.
 */
const listed = textFields('accountNumber', 'chequeNo', 'chequeDate', 'chequeAmt', 'payeeName')
/**
 * Builds the id from node, field and row number: `cell('payeeName')` gives
 * `tbPositivePay__payeeName_0`. The suffix matches that of the row's own id, `btnEdit_0`.
 */
const cell = (field: keyof typeof listed): Piece => <span id={`tbPositivePay__${field}_0`} />

/**
 * Each entry becomes one line of the detail step: the id and the `data-fact` name mark the empty
 * span, the last part is its label. For example, the purpose entry yields a span with id
 * `txtChequePurpose` and fact `optional1`. Five of the fields are also in `listed`; the other
 * five, from `payeeMobile` on, are shown only here.
 */
const details: readonly (readonly [id: string, field: string, name: Text])[] = [
  ['txtAccountNumber', 'accountNumber', words.account],
  ['txtChequeNumber', 'chequeNo', texts.cheque],
  ['txtChequeDate', 'chequeDate', texts.date],
  ['txtChequeAmount', 'chequeAmt', texts.amount],
  ['txtPayeeName', 'payeeName', texts.payee],
  ['txtPayeeMobile', 'payeeMobile', texts.phone],
  ['txtChequePurpose', 'optional1', texts.purpose],
  ['txtChannel', 'channel', texts.channel],
  ['txtCreatedBy', 'createdBy', texts.createdBy],
  ['txtCreatedTS', 'creationTs', texts.createdAt],
]

/**
 * Drawn inside the account card on larger screens and in a bar at the foot of the step on phones.
 * The two conditions exclude each other, so its id occurs once on the page.
 */
const showCheques = (): Piece => (
  <Button id="buttonRow1_main_div" label={texts.showCheques} data-on-click={on((app) => app.fetchPositivePayData())} />
)

/**
 * The account list is registered as `acclisttwo`, the name that the account field gives as its
 * container.
 */
export default page({
  screen: 'UIUX_ViewPositivePay',
  title: serviceNames.positivePay,
  layouts: ['IB', 'MB'],
  definition: screenData({
    nodes: { ...accountData.nodes, tbPositivePay: { list: true, interface: 'viewPositivePay', fields: listed } },
    containers: {
      acclisttwo: accountData.containers.accountlist,
      positivePay: { type: 'LIST', nodes: ['tbPositivePay'], paginationstyle: 'NONE' },
    },
  }),
  view: () => (
    <>
      <TitleBar title={serviceNames.positivePay} back={on((app) => app.cancelPositivePayView())} />
      <PageBody>
        <Step id="positivePayChoice_main_div">
          <Card id="accountNumRow_main_div">
            <AccountField
              id="accountno"
              container="acclisttwo"
              open={on((app) => app.populateAccListVPP())}
              choose={on((app, self) => app.clickAccListVPP(self))}
            />
            {!isPhone() && showCheques()}
          </Card>
          <Card id="positivePayList_main_div" hidden>
            <RecordList container="positivePay">
              <Row
                id="btnEdit_0"
                title={cell('payeeName')}
                note={
                  <>
                    {cell('chequeNo')}
                    {same(' · ')}
                    {cell('accountNumber')}
                  </>
                }
                amount={cell('chequeAmt')}
                amountNote={cell('chequeDate')}
                leads
                data-on-click={on((app, self) => app.viewPosPayItem(self))}
              />
            </RecordList>
          </Card>
          <EmptyState id="noPositivePayData_main_div" icon="cheque" title={texts.noneAnnounced} hidden />
          {isPhone() && <ButtonBar>{showCheques()}</ButtonBar>}
        </Step>
        <Step id="positivePayView_main_div" hidden>
          <Beside>
            <Card>
              <Summary
                facts={details.map(([id, field, name]) => ({ name, value: <span id={id} data-fact={field} /> }))}
              />
            </Card>
          </Beside>
          <ButtonBar id="buttonRow2_main_div">{backButton(on((app) => app.viewPosPayBack()))}</ButtonBar>
        </Step>
      </PageBody>
    </>
  ),
})
