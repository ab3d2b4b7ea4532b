import { takeOnly } from '../controls/parts'
import type { NomineeForm } from './form'
import type { Role } from './party'

const roleOf = ({ id }: Element): Role => (id.includes('guard') ? 'guardian' : 'nominee')

type FieldOp = (field: HTMLInputElement) => void
/** What the form's page part calls. */
export type NomineeOps = Record<
  | 'nameValidation'
  | 'gaurdian_validation'
  | 'gaurdian_major_validation'
  | 'validateLandLinePhoneNumber'
  | 'validateAddress'
  | 'validateAddressNomGuar'
  | 'useMyPrimaryAddress'
  | 'validateEmailid'
  | 'validateMobile'
  | 'countryCodeChange'
  | 'enablePin'
  | 'pincodeTyped'
  | 'loadCityDataFromPincode'
  | 'stateLoadOption'
  | 'cityLoadOption'
  | 'ZipOption'
  | 'pincodeFound',
  FieldOp
>

/** For the table of a screen's names: `screenOps({ ...nomineeOps(() => flow.nominee) })`. */
export function nomineeOps(form: () => NomineeForm): NomineeOps {
  const changed: FieldOp = (field) => form().changed(roleOf(field), field)
  return {
    nameValidation: changed,
    gaurdian_validation: changed,
    gaurdian_major_validation: changed,
    validateLandLinePhoneNumber: changed,
    validateAddress: changed,
    validateEmailid: changed,
    validateMobile: changed,
    countryCodeChange: (list) => form()[roleOf(list)].phoneCodeChanged(),
    validateAddressNomGuar: (field) => takeOnly(field, 'A-Za-z0-9 ./,#-'),
    useMyPrimaryAddress: (box) => form()[roleOf(box)].homeChanged(),
    enablePin: (list) => form()[roleOf(list)].countryChanged(),
    pincodeTyped: (field) => form()[roleOf(field)].pincode.typed(),
    loadCityDataFromPincode: (field) => void form().pincodeLeft(roleOf(field)),
    stateLoadOption: (button) => void form()[roleOf(button)].finder.stateLoadOption(),
    cityLoadOption: (list) => void form()[roleOf(list)].finder.cityLoadOption(),
    ZipOption: (list) => void form()[roleOf(list)].finder.ZipOption(),
    pincodeFound: (list) => form()[roleOf(list)].finder.found(),
  }
}
