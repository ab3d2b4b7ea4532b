import { isNull } from '../../morvane/general/values'
import type { PluginRequest } from '../contract'

/** Answers the code of what makes a request useless to the device, or nothing. */
export type Rule = (request: PluginRequest) => string | undefined
/** The fields that a request needs, each with the number of the code that names it. */
type Fields = Readonly<Record<string, number>>

const code = (number: number): string => `MRV-CNT-${String(number).padStart(3, '0')}`
const rule =
  (number: number, holds: (request: PluginRequest) => boolean): Rule =>
  (request) =>
    holds(request) ? undefined : code(number)
/** A page may also call without any request: then every field is missing. */
const each = (fields: Fields, holds: (request: PluginRequest, field: string) => boolean): Rule[] =>
  Object.entries(fields).map(([field, number]) =>
    rule(number, (request?: PluginRequest) => holds(request ?? {}, field)),
  )

/** The first rule that a request breaks names what is wrong with it. */
export function firstFault(rules: readonly Rule[], request: PluginRequest): string | undefined {
  for (const check of rules) {
    const fault = check(request)
    if (fault) return fault
  }
  return undefined
}

const present = (fields: Fields): Rule[] => each(fields, (request, field) => Object.hasOwn(request, field))
const filled = (fields: Fields): Rule[] => each(fields, (request, field) => !isNull(request[field]))
const complete = (fields: Fields): Rule[] => [...present(fields), ...filled(fields)]
/** Rules that count for some requests only. */
const when =
  (applies: (request: PluginRequest) => boolean, rules: readonly Rule[]): Rule =>
  (request) =>
    applies(request) ? firstFault(rules, request) : undefined

export const validateinrange = (min: number, value: unknown, max: number): boolean => {
  const number = String(value ?? '').trim() === '' ? Number.NaN : Number(value)
  return Number.isFinite(number) && min <= number && number <= max
}
const isPositive = (value: unknown): boolean => Number(value) > 0 && Number.isFinite(Number(value))
const isPlace = (latitude: unknown, longitude: unknown): boolean =>
  validateinrange(-90, latitude, 90) && validateinrange(-180, longitude, 180)
const isPlaceText = (text: unknown): boolean => {
  const parts = String(text).split(',')
  return parts.length === 2 && isPlace(parts[0], parts[1])
}
const isPlaceList = (places: unknown): boolean =>
  Array.isArray(places) &&
  places.every((place: PluginRequest | null) => isPlace(place?.locationLatitude, place?.locationLongitude))

const success = { successCallback: 166 }
const callbacks = { ...success, failureCallback: 167 }
const named = (fields: Fields): Rule[] =>
  each(fields, (request, field) => typeof request[field] === 'string' && request[field].trim() !== '')
const isRecord = rule(
  77,
  (request: unknown) => typeof request === 'object' && request !== null && !Array.isArray(request),
)

/** Most orders look at their callbacks alone. */
export const answersSuccess = named(success)
export const answersBoth = named(callbacks)
export const recordThatAnswers = [isRecord, ...answersBoth]

const doesOneOf =
  (...actions: string[]) =>
  ({ action }: PluginRequest): boolean =>
    actions.includes(String(action))
export const cameraRules: readonly Rule[] = [
  ...filled({ ...callbacks, action: 168 }),
  when(doesOneOf('srcUrl', 'save'), filled({ fileName: 169 })),
  when(doesOneOf('srcUrl', 'srcBase64'), filled({ htmlId: 170 })),
]

const periodOf = ({ periodicity }: PluginRequest): string => String(periodicity ?? '').trim() && String(periodicity)
export const trackingRules: readonly Rule[] = [
  ...recordThatAnswers,
  rule(99, (request) => ['', 'none', 'intervalBased', 'onChange'].includes(periodOf(request))),
  when(
    (request) => periodOf(request) === 'intervalBased',
    [rule(125, ({ distanceInterval, timeInterval }) => !isNull(distanceInterval) || !isNull(timeInterval))],
  ),
]

const isCountry = ({ region }: PluginRequest): boolean => region === 'COUNTRY'
const isCircle = ({ region }: PluginRequest): boolean => region === 'LATLONG'
const country = { CountryList: 178 }
const circle = { radius: 179, coordinates: 181 }
const fenceRules: readonly Rule[] = [
  ...present({ ...callbacks, region: 176 }),
  ...filled({ region: 176 }),
  rule(177, (request) => isCountry(request) || isCircle(request)),
  when(isCountry, present(country)),
  when(isCircle, present(circle)),
  ...filled(callbacks),
  when(isCountry, [
    ...filled(country),
    rule(178, ({ CountryList }) => Array.isArray(CountryList) && CountryList.length > 0),
  ]),
  when(isCircle, [
    ...filled(circle),
    rule(180, ({ radius }) => isPositive(radius)),
    rule(182, ({ coordinates }) => isPlaceText(coordinates)),
  ]),
]

const areaRules: readonly Rule[] = [
  ...complete({ radius: 179, nearbyplaces: 192 }),
  rule(180, ({ radius }) => isPositive(radius)),
  rule(92, ({ nearbyplaces }) => isPlaceList(nearbyplaces)),
]
const routeRules: readonly Rule[] = [
  ...complete({ toLocation: 188 }),
  rule(187, ({ fromLocation }) => isNull(fromLocation) || isPlaceText(fromLocation)),
  rule(189, ({ toLocation }) => isPlaceText(toLocation)),
]

/** The checks that have names of their own. */
export const checks = {
  validateSignature: complete(callbacks),
  validateVoice: complete(callbacks),
  validateAppStatus: complete(callbacks),
  validategetInstructions: complete({ ...callbacks, appId: 183 }),
  validatemail: [
    ...present(callbacks),
    ...filled({ ...callbacks, body: 172, recipientMailId: 173, subject: 174, id: 175 }),
  ],
  validateFileEncDesc: complete({ key: 184, srcFilePath: 190, destFilePath: 191 }),
  validatevibrate: [...complete({ time: 185 }), rule(132, ({ time }) => isPositive(time))],
  validateareaselector: areaRules,
  validaterouteplugin: routeRules,
  validateremoteDebug: complete({ debug: 194 }),
  validategeofencing: fenceRules,
} satisfies Readonly<Record<string, readonly Rule[]>>
export const hasAppName: readonly Rule[] = filled({ appId: 183 })
