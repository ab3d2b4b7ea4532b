/*
 * Replaces the customer's whole set of security answers with what `checkedAnswers` returns for the
 * list sent; earlier answers are not merged in.
 */
import type { Interface } from '../bank'
import { checkedAnswers, type SecurityAnswer } from '../model/credentials'

export const securityQuestions: Record<string, Interface> = {
  SetUserSecretAnswerCustom: ({ SecretQuestion }: { SecretQuestion: SecurityAnswer[] }, { customer }) => {
    customer.securityAnswers = checkedAnswers(SecretQuestion)
    return { SecurityQuesStatus: 'success' }
  },
}
