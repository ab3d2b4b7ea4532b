import type { PluginRequest } from './contract'

/** What a sign-off asks of the device. */
interface FactorOps {
  /** Information on the device, with its connection. */
  device: (record: PluginRequest) => void
  /** The device's address on the net, as `ip`. */
  getIP: (record: PluginRequest) => void
  /** Has the face or fingerprint of the owner confirmed by the device itself. */
  biometricAuth: (record: PluginRequest) => void
  /** Services of the container's own extensions, such as the capture of a face. */
  nativeServiceExt: (record: PluginRequest) => void
}
declare global {
  interface MorvanePlugin extends FactorOps {}
}

export const factorOps: FactorOps = {
  device: (record) => Android.getDeviceInformation(JSON.stringify(record)),
  getIP: (record) => Android.getIP(JSON.stringify(record)),
  biometricAuth: (record) => Android.biometricAuth(JSON.stringify(record)),
  nativeServiceExt: (record) => NSService.nativeServiceExt(JSON.stringify(record)),
}
