/*
 * Turns a category and a record's id into one line of text. Six categories look the id up among
 * the rider's records, while progress and training ignore it and have the formatter say a fixed
 * text.
 */
import { type AiCoachCategory, analysisSign, topicSigns } from '@/contract/aiCoach'
import type { Texts } from '../lib/language'
import { Refusal } from '../lib/refusal'
import { sharedTexts } from '../lib/sharedTexts'
import { bikeName, eventText } from './answers/recordNames'
import type { RiderRecords } from './riderRecords'
import type { Formatter } from './formatter'
import { tireName } from './answers/tireRecords'

const progress: Texts = {
  en: 'My progress',
  pl: 'Moje postępy',
  de: 'Mein Fortschritt',
  es: 'Mi progreso',
}
const training: Texts = {
  en: 'My training',
  pl: 'Mój trening',
  de: 'Mein Training',
  es: 'Mi entrenamiento',
}

/**
 * Narrows a lookup that may come back empty: a missing record ends in a 404 refusal, so no title
 * is built from undefined.
 */
const found = <Item>(item: Item | undefined) => {
  if (!item) throw new Refusal(404, sharedTexts.notFound)
  return item
}

type About = { category: AiCoachCategory; entityId: string; isAnalysis: boolean }

/** The title of a conversation: a sign for its topic and the name of the record that it is about. */
export function conversationName(
  records: RiderRecords,
  formatter: Formatter,
  { category, entityId: id, isAnalysis }: About,
) {
  const isIt = (record: { id: string }) => record.id === id
  // Functions, not strings, since the id fits only its own category: worked out eagerly, the setup
  // lookup would refuse the id of a track.
  const names: Record<AiCoachCategory, () => string> = {
    motorcycle: () => bikeName(records.motorcycle(id)),
    setup: () => found(records.setups().find(isIt)).name,
    track: () => records.track(id).name,
    tire: () => tireName(found(records.tire(id))),
    session() {
      const { track, day } = found(records.session(id))
      return `${track.name}, ${formatter.day(day)}`
    },
    event: () => eventText(records.event(id), formatter),
    progress: () => formatter.say(progress),
    training: () => formatter.say(training),
  }
  // An analysis swaps only the sign; its name still comes from the category.
  return `${isAnalysis ? analysisSign : topicSigns[category]} ${names[category]()}`
}
