/** A number of the contacts, however it is written there, as mobile fields hold it: "91" and the last ten digits. */
export const mobileOf = (number: string): string => `91${number.replace(/\D/g, '').slice(-10)}`

/** The ten digits that the bank can look up. */
export const nationalNumber = (value: string): string | undefined => /^91(.{10})$/.exec(value)?.[1]
