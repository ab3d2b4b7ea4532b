import type { Call, Piece, Text } from '#page'
import { Button, ButtonBar, Receipt, Step, type SummaryProps } from '../fragments'
import { texts as signing } from '../shared/cards/texts'
import { texts } from './texts'

type Facts = SummaryProps['facts']

export const fact = (name: string, id?: string): Piece => <span id={id} data-fact={name} class="figures" />
/** Lines that the screen fills by their names. One place of the page has these as its ids. */
export const facts = (names: Readonly<Record<string, Text>>, withIds = false): Facts =>
  Object.entries(names).map(([key, name]) => ({ name, value: fact(key, withIds ? key : undefined) }))

export const Result = ({ id, done, children }: { id: string; done: Call; children: Piece }): Piece => (
  <Step id={id} hidden>
    {children}
    <ButtonBar>
      <Button label={texts.done} data-on-click={done} />
    </ButtonBar>
  </Step>
)

export const Unconfirmed = ({ lines }: { lines: Facts }): Piece => (
  <Receipt outcome="warning" title={signing.unknown} note={texts.lookFirst} facts={lines} />
)
