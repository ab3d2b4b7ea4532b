/** In the device's store while the bank has not heard which language was chosen there. */
export const untoldLanguage = 'LANGUAGEUNTOLD'
