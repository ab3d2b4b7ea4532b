/*
 * Shows past recharges as a list of entries, above which a notice about interrupted recharges
 * offers the bank statement. The data definition and the entries are tied together by names alone:
 * the node and its fields are declared once, and Entries refers to them by joined strings.
 */
import { calls, isPhone, page, screenData, textFields } from '#page'
import type { RechargeHistoryOps } from '../../scripts/app/recharges/UIUX_RechargeHistory'
import { Card, ErrorReport, Notice, PageBody, TitleBar } from '../fragments'
import { Entries } from '../shared/controls'
import { serviceNames } from '../shared/menus/service-names'
import { SeeOrder } from '../shared/orders/see-order'
import { paymentTitles } from '../shared/payments/titles'
import { texts } from './texts'

const on = calls<RechargeHistoryOps>()
/**
 * Used as a computed key in the definition and as the prefix of each field reference, so a rename
 * here reaches both.
 */
const node = 'tbRulvRechargeDetails'
/**
 * All seven fields are shown by Entries, as date, title, amount or one of the four facts. A
 * reference joins node and field with two underscores: tbRulvRechargeDetails__rchrgtimestamp. A
 * misspelt one is just another string, which the template literals do not check.
 */
const fields = textFields(
  'rechargeEntityReference',
  'providerName',
  'rechargeAmount',
  'rechargeExternalRef',
  'rechargeStatus',
  'rchrgtimestamp',
  'rechargeServiceType',
)

/**
 * The container takes 25 records a page in the 'APPEND' style.
 */
export default page({
  screen: 'UIUX_RechargeHistory',
  title: paymentTitles.rechargeHistory,
  layouts: ['IB', 'MB'],
  definition: screenData({
    nodes: { [node]: { list: true, fields } },
    containers: { RechargeTransactionLogs: { type: 'LIST', paginationstyle: 'APPEND', pagesize: 25, nodes: [node] } },
  }),
  view: () => (
    <>
      <TitleBar title={paymentTitles.rechargeHistory} back={on((app) => app.paymentHistoryBack())} />
      <PageBody>
        <Notice>
          <p>{texts.interrupted}</p>
          <SeeOrder label={serviceNames.statement} opens="UIUX_BankStatement" look="secondary" small />
        </Notice>
        <Card>
          <Entries
            container="RechargeTransactionLogs"
            caption={paymentTitles.rechargeHistory}
            date={`${node}__rchrgtimestamp`}
            title={`${node}__providerName`}
            titleName={texts.operator}
            amount={`${node}__rechargeAmount`}
            empty={texts.none}
            facts={[
              { name: texts.number, field: `${node}__rechargeEntityReference` },
              { name: texts.kind, field: `${node}__rechargeServiceType` },
              { name: texts.operatorReference, field: `${node}__rechargeExternalRef` },
              { name: texts.status, field: `${node}__rechargeStatus` },
            ]}
          />
        </Card>
      </PageBody>
      {isPhone() && <ErrorReport />}
    </>
  ),
})
