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

/** Those of "NEFT", "RTGS" or "IMPS". Limits that cannot be read are left out. */
export async function showLimits(road: string): Promise<void> {
  const place = document.getElementById(row)
  if (!place || place.dataset.road === road) return
  place.dataset.road = road
  const file = fileOf(road)
  const text = file && (await fetchFile(`${morvane.data.dataJsonFilePath}${file}.json`))
  if (!place.isConnected || place.dataset.road !== road) return
  const limits = text ? guard('Limits of a transfer', () => JSON.parse(text) as Limits) : undefined
  for (const line of lines) setText(line, shortAmount(readPaise(limits?.[line]) ?? 0))
  setShown(row, limits !== undefined)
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
