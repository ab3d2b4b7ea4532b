/*
 * Connects the maturity instruction page to one MaturityFlow, created on load. Handlers either
 * open a picker, pass a pressed row to the flow or its form, or move the flow on or back, so none
 * of them may run before the load handler.
 */
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { MaturityFlow } from './maturity/flow'

let flow: MaturityFlow
const back = (): void => flow.back()

const app = screenOps(
  {
    load_UIUX_UpdateMaturityInstructions: (): void => {
      flow = new MaturityFlow()
      void flow.open()
    },
    populateAccList: (): void => flow.deposits.open(),
    onClickAcctList: (row: Element): void => {
      // The row must be taken before the read, which asks about whichever deposit the picker holds
      // as chosen.
      flow.deposits.take(row)
      void flow.read()
    },
    lastfunction: (): void => void flow.read(),
    populateMaturityList: (): void => flow.form.kinds.open(),
    onClickMaturityList: (row: Element): void => flow.form.takeKind(row),
    populateRenewalList: (): void => flow.form.renewals.open(),
    onClickRenewalList: (row: Element): void => flow.form.takeRenewal(row),
    populateDepositAcc: (): void => flow.form.accounts.open(),
    onClickDepositAcc: (row: Element): void => void flow.chooseAccount(row),

    matInstrContinue: (): void => void flow.goOn(),
    UMIConfirm: (): void => void flow.confirm(),
    UMIEditBtn: back,

    backClickEvent: back,
    cancelUpdateMaturityInstructions: (): void => flow.cancel(),
    closeChequeBookRequestMb: (): void => flow.close(),
  },
  { window: { backPressed: backKey(back) } },
)
export type MaturityOps = typeof app
