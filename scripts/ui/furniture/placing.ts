const areaOf = (element: Element): Element | undefined =>
  ['page-body', 'footer', 'header'].map((id) => document.getElementById(id)).find((area) => area?.contains(element)) ??
  undefined

/** A drop-down list opens downward and to the right, unless it would leave its page area. */
export function keepInside(list: HTMLElement): void {
  list.style.inset = ''
  const area = areaOf(list)?.getBoundingClientRect()
  if (!area) return
  const box = list.getBoundingClientRect()
  const trigger = list.parentElement!.getBoundingClientRect()
  const bottom = Math.min(area.bottom, window.innerHeight)
  if (box.bottom > bottom && trigger.top - box.height >= 0)
    Object.assign(list.style, { top: 'auto', bottom: `${trigger.height}px` })
  if (box.right > area.right) Object.assign(list.style, { left: 'auto', right: '0px' })
}

/** Puts a panel at the pointer, and inside its page area: near the lower or right edge it opens the other way. */
export function placeAt(
  panel: HTMLElement,
  { pageX, pageY }: { readonly pageX: number; readonly pageY: number },
): void {
  const area = areaOf(panel)?.getBoundingClientRect()
  if (!area) return
  const origin = (panel.offsetParent ?? document.documentElement).getBoundingClientRect()
  const { width, height } = panel.getBoundingClientRect()
  const x = pageX - window.scrollX
  const y = pageY - window.scrollY
  const left = x + width > area.right ? x - width : x
  const top = y + height > Math.min(area.bottom, window.innerHeight) ? y - height : y
  Object.assign(panel.style, {
    left: `${Math.max(left, area.left) - origin.left}px`,
    top: `${Math.max(top, 0) - origin.top}px`,
    right: '',
    bottom: '',
  })
}
