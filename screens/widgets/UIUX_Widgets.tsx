/*
 * Lays out a button and a modal window in plain markup instead of the shared pieces. The button
 * passes 'terms_main_div' to toggleModal, which is the id of the modal's outer element, so the two
 * have to change together. The captions go through `same`, with one wording instead of a set of
 * translations.
 */
import { onPage, page, same } from '#page'

/** Every widget once, as pages write it. Developers see it, and the tests. */
export default page({
  screen: 'UIUX_Widgets',
  title: same('Widgets'),
  layouts: ['IB', 'MB'],
  development: true,
  view: () => (
    <>
      <header id="header" class="header" />
      <main id="page-body" class="page-body">
        <div id="body_wrapper_div">
          <button type="button" id="openTerms" class="button" data-on-click={onPage((page) => page.toggleModal('terms_main_div'))}>{same('Terms')}</button>
        </div>
        <div id="terms_main_div" class="modalscreen">
          <div class="column">
            <div id="terms_window" class="modalwindow">
              <a class="modaltoggle" />
              <div class="dialogqelt">
                <h2>{same('Terms')}</h2>
                <button type="button" id="agree" class="button">{same('Agree')}</button>
              </div>
            </div>
          </div>
        </div>
      </main>
    </>
  ),
})
