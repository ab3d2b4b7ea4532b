import { correct, setShown } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { byId, takeDigits } from '../shared/controls/parts'
import { nomineeOps } from '../shared/nominee/kit'
import { getDepositRates, leave, payers } from './doors'
import { OpeningFlow } from './flow'
import { pageId } from './view'

/** The page shows its steps only once there is one. */
let flow: OpeningFlow

async function open(): Promise<void> {
  const page = byId(pageId)
  const accounts = await payers()
  if (!page.isConnected) return
  if (!accounts) return leave()
  flow = new OpeningFlow(accounts)
  setShown('deposit_waiting', false)
}

const back = (): void => (flow ? flow.back() : leave())

const app = screenOps(
  {
    load_UIUX_OpenNewDeposit: (): void => void open(),

    populateAccList: (): void => flow.details.accounts.open(),
    onClickAcctList: (row: HTMLElement): void => flow.chooseAccount(row),
    populateDepList: (): void => flow.details.types.open(),
    onClickDepList: (row: HTMLElement): void => flow.chooseType(row),
    depTypeChange: (): void => void flow.details.typeChosen(),
    populateProdList: (): void => flow.details.products.open(),
    onClickProdList: (row: HTMLElement): void => flow.chooseProduct(row),
    populateTenureList: (): void => flow.details.dayCounts.open(),
    loadTenureList: (): void => void flow.details.loadDayCounts(),
    onClickTenureList: (row: HTMLElement): void => {
      flow.details.dayCounts.take(row)
      flow.changed()
    },
    populteMatList: (): void => flow.details.instructions.open(),
    onClickMatList: (row: HTMLElement): void => void flow.details.instructions.take(row),
    clearDepCalcValues: (): void => flow.changed(),
    amountTenureValidation: (field: HTMLInputElement): void => {
      takeDigits(field)
      correct(field, (text) => text.replace(/^0+(?=\d)/, ''))
    },
    amountEntered: (): void => flow.checkAmount(),
    validateTenureDays: (): void => flow.checkTenure(),
    validateTenureMonths: (): void => flow.checkTenure(),
    empRefValidation: takeDigits,
    nomineeFdRadioChange: (): void => flow.nominee.choiceChanged(),
    openDepositTerms: (): void => void flow.terms.open(),
    answerDepositTerms: (isAgreed: boolean): void => (isAgreed ? flow.terms.agree() : flow.terms.decline()),
    getDepositRates,
    submitVal: (): void => void flow.calculate(),
    ONDContinue: (): void => void flow.goOn(),

    ...nomineeOps(() => flow.nominee.form),
    replicatNomRoot: (): void => void flow.nominee.copyChanged(),
    NomineenameCheck: (): void => void flow.nominee.goOn(),

    showForm60: (): void => flow.reopenForm60(),
    panDoaValidation: (): void => flow.form60?.acknowledgementChanged(),
    formatNumbAmountForm60: (field: HTMLInputElement): void => flow.form60?.incomeChanged(field),
    validationForPlace: (): void => flow.form60?.placeChanged(),
    validations: (): void => flow.form60?.accept(),
    closeForm60: (): void => flow.form60?.closed(),

    ONDConfirmBtn: (): void => void flow.confirm(),
    downloadFDAdvice: (): void => flow.downloadAdvice(),
    form15G15Hsubmit: (): void => flow.goToForm15(),

    backClickEventForMobileNavigataion: back,
    nomineeBackBtn: back,
    summarybackBtn: back,
    backClickEvent1mb: leave,
    backClickEvent1Ib: leave,
  },
  { window: { backPressed: backKey(back) } },
)
export type OpeningOps = typeof app
