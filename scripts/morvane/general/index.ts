import './contract'
import { provide } from '../names/provide'
import { getFile, loadFile, loadJsonData, loadOfflineData } from './files'
import { getHeirarchy, isChild } from './nodes'
import { generalOps } from './values'
import { json2xml } from './xml'

provide(morvane.util, { ...generalOps, getFile, loadFile, loadJsonData, loadOfflineData, isChild, getHeirarchy })
globalThis.json2xml = json2xml
