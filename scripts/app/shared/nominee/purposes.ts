/** How the form differs by what it is filled in for. */
export interface Purpose {
  /** The nominee must have a mobile. */
  readonly needsMobile: boolean
  /** The bank wants the holder's address spelt out; otherwise the tick alone tells it. */
  readonly writesHome: boolean
  readonly noPincode: string
  readonly unknownPincode: string
  readonly youngGuardian: string
  readonly names: { readonly allowed: RegExp; readonly rule: string }
}

export const purposes = {
  newDeposit: {
    needsMobile: false,
    writesHome: false,
    noPincode: 'NOMINEE_PIN_EMPTY',
    unknownPincode: 'NOMINEE_PIN_UNKNOWN',
    youngGuardian: 'POPMSG_ID_64',
    names: { allowed: /^[A-Za-z\s.]*$/, rule: 'POPMSG_ID_7' },
  },
  upkeep: {
    needsMobile: true,
    writesHome: true,
    noPincode: 'MSG_ComAddrZipcod',
    unknownPincode: 'MSG_ZiptAvl',
    youngGuardian: 'POPMSG_ID_Nominee_Gur',
    names: { allowed: /^[A-Za-z\s.']*$/, rule: 'NOMINEE_NAME_RULE' },
  },
} as const satisfies Record<string, Purpose>
