/*
 * Lays out the registration of a biller as three steps on one page: pick a category, fill in the
 * details, read the receipt. All three are in the page at once, the last two hidden, and moving
 * between them is left to the operations that the buttons call through `on`. Ids tie the fields,
 * lists and receipt places to code outside this markup, so an id can't be renamed here alone.
 * `isPhone()` picks the layout's handlers and buttons while the view runs.
 */
import { calls, isPhone, page, type Piece, same } from '#page'
import type { AddBillerOps } from '../../scripts/app/bills/UIUX_AddBiller'
import {
  backButton,
  Button,
  ButtonBar,
  Card,
  ErrorReport,
  LeaveButton,
  Notice,
  PageBody,
  Receipt,
  Step,
  Steps,
  Summary,
  TextField,
  Tile,
  TileMenu,
  TitleBar,
} from '../fragments'
import { words } from '../fragments/words'
import { Awaited, Picker } from '../shared/controls'
import { paymentTitles } from '../shared/payments/titles'
import { figures, onWeb } from '../shared/transfers/parts'
import { categories } from './categories'
import { addBillerData } from './data'
import { AuthenticatorFields, billersFact, fact } from './parts'
import { texts } from './texts'

const on = calls<AddBillerOps>()

export default page({
  screen: 'UIUX_AddBiller',
  title: paymentTitles.addBiller,
  layouts: ['IB', 'MB'],
  definition: addBillerData,
  // This has to run after the whole module has loaded: `Details` and `Registered` are constants
  // declared further down and can't be read before their declarations are reached.
  view: () => (
    <>
      <TitleBar title={paymentTitles.addBiller} id="HeaderValue" back={on((app) => app.backfunc())} />
      <PageBody>
        <Steps id="billerSteps" names={[texts.category, words.details, words.stepDone]} />
        <Categories />
        <Details />
        <Registered />
      </PageBody>
      {isPhone() && <ErrorReport />}
    </>
  ),
})

/** The tile of a category that only the bill desk can name. */
const anyOther = { icon: 'payments', label: same('–') } as const

/**
 * The tiles share one handler and pass themselves, with the category in `data-category`, so the
 * operation can tell which was pressed. The web has a separate button to go on after the choice
 * and the phone has none, so each layout calls its own operation. The catch-all tile is put ahead
 * of the spread, which gives it the lead over the named categories.
 */
function Categories(): Piece {
  const pick = isPhone() ? on((app, self) => app.loadCategoryData(self)) : on((app, self) => app.billCattList(self))
  return (
    <Step id="categoryrow_main_div">
      <Card class="biller-categories" {...onWeb(texts.chooseCategory)}>
        <Awaited id="categories_awaited" retry={on((app) => app.listCategories())}>
          <TileMenu id="billerCategories">
            {Object.entries({ '': anyOther, ...categories }).map(([category, tile]) => (
              <Tile {...tile} data-category={category} aria-pressed="false" data-on-click={pick} />
            ))}
          </TileMenu>
        </Awaited>
      </Card>
      <div role="status">
        <Notice id="noBillers" hidden>
          <p>{texts.noneInCategory}</p>
          <Button
            label={paymentTitles.instantBill}
            look="quiet"
            icon="payments"
            data-on-click={on((app) => app.instantPay())}
          />
        </Notice>
      </div>
      {!isPhone() && (
        <ButtonBar>
          <Button label={words.goOn} data-on-click={on((app) => app.billerCategProceed())} />
          <Button label={words.cancel} look="secondary" data-on-click={on((app) => app.CancelMainFun())} />
        </ButtonBar>
      )}
    </Step>
  )
}

/**
 * The picker opens through `showBiller` and hands the pressed choice to `selectedAccNumber`; the
 * five numbered fields share the stem `Biller__AuthRef`. The limit of 20 on the nickname holds for
 * typing only, as browsers don't apply `maxlength` to a value set by script.
 */
const Details = (): Piece => (
  <Step id="detailsrow_main_div" hidden>
    <Card id="addbillerform" class="bill-form lone-form">
      <Summary facts={[fact(texts.category, 'billerCategory')]} />
      <Picker
        id="Biller__billerIdDesc"
        label={texts.biller}
        missing={texts.chooseBiller}
        container="selectbillerlist"
        text="BillerDropDown__BillerListDesc"
        open={on((app) => app.showBiller())}
        choose={on((app, self) => app.selectedAccNumber(self))}
      />
      <AuthenticatorFields stem="Biller__AuthRef" count={5} />
      <TextField
        id="Biller__shortName"
        label={texts.nickname}
        hint={texts.nicknameHint}
        maxlength={20}
        autocomplete="off"
        data-on-change={on((app) => app.nickNameUpper())}
      />
    </Card>
    <ButtonBar>
      <Button label={texts.register} data-on-click={on((app) => app.billerdetailsSubmit())} />
      {backButton(on((app) => app.billerCategback()))}
    </ButtonBar>
  </Step>
)

/**
 * The receipt holds places named by id and no values of its own, so they need filling before this
 * step is shown.
 */
const Registered = (): Piece => (
  <Step id="successrow_main_div" hidden>
    <Receipt
      outcome="good"
      title={texts.registered}
      time={figures('added_time')}
      facts={[
        fact(texts.registration, 'added_id'),
        fact(texts.nickname, 'added_nickname'),
        fact(texts.biller, 'added_biller'),
        billersFact('added_auth1'),
        billersFact('added_auth2'),
      ]}
    >
      <Button label={texts.addAnother} look="quiet" icon="plus" data-on-click={on((app) => app.addnewBiller())} />
      <Button
        label={paymentTitles.payBills}
        look="quiet"
        icon="payments"
        data-on-click={on((app) => app.payRegistered())}
      />
    </Receipt>
    <ButtonBar>
      <LeaveButton data-on-click={on((app) => app.done())} />
    </ButtonBar>
  </Step>
)
