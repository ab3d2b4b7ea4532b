/** What a person beside the phone can set: each part of it with the states that it can be in. */
export const parts = {
  sim1: {
    name: 'SIM card 1',
    states: { '89910000000000000011': 'The registered one', '89910000000000000029': 'A new one', '': 'None' },
  },
  sim2: { name: 'SIM card 2', states: { '': 'None', '89910000000000000037': 'One more' } },
  sensor: {
    name: 'Sensor',
    states: { FINGERPRINT: 'Fingerprint', FACEID: 'Face', NOTCONFIGURED: 'Nothing enrolled', NOTSUPPORTED: 'None' },
  },
  camera: {
    name: 'Camera',
    states: {
      drawing: 'Sees a drawing',
      paper: 'Sees a sheet of paper, in its full size',
      own: 'Sees through this computer',
      missing: 'None',
    },
  },
  contacts: { name: 'Contacts', states: { shared: 'Shared with the app', refused: 'Kept from the app' } },
  database: { name: 'Device database', states: { works: 'Works', fails: 'Fails' } },
  network: { name: 'Network', states: { WPA2: 'Secured Wi-Fi', WEP: 'Unsecured Wi-Fi', MOBILE: 'Mobile data' } },
} as const

export type PhonePart = keyof typeof parts
export type PhoneState = { -readonly [Part in PhonePart]: keyof (typeof parts)[Part]['states'] }

export interface Phone {
  readonly isIos: boolean
  readonly state: Readonly<PhoneState>
  readonly change: (changes: Partial<PhoneState>) => void
  readonly pressBack: () => void
  /** Whether the app holds the phone in its position. */
  readonly isRotationLocked: () => boolean
}
declare global {
  /** The phone itself, for the panel beside it and for journeys. */
  var halvernPhone: Phone
}

export function keptState(storage: Storage, key: string, isIos: boolean): Pick<Phone, 'state' | 'change'> {
  const fresh = Object.fromEntries(
    Object.entries(parts).map(([part, { states }]) => [part, Object.keys(states)[0]]),
  ) as PhoneState
  const state: PhoneState = {
    ...fresh,
    ...(isIos && { sensor: 'FACEID' }),
    ...(JSON.parse(storage.getItem(key) ?? '{}') as Partial<PhoneState>),
  }
  return {
    state,
    change: (changes) => storage.setItem(key, JSON.stringify(Object.assign(state, changes))),
  }
}
