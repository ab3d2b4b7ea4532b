/*
 * Puts the helpers into morvane.util. The swipe handlers become globals, and runCall refuses such
 * bare names until allowGlobals has been told of them.
 */
import './contract'
import { allowGlobals, provide } from '#morvane'
import { setDraggable } from './drag'
import { populateROSelect } from './read-only-select'
import { handleCarousels, moveCarousels } from './slides'
import { swipeHandlers } from './swipe'
import { changeStyleTheme } from './theme'

provide(morvane.util, { setDraggable, handleCarousels, moveCarousels, changeStyleTheme, populateROSelect })
Object.assign(globalThis, swipeHandlers)
allowGlobals(Object.keys(swipeHandlers))
