/** Lets a box be dragged by its handle, within the window or an element. */
const draggable = new WeakSet<Element>()

export function makeDraggable(box: HTMLElement, handle: HTMLElement = box, limits?: Element): void {
  if (draggable.has(box)) return
  draggable.add(box)
  handle.style.cursor = 'move'
  handle.style.touchAction = 'none'
  let moved = { x: 0, y: 0 }
  // The shift of earlier drags stays in `moved`, and the box is measured with it in place, so each
  // drag adds its way to `from`.
  handle.addEventListener('pointerdown', (start) => {
    if (start.button !== 0 || (start.target as Element).closest('a, button, input, select, textarea')) return
    const from = moved
    const place = box.getBoundingClientRect()
    const room = limits?.getBoundingClientRect() ?? new DOMRect(0, 0, window.innerWidth, window.innerHeight)
    // Zero stays allowed whatever the room, so a box that already sticks out is not thrown back.
    // With 40 pixels free on the left, `low` is -40 and a way of -70 becomes -40; sticking out by
    // 20, `low` is 20 and counts as 0.
    const travel = (way: number, low: number, high: number): number =>
      Math.max(Math.min(way, Math.max(high, 0)), Math.min(low, 0))
    const move = (event: PointerEvent): void => {
      moved = {
        x: from.x + travel(event.clientX - start.clientX, room.left - place.left, room.right - place.right),
        y: from.y + travel(event.clientY - start.clientY, room.top - place.top, room.bottom - place.bottom),
      }
      box.style.translate = `${moved.x}px ${moved.y}px`
    }
    handle.setPointerCapture(start.pointerId)
    handle.addEventListener('pointermove', move)
    handle.addEventListener('lostpointercapture', () => handle.removeEventListener('pointermove', move), { once: true })
  })
}
