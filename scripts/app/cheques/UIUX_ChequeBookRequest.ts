/*
 * Joins the page's handlers to a BookForm that each load makes anew. The load handler has to come
 * first, since the order, the lists and leaving all go through `form` at the moment they are
 * called. The web and mobile names for submitting and leaving share one function each.
 */
import { screenOps } from '#morvane'
import { requestOps } from '../shared/requests/kit'
import { BookForm } from './books/book-form'
import { checkDigits } from './fields'

let form: BookForm
const { populateAccList, onClickAcctList, back, backPresssed_DIY: backPressed } = requestOps(() => form.road)
const submit = (): void => void form.submit()
const leave = (): void => form.road.leave()

const app = screenOps(
  {
    load_UIUX_ChequeBookRequest: (): void => void (form = new BookForm()).open(),
    populateAccList,
    onClickAcctList,
    populateDisFlagList: (): void => form.dispatch.open(),
    onClickDisFlagList: (row: HTMLElement): void => void form.dispatch.take(row),
    validatechequeno: checkDigits,
    submitChequeBookReq: submit,
    submitChequeBookReqMb: submit,
    cancelChequeBookReq: leave,
    doneChequeBookReq: leave,
    doneChequeBookReqMb: leave,
    back,
  },
  { window: { backPressed } },
)
export type BookOps = typeof app
