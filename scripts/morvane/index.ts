import './contract'
import './namespaces'
import './general'
import './formats'
import './screen-data'
import './tables'
import './startup'
import '../container'
import './server'
import './messages'
import './animation'
import './launch'
import './loader'
import '../ui'
import * as kit from './kit'
import { start } from './startup/first-page'

/** Page scripts and the bank's core are separate files: what they share of the framework exists once, here. */
globalThis.morvaneKit = kit
start()
