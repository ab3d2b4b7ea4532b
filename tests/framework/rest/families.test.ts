/*
 * Drives the developers' bench screens through the parts of the framework that the suite groups
 * here: popup value lists, tagged messages, saved templates and staged transactions. Each test
 * starts on a fresh bank through openBench, so references and row counts are predictable. Steps
 * that open a screen go through leadsTo, which waits until the old page has gone. What reached the
 * bank is read from the sandbox, and what the customer gets is read from the page.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { barriers } from '../../accessibility'
import { allAnswered, holdAnswer, isFree, read, sandbox, sent } from '../../app'
import { leadsTo, openBench } from './bench'

const popup = '#lovModal'
/** The page asks for its states once it stands, and takes no key meanwhile. */
async function openLists(layout?: 'web'): Promise<Page> {
  const page = await openBench('UIUX_ListsBench', layout)
  // Options of a closed list do not count as visible, so being attached is all that can be waited
  // for.
  await page.locator('#Home__state option[value=TN]').waitFor({ state: 'attached' })
  await isFree(page)
  return page
}

/**
 * Sums up the popup in one line, such as "1 / 3: 25 from Bengaluru Bazaar": page, number of pages,
 * rows on display and the first cell. With no rows the last part reads "0 from undefined".
 */
async function shown(page: Page): Promise<string> {
  await page.locator('#pageno').waitFor()
  await allAnswered(page)
  const rows = await page.locator('#tablebox tbody td:first-child').allInnerTexts()
  return `${await page.inputValue('#pageno')} ${await page.innerText('#pageno + span')}: ${rows.length} from ${rows[0]}`
}
const filled = (page: Page): Promise<string[]> =>
  Promise.all(['branch', 'city', 'code'].map((field) => page.inputValue(`#Home__${field}`)))

test('the popup pages, filters and fills its fields, by keyboard alone', async () => {
  const page = await openLists('web')
  await page.press('#findBranch', 'Enter')
  assert.equal(await shown(page), '1 / 3: 25 from Bengaluru Bazaar')
  assert.deepEqual(await barriers(page), [])
  await page.press('#nextpage', 'Enter')
  await allAnswered(page)
  // Focus has to stay on the paging button, for this second Enter to lead from page 2 to page 3.
  // The last page then holds the 10 rows left over after two pages of 25.
  await page.keyboard.press('Enter')
  assert.equal(await shown(page), '3 / 3: 10 from Madurai Fort')

  // The app's own lists are whole, whatever the popup has left behind, and do not disturb it.
  const states = await page.evaluate(
    () =>
      new Promise((done) => morvane.lov.prepareLOVrequestC('BenchStates', (...reply) => done(JSON.stringify(reply)))),
  )
  // The list comes whole although the popup stands on its last page, and the popup's own filters
  // go on working afterwards.
  assert.match(String(states), /Karnataka.*Tamil Nadu/)
  await page.fill('#CITYFilter', 'pune')
  await page.keyboard.press('Enter')
  assert.equal(await shown(page), '1 / 1: 6 from Pune Bazaar')
  // A filter without a match must leave the popup usable, so the earlier filter is typed again and
  // has to give the same six rows.
  await page.fill('#CITYFilter', 'nowhere')
  await page.keyboard.press('Enter')
  await page.getByText('No results').waitFor()
  await page.fill('#CITYFilter', 'pune')
  await page.keyboard.press('Enter')
  assert.equal(await shown(page), '1 / 1: 6 from Pune Bazaar')
  await page.focus('#pagefrwdicon')
  // Tab leaves the paging icon for the rows, the arrows move among them, and Enter picks. The pick
  // fills all three fields and closes the popup.
  for (const key of ['Tab', 'ArrowDown', 'ArrowDown', 'Enter']) await page.keyboard.press(key)
  assert.deepEqual([await filled(page), await page.isVisible(popup)], [['Pune Fort', 'Pune', '139'], false])

  // This key goes to whatever has focus after the pick. That the popup opens again shows that
  // focus went back to the control it came from.
  await page.keyboard.press('Enter')
  await page.locator(popup).waitFor()
  await page.keyboard.press('Escape')
  assert.equal(await page.isVisible(popup), false)
})

test('the popup is fetched at its first use, and opens when it has come', async () => {
  // Another bench comes first, so that the route below is in place before the lists screen is
  // opened.
  const page = await openBench('UIUX_TemplatesBench')
  let letCome!: () => void
  const mayCome = new Promise<void>((resolve) => (letCome = resolve))
  await page.route('**/value-lists.js', (route) => mayCome.then(() => route.continue()))
  await leadsTo(page, 'UIUX_ListsBench', () => page.evaluate(() => morvane.util.launchScreen('UIUX_ListsBench')))
  await page.click('#findBranch')
  // The click has been taken, but the script is still held back. It is not repeated: the popup has
  // to open by itself once the script comes.
  assert.equal(await page.isVisible(popup), false)
  letCome()
  assert.equal(await shown(page), '1 / 3: 25 from Bengaluru Bazaar')
})

test('a typed value with one match needs no popup; a row of a table gets its own pick, from the bound state', async () => {
  const page = await openLists()
  // Leaving the field is what starts the look-up of the typed text.
  const type = async (text: string): Promise<void> => {
    await page.fill('#Home__branch', text)
    await page.keyboard.press('Tab')
    await allAnswered(page)
  }
  // Case does not matter, and a single match fills branch, city and code at once.
  await type('mysuru fort')
  assert.deepEqual([await filled(page), await page.isVisible(popup)], [['Mysuru Fort', 'Mysuru', '121'], false])
  // Six branches match now, so the popup opens with the typed text as its filter.
  await type('Mysuru')
  assert.deepEqual(
    [await shown(page), await page.inputValue('#BRANCHFilter')],
    ['1 / 1: 6 from Mysuru Bazaar', 'Mysuru'],
  )
  await page.click('.lovtoggle')

  await page.selectOption('#Home__state', { label: 'Tamil Nadu' })
  // Row 1 is the second one, counted from 0. The state chosen above narrows the list to 18 rows,
  // and the pick must leave the code of the first row empty.
  await page.click('#fgp_visits_row_1 button')
  assert.equal(await shown(page), '1 / 1: 18 from Chennai Bazaar')
  assert.equal(await page.innerText('#lovtitle'), 'Branch to visit')
  await page.click('#tablebox >> text=Salem Main')
  assert.deepEqual(await page.locator('[id^=Visit__code]').allInnerTexts(), ['', '159'])
})

test('a server error shows no rows and no pages, and an earlier answer never replaces a later one', async () => {
  const page = await openLists()
  await sandbox('next', { interface: 'morvaneLOVReq', drop: true })
  await page.click('#findBranch')
  assert.equal(await shown(page), '1 / 0: 0 from undefined')

  const release = await holdAnswer('morvaneLOVReq')
  const asked = async (): Promise<number> => (await sent('morvaneLOVReq')).length
  const before = await asked()
  await page.click('#searchlovval')
  // Waits until the request to be held has reached the bank. Otherwise the filtered one below
  // might get there first and be held in its place.
  while ((await asked()) === before);
  await page.fill('#CITYFilter', 'salem')
  await page.keyboard.press('Enter')
  await page.waitForSelector('#tablebox >> text=Salem Fort')
  // The unfiltered answer arrives after the filtered one and has to be thrown away.
  await release()
  assert.equal(await shown(page), '1 / 1: 6 from Salem Bazaar')
})

test('a message goes out as tags and comes back as records, and is the same when it is sent again', async () => {
  const page = await openBench('UIUX_IsoBench', 'web')
  const ask = (): Promise<unknown> => page.click('#askPlan').then(() => allAnswered(page))
  await ask()
  await ask()
  const requests = await sent('BenchInstalments')
  assert.equal(requests.length, 2)
  for (const { body } of requests) {
    // The header is set aside, and the same pattern has to fit the tags of both requests. The text
    // is cut after eight characters: "Book hou" fills F47, and "se", padded with two spaces, opens
    // F48.
    const { msgHdr: _header, ...tags } = body.Message_Req as Record<string, unknown>
    assert.match(JSON.stringify(tags), /^{"F4":"125029","F47":"Book hou","F48":"se {2}03\d{4}"}$/)
  }
  // The three amounts add up to 1,250.29, which went out as 125029; the odd hundredth is in the
  // first.
  assert.deepEqual(await page.locator('[id^=Instalment__amount]').allInnerTexts(), ['416.77', '416.76', '416.76'])
  assert.equal(await page.innerText('#Instalment__note_2'), 'Book house 3')
})

test('entries are saved under a name, listed, brought back and deleted', async () => {
  const page = await openBench('UIUX_TemplatesBench')
  // Saves the subject under a name and waits for a message that fits the given pattern, be it a
  // success or a refusal.
  const save = async (name: string, subject: string, told: RegExp): Promise<void> => {
    await page.fill('#Note__subject', subject)
    await page.click('#saveNote')
    await page.fill('#templatename', name)
    await page.keyboard.press('Enter')
    await read(page, told)
  }
  const press = (button: string): Promise<void> => page.click(`#showtemplates >> text=${button}`)
  // The quote and the dashes would break a statement that was pasted together from text. The name
  // has to come back unchanged further down.
  await save("Asha's'); --", "Asha's rent", /has been saved/)
  // A name that is taken is refused, and the first entry keeps its subject, as its later use
  // shows.
  await save("Asha's'); --", 'Other', /could not be saved/)
  await save('School', 'Fees', /has been saved/)
  await save(' ', 'Nothing', /enter a name/)
  await page.keyboard.press('Escape')

  await page.click('#listNotes')
  await page.click('#templatename_1')
  await page.click('#templatename_0')
  assert.equal(await page.inputValue('#templatename_0'), "Asha's'); --")
  assert.deepEqual(await barriers(page), [])
  // Both entries are ticked, and using one needs exactly one tick. The next click takes the tick
  // off the second.
  await press('Use')
  await read(page, /only one/)
  await page.click('#templatename_1')
  await press('Use')
  await page.waitForFunction(() => morvane.data.getElemValue('Note__subject') === "Asha's rent")

  await page.click('#listNotes')
  await page.click('#templatename_0')
  await press('Delete')
  // With the first entry gone, the other moves up to row 0.
  await page.waitForFunction(() => morvane.data.getElemValue('templatename_0') === 'School')
  await page.keyboard.press('Escape')
  await page.click('#dropNotes')
  await read(page, /have been deleted/)
  await page.click('#listNotes')
  await page.waitForSelector('#templatesnone')
})

test('a transaction is begun, resumed and finished; a save that fails is tried again under the same reference', async () => {
  const page = await openBench('UIUX_WorkflowBench', 'web')
  // For a button that leads to another screen: "Draft" stands for UIUX_WorkflowDraft.
  const press = (button: string, screen: string): Promise<void> =>
    leadsTo(page, `UIUX_Workflow${screen}`, () => page.click(button))
  for (const subject of ['Rent', 'School']) {
    await press('#beginNote', 'Draft')
    await page.fill('#Note__subject', subject)
    await press('#submitStage', 'Bench')
  }

  await page.check('#container_table_1_selcb_0')
  await press('#resumeNote', 'Review')
  assert.equal(await page.inputValue('#Note__subject'), 'Rent')
  await page.fill('#Note__text', "It's checked")
  // An update stores the text but leaves the transaction at its stage, so it can be fetched for
  // review again.
  await press('#updateStage', 'Bench')

  await page.check('#container_table_1_selcb_0')
  await press('#fetchNote', 'Review')
  assert.equal(await page.inputValue('#Note__text'), "It's checked")
  await sandbox('next', { interface: 'morvaneWorkflowPersist', errors: [{ errorCode: 'BUSY' }] })
  // Clicked without the helper, since a failed save opens no screen and leadsTo would wait in
  // vain.
  await page.click('#submitStage')
  await page.waitForSelector('#stageStatus >> text=Not saved')
  await press('#submitStage', 'Bench')

  const { workflowItems } = await sandbox<BankRecords>('look', {})
  // The retry must not create a further record. Rent is finished and has no next stage, while
  // School still waits for its review.
  assert.deepEqual(
    workflowItems.map(({ wfTxnRef, stageId, nextStageId }) => [wfTxnRef, stageId, nextStageId]),
    [
      ['WF1001', 'REVIEW', ''],
      ['WF1002', 'DRAFT', 'REVIEW'],
    ],
  )
  assert.deepEqual(await page.locator('[id^=Item__wfTxnRef]:visible').allInnerTexts(), ['WF1002'])
})
