/*
 * Tries the contact, bill payment and UPI operations of the app object from one small form. The
 * number field hands itself to the validation, while the contacts button passes the id
 * `mobileNumber1`, so that id must change in both places together.
 */
import { isPhone, onPage, same } from '#page'
import { Button, ButtonBar, TextField } from '../fragments'
import { section } from './section'

export default section({
  title: 'Contacts and partners',
  // The contacts button depends on `isPhone()`, asked when the view runs, so the web shows only
  // the other two.
  view: () => (
    <>
      <TextField
        id="mobileNumber1"
        type="tel"
        label={same('Mobile number')}
        data-on-change={onPage((page, self) => page.morvane.app.validateNProcessMobile(self))}
      />
      <TextField id="operatorSelectedValue" label={same('Operator')} />
      <TextField id="areaSelectedValue" label={same('Circle')} />
      <ButtonBar>
        {isPhone() && (
          <Button
            label={same('From the contacts')}
            data-on-click={onPage((page) => page.morvane.app.loadContacts('mobileNumber1'))}
          />
        )}
        <Button
          look="secondary"
          label={same('Bill payments')}
          data-on-click={onPage((page) => page.morvane.app.fnBbpsSystemReq())}
        />
        <Button
          look="secondary"
          label={same('UPI')}
          data-on-click={onPage((page) => page.morvane.app.fnUpiSystemRequest('pre-login'))}
        />
      </ButtonBar>
    </>
  ),
})
