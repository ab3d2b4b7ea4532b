import './contract'
import { provide } from '#morvane'
import { format } from 'date-fns'
import { convertNumber, dateForms, getCents, lpad, rewritten, rpad } from './fields'
import { convertNode, convertRequest, convertResponse, padField, ripField } from './messages'

const meansNow = ['', 'null', 'undefined']
const writer =
  (form: string) =>
  (date?: Date | string | null): string =>
    format(meansNow.includes(String(date)) ? new Date() : new Date(date!), form)
const reader =
  (form: string) =>
  (text: string, target: string): string =>
    rewritten(text, form, target)

provide(morvane.iso, {
  convertRequest,
  convertNode,
  padField,
  convertResponse,
  ripField,
  lpad,
  rpad,
  // A reply's values keep their pad characters, unless an app puts its own trimming here.
  ltrim: (text) => text,
  rtrim: (text) => text,
  getCents,
  convertNumber,
  getISO8583Date10: writer(dateForms[10]),
  getISO8583Time6: writer(dateForms[6]),
  getISO8583Date4: writer(dateForms[4]),
  convertISO8583Date10: reader(dateForms[10]),
  convertISO8583Time6: reader(dateForms[6]),
  convertISO8583Date4: reader(dateForms[4]),
})
