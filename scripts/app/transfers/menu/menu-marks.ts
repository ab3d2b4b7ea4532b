/** The web's menu marks the entry that is open, and shows the further entries that belong to it. */
const rows = ['OtherAcc_row_main_div', 'QFT_row_main_div', 'SI_row_main_div', 'Benef_row_main_div'] as const
/**
 * Narrows `open` and the rows in `returns` to the ids above, so a misspelt one does not compile.
 */
type Row = (typeof rows)[number]

/**
 * Clears the earlier marks first, so `entries` is the whole set and not an addition.
 * `mark(['QFT'], 'QFT_row_main_div')` shows that row and hides the other three; without `open` all
 * four are hidden. Ids that are not on the page are skipped.
 */
export function mark(entries: readonly string[], open?: Row): void {
  for (const entry of document.querySelectorAll('.transfer-menu .active')) entry.classList.remove('active')
  for (const id of entries) document.getElementById(id)?.classList.add('active')
  for (const id of rows) {
    const row = document.getElementById(id)
    row?.classList.toggle('dispnone', id !== open)
    // Relies on the markup: the element just before a row is taken for the control that unfolds
    // it.
    row?.previousElementSibling?.setAttribute('aria-expanded', String(id === open))
  }
}

/** By the name under which a screen comes back. */
const returns: Readonly<Record<string, readonly [entries: readonly string[], row?: Row]>> = {
  TransfersOwn: [['SameAcc']],
  TransfersOther: [['OtherAcc', 'OtherBank'], 'OtherAcc_row_main_div'],
  TransfersWithin: [['OtherAcc', 'SameBank'], 'OtherAcc_row_main_div'],
  QFTSame: [['QFT', 'QFTSame'], 'QFT_row_main_div'],
  QFTOthers: [['QFT', 'QFTOthers'], 'QFT_row_main_div'],
  AddBeneficiary: [['Benef', 'AddBenef'], 'Benef_row_main_div'],
  ManageBen: [['Benef', 'ManageBenef'], 'Benef_row_main_div'],
  ShareMMID: [['Benef', 'ShareMmid'], 'Benef_row_main_div'],
  CreateSI: [['SI', 'CreateSi'], 'SI_row_main_div'],
  ViewSI: [['SI', 'ViewSi'], 'SI_row_main_div'],
}
export function markReturn(): void {
  const place = returns[gBackNavigation.screen.fromModule]
  // Reset after reading, so a return is marked once; the next load without a new name clears the
  // marks.
  gBackNavigation.screen = { subScreen: '', fromModule: '' }
  if (place) mark(...place)
  else mark([])
}
