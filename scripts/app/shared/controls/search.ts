/**
 * Whether every word that the customer looks for stands in one of these texts, in any order, in capitals or not: an
 * "email" is an "e-mail".
 */
export function searchFor(sought: string): (texts: readonly string[]) => boolean {
  const words = plain(sought).split(/\s+/).filter(Boolean)
  return (texts) => {
    const all = texts.map(plain)
    return words.every((word) => all.some((text) => text.includes(word)))
  }
}
const plain = (text: string): string => text.toLowerCase().replaceAll('-', '')
