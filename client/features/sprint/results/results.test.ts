/*
 * Covers the rules for comparing targets, reading fields and working out what a save sends. The
 * functions are pure, so plain objects stand in for races and riders, and each case spreads shared
 * bases and overrides what matters to it.
 */
import { expect, test } from 'vitest'
import { compareTargets } from './compareTargets'
import { isReadable, quickChanges } from './resultFields'

/**
 * Null means that no target is set, so `compare` returns undefined and the target does not count
 * towards the rate.
 */
const noTargets = { targetQualifyingPosition: null, targetRacePosition: null }
const noResults = { actualQualifyingPosition: null, actualFinishPosition: null }
const main = { qualifyingPosition: 4, finishPosition: null }

test('targets are beaten, met or missed', () => {
  const targets = { targetQualifyingPosition: 5, targetRacePosition: 10 }
  const results = { actualQualifyingPosition: 3, actualFinishPosition: 10 }
  // 5 - 3 gives "+2" and 10 - 10 gives "0"; one beaten target out of two makes 50%.
  expect(compareTargets({ ...targets, ...results })).toMatchObject({
    qualifying: { outcome: 'beaten', difference: '+2' },
    finish: { outcome: 'met', difference: '0' },
    beaten: 1,
    rate: 50,
  })
  // The finish of 10 against a target of 8 gives 8 - 10 = -2.
  expect(compareTargets({ ...noTargets, ...results, targetRacePosition: 8 }).finish).toMatchObject({
    outcome: 'missed',
    difference: '-2',
  })
  // With no targets the rate is 0, not the NaN of a division by zero.
  expect(compareTargets({ ...noTargets, ...noResults })).toMatchObject({
    hasResults: false,
    rate: 0,
  })
})

test("the main rider's place stands in for one that the race has not", () => {
  const race = { ...noTargets, ...noResults, targetQualifyingPosition: 4 }
  expect(compareTargets(race, main).qualifying?.reached).toBe(4)
  // The race's own 6 wins over the rider's 4.
  expect(compareTargets({ ...race, actualQualifyingPosition: 6 }, main).qualifying?.reached).toBe(6)
})

// Positions must be whole numbers above zero, while times may have decimals or clock notation.
test.each([
  ['actualFinishPosition', '3', true],
  ['actualFinishPosition', '0', false],
  ['actualFinishPosition', '2.5', false],
  ['actualBestRaceTime', '1:42,3', true],
  ['actualBestRaceTime', 'abc', false],
] as const)('%s takes "%s": %s', (name, text, isFine) => {
  expect(isReadable(name, text)).toBe(isFine)
})

test('only what changed is sent; emptied results are cleared', () => {
  const race = {
    actualQualifyingPosition: 4,
    actualGridPosition: 7,
    actualFinishPosition: null,
    postRaceDebrief: 'Wind',
  }
  const rider = {
    qualifyingPosition: 4,
    actualBestQualifyingTime: 102.3,
    qualifyingNotes: null,
    finishPosition: null,
    actualBestRaceTime: null,
    raceNotes: null,
  }
  const texts = {
    actualQualifyingPosition: '4',
    actualGridPosition: '',
    actualFinishPosition: '2',
    postRaceDebrief: 'Wind',
    actualBestQualifyingTime: '1:42.300',
    actualBestRaceTime: '',
  }
  // The unchanged 4 and "Wind" are left out, and the emptied grid position becomes null.
  // "1:42.300" reads as 102.3, which equals the stored time, so it is not sent but still counts as
  // a time. That lets the new finish position 2 reach the rider.
  expect(quickChanges(race, rider, texts)).toEqual({
    race: { actualGridPosition: null, actualFinishPosition: 2 },
    rider: { finishPosition: 2 },
  })
  // without a lap time, the positions of the rider are not changed
  const untimed = { ...texts, actualBestQualifyingTime: '' }
  // Clearing the only time is itself a change, so null is sent for it, but no position goes along.
  expect(quickChanges(race, rider, untimed).rider).toEqual({ actualBestQualifyingTime: null })
  // a position corrected for the rider alone survives saving the race results
  const corrected = { ...rider, qualifyingPosition: 5 }
  const noted = { ...texts, actualFinishPosition: '', postRaceDebrief: 'No wind' }
  // The race still has its stored 4, so the rider's 5 is not overwritten.
  expect(quickChanges(race, corrected, noted).rider).toEqual({})
  // Changing the race's position to 3 does replace the rider's 5.
  expect(quickChanges(race, corrected, { ...noted, actualQualifyingPosition: '3' }).rider).toEqual({
    qualifyingPosition: 3,
  })
})
