import type { ScreenContainer } from './contract'
import type { ContainerOf, DataOf, IdOf, InterfaceOf, ScreenData } from './source'

/** A screen's own data and elements, checked against its definition. */
interface ScreenView<Data extends ScreenData> {
  /** The data of the screen on display. Ask for it at each use: every load of a screen starts a new tree. */
  readonly data: () => DataOf<Data>
  /** Reads the page back first. */
  readonly typed: () => DataOf<Data>
  readonly paint: (interfaceName?: InterfaceOf<Data>) => void
  /** The value as the customer sees it; rows count from 0. */
  readonly value: (id: IdOf<Data>, row?: number) => string
  readonly write: (id: IdOf<Data>, value: unknown, row?: number) => void
  readonly element: (id: IdOf<Data>, row?: number) => HTMLElement | null
  readonly container: (id: ContainerOf<Data>) => ScreenContainer
}

/** `const screen = screenView<typeof payeeData>()`: the definition itself stays with the page. */
export function screenView<Data extends ScreenData>(): ScreenView<Data> {
  const { data } = morvane
  const idIn = (id: string, row?: number): string => (row === undefined ? id : `${id}${data.recSeperator}${row}`)
  return {
    data: () => data.scrdata as DataOf<Data>,
    typed: () => data.buildScreen() as DataOf<Data>,
    paint: (interfaceName) => data.loadData(interfaceName),
    value: (id, row) => data.getElemValue(idIn(id, row)),
    write: (id, value, row) => data.setElemValue(idIn(id, row), value),
    element: (id, row) => document.getElementById(idIn(id, row)),
    container: (id) => data.scrmetadata.containersmap[id]!,
  }
}
