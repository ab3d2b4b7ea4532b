import { screenOps, screenView } from '#morvane'
import type { chartData } from '../../../screens/bench/chart-data'

const screen = screenView<typeof chartData>()

const months = [
  ['April', 18_000, 9400, 2600],
  ['May', 18_000, 11_250.5, 14_800],
  ['June', 18_000, 8700, 3900],
  ['July', 19_500, 10_100, 6200],
] as const
const branches = [
  { name: 'Indiranagar', north: '12.9784', east: '77.6408' },
  { name: 'Domlur', north: '12.961', east: '77.6387' },
]
const places = branches.map(({ north, east }) => ({ locationLatitude: north, locationLongitude: east }))
const answers = { successCallback: 'morvane.app.deviceSaid', failureCallback: 'morvane.app.deviceSaid' }

function tell(place: string, text: string): void {
  document.getElementById(place)!.textContent = text
}

function driveMap(frame: HTMLIFrameElement): void {
  frame.src = `Map.html?lang=${morvane.user.language}`
  frame.addEventListener('load', () => {
    const page = frame.contentWindow as MapWindow
    page.markerLocation = {
      getCurrLoc: () => page.getCurrentPosition(places[0]!),
      fetchloc: (picked) => tell('said', picked),
    }
    page.showPosition(JSON.stringify({ markerInfo: places }))
  })
}

/** The developers' page of charts, gauges, the map and the device actions. */
const app = screenOps({
  load_UIUX_Charts: (): void => {
    Object.assign(screen.data(), {
      Month: months.map(([name, ...amounts], at) => ({
        name,
        days: 30 * (at + 1),
        total: amounts[0] + amounts[1] + amounts[2],
        note: `A note on ${name}`,
        Spent: ['Rent', 'Food', 'Travel'].map((on, kind) => ({ on, amount: amounts[kind] })),
        Earned: [
          { from: 'Salary', amount: 52_000 },
          { from: 'Interest', amount: 1200 * (at + 1) },
        ],
      })),
      Budget: { used: '64', aim: '75' },
      Branch: branches,
    })
    screen.paint()
  },
  UIUX_Charts_Shown: (): void => {
    const frame = document.querySelector<HTMLIFrameElement>('#mapFrame')
    if (frame) driveMap(frame)
  },
  chartClicked: (argument: string): void => tell('clicked', argument),
  deviceSaid: (result: object): void => tell('said', JSON.stringify(result).slice(0, 120)),
  showRoute: (toLocation: string): void =>
    morvane.plugin.drivingDirection({ ...answers, fromLocation: '12.9352,77.6245', toLocation }),
  showNearby: (): void => morvane.plugin.locationSelector({ ...answers, radius: '1000', nearbyplaces: places }),
})
export type ChartBenchOps = typeof app
