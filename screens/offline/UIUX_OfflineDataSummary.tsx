/*
 * Lists the requests kept on the device's offline store and offers to send, open or delete them or
 * to show the reply. The table is described by a single row of cells whose ids end in _0, built by
 * small helper functions from the field names in the definition. Clicks take two routes: on leads
 * to the script of this page, store to the offline store itself. The buttons below the table act
 * on ticked rows, the last button on all that is kept.
 */
import { calls, page, type Piece, screenData, type Text, textFields } from '#page'
import type { OfflineSummaryOps } from '../../scripts/app/offline/OfflineDataSummary'
import { Button, ButtonBar, Card, EmptyState, PageBody, RecordTable, Status, Step, TitleBar } from '../fragments'
import { words } from '../fragments/words'

const on = calls<OfflineSummaryOps>()
/**
 * The argument names the object that receives the calls, here the offline store instead of the
 * page's script. Showing a request or a reply and leaving the page go this way, while sending and
 * deleting go through on.
 */
const store = calls<MorvaneOffline>('morvane.offline')
/**
 * This one string is the screen, the data node, the table container and the start of the cell ids,
 * so they cannot drift apart. With the field refno it gives OfflineDataSummary__refno_0, with two
 * underscores; the tick box has one, as in OfflineDataSummary_selcb_0.
 */
const name = 'OfflineDataSummary'

const texts = {
  title: { en: 'Saved requests', hi: 'सहेजे गए अनुरोध', ka: 'ಉಳಿಸಿದ ವಿನಂತಿಗಳು', ta: 'சேமித்த கோரிக்கைகள்' },
  none: {
    en: 'No request is waiting.',
    hi: 'कोई अनुरोध प्रतीक्षा में नहीं है।',
    ka: 'ಯಾವುದೇ ವಿನಂತಿ ಕಾಯುತ್ತಿಲ್ಲ.',
    ta: 'எந்தக் கோரிக்கையும் காத்திருக்கவில்லை.',
  },
  request: { en: 'Request', hi: 'अनुरोध', ka: 'ವಿನಂತಿ', ta: 'கோரிக்கை' },
  status: { en: 'Status', hi: 'स्थिति', ka: 'ಸ್ಥಿತಿ', ta: 'நிலை' },
  kept: { en: 'Saved on', hi: 'सहेजने का समय', ka: 'ಉಳಿಸಿದ ಸಮಯ', ta: 'சேமித்த நேரம்' },
  tried: { en: 'Last tried', hi: 'पिछला प्रयास', ka: 'ಕೊನೆಯ ಪ್ರಯತ್ನ', ta: 'கடைசி முயற்சி' },
  waiting: { en: 'Waiting', hi: 'प्रतीक्षा में', ka: 'ಕಾಯುತ್ತಿದೆ', ta: 'காத்திருக்கிறது' },
  sent: { en: 'Sent', hi: 'भेजा गया', ka: 'ಕಳುಹಿಸಲಾಗಿದೆ', ta: 'அனுப்பப்பட்டது' },
  open: { en: 'Open', hi: 'खोलें', ka: 'ತೆರೆಯಿರಿ', ta: 'திற' },
  reply: { en: 'Show the reply', hi: 'जवाब देखें', ka: 'ಉತ್ತರ ನೋಡಿ', ta: 'பதிலைக் காட்டு' },
  again: { en: 'Send again', hi: 'फिर से भेजें', ka: 'ಮತ್ತೆ ಕಳುಹಿಸಿ', ta: 'மீண்டும் அனுப்பு' },
  remove: { en: 'Delete', hi: 'हटाएँ', ka: 'ಅಳಿಸಿ', ta: 'நீக்கு' },
  all: { en: 'Send all', hi: 'सभी भेजें', ka: 'ಎಲ್ಲವನ್ನೂ ಕಳುಹಿಸಿ', ta: 'அனைத்தையும் அனுப்பு' },
} satisfies Record<string, Text>

/** The store reads a ticked row from its inputs. */
const value = (field: string, label: Text, more?: string): Piece => (
  <input type="text" id={`${name}__${field}_0`} class={more} aria-label={label} tabindex={-1} readonly />
)
/**
 * Gives a time as a span, not as an input, with its label inside the cell. The field endtime, for
 * example, gets the id OfflineDataSummary__endtime_0.
 */
const time = (field: string, label: Text): Piece => (
  <>
    <span class="kept-label">{label}</span>
    <span id={`${name}__${field}_0`} data-text="" />
  </>
)
/**
 * The label around the box has no text, so the box takes its spoken name from two other cells of
 * the row, interfaceid and starttime. If either id changes, that part of the name is lost to
 * screen readers.
 */
const box = (): Piece => (
  <label class="choice">
    <input type="CHECKBOX" id={`${name}_selcb_0`} aria-labelledby={`${name}__interfaceid_0 ${name}__starttime_0`} />
  </label>
)
/**
 * Puts the raw status into an input with the class dispnone and adds both badges, waiting and
 * sent. Nothing in this markup chooses between them, so the choice has to come from outside it.
 */
const status = (): Piece => (
  <>
    {value('status', texts.status, 'dispnone')}
    <Status kind="warning">{texts.waiting}</Status>
    <Status kind="good">{texts.sent}</Status>
  </>
)

/**
 * Each entry is id, label and call, in the order shown. The const assertion keeps them as tuples;
 * without it, label and call would each have the union of all three types when the view takes an
 * entry apart.
 */
const rowButtons = [
  ['resubmitOffline', texts.again, on((app) => app.sendTicked())],
  ['showOfflineRequest', texts.open, store((offline) => offline.showRequestData())],
  ['showOfflineResponse', texts.reply, store((offline) => offline.showResponseData())],
  ['deleteOffline', texts.remove, on((app) => app.deleteTicked())],
] as const

/** The requests that did not go through. The framework opens it, by a name of its own. */
export default page({
  screen: name as ScreenId,
  title: texts.title,
  layouts: ['IB', 'MB'],
  definition: screenData({
    nodes: {
      [name]: { list: true, fields: textFields('refno', 'screenid', 'interfaceid', 'status', 'starttime', 'endtime') },
    },
    containers: { [name]: { type: 'TABLE', nodes: [name], paginationstyle: 'NONE', readonly: 'Y' } },
  }),
  // The row buttons start disabled because nothing is ticked yet, and a change inside the table
  // runs offerForTicked. The button for sending all needs no tick, so it starts enabled. The empty
  // message starts hidden and the rows visible, so an empty list needs both switched.
  view: () => (
    <>
      <TitleBar title={texts.title} back={store((offline) => offline.leaveSummary())} />
      <PageBody>
        <EmptyState id="offlineNone" icon="done" title={texts.none} hidden />
        <Step id="offlineRows">
          <Card>
            <RecordTable
              container={name}
              class="kept-requests"
              caption={texts.title}
              data-on-change={on((app) => app.offerForTicked())}
              columns={[
                { heading: words.choose, cell: box() },
                { heading: words.reference, cell: value('refno', words.reference) },
                { heading: words.page, cell: value('screenid', words.page) },
                { heading: texts.request, cell: value('interfaceid', texts.request) },
                { heading: texts.status, cell: status() },
                { heading: texts.kept, cell: time('starttime', texts.kept) },
                { heading: texts.tried, cell: time('endtime', texts.tried) },
              ]}
            />
            <ul class="ways">
              {rowButtons.map(([id, label, call]) => (
                <li>
                  <Button id={id} label={label} look="secondary" small disabled data-on-click={call} />
                </li>
              ))}
            </ul>
          </Card>
          <ButtonBar>
            <Button id="submitOffline" label={texts.all} data-on-click={on((app) => app.sendAllKept())} />
          </ButtonBar>
        </Step>
      </PageBody>
    </>
  ),
})
