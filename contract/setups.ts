/*
 * Describes motorcycle setups as they are entered, changed, stored and compared. `SetupDraft`
 * holds the entered values, and `Setup` adds identity, ownership and the joined motorcycle.
 * `SetupChanges` makes the draft partial and loosens its free-text part. A comparison regroups the
 * flat front and rear numbers into nested objects, so its members have other names than those of a
 * setup.
 */
import type { Motorcycle } from './motorcycles'
import type { AnyOnes } from './sharedRecords'
import type { UserSummary } from './users'

/**
 * Turns a list of names into optional texts, so a new value needs only its name added to the
 * union.
 */
type Values<Name extends string> = { [name in Name]?: string }

/** Free text. Unknown members are kept. */
export type SetupExtendedData = {
  suspension?: {
    front?: Values<'preload' | 'oilHeight' | 'oilType'>
    rear?: Values<'preload' | 'rideHeight'>
  }
  geometry?: Values<
    'wheelbase' | 'forkPosition' | 'swingarmPivot' | 'rake' | 'trail' | 'tripleClampOffset'
  >
  misc?: Values<'chainSlack' | 'fuelAmount' | 'fuelMap'>
}

/** Clicks, springs and teeth are whole numbers. */
export type SetupDraft = {
  name: string
  motorcycleId: string | null
  frontCompression: number
  frontRebound: number
  frontSpring: number
  rearCompression: number
  rearRebound: number
  rearSpring: number
  /**
   * With 15 teeth here and 40 at the rear, a comparison shows the ratio "2.667", as text.
   */
  sprocketFront: number
  sprocketRear: number
  notes?: string | null
  extendedData?: SetupExtendedData | null
}

/** `extendedData` is merged into the stored values; null removes a value or a group. */
export type SetupChanges = Partial<Omit<SetupDraft, 'extendedData'>> & {
  /**
   * Typed loosely because `SetupExtendedData` has no place for the nulls that remove something.
   * The compiler therefore does not check the names inside.
   */
  extendedData?: object | null
}

/** The motorcycle on a setup sheet. */
export type SetupMotorcycle = Pick<
  Motorcycle,
  | 'id'
  | 'bikeMake'
  | 'bikeModel'
  | 'productionYear'
  | 'nickname'
  | 'frontSuspensionMake'
  | 'frontSuspensionModel'
  | 'rearSuspensionMake'
  | 'rearSuspensionModel'
  | 'brakeCalipers'
  | 'brakePads'
>

export type Setup = SetupDraft & {
  id: string
  motorcycle: SetupMotorcycle | null
  isArchived: boolean
  createdById: string | null
  /**
   * Without the id, which `createdById` already holds; `lastModifiedBy` has no such counterpart.
   */
  createdBy?: Omit<UserSummary, 'id'>
  lastModifiedBy?: Omit<UserSummary, 'id'>
  createdAt: string
  updatedAt: string
}

export type ComparedSetup = {
  id: string
  name: string
  /**
   * Shorter names than in `SetupMotorcycle`: `make`, `model` and `year` instead of `bikeMake`,
   * `bikeModel` and `productionYear`.
   */
  motorcycle?: { make: string; model: string; year: number | null }
  suspension: Record<'front' | 'rear', { compression: number; rebound: number; spring: number }>
  /** `ratio`: rear teeth divided by front teeth, with three decimals. */
  gearing: { frontSprocket: number; rearSprocket: number; ratio: string }
  notes?: string | null
}

export type SetupComparisonResult = {
  setups: ComparedSetup[]
  /**
   * Any text is a valid key for the compiler, so a misspelt name is not reported.
   */
  differences: Record<string, { isDifferent: boolean }>
}

/** Replies have no envelope. */
export type SetupsApi = {
  'GET /setups': { query: { includeArchived?: 'true' }; reply: Setup[] }
  'GET /setups/:id': { reply: AnyOnes<Setup> }
  'POST /setups': { body: SetupDraft; reply: Setup }
  'PUT /setups/:id': { body: SetupChanges; reply: Setup }
  'DELETE /setups/:id': { reply: Setup }
  'POST /setups/:id/duplicate': { reply: Setup }
  'POST /setups/compare': { body: { setupIds: string[] }; reply: SetupComparisonResult }
}
