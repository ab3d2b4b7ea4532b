/*
 * Holds back the bank's list of cards, changes one card meanwhile and then lets the older list in,
 * to see that it does not bring the card back.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type * as core from '../../../scripts/app/core/kit'
import { allAnswered, holdAnswer } from '../../app'
import { openLanding } from '../../transfers/transfers'

test('a change of a card outlives the list of cards that was on its way before it', async () => {
  const page = await openLanding()
  await page.evaluate(() => {
    const { forgetCards } = halvernKit as typeof core
    forgetCards()
  })
  const release = await holdAnswer('getCMSCardList', {
    body: {
      getCMSCardListResponse: {
        msgHdr: { rslt: 'OK' },
        msgBdy: { getCardListResp: [{ cardNb: '4000', stsRsn: 'NM' }] },
      },
    },
  })
  await page.evaluate(() => {
    const { fetchCards, changeStoredCard } = halvernKit as typeof core
    void fetchCards()
    changeStoredCard('4000', { stsRsn: 'DC' })
  })
  // The reply is released only once the request is counted as open, which keeps the change between
  // asking and answering.
  await page.waitForFunction(() => morvane.server.serverCallCounter === 1)
  await release()
  await allAnswered(page)
  const cards = await page.evaluate(() =>
    (halvernKit as typeof core).storedCards().cardDtlsLs.map(({ cardNb }) => cardNb),
  )
  // More than one card must remain, so an empty list cannot pass.
  assert.ok(!cards.includes('4000') && cards.length > 1)
})
