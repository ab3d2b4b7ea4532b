export const dataDefaults = {
  scrdefpath: 'definitions', projdefpath: 'appconfig', dataJsonFilePath: 'datafiles/', styleResourcePath: 'styles/',
  orientation: '', auditLogKey: 'MORVANEAUDITLOG', logSeperator: '!', idSeperator: '__', recSeperator: '_',
  dfltserverDateFormat: 'yyyy-MM-dd', dfltserverDateTimeFormat: "yyyy-MM-dd'T'HH:mm:ss", dfltserverTimeFormat: 'HH:mm:ss',
  widgetdateformat: '', devicetype: 'MORVANESIMULATOR', dfltdecimals: 2,
  contents: {}, nooffiles: 0, interfaces: [], interfacesmap: {}, internalInterfaces: {}, messages: undefined, lits: undefined, lovs: {}, ccys: {},
  previliges: { screens: [], interfaces: [], controls: [] },
  logmessages: '', displayasliteral: 'N', defaultauth: 'N', animationsupport: false,
} satisfies Partial<MorvaneData>

export const userDefaults = {
  dateformat: '', timeformat: '', datetimeformat: '', decimalseperator: '.', thousandseperator: ',', numbermask: '.',
  theme: '', language: 'en', enableanimations: true, logLevel: 'D', getLogLines: '100', trackLocation: '',
  id: '', name: '', extIdentifier: '', profilePic: '', lastLogin: '', origination: '',
} satisfies MorvaneUser
