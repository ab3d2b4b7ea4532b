/**
 * While old and new content stand side by side, the ids of the old end in "_Dummy", so that every id means the new
 * page. A sub-screen gives up the classes by which a page's own areas are found.
 */
const tail = '_Dummy'
const areas = ['page-body', 'header', 'footer']

export const adjustPrevPage: MorvaneLoader['adjustPrevPage'] = (type, screen, _layout, target, animation) => {
  const transitions = morvane.animation
  transitions.newsidebarhidden = false
  if (type === 'PAGE') {
    markOld(document.getElementById(loader.currdiv))
    for (const root of document.getElementById(target)!.querySelectorAll('.rolepage.open-sidebar')) {
      root.classList.remove('open-sidebar')
      transitions.newsidebarhidden = true
    }
    return
  }
  if (animation > 0) {
    const host = target.slice(0, -'_mrv_1'.length)
    markOld(document.getElementById(target === `${host}_mrv_1` ? `${host}_mrv_2` : `${host}_mrv_1`))
  }
  const root = document.getElementById(`scr_${screen}_main`)
  const bodies = root?.querySelectorAll('.page-body') ?? []
  if (!root || !bodies.length) return
  for (const body of bodies) body.id = 'page-body_undefined'
  for (const area of areas) for (const element of root.querySelectorAll(`.${area}`)) element.classList.remove(area)
  root.classList.remove('rolepage')
}

function markOld(content: HTMLElement | null): void {
  if (!content) return
  for (const element of content.querySelectorAll('[id]')) if (!element.id.endsWith(tail)) element.id += tail
  const sidebar = document.getElementById(`sidebar${tail}`)
  if (sidebar && morvane.animation.hidesidebar) sidebar.style.display = 'none'
}
