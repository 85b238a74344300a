import type { EnduranceRaceSummary } from '@/contract/enduranceRaces'
import type {
  Correction,
  Forgotten,
  PitStopDraft,
  RaceTimes,
  StintDraft,
} from '@/contract/raceFacts'
import { transaction } from '../lib/database'
import { Refusal } from '../lib/refusal'
import { contradictions } from './contradictions'
import type { Draft, What } from './drivenStore'
import type { RaceParts } from './raceParts'
import { texts } from './texts'

const minuteMs = 60_000
/** Enough for two days of short stints, each with its stop. */
const mostFacts = 1000

/**
 * Conflict check: `was` has the values that the user saw. Refuses the change if somebody else has
 * changed them since.
 */
function demandUnchanged<Each extends object>(
  stored: Each,
  { was = {}, ...changes }: Correction<Each>,
) {
  const textOf = (values: object, name: string) =>
    JSON.stringify(Object.entries(values).find(([member]) => member === name)?.[1] ?? null)
  const isOther = (name: string) => {
    const now = textOf(stored, name)
    return now !== textOf(was, name) && now !== textOf(changes, name)
  }
  if (Object.keys(was).some(isOther)) throw new Refusal(409, texts.changedMeanwhile)
}

/**
 * Adds, corrects and deletes the recorded facts of a race: its start, stints and pit stops. Changes
 * that contradict other facts are refused.
 */
export function factEditor({ database, clock, races, driven }: RaceParts) {
  /**
   * Runs `work` in a transaction and rolls it back if it adds a contradiction. A correction may reopen
   * a race that was over.
   */
  const note = (race: EnduranceRaceSummary, work: () => void, times: Partial<RaceTimes> = {}) =>
    transaction(database, () => {
      const known = contradictions(driven.facts(race.id), race.actualStartTime)
      work()
      const facts = driven.facts(race.id)
      const fresh = contradictions(facts, times.actualStartTime ?? race.actualStartTime).find(
        ({ en }) => !known.some((text) => text.en === en),
      )
      if (fresh) throw new Refusal(409, fresh)
      if (Math.max(facts.stints.length, facts.pitStops.length) > mostFacts)
        throw new Refusal(409, texts.tooManyFacts(mostFacts))
      races.enter(race.id, 'IN_PROGRESS', times)
    })

  function demandPast(...times: (string | null | undefined)[]) {
    const soon = new Date(clock().getTime() + minuteMs).toISOString()
    if (times.some((time) => time && time > soon)) throw new Refusal(400, texts.stillToCome)
  }

  function demandRider({ riders }: EnduranceRaceSummary, id?: string) {
    if (id !== undefined && !riders.some(({ riderId }) => riderId === id))
      throw new Refusal(409, texts.riderNotInRace)
  }

  const check = (race: EnduranceRaceSummary, draft: Partial<Draft<'stints'>>) => {
    demandPast(draft.actualStartTime, draft.actualEndTime)
    demandRider(race, draft.riderId)
  }

  function find<Which extends What>(race: EnduranceRaceSummary, what: Which, id: string) {
    const found = driven.facts(race.id)[what].find((fact) => fact.id === id)
    if (!found) throw new Refusal(404, texts.removedMeanwhile)
    return found
  }

  /** Adjoining facts with the same time are changed too, see `drivenStore.move`. */
  function change<Which extends What>(
    race: EnduranceRaceSummary,
    what: Which,
    id: string,
    changes: Partial<Draft<Which>>,
    endedById?: string,
  ) {
    const { actualStartTime, actualEndTime } = find(race, what, id)
    driven.change(what, id, changes, endedById)
    if (changes.actualStartTime)
      driven.move(race.id, id, 'start', [actualStartTime, changes.actualStartTime])
    if (actualEndTime && changes.actualEndTime)
      driven.move(race.id, id, 'end', [actualEndTime, changes.actualEndTime])
  }

  return {
    note,
    demandRider,
    change,

    addStint(race: EnduranceRaceSummary, draft: Forgotten<StintDraft>) {
      check(race, { ...draft, riderId: draft.riderId ?? '' })
      note(race, () => driven.add('stints', race.id, draft))
    },

    addPitStop(race: EnduranceRaceSummary, draft: Forgotten<PitStopDraft>) {
      check(race, draft)
      note(race, () => driven.add('pitStops', race.id, draft))
    },

    correct<Which extends What>(
      race: EnduranceRaceSummary,
      what: Which,
      id: string,
      correction: Correction<Draft<Which>>,
    ) {
      const { was: _, ...changes } = correction
      demandUnchanged(find(race, what, id), correction)
      check(race, changes)
      // the correction without `was`
      note(race, () => change(race, what, id, changes as Partial<Draft<Which>>))
    },

    remove(race: EnduranceRaceSummary, what: What, id: string) {
      find(race, what, id)
      note(race, () => driven.remove(what, id))
    },

    /** If the first stint began with the race, it is moved too. */
    correctTimes(race: EnduranceRaceSummary, correction: Correction<RaceTimes>) {
      const { actualStartTime: before, raceDurationMinutes } = race
      const { was: _, ...times } = correction
      const { actualStartTime } = times
      if (!before) throw new Refusal(400, texts.startTimeRequired)
      demandUnchanged({ actualStartTime: before, raceDurationMinutes }, correction)
      demandPast(actualStartTime)
      const first = driven.facts(race.id).stints[0]
      const leftWithIt = actualStartTime && first?.actualStartTime === before
      note(race, () => leftWithIt && driven.change('stints', first.id, { actualStartTime }), times)
    },
  }
}
