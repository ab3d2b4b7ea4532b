/**
 * What pages are made of: `import { Button, TextField } from '../fragments'`. `/fragments` shows each in every state.
 */
export * from './icon'
export * from './button'
export * from './frame'
export * from './card'
export * from './field'
export * from './choice'
export * from './list'
export * from './account'
export * from './card-deck'
export * from './debit-card'
export * from './feedback'
export * from './panel'
export * from './sign-off'
export * from './contact'
export * from './keyboard'
export * from './chart'
