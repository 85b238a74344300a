/*
 * Turns tracks, setups and tires into pairs of id and label for the select fields of the session
 * form. The lists are narrowed and labelled first, then the value that a stored session already
 * has is added if it is not among them. This way an edited session can still show a choice that is
 * no longer offered for new ones.
 */
import { motorcycleName } from '@/client/features/garage/motorcycleName'
import { fitsWheel, type Wheel } from '@/client/features/tires/fitsWheel'
import type { SessionRecord } from '@/contract/sessions'
import type { Setup } from '@/contract/setups'
import type { Tire } from '@/contract/tires'
import type { Track } from '@/contract/tracks'

export type Choice = { id: string; label: string }

/** Options of the select fields in the session form. */
export type Choices = Record<'tracks' | 'setups' | 'frontTires' | 'rearTires', Choice[]>

type Owned = {
  tracks: Pick<Track, 'id' | 'name' | 'location'>[]
  setups: (Pick<Setup, 'id' | 'name'> & {
    motorcycle: Parameters<typeof motorcycleName>[0] | null
  })[]
  tires: Tire[]
}

const trackChoice = ({ id, name, location }: Owned['tracks'][number]) => ({
  id,
  label: `${name} - ${location}`,
})

type NamedSetup = Owned['setups'][number]
type NamedTire = Pick<Tire, 'id' | 'make' | 'model' | 'compound' | 'uniqueID'>

/**
 * A setup without a motorcycle is labelled by its name alone; with one it reads like 'Hot (Yamaha
 * R6)'.
 */
const setupChoice = ({ id, name, motorcycle }: NamedSetup) => ({
  id,
  label: motorcycle ? `${name} (${motorcycleName(motorcycle)})` : name,
})

/**
 * Gives for example 'Corvo Sprint (Soft) - F1'. Without a compound the brackets disappear, and an
 * empty unique ID is replaced by the start of the id.
 */
const tireChoice = ({ id, make, model, compound, uniqueID }: NamedTire) => ({
  id,
  label: `${make} ${model}${compound ? ` (${compound})` : ''} - ${uniqueID || id.slice(0, 4)}`,
})

/** Adds the current value of a stored session, which may have been archived since. */
const including = (choices: Choice[], own: Choice | null | undefined) =>
  own && !choices.some(({ id }) => id === own.id) ? [...choices, own] : choices

/**
 * The own setup is compared by id, so it never appears twice, and it goes to the end of the list
 * when added.
 */
export const setupChoices = (setups: NamedSetup[], own: NamedSetup | null | undefined) =>
  including(setups.map(setupChoice), own && setupChoice(own))

/**
 * The filter applies to the offered tires and not to the own one, which is why a retired tire
 * stays selectable in the session that used it.
 */
export const tireChoices = (tires: Tire[], wheel: Wheel, own: NamedTire | null | undefined) =>
  including(tires.filter(fitsWheel(wheel)).map(tireChoice), own && tireChoice(own))

/**
 * Without a session, the own values are undefined and the lists stay as they are.
 */
export const choicesFrom = (
  { tracks, setups, tires }: Owned,
  session?: Pick<SessionRecord, 'track' | 'setup' | 'frontTire' | 'rearTire'>,
): Choices => ({
  tracks: including(tracks.map(trackChoice), session && trackChoice(session.track)),
  setups: setupChoices(setups, session?.setup),
  frontTires: tireChoices(tires, 'Front', session?.frontTire),
  rearTires: tireChoices(tires, 'Rear', session?.rearTire),
})
