/** Everything that a customer can ask of the bank from the service hub. Menus, pages and ways back all read this. */
export interface ServiceEntry {
  /** What the web's menus call it by, within its group. */
  readonly number: string
  /**
   * The one id under which the other modules meet this entry. `openService` launches it,
   * `mayRequest` hands it to the restriction check for minors' accounts, and `requestGates` uses
   * the same ids as its keys, as with `UIUX_UpdateEmailID`. Nothing in the types ties those keys
   * to this table, so a screen renamed here has to be renamed there as well.
   */
  readonly screen: ScreenId
  /** Its words: a key of `serviceNames`. */
  readonly name: string
  /** The id of its row in a menu of the phone. */
  readonly literal?: string
  /** The operation that opens it once the accounts are in. Without one it does not wait for them. */
  readonly launcher?: string
  /** The name under which the screen comes back. */
  readonly module: string
  /** The name under which it is opened: else its group's, else `module`. */
  readonly label?: string
}
/**
 * A group is what a lookup by module ends in, and what a lookup by number starts from. The
 * optional fields may be left out because their readers fall back: without `phoneMenu` the way
 * back leads to the hub, and without `label` a request opens under its own module name. The
 * group's key in `serviceGroups` is not stored in the group itself, so code that holds only a
 * group cannot tell which key it came from.
 */
export interface ServiceGroup {
  /** Ids of its button and of its entries on the web. */
  readonly tab?: string
  /**
   * Not unique to a group: `cheque` and `positivePay` name the same tab and the same panel. A
   * search by either id would therefore stop at `cheque` and miss the positive pay entries, so a
   * group is better found by a module or taken by its key.
   */
  readonly panel?: string
  /** Where the phone lists its entries, if not in the hub itself. */
  readonly phoneMenu?: ScreenId
  /**
   * Read by `openService` only on the web inside the landing, and only when the entry has no label
   * of its own. In `own`, which sets none, number 9 opens as `updateEmailID` from its entry, while
   * number 1 falls through to its module, `InterestCertificate`. In `cheque`, number 1 opens as
   * `cheque`. The fallback uses `??`, so it passes over a missing label only, and any string that
   * is set here counts as the answer.
   */
  readonly label?: string
  /** The list in which its requests stand, if not in the general one. */
  readonly status?: ScreenId
  /** In the order in which they stand on the page. */
  readonly entries: readonly ServiceEntry[]
}

/**
 * Position and number are independent: `own` lists 1, 2, 3, 4, 9, 10, 5, 7, 6, 8. Moving a row
 * changes where it stands, while changing its number changes which request a menu opens. Numbers
 * start again in each group and must be unique within it; modules must be unique across all
 * groups, since a module alone finds its group. Names may repeat, as `changeMail` does in `own`
 * and `assisted`. `as const` keeps each string as a literal type, from which the types below are
 * drawn, and `satisfies` checks the shape without widening those literals.
 */
export const serviceGroups = {
  cheque: {
    tab: 'chequeTab',
    panel: 'ChequeServiceRow_main_div',
    phoneMenu: 'UIUX_ChequeServicesMenu',
    label: 'cheque',
    entries: [
      {
        number: '1',
        screen: 'UIUX_ChequeBookRequest',
        name: 'chequeBook',
        literal: 'LIT_CHEQUEBOOKREQUEST',
        launcher: 'launchChequeBook',
        module: 'Chequereq',
      },
      {
        number: '2',
        screen: 'UIUX_ChequeEnquiry',
        name: 'chequeStatus',
        literal: 'LIT_CHEQUESTATUSENQUIRY',
        launcher: 'launchChequeEnquiry',
        module: 'Chequests',
      },
      {
        number: '3',
        screen: 'UIUX_StopChequePay',
        name: 'stopCheque',
        literal: 'LIT_STOPCHEQUEPAY',
        launcher: 'launchStopChequePay',
        module: 'stopCheque',
      },
      {
        number: '4',
        screen: 'UIUX_PositivePayMenu',
        name: 'positivePayMenu',
        literal: 'LIT_POSPAYSERVICES',
        launcher: 'launchPositivePayMenu',
        module: 'Cheque',
      },
    ],
  },
  positivePay: {
    tab: 'chequeTab',
    panel: 'ChequeServiceRow_main_div',
    phoneMenu: 'UIUX_PositivePayMenu',
    label: 'POSPAY',
    entries: [
      {
        number: '1',
        screen: 'UIUX_AddPositivePay',
        name: 'addPositivePay',
        literal: 'LIT_ADDPOSPAY',
        module: 'ADDPOSPAY',
      },
      {
        number: '2',
        screen: 'UIUX_ViewPositivePay',
        name: 'positivePay',
        literal: 'LIT_EDITPOSPAY',
        module: 'VIEWPOSPAY',
      },
    ],
  },
  own: {
    tab: 'DIY',
    panel: 'DIYserviceRow_main_div',
    phoneMenu: 'UIUX_DoItYourSelfMenu',
    status: 'UIUX_DIYServiceReqStatus',
    entries: [
      {
        number: '1',
        screen: 'UIUX_InterestCertificate',
        name: 'interestCertificate',
        literal: 'LIT_intcert_Header',
        launcher: 'launInterestCertificate',
        module: 'InterestCertificate',
      },
      {
        number: '2',
        screen: 'UIUX_BalanceConfirmationCertificate',
        name: 'balanceCertificate',
        literal: 'LIT_BalConfirmCertificate',
        launcher: 'launBalanceConfirmCerti',
        module: 'BalConCert',
      },
      {
        number: '3',
        screen: 'UIUX_DemandDraft',
        name: 'demandDraft',
        literal: 'LIT_Take_DD_Header',
        launcher: 'launDemandDraft',
        module: 'DemandDraft',
      },
      {
        number: '4',
        screen: 'UIUX_UpdatePAN',
        name: 'updatePan',
        literal: 'LIT_Update_Pan_Header',
        launcher: 'launUpdatePAN',
        module: 'UpdatePAN',
      },
      {
        number: '9',
        screen: 'UIUX_UpdateEmailID',
        name: 'changeMail',
        literal: 'LIT_updateemailid',
        launcher: 'launUpdateEmailID',
        module: 'DIYUpdateEmail',
        label: 'updateEmailID',
      },
      {
        number: '10',
        screen: 'UIUX_ChangeCommunicationAddr',
        name: 'changeAddress',
        literal: 'LIT_chyrcommAddr_Header',
        launcher: 'launChangeCommunicationAdd',
        module: 'ChangeCommAddr',
      },
      {
        number: '5',
        screen: 'UIUX_ChangeAccountVariant',
        name: 'accountVariant',
        literal: 'LIT_ChangeYour_AcctVariant_Header',
        launcher: 'launChangeAccountVariant',
        module: 'ChangeAccountVariant',
      },
      {
        number: '7',
        screen: 'UIUX_BlockAccount',
        name: 'blockAccount',
        literal: 'LIT_Block_Acc_Header',
        launcher: 'launBlockAccount',
        module: 'BlockAccount',
      },
      {
        number: '6',
        screen: 'UIUX_UnblockAccount',
        name: 'unblockAccount',
        literal: 'LIT_UnblockAccountBlock_Header',
        launcher: 'launUnblockAccount',
        module: 'UnblockAccount',
      },
      {
        number: '8',
        screen: 'UIUX_DIYServiceReqStatus',
        name: 'ownStatus',
        literal: 'LIT_DiyServiceReqStatus',
        launcher: 'launDIYServiceReqStatus',
        module: 'DIY_ServiceReqStatus',
        label: 'ServiceReqStatus',
      },
    ],
  },
  assisted: {
    tab: 'ASSIST',
    panel: 'ASSISTserviceRow_main_div',
    phoneMenu: 'UIUX_AssistedServicesMBMenu',
    status: 'UIUX_AssistedServiceReqStatus',
    label: 'Assist',
    entries: [
      {
        number: '1',
        screen: 'UIUX_AssistedUpdateMobileNUm',
        name: 'changeMobile',
        literal: 'LIT_UPDATE_MOBILE_NUMBER',
        launcher: 'launchUpdateMobileNUm',
        module: 'UpdateMobileNumber',
      },
      {
        number: '2',
        screen: 'UIUX_AssistedUpdateEmailID',
        name: 'changeMail',
        literal: 'LIT_UPDATE_EMAIL_VdeoBank',
        launcher: 'launchUpdateEmailID',
        module: 'Assistedemail',
      },
      {
        number: '8',
        screen: 'UIUX_Assisted_ChangeCommunicationAddr',
        name: 'changeAddress',
        literal: 'LIT_chyrcommAddr',
        launcher: 'launchChangeCommunicationAddr',
        module: 'AssistedCommuniAddr',
      },
      {
        number: '4',
        screen: 'UIUX_Assisted_NameChangeRequest',
        name: 'changeName',
        literal: 'LIT_ASSISTEDNAMECHANGEREQ',
        launcher: 'launchNameChangeRequest',
        module: 'nameChangeReq',
      },
      {
        number: '5',
        screen: 'UIUX_Assisted_SignatureChangeRequest',
        name: 'changeSignature',
        literal: 'LIT_SIGN_CHNG_REQ',
        launcher: 'launchSignatureChangeRequest',
        module: 'SignatureChangeRequest',
      },
      {
        number: '3',
        screen: 'UIUX_DormantAccountActivationRequest',
        name: 'reactivate',
        literal: 'LIT_DORMANT_ACCOUNT_ACTIVATION',
        launcher: 'launchDormantAccountActi',
        module: 'DormantAccountActivation',
      },
      {
        number: '6',
        screen: 'UIUX_AccountClosureRequest',
        name: 'closeAccount',
        literal: 'LIT_ACCCLOSUREDETAILS',
        launcher: 'launchAccountClosureRequest',
        module: 'AssistedAccClose',
      },
      {
        number: '7',
        screen: 'UIUX_Assisted_ODagainstFD',
        name: 'overdraft',
        literal: 'LIT_ASSISTED_ODAGAINSTFD',
        launcher: 'launchAssistedODagainstFD',
        module: 'ODagainstFD',
      },
      {
        number: '9',
        screen: 'UIUX_AssistedODAgainstFDClosure',
        name: 'closeOverdraft',
        literal: 'LIT_OD_FD_Closure',
        launcher: 'launchAssistedODAgainstFDClosure',
        module: 'ODagainstFDClosure',
      },
      {
        number: '10',
        screen: 'UIUX_AssistedServiceReqStatus',
        name: 'assistedStatus',
        literal: 'LIT_ASSISTED_SER_REQ',
        launcher: 'launchServiceReqStatus',
        module: 'AssistedServiceReqStatus',
      },
    ],
  },
  doorstep: {
    tab: 'doorstep',
    panel: 'DoorStepRow_main_div',
    phoneMenu: 'UIUX_DSBMenu',
    label: 'DSB',
    entries: [
      {
        number: '1',
        screen: 'UIUX_DSBCashdelivery',
        name: 'cashDelivery',
        literal: 'LIT_CASHDELIVERY_TITLE',
        launcher: 'launchCashDelivery',
        module: 'DoorStepCash',
      },
      {
        number: '2',
        screen: 'UIUX_DSBCashpickup',
        name: 'cashPickup',
        literal: 'LIT_CASHPICKUP_TITLE',
        launcher: 'launchCashpickup',
        module: 'DoorStepPickUp',
      },
      {
        number: '3',
        screen: 'UIUX_DSBChequePickUp',
        name: 'chequePickup',
        literal: 'LIT_Cheque_Pickup',
        launcher: 'launchChequePickUp',
        module: 'DoorStepChequePickUp',
      },
    ],
  },
  taxForms: {
    tab: 'form15gh',
    panel: 'form15ghRow_main_div',
    phoneMenu: 'UIUX_Form15G15HMenu',
    label: 'FORM15G/15H',
    entries: [
      { number: '1', screen: 'UIUX_Form15G15H', name: 'taxForm', module: 'Form15G15H' },
      {
        number: '2',
        screen: 'UIUX_ViewSubmittedForm15G15H',
        name: 'submittedForms',
        module: 'ViewSubmittedForm15G15H',
      },
    ],
  },
  eTax: {
    tab: 'etax',
    panel: 'etaxservicesrow_main_div',
    entries: [{ number: '1', screen: 'UIUX_ETaxServices', name: 'eVerification', module: 'etax' }],
  },
  microfinance: {
    tab: 'mfiServices',
    panel: 'mfiServicesRow_main_div',
    phoneMenu: 'UIUX_MFIServicesMenu',
    entries: [
      {
        number: '1',
        screen: 'UIUX_MFINewProductRequest',
        name: 'newLoan',
        literal: 'LIT_MFI_NEW_PRODUCT',
        module: 'MFINewProductRequest',
      },
      {
        number: '2',
        screen: 'UIUX_MFIAddressChange',
        name: 'changeContact',
        literal: 'LIT_MFI_ADDRESS_CHANGE',
        module: 'MFIAddressChange',
      },
      {
        number: '3',
        screen: 'UIUX_MFIRaiseGrievance',
        name: 'complaint',
        literal: 'LIT_MFI_GRIEVANCE',
        module: 'MFIRaiseGrievance',
      },
    ],
  },
  direct: {
    label: '',
    entries: [
      {
        number: '1',
        screen: 'UIUX_ServiceReqStatus',
        name: 'requestStatus',
        literal: 'LIT_SERVICEREQUEST',
        launcher: 'launchServiceRequestStatus',
        module: 'ServiceReqStatus',
      },
      {
        number: '2',
        screen: 'UIUX_TrackChqBkDebitCrdStatus',
        name: 'trackDelivery',
        literal: 'LIT_TRACKCHEQUEBOOKDBTCRD',
        launcher: 'launchTrackChqBkDebitCrdStatus',
        module: 'trackChequeDebitStatus',
      },
      {
        number: '3',
        screen: 'UIUX_ManageNominee',
        name: 'nominee',
        literal: 'LIT_MANG_NOMINEE',
        launcher: 'launchManageNominee',
        module: 'managenom',
        label: 'managenom',
      },
      {
        number: '4',
        screen: 'UIUX_CardlessWithdrawal',
        name: 'cardlessCash',
        literal: 'LIT_Cardless_Cash_Withdrawal',
        launcher: 'launchCardlessWithdrawal',
        module: 'cardlesscash',
        label: 'cardlesscash',
      },
    ],
  },
} as const satisfies Record<string, ServiceGroup>

/**
 * The union of the exact types of all entries in the table, reached through any group key, then
 * `entries`, then any index. The last `number` is the type of an array index and has nothing to do
 * with the entry's field of that name. It follows the table by itself when a row is added or
 * removed. `ServiceEntry` is the wider shape, which declares the optional fields for every entry.
 */
export type ListedEntry = (typeof serviceGroups)[keyof typeof serviceGroups]['entries'][number]
/**
 * The literal module names that occur in the table. `backToServices` takes this type, so a
 * misspelt or removed name fails to compile there instead of quietly leading to the hub. That
 * holds only while the table stays `as const`: annotated as a plain record of groups, this would
 * become `string` and check nothing.
 */
export type ServiceModule = ListedEntry['module']

/**
 * Compares the number as text and ignores the position: in `own`, '5' finds
 * `UIUX_ChangeAccountVariant`, which stands seventh. The group matters as much as the number,
 * since '9' means `UIUX_UpdateEmailID` in `own` but `UIUX_AssistedODAgainstFDClosure` in
 * `assisted`. An unknown number gives undefined, on which `openService` and `openRequest` return
 * without opening or telling anything.
 */
export const entryOf = ({ entries }: ServiceGroup, number: string): ServiceEntry | undefined =>
  entries.find((entry) => entry.number === number)

/**
 * Walks the groups in the order of the table and returns the first that has an entry with this
 * module. It does not look at labels: 'ServiceReqStatus' finds `direct`, although an entry of
 * `own` carries it as its label, and 'updateEmailID' finds nothing. The type argument widens the
 * groups to `ServiceGroup`, so that a plain string can be compared and `phoneMenu` read from any
 * result. For 'BlockAccount', `backToServices` gets `UIUX_DoItYourSelfMenu` this way; for 'etax'
 * the group has no phone menu, and there, as with an unknown module, it falls back to the hub.
 */
export const groupOf = (module: string): ServiceGroup | undefined =>
  Object.values<ServiceGroup>(serviceGroups).find(({ entries }) => entries.some((entry) => entry.module === module))
