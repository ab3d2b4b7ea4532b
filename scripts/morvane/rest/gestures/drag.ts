/*
 * Lets an element be dragged by pointer and dropped at a child of a container or at the container
 * itself. Each press starts a drag with its own state; moves shift the copy and mark the target,
 * and the end clears both before the drop is settled. The element itself stays in place until
 * then.
 */
import { guard } from '#morvane'

/** A copy follows the pointer; what stands under it when it is let go takes the element, if it may. */
export const setDraggable: MorvaneUtil['setDraggable'] = (id, containerClass, dropped) => {
  const element = document.getElementById(id)
  if (!element) return
  // Otherwise the browser may take a touch for scrolling and cancel the pointer in mid-drag.
  element.style.touchAction = 'none'
  element.addEventListener('pointerdown', (down) => {
    if (down.button !== 0) return
    const drag = startDrag(element, containerClass, down)
    // One signal removes the move, up and cancel listeners together, so none outlives its drag.
    const end = new AbortController()
    const { signal } = end
    window.addEventListener('pointermove', drag.move, { signal })
    for (const type of ['pointerup', 'pointercancel'] as const) {
      window.addEventListener(
        type,
        () => {
          end.abort()
          // A cancelled drag must end here too, or its copy and highlight would stay on the page.
          const target = drag.end()
          if (type === 'pointerup' && target) settle(element, target, dropped)
        },
        { signal },
      )
    }
  })
}

function settle(element: HTMLElement, target: HTMLElement, dropped: Parameters<MorvaneUtil['setDraggable']>[2]): void {
  // A true answer from the callback means it has dealt with the drop. Without a callback, or when
  // it fails, guard gives undefined and the element moves before the target.
  if (!guard('Drop', () => dropped?.(element, target))) target.before(element)
}

interface Drag {
  readonly move: (event: PointerEvent) => void
  readonly end: () => HTMLElement | undefined
}
function startDrag(element: HTMLElement, containerClass: string, { clientX, clientY }: PointerEvent): Drag {
  const { left, top, width } = element.getBoundingClientRect()
  let copy: HTMLElement | undefined
  let target: HTMLElement | undefined
  const hover = (next: HTMLElement | undefined): void => {
    target?.classList.remove('drophover')
    next?.classList.add('drophover')
    target = next
  }
  return {
    move: (event) => {
      // The copy waits for the first move, so a mere press makes none and has no target.
      copy ??= copyOf(element, width)
      // The grip point is kept: with left 40 and a press at 50, a pointer at 70 puts the copy at
      // 60.
      copy.style.left = `${left + event.clientX - clientX}px`
      copy.style.top = `${top + event.clientY - clientY}px`
      hover(targetAt(event, element, containerClass))
    },
    end: () => {
      // Kept first, because hover(undefined) clears the target.
      const taken = target
      hover(undefined)
      copy?.remove()
      return taken
    },
  }
}

function copyOf(element: HTMLElement, width: number): HTMLElement {
  const copy = element.cloneNode(true) as HTMLElement
  // Doubled ids would make lookups by id ambiguous while the copy exists.
  for (const part of [copy, ...copy.querySelectorAll('[id]')]) part.removeAttribute('id')
  Object.assign(copy.style, {
    position: 'fixed',
    width: `${width}px`,
    margin: '0',
    zIndex: '1000',
    cursor: 'move',
    pointerEvents: 'none',
  })
  document.body.append(copy)
  return copy
}

/** A child of a container comes before the container itself. */
function targetAt(
  { clientX, clientY }: PointerEvent,
  element: HTMLElement,
  containerClass: string,
): HTMLElement | undefined {
  const below = document.elementsFromPoint(clientX, clientY).find((found) => !element.contains(found)) as
    | HTMLElement
    | undefined
  const container = below?.closest<HTMLElement>(`.${CSS.escape(containerClass)}`)
  if (!container || !below) return undefined
  return ([...container.children] as HTMLElement[]).find((child) => child.contains(below)) ?? container
}
