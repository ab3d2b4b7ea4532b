/*
 * Draws a bench for trying which customer may use which service or transfer from which account.
 * The order of use is to choose a customer, sign in, choose an account and then press one of the
 * buttons for the checks. Most buttons call the bench's script, while adding a payee calls the
 * application directly. An amount field stands in a card of its own.
 */
import { calls, isPhone, onPage, page, same } from '#page'
import type { GatesBenchOps } from '../../scripts/app/bench/UIUX_GatesBench'
import { AmountField, BrandBar, Button, ButtonBar, Card, DropList, PageBody, TitleBar } from '../fragments'

const on = calls<GatesBenchOps>()
/**
 * Shows the raw value as its own text: 'nri' becomes value 'nri' with the label nri, the same in
 * all languages.
 */
const options = (values: readonly string[]): { value: string; text: ReturnType<typeof same> }[] =>
  values.map((value) => ({ value, text: same(value) }))

/** Who may do what with which account; payees and amounts beside it. */
export default page({
  screen: 'UIUX_GatesBench',
  title: same('Account gates'),
  layouts: ['IB', 'MB'],
  development: true,
  // The account list is drawn without options, unlike the customers and services. The status role
  // makes screen readers announce an answer when its text changes.
  view: () => (
    <>
      {isPhone() ? <TitleBar title={same('Account gates')} /> : <BrandBar />}
      <PageBody>
        <Card title={same('Account gates')}>
          <DropList
            id="gateCustomer"
            label={same('Customer')}
            options={options(['mandate', 'nri', 'resident', 'minorplus'])}
          />
          <input type="hidden" id="captcha_input_text" />
          <Button label={same('Sign in')} look="secondary" data-on-click={on((app) => app.signInForGates())} />
          <DropList id="gateAccount" label={same('Account')} />
          <DropList
            id="gateService"
            label={same('Service')}
            options={options(['Stop_Cheque_Pay_Inquiry', 'RECHARGE-MOBILE', 'Card_Limit-Increase_Decrease'])}
          />
          <ButtonBar>
            <Button label={same('Use the service')} data-on-click={on((app) => app.askServiceGate())} />
            <Button
              label={same('Transfer from it')}
              look="secondary"
              data-on-click={on((app) => app.askTransferGate())}
            />
            <Button
              label={same('Add a payee')}
              look="secondary"
              data-on-click={onPage((page) => page.morvane.app.beneAddLimit('TM'))}
            />
          </ButtonBar>
          <p id="gateAnswer" role="status" />
        </Card>
        <Card>
          <AmountField id="gateAmount" label={same('Amount')} />
        </Card>
      </PageBody>
    </>
  ),
})
