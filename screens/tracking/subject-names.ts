import type { Text } from '#page'
import { literalOfSubject } from '../../scripts/app/tracking/subjects'
import { serviceNames as names } from '../shared/menus/service-names'

/** A request goes by the name that it was ordered under, not by the bank's subject. */
const subjects: Readonly<Record<string, Text>> = {
  'Account Block': names.blockAccount,
  'Account Closure Request': names.closeAccount,
  'Balance Confirmation Certificate': names.balanceCertificate,
  'Card Upgrade/Downgrade': names.upgradeCard,
  'Cash Delivery': names.cashDelivery,
  'Cash Pickup': names.cashPickup,
  'Change Account Variant': names.accountVariant,
  'Change your Communication Address': names.changeAddress,
  'Cheque Book Request': names.chequeBook,
  'Cheque Pickup': names.chequePickup,
  'Demand Draft': names.demandDraft,
  'Dormant Account Activation': names.reactivate,
  'interest certificate': names.interestCertificate,
  'Name Change Request': names.changeName,
  'Overdraft Against FD': names.overdraft,
  'Overdraft Against FD Closure': names.closeOverdraft,
  'Report for fradulent transaction': names.reportTransaction,
  'Signature Change Request': names.changeSignature,
  'Stop Cheque': names.stopCheque,
  'Term deposits interest certificate': names.interestCertificate,
  'Unblock Your Account': names.unblockAccount,
  'Update Email ID': names.changeMail,
  'Update EmailId': names.changeMail,
  'Update Mobile Number': names.changeMobile,
  'Update Your PAN': names.updatePan,
}
/** By the literals that the lists show. */
export const subjectNames: Readonly<Record<string, Text>> = Object.fromEntries(
  Object.entries(subjects).map(([subject, name]) => [literalOfSubject(subject), name]),
)
