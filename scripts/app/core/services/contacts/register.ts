import './contract'
import { provide } from '#morvane'
import { releaseBusy } from '../../page/busy/kit'
import { answeredBy } from '../../page/device'
import { withHeader } from '../../bank/headers/kit'
import { refuse } from '../../page/messages/kit'
import { readMobileWithoutCode, showMobile } from '../../page/validators/mobile'
import { callBank } from '../../bank/call-bank'
import { readText, readVerdict } from '../../bank/replies'
import type { OperatorReply } from './contract'
import { nationalNumber } from './number'

const rechargeField = 'mobileNumber1'

function showOperator(operator: string, circle: string): void {
  morvane.data.setElemValue('operatorSelectedValue', operator)
  morvane.data.setElemValue('areaSelectedValue', circle)
}

provide(morvane.app, {
  loadContacts: (fieldId) => {
    morvane.app.storeContent('phhtmlid', fieldId)
    morvane.app.startLoader()
    morvane.app.fetchContacts()
  },
  fetchContacts: () => morvane.plugin.fetchContact(answeredBy('ContactsSearch_Success', 'Search_Fail')),
  ContactsSearch_Success: ({ phoneno, phoneNo }) => {
    releaseBusy()
    const [number] = phoneno ?? phoneNo ?? []
    const field = document.getElementById(morvane.app.retrieveContent('phhtmlid') ?? '')
    if (!number || !(field instanceof HTMLInputElement)) return
    field.value = showMobile(number, readMobileWithoutCode(number))
    if (field.id === rechargeField) morvane.app.validateNProcessMobile(field)
  },
  Search_Fail: () => releaseBusy(),
  FilterContact: () => morvane.util.searchRecords('contactList', morvane.data.getElemValue('searchContact_iputFld')),

  validateNProcessMobile: (field) => {
    const number = nationalNumber(field.value)
    if (!number) return morvane.app.operatorbrowse(field)
    const request = { GetCorporateMNPDetailsRequest: withHeader({ msgBdy: { MobileNo: number } }) }
    const { mnpcallback } = morvane.app
    // A number that was changed meanwhile may have another operator.
    callBank(
      'MNPDetails',
      request,
      (...reply) => {
        if (field.isConnected && nationalNumber(field.value) === number) mnpcallback(...reply)
      },
      { callId: 'server', async: true, paint: true },
    )
  },
  mnpcallback: (_callId, _interface, status, _errors, body) => {
    releaseBusy()
    const { result, body: found } = readVerdict((body as OperatorReply | null)?.GetCorporateMNPDetailsResponse)
    const operator = readText(found?.CurrentOperator)
    const circle = readText(found?.CurrentLocation)
    if (status === 'success' && result === 'ok' && operator && circle) return showOperator(operator, circle)
    showOperator('', '')
    void refuse('POPMSG_ID_444')
  },
  operatorbrowse: () => document.getElementById('operatorSelectedValue')?.focus(),
})
