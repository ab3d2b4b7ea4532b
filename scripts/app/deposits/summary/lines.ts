/*
 * Turns the bank's rows for term and recurring deposits into one common line of texts, which the
 * table and the phone's details can show alike. A term row holds nearly everything itself, whereas
 * a recurring one takes part of its facts from a nested detail reply and its waiver from a
 * separate map. Values that are missing become empty text, a dash or a wording of their own, so a
 * line has all its fields.
 */
import { appDay, groupedAsGiven, literal, readList, readRecord, readText, shownPeriod } from '#core'
import type { RecurringRow, TermRow } from '../contract'
import { getMaturityIns, type Waivers, wordedInstructions } from './records'

/** The fields of the web's table, and the elements that show them on the phone. */
export const detailIds = {
  dep_no: 'deposit_number',
  currency: 'currency',
  amt: 'amount',
  place_date: 'placement_date',
  maturity_date: 'maturity_date',
  rate_of_interest: 'rate_of_interest',
  dep_product: 'deposit_product',
  tenure_days: 'tenure_days',
  mat_inst: 'mat_ins',
  status: 'dep_status',
  mat_amount: 'mat_amount',
  tdswaiver: 'tdswaiver',
}
/** A deposit of either kind as the customer reads it. */
export type Line = Readonly<Record<keyof typeof detailIds, string>>

/**
 * A period needs both of its days. If either is empty, or no pair is given, the text says that
 * there is no waiver.
 */
const waiverText = ([from, to]: readonly string[] = []): string =>
  from && to ? `${appDay(from)} – ${appDay(to)}` : literal('LIT_DEP_NO_WAIVER')

export const termLine = (row: TermRow): Line => ({
  dep_no: readText(row.depositNumber),
  currency: readText(row.currencyStr),
  amt: readText(row.depositAmount),
  place_date: appDay(row.valDtFmt),
  maturity_date: appDay(row.matrtyDtFmt),
  rate_of_interest: readText(row.rateofInterest),
  dep_product: readText(row.depositProductName),
  tenure_days: shownPeriod(readText(row.tenor)),
  mat_inst: shownInstruction(readText(row.maturityInstruction)),
  status: '',
  mat_amount: readText(row.maturityAmount),
  tdswaiver: waiverText([readText(row.dateWaivedFrom), readText(row.dateWaivedTo)]),
})

/** Other words than the known ones stay as they are. */
function shownInstruction(words: string): string {
  const known = wordedInstructions[words]
  return known ? literal(known) : words
}

/**
 * Empty text stays empty, and an amount that has a comma already is left as it is, so that it is
 * not grouped twice.
 */
const grouped = (amount: string): string => amount && (amount.includes(',') ? amount : groupedAsGiven(amount))

/** Waivers that the bank did not tell are not shown as "none". */
export function recurringLine(row: RecurringRow, waivers: Waivers | undefined): Line {
  // Only the first detail counts. Without one an empty object takes its place, and the fields
  // drawn from it come out empty or as a dash.
  const [detail = {}] = readList(readRecord(row.getDigiAccountDetailResponse)?.msgBdy)
  const instruction = getMaturityIns(
    readList(detail.payoutDetails).map((one) => [readText(one.payoutTyp), readText(one.payoutOptn)]),
  )
  // The number is also the key into the waivers, so the map must be keyed by the same text that is
  // shown here.
  const [number, days, status] = [readText(row.AccountNumber), readText(row.tnrInDays), readText(row.depSts)]
  return {
    dep_no: number,
    currency: readText(row.currency),
    amt: grouped(readText(row.avlBal)),
    place_date: appDay(row.acctOpeningDate),
    maturity_date: appDay(detail.maturityDate),
    rate_of_interest: readText(detail.interestRate),
    dep_product: readText(row.depProduct),
    tenure_days: days && shownPeriod(`${days} days`),
    mat_inst: instruction ? literal(instruction) : '-',
    status: status === 'Active' ? literal('LIT_DEP_ACTIVE') : status,
    mat_amount: grouped(readText(detail.maturityAmount)),
    tdswaiver: waivers ? waiverText(waivers.get(number)) : '-',
  }
}
