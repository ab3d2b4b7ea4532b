import { publish, setText, signing, signOff, type SignOffRules, usualTexts, withHeader } from '#core'
import { RoadStages, tell } from '../shared/credentials/kit'
import { LeadForm } from './form'
import { type Applicant, type LeadKind, leadRecord, leadVerdict, refusesOtp } from './lead'

const toMenu = (): void => morvane.util.launchScreen('UIUX_ApplyNow')
const unknown = { code: 'LEAD_UNKNOWN' }
const notSent = { code: 'SI_VIEW_GENERIC_ERROR' }

/** An application: the bank holds it until the OTP shows that the mobile number is the applicant's. */
export class Application {
  readonly form: LeadForm
  readonly #otpStep = lmobile ? 'otpmainrow_main_div' : 'summaryrow_main_div'
  readonly #stages: RoadStages<'details' | 'otp' | 'done'>

  constructor(private readonly kind: LeadKind) {
    const { title } = kind
    const stages = {
      details: { place: 'detailsrow_main_div', mark: 0, title },
      otp: { place: this.#otpStep, mark: 1, title: 'LIT_SEND_OTP' },
      done: { place: 'successrow_main_div', mark: 2, title },
    }
    this.#stages = new RoadStages(stages, 'lead_steps', undefined, signing.giveUp)
    this.form = new LeadForm(kind)
    void this.form.fetchProducts()
  }

  /** From the OTP to the form, from anywhere else to the menu. */
  back(): void {
    if (this.#stages.current === 'otp') signing.giveUp()
    else toMenu()
  }

  async send(): Promise<void> {
    const applicant = this.form.validateLeadCreation()
    if (!applicant) return
    const answer = await signOff(this.#rules(applicant))
    if (answer.outcome === 'unknown') return tell(unknown).then(toMenu)
    if (answer.outcome !== 'done') return this.#stages.show('details')
    const verdict = leadVerdict(answer.body)
    if (verdict && 'id' in verdict) return this.#showNumber(verdict.id)
    this.#stages.show('details')
    await tell(verdict ?? unknown)
    if (!verdict) toMenu()
  }

  #showNumber(id: string): void {
    publish({ LDrefno: id })
    setText('leadId', id)
    this.#stages.show('done')
  }

  #rules(applicant: Applicant): SignOffRules {
    const createDigiLeadRequest = withHeader({ msgBdy: { createLeadReq: [leadRecord(this.kind, applicant)] } })
    const body = { GenOTP: { mobile: applicant.mobile, emailid: '' }, RequestJson: { createDigiLeadRequest } }
    const wait = { code: 'BA-COM-ERROR', entry: 'empty', wait: true } as const
    return {
      request: (again) => ({ name: 'CreateLead_Req', reply: 'CreateLead_Res', async: !again, body }),
      resend: 'rebuilt',
      withoutReference: (reply) => (refusesOtp(reply) ? [{ ...usualTexts.wrong, text: 'FT-GEN-OTP-FAIL' }] : undefined),
      carried: true,
      secret: true,
      factor: () => 'otp',
      otp: { check: { name: 'NewApplyNow' }, replyId: 'NewApplyNow' },
      opened: () => this.#stages.show('otp'),
      ids: { otpPanel: this.#otpStep, reference: 'refno' },
      say: {
        tooShort: { ...usualTexts.tooShort, entry: 'empty' },
        notSent,
        refusedRequest: { OTPTIME: wait, other: notSent },
        refusedCheck: {
          OTPTIME: wait,
          'OTP-LOCKSERVICE-FAILED': { code: 'BA-COM-ERROR', entry: 'empty', spent: true },
        },
      },
    }
  }
}

declare global {
  interface PublishedKeys {
    LDrefno: string
  }
}
