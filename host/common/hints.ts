/** The first page cannot know the customer's language: its hints for the files in that language are completed here. */
export function fetchAheadIn(language: string): void {
  for (const hint of document.querySelectorAll<HTMLLinkElement>('link[data-preload]')) {
    hint.href = hint.dataset.preload!.replace('{language}', language)
    hint.rel = 'preload'
  }
}
