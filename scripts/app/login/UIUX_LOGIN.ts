import { screenOps } from '#morvane'

const app = screenOps({
  load_UIUX_LOGIN: () => morvane.data.setElemValue('username', ''),
})
export type LoginOps = typeof app
