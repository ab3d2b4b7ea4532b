/*
 * Hands three statement lines to repTransaction and records, at the moment of launch, the screen,
 * the global transobj and the stored menu name. The first line brings its details in its own
 * attributes, the second draws on the account data and numbered elements of its row, and the third
 * is a credit that launches nothing and leaves a message.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { openApp } from '../../app'

test('a debit is handed to its report with its details; a credit is refused', async () => {
  const page = await openApp()
  const reported = await page.evaluate(() => {
    const opened: unknown[] = []
    morvane.app.customScreenLaunch = (_module, _direction, screen) =>
      void opened.push(screen, transobj, morvane.app.retrieveContent('DASHBOARDMENUCALLED'))
    document.body.insertAdjacentHTML(
      'beforeend',
      '<a id="line" attAC="102" attref="HB1" attamt="1,250.00" attType="Dr" attDate="01-02-2026" description="Grocer"></a>' +
        '<p id="accidSA"> 103 </p><span id="account__instrumentNumber_1">HB2</span>' +
        '<span id="account__creditDebitIndicator_1">dr</span>',
    )
    const line = document.querySelector('#line')!
    morvane.app.repTransaction(line)
    // The empty entry takes index 0, so rowno 1 finds the rent. Its 250000.5 comes out as
    // Rs.2,50,000.50, and HB2 from the row's element wins over the line's own HB1.
    morvane.data.scrdata.account = [
      {},
      { transactionAmount: '250000.5', bookingDateTime: '2026-02-01T10:00', description: 'Rent' },
    ]
    line.setAttribute('rowno', '1')
    morvane.app.repTransaction(line, 'SA')
    line.setAttribute('attType', 'Cr')
    morvane.app.repTransaction(line)
    return [...opened, document.querySelector('#popup_message')?.textContent]
  })
  assert.deepEqual(reported, [
    'UIUX_ReportTransaction',
    {
      AccNum: '102',
      RefNum: 'HB1',
      transamt: 'Rs.1,250.00',
      transtype: 'DR',
      transdate: '01-02-2026',
      narration: 'Grocer',
    },
    '',
    'UIUX_ReportTransaction',
    {
      AccNum: '103',
      RefNum: 'HB2',
      transamt: 'Rs.2,50,000.50',
      transtype: 'DR',
      transdate: '2026-02-01T10:00',
      narration: 'Rent',
    },
    'SA',
    'Only money that left your account can be reported.',
  ])
})
