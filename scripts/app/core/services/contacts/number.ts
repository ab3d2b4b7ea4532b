/** The ten digits that the bank can look up. */
export const nationalNumber = (value: string): string | undefined => /^91(.{10})$/.exec(value)?.[1]
