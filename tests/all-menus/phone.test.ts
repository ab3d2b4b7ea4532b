import { residentWalks } from './resident'

residentWalks('a narrow phone in Tamil', { layout: 'phone', language: 'ta', width: 360 })
