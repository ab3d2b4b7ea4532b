/*
 * Takes one star rating a day from each customer and tells the app whether today's is in and which
 * range is allowed. Ratings sit on the customer record with their day, and one test of that day
 * serves both the query and the refusal.
 */
import type { Interface } from '../bank'
import type { Customer } from '../model/customer'
import { day } from '../model/day'
import { customersHave } from '../model/records'
import { Refusal } from '../wire'

declare global {
  interface CustomerRecords {
    readonly ratings: { readonly day: string; readonly stars: number }[]
  }
}
customersHave('ratings', () => [])

const [least, most] = [1, 5]
const hasRatedToday = ({ ratings }: Customer): boolean => ratings.some((rating) => rating.day === day(new Date()))

export const ratings: Record<string, Interface> = {
  TodaysRating: (_body, { customer }) => ({
    ratingEnabled: 'Y',
    ratedToday: hasRatedToday(customer) ? 'Y' : 'N',
  }),
  MinMaxRatingOption: () => ({ minRating: String(least), maxRating: String(most) }),
  SubmitRating: ({ rating }: { rating: string }, { customer }) => {
    const stars = Number(rating)
    // The range is written as a negation to catch `NaN`, which `Number` makes of other text: both
    // comparisons are false, so it is refused.
    if (hasRatedToday(customer) || !(stars >= least && stars <= most))
      throw new Refusal('BANK-RATING', 'This rating cannot be taken')
    customer.ratings.push({ day: day(new Date()), stars })
    return { status: 'success' }
  },
}
