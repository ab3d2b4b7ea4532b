/** Less room than this between header and footer is no page: a phone's keyboard is open. */
const leastRoom = 75
const heightOf = (id: string): number => document.getElementById(id)?.offsetHeight ?? 0

/** With enlarged letters the places of the lower bar keep their pictures alone, rather than break their names. */
function fitLowerBar(): void {
  const bar = document.querySelector('.bottombar')
  const names = [...(bar?.querySelectorAll('span') ?? [])]
  bar?.classList.toggle(
    'wordless',
    names.some((name) => name.scrollWidth > name.clientWidth),
  )
}

/** The page body reaches from the header to the footer, and is never shorter than the side bar. */
export function fitPageBody(): false | void {
  const body = document.getElementById('page-body')
  if (!body) return
  fitLowerBar()
  const sidebar = document.getElementById('sidebar')
  const header = heightOf('header')
  const footer = heightOf('footer')
  const free = window.innerHeight - header - footer
  // Its own height counts, not the one that a larger window gave it. Taken away without need, that costs a layout.
  if (sidebar?.style.minHeight && sidebar.clientHeight > free) sidebar.style.minHeight = ''
  const beside = sidebar?.clientHeight ?? 0
  // The footer grows with its captions; what keeps to the lower edge of the page stands on it.
  body.style.setProperty('--footer', `${footer}px`)
  if (free < leastRoom) {
    body.style.minHeight = ''
    return false
  }
  Object.assign(body.style, {
    marginTop: `${header}px`,
    marginBottom: `${footer}px`,
    minHeight: `${Math.max(free, beside)}px`,
  })
  if (sidebar)
    Object.assign(sidebar.style, {
      top: `${header}px`,
      marginBottom: `${footer}px`,
      minHeight: beside <= free ? `${free}px` : '',
    })
}
