import { screenOps, type ServerCallback } from '#morvane'

/** The developers' bench of an interface with offline support. */
const { plugin, server, util } = morvane

/** Without a reply, the store says by a code what has become of the request. */
const answered: ServerCallback = (_callId, _interface, status, errors: unknown) => {
  if (status !== 'success') util.displayMessage(typeof errors === 'string' ? errors : 'MRV-SVR-ERR')
}

function cutLine({ checked }: HTMLInputElement): void {
  const seconds = checked ? 300 : 0
  plugin.store('BENCH.CUTUNTIL', Date.now() + seconds * 1000)
  void fetch('/sandbox/down', { method: 'POST', body: JSON.stringify({ seconds }) })
}

const app = screenOps({
  load_UIUX_OfflineBench: (): void =>
    morvane.data.setElemValue('lineIsCut', Number(plugin.retrieve('BENCH.CUTUNTIL')) > Date.now() ? 'y' : 'n'),
  sendNote: (): void => server.callOperation('BenchNote', '', true, answered),
  cutLine,
})
export type OfflineBenchOps = typeof app
