export type { CaseReply } from './contract'
