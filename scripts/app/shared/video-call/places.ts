/** The two steps that a call adds to its page. */
export const callSteps = { call: 'BCC_Call_main_div', completed: 'BCC_CallSuccess_main_div' } as const
