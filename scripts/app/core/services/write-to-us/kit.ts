export type { CaseReply } from './contract'
export { letter as writtenLetter } from './form'
export { letterRequest } from './letter'
