declare global {
  interface ContentKeys {
    /** Names the captcha picture on show; goes back with its answer. */
    random_key: string
    /** When the customer signed in before, as the bank writes it; empty at the first login. */
    LastLogin: string
  }
  /** The MPIN of the login that is starting; empty as soon as its request is built. */
  var gmpin: string
  /** "FACEID" after a login by Face ID. */
  var faceLoginMode: string | undefined
}
export {}
