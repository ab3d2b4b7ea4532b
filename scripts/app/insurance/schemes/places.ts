import type { Scheme } from '#core'

export type SchemeStep = 'account' | 'details' | 'summary' | 'declined' | 'receipt' | 'unknown'

interface Places {
  readonly steps: Readonly<Record<SchemeStep, string>>
  readonly marks: readonly string[]
  /** Without its `_main_div`, as is the panel of the terms. */
  readonly otp: string
  readonly termsPanel: string
  readonly termsBox: string
}

export const stepMarks = 'schemeSteps'
/** The site's card from which the OTP is asked for. */
export const offer = 'premiumOffer'

/** The ids of a scheme's page. On the site the account and the nominee share one step. */
export function placesOf(scheme: Scheme, isPhone: boolean): Places {
  const prefix = scheme.toLowerCase()
  const terms = { termsPanel: `${prefix}_TCModal`, termsBox: `${prefix}_chkbx` }
  const endings = { declined: 'registerationFail_main_div', unknown: 'unknownrow_main_div' }
  if (isPhone) {
    const steps = {
      account: 'AccountDetails_row_main_div',
      details: 'MBDetails_row_main_div',
      summary: 'MBConfirm_row_main_div',
      receipt: 'MBSuccessrow_main_div',
    }
    const marks = [1, 2, 3, 4].map((step) => `${prefix}Active${step}`)
    return { ...terms, steps: { ...steps, ...endings }, marks, otp: 'otpmainrow' }
  }
  const details = `${prefix}_detailrow_main_div`
  const steps = { account: details, details, summary: 'summary_row_main_div', receipt: `${prefix}_FTSuccess_main_div` }
  const marks = ['details_row_ul', 'payment_row_ul', 'confirmation_row_ul']
  return { ...terms, steps: { ...steps, ...endings }, marks, otp: `${prefix}_FTOtp` }
}
