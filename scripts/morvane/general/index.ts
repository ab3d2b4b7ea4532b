/*
 * Puts the general helpers on `morvane.util` and `json2xml` on the global object as it loads.
 */
import './contract'
import { provide } from '../names/provide'
import { getFile, loadFile } from './files'
import { getHeirarchy, isChild } from './nodes'
import { generalOps } from './values'
import { json2xml } from './xml'

provide(morvane.util, { ...generalOps, getFile, loadFile, isChild, getHeirarchy })
globalThis.json2xml = json2xml
