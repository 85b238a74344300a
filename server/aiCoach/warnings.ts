import { setImmediate } from 'node:timers/promises'
import type { Texts } from '../lib/language'
import { painIn } from '../raceReady/painIn'
import type { Answer } from './answer'
import { type Danger, dangerIn, injury, isAskedFor, isHealed, settles } from './danger'
import type { RiderRecords } from './riderRecords'
import type { Speech } from './speech'
import { topicsIn } from './topics'
import type { CoachQuestion } from './wording'

const texts = {
  noted: {
    en: 'Your note of {day}: “{note}”. {warning}',
    pl: 'Twoja notatka z {day}: „{note}”. {warning}',
    de: 'Deine Notiz vom {day}: „{note}“. {warning}',
    es: 'Tu nota del {day}: «{note}». {warning}',
  },
} satisfies Record<string, Texts>

/** What a message tells of danger. Pain is one too, unless somebody wants to know how to train with it. */
export function dangerTold({ text, category }: Pick<CoachQuestion, 'text' | 'category'>) {
  const isPain = category !== 'training' && painIn(text) && !topicsIn(text).has('train')
  const danger = dangerIn(text, category) ?? (isPain ? injury : undefined)
  return danger === injury && isHealed(text) ? undefined : danger
}

/** The dangers that earlier messages of the day tell, as long as nothing said since ends them. */
export async function dangersBefore(
  { category, text: now }: Pick<CoachQuestion, 'text' | 'category'>,
  before: string[],
) {
  let left: Danger[] = []
  let asked: Danger | undefined
  for (const text of before) {
    await setImmediate() // others are answered in between
    const danger = dangerTold({ text, category })
    left = left.filter((one) => !settles(text, one))
    asked = danger?.isPlan && isAskedFor(text) ? danger : undefined
    if (danger && !asked) left.push(danger)
  }
  const still = left.filter((one) => !settles(now, one))
  return {
    /** The latest. */
    danger: still.at(-1),
    /** The last message only asked whether it may be done: this counts for what goes on from there. */
    asked,
    /** What this message ends. */
    ended: left.find((one) => !still.includes(one)),
  }
}

const dayMs = 86_400_000
/** What was noted longer ago has been seen to. */
const freshMs = 14 * dayMs

/** What the rider wrote down himself and has to be said before any advice. */
export function notedDanger(records: RiderRecords, { say, day }: Speech) {
  const since = new Date(records.now.getTime() - freshMs).toISOString()
  for (const { at, text } of records.notes()) {
    if (at < since) break // the latest come first
    const danger = dangerIn(text)
    if (danger?.lasts)
      return say(texts.noted, { day: day(at), note: text, warning: say(danger.text) })
  }
  return undefined
}

/** The notes of his training profile hold for all his training; a mechanic hears nothing of them. */
export function forbiddenTraining(records: RiderRecords) {
  if (records.owner.grant) return undefined
  const danger = dangerIn(records.training().profile.permanentNotes ?? '')
  return danger?.training?.includes('strength') ? undefined : danger?.training && danger
}

export const warning = ({ text }: Danger, { say }: Speech): Answer => ({
  head: say(text),
  isGeneral: true,
})

/** An answer under a warning: what was stays true, but nobody is told to go on. */
export const under = (
  { text }: Danger,
  { head, facts = [], rows }: Answer,
  { say }: Speech,
): Answer => ({ head: say(text), facts: [head, ...facts], rows })
