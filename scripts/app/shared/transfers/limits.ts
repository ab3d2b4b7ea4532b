import { holdsMinorProduct, readPaise, setShown, setText } from '#core'
import { fetchFile, guard } from '#morvane'
import type { Limits } from '../limits/contract'
import { shortAmount } from '../money/rupees'

const row = 'limitsrow_main_div'
const lines = ['minLmt', 'maxLmtPerTxn', 'maxLmtPerDay'] as const
type UsualLimits = Readonly<Record<(typeof lines)[number], number>>

function fileOf(road: string): string | undefined {
  if (gPlimsyAccHolder === 'YES') return isplimsyProd ? `NewPlimsyBenTxnLimits${lmobile ? 'IMPS' : 'NEFT'}` : undefined
  if (holdsMinorProduct()) return `NewMinorBenTxnLimits${road}`
  return `NewBenTxnLimits${lmobile ? 'MB' : ''}${road}`
}

/** What the bank allows customers of this kind. */
async function usualLimits(road: string): Promise<Limits | undefined> {
  const file = fileOf(road)
  const text = file && (await fetchFile(`${morvane.data.dataJsonFilePath}${file}.json`))
  const limits = text ? guard('Limits of a transfer', () => JSON.parse(text) as UsualLimits) : undefined
  const [least = 0, most = 0, daily = 0] = lines.map((line) => readPaise(limits?.[line]) ?? 0)
  return limits && { least, most, daily }
}

/**
 * Names the limits of the account that pays, no transfer above `highest`; without them, the usual ones. What cannot be
 * read, or leaves nothing, is hidden.
 */
export async function showLimits(road: string, own: Promise<Limits | undefined>, highest = Infinity): Promise<void> {
  const place = document.getElementById(row)
  if (!place) return
  const turn = (place.dataset.turn = String(Number(place.dataset.turn ?? 0) + 1))
  const limits = (await own) ?? (await usualLimits(road))
  if (!place.isConnected || place.dataset.turn !== turn) return
  const { least = 0, most = 0, daily = 0 } = limits ?? {}
  const shown = [least, Math.min(most, highest), daily]
  lines.forEach((line, at) => setText(line, shortAmount(shown[at]!)))
  setShown(row, limits !== undefined && least <= highest)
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
