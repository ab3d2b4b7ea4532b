/*
 * Puts the gesture operations into morvane.util and the swipe handlers on globalThis, with their
 * bare names allowed in call texts.
 */
import './contract'
import { allowGlobals, provide } from '#morvane'
import { setDraggable } from './drag'
import { handleCarousels, moveCarousels } from './slides'
import { swipeHandlers } from './swipe'

provide(morvane.util, { setDraggable, handleCarousels, moveCarousels })
Object.assign(globalThis, swipeHandlers)
allowGlobals(Object.keys(swipeHandlers))
