import type { Layout } from './page/jsx-runtime'

/** The scripts that a page lists, in the order in which they run: its own, unless the table says more. */
const folder = '../scripts/app'
const own = (screen: string): string => `${folder}/${screen}.js`
const names = (...scripts: string[]): string[] => scripts.map((name) => `${folder}/${name}.js`)

type List = (screen: string, layout: Layout) => readonly string[]
const exceptions: Readonly<Record<string, List>> = {
  UIUX_LOGIN: (screen) => [own(screen), ...names('UIUX_MFIDetails')],
  UIUX_PRELOGIN: (screen) => [own(screen), ...names('UIUX_MFIDetails')],
}

/** Scripts that are not written yet are left out. */
export const scriptsOf = (screen: string, layout: Layout, isThere: (path: string) => boolean): readonly string[] =>
  (exceptions[screen]?.(screen, layout) ?? [own(screen)]).filter(isThere)
