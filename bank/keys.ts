/** What the app and the bank share. A deployment sets its own; these stand for them in the sandbox. */
export const sharedKeys = {
  HALVERNPASSKEY: process.env.HALVERNPASSKEY ?? '0123456789abcdef'.repeat(4),
  HALVERNAUTHTOKEN: process.env.HALVERNAUTHTOKEN ?? 'sandbox-token',
  HALVERNIOSSIM: process.env.HALVERNIOSSIM ?? '0'.repeat(20),
  /** Seals card numbers: 16 characters. */
  HALVERNCARDKEY: process.env.HALVERNCARDKEY ?? '0000111122223333',
}
