/**
 * Opens the device's own mail program with a letter that the customer addresses and sends. The page stays: the browser
 * is not to ask whether the customer wants to leave it.
 */
export function openMailProgram(subject: string, body: string): void {
  glogoutRefresh = true
  location.href = `mailto:?subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`
  setTimeout(() => {
    glogoutRefresh = false
  }, 1000)
}
