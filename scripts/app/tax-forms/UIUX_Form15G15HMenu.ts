/*
 * Offers the two ways on from the tax form menu, to submit a form or to see those submitted, and a
 * way back to the service menu.
 */
import { literal, runPhoneEntry, setText } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { serviceMenu } from '../shared/service-menu/kit'
import { formFor } from './forms'

/**
 * The first argument spells out the call of the very handler being made, so a renamed handler
 * needs its text changed, too.
 */
const launch = (call: string, screen: ScreenId) => (): void =>
  runPhoneEntry(call, { withoutAccounts: 'waits', open: () => morvane.app.common_launchscreen(screen) })
const launForm15G15H = launch('morvane.app.launForm15G15H()', 'UIUX_Form15G15H')
const launViewSubmittedForm15G15H = launch('morvane.app.launViewSubmittedForm15G15H()', 'UIUX_ViewSubmittedForm15G15H')
const leave = (): void => morvane.app.common_launchscreen(serviceMenu())

const app = screenOps(
  {
    // The title follows the customer's age: at 60 the form is 15H and the text is
    // LIT_FORM15HSUBMISSION. A missing age is passed on as 0.
    load_UIUX_Form15G15HMenu: (): void =>
      setText('form15gh_title', literal(`LIT_FORM${formFor(gCustomerContext.age ?? 0).name}SUBMISSION`)),
    clickForm15ghList: (entry: 'submit' | 'view'): void =>
      entry === 'view' ? launViewSubmittedForm15G15H() : launForm15G15H(),
    launForm15G15H,
    launViewSubmittedForm15G15H,
    backPressedForm15G15HMenu: leave,
  },
  { window: { backPressed: backKey(leave) } },
)
export type TaxMenuOps = typeof app
