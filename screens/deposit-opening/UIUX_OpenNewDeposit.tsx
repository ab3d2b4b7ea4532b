/*
 * Assembles the screen for opening a deposit from parts defined beside it: details, nominee,
 * summary and results, with the tax form as a separate panel. All steps are drawn together and
 * start hidden, so moving on means revealing another step, not drawing it anew.
 */
import { isPhone, page, screenData, textFields } from '#page'
import { ErrorReport, PageBody, Steps, TitleBar, Waiting } from '../fragments'
import { words } from '../fragments/words'
import { serviceNames } from '../shared/menus/service-names'
import { texts as nominee } from '../shared/nominee/texts'
import { on } from './calls'
import { details } from './details'
import { form60, form60Link } from './form60'
import { nomineeStep, results, summary } from './later-steps'

/**
 * Each list shows one node. The container keys and the pairs such as `Deptype__type` or
 * `AcctData__avlBal` are repeated as plain strings in the pickers of the details step, so a rename
 * here has to be carried over there.
 */
const definition = screenData({
  nodes: {
    AcctData: { list: true, interface: 'AccountListIface', fields: textFields('acctId', 'avlBal') },
    Deptype: { list: true, interface: 'DepositTypes', fields: textFields('type') },
    proddtls: { list: true, interface: 'ProductTypeDD', fields: textFields('prodname') },
    tend: { list: true, interface: 'tenureDays', fields: textFields('days') },
    matins: { list: true, interface: 'maturityIns', fields: textFields('instruction') },
  },
  containers: {
    accountlist: { type: 'LIST', nodes: ['AcctData'], paginationstyle: 'NONE' },
    depList: { type: 'LIST', nodes: ['Deptype'], paginationstyle: 'NONE' },
    productlist: { type: 'LIST', nodes: ['proddtls'], paginationstyle: 'NONE' },
    tenuredayslist: { type: 'LIST', nodes: ['tend'], paginationstyle: 'NONE' },
    matlist: { type: 'LIST', nodes: ['matins'], paginationstyle: 'NONE' },
  },
})

export default page({
  screen: 'UIUX_OpenNewDeposit',
  title: serviceNames.openDeposit,
  layouts: ['IB', 'MB'],
  definition,
  // The three ids must stay in the same order and number as the three names. The results have no
  // entry among them, as they come after the last check.
  view: () => (
    <>
      <TitleBar title={serviceNames.openDeposit} back={on((app) => app.backClickEventForMobileNavigataion())} />
      <PageBody>
        <Steps
          id="deposit_steps"
          ids={isPhone() ? ['step1', 'step2', 'step3'] : ['userdetails_row_ul', 'nominee_row_ul', 'summary_row_ul']}
          names={[words.details, nominee.nominee, words.stepCheck]}
        />
        <Waiting id="deposit_waiting" lines={5} />
        {form60Link()}
        {details()}
        {nomineeStep()}
        {summary()}
        {results()}
      </PageBody>
      {form60()}
      {isPhone() && <ErrorReport />}
    </>
  ),
})
