import type { Call, Piece, Text } from '#page'
import { Button, Panel } from '../../fragments'
import { words } from '../../fragments/words'
import { texts } from './texts'

interface SharePanelProps {
  name: string
  title?: Text
  /** Only the phone has it. */
  sms: Call | false
  smsId?: string
  mail: Call
}
/** Ways to pass a receipt or details on. */
export const SharePanel = ({ name, title = texts.shareReceipt, sms, smsId, mail }: SharePanelProps): Piece => (
  <Panel name={name} title={title}>
    {sms && <Button id={smsId} label={words.bySms} look="secondary" icon="message" data-on-click={sms} />}
    <Button label={texts.byMail} look="secondary" icon="mail" data-on-click={mail} />
  </Panel>
)
