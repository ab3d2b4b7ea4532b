/*
 * Supplies the data and the common form for visits at the customer's door. A screen passes its
 * ids, submit operation and optional extra field; `DoorstepPage` puts that field between the
 * account and the amount and wires the remaining actions to the operations typed as `DoorstepOps`.
 * Those operations must therefore be available on each screen that uses it.
 */
import { type Call, calls, isPhone, type Piece, screenData, type Text, textFields } from '#page'
import type { DoorstepOps } from '../../scripts/app/cheques/doorstep/doorstep-ops'
import { type DoorstepFields, doorstepPlaces } from '../../scripts/app/cheques/places'
import { AmountField, Summary } from '../fragments'
import { words } from '../fragments/words'
import { AccountField, RequestPage } from '../shared/requests/parts'
import { texts as common } from '../shared/requests/texts'
import { texts } from './texts'

const on = calls<DoorstepOps>()

/**
 * This uses its own account node in place of the shared one. The account field reads its number
 * from `AcctDataDSB__foracid`, so node and field names must stay in step with it.
 */
export const doorstepData = screenData({
  nodes: { AcctDataDSB: { list: true, fields: textFields('foracid', 'note') } },
  containers: { accountlist: { type: 'LIST', nodes: ['AcctDataDSB'], paginationstyle: 'NONE' } },
})

interface DoorstepProps {
  title: Text
  /**
   * Gives the ids of the account, amount and mobile elements. Whether `count` is set also decides
   * the label ids: `tot_amt_cheq_lbl` with it, `trans_amt_lbl` without it.
   */
  fields: DoorstepFields
  /**
   * Falls back to the plain amount wording, and labels both the input and the matching fact.
   */
  amount?: Text
  /**
   * The one action that differs per service; leaving, finishing and the terms are wired the same
   * for all.
   */
  submit: Call
  /** The field that this service has beside account and amount. */
  children?: Piece
}
/** The form of a visit at the customer's door. Its script: `Doorstep`. */
export const DoorstepPage = ({ title, fields, amount = texts.amount, submit, children }: DoorstepProps): Piece => (
  <RequestPage
    title={title}
    places={doorstepPlaces(isPhone())}
    terms={{
      open: on((app) => app.termspop()),
      agree: on((app) => app.termsOK()),
      decline: on((app) => app.termsCancel()),
    }}
    proceed={submit}
    proceedLabel={common.send}
    leave={on((app) => app.backClickEvent())}
    finish={on((app) => app.DonePickup())}
    last={false}
    about={[texts.weCall, texts.askForCard]}
    facts={{ amount, account: words.account, cheque: texts.cheque, count: texts.count }}
    done={{ note: texts.weCall }}
  >
    <AccountField
      id={fields.account}
      labelId={fields.count ? 'select_acc_chq_lbl' : 'select_acc_lbl'}
      number="AcctDataDSB__foracid"
      open={on((app) => app.openDropDown())}
      choose={on((app, self) => app.validateAccNumber(self))}
    />
    {children}
    <AmountField
      id={fields.amount}
      labelId={fields.count ? 'tot_amt_cheq_lbl' : 'trans_amt_lbl'}
      label={amount}
      data-on-input={on((app, self, event) => app.TransactionAmountValidation(self, event))}
      data-on-blur={on((app, self) => app.amountcheck(self))}
    />
    <Summary
      facts={[
        { name: texts.comeTo, value: <span id="visitedAddress" /> },
        { name: texts.callOn, value: <span id={fields.mobile} class="figures" /> },
      ]}
    />
  </RequestPage>
)
