/*
 * Connects the page for transfers between the customer's own accounts to one `OwnTransfer`. Load
 * starts the flow, typing narrows the list of credit accounts, and a chosen row is picked by its
 * index in that narrowed list.
 */
import { rowOf } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { transferOps } from '../shared/transfers/kit'
import { OwnTransfer } from './own/own-transfer'

const transfer = new OwnTransfer()

const app = screenOps(
  {
    ...transferOps(transfer),
    load_UIUX_TransferOwn: (): void => void transfer.start(),
    onselectBeneficairy: (row: HTMLElement): void => transfer.pick(rowOf(row)),
    setSearchCriteria: (field: HTMLInputElement): void => transfer.listCredits(field.value),
  },
  { window: { backPressed: backKey(() => transfer.back()) } },
)
export type TransferOwnOps = typeof app
