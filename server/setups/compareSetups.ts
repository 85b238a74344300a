/*
 * Turns setups into the reply of a comparison: each one in nested form, in the order given, and
 * for each path in `fields` a flag that tells whether the values differ. toCompared and `fields`
 * spell out the same paths separately, so a new compared value has to be added to both.
 */
import type { ComparedSetup, Setup, SetupComparisonResult } from '@/contract/setups'

/**
 * The ratio is rear over front with three decimals: 45 and 15 give '3.000'. A front sprocket of 0
 * gives '' instead of a division by zero.
 */
const toCompared = (setup: Setup): ComparedSetup => ({
  id: setup.id,
  name: setup.name,
  motorcycle: setup.motorcycle
    ? {
        make: setup.motorcycle.bikeMake,
        model: setup.motorcycle.bikeModel,
        year: setup.motorcycle.productionYear ?? null,
      }
    : undefined,
  suspension: {
    front: {
      compression: setup.frontCompression,
      rebound: setup.frontRebound,
      spring: setup.frontSpring,
    },
    rear: {
      compression: setup.rearCompression,
      rebound: setup.rearRebound,
      spring: setup.rearSpring,
    },
  },
  gearing: {
    frontSprocket: setup.sprocketFront,
    rearSprocket: setup.sprocketRear,
    ratio: setup.sprocketFront > 0 ? (setup.sprocketRear / setup.sprocketFront).toFixed(3) : '',
  },
  notes: setup.notes,
})

/** The path of each compared value in the reply, and its member in a setup. */
const fields = {
  'suspension.front.compression': 'frontCompression',
  'suspension.front.rebound': 'frontRebound',
  'suspension.front.spring': 'frontSpring',
  'suspension.rear.compression': 'rearCompression',
  'suspension.rear.rebound': 'rearRebound',
  'suspension.rear.spring': 'rearSpring',
  'gearing.frontSprocket': 'sprocketFront',
  'gearing.rearSprocket': 'sprocketRear',
} as const

/**
 * A Set holds equal values once, so rear sprockets of 45, 45 and 48 leave two values and count as
 * different.
 */
export const compareSetups = (setups: Setup[]): SetupComparisonResult => ({
  setups: setups.map(toCompared),
  differences: Object.fromEntries(
    Object.entries(fields).map(([path, field]) => [
      path,
      { isDifferent: new Set(setups.map((setup) => setup[field])).size > 1 },
    ]),
  ),
})
