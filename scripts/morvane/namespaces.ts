/** Creates the root record with its namespaces, all empty, before any other framework file runs. */
const names = [
  'data',
  'user',
  'server',
  'plugin',
  'util',
  'val',
  'app',
  'lov',
  'animation',
  'chart',
  'guage',
  'offline',
  'wf',
  'iso',
  'template',
  'def',
  'ext',
  'keyValuePair',
] as const

globalThis.morvane = { ver: '3.1', ...Object.fromEntries(names.map((name) => [name, {}])) } as unknown as Morvane
globalThis.loader = {} as MorvaneLoader
globalThis.guiutils = {} as GuiUtils
globalThis.uibase = {} as UiBase
