/*
 * Builds the pieces of a transfer to a registered payee: the page with its payee list, and the
 * parts that show the chosen payee, the recipient, the bank and the terms. Control starts in
 * PayeeList, where choosing a row calls onselectBeneficairy. The pieces hold no state: values are
 * empty elements with ids, to be filled at run time, and actions go to the script through `on`.
 * Some ids differ between phone and web, so a renamed id has to be followed up for both.
 */
import { calls, isPhone, type Piece, same, type Text } from '#page'
import type { TransferOps } from '../../scripts/app/shared/transfers/ops'
import type { PayeeOps } from '../../scripts/app/transfers/registered/payee-ops'
import type { TermsOps } from '../../scripts/app/transfers/transfer-terms'
import { Button, Card, EmptyState, PageBody, RecordList, Row, Step, Summary, TitleBar } from '../fragments'
import { Awaited, Terms } from '../shared/controls'
import { ListSearch, NothingFound } from '../shared/controls/list-search'
import { serviceNames } from '../shared/menus/service-names'
import { payeeTexts } from '../shared/payees/texts'
import { MinorLimits } from '../shared/transfers/minor-limits'
import { figures, onWeb, TransferPanels, TransferSteps } from '../shared/transfers/parts'
import { texts } from './texts'

/**
 * The intersection lets one `on` reach the operations of all three contracts, so a screen that
 * uses these pieces has to be backed by a script with the handlers they name.
 */
const on = calls<TransferOps & PayeeOps & TermsOps>()

/** The page of a transfer to a registered payee: their list, then the steps that are its children. */
export const PayeeTransferPage = ({ title, children }: { title: Text; children: Piece }): Piece => (
  <>
    <TitleBar title={title} id={isPhone() ? 'HeaderValue' : 'HED3'} back={on((app) => app.proceedback())} />
    <PageBody>
      <TransferSteps />
      <PayeeList />
      {children}
    </PageBody>
    <TransferPanels />
    <MinorLimits />
  </>
)

/**
 * The row is written once, and its ids are the elements of benef_to_list with _0 added:
 * Account__PayeeName becomes Account__PayeeName_0. A field renamed in the data has to be renamed
 * here too. NothingFound belongs to a search without a match and sits inside Awaited; EmptyState
 * belongs to a customer without payees, stands outside it and starts hidden. Phone and web differ
 * in the id of the step and in the handler that typing calls: mobileBenSearch or
 * setSearchCriteria.
 */
const PayeeList = (): Piece => (
  <Step id={isPhone() ? 'BeneficiaryDetailsRow_main_div' : 'beneflist_main_div'}>
    <Card {...onWeb(texts.whereTo)}>
      <Awaited id="payees_awaited" retry={on((app) => app.populateBeneficiaries())}>
        <ListSearch
          id="searchPayee"
          rowId="searchiconrow_main_div"
          label={payeeTexts.find}
          typed={
            isPhone() ? on((app, self) => app.mobileBenSearch(self)) : on((app, self) => app.setSearchCriteria(self))
          }
        />
        <RecordList container="benef_to_list">
          <Row
            icon="person"
            leads
            title={<span id="Account__PayeeName_0" class="otherbankaccname" data-text="" />}
            note={
              <>
                <span id="Account__PayeeNickName_0" class="otherbankaccnickname" />{' '}
                <span id="Account__BankName_0" class="otherbankname" />
                <br />
                <span id="Account__AccNum_0" class="otherbankaccnum figures" />
              </>
            }
            data-on-click={on((app, self) => app.onselectBeneficairy(self))}
          />
        </RecordList>
        <NothingFound id="noPayeeFound" />
      </Awaited>
      <EmptyState
        id="nobenef_row_main_div"
        icon="people"
        title={texts.noPayees}
        hidden
        action={
          <Button
            label={serviceNames.addPayee}
            icon="plus"
            data-opens="UIUX_AddBeneficiary"
            data-on-click={on((app) => app.addPayee())}
          />
        }
      >
        {texts.noPayeesNote}
      </EmptyState>
    </Card>
  </Step>
)

/** The chosen payee, above the entry. */
export const ChosenPayee = (): Piece => (
  <Summary
    facts={[
      {
        name: texts.to,
        value: (
          <>
            <b id={isPhone() ? 'details_toaccNum' : 'ToAccount'} />{' '}
            <span id={isPhone() ? 'details_toaccType' : 'to_nickname'} class="payee-nick" />
            <span id="chosen_account" class="payee-line">
              {figures('toaccnum')} <span id="to_bankadd" class="payee-line" />
            </span>
          </>
        ),
      },
      { name: texts.newPayeeLimit, value: <span id="newPayeeLimit" class="figures" />, optional: true },
    ]}
  />
)

/**
 * By mobile number the place of the name holds the MMID. Nobody but the customer can tell whether the number that they
 * have typed is their payee's.
 */
export const Recipient = (): Piece => (
  <>
    <span id="to_byMobile" class="dispnone">
      {figures('to_mobile')}
      <br />
      {same('MMID ')}
    </span>
    <span id="toacc_name" />
    <span id="to_byAccount">
      <br />
      {figures('toacc_num')}
    </span>
    <span id="to_whose" class="hint payee-line dispnone">
      {texts.isTheirNumber}{' '}
      <b>
        <span id="to_payee" />
      </b>
    </span>
  </>
)
/**
 * The address and the code get lines of their own through the class payee-line. The id to_BankAdd
 * differs from to_bankadd in ChosenPayee only by its capitals; getElementById minds case, so these
 * are two elements and each has to be filled by its exact name.
 */
export const PayeeBank = (): Piece => (
  <>
    <span id="to_BankAdd" />
    <span id="to_PayeeAddress" class="payee-line" />
    <span id="to_ifsccode" class="payee-line figures" />
  </>
)

/** Without children the text is that of a data file. */
export const TransferTerms = ({ children }: { children?: Piece }): Piece => (
  <div id="Terms_tc_main_div">
    <Terms
      id="tcCheckbox"
      panel="tcrow"
      textId="tcText"
      open={on((app) => app.loadOfflineTCRTGSData())}
      agree={on((app) => app.agreeToTerms())}
      decline={on((app) => app.declineTerms())}
    >
      {children}
    </Terms>
  </div>
)
