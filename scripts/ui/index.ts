import './contract'
import { guard } from '../morvane/names/guard'
import { provide } from '../morvane/names/provide'
import { listenForEscape, preparePanels } from './panels/closing'
import { closePanel, togglePanel } from './panels/panels'
import { listenForPressing } from './press'

const screenRoot = (): ParentNode => document.getElementById(`scr_${morvane.data.scrid}_main`) ?? document

provide(uibase, {
  init: () => {
    for (const step of ['handleModal', 'handleLov'] as const) guard(`Widgets: ${step}`, () => uibase[step]())
  },
  handleModal: () => preparePanels(screenRoot()),
  handleLov: () => closePanel('lovModal'),
})
provide(guiutils, { readjustHeight: () => {} })
globalThis.toggleModal = togglePanel
globalThis.toggleLov = () => togglePanel('lovModal')

listenForPressing()
listenForEscape()
