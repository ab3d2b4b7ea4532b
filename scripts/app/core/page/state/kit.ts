export { neededSetting } from './settings'
