/*
 * Handles service requests that come with documents, all driven by one table of subjects. On
 * loading, each subject is registered as a kind of case; on an upload the table is asked again,
 * for the sign-off, for a proven contact and for the codes to file under. The two other interfaces
 * tell which accounts the customer may ask for, and merge pictures into one file.
 */
import type { Context, Interface } from '../bank'
import { ownAccount } from '../model/asking'
import { caseKinds, fileCase } from '../model/cases'
import type { Account } from '../model/customer'
import { checkFields } from '../model/form'
import { checkContact, justSignedOff } from '../model/held-orders'
import { pdf } from '../model/pdf'
import { Refusal } from '../wire'

/** The requests that an officer completes. */
interface Kind {
  readonly codes: string
  /** A request for an account is taken only for such a one. */
  readonly takes?: (account: Account) => boolean
  /**
   * Such a request has to go through `justSignedOff`; the others are let past by its `unless`.
   */
  readonly signed?: boolean
  /** Finds the new number or address, which an OTP has to have reached. */
  readonly contact?: RegExp
}
const isDeposit = ({ type }: Account): boolean => type === 'TD'
const isPaying = ({ type }: Account): boolean => type === 'SA' || type === 'CA'

/**
 * The group in a contact pattern is what gets checked: "New MobileNumber - +919845012345" gives
 * 919845012345, without the plus. The subjects are matched letter by letter, so they must stay as
 * the app sends them.
 */
const kinds: Readonly<Record<string, Kind>> = {
  'Update Mobile Number': { codes: '50:309:916', contact: /New MobileNumber - \+?(\d+)/ },
  'Name Change Request': { codes: '50:309:919', signed: true },
  'Change your Communication Address': { codes: '50:309:923', signed: true },
  'Signature Change Request': { codes: '50:309:920', takes: isPaying },
  'Overdraft Against FD': { codes: '50:310:922', takes: isDeposit },
  'Overdraft Against FD Closure': { codes: '50:310:924', takes: isDeposit },
  'Update Email ID': { codes: '50:309:917', contact: /New Email Id - +(\S+)/ },
  'Dormant Account Activation': { codes: '50:309:918', takes: ({ status }) => status === '7', signed: true },
  'Account Closure Request': { codes: '50:309:921', takes: (account) => isPaying(account) && account.status === '8' },
}

/** Guardians and holders of a mandate cannot ask for these. */
const isOwned = ({ relation }: Account): boolean => ['SOW', 'JOO', 'JOF'].includes(relation)

// A subject with a rule for accounts is filed per account, one without it per customer.
for (const [subject, { codes, takes }] of Object.entries(kinds))
  caseKinds({
    [subject]: {
      codes,
      oneFor: takes ? 'account' : 'customer',
      // Gives the text of a refusal, or something falsy where nothing stands against the request.
      // "Overdraft Against FD" on an account of type SA gets the text, as does a request that
      // names no account; a TD with the relation SOW passes.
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

function upload({ docJSON }: { docJSON: Upload }, context: Context): object {
  checkFields('an upload', docJSON, ['UCIC', 'sbjct', 'addInfo', 'addDocRq'])
  const { sbjct: subject, accountId: account, addInfo: description, addDocRq } = docJSON
  const kind = kinds[subject]
  // An unknown subject or an upload without documents is answered in the body, not thrown as a
  // `Refusal`.
  if (!kind || !addDocRq.length) return { status: 'failure' }
  // Where the description does not fit the pattern, `checkContact` gets undefined.
  if (kind.contact) checkContact(kind.contact.exec(description)?.[1], context)
  // Filing comes last, so a check that throws leaves no case behind.
  for (const row of addDocRq) checkFields('a document', row, ['docTp', 'docSbCtgry', 'bsPyld', 'docCmnts'])
  return { status: 'success', ...fileCase({ codes: kind.codes, subject, account, description }, context) }
}

export const assisted: Record<string, Interface> = {
  AssistedMOPValidation: (
    { assistedMOPValidation: asked }: { assistedMOPValidation: { accountNumber: string[] } },
    context,
  ) => {
    checkFields('a check of accounts', asked, ['entityType', 'accountNumber', 'Subject'])
    const accounts = asked.accountNumber.map((id) => ownAccount(id, context))
    const MOPValues = accounts.map((account) => ({ [account.id]: isOwned(account) ? 'True' : 'False' }))
    // The values stand in the order asked, one object for each account, and a single account that
    // is not owned turns the whole status false.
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
    // Spaces after the sheet make up the weight: pictures of 300 and 500 bytes add 800 of them.
    return {
      mergedbase64: Buffer.concat([sheet, ...pictures.map(({ length }) => Buffer.alloc(length, ' '))]).toString(
        'base64',
      ),
    }
  },

  AssistedDocumentUpload: justSignedOff(upload, { unless: ({ docJSON }) => !kinds[docJSON.sbjct]?.signed }),
}
