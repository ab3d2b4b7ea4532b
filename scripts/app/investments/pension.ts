/*
 * Fetches the pension scheme's links and its document in one call, keeps them for the visit and
 * serves them as the customer picks. A pick finds its link and opens a popup; the browser opens
 * only when the popup is confirmed, with the address that the pick has stored.
 */
import { ask, closePanel, openPanel } from '#morvane'
import {
  handOver,
  openInBrowser,
  partnerAddress,
  readList,
  readRecord,
  readText,
  reasonOf,
  refuse,
  say,
  setText,
} from '#core'
import { Questions, showAwaited } from '../shared/controls/kit'
import { linkFor, type PensionChoice, type PensionLink } from './pension-rules'

const popup = 'NPS_Popup_main_div'
const place = 'NPSFeature_main_div'
const fileName = 'NPS FAQs.pdf'

/** The pension scheme's ways for one visit: the partner's pages that the bank names, and its document of questions. */
export class Pension {
  private readonly questions = new Questions(place)
  private links: readonly PensionLink[] = []
  private faq = ''
  private address: string | undefined

  async load(): Promise<void> {
    showAwaited(place, 'waiting')
    const answer = await this.questions.askBeside(() => ask('NPS', { NPS: { fileName } }, { callId: 'NPSFAQ' }))
    // Without an answer the links and the document stay as they were.
    if (!answer) return
    this.links = readList(answer.body?.NPSUrl)
    this.faq = readText(readRecord(answer.body?.Base64)?.Base64)
    // The links alone decide between ready and failed; a missing document is reported only when
    // the customer asks for it.
    showAwaited(place, this.links.length ? 'ready' : 'failed')
    if (!this.links.length) await say('BA-COM-ERROR', reasonOf(answer.errors))
  }

  choose(choice: PensionChoice, row: HTMLElement): void {
    // Overwrites the earlier pick even when no address comes of it, so goOn cannot open the page
    // of another row.
    this.address = partnerAddress(readText(linkFor(this.links, choice)?.NPSVALUE))
    if (!this.address) return void refuse('NPS_NO_LINK')
    setText('NPS_Popup_title', row.querySelector('.row-main > span')?.textContent ?? '')
    openPanel(popup)
  }

  goOn(): void {
    closePanel(popup)
    if (this.address) openInBrowser(this.address)
  }

  showFaq(): void {
    if (this.faq) handOver({ fileName, file: this.faq }, { service: 'none' })
    else void say('Halv-DWNLD-FAILED')
  }
}

const choices = { ENROL: 'ENROLNPS', SUBCONT: 'NPSSUBCONTRIBUTION', NPSSIP: 'NPSSIP' } as const

/** What the scheme's rows and their popup call, on either page that shows them. */
export interface PensionOps {
  fnEnrolNPS: (choice: keyof typeof choices, row: HTMLElement) => void
  fnContinueNPS: () => void
  fnCloseNPS: () => void
  clickFAQ: () => void
  reloadNPS: () => void
}
/**
 * Takes a function instead of an instance, because the pages build their handlers before load has
 * made the Pension.
 */
export const pensionOps = (pension: () => Pension): PensionOps => ({
  fnEnrolNPS: (choice, row) => pension().choose(choices[choice], row),
  fnContinueNPS: () => pension().goOn(),
  fnCloseNPS: () => closePanel(popup),
  clickFAQ: () => pension().showFaq(),
  reloadNPS: () => void pension().load(),
})
