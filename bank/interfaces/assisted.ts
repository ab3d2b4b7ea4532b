import type { Interface } from '../bank'
import { ownAccount } from '../model/asking'
import { caseKinds, fileCase } from '../model/cases'
import type { Account } from '../model/customer'
import { checkFields } from '../model/form'
import { justSignedOff } from '../model/held-orders'
import { pdf } from '../model/pdf'
import { Refusal } from '../wire'

/** The requests that an officer completes. */
interface Kind {
  readonly codes: string
  /** A request for an account is taken only for such a one. */
  readonly takes?: (account: Account) => boolean
  readonly signed?: boolean
}
const isDeposit = ({ type }: Account): boolean => type === 'TD'
const isPaying = ({ type }: Account): boolean => type === 'SA' || type === 'CA'

const kinds: Readonly<Record<string, Kind>> = {
  'Update Mobile Number': { codes: '50:309:916', signed: true },
  'Name Change Request': { codes: '50:309:919', signed: true },
  'Change your Communication Address': { codes: '50:309:923', signed: true },
  'Signature Change Request': { codes: '50:309:920', takes: isPaying },
  'Overdraft Against FD': { codes: '50:310:922', takes: isDeposit },
  'Overdraft Against FD Closure': { codes: '50:310:924', takes: isDeposit },
  // Its papers are attached after the OTP, which may take longer than a sign-off lasts here.
  'Update Email ID': { codes: '50:309:917' },
  'Dormant Account Activation': { codes: '50:309:918', takes: ({ status }) => status === '7', signed: true },
  'Account Closure Request': { codes: '50:309:921', takes: (account) => isPaying(account) && account.status === '8' },
}

/** Guardians and holders of a mandate cannot ask for these. */
const isOwned = ({ relation }: Account): boolean => ['SOW', 'JOO', 'JOF'].includes(relation)

for (const [subject, { codes, takes }] of Object.entries(kinds))
  caseKinds({
    [subject]: {
      codes,
      oneFor: takes ? 'account' : 'customer',
      refusal: (_asked, _customer, account) =>
        takes && !(account && isOwned(account) && takes(account)) && 'This account is not open for that.',
    },
  })

interface Upload {
  readonly sbjct: string
  readonly addInfo: string
  readonly accountId?: string
  readonly addDocRq: readonly object[]
}

export const assisted: Record<string, Interface> = {
  AssistedMOPValidation: (
    { assistedMOPValidation: asked }: { assistedMOPValidation: { accountNumber: string[] } },
    context,
  ) => {
    checkFields('a check of accounts', asked, ['entityType', 'accountNumber', 'Subject'])
    const accounts = asked.accountNumber.map((id) => ownAccount(id, context))
    const MOPValues = accounts.map((account) => ({ [account.id]: isOwned(account) ? 'True' : 'False' }))
    return { AssistedMopValidation: { MOPValues, status: accounts.every(isOwned) } }
  },

  /** The pictures are not drawn: a sheet lists them, and the file weighs what they weigh together. */
  AssistedPDFConverter: ({
    addDocumentReq,
  }: {
    addDocumentReq: { msgBdy: { addDocRq: { currentBase64: string }[] } }
  }) => {
    const pictures = addDocumentReq.msgBdy.addDocRq.map(({ currentBase64 }) => Buffer.from(currentBase64, 'base64'))
    if (!pictures.length) throw new Refusal('BANK-DOCUMENTS', 'There is no picture to merge')
    const sheet = pdf({
      title: 'Pictures',
      facts: pictures.map(({ length }, at) => [`Picture ${at + 1}`, `${length} bytes`]),
    })
    return {
      mergedbase64: Buffer.concat([sheet, ...pictures.map(({ length }) => Buffer.alloc(length, ' '))]).toString(
        'base64',
      ),
    }
  },

  AssistedDocumentUpload: ({ docJSON }: { docJSON: Upload }, context) => {
    checkFields('an upload', docJSON, ['UCIC', 'sbjct', 'addInfo', 'addDocRq'])
    const { sbjct: subject, accountId: account, addInfo: description, addDocRq } = docJSON
    const kind = kinds[subject]
    if (!kind || !addDocRq.length) return { status: 'failure' }
    for (const row of addDocRq) checkFields('a document', row, ['docTp', 'docSbCtgry', 'bsPyld', 'docCmnts'])
    const file: Interface = () => ({
      status: 'success',
      ...fileCase({ codes: kind.codes, subject, account, description }, context),
    })
    return (kind.signed ? justSignedOff(file) : file)(docJSON as never, context)
  },
}
