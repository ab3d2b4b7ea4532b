export { dialogOps } from '../../morvane/rest/templates/dialogs'
