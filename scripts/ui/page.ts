/** Where the widgets of the page that was just loaded stand. */
export const screenRoot = (): HTMLElement => document.getElementById(`scr_${morvane.data.scrid}_main`) ?? document.body

export const show = (element: Element, visible: boolean): void => void element.classList.toggle('dispnone', !visible)
export const isHidden = (element: Element): boolean => element.classList.contains('dispnone')

/**
 * Clicks on furniture, wherever it stands: also in rows that were added later, and in panels that keep clicks to
 * themselves.
 */
export function onClick(selector: string, act: (element: HTMLElement) => void): void {
  document.addEventListener(
    'click',
    (event) => {
      const element = event.target instanceof Element && event.target.closest<HTMLElement>(selector)
      if (element) act(element)
    },
    { capture: true },
  )
}
