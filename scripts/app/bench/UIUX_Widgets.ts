import { closePanel, screenOps, startRangeSlider } from '#morvane'

/** The developers' page of widgets: its rows come after it was set up, as a reply of the bank would. */
const app = screenOps({
  UIUX_Widgets_Shown: () => {
    const years = ['y1', 'y2', 'y3', 'y4', 'y5', 'y6', 'y7']
    morvane.data.scrdata = {
      Payee: ['Asha', 'Bala', 'Chitra'].map((name) => ({ name })),
      Rate: Array.from({ length: 20 }, (_, row) => ({
        term: `Term ${row + 1}`,
        ...Object.fromEntries(years.map((year, at) => [year, `${row}.${at} per cent`])),
      })),
    }
    morvane.data.loadData()
    startRangeSlider(document.getElementById('amounts')!, {
      min: 0,
      max: 10_000_000,
      released: (low, high) => morvane.data.setElemValue('amountsChosen', `${low} to ${high}`),
    })
  },
  agreed: (): void => closePanel('terms_main_div'),
})
export type WidgetBenchOps = typeof app
