export { literal, messageText, say } from './say'
