import { type Call, isPhone, type Piece, type Text } from '#page'
import { icon, type IconName } from './icon'
import { classes, each, type Events } from './parts'
import { words } from './words'

/** `main` (the default) is the one thing this page wants; everything else is `secondary`, `quiet` or `danger`. */
export interface ButtonProps extends Events {
  label: Piece
  id?: string
  look?: 'main' | 'secondary' | 'quiet' | 'danger'
  icon?: IconName
  small?: boolean
  disabled?: boolean
  /** Waits for the bank and takes no second press. */
  busy?: boolean
  /**
   * The enter key presses it from a field of its step, or from the boxes of a code, too. "Continue" does so by itself;
   * others only where they show something, or take the secret that was typed last.
   */
  enter?: 'fields' | 'code' | false
  class?: string
}
export const Button = ({
  label,
  look = 'main',
  icon: picture,
  small,
  busy,
  enter = label === words.goOn && 'fields',
  class: more,
  ...rest
}: ButtonProps): Piece => (
  <button
    type="button"
    class={classes('button', look !== 'main' && look, small && 'small', more)}
    aria-busy={busy}
    data-enter={enter || undefined}
    {...rest}
  >
    {picture && icon(picture, 'small')}
    <span>{label}</span>
  </button>
)

/** The ways back beside a main action. On the phone the arrow in the title does what they do. */
export const wayBack =
  (label: Text) =>
  (call: Call, id?: string): Piece =>
    !isPhone() && <Button id={id} label={label} look="secondary" data-on-click={call} />
/** Leaves a form. */
export const cancelButton = wayBack(words.cancel)
/** From a summary to its form. */
export const changeButton = wayBack(words.changeDetails)
/** To the step before. */
export const backButton = wayBack(words.back)

const happened = { en: 'Done', hi: 'हो गया', ka: 'ಆಯಿತು', ta: 'முடிந்தது' }
const closePage = { en: 'Close', hi: 'पेज बंद करें', ka: 'ಪುಟ ಮುಚ್ಚಿ', ta: 'பக்கத்தை மூடு' }
/**
 * The way out of whatever a step has shown. In the Indian languages "Done" is a sentence, "it has happened": only below
 * the receipt of a success does the button say so (feedback.css), below everything else it says "Close". They name the
 * page as what is closed, or it could be the account, the card or the instruction above.
 */
export const LeaveButton = ({ close = closePage, ...props }: Omit<ButtonProps, 'label'> & { close?: Text }): Piece => (
  <Button
    {...props}
    label={
      <>
        <span class="after-success">{happened}</span>
        <span class="after-all-else">{close}</span>
      </>
    }
  />
)

/** A control that shows a picture alone; `label` is what a screen reader says and a mouse shows. */
interface IconButtonProps extends Events {
  icon: IconName
  label: Text
  id?: string
  class?: string
}
export const IconButton = ({ icon: picture, label, class: more, ...rest }: IconButtonProps): Piece => (
  <button type="button" class={classes('icon-button', more)} aria-label={label} title={label} {...rest}>
    {icon(picture)}
  </button>
)

/**
 * The buttons at the end of a step, the main one first. The phone keeps them at the lower edge. Id: `<name>_navbar_ul`.
 */
interface ButtonBarProps {
  id?: string
  class?: string
  children: Piece
}
export const ButtonBar = ({ id, class: more, children }: ButtonBarProps): Piece => (
  <ul id={id} class={classes('actions', more)}>
    {each(children).map((button) => (
      <li>{button}</li>
    ))}
  </ul>
)
