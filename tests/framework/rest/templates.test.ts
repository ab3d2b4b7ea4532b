/*
 * Drives the screen UIUX_TemplatesBench through saving, listing, using and deleting named entries.
 * The steps share one page and build on each other, so the row numbers in the later half depend on
 * which of the earlier saves were accepted.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { barriers } from '../../accessibility'
import { read } from '../../app'
import { openBench } from './bench'

test('entries are saved under a name, listed, brought back and deleted', async () => {
  const page = await openBench('UIUX_TemplatesBench')
  const save = async (name: string, subject: string, told: RegExp): Promise<void> => {
    await page.fill('#Note__subject', subject)
    await page.click('#saveNote')
    await page.fill('#templatename', name)
    await page.keyboard.press('Enter')
    await read(page, told)
  }
  const press = (button: string): Promise<void> => page.click(`#showtemplates >> text=${button}`)
  // The quote, bracket, semicolon and dashes in the name must come through saving and listing as
  // plain text.
  await save("Asha's'); --", "Asha's rent", /has been saved/)
  // The same name again is refused, and the first subject must survive, as "Asha's rent" comes
  // back further down.
  await save("Asha's'); --", 'Other', /could not be saved/)
  await save('School', 'Fees', /has been saved/)
  await save(' ', 'Nothing', /enter a name/)
  await page.keyboard.press('Escape')

  await page.click('#listNotes')
  // Both rows are chosen here, so Use is refused until row 1 is clicked off again.
  await page.click('#templatename_1')
  await page.click('#templatename_0')
  assert.equal(await page.inputValue('#templatename_0'), "Asha's'); --")
  assert.deepEqual(await barriers(page), [])
  await press('Use')
  await read(page, /only one/)
  await page.click('#templatename_1')
  await press('Use')
  await page.waitForFunction(() => morvane.data.getElemValue('Note__subject') === "Asha's rent")

  await page.click('#listNotes')
  await page.click('#templatename_0')
  await press('Delete')
  await page.waitForFunction(() => morvane.data.getElemValue('templatename_0') === 'School')
  await page.keyboard.press('Escape')
  await page.click('#dropNotes')
  await read(page, /have been deleted/)
  await page.click('#listNotes')
  await page.waitForSelector('#templatesnone')
})
