import { bankTime, mailAddress, setShown, setText } from '#core'
import { Period, Picker } from '../shared/controls/kit'
import type { InterestEntry } from './interest-rules'
import { certificateYears, type FinancialYear } from './interest-years'

/** The year of the certificate, and the days of it that it is to cover. */
export class InterestForm {
  readonly years = new Picker<FinancialYear>('form15g_assessment_year')
  readonly #today = bankTime()
  readonly #period = new Period('certificatePeriod', { today: this.#today })

  constructor() {
    setText('gucic', gCustomerContext.customerno)
    setText('gemail', mailAddress())
    this.years.show(certificateYears(this.#today))
  }

  takeYear(row: Element): void {
    const year = this.years.take(row)
    this.#period.limitTo({ today: this.#today, earliest: year.from, latest: year.to })
    this.#period.set(year)
    setShown('certificatePeriod', true)
  }

  read(): InterestEntry {
    const year = this.years.chosen?.nextYear ?? ''
    const days = year ? this.#period.check() : undefined
    return { year, days: days && 'kind' in days ? undefined : days }
  }
}
