import { format } from 'date-fns'
import { bankTime } from '#core'

/** An Aadhaar number ("U") or a virtual id ("V"), as it travels. */
export interface Identity {
  readonly type: 'U' | 'V'
  readonly sealed: string
}

/** Six digits, drawn from those of the clock. */
function traceNumber(now: Date): string {
  const digits = String(now.getTime())
  return Array.from({ length: 6 }, () => digits[Math.floor(Math.random() * digits.length)]).join('')
}

const acceptor = { id: 'HLV000000000052', terminal: '11205764', place: `${'DWX NERUL MUMBAI'.padEnd(36)}MHIN` }

export const aadhaarOtpRequest = ({ type, sealed }: Identity, now = bankTime()): object => ({
  OtpRequest: {
    TransactionInfo: {
      UID: sealed,
      UID_type: type,
      Transm_Date_time: format(now, 'MMddHHmmss'),
      Stan: traceNumber(now),
      Local_Trans_Time: format(now, 'HHmmss'),
      Local_date: format(now, 'MMdd'),
      Mcc: '6012',
      Pos_entry_mode: '019',
      Pos_code: '05',
      CA_ID: acceptor.id,
      CA_TID: acceptor.terminal,
      CA_TA: acceptor.place,
    },
  },
})

/** `authTxn` is the trace number under which the OTP was sent. */
export const verificationRequest = (
  { type, sealed }: Identity,
  authTxn: string,
  otp: string,
  now = bankTime(),
): object => ({
  aadhaar: { udid: sealed, otp },
  aadhaarVerify: { authTxn, ca_id: acceptor.id, ca_tid: acceptor.terminal },
  uidi: sealed,
  uidi_type: type,
  otp,
  pid: {},
  trans_date_time: format(now, 'MMddHHmmss'),
  stan: traceNumber(now),
  Local_Trans_Time: format(now, 'HHmmss'),
})
