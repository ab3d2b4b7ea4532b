import { answeredInTime, ask, closePanel, openPanel, showFieldMissing } from '#morvane'
import { isWeb, quietly, readText, type ReplyText, say, whileBusy } from '#core'
import { chosenOption } from '../../shared/controls/option'
import { yesOrNo } from '../../shared/controls/yes-or-no'
import { hideSideBar } from '../frame/shell'

declare global {
  interface BankInterfaces {
    TodaysRating: { request: { ucic: string }; reply: { ratingEnabled?: ReplyText; ratedToday?: ReplyText } }
    MinMaxRatingOption: { request: object; reply: { minRating?: ReplyText; maxRating?: ReplyText } }
    SubmitRating: { request: { ucic: string; rating: string; channel: string }; reply: { status?: ReplyText } }
  }
}

/** Signing out. Who has completed something is asked for a rating first, but never kept waiting for it. */
const panel = 'rateus_row_main_div'
const patience = 2000
const inBackground = { async: true }

const inTime = <Result>(work: () => Promise<Result>): Promise<Result | undefined> =>
  whileBusy(() => answeredInTime(work(), undefined, patience))

async function TodaysRatingResponse(): Promise<boolean> {
  const { body } = await quietly(() => ask('TodaysRating', { ucic: gCustomerContext.customerno }, inBackground))
  return body?.ratingEnabled === 'Y' && body.ratedToday === 'N'
}

async function MinMaxRatingOptionResponse(): Promise<readonly number[]> {
  const { body } = await quietly(() => ask('MinMaxRatingOption', {}, inBackground))
  fetchCard = false
  const [least, most] = [Number(readText(body?.minRating) || NaN), Number(readText(body?.maxRating))]
  const count = most - least + 1
  return count > 1 && count <= 11 ? Array.from({ length: count }, (_star, at) => least + at) : []
}

/** The stars to choose from; none when no rating is due. */
async function dueStars(): Promise<readonly number[]> {
  if (gOffline || morvane.app.retrieveContent('isTransactionCompleted') !== true) return []
  return (await inTime(async () => ((await TodaysRatingResponse()) ? MinMaxRatingOptionResponse() : []))) ?? []
}

function showStars(list: Element, stars: readonly number[]): void {
  const pattern = list.firstElementChild!
  list.replaceChildren(
    ...stars.map((value) => {
      const star = pattern.cloneNode(true) as Element
      Object.assign(star.querySelector('input')!, { value, checked: false })
      star.querySelector('span')!.textContent = String(value)
      return star
    }),
  )
}

async function logOut(): Promise<void> {
  const stars = await dueStars()
  const list = document.getElementById('ratingStars')
  if (!stars.length || !list) return logoutDisplayCB(await yesOrNo('BA-COM-LOGOUT'))
  hideSideBar()
  showStars(list, stars)
  openPanel(panel)
}

async function sendRating(): Promise<void> {
  const { value: rating } = chosenOption('ratingStars')
  if (!rating) return showFieldMissing('ratingStars')
  closePanel(panel)
  const request = { ucic: gCustomerContext.customerno, rating, channel: isWeb() ? 'IB' : 'MB' }
  const answer = await inTime(() => quietly(() => ask('SubmitRating', request, inBackground)))
  // Whoever has walked away by then is signed out all the same.
  if (answer?.body?.status === 'success')
    await answeredInTime(say('BA_SuccessfullySubmitFeedback'), undefined, patience)
  morvane.app.SuccessSendFeedBack(true)
}

function logoutDisplayCB(confirmed: boolean): void {
  if (confirmed) morvane.app.logoutDisplayNoUser(true)
}

export const leavingOps = {
  logOut_fn: (): void => void logOut(),
  logoutDisplayCB,
  sendRating: (): void => void sendRating(),
  skipRating: (): void => logoutDisplayCB(true),
  rateusCancel: (): void => closePanel(panel),
}
