/*
 * Shows how far the delivery of an ordered item has come. The customer picks an account and a kind
 * of item in the first card, and `track` then asks for the deliveries that the second card lists.
 * That card starts hidden.
 */
import { calls, isPhone, page, type Piece, screenData, textFields } from '#page'
import type { DispatchOps } from '../../scripts/app/tracking/UIUX_TrackChqBkDebitCrdStatus'
import { Beside, Button, ButtonBar, Card, PageBody, RecordList, Step, TitleBar } from '../fragments'
import { words } from '../fragments/words'
import { Awaited, Picker, Progress } from '../shared/controls'
import { serviceNames } from '../shared/menus/service-names'
import { accountData } from '../shared/requests/data'
import { AccountField } from '../shared/requests/parts'
import { texts } from './texts'

const on = calls<DispatchOps>()
/**
 * Serves the button and the retry of the list alike, so a retry repeats the request with whatever
 * the form holds at that moment.
 */
const track = on((app) => app.submitChequeBookReq())
const list = { type: 'LIST', paginationstyle: 'NONE' } as const

/**
 * Placed once per layout: inside the first card on wide screens, in a button bar below the cards
 * on phones.
 */
const showStatus = (): Piece => <Button label={words.showStatus} data-on-click={track} />

/**
 * The picker's `text` joins node and field with two underscores: `DispatchFlag__DispFlag` is the
 * field `DispFlag` of the node `DispatchFlag`, which `dispatchList` holds. All three names must
 * match the definition below.
 */
const Choice = (): Piece => (
  <Card id="CBR_DetailsRow_main_div">
    <AccountField id="CBR_AccountNo" />
    <Picker
      id="CBR_DispatchFlag"
      openerClass="dispatchflag"
      label={texts.kind}
      missing={words.chooseOne}
      container="dispatchList"
      text="DispatchFlag__DispFlag"
      short
      open={on((app) => app.populateDisFlagList())}
      choose={on((app, self) => app.onClickDisFlagList(self))}
    />
    {!isPhone() && showStatus()}
  </Card>
)

/**
 * Two names differ by one letter: the container ends in `Resp`, the node in `Rep`. The ids within
 * a record start with the node's name. The order of `steps` is the order of progress, and
 * `texts.delivery` is both the label and the last step.
 */
const Parcels = (): Piece => (
  <Card id="Status_col_div" hidden>
    <h2>
      {words.account} <span id="trackedAccount" class="figures" />
    </h2>
    <Awaited id="parcels" icon="service" empty={texts.noParcels} retry={track}>
      <RecordList container="getDigiDeliverableTrackerResp">
        <div class="tracked">
          <span id="getDigiDeliverableTrackerRep__deliverableType_0" class="tracked-name" />
          <p id="getDigiDeliverableTrackerRep__deliveryStatus_0" />
          <Progress
            id="delivery_0"
            label={texts.delivery}
            steps={[texts.preparation, texts.dispatch, texts.delivery]}
          />
        </div>
      </RecordList>
    </Awaited>
  </Card>
)

/**
 * Brings in the nodes and containers of `accountData` for `AccountField`, next to those of this
 * screen.
 */
export default page({
  screen: 'UIUX_TrackChqBkDebitCrdStatus',
  title: serviceNames.trackDelivery,
  layouts: ['IB', 'MB'],
  definition: screenData({
    nodes: {
      ...accountData.nodes,
      DispatchFlag: { list: true, fields: textFields('DispFlag') },
      getDigiDeliverableTrackerRep: { list: true, fields: textFields('deliverableType', 'deliveryStatus') },
    },
    containers: {
      ...accountData.containers,
      dispatchList: { ...list, nodes: ['DispatchFlag'] },
      getDigiDeliverableTrackerResp: { ...list, nodes: ['getDigiDeliverableTrackerRep'] },
    },
  }),
  view: () => (
    <>
      <TitleBar title={serviceNames.trackDelivery} back={on((app) => app.cancelChequeBookReq())} />
      <PageBody>
        <Step>
          <Beside even>
            <Choice />
            <Parcels />
          </Beside>
          {isPhone() && <ButtonBar>{showStatus()}</ButtonBar>}
        </Step>
      </PageBody>
    </>
  ),
})
