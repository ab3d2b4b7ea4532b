import { field, screenData } from '#page'

/** Every kind of widget that a definition can ask for. */
export const widgetData = screenData({
  nodes: {
    Payee: { list: true, fields: { name: field.text() } },
    Rate: {
      list: true,
      fields: Object.fromEntries(
        ['term', 'y1', 'y2', 'y3', 'y4', 'y5', 'y6', 'y7'].map((name) => [name, field.text()]),
      ),
    },
  },
  containers: {
    payees: { type: 'LIST', nodes: ['Payee'], createremoveupdate: 'Y' },
    terms: { type: 'LIST', sorthandle: 'Y' },
    rates: { type: 'TABLE', nodes: ['Rate'], tabletype: 'GRID', lockrows: 1 },
    branches: { type: 'TREELIST', style: 'theme', display: 'inline', labels: ['State', 'City'] },
    fields: {
      type: 'FORM',
      others: {
        birthday: { type: 'INPUTBOX', dtyp: 'DATE', maxdate: 'TODAY', closeonselect: 'Y' },
        visit: { type: 'INPUTBOX', dtyp: 'DATETIME', preset: 'CALENDAR_DATETIME' },
        from: { type: 'INPUTBOX', dtyp: 'DATE', rangepicker: 'Y', multipleinput: 'Y', secondinputid: 'until' },
        until: { type: 'INPUTBOX', dtyp: 'DATE' },
        bank: {
          type: 'DROPDOWN',
          lookandfeel: 'GENERIC',
          autocomplete: 'Y',
          theme: 'theme',
          display: 'modal',
          mode: 'scroller',
        },
        labels: { type: 'TAGS', placeholder: 'add a tag' },
        more: { type: 'BUTTON', contextmenuid: 'moreMenu' },
      },
    },
  },
})
