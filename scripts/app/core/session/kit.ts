export { signOutUnknown } from './unknown-user'
