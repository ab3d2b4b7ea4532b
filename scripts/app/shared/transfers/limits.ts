import { holdsMinorProduct, readPaise, setShown, setText } from '#core'
import { fetchFile, guard } from '#morvane'
import { shortAmount } from '../money/rupees'

/** Limits are only shown here: the bank enforces them. */
const row = 'limitsrow_main_div'
const lines = ['minLmt', 'maxLmtPerTxn', 'maxLmtPerDay'] as const
type Limits = Readonly<Record<(typeof lines)[number], number>>

function fileOf(road: string): string | undefined {
  if (gPlimsyAccHolder === 'YES') return isplimsyProd ? `NewPlimsyBenTxnLimits${lmobile ? 'IMPS' : 'NEFT'}` : undefined
  if (holdsMinorProduct()) return `NewMinorBenTxnLimits${road}`
  return `NewBenTxnLimits${lmobile ? 'MB' : ''}${road}`
}

/** Those of "NEFT", "RTGS" or "IMPS", no transfer above `most`. What cannot be read, or leaves nothing, is hidden. */
export async function showLimits(road: string, most = Infinity): Promise<void> {
  const place = document.getElementById(row)
  const wanted = `${road} ${most}`
  if (!place || place.dataset.shows === wanted) return
  place.dataset.shows = wanted
  const file = fileOf(road)
  const text = file && (await fetchFile(`${morvane.data.dataJsonFilePath}${file}.json`))
  if (!place.isConnected || place.dataset.shows !== wanted) return
  const limits = text ? guard('Limits of a transfer', () => JSON.parse(text) as Limits) : undefined
  const [least = 0, each = 0, daily = 0] = lines.map((line) => readPaise(limits?.[line]) ?? 0)
  const shown = [least, Math.min(each, most), daily]
  lines.forEach((line, at) => setText(line, shortAmount(shown[at]!)))
  setShown(row, limits !== undefined && least <= most)
}

/** Holders of a product for minors read their limits first, and a note of their own. */
export function showMinorLimits(notes: { readonly minor: string; readonly usual: string }): void {
  const isMinor = holdsMinorProduct()
  setShown(notes.minor, isMinor)
  setShown(notes.usual, !isMinor)
  if (!isMinor) return
  if (morvane.app.retrieveContent('RES_MINORLMTS')) morvane.app.minorLimitsDisplay()
  else morvane.app.loadMinorTxnLimits()
}
