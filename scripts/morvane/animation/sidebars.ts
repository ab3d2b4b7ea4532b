/**
 * Closes every open sidebar by taking the open-sidebar class off its rolepage root.
 */
export function closeSidebars(): void {
  for (const root of document.querySelectorAll('.rolepage.open-sidebar')) root.classList.remove('open-sidebar')
}
