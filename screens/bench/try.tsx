import { type Call, calls, type Piece, same } from '#page'
import type { BenchOps } from '../../scripts/app/bench/UIUX_Fragments'

const on = calls<BenchOps>()

/** A button that runs an operation and shows what it answered. */
export const Try = ({ label, call }: { label: string; call: Call }): Piece => (
  <p class="try">
    <button
      type="button"
      class="button secondary small"
      data-call={call}
      data-on-click={on((app, self) => app.tryCall(self))}
    >
      {same(label)}
    </button>
    <output />
  </p>
)
