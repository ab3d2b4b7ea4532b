/** Services that the bank opens and closes for mandate holders one by one, by its own names. */
type Single =
  | 'BHARAT_PAYMENTS-Bill_Nest_Payments'
  | 'Card_Limit-Increase_Decrease'
  | 'Cheque_Book_request_Cheque_Status_Inquiry'
  | 'Debit_Card-Reset_Instant_Pin'
  | 'Debit_Card_Hot_list_Self'
  | 'Debit_Card_Temp_Block_Unblock_Self'
  | 'Stop_Cheque_Pay_Inquiry'

/** Those that it can also close as a whole group. */
interface Groups {
  readonly Door_Step_Banking: 'Cash_Delivery_Request' | 'Cash_Pick_up_Request'
  readonly GST_PAYMENTS: 'Challan_Upload' | 'Reports' | 'Transfers'
  readonly RECHARGE: 'DATA_Recharge' | 'DTH' | 'MOBILE'
}
type Grouped = { [Group in keyof Groups]: readonly [group: Group, service: `${Group}-${Groups[Group]}`] }[keyof Groups]

/** What a screen may ask for. A service without its group does not compile: the group's "no" would go unheard. */
export type MandateService = Single | Grouped
