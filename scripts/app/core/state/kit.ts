export { neededSetting } from './settings'
export type { AppContext } from './contract'
export type { LoginMode } from './initial'
