/*
 * Connects the debit card hub's page to one Hub, which keeps the chosen account and card. Handlers
 * for the services go through goTo, where that card is checked before the next screen opens.
 */
import { cardLock, renewBalances, signing } from '#core'
import { screenOps } from '#morvane'
import { tableOps } from '../shared/cards/kit'
import { backKey } from '../shared/controls/back-key'
import { Hub } from './hub'
import { openMandates } from './hub-entries'
import { leaveHub } from './hub-exits'

let hub: Hub

const app = screenOps(
  {
    ...tableOps(
      () => hub.table,
      (row) => hub.pick(row),
    ),
    // The hub is made before anything is fetched, because the table and the account handlers read
    // it when they are called.
    load_UIUX_DebitCardMain: (): void => {
      hub = new Hub()
      void hub.open()
    },
    // Opens the same hub again, so the chosen account and card survive the new list.
    getCardlistDebitmain: (): void => void hub.open(),
    renewBalances: (): void => void renewBalances(hub.money),
    dropdown: (): void => hub.accounts.open(),
    setAcctNo: (row: HTMLElement): void => hub.onClickAcc(hub.accounts.itemOf(row)),
    cardsChanged: (): void => hub.AccNoChange(),
    sendOtp: cardLock.sign,
    validateOtp: signing.confirm,

    ModifyPin: (): void => hub.goTo('UIUX_ModifyPin'),
    InstantPin: (): void => hub.goTo('UIUX_InstantPin'),
    CardHotlist: (): void => hub.goTo('UIUX_CardHotlist'),
    CardLimit: (): void => hub.goTo('UIUX_CardLimit'),
    CardUpgrade: (): void => hub.goTo('UIUX_CardUpgrade'),
    // Needs no chosen card, unlike the services above, and so bypasses goTo.
    CardEMandate: (): void => void openMandates(),
    CancelMain: leaveHub,
  },
  { window: { backPressed: backKey(leaveHub) } },
)
export type CardHubOps = typeof app
