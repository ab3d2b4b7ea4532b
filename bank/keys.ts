/** Dummies serve the sandbox alone: an app for a real middleware has what it was built with, or nothing. */
export const deployed = (name: string, dummy: string): string =>
  process.env[name] ?? (process.env.MORVANESERVERURL ? '' : dummy)

/** What the app and the bank share. */
export const sharedKeys = {
  /** Seals passwords and MPINs: 64 hexadecimal digits. */
  HALVERNPASSKEY: deployed('HALVERNPASSKEY', '0123456789abcdef'.repeat(4)),
  HALVERNAUTHTOKEN: deployed('HALVERNAUTHTOKEN', 'sandbox-token'),
  HALVERNIOSSIM: deployed('HALVERNIOSSIM', '0'.repeat(20)),
  /** Seals card numbers: 16 characters. */
  HALVERNCARDKEY: deployed('HALVERNCARDKEY', '0000111122223333'),
  /** Seal Aadhaar numbers: key and initialisation vector, each 16 bytes in Base64. */
  HALVERNAADHAARKEY: deployed('HALVERNAADHAARKEY', 'AAECAwQFBgcICQoLDA0ODw=='),
  HALVERNAADHAARIV: deployed('HALVERNAADHAARIV', 'Dw4NDAsKCQgHBgUEAwIBAA=='),
  /** Marks the text messages that Android may hand to this build of the app: 11 characters. */
  HALVERNSMSHASH: deployed('HALVERNSMSHASH', 'SandboxHash'),
  /** What the app is known by at the bank's document store. */
  HALVERNDOCTOKEN: deployed('HALVERNDOCTOKEN', 'sandbx'),
  HALVERNDOCUSER: deployed('HALVERNDOCUSER', '0'),
  HALVERNDOCPASSWORD: deployed('HALVERNDOCPASSWORD', '0'),
  /** The bank's account that collects the premiums of the accident cover: 12 digits. */
  PMSBYACCOUNT: deployed('PMSBYACCOUNT', '999900000020'),
}
