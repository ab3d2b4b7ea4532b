/** The text of a control's `data-title`, beside it, while the pointer or the keyboard rests on it. */
interface Place {
  readonly left: number
  readonly top: number
  readonly classes: { readonly left: boolean; readonly right: boolean; readonly top: boolean }
}
interface Box {
  readonly left: number
  readonly top: number
  readonly width: number
  readonly height: number
}

/**
 * Above the control's middle; at an edge of the window it moves along, and below the control where no room is above.
 */
function placeOf(control: Box, tip: Pick<Box, 'width' | 'height'>, windowWidth: number): Place {
  const middle = control.left + control.width / 2
  const centred = middle - tip.width / 2
  const isLeft = centred < 0
  const fromLeft = isLeft ? middle - 20 : centred
  const isRight = fromLeft + tip.width > windowWidth
  const above = control.top - tip.height - 20
  const isBelow = above < 0
  return {
    left: isRight ? control.left - tip.width + control.width / 2 + 20 : fromLeft,
    top: (isBelow ? control.top + control.height : above) + 10,
    classes: { left: isLeft, right: isRight, top: isBelow },
  }
}

let shown: { tip: HTMLElement; control: HTMLElement; leave: AbortController } | undefined

export function showToolTip(control: HTMLElement): void {
  const text = control.dataset.title
  if (!text || shown?.control === control) return
  hideToolTip()
  const tip = document.createElement('div')
  tip.id = 'tooltip'
  tip.setAttribute('role', 'tooltip')
  tip.textContent = text
  document.getElementById(loader.currdiv)?.append(tip)
  control.removeAttribute('title')
  control.setAttribute('aria-describedby', 'tooltip')
  const leave = new AbortController()
  shown = { tip, control, leave }
  place()
  const { signal } = leave
  window.addEventListener('resize', place, { signal })
  for (const type of ['mouseleave', 'blur']) control.addEventListener(type, hideToolTip, { signal })
  tip.addEventListener('click', hideToolTip, { signal })
}

function place(): void {
  if (!shown) return
  const { tip, control } = shown
  tip.style.maxWidth = `${window.innerWidth < tip.offsetWidth * 1.5 ? window.innerWidth / 2 : 340}px`
  const { left, top, classes } = placeOf(
    control.getBoundingClientRect(),
    { width: tip.offsetWidth, height: tip.offsetHeight },
    window.innerWidth,
  )
  Object.assign(tip.style, { left: `${left}px`, top: `${top}px` })
  for (const [name, on] of Object.entries(classes)) tip.classList.toggle(name, on)
}

function hideToolTip(): void {
  if (!shown) return
  const { tip, control, leave } = shown
  shown = undefined
  leave.abort()
  tip.remove()
  control.removeAttribute('aria-describedby')
  control.title = control.dataset.title ?? ''
}

/** Who comes by keyboard sees the text too. */
export function listenForToolTips(): void {
  document.addEventListener('focusin', ({ target }) => {
    if (target instanceof HTMLElement && target.dataset.title && target.matches(':focus-visible'))
      uibase.showToolTip(target)
  })
}
