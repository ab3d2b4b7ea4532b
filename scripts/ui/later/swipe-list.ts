/*
 * Lets rows be dragged sideways or worked by buttons, and both ways end in `run` with one of the
 * given stages. A press on a row starts `follow`, which tracks the pointer until it is let go and
 * picks the stage by the share of the row's width travelled. `run` asks first where the stage
 * wants that, then calls its action and may offer an undo. The handlers share `swipedAt`, which
 * tells the click that ends a swipe from a real one.
 */
import type { ListWidget, Stage } from '../lists/contract'
import { reached } from '../lists/reach'
import { caption } from '../texts'

/**
 * Rows that are swiped through stages. Every stage also has a button in the row, which shows when the keyboard or the
 * pointer is on it: nothing can be reached by a gesture alone.
 */
const leastMove = 10
const undoTime = 6000

export function startSwipeList(list: HTMLElement, stages: readonly Stage[]): void {
  const rows = (): HTMLElement[] => [...list.querySelectorAll<HTMLElement>(':scope > li')]
  const widget: ListWidget = {
    list,
    // The copy brings its buttons along, and they work without listeners of their own because the
    // list handles their clicks. An index past the end appends the copy.
    add: (row, index) => {
      const copy = row.cloneNode(true) as HTMLElement
      copy.id = String(rows().length)
      list.insertBefore(copy, rows()[index] ?? null)
    },
    remove: (row) => row.remove(),
  }
  list.classList.add('swipelist')
  for (const row of rows()) if (!row.querySelector(':scope > .row-actions')) row.append(actionsOf(stages))

  // Before the first swipe no click can fall within the 100 ms.
  let swipedAt = -Infinity
  list.addEventListener(
    'click',
    (event) => {
      // The click that ends a swipe is none; a key's click, which counts no presses, always is one.
      if (event.detail > 0 && event.timeStamp - swipedAt < 100) event.stopPropagation()
    },
    { capture: true },
  )
  list.addEventListener('click', ({ target }) => {
    const button = (target as Element).closest<HTMLElement>('.row-actions > button')
    const stage = button && stages[Number(button.dataset.stage)]
    if (stage) run(stage, button.closest('li')!)
  })
  list.addEventListener('pointerdown', (start) => {
    // An item of a list nested in a row is not followed, since its parent is another list.
    const row = (start.target as Element).closest<HTMLElement>('li')
    if (start.button === 0 && row?.parentElement === list) follow(row, start)
  })

  function follow(row: HTMLElement, start: PointerEvent): void {
    const width = row.offsetWidth
    const hint = document.createElement('span')
    hint.className = 'swipehint'
    hint.setAttribute('aria-hidden', 'true')
    let stage: Stage | undefined
    let moves = false
    // One abort takes away all three listeners of this press.
    const end = new AbortController()
    const move = (event: PointerEvent): void => {
      const x = event.clientX - start.clientX
      const y = event.clientY - start.clientY
      if (!moves) {
        // Ten pixels up or down before ten sideways give the gesture up with the row untouched.
        // Once the row moves, height no longer counts.
        if (Math.abs(y) > leastMove) return end.abort()
        if (Math.abs(x) < leastMove) return
        moves = true
        row.setPointerCapture(event.pointerId)
        row.classList.add('swiping')
        row.append(hint)
      }
      // Worked out anew at each move: in a row 300 px wide, -100 px is -33.3 %, which passes a
      // stage at -30 but not one at -50. Dragging back clears it.
      stage = reached(stages, (x / width) * 100)
      row.style.translate = `${x}px`
      hint.textContent = (stage ?? nearest(x))?.text ?? ''
      hint.className = `swipehint ${x < 0 ? 'left' : 'right'} ${stage ? `reached ${stage.color ?? ''}` : ''}`
    }
    const nearest = (x: number): Stage | undefined => stages.find(({ percent }) => Math.sign(percent) === Math.sign(x))
    const settle = (event: PointerEvent): void => {
      end.abort()
      row.classList.remove('swiping')
      row.style.removeProperty('translate')
      hint.remove()
      // A plain press leaves `swipedAt` alone, so its click gets through.
      if (!moves) return
      swipedAt = event.timeStamp
      // A cancelled pointer tidies up as well, but runs nothing.
      if (stage && event.type === 'pointerup') run(stage, row)
    }
    const { signal } = end
    row.addEventListener('pointermove', move, { signal })
    for (const type of ['pointerup', 'pointercancel'] as const) window.addEventListener(type, settle, { signal })
  }

  function run(stage: Stage, row: HTMLElement): void {
    const act = (): void => {
      // Read after the answer, as rows may have changed meanwhile, and before the action, which
      // may take the row out; the undo needs the old place.
      const index = rows().indexOf(row)
      stage.action(row, widget, index)
      if (stage.undo) offerUndo(stage.text, () => stage.undo!(row, index, widget))
    }
    if (!stage.confirm) return act()
    morvane.util.displayMessage('UI-ROW-CONFIRM', stage.text, (answer) => answer === true && act())
  }
}

function actionsOf(stages: readonly Stage[]): HTMLElement {
  const actions = document.createElement('div')
  actions.className = 'row-actions'
  stages.forEach(({ text }, at) => {
    // Stages with the same text share one button, which runs the first of them. `at` still counts
    // in the full list, where the click handler looks it up.
    if (stages.findIndex((other) => other.text === text) !== at) return
    const button = document.createElement('button')
    button.type = 'button'
    button.dataset.stage = String(at)
    button.textContent = text
    actions.append(button)
  })
  return actions
}

function offerUndo(done: string, undo: () => void): void {
  document.querySelector('.undo-offer')?.remove()
  const offer = document.createElement('div')
  offer.className = 'undo-offer'
  offer.setAttribute('role', 'status')
  const button = document.createElement('button')
  button.type = 'button'
  button.textContent = caption('LIT_UI_UNDO')
  // The offer goes first, so one undo cannot be pressed twice.
  button.addEventListener('click', () => {
    offer.remove()
    undo()
  })
  offer.append(done, button)
  document.getElementById(loader.currdiv)?.append(offer)
  setTimeout(() => offer.remove(), undoTime)
}
