import { saysItself, showFieldError } from '#morvane'
import { messageText, refuse } from '../messages/kit'

/** Says at a field why its entry is refused, or in a message where it has no line for that. The entry stays. */
export async function refuseEntry({ id }: Element, text: string): Promise<void> {
  showFieldError(id, messageText(text))
  if (!saysItself(id)) await refuse(text)
}
