import { setShown } from '#core'
import { chosenOption } from '../shared/controls/kit'
import { type OfAccount, requestOps, type RequestOps, RequestRoad } from '../shared/requests/kit'
import { type Entry, isMobile, type MicrofinanceRules } from './requests'

export interface MicrofinanceOps extends RequestOps {
  contactChosen: () => void
  submitMFIRequest: () => void
  closeMFIRequest: () => void
}

function readForm(): Entry {
  const choice = chosenOption('mfiChoice')
  const field = document.querySelector<HTMLTextAreaElement>(isMobile(choice) ? '#mfiMobile' : '#mfiText')
  return { choice, text: field?.value.trim() ?? '' }
}

/** What the three request screens register: their load, and the names that their one page calls. */
export function microfinanceRequest(rules: MicrofinanceRules): { load: () => void; ops: MicrofinanceOps } {
  let road: RequestRoad<Entry, Entry & OfAccount>
  return {
    load: () => void (road = new RequestRoad(rules)).open(),
    ops: {
      ...requestOps(() => road),
      contactChosen: () => {
        const wantsMobile = isMobile(chosenOption('mfiChoice'))
        setShown('mfiMobile_ctrl_grp_div', wantsMobile)
        setShown('mfiText_ctrl_grp_div', !wantsMobile)
      },
      submitMFIRequest: () => void road.proceed(readForm()),
      closeMFIRequest: () => road.leave(),
    },
  }
}
