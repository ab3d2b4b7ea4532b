/** The literal with the name of a request, by the bank's subject for it. */
export const literalOfSubject = (subject: string): string => `LIT_CASE_OF_${subject.replace(/\W/g, '_')}`
