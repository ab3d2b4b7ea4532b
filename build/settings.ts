import { deployed, sharedKeys } from '../bank/keys'

/**
 * The sites beside the app, and what it is known by there. The sandbox plays them; a deployment names its own by
 * variables of these names.
 */
const neighbours = {
  HALVERNSITE: 'https://netbanking.halvern.example',
  DIGITALSERVICESSITE: '/sandbox/partner',
  DIGILOCKERSITE: '/sandbox/partner/digilocker',
  LOCATORSITE: '/sandbox/partner/branches-and-atms',
  OFFERSSITE: '/sandbox/partner/offers',
  COUPONSITE: '/sandbox/partner/coupons',
  VEHICLELOANSITE: '/sandbox/partner/vehicle-loans',
  LOYALTYSITE: '/sandbox/partner/loyalty',
  REWARDSSITE: '/sandbox/partner/rewards',
  GSTHELPSITE: '/sandbox/challans',
  MAPTILES: '/sandbox/map/tile?z={z}&x={x}&y={y}',
  MAPGEOCODER: '/sandbox/map/address?lat={lat}&lng={lng}',
  MAPROUTER: '/sandbox/map/route?from={fromLat},{fromLng}&to={toLat},{toLng}',
  MAPCREDIT: 'Sandbox map',
  VIDEOCALLSITE: '/sandbox/video',
  VIDEOCALLHOURS: 'VIDEO_CALL_HOURS',
  STOREANDROID: '/sandbox/partner/store',
  STOREIOS: '/sandbox/partner/store',
  ITRBANKUSERID: 'SANDBOX',
  HALVERNTAN: 'SAND00000X',
  HALVERNDEMOPASS: '',
}

/** Where the bank's middleware is, and how the app behaves; copied into the device store at every start. */
export const settings = {
  MORVANESERVERURL: process.env.MORVANESERVERURL || '/bank',
  MORVANEOFFLINESUPPORT: 'N',
  MORVANELOGGINGLEVEL: 'E',
  NOOFLOGLINES: '100',
  MORVANESENDLOG: 'N',
  ...sharedKeys,
  ...Object.fromEntries(Object.entries(neighbours).map(([name, sandbox]) => [name, deployed(name, sandbox)])),
  ENABLEANIMATIONS: 'Y',
  DEFAULTAUTHORIZATION: 'N',
  TRACKLOCATION: 'N',
  OTAREQUIRED: 'N',
  DATETIMEFORMAT: 'dd-MMM-yyyy HH:mm:ss',
}

/** What a deployment has left empty. To have no offline demo is no lack. */
export const lackingSettings = (): string[] =>
  Object.entries(settings).flatMap(([name, value]) => (value || name === 'HALVERNDEMOPASS' ? [] : [name]))
