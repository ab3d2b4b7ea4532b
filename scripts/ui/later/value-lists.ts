export { listOps } from '../../morvane/rest/lov/operations'
export { getStaticList } from '../../morvane/rest/lov/queries'
