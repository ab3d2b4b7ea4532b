import { type Call, type Piece, same, type Text } from '#page'
import { DropList, icon, type SummaryProps, TextField } from '../fragments'
import { PaymentEnd } from '../shared/payments/parts'
import { paymentTitles } from '../shared/payments/titles'
import { figures } from '../shared/transfers/parts'
import { categories } from './categories'
import { texts } from './texts'

type Fact = SummaryProps['facts'][number]
export const fact = (name: Text, id: string): Fact => ({ name, value: figures(id) })
/** A line whose name is the biller's: a script writes it at `<id>_lbl`. */
export const billersFact = (id: string): Fact => ({ name: <span id={`${id}_lbl`} />, value: figures(id) })
export const billDays = [fact(texts.billDate, 'summ_billdate'), fact(texts.dueDate, 'summ_duedate')]

/** A field to type in and a list for each thing that a biller may ask. Its script: `new AuthenticatorFields(…)`. */
export const AuthenticatorFields = ({ stem, count, typed }: { stem: string; count: number; typed?: Call }): Piece => (
  <div class="authenticators">
    {Array.from({ length: count }, (_, at) => {
      const field = { label: same('–'), optional: true, hidden: true }
      return [
        <TextField id={`${stem}${at + 1}`} {...field} maxlength={100} autocomplete="off" data-on-change={typed} />,
        <DropList id={`${stem}${at + 1}d`} {...field} class="skipstyle" />,
      ]
    })}
  </div>
)

/** A row of the registered billers. One of the pictures is shown: the first, for a category without its own. */
export const RegisteredBiller = (): Piece => (
  <>
    <span id="billerCategory_icon_0" class="badge">
      {Object.entries({ '': { icon: 'payments' } as const, ...categories }).map(([category, { icon: picture }]) => (
        <span data-category={category}>{icon(picture)}</span>
      ))}
    </span>
    <span class="row-main">
      <span id="ViewPayBills__billerNickName_0" />
      <span class="row-note">
        <span id="ViewPayBills__billerFullName_0" />
        {same(' · ')}
        {figures('ViewPayBills__auth1_0')}
      </span>
    </span>
  </>
)

export const BillEnd = ({ done, facts = [] }: { done: Call; facts?: readonly Fact[] }): Piece => (
  <PaymentEnd
    title={texts.paid}
    done={done}
    facts={facts}
    lookUp={{ note: texts.unknownNote, label: paymentTitles.billHistory, opens: 'UIUX_PaymentHistory' }}
  />
)
