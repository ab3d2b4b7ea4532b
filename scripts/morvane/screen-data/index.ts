import './contract'
import { provide } from '../names/provide'
import { getElemValue, setElemValue } from './elements'
import { emptyMetadata, loadScreenDetails } from './metadata'

provide(morvane.data, {
  scrid: '', prevscrid: '', scrloid: '', scrdiv: '',
  scrmetadata: emptyMetadata(), scrdata: {}, scrdatabackup: {}, scrresp: {}, scrinterfaceData: {}, store: {},
  loadScreenDetails,
  loadData: () => {},
  buildData: () => ({}),
  getElemValue,
  setElemValue,
})
