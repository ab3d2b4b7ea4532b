/*
 * Lets the customer report a line of an account, choose a category, describe what happened and
 * block the account or cards. `RequestPage` takes the form as its children, and the facts, the
 * closing text and the two calls as properties. Notices and block offers are in the page from the
 * start but hidden, and scripts reveal them by id.
 */
import { calls, page, type Piece } from '#page'
import type { ReportOps } from '../../scripts/app/help/UIUX_ReportTransaction'
import { Button, CheckBox, Notice, RadioGroup, Summary, TextArea } from '../fragments'
import { words } from '../fragments/words'
import { serviceNames } from '../shared/menus/service-names'
import { RequestPage } from '../shared/requests/parts'
import { categories, report } from './texts'

const on = calls<ReportOps>()

/**
 * Used twice: as facts of the request and as the summary above the form. The keys are more than
 * names, since each becomes a `data-fact` value: `amount` gives `<span data-fact="amount">`.
 * Renaming a key therefore changes what scripts must look for, and the order here is the order of
 * the lines in the summary.
 */
const line = {
  narration: report.transaction,
  amount: report.amount,
  day: report.day,
  account: words.account,
  lineReference: report.lineReference,
}

export default page({
  screen: 'UIUX_ReportTransaction',
  title: serviceNames.reportTransaction,
  layouts: ['IB', 'MB'],
  // `BlockOffer` and `Blocks` are constants defined further down, so the view may run only after
  // the module has loaded. A category's value is its English text whatever language is shown,
  // while its id comes from its position: the first is `queryCat_option_0`, and inserting one
  // shifts the ids after it.
  view: () => (
    <RequestPage
      title={serviceNames.reportTransaction}
      about={[report.about]}
      proceed={on((app) => app.proceedReport())}
      leave={on((app) => app.exit())}
      facts={{
        ...line,
        category: report.category,
        description: words.details,
        cardsToBlock: report.cardsToBlock,
        accountToBlock: report.accountToBlock,
      }}
      unknownNote={report.unknownNote}
      last={{ label: report.send }}
      done={{ title: report.filed, note: report.filedNote, above: <Blocks /> }}
    >
      <div>
        <Summary
          facts={Object.entries(line).map(([fact, name]) => ({
            name,
            value: <span data-fact={fact} class="figures" />,
          }))}
        />
      </div>
      <RadioGroup
        id="queryCat"
        label={report.category}
        options={categories.map((text, at) => ({ value: text.en, text, id: `queryCat_option_${at}` }))}
      />
      <TextArea id="queryDescription" label={report.description} maxlength={500} />
      <BlockOffer />
    </RequestPage>
  ),
})

/** The script shows the one that fits the line. */
const BlockOffer = (): Piece => (
  <>
    <div id="accountBlock" class="field dispnone">
      <CheckBox id="blockAccount" label={report.blockAccount} />
      <p class="hint">{report.blockAccountNote}</p>
    </div>
    <div id="cardBlock" class="field dispnone" role="group" aria-labelledby="cardBlock_lbl">
      <span id="cardBlock_lbl" class="label">
        {report.blockCards}
      </span>
      <p class="hint">{report.blockCardsNote}</p>
      <div id="cardsToBlock" class="choices">
        <label class="choice">
          <input type="CHECKBOX" />
          <span class="figures" data-text="" />
        </label>
      </div>
    </div>
    <Notice id="blockedAlready" hidden>
      {report.blockedAlready}
    </Notice>
    <Notice id="noCards" hidden>
      <p>{report.noCards}</p>
      <p>{report.blockElsewhere}</p>
    </Notice>
    <Notice id="cardsFailed" kind="warning" hidden>
      <p>{report.cardsFailed}</p>
      <Button look="quiet" small label={report.again} data-on-click={on((app) => app.fetchReportCards())} />
    </Notice>
  </>
)

/** What is still open comes first. */
const blocks = [
  ['cardsNotBlocked', 'warning'],
  ['accountNotBlocked', 'warning'],
  ['cardsBlocked', 'good'],
  ['accountBlocked', 'good'],
] as const

/**
 * Each id in `blocks` does three jobs: the notice's id, the key of its title in `report`, and the
 * stem of the paragraph for the numbers, as in `cardsBlocked` and `cardsBlocked_numbers`. A new
 * entry therefore needs a text of the same name. The notices are independent, so a blocked account
 * and a card that was not blocked can be shown together, the warning first.
 */
const Blocks = (): Piece => (
  <>
    {blocks.map(([id, kind]) => (
      <Notice id={id} kind={kind} title={report[id]} hidden>
        <p id={`${id}_numbers`} class="figures" />
      </Notice>
    ))}
    <Notice id="nothingBlocked" title={report.nothingBlocked} hidden>
      <p>{report.blockElsewhere}</p>
    </Notice>
  </>
)
