import { setShown } from '#core'
import type { Disclaimer } from './disclaimer'
import { type WebRow, webRows } from './web-rows'

type Chain = readonly WebRow[]
/** Every row, behind the tabs that lead to it. */
const chainsOf = (rows: readonly WebRow[] = [], above: Chain = []): Chain[] =>
  rows.flatMap((row) => [[...above, row], ...chainsOf(row.rows, [...above, row])])
const chains = chainsOf(webRows)

/** A tab opens with its first tabs, so that products are always in view. */
function downToProducts(chain: Chain): Chain {
  const first = chain.at(-1)?.rows?.[0]
  return first?.rows ? downToProducts([...chain, first]) : chain
}

function mark(open: Chain): void {
  for (const row of chains.map((chain) => chain.at(-1)!)) {
    const control = document.getElementById(row.id)
    control?.classList.toggle('active', open.includes(row))
    if (!row.panel) continue
    control?.setAttribute('aria-expanded', String(open.includes(row)))
    setShown(`${row.panel}_main_div`, open.includes(row))
  }
}

export const openFirstTab = (): void => mark(downToProducts(chains[0]!))

/** One operation for each tab and each product. */
export function webMenuOps(disclaimer: Disclaimer): Record<string, () => void> {
  const choose = (chain: Chain): void => {
    const { name, product } = chain.at(-1)!
    if (!product || disclaimer.showFor({ name, product })) mark(downToProducts(chain))
  }
  return Object.fromEntries(chains.map((chain) => [chain.at(-1)!.call, () => choose(chain)]))
}
