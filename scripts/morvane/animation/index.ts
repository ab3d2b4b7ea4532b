import './contract'
import { provide } from '../names/provide'

provide(morvane.animation, {
  isanimating: false,
  hidesidebar: false,
  newsidebarhidden: false,
  getAnimation: () => 0,
  setPagesForAnimation: (_screen, outgoing, incoming) => {
    window.scrollTo(0, 0)
    document.getElementById(incoming)?.classList.add('pt-page')
    document.getElementById(outgoing)?.classList.add('pt-page', 'pt-page-current')
  },
  animateTwoPages: (screen, outgoing, incoming) => {
    for (const slot of [outgoing, incoming]) document.getElementById(slot)?.classList.remove('pt-page', 'pt-page-current')
    loader.pagesAnimated(screen, incoming, outgoing)
  },
  setDivForSubScreenLoading: (_screen, host) => host,
  animateSubScreenLoading: (screen, target, _code, type) => loader.subScreenAnimated(type, screen, target, `${target}_Dummy`),
})
