/** The ids that the pages and their scripts agree on. */
export const nomineePlaces = { time: 'datetime' } as const
export const emailPlaces = { extra: { id: 'debitCardRow_main_div', at: 2 } } as const
