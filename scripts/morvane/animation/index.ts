/*
 * Assembles morvane.animation from its flags, its switches and the two sets of transitions, and
 * gives the loader animateDivs. The transitions share the flags: isanimating is raised while one
 * runs, and hidesidebar asks the next one to close the sidebars.
 */
import './contract'
import { provide } from '../names/provide'
import { getAnimationClasses } from './codes'
import { elementTransitions } from './elements'
import { pageTransitions } from './pages'

/**
 * Kept as a live query: matches is read on each getAnimation call, so a changed system setting
 * counts without a reload.
 */
const stillness = matchMedia('(prefers-reduced-motion: reduce)')
/** While a slot moves, its fixed areas move with it. */
const fixed = { header: 'headerfix', 'page-body': 'bodyfix' }
const markFixed = (isFixed: boolean): void => {
  for (const [area, mark] of Object.entries(fixed))
    for (const element of document.querySelectorAll(`.${area}`)) element.classList.toggle(mark, isFixed)
}

provide(morvane.animation, {
  isanimating: false,
  endcurrpage: false,
  endnextpage: false,
  hidesidebar: false,
  newsidebarhidden: false,
  getAnimation: (code = 0) =>
    morvane.data.animationsupport && morvane.user.enableanimations && !stillness.matches ? code : 0,
  getAnimationClasses,
  hideSidebar: () => void (morvane.animation.hidesidebar = true),
  showSidebar: () => void (morvane.animation.hidesidebar = false),
  fixFixedPortions: () => markFixed(true),
  freeFixedPortions: () => markFixed(false),
  ...pageTransitions,
  ...elementTransitions,
})

provide(loader, {
  animateDivs: (outgoing, incoming, code) => {
    const { animation } = morvane
    // While another transition runs, this one gets code 0, and animateTwoDivs swaps the elements
    // at once.
    animation.animateTwoDivs(
      morvane.data.scrid,
      outgoing,
      incoming,
      animation.isanimating ? 0 : animation.getAnimation(code),
    )
  },
})
