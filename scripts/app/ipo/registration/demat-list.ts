import { appDay, messageText, reasonOf, rowOf, say } from '#core'
import { ask } from '#morvane'
import { joined } from '../../shared/accounts/own'
import { paintList, Questions, showAwaited } from '../../shared/controls/kit'
import { byId } from '../../shared/controls/parts'
import { type Demat, readDemats } from '../../shared/demat/kit'
import { wentWell } from '../../shared/orders/kit'
import { Removal } from '../removal'

const place = 'noRecFound_navbar_navbar_div'

/** The demat accounts that are registered. On the web one is ticked before it is deleted. */
export class DematList {
  demats: readonly Demat[] = []
  readonly #questions = new Questions(place)
  readonly #removal = new Removal('POP_CONFIRM')

  async fetch(): Promise<void> {
    const request = { custid: gCustomerContext.customerno }
    const how = { reply: 'ipoBeneficiarydetails_Res', async: true, paint: true }
    showAwaited(place, 'waiting')
    const answer = await this.#questions.askBeside(() => ask('ipoBeneficiarydetails_Req', request, how))
    if (!answer) return
    if (wentWell(answer)) return this.#show(readDemats(answer.body))
    showAwaited(place, 'failed')
    await say('BA-COM-ERROR', reasonOf(answer.errors))
  }

  /** Without a box, none stays ticked. */
  untickOthers(ticked?: HTMLElement): void {
    for (const box of byId(place).querySelectorAll('input')) if (box !== ticked) box.checked = false
  }

  async remove(button: HTMLElement): Promise<void> {
    const { ClientId, DpId, NickName, AccNumber, DpName } = this.demats[rowOf(button)]!
    if (button.closest('[rowno]')!.querySelector('input')?.checked === false)
      return void say('BA_COM_ERROR', messageText('IPOPOPMSG_ID_02'))
    const CustId = gCustomerContext.customerno
    const outcome = await this.#removal.run([joined(NickName, DpName, `${DpId} ${ClientId}`.trim())], {
      name: 'ipoBeneficiaryDelete_Req',
      reply: 'ipoBeneficiaryDelete_Res',
      body: { CustId, ClientId, DpId: DpId || '-', BenefId: NickName, AccNum: AccNumber, DpName },
    })
    if (outcome === 'done') await say('BA_COM_INFO', messageText('MRV-OFF-003'))
    if (outcome !== 'kept' && this.#questions.isOnShow) await this.fetch()
  }

  #show(demats: readonly Demat[]): void {
    const InvestorName = gCustomerContext.name
    this.demats = demats
    paintList(
      'ipobenDtls_list',
      demats.map((demat) => ({ ...demat, DpId: demat.DpId || '-', RegDate: appDay(demat.RegDate), InvestorName })),
    )
    this.untickOthers()
    showAwaited(place, demats.length ? 'ready' : 'empty')
  }
}
