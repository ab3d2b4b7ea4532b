import { calls, type Piece } from '#page'
import { DropList, TextField } from '../../fragments'
import { texts } from '../nominee/texts'

const on =
  calls<Record<'validateAddress' | 'loadCityDataFromPincode' | 'pincodeLeft', (field: HTMLInputElement) => void>>()

/** The bank keeps a permanent address beside it. */
export const newAddress = {
  en: 'New address for letters',
  hi: 'पत्राचार का नया पता',
  ka: 'ಹೊಸ ಪತ್ರವ್ಯವಹಾರದ ವಿಳಾಸ',
  ta: 'புதிய தொடர்பு முகவரி',
}

/** An address in India. `pincode` is the id of that field; its script: `Pincode`. */
export const AddressFields = ({ pincode }: { pincode: string }): Piece => (
  <>
    {texts.lines.map((label, at) => (
      <TextField
        id={`usrEntAdLn${at + 1}`}
        label={label}
        optional={at > 0}
        maxlength={35}
        autocomplete="off"
        data-on-change={on((app, self) => app.validateAddress(self))}
      />
    ))}
    <TextField
      id={pincode}
      label={texts.pincode}
      inputmode="numeric"
      maxlength={6}
      autocomplete="off"
      data-on-input={on((app, self) => app.loadCityDataFromPincode(self))}
      data-on-change={on((app, self) => app.pincodeLeft(self))}
    />
    <DropList id="usrSelState1" label={texts.state} />
    <DropList id="usrSelCity1" label={texts.city} />
    <TextField id="usrSelCountry" label={texts.country} value="India" readonly />
  </>
)
