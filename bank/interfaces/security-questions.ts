import type { Interface } from '../bank'
import { signedInCustomer } from '../model/asking'
import { checkedAnswers, type SecurityAnswer } from '../model/credentials'

export const securityQuestions: Record<string, Interface> = {
  SetUserSecretAnswerCustom: ({ SecretQuestion }: { SecretQuestion: SecurityAnswer[] }, context) => {
    signedInCustomer(context).securityAnswers = checkedAnswers(SecretQuestion)
    return { SecurityQuesStatus: 'success' }
  },
}
