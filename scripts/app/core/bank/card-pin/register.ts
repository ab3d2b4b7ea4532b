/*
 * Provides the card PIN operations, joining the pure ciphers to the key in `gAppContext` and to
 * the settings.
 */
import './contract'
import { provide } from '#morvane'
import { say } from '../../page/messages/kit'
import { neededSetting } from '../../page/state/kit'
import { isPinKey, pinBlock, sealedCardNumber } from './pin-block'

provide(morvane.app, {
  cardPinBlk: (pinLength, pin, cardNumber) => {
    const { cardpinkey } = gAppContext
    if (isPinKey(cardpinkey)) {
      const block = pinBlock(pin.slice(0, pinLength), cardNumber, cardpinkey)
      return { toString: () => block }
    }
    // `getPreloginAppContext` returns early while any key is held, so a malformed one must go
    // before the new request.
    delete gAppContext.cardpinkey
    void say('SI_VIEW_GENERIC_ERROR').then(() => morvane.app.getPreloginAppContext())
    return undefined
  },
  getEncryptedPass: (text) => sealedCardNumber(text, neededSetting('HALVERNCARDKEY')),
  uniqueChars: (text) => Array.from(new Set(text)).join(''),
})
