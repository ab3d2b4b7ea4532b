/*
 * Looks up one request by the typed number and replaces the search form with its details. The
 * number is checked, the bank is asked, and a refusal is reported at the number field. Before
 * details are painted, the day format must be known, so it is asked for if gAppContext lacks it.
 * That format then stays in gAppContext for later searches.
 */
import { appDay, literal, readList, readText, readVerdict, say, setShown, setText, withHeader } from '#core'
import { ask } from '#morvane'
import { Questions } from '../shared/controls/kit'
import { typedIn } from '../shared/controls/parts'
import { requestName, statusWords } from './case-status'
import type { FoundCase } from './contract'
import { isHeldBack, missing, reasonsOf, tellProblems } from '../shared/orders/kit'

const numberField = 'msgBdy_1__csId'

/** Follows one request by its number, for somebody who is not signed in. */
export class OneCase {
  readonly #questions = new Questions(numberField)

  async find(): Promise<unknown> {
    const csId = typedIn(numberField)
    // An empty number is reported as missing and ends the search before the bank is asked.
    if (isHeldBack(missing(csId ? [] : [numberField]))) return
    const getDigiCaseRequest = withHeader({ msgBdy: { csId } })
    const answer = await this.#questions.ask(() =>
      ask('TrackSRInt1_Req', { getDigiCaseRequest }, { reply: 'TrackSRInt1_Res', paint: true }),
    )
    // No answer ends the search silently, unlike an answer whose status is not success, which is
    // reported below.
    if (!answer) return
    if (answer.status !== 'success') return tellProblems([{ code: 'BA_COM_SRINVDET', fields: [numberField] }])
    const reply = answer.body?.getDigiCaseResponse
    const { result, body } = readVerdict(reply)
    if (result !== 'ok') return refused(reasonsOf(reply))
    const [found] = readList(body?.csRp)
    if (found) await this.#launchresult(csId, found)
    else void say('BA_GENERIC_ERROR')
  }

  async #launchresult(number: string, found: FoundCase): Promise<void> {
    // Asks for the day format only when it is not yet known. If it stays unknown, the details
    // still appear, but without the two days.
    const showsDays = Boolean(gAppContext.ESBDateFormat) || (await this.#questions.ask(askDayForms))
    // The wait above may outlast the question, so this is checked before anything is painted.
    if (!this.#questions.isOnShow) return
    // Joins the day in the app's form with the time as the bank wrote it: from 02-01-2026 08:00:00
    // the time part is 08:00:00. Without a time, trim removes the space left at the end.
    const moment = (time: string): string =>
      showsDays ? `${appDay(time)} ${/\d\d?:\d\d(:\d\d)?/.exec(time)?.[0] ?? ''}`.trim() : ''
    const { ctgry, sbCtgry, sbSbCtgry, sbjct } = found
    const sts = statusWords(readText(found.sts))
    const rprtdDt = moment(readText(found.rprtdDt))
    const lstMdfdDt = moment(readText(found.lstMdfdDt))
    for (const [name, value] of Object.entries({
      dmn: number,
      ctgry,
      sbCtgry,
      sbSbCtgry,
      sbjct: requestName(readText(sbjct)),
      sts,
      rprtdDt,
      lstMdfdDt,
    })) {
      setText(`csRp__${name}`, readText(value))
      // Shown or hidden on every search, so a row hidden for one case returns when the next has a
      // value.
      setShown(`csRp__${name}_ctrl_grp_div`, readText(value) !== '')
    }
    setShown('requestrow_main_div', false)
    setShown(lmobile ? 'detailsrow_main_div' : 'successrow_main_div', true)
  }
}

/**
 * Without reasons there is nothing to add to the field's message, so a general one is said
 * instead.
 */
function refused(reasons: readonly string[]): Promise<unknown> {
  if (!reasons.length) return say('BA_GENERIC_ERROR')
  const detail = [literal('LIT_BA_ELE_ERROR_TRACK'), ...reasons].join(' ')
  return tellProblems([{ code: 'BA_COM_ERROR', detail, fields: [numberField] }])
}

/** Answers whether the bank has said how it writes days. */
async function askDayForms(): Promise<boolean> {
  const { status, body } = await ask('preLoginParams', {}, { callId: '123', paint: true })
  if (status !== 'success') void say('SI_VIEW_GENERIC_ERROR')
  const { ESBDateFormat, AppDateFormat } = body?.Param ?? {}
  // Both formats are stored together, and only when the bank's own is there; a failed call
  // therefore leaves gAppContext as it was.
  if (ESBDateFormat) Object.assign(gAppContext, { ESBDateFormat, AppDateFormat })
  return Boolean(ESBDateFormat)
}
