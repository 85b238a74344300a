import { readDecimal } from '@/client/ui/formats/decimalNumber'
import type {
  SprintRace,
  SprintRaceResults,
  SprintRaceRider,
  SprintRiderResults,
} from '@/contract/sprintRaces'
import { readSeconds, secondsText } from '../raceSeconds'

/** Every result field with its type of value. */
export const kinds = {
  actualQualifyingPosition: 'position',
  actualGridPosition: 'position',
  actualFinishPosition: 'position',
  postRaceDebrief: 'text',
  qualifyingPosition: 'position',
  actualBestQualifyingTime: 'time',
  qualifyingNotes: 'text',
  finishPosition: 'position',
  actualBestRaceTime: 'time',
  raceNotes: 'text',
} as const

export type ResultName = keyof typeof kinds
export type Texts<Name extends ResultName> = Record<Name, string>

const raceNames = [
  'actualQualifyingPosition',
  'actualGridPosition',
  'actualFinishPosition',
  'postRaceDebrief',
] as const
const timeNames = ['actualBestQualifyingTime', 'actualBestRaceTime'] as const
export const riderNames = [
  'qualifyingPosition',
  'actualBestQualifyingTime',
  'qualifyingNotes',
  'finishPosition',
  'actualBestRaceTime',
  'raceNotes',
] as const

export type QuickName = (typeof raceNames)[number] | (typeof timeNames)[number]
export type RiderName = (typeof riderNames)[number]

/** Parses a field: null for an empty one, which clears the value; NaN if invalid. */
function read(name: ResultName, text: string) {
  if (!text.trim()) return null
  const kind = kinds[name]
  if (kind === 'text') return text
  const value = (kind === 'time' ? readSeconds(text) : readDecimal(text)) ?? NaN
  const isFine = value > 0 && (kind === 'time' || Number.isInteger(value))
  return isFine ? value : NaN
}

export const isReadable = (name: ResultName, text: string) => !Number.isNaN(read(name, text))

type Stored = { [name in ResultName]?: string | number | null }

function textsOf<Name extends ResultName>(names: readonly Name[], stored: Stored, locale: string) {
  const texts = names.map((name) => {
    const value = stored[name]
    return [name, typeof value === 'number' ? secondsText(value, locale) : (value ?? '')]
  })
  return Object.fromEntries(texts) as Texts<Name> // has a member for every name
}

/** The results that differ from the stored ones. */
const changed = (
  names: readonly ResultName[],
  texts: { [name in ResultName]?: string },
  stored: Stored,
) =>
  Object.fromEntries(
    names
      .map((name) => [name, read(name, texts[name] ?? '')] as const)
      .filter(([name, value]) => value !== (stored[name] ?? null)),
  )

export const quickTexts = (
  race: SprintRace,
  main: SprintRaceRider | undefined,
  locale: string,
): Texts<QuickName> => ({
  ...textsOf(raceNames, race, locale),
  ...textsOf(timeNames, main ?? {}, locale),
})

export const riderTexts = (row: SprintRaceRider, locale: string) => textsOf(riderNames, row, locale)

export const riderChanges = (
  row: SprintRiderResults,
  texts: Texts<RiderName>,
): Partial<SprintRiderResults> => changed(riderNames, texts, { ...row })

/**
 * Copies the positions of the race to the main rider, once the rider has a time. A position that
 * was corrected for the rider alone is kept until a new one is entered for the race.
 */
export function quickChanges(
  race: SprintRaceResults,
  main: SprintRiderResults | undefined,
  texts: Texts<QuickName>,
): { race: Partial<SprintRaceResults>; rider: Partial<SprintRiderResults> } {
  const ofRace: Partial<SprintRaceResults> = changed(raceNames, texts, { ...race })
  if (!main) return { race: ofRace, rider: {} }

  const isTimed = timeNames.some((name) => texts[name].trim())
  const taken = places.filter(
    ([own, ofAll]) => isTimed && texts[ofAll].trim() && (main[own] === null || ofAll in ofRace),
  )
  const sent = { ...texts, ...Object.fromEntries(taken.map(([own, ofAll]) => [own, texts[ofAll]])) }
  const names = [...timeNames, ...taken.map(([own]) => own)]
  return { race: ofRace, rider: changed(names, sent, { ...main }) }
}

/** Positions of the main rider, with the corresponding ones of the race. */
const places = [
  ['qualifyingPosition', 'actualQualifyingPosition'],
  ['finishPosition', 'actualFinishPosition'],
] as const
