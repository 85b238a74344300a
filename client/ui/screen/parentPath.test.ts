/*
 * Checks the parent path of addresses from the fixed table, of short paths, of forms and of pages
 * below a record.
 */
import { expect, test } from 'vitest'
import { parentPath } from './parentPath'

/**
 * Long and hyphenated, so it counts as an id: `/tracks/${id}/notes` leads to `/tracks`, whereas
 * the short `abc` loses only the last segment and leads to `/tracks/abc`.
 */
const id = '7d0f3c7e-0d0b-4c55-9d3a-0a4f4f1f2a11'

test.each([
  ['/dashboard', '/dashboard'],
  ['/settings/', '/dashboard'],
  ['/', '/dashboard'],
  ['/tire-wizard', '/tires'],
  ['/gear-analysis', '/gearing'],
  ['/checklist', '/events'],
  ['/events/calendar/', '/events'],
  ['/shared/sessions', '/shared/garage'],
  ['/shared/setups/compare', '/shared/setups'],
  [`/shared/motorcycles/${id}/edit`, '/shared/motorcycles'],
  [`/sessions/${id}/edit`, '/sessions'],
  [`/telemetry/sessions/${id}/edit`, '/telemetry/sessions'],
  ['/sessions/42', '/sessions'],
  ['/team/sprint-races/new', '/team'],
  ['/tracks/abc/notes', '/tracks/abc'],
  [`/tracks/${id}/notes`, '/tracks'],
  ['/spare-parts/parts-demand', '/spare-parts'],
  ['/mechanic/riders/abc', '/mechanic/riders'],
  ['/mechanic/riders', '/dashboard'],
  ['/team/members', '/team'],
  ['/analytics/tires', '/analytics'],
])('back from %s leads to %s', (path, parent) => expect(parentPath(path)).toBe(parent))
