/*
 * Shows recharge coupons as a paged list, with a panel for the details of one coupon. The list
 * sits inside Awaited, which gets the text for an empty result and getLocationCode() as the retry.
 * Tapping a row runs selectCoupon() with the element, and the panel's fields wait under fixed ids.
 */
import { calls, page, type Piece, screenData, textFields } from '#page'
import type { CouponsOps } from '../../scripts/app/recharges/UIUX_RechargeCoupons'
import { Card, PageBody, Paging, Panel, RecordList, Row, Summary, TitleBar } from '../fragments'
import { Awaited } from '../shared/controls'
import { texts } from './texts'

const on = calls<CouponsOps>()

export default page({
  screen: 'UIUX_RechargeCoupons',
  title: texts.coupons,
  layouts: ['IB', 'MB'],
  definition: screenData({
    nodes: { coupon: { list: true, fields: textFields('brndNm', 'cpnDsc') } },
    containers: { ShowGiftCoupons: { type: 'LIST', paginationstyle: 'PAGE1', pagesize: 5, nodes: ['coupon'] } },
  }),
  // Ids in the row join node, field and index, as in coupon__brndNm_0, so they must match the
  // names in the definition. RecordList and Paging have to name the same container. turn is given
  // a direction and returns the call for that button.
  view: () => (
    <>
      <TitleBar title={texts.coupons} back={on((app) => app.backClickEvent())} />
      <PageBody>
        <Card>
          <Awaited
            id="coupons_awaited"
            icon="offers"
            empty={texts.noCoupons}
            retry={on((app) => app.getLocationCode())}
          >
            <RecordList container="ShowGiftCoupons">
              <Row
                icon="offers"
                leads
                title={<span id="coupon__brndNm_0" data-text="" />}
                note={<span id="coupon__cpnDsc_0" />}
                data-on-click={on((app, self) => app.selectCoupon(self))}
              />
            </RecordList>
            <Paging
              container="ShowGiftCoupons"
              turn={(direction) => on((app, self) => app.turnPage(direction, self))}
            />
          </Awaited>
        </Card>
      </PageBody>
      <Coupon />
    </>
  ),
})

/**
 * One panel serves every coupon, so its values start empty and the title reads as the general
 * heading until a script writes to couponName.
 */
const Coupon = (): Piece => (
  <Panel name="couponDetails" title={<span id="couponName">{texts.coupons}</span>}>
    <Summary
      facts={[
        { name: texts.code, value: <span id="couponCode" />, total: true },
        { name: texts.offer, value: <span id="couponOffer" /> },
        { name: texts.kind, value: <span id="couponCategory" /> },
        { name: texts.validUntil, value: <span id="couponEnd" /> },
      ]}
    />
    <details id="couponTerms_fold" class="coupon-terms">
      <summary>{texts.terms}</summary>
      <div id="couponTerms" />
    </details>
  </Panel>
)
