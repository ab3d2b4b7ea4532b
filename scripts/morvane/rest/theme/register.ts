/*
 * Puts `changeStyleTheme` on `morvane.util` and declares it there.
 */
import { provide } from '#morvane'
import { changeStyleTheme } from './theme'

declare global {
  interface MorvaneUtil {
    changeStyleTheme: () => void
  }
}
provide(morvane.util, { changeStyleTheme })
