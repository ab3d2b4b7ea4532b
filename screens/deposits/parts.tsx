import type { Call, Piece, Text } from '#page'
import { Button, ButtonBar, LeaveButton, Receipt, Step, Steps, type SummaryProps } from '../fragments'
import { words } from '../fragments/words'
import { texts as signing } from '../shared/cards/texts'
import { serviceNames } from '../shared/menus/service-names'
import { texts } from './texts'

type Facts = SummaryProps['facts']

export const fact = (name: string, id?: string): Piece => <span id={id} data-fact={name} class="figures" />
/** Lines that the screen fills by their names. One place of the page has these as its ids. */
export const facts = (names: Readonly<Record<string, Text>>, withIds = false): Facts =>
  Object.entries(names).map(([key, name]) => ({ name, value: fact(key, withIds ? key : undefined) }))

const stepNames = [words.details, words.stepCheck, words.stepConfirm]
/** A mark for each id. Only a change that is signed off has the third. */
export const Marks = ({ ids }: { ids: readonly string[] }): Piece => (
  <Steps id="depositSteps" ids={ids} names={stepNames.slice(0, ids.length)} />
)

interface ResultProps {
  id: string
  barId?: string
  /** Where it leads, if not out. */
  label?: Text
  done: Call
  children: Piece
}
export const Result = ({ id, barId, label, done, children }: ResultProps): Piece => (
  <Step id={id} hidden>
    {children}
    <ButtonBar id={barId}>
      {label ? <Button label={label} data-on-click={done} /> : <LeaveButton data-on-click={done} />}
    </ButtonBar>
  </Step>
)

interface UnconfirmedProps extends Omit<ResultProps, 'children'> {
  lines: Facts
}
/** `label` and `done` lead to the list that shows it. */
export const Unconfirmed = ({ lines, label = serviceNames.myDeposits, ...rest }: UnconfirmedProps): Piece => (
  <Result label={label} {...rest}>
    <Receipt outcome="warning" title={signing.unknown} note={texts.lookFirst} facts={lines} />
  </Result>
)
