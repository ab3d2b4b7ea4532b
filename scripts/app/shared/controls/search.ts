/** Whether what the customer looks for stands in one of these texts, whatever its blanks and capitals. */
export function searchFor(text: string): (texts: readonly string[]) => boolean {
  const plain = (one: string): string => one.toLowerCase().replace(/\s/g, '')
  const sought = plain(text)
  return (texts) => texts.some((one) => plain(one).includes(sought))
}
