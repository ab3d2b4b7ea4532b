import { calls, isPhone, page } from '#page'
import type { TaxEnquiryOps } from '../../scripts/app/statements/UIUX_TDSEnquiry'
import { backButton, ButtonBar, Card, PageBody, rupees, Step, Summary, TitleBar } from '../fragments'
import { Awaited, Picker } from '../shared/controls'
import { serviceNames } from '../shared/menus/service-names'
import { taxData } from './data'
import { tax } from './texts'

const on = calls<TaxEnquiryOps>()

export default page({
  screen: 'UIUX_TDSEnquiry',
  title: serviceNames.tdsEnquiry,
  layouts: ['IB', 'MB'],
  definition: taxData,
  view: () => (
    <>
      <TitleBar title={serviceNames.tdsEnquiry} back={on((app) => app.backEvent())} />
      <PageBody>
        <Step>
          <Card class="lone-form">
            <Picker
              id="TDS_FY"
              openerId="SelectFinancialYear"
              label={tax.year}
              hint={tax.yearHint}
              missing={tax.year}
              container="yearlist"
              text="Datedet__reqyr"
              short
              open={on((app) => app.populateyearList())}
              choose={on((app, self) => app.clickyearList(self))}
            />
            <Awaited id="taxFigures" icon="tax" empty={tax.none} retry={on((app) => app.getTDSdetails())}>
              <div id="TDS_TotalTaxRow_main_div">
                <p class="lede">{tax.deducted}</p>
                <p class="amount large">{rupees('msgBdy_1__ttlTxDductd')}</p>
              </div>
              <Summary
                id="TDSsummaryRow_main_div"
                facts={[
                  { name: tax.earned, value: rupees('msgBdy_1__ttlIntrstErnd') },
                  { name: tax.projected, value: rupees('msgBdy_1__prjcIncme') },
                  { name: tax.refunded, value: rupees('msgBdy_1__txRefnd') },
                  { name: tax.waived, value: rupees('msgBdy_1__wvdIntrst') },
                  { name: tax.branch, value: <span id="msgBdy_1__brchId" /> },
                ]}
              />
            </Awaited>
          </Card>
          {!isPhone() && <ButtonBar>{backButton(on((app) => app.closeTDSEnquiry()))}</ButtonBar>}
        </Step>
      </PageBody>
    </>
  ),
})
