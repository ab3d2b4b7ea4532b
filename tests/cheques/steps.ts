/*
 * Chooses an account and lets the questions it raises settle, and turns the sent bodies of one
 * interface into comparable strings.
 */
import type { Page } from 'playwright-core'
import { allAnswered, sent } from '../app'
import { pick, wire } from '../steps'

export async function chooseAccount(page: Page, field: string, account: string): Promise<void> {
  await pick(page, `${field}_opener`, account)
  await allAnswered(page)
}

export const bodies = async (name: string): Promise<string[]> => (await sent(name)).map(({ body }) => wire(body))
