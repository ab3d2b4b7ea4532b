import { nameCloseLinks } from './panels/closing'

/** Marks that are the same at every visit are set in the kept page: the set-up of a copy finds them there. */
export function preparePage(markup: ParentNode): void {
  markStyledFields(markup)
  for (const overlay of markup.querySelectorAll('.modalscreen')) nameCloseLinks(overlay)
}

export function markStyledFields(root: ParentNode): void {
  for (const group of root.querySelectorAll('.tostyle'))
    for (const field of group.querySelectorAll(':is(input, textarea, select):not(.skipstyle, .uniform-elm)'))
      field.classList.add('uniform-elm')
}
