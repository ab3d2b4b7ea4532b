import { askList, isMobileNumber, messageText, setShown } from '#core'
import { showFieldError } from '#morvane'
import { Picker, Questions } from '../shared/controls/kit'
import { inputOf, typedIn } from '../shared/controls/parts'
import { readBirthDay, refuseAt } from '../shared/credentials/kit'
import { type Applicant, isMinor, type LeadKind } from './lead'

interface Product {
  readonly prodcode: string
  readonly prodname: string
}
const needed = ['fname', 'lname', 'mobileno']
const all = [...needed, 'mname', 'pan', 'dob', 'product_name_opener']

/** Who applies, and for what. */
export class LeadForm {
  readonly products = new Picker<Product>('product_name')
  readonly #asking = new Questions('product_name')

  constructor(private readonly kind: LeadKind) {}

  async fetchProducts(): Promise<void> {
    this.products.wait()
    const list = await this.#asking.askBeside(() => askList(this.kind.products))
    if (!list) return
    if (list.status !== 'success') {
      this.products.fail()
      return showFieldError('product_name_opener', messageText('SI_VIEW_GENERIC_ERROR'))
    }
    this.#populateProdTyp(list.rows)
  }

  /** The first product is chosen until the applicant picks another. */
  #populateProdTyp(rows: readonly Readonly<Record<string, string | undefined>>[]): void {
    const products = rows.flatMap(({ PRODUCT_CODE: prodcode, PRODUCT_DESCRIPTION: prodname }) =>
      prodcode && prodname ? [{ prodcode, prodname }] : [],
    )
    this.products.show(products)
    this.products.choose(products[0])
  }

  /** A minor holds the account together with a guardian, so there is nothing to choose. */
  holderage(): void {
    const hasGuardian = isMinor(birthDay() ?? '')
    setShown('custgaurow_sec_row_div', hasGuardian)
    setShown('ldacctype_ctrl_grp_div', !hasGuardian)
    setShown('addacchol_row_main_div', !hasGuardian && wantsAnother())
  }

  /** The applicant, or nothing: then they have been told what is wrong. */
  validateLeadCreation(): Applicant | undefined {
    const product = this.products.check()
    const isFilled = morvane.app.validateMandatory(needed) && typedIn('fname') !== '' && typedIn('lname') !== ''
    if (!isFilled || !product) return refuseAt(all, { code: 'ERR_APN_MandatoryFieldMsg' })
    const oddName = ['fname', 'mname', 'lname'].find((id) => !isName(typedIn(id)))
    if (oddName) return refuseField(oddName, 'POPMSG_ID_355')
    const mobile = typedIn('mobileno')
    if (!isMobileNumber(mobile)) return refuseField('mobileno', 'POPMSG_ID_339')
    const dob = birthDay()
    if (dob === undefined) return refuseField('dob', 'POPMSG_ID_380')
    const names = { first: typedIn('fname'), middle: typedIn('mname'), last: typedIn('lname') }
    return { ...names, mobile, pan: typedIn('pan'), dob, product: product.prodcode, withAnother: wantsAnother() }
  }
}

const birthDay = (): string | undefined => typedIn('dob') && readBirthDay(typedIn('dob'))
const wantsAnother = (): boolean => inputOf('ldacctype_option_yes').checked

function refuseField(id: string, text: string): undefined {
  showFieldError(id, messageText(text))
  return refuseAt([id], { code: 'BA-COM-ERROR', text })
}

const isName = (text: string): boolean => /^[a-z ]*$/i.test(text)
export function checkName({ id, value }: HTMLInputElement): void {
  if (!isName(value)) showFieldError(id, messageText('POPMSG_ID_355'))
}
