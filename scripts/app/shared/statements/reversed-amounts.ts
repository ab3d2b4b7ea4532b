import type { Problem } from '../orders/kit'

/** Nothing lies between a lowest amount and a highest one below it: that is no search. */
export const reversedAmounts = ([low, high]: readonly [number, number], fields: readonly string[]): Problem[] =>
  low > high ? [{ code: 'AMOUNTS_REVERSED', fields }] : []
