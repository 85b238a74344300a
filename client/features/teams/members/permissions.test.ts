/*
 * Checks the pure flag helpers: how edit and view flags are coupled and locked, and which flags a
 * save sends.
 */
import { expect, test } from 'vitest'
import { rolePermissions } from '@/contract/teams'
import { changedFlags, isLocked, toggled } from './permissions'

test('an edit right brings its view right and holds on to it', () => {
  // The view flag is forced off, so its later `true` must come from the toggle.
  const none = { ...rolePermissions.OBSERVER, canViewMotorcycles: false }
  const editing = toggled(none, 'canEditMotorcycles')
  expect(editing).toMatchObject({ canEditMotorcycles: true, canViewMotorcycles: true })
  expect(isLocked(editing, 'canViewMotorcycles')).toBe(true)
  // Switching edit off again leaves view on but unlocks it.
  const seeing = toggled(editing, 'canEditMotorcycles')
  expect(seeing).toMatchObject({ canEditMotorcycles: false, canViewMotorcycles: true })
  expect(isLocked(seeing, 'canViewMotorcycles')).toBe(false)
})

test('what another manager took away meanwhile is not given back', () => {
  // `toEqual` compares the whole object, so an untouched flag in the changes would fail the test.
  const opened = rolePermissions.RIDER
  expect(changedFlags(opened, toggled(opened, 'canManageTasks'))).toEqual({ canManageTasks: true })
  // but an edit permission would have no effect without its view permission
  expect(changedFlags(opened, toggled(opened, 'canEditMotorcycles'))).toEqual({
    canEditMotorcycles: true,
    canViewMotorcycles: true,
  })
})
