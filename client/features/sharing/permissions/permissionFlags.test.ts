/*
 * Checks the rules for permission flags: how a click affects linked flags, how a set of flags is
 * summarised, and which flags each preset turns on.
 */
import { expect, test } from 'vitest'
import {
  accessOf,
  changeOf,
  type Flag,
  nothing,
  permissionPresets,
  permissionTemplates,
  sharingResources,
} from './permissionFlags'

// Each case lists the pressed flag, the flags that are on before, and the expected change. In the
// third case, turning off `allowSessions` must also turn off `canWriteSessions`, which was on.
test.each<[Flag, Flag[], object]>([
  ['allowSessions', [], { allowSessions: true }],
  ['allowSessions', ['allowSessions'], { allowSessions: false }],
  [
    'allowSessions',
    ['allowSessions', 'canWriteSessions'],
    { allowSessions: false, canWriteSessions: false },
  ],
  ['canWriteSessions', [], { allowSessions: true, canWriteSessions: true }],
  ['canWriteSessions', ['allowSessions'], { canWriteSessions: true }],
  ['canAddMaintenance', [], { canAddMaintenance: true }],
])('pressing %s while %j are on changes %j', (pressed, on, change) => {
  const flags = { ...nothing, ...Object.fromEntries(on.map((flag) => [flag, true])) }
  // Finds the row that owns the flag. The `!` holds because every flag belongs to one of the
  // resources.
  const resource = sharingResources.find(
    ({ viewFlag, editFlag }) => viewFlag === pressed || editFlag === pressed,
  )!
  expect(changeOf(flags, resource, pressed)).toEqual(change)
})

test.each([
  [permissionTemplates['full-access'], 'viewAndEdit'],
  [permissionPresets.viewOnly, 'viewOnly'],
  [{ ...nothing, canAddMaintenance: true }, 'maintenanceOnly'],
  [{ ...nothing, canWriteSetups: true }, 'none'], // an edit flag has no effect without its view flag
])('%j reads "%s"', (flags, access) => expect(accessOf(flags)).toBe(access))

/**
 * `edits` omits `canWriteSessions`, because the full access preset leaves editing sessions off.
 */
const views = 'allowSessions allowSetups allowGarage'
const edits = 'canWriteSetups canWriteGarage canWriteChecklists canWriteEvents canAddMaintenance'

test.each([
  ['viewOnly', views],
  ['maintenance', `${views} allowChecklists canAddMaintenance`],
  ['fullAccess', `${views} allowChecklists allowEvents ${edits}`],
] as const)('the preset %s opens %s', (name, flags) => {
  // Compares the complete set of enabled flags, so an extra flag fails the test just as a missing
  // one does. Sorting both sides makes the order irrelevant.
  const on = Object.entries(permissionPresets[name]).filter(([, isOn]) => isOn)
  expect(on.map(([flag]) => flag).toSorted()).toEqual(flags.split(' ').toSorted())
})
