/**
 * Moves the page's links to the current theme by replacing the folder after `styles/`: with theme
 * `dark`, `css/styles/blue/main.css` becomes `css/styles/dark/main.css`. Other links keep their
 * address.
 */
const folderIn = /^(.*\bstyles\/)([^/]+)(\/.*)$/

export function changeStyleTheme(): void {
  const theme = morvane.plugin.getCurrentTheme()
  if (!theme) return
  for (const link of document.querySelectorAll('link')) {
    const [, before, folder, after] = folderIn.exec(link.getAttribute('href') ?? '') ?? []
    if (before && folder !== theme) link.setAttribute('href', `${before}${theme}${after}`)
  }
}
