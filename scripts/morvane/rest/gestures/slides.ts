/** Only the shown slide's fields can be reached; the others keep their place. */
const fields = 'input, select, textarea, span, a'
const setVisible = (slide: Element | undefined, isVisible: boolean): void =>
  slide
    ?.querySelectorAll<HTMLElement>(fields)
    .forEach((field) => void (field.style.visibility = isVisible ? 'visible' : 'hidden'))

export const handleCarousels: MorvaneUtil['handleCarousels'] = (slides, shown) =>
  Array.from(slides).forEach((slide, at) => setVisible(slide, at === shown))

export const moveCarousels: MorvaneUtil['moveCarousels'] = (slides, shown, forward) =>
  setVisible(slides[(shown + (forward ? 1 : -1) + slides.length) % slides.length], true)
