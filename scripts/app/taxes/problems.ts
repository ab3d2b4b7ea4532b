/*
 * Builds the problems that the tax forms show, each a message code with the fields it concerns.
 * firstOf receives its checks already evaluated, so the problem objects are built even where their
 * checks do not hold.
 */
import type { Problem } from '../shared/orders/contract'
import { somethingMissing } from '../shared/orders/kit'

export const termsBox = 'Checkboxtermsmb'

export const wrong = (text: string, ...fields: readonly string[]): Problem => ({ code: 'BA-COM-ERROR', text, fields })
export const missing = (fields: readonly string[]): Problem => ({ code: somethingMissing, fields })
export const oddRemarks = (field: string): Problem => ({ code: 'FT-INV-RMRKS', fields: [field] })
export const notAgreed = wrong('POPMSG_ID_220', termsBox)

/** One thing is told at a time: the first that holds. */
export const firstOf = (...checks: readonly (readonly [holds: boolean, Problem])[]): Problem[] =>
  checks.flatMap(([holds, problem]) => (holds ? [problem] : [])).slice(0, 1)
