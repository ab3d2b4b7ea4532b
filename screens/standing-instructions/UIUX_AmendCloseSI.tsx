import { calls, page, type Piece } from '#page'
import type { AmendCloseSIOps } from '../../scripts/app/standing-instructions/UIUX_AmendCloseSI'
import { amendFields, amendId } from '../../scripts/app/standing-instructions/vocabulary'
import {
  AmountField,
  backButton,
  Beside,
  Button,
  ButtonBar,
  Card,
  DateField,
  PageBody,
  Step,
  Summary,
  TitleBar,
} from '../fragments'
import { words } from '../fragments/words'
import { fact } from '../shared/controls'
import { figures } from '../shared/transfers/parts'
import { amendData } from './data'
import { facts, Frequency, InstructionSteps, Offer, Priority, SignedSummary, SignOffPanels, Unknown } from './parts'
import { texts } from './texts'

const on = calls<AmendCloseSIOps>()
const bank = calls<HalvernApp>('halvern.app')
const edit = on((app) => app.editSI())

const form = (): Piece => (
  <Step id="amend_row_main_div">
    <Beside even>
      <Card title={texts.sides}>
        <Summary
          facts={[
            { name: words.from, value: figures(amendId('fromAcctNo')) },
            { name: texts.payee, value: fact('name') },
            { name: words.to, value: figures(amendId('benAcctNo')) },
            { name: texts.start, value: figures(amendId('pmtFrDt')) },
            { name: texts.number, value: figures(amendId('solId')) },
          ]}
        />
      </Card>
      <Card title={texts.schedule}>
        <div class="fields">
          <AmountField id={amendFields.amount} labelId="lblAmount" label={texts.amount} />
          <Frequency id={amendFields.frequency} labelId="lblPaymentExec" />
          <DateField id={amendFields.end} labelId="lblExpiryDate" label={texts.end} />
          <Priority
            id={amendFields.priority}
            labelId="lblPriority"
            data-on-change={on((app, self) => app.editpriorityvalue(self))}
          />
        </div>
      </Card>
    </Beside>
    <ButtonBar id="closeupdate_navbar_ul">
      <Button id="updateSI" label={texts.update} data-on-click={bank((app) => app.ACSIConfirmupdate())} />
      <Button label={texts.close} look="secondary" data-on-click={bank((app) => app.ACSIcancel())} />
    </ButtonBar>
  </Step>
)

const summary = (): Piece => (
  <Card title={texts.amendHeading} titleId="txtContext">
    <Summary
      facts={facts({
        amount: 'amt',
        frequency: true,
        account: 'fromAccNo',
        name: true,
        payee: 'benfAccNo',
        end: 'endDate',
        priority: 'si_priority',
        number: 'insNo',
      })}
    />
  </Card>
)

export default page({
  screen: 'UIUX_AmendCloseSI',
  title: texts.amendTitle,
  layouts: ['IB', 'MB'],
  definition: amendData,
  view: () => (
    <>
      <TitleBar id="header11" title={texts.amendTitle} back={on((app) => app.stepBack())} />
      <PageBody>
        <InstructionSteps />
        {form()}
        <SignedSummary id="confirm_row_main_div" summary={summary()} edit={edit} referenceId="refNo">
          <Offer id="closeoffer_main_div" note={texts.closeNote} hidden>
            <ButtonBar id="editconfirmcancel_navbar_ul">
              <Button label={texts.closeNow} look="danger" data-on-click={on((app) => app.confirmCloseSI())} />
              {backButton(edit)}
            </ButtonBar>
          </Offer>
        </SignedSummary>
        <Unknown look={bank((app) => app.ACSIinfoCB())} />
      </PageBody>
      <SignOffPanels referenceId="refNo" />
    </>
  ),
})
