/*
 * Handles requests for cheque books, the status of a cheque and stopping a range of cheques.
 * Status and stop both find the account through ownAccount and unrestricted and ask chequeStatus,
 * for which undefined means that the cheque was not issued. A stop is kept in
 * customer.stoppedCheques and also filed as a finished case, whose id is the answer.
 */
import type { Interface } from '../../bank'
import { ownAccount, unrestricted } from '../../model/asking'
import { caseKinds, fileCase } from '../../model/cases'
import { chequeStatus, usedCheques } from '../../model/cheques'
import { checkFields, checkHeaders } from '../../model/form'
import { ok, refused } from '../../wire'

/**
 * Cheque book requests for this account are refused for a missing signature, whatever its status.
 */
const withoutSignature = '10200100025505'
const notIssued = refused('CHEQUE-UNKNOWN', 'No cheque with this number was issued for the account.')

caseKinds({
  'Cheque Book Request': {
    codes: '72:73:74',
    describe: (order) =>
      `Cheque books: ${order['No of Cheque book Cs']} | Cheques in each: ${order['No of Chequ Leave Cs']}`,
    // Gives a code with a message, a message alone, or false when nothing stands in the way. A
    // missing account has no status, so it is refused as not open.
    refusal: (_asked, _customer, account) =>
      account?.id === withoutSignature
        ? ['ERR_CHECHQ_GET_SIGN_FLAG', 'Signature flag not set']
        : account?.status !== '8' && 'This account is not open for that.',
  },
})

interface StatusRequest {
  readonly getDigiChequeStatusRequest: { readonly msgBdy: { readonly acctId: string; readonly chqNum: string } }
}
interface StopRequest {
  readonly createDigiStopChequeRequest: {
    readonly msgBdy: Readonly<Record<'acctNb' | 'chqstrtNb' | 'chqEndNb' | 'stpChqRsn', string>>
  }
}

export const cheques: Record<string, Interface> = {
  getDigiChequeBookStatus: (request: StatusRequest, context) => {
    checkHeaders(request)
    const { acctId, chqNum } = request.getDigiChequeStatusRequest.msgBdy
    const chequeSts = chequeStatus(context.customer, unrestricted(ownAccount(acctId, context)).id, chqNum)
    return {
      getDigiChequeStatusResponse: chequeSts
        ? { msgHdr: ok, msgBdy: { chequeStsRs: [{ chequeSts }] } }
        : { msgHdr: notIssued },
    }
  },

  // The tests run in order: both ends issued, the range the right way round, then nothing in it
  // already used. A refusal leaves stoppedCheques and the cases untouched.
  CreateDigiStopCheque: (request: StopRequest, context) => {
    checkHeaders(request)
    const { msgBdy } = request.createDigiStopChequeRequest
    checkFields('a stop', msgBdy, ['stpChqRsn', 'chqSts', 'cstId', 'ntfctnChnl', 'ucic'])
    const { customer } = context
    const account = unrestricted(ownAccount(msgBdy.acctNb, context)).id
    const [first, last] = [Number(msgBdy.chqstrtNb), Number(msgBdy.chqEndNb)]
    // Only the two ends are looked up; the cheques between them are compared with usedCheques
    // below.
    const ends = [msgBdy.chqstrtNb, msgBdy.chqEndNb].map((cheque) => chequeStatus(customer, account, cheque))
    const answer = (msgHdr: object, body?: object): object => ({
      createDigiStopChequeResponse: { msgHdr, msgBdy: body },
    })
    if (ends.includes(undefined)) return answer(notIssued)
    if (last < first) return answer(refused('CHEQUE-RANGE', 'The last cheque comes before the first.'))
    // Both ends belong to the range: with 101 to 110, a used cheque 105 refuses the whole stop,
    // and so does 110 itself.
    if (ends.includes('S') || [...usedCheques.keys()].some((used) => first <= used && used <= last))
      return answer(refused('CHEQUE-USED', 'A cheque that has been presented or stopped cannot be stopped.'))
    customer.stoppedCheques.push({ account, first, last })
    // Numbers lose their leading zeros, so they are padded again for the text: 42 and 45 give
    // 'Cheques 000042 to 000045'.
    const [from, to] = [first, last].map((number) => String(number).padStart(6, '0'))
    const stopped = first === last ? `Cheque ${from}` : `Cheques ${from} to ${to}`
    const description = `${stopped}: ${msgBdy.stpChqRsn}`
    fileCase({ codes: '72:73:75', subject: 'Stop Cheque', account, description, isDone: true }, context)
    // This relies on fileCase adding the new case at the end of customer.cases; nothing may be
    // filed between the two lines.
    return answer(ok, { csId: customer.cases.at(-1)!.id })
  },
}
