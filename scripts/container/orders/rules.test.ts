import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { PluginRequest } from '../contract'
import { cameraRules, checks, firstFault, recordThatAnswers, trackingRules, validateinrange, type Rule } from './rules'

const both = { successCallback: 'a', failureCallback: 'b' }
const fence = { ...both, region: 'LATLONG', radius: 5, coordinates: '12.9,77.6' }
const places = (latitude: unknown): object[] => [{ locationLatitude: latitude, locationLongitude: 77 }]

const cases: readonly [rules: readonly Rule[], request: unknown, code?: number][] = [
  [checks.validatemail, { ...both, successCallback: '' }, 166],
  [checks.validatemail, { ...both, body: 'b', recipientMailId: ' ', subject: 's' }, 175],
  [checks.validategeofencing, { ...both, region: '' }, 176],
  [checks.validategeofencing, { ...both, region: 'CITY' }, 177],
  [checks.validategeofencing, { ...both, region: 'COUNTRY', CountryList: [] }, 178],
  [checks.validategeofencing, { ...fence, failureCallback: '', radius: -1 }, 167],
  [checks.validategeofencing, { ...fence, coordinates: '95,77.6' }, 182],
  [checks.validategeofencing, fence],
  [checks.validatevibrate, { time: 0 }, 132],
  [checks.validatevibrate, { time: 'Infinity' }, 132],
  [checks.validatevibrate, { time: '250' }],
  [checks.validaterouteplugin, { toLocation: '10' }, 189],
  [checks.validaterouteplugin, { toLocation: '10,20', fromLocation: '10,' }, 187],
  [checks.validaterouteplugin, { toLocation: '10,20' }],
  [checks.validateareaselector, { radius: 1, nearbyplaces: [] }],
  [checks.validateareaselector, { radius: 1, nearbyplaces: places('') }, 92],
  [checks.validateareaselector, { radius: 1, nearbyplaces: places('12') }],
  [cameraRules, undefined, 166],
  [cameraRules, { ...both, action: 'save' }, 169],
  [cameraRules, { ...both, action: 'srcUrl', fileName: 'f' }, 170],
  [cameraRules, { ...both, successCallback: ' ', action: 'base64' }],
  [recordThatAnswers, 'a text', 77],
  [recordThatAnswers, { ...both, successCallback: ' ' }, 166],
  [trackingRules, { ...both, periodicity: 'intervalBased', timeInterval: 0 }],
  [trackingRules, { ...both, periodicity: 'intervalBased' }, 125],
  [trackingRules, { ...both, periodicity: 'hourly' }, 99],
  [trackingRules, { ...both, periodicity: ' ' }],
]

test('a request that the device could not use is refused with the code of its first fault', () => {
  for (const [rules, request, number] of cases) {
    const expected = number && `MRV-CNT-${String(number).padStart(3, '0')}`
    assert.equal(firstFault(rules, request as PluginRequest), expected, JSON.stringify(request))
  }
  assert.deepEqual([validateinrange(-90, '90', 90), validateinrange(-90, '', 90)], [true, false])
})
