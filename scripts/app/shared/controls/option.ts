/** One of a few choices: the bank gets its value, the customer reads its caption. */
export interface Option {
  readonly value: string
  readonly caption: string
}

/** What is chosen in a `RadioGroup`; both texts are empty while nothing is. */
export function chosenOption(group: string): Option {
  const input = document.querySelector<HTMLInputElement>(`#${group} input:checked`)
  return { value: input?.value ?? '', caption: input?.closest('label')?.textContent.trim() ?? '' }
}
