/*
 * Creates the lead from which a deposit is opened and remembers it for reuse. Lead.idFor() builds
 * the message body from the plan and compares it, as text, with the one it holds; only a different
 * body sends a new request. The held value is the promise itself, so callers that overlap share
 * one request. A refusal comes back as a notice and is forgotten.
 */
import { neededSetting, type Paise, readText, readVerdict, reasonOf, type ReplyMessage, type ReplyText } from '#core'
import { ask } from '#morvane'
import type { AccountDetail } from '../shared/details/account'
import type { Notice } from '../shared/orders/kit'
import type { Plan } from './plan'

/** All that a lead says. */
export interface LeadData extends Pick<Plan, 'account' | 'type' | 'product'> {
  readonly paise: Paise
  /** The child whose deposit it is. */
  readonly minor: AccountDetail | undefined
}
declare global {
  interface BankInterfaces {
    CreateDigiAccountLead: {
      request: object
      reply: { createDigiAccountLeadRep?: ReplyMessage<{ accountLeadID?: ReplyText }> }
    }
  }
}

const holder = (isPrimaryHolder: boolean, customerAccountRelation: string, name: string, number: string): object => ({
  isPrimaryHolder,
  isDelete: false,
  customerAccountRelation,
  id: '',
  completedDataEntryD0: '0',
  customerName: name,
  isInsert: true,
  UCIC: number,
  customerLeadID: '',
})

/**
 * For a minor the child is the primary holder and the customer comes second; otherwise the
 * customer stands alone. The amount goes in rupees with its paise kept: 1050075 becomes 10500.75.
 */
function leadBody({ account, type, product, paise, minor }: LeadData): object {
  const { name, customerno } = gCustomerContext
  return {
    customerAccountLeadRelation: minor
      ? [holder(true, 'SOW', minor.custFlNm, minor.custId), holder(false, 'GUR', name, customerno)]
      : [holder(true, 'SOW', name, customerno)],
    accountLead: {
      initialDepositAmount: paise / 100,
      productCode: product.PROD_CODE,
      initialDepositType: '5',
      accountType: '1',
      fieldEmployeeCode: 1,
      accountOpeningFlow: '1',
      productCategory: type === 'TD' ? 'PCAT04' : 'PCAT05',
      sourceBranch: account.brnchId,
    },
    fromMADP: true,
    usrId: '3',
    accountLeadID: '',
    sourceOfLeadCreation: '9',
    authenticationToken: neededSetting('HALVERNAUTHTOKEN'),
  }
}

/**
 * Milliseconds followed by a random 32-bit number. Its largest value, 4294967295, has ten digits,
 * so padding to ten keeps the length even: 42 becomes 0000000042.
 */
const createCnvId = (): string =>
  `${Date.now()}${String(crypto.getRandomValues(new Uint32Array(1))[0]).padStart(10, '0')}`

async function createAccLead(msgBdy: object): Promise<string | Notice> {
  const id = createCnvId()
  const authInfo = { usrId: 'IBUSER', brnchId: '9999' }
  const msgHdr = {
    cnvId: id,
    bizObjId: id,
    appId: 'FOS',
    msgId: id,
    extRefId: id,
    timestamp: new Date(Date.now()),
    authInfo,
  }
  const request = { GenOTP: {}, RequestJson: {}, createDigiAccountLeadReq: { msgHdr, msgBdy } }
  const { errors, body } = await ask('CreateDigiAccountLead', request, { async: true })
  const { result, reason, body: lead } = readVerdict(body?.createDigiAccountLeadRep)
  // An "ok" without an id gives an empty text, which ends as a notice just like a refusal.
  const leadId = result === 'ok' && readText(lead?.accountLeadID)
  return leadId || { code: 'BA_COM_ERROR', detail: reason || reasonOf(errors) }
}

/** The bank opens a deposit from a lead. One lead serves for as long as it says what the customer wants. */
export class Lead {
  #held: { readonly says: string; readonly answer: Promise<string | Notice> } | undefined

  /** Its id, or why there is none; after a refusal the next call asks again. */
  async idFor(data: LeadData): Promise<string | Notice> {
    const body = leadBody(data)
    // Serves as the key. Ids and timestamp are added later, in the header, and so do not make
    // equal requests differ. The tenure is not part of the body either: changing only that keeps
    // the lead, while another amount asks for a new one.
    const says = JSON.stringify(body)
    // Stored before the wait below, or a second call in the meantime would create a second lead.
    if (this.#held?.says !== says) this.#held = { says, answer: createAccLead(body) }
    const held = this.#held
    const answer = await held.answer
    // Another call may have replaced the held lead during the wait; an old refusal must not throw
    // away the newer one.
    if (typeof answer !== 'string' && this.#held === held) this.#held = undefined
    return answer
  }
}
