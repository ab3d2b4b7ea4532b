import {
  type OperationAnswer,
  outdateBalances,
  readText,
  readVerdict,
  type ReplyBody,
  type ReplyMessage,
  type ReplyText,
  sendRecord,
  sendUnsigned,
  withHeader,
} from '#core'
import { isRegular } from '../shared/accounts/own'
import { caseCall, judgeCase } from '../shared/cases/case'
import { reasonOr, type Verdict } from '../shared/orders/kit'
import { countOpen } from '../shared/cases/earlier-requests'
import {
  eligibility,
  type OfAccount,
  offeredBy,
  type RequestRules,
  signedByLogin,
  untilItGoesOut,
  unfitAccount,
} from '../shared/requests/kit'
import { notBlockedStep } from './places'

const kind = ['1', '305', '900'] as const
const subject = 'Account Block'

const noDebits = (): object => ({ accountStatusOptionStr: '2', reasonCode: '155', branchCode: gBranch.split('-')[0] })
const changeIn = (reply: ReplyBody): ReturnType<typeof readVerdict> =>
  readVerdict(reply.mntCCAccountStatusRep as ReplyMessage)

/** After an MPIN or a face the app takes both steps itself. Whatever becomes of the case, the account stays blocked. */
async function BlockAccount({ account }: OfAccount): Promise<OperationAnswer> {
  const changed = await sendUnsigned({
    name: 'MntCCAccountStatus_Req',
    reply: 'MntCCAccountStatus_Res',
    paint: true,
    body: { mntCCAccountStatusReq: { ...withHeader({}), msgBdy: { accountId: account, ...noDebits() } } },
  })
  if (changed.outcome !== 'done' || changeIn(changed.body).result !== 'ok') return changed
  const fields = {
    UCIC: gCustomerContext.customerno,
    'Account Number': account,
    'Additional Information': 'Status:Account has been blocked (Debit frozen) successfully',
  }
  const filed = await sendRecord(caseCall({ kind, subject, fields }))
  return { outcome: 'done', body: { ...filed.body, ...changed.body } }
}

function judge(reply: ReplyBody): Verdict {
  const filed = judgeCase()(reply)
  const { result, reason } = changeIn(reply)
  if (result === 'ok') return { outcome: 'accepted', reference: 'reference' in filed ? filed.reference : '' }
  if (result === 'unknown') return filed
  return { outcome: 'refused', notice: { code: 'BA_COM_ERROR', ...reasonOr(reason) } }
}

const hasFailed = (reply: ReplyBody): boolean =>
  changeIn(reply).result === 'error' || readText(reply.errorMessage as ReplyText) !== ''

/** Stopping every debit of an account at once. */
export const blockRules: RequestRules<object, OfAccount> = {
  module: 'BlockAccount',
  seenIn: 'UIUX_BlockAccount',
  accounts: {
    ...offeredBy(eligibility.owners),
    field: 'AccountNo',
    missing: 'FT-BenfAdd-AccNoNull',
    mandate: 'Cheque_Book_request_Cheque_Status_Inquiry',
    refusal: (account) => (isRegular(account) ? undefined : unfitAccount('Acc_Block_Validation')),
  },
  pending: { tally: countOpen(kind, 'account'), at: untilItGoesOut },
  terms: 'BlockAccountTC',
  freeze: ({ account }) => ({ account }),
  signOff: ({ account }) =>
    signedByLogin('MntCCAccountStatus', () => ({
      mntCCAccountStatusReq: {
        ...withHeader({}),
        UCIC: gCustomerContext.customerno,
        sbjct: subject,
        acctId: account,
        ...noDebits(),
      },
    })),
  file: BlockAccount,
  judge,
  unreferenced: true,
  refresh: () => outdateBalances('order'),
  stepAfter: (ending) =>
    ending.outcome === 'refused' && ending.reply && hasFailed(ending.reply) ? notBlockedStep : undefined,
}
