import { screenOps } from '#morvane'

/** The developers' bench of lists of values: a drop-down, a field with a popup, and the same in the rows of a table. */
const { data, lov } = morvane

const app = screenOps({
  load_UIUX_ListsBench: (): void => {
    data.scrdata = { Visit: [{}, {}] }
    data.loadData()
    lov.callSelectLov(['Home__state~home'])
  },
  openList: (button: Element, container: string): void => {
    lov.callLov(button.previousElementSibling!.id, container)
    toggleLov()
  },
})
export type ListsBenchOps = typeof app
