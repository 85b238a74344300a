/*
 * Checks how form values turn into a race draft and which of them the schema refuses. Both tests
 * start from one valid set of values, and the table changes at most two fields per case, so a
 * complaint can only come from that change.
 */
import { expect, test } from 'vitest'
import { type RaceFields, raceSchema, toRaceDraft, toRaceFields } from './raceFields'

const names = [
  'raceName',
  'trackId',
  'raceDate',
  'numberOfLaps',
  'raceDuration',
  'qualifyingDuration',
  'targetQualifyingPosition',
  'targetRacePosition',
] as const
// returns the name of the field as its error
const schema = raceSchema(
  Object.fromEntries(names.map((name) => [name, name])) as Record<(typeof names)[number], string>,
)
/**
 * Fills in both lengths on purpose: the first test needs a race duration that has to be dropped.
 */
const good: RaceFields = {
  ...toRaceFields(),
  raceName: ' abc ',
  trackId: 'brno',
  durationType: 'laps',
  numberOfLaps: '2.7',
  raceDuration: '20',
}

test('only the chosen length goes out, in whole laps', () => {
  expect(toRaceDraft(good)).toMatchObject({
    raceName: 'abc',
    numberOfLaps: 2,
    raceDuration: undefined,
  })
})

test.each<[Partial<RaceFields>, string[]]>([
  [{}, []],
  [{ raceName: ' ab ' }, ['raceName']],
  [{ numberOfLaps: '0.5' }, ['numberOfLaps']],
  [{ durationType: 'minutes', raceDuration: '' }, ['raceDuration']],
  [{ qualifyingDuration: '0' }, ['qualifyingDuration']],
  [{ targetRacePosition: 'first' }, ['targetRacePosition']],
  [{ raceDate: 'Invalid Date' }, ['raceDate']],
  [{ raceName: '', numberOfLaps: '' }, ['raceName', 'numberOfLaps']],
])('%o is refused for %o', (changes, complaints) => {
  // A valid input has no error, so the fallback to an empty list matches the first case.
  const { error } = schema.safeParse({ ...good, ...changes })
  expect(error?.issues.map(({ message }) => message) ?? []).toEqual(complaints)
})
