import { calls, page } from '#page'
import type { ChangePasswordOps } from '../../scripts/app/recovery/UIUX_ChangePassword'
import { Button, ButtonBar, Card, PageBody, Step, TitleBar } from '../fragments'
import { MpinChangeFields } from '../shared/credentials/change'
import { texts } from '../shared/credentials/texts'

const on = calls<ChangePasswordOps>()
const back = on((app) => app.done())

export default page({
  screen: 'UIUX_ChangePassword',
  title: texts.changeMpin,
  layouts: ['MB'],
  view: () => (
    <>
      <TitleBar title={texts.changeMpin} back={back} />
      <PageBody narrow>
        <Step>
          <Card>
            <p class="lede">{texts.signedOutAfter}</p>
            <MpinChangeFields
              currentTyped={on((app, self) => app.digitsTyped(self))}
              newTyped={on((app, self) => app.mpinvalidate(self))}
            />
          </Card>
          <ButtonBar>
            <Button label={texts.change} enter="fields" data-on-click={on((app) => app.savepassword())} />
          </ButtonBar>
        </Step>
      </PageBody>
    </>
  ),
})
