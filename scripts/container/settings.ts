const stored = (key: string): string => morvane.plugin.retrieve(key) ?? ''
const native = (key: string): string => Android.getSettingsValue(key)
const defaultDateTime = 'dd-MMM-yyyy HH-mm-ss'
const two = (number: number): string => String(number).padStart(2, '0')

export const settingGetters = {
  language: () => native('LANGUAGE'),
  numberMask: () => native('NUMBERMASK'),
  userDateFormat: () => native('DATEFORMAT'),
  userTimeFormat: () => native('TIMEFORMAT'),
  decimalSeparator: () => native('DECIMALSEPARATOR'),
  thousandSeparator: () => (morvane.plugin.decimalSeparator() === '.' ? ',' : '.'),
  userDateTimeFormat: () => {
    const pattern = stored('DATETIMEFORMAT')
    return ['', 'null', 'default'].includes(pattern) ? defaultDateTime : pattern
  },
  widgetDateFormat: () => 'yyyy-MM-dd',
  getCurrentTheme: () => native('THEME') || stored('THEME'),
  image: (name: string) => `styles/${morvane.plugin.getCurrentTheme()}/img/${name}`,
  deviceType: () => Android.getDeviceType(),
  getDeviceType: () => Android.getDeviceType(),
  getDevice: () => Android.getDevice(),
  firstPage: () => Android.getFirstPage(),
  appId: () => stored('PLUGIN.APPID'),
  deviceId: () => stored('PLUGIN.DEVICEID'),
  hashKey1: () => stored('PLUGIN.HASHKEY1'),
  hashKey2: () => stored('PLUGIN.HASHKEY2'),
  uniqueDeviceId: () => stored('PLUGIN.HASHKEY1'),
  userId: () => stored('USERID'),
  otpRequired: () => stored('OTPFLAG'),
  debugReqd: () => stored('DEBUGREQUIRED') || 'N',
  auditReqd: () => stored('AUDITLOGREQUIRED') || 'N',
  upgradeRequired: () => stored('UPDATEREQUEST') === 'Y',
  getBase64Code: (name: string) => morvane.plugin.retrieve(`${name}_image`),
  getPPI: () => stored('SCREENPPI') || Android.getPPI(),
  getScreenSize: () => stored('SCREENSIZE') || Android.getScreenSize(),
  sysDateTime: () => {
    const now = new Date()
    const date = `${now.getFullYear()}-${two(now.getMonth() + 1)}-${two(now.getDate())}`
    const time = `${two(now.getHours())}:${two(now.getMinutes())}:${two(now.getSeconds())}`
    return `${date} ${time}.${String(now.getMilliseconds()).padStart(3, '0')}`
  },
  generateOTP: (userId: string, pin: string) => {
    if (stored('OTPFLAG') !== '#DeviceId') return pin
    const [otp = '', timestamp = ''] = Android.getOTP(userId, pin).split('#')
    morvane.plugin.store('PLUGIN.LOGINTIMESTAMP', timestamp)
    return otp
  },
} satisfies Partial<MorvanePlugin>
