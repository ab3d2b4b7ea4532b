import { format } from 'date-fns'

/** Days and times as the bank writes them. */
export const day = (date: Date): string => format(date, 'yyyy-MM-dd')
export const timestamp = (date: Date): string => format(date, 'yyyy-MM-dd HH:mm:ss')
