/** What pages are made of: `import { Button, TextField } from '../fragments'`. `/fragments` shows each in every state. */
export * from './icon'
export * from './button'
export * from './frame'
export * from './card'
export * from './field'
