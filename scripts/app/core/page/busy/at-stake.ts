import { say } from '../messages/kit'

/** The requests under way that carry an operation out. */
const underWay = new Set<{ readonly name: string }>()

export const isAtStake = (): boolean => underWay.size > 0

/** Should the session end before the answer is in, the customer hears that the operation may have been carried out. */
export function atStake<Answer>(name: string, answer: Promise<Answer>): Promise<Answer> {
  const request = { name }
  underWay.add(request)
  return answer.finally(() => underWay.delete(request))
}

let takeBack = (): void => {}
/** A request that is turned away gets no answer: what was noted of its operation is taken back here. */
export const ifTurnedAway = (undo: () => void): void => void (takeBack = undo)

/** Goes above the message that the session has ended. `turnedAway`: a request that was refused for that alone. */
export function tellWhatIsAtStake(turnedAway?: string): void {
  if ([...underWay].some(({ name }) => name !== turnedAway)) void say('SIGNOFF-UNKNOWN')
  else if (underWay.size) takeBack()
  underWay.clear()
}
