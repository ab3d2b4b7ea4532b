import { readText, say, setShown, setText, unrecordable } from '#core'
import { refuseSigns } from '#morvane'
import { Terms } from '../shared/controls/kit'
import { inputOf } from '../shared/controls/parts'
import { yesOrNo } from '../shared/controls/yes-or-no'
import { addressPincode, entered } from '../shared/details/address-places'
import { RequestRoad } from '../shared/requests/kit'
import { AadhaarProof, type AadhaarRecord } from './aadhaar-proof'
import { type Address, addressRules, inOneLine, written } from './address-rules'

const lineIds = ['usrEntAdLn1', 'usrEntAdLn2', 'usrEntAdLn3'] as const
const boxes = { same: 'agreesstoermsyes', typed: 'agreesstoermsno' }
type Source = keyof typeof boxes
const termsFile = 'ChangeCommunicationAddrTC'

/** A line says which signs the bank's records refuse. */
export const validateAddress = (field: HTMLInputElement): void => refuseSigns(field, unrecordable)

function typedAddress(): Address {
  const [first = '', second = '', third = ''] = lineIds.map(entered)
  const places = { city: entered('usrSelCity1'), state: entered('usrSelState1'), pincode: entered('usrSelPincd') }
  return { lines: [first, second, third], ...places }
}

/** First the proof by Aadhaar, then its address or a typed one. */
export class AddressChange {
  readonly road = new RequestRoad(addressRules)
  readonly proof = new AadhaarProof()
  readonly pincode = addressPincode('usrSelPincd')
  readonly #terms = { same: new Terms(boxes.same, termsFile), typed: new Terms(boxes.typed, termsFile) }
  #source: Source = 'same'
  #aadhaar: AadhaarRecord | undefined

  get terms(): Terms {
    return this.#terms[this.#source]
  }

  async open(): Promise<void> {
    setText('CCA_custno', gCustomerContext.customerno)
    setShown(this.road.view.places.formBar, false)
    await this.road.open()
  }

  async verify(): Promise<void> {
    const aadhaar = await this.proof.verify()
    if (!aadhaar) return
    this.#aadhaar = aadhaar
    const { addrLn1, addrLn2, addrLn3, city, state, pnCd } = gCustomerContext
    setText('commaddcus1', written(...[addrLn1, addrLn2, addrLn3, city].map((line) => readText(line))))
    setText('commaddcus2', `${readText(state)} ${readText(pnCd)}`)
    setText('AadharAddr1', inOneLine({ ...aadhaar, state: '', pincode: '' }, ''))
    setText('AadharAddr2', `${aadhaar.state} ${aadhaar.pincode}`)
    setShown('aadhaarProof', false)
    for (const id of ['addressChoice', this.road.view.places.formBar]) setShown(id, true)
    this.#show(aadhaar.isWhole ? 'same' : 'typed')
    inputOf('addressSource_option_0').disabled = !aadhaar.isWhole
    if (!aadhaar.isWhole) await say('AADHAAR_ADDRESS_UNFIT')
  }

  async choose(source: Source): Promise<void> {
    if (source === this.#source) return
    const isWanted = source === 'same' || (await yesOrNo('MSG_PERM_ADDR'))
    if (!this.road.view.isOpen) return
    this.#show(isWanted ? source : this.#source)
    if (source === 'same') await say('MSG_ConfCommAddr')
  }

  async submit(): Promise<void> {
    if (!this.#aadhaar) return
    const box = boxes[this.#source]
    if (this.#source === 'typed' && !entered('usrSelState1') && !(await this.pincode.isAnswered())) return
    for (const id of lineIds) validateAddress(inputOf(id))
    const typed = this.#source === 'typed' ? typedAddress() : undefined
    await this.road.proceed({ aadhaar: this.#aadhaar, typed, terms: { box, isAccepted: inputOf(box).checked } })
  }

  /** What was typed stays for whoever comes back to it. */
  #show(source: Source): void {
    this.#source = source
    inputOf(`addressSource_option_${source === 'same' ? 0 : 1}`).checked = true
    setShown('typedAddress', source === 'typed')
    setShown(`${boxes.same}_ctrl_grp_div`, source === 'same')
    guiutils.readjustHeight()
  }
}
