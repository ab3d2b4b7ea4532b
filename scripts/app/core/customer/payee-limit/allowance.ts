import { messageText, say } from '../../page/messages/kit'
import { holdsMinorProduct } from '../context/kit'

export type AllowanceReply = { readonly beneCountResponse?: { readonly status?: string } } | null | undefined
export const allowanceRequest = (): object => ({ getBeneCount: { UCIC: gCustomerContext.customerno } })
export const mayAdd = (reply: AllowanceReply): boolean => reply?.beneCountResponse?.status === 'success'

const limits = ['POPMSG_ID_391', 'POPMSG_ID_392', 'POPMSG_ID_393', 'POPMSG_ID_394', 'POPMSG_ID_395']
const limitsForMinors = ['POPMSG_ID_391', 'POPMSG_ID_392', 'MNR_DAYLMT', 'POPMSG_ID_395']
export function tellLimits(): void {
  void say('BA_COM_INFO', (holdsMinorProduct() ? limitsForMinors : limits).map(messageText).join('\n'))
  document.getElementById('popup_content')?.classList.add('info')
}
