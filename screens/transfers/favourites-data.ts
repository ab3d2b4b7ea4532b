import { field, screenData } from '#page'

/** A line for each favourite, read from the order that it keeps. */
export const favouritesData = screenData({
  nodes: {
    initiateOrderReq: {
      list: true,
      interface: 'FavouritesInt',
      fields: {
        nickname: field.text(),
        road: field.text(),
        amt: field.text(),
        cdbtrNmAcctId: field.text(),
        finInstnId: field.text(),
        cdtrAcctId: field.text(),
      },
    },
  },
  containers: {
    manageFav_list: {
      type: 'LIST',
      nodes: ['initiateOrderReq'],
      elements: [
        'initiateOrderReq__nickname',
        'initiateOrderReq__road',
        'initiateOrderReq__amt',
        'initiateOrderReq__cdbtrNmAcctId',
        'initiateOrderReq__finInstnId',
        'initiateOrderReq__cdtrAcctId',
      ],
      paginationstyle: 'NONE',
    },
    search: { type: 'FORM', others: { searchFavourite: {} } },
  },
})
