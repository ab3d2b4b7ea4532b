import { isHidden, show } from '../page'
import { makeButton } from '../press'
import { keepInside } from './placing'

/** Vertical menus: a link followed by a list opens it and closes the others. */
const subLists = (root: ParentNode): HTMLElement[] => [...root.querySelectorAll<HTMLElement>('.vmenu li > a + ul')]
const prepared = new WeakSet<Element>()

export function prepareVerticalMenus(root: ParentNode, isPage: boolean): void {
  for (const list of subLists(root)) {
    const holdsCurrent = list.querySelector('li.current') !== null
    if (isPage || holdsCurrent) setOpen(list, holdsCurrent)
  }
  for (const link of root.querySelectorAll<HTMLElement>('.vmenu a')) makeButton(link)
  for (const menu of root.querySelectorAll('.vmenu')) {
    if (prepared.has(menu)) continue
    prepared.add(menu)
    menu.addEventListener('click', openSubList)
  }
}

function openSubList(event: Event): void {
  const list = (event.target as Element).closest('li a')?.nextElementSibling
  if (!(list instanceof HTMLUListElement)) return
  event.stopPropagation()
  event.preventDefault()
  if (!isHidden(list)) return
  for (const other of subLists(document)) setOpen(other, other === list || other.contains(list))
}

function setOpen(list: HTMLElement, open: boolean): void {
  show(list, open)
  list.previousElementSibling?.setAttribute('aria-expanded', String(open))
}

/** The side bar's menu: one item is open at a time. */
let hasMainMenu = false
export function startMainMenu(): void {
  for (const link of document.querySelectorAll<HTMLElement>('.page-sidebar .has-sub > a')) {
    makeButton(link)
    link.setAttribute('aria-expanded', String(link.parentElement!.classList.contains('open')))
  }
  if (hasMainMenu) return
  hasMainMenu = true
  document.addEventListener(
    'click',
    (event) => {
      const link = event.target instanceof Element && event.target.closest('.page-sidebar .has-sub > a')
      if (!link) return
      const item = link.parentElement!
      const opens = !item.classList.contains('open')
      for (const open of document.querySelectorAll('.page-sidebar .has-sub.open')) setItem(open, false)
      setItem(item, opens)
    },
    { capture: true },
  )
}

function setItem(item: Element, open: boolean): void {
  item.classList.toggle('open', open)
  item.querySelector(':scope > a .arrow')?.classList.toggle('open', open)
  item.querySelector(':scope > a')?.setAttribute('aria-expanded', String(open))
}

/** Drop-down menus: class `menu`, an item with a list below it. A click anywhere else, or Escape, closes the list. */
export function prepareDropDownMenus(root: ParentNode): void {
  for (const trigger of root.querySelectorAll<HTMLElement>('.menu > li > :is(a, button)')) {
    if (!(trigger.nextElementSibling instanceof HTMLUListElement)) continue
    trigger.setAttribute('aria-haspopup', 'true')
    trigger.setAttribute('aria-expanded', 'false')
  }
  for (const link of root.querySelectorAll<HTMLElement>('.menu a')) makeButton(link)
}

export function listenForDropDownMenus(): void {
  document.addEventListener(
    'click',
    (event) => {
      const trigger = event.target instanceof Element && event.target.closest<HTMLElement>('.menu [aria-haspopup]')
      const opens = trigger && trigger.getAttribute('aria-expanded') !== 'true'
      closeDropDowns()
      if (!opens) return
      trigger.setAttribute('aria-expanded', 'true')
      trigger.parentElement!.classList.add('open')
      guiutils.handlePopupMenu(trigger)
    },
    { capture: true },
  )
  document.addEventListener(
    'keydown',
    (event) => {
      if (event.key === 'Escape' && closeDropDowns()) event.preventDefault()
    },
    { capture: true },
  )
}

function closeDropDowns(): boolean {
  const open = [...document.querySelectorAll<HTMLElement>('.menu [aria-haspopup][aria-expanded="true"]')]
  for (const trigger of open) {
    trigger.setAttribute('aria-expanded', 'false')
    trigger.parentElement!.classList.remove('open')
    if (trigger.parentElement!.contains(document.activeElement)) trigger.focus()
  }
  return open.length > 0
}

/** Opens the list upward or towards the left where it would leave its page area. */
export function placePopupMenu(trigger: HTMLElement): void {
  const list = trigger.closest('li')?.querySelector('ul')
  if (list) keepInside(list)
}
