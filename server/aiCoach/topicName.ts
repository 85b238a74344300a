/*
 * Builds the title of a conversation from a sign and a name that is looked up in the rider's
 * records. Each category has its own lookup function, and only the one asked for runs, so a record
 * missing elsewhere can't spoil the title.
 */
import { type AiCoachCategory, analysisSign, topicSigns } from '@/contract/aiCoach'
import { Refusal } from '../lib/refusal'
import { bikeName, eventText } from './motorcycleAnswers'
import type { RiderRecords } from './riderRecords'
import type { Speech, Texts } from './speech'
import { tireName } from './tireAnswers'

/**
 * The order is English, Polish, German, Spanish; a swapped pair would still compile.
 */
const progress: Texts = ['My progress', 'Moje postępy', 'Mein Fortschritt', 'Mi progreso']
const training: Texts = ['My training', 'Mój trening', 'Mein Training', 'Mi entrenamiento']

const found = <Item>(item: Item | undefined) => {
  // `find` gives undefined for an unknown id; this makes it a 404.
  if (!item) throw new Refusal(404, 'Not found')
  return item
}

type About = { category: AiCoachCategory; entityId: string; isAnalysis: boolean }

/** What a conversation is called: after the record that it is about. */
export function topicName(
  records: RiderRecords,
  speech: Speech,
  { category, entityId: id, isAnalysis }: About,
) {
  const isIt = (record: { id: string }) => record.id === id
  // Typed by category, so a new one without a name fails to compile.
  const names: Record<AiCoachCategory, () => string> = {
    motorcycle: () => bikeName(records.motorcycle(id)),
    setup: () => found(records.setups().find(isIt)).name,
    track: () => records.track(id).name,
    tire: () => tireName(found(records.tires().find(isIt))),
    session() {
      const { track, day } = found(records.rides().find(isIt))
      return `${track.name}, ${speech.day(day)}`
    },
    event: () => eventText(records.event(id), speech),
    progress: () => speech.say(progress),
    training: () => speech.say(training),
  }
  return `${isAnalysis ? analysisSign : topicSigns[category]} ${names[category]()}`
}
