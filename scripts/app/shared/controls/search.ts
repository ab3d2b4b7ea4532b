/** Whether every word that the customer looks for stands in one of these texts, in any order and in capitals or not. */
export function searchFor(sought: string): (texts: readonly string[]) => boolean {
  const words = sought.toLowerCase().split(/\s+/).filter(Boolean)
  return (texts) => {
    const all = texts.map((text) => text.toLowerCase())
    return words.every((word) => all.some((text) => text.includes(word)))
  }
}
