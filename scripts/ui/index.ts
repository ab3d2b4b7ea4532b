import './contract'
import { provide } from '../morvane/names/provide'

provide(uibase, { init: () => {} })
provide(guiutils, { readjustHeight: () => {} })
globalThis.toggleModal = (panel) => void document.getElementById(panel)?.classList.toggle('open')
