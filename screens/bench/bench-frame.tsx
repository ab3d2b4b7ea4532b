import { onPage, type Piece, same } from '#page'
import { PageBody, TitleBar } from '../fragments'

/** A bench with a page of its own: what to try there, and the way back. */
export const BenchFrame = ({ title, hint, children }: { title: string; hint: string; children: Piece }): Piece => (
  <>
    <TitleBar title={same(title)} back={onPage((page) => page.morvane.util.launchScreen('UIUX_Fragments'))} />
    <PageBody>
      <p class="hint">{same(hint)}</p>
      {children}
    </PageBody>
  </>
)

export const Ways = ({ children }: { children: readonly Piece[] }): Piece => (
  <ul class="ways">
    {children.map((button) => (
      <li>{button}</li>
    ))}
  </ul>
)
