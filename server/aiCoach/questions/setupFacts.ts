/** What is asked of a setup itself, on its page: who made it and when, for which motorcycle, what is noted on it, and how it went. */

import {
  bikeOfSetup,
  datesOfSetup,
  makerOfSetup,
  notesOnSetup,
  settingsOfSheet,
} from '../answers/answersByWords'
import { partKindsOf } from '../answers/partAnswers'
import { pressures } from '../answers/pressureAnswers'
import { asksWhatCameOfIt, whatCameOfIt } from '../answers/whatCameOfIt'
import { plain } from '../../lib/plainText'
import { anyOf } from './askingHow'
import { namesOnly } from './namesOnly'
import type { Scope } from './scope'
import { type Special, special } from './special'
import type { Topic } from './topics'

const made = anyOf([
  'set|made|make|built|build|dial\\w*|enter\\w*|put|wr[io]te|written|typed|creat\\w*|did',
  '\\w*stellt|angelegt|eingetragen|erstellt|abgestimmt|eingegeben|gemacht|gebaut',
  '\\w*(ustawi|wpis|wprowadz|stworz|utworz|zrobi|robi|doda|klep|wbil|wrzuci)\\w*|powstal\\w*',
  'regl[oe]|regul[oe]|ajust[oe]|configur[oe]|hizo|hice|puso|puse|arm[oe]|cre[oe]|meti[oe]?|anot[oe]|guard[oe]',
])
/** Setting up a motorcycle is no other work on it. */
const setUp = anyOf([
  'set\\w*|dial\\w*',
  '\\w*(stellt|abgestimmt|setup|fahrwerk)',
  '\\w*ustawi\\w*',
  'regl\\w*|regul\\w*|ajust\\w*|configur\\w*|puesta a punto',
])

const whoseIsIt = anyOf([
  'whose (setup|sheet|settings)',
  'von wem (ist|is|kommt|stammt|hab)',
  'czyje|czyj|od kogo',
  'de quien es',
])
const fromWhen = anyOf([
  'how old|since when',
  'von wann|wie alt|seit wann',
  'z kiedy|od kiedy|jak star\\w+',
  'de cuando|desde cuando|que tan viej\\w+',
])

const forWhichBike = anyOf([
  'for (which|what) (\\w*bike|motorcycle)|(which|what) (\\w*bike|motorcycle) (is|s) (this|that|it) (\\w+ )?(for|on)',
  '(fur|auf|an|zu|von) (welche[nmrs]?|was fur(n| n| ein| einen?)?) (\\w*rad|maschine|moped|mopped|bike|toff)',
  '(d(la|o)|na|od) (ktor|jaki)\\w+ (moto\\w*|maszyn\\w*)',
  '(para|de|en) (que|q|k|cual) (moto|maquina)',
])

const ofSheet: Topic[] = [
  ...(['setup', 'setups', 'suspension', 'others', 'bike', 'own', 'organizer', 'which'] as const),
  ...(['done', 'generate', 'rode', 'use', 'change', 'touched', 'mounted', 'adjust'] as const),
  // "numbers", a German "hart" and a Spanish "duro" or "arme"
  ...(['amount', 'count', 'km', 'tip', 'compounds', 'bodyPart', 'temperature', 'pack'] as const),
]

const note = anyOf([
  'notes?|noted|written|wrote|write|jot\\w*|scribb\\w*|comments?',
  'notiz\\w*|notier\\w*|(auf|hin|rein|dazu)ge?schrieb\\w*|vermerk\\w*|kommentar\\w*',
  'notat\\w*|(za)?notowa\\w*|(na)?pisal[ea]m|zapisk\\w*|uwag\\w*|komentarz\\w*',
  'notas?|apunt\\w*|anot\\w*|escrib\\w*|escrito|comentario\\w*',
])
export const namesNote = (text: string) => note.test(plain(text))

/** What is noted of rides, tracks and corners is asked in the same words. */
const notedElsewhere: Topic[] = [
  ...(['corner', 'track', 'session', 'day', 'event', 'lap', 'tire', 'tires', 'train'] as const),
]
/** "Which preload did I note?" asks for the value, "did I note why the preload is so high?" doesn't. */
const values: Topic[] = [
  ...(['compression', 'rebound', 'spring', 'preload', 'sprocket', 'gearing'] as const),
  ...(['rideHeight', 'oilHeight', 'geometry', 'chainSlack', 'fuel', 'sag', 'pressure'] as const),
]

/** "Did I put a note on this one?" */
const asksNoteOnSheet = ({ said, corners, places }: Scope, text: string) =>
  namesNote(text) &&
  !corners.length &&
  !places.length &&
  !notedElsewhere.some((topic) => said.has(topic))

/** "Did I ever ride a good time with it?", but not "is this a good time to change it?" or a Spanish "buen tiempo", the weather */
export const goodTime = anyOf([
  '(?:good|decent|quick|fast|great|proper|respectable|tidy|competitive) (?:lap ?)?(?:times?|laps?)(?! (?:to|for|of)\\b)',
  '(?:gute?|schnelle|flotte|anstandige|ordentliche)n? (?:(?:runden)?zeit(?:en)?|runden?)(?! (?:um|zum|fur)\\b)',
  '(?:dobr|szybk|porzadn|przyzwoit|sensown|niezl|fajn)\\w+ (?:czas\\w*|okrazeni\\w*|kolk\\w*)(?! (?:na|zeby|by)\\b)',
  '(?:tiempos?|cronos?) (?:decentes?|buenos?|rapidos?|dignos?)|buen(?:os)? (?:tiempos|cronos?)|buenas? vueltas?|(?:hecho|hice|marcado|marque|sacado|saque) (?:\\w+ ){0,2}buen tiempo',
  // "did this ever bring a time?"
  '(?:bring|brought|given?|gave) (?:me )?(?:an?y? )?(?:lap ?)?times?|(?:zeit(?:en)?|rundenzeit) (?:gebracht|geliefert|hergegeben)|(?:dal[oy]?|przynios\\w+) (?:mi )?(?:\\w+ )?czas\\w*|(?:dio|dado|trajo|traido) (?:\\w+ ){0,2}(?:tiempo|crono)',
])

export function factOfSetup(scope: Scope, text: string): Special | undefined {
  const { said, nuances } = scope
  const isOfSheet = namesOnly(said, ofSheet) && !partKindsOf({ said, nuances }).length
  const isChange = said.has('change') || said.has('touched') || said.has('last')
  const isMade = made.test(text) && (!said.has('bike') || setUp.test(text))
  if (isOfSheet && !isChange && ((nuances.has('whoDoes') && isMade) || whoseIsIt.test(text)))
    return special('setup_maker', makerOfSetup)
  const isOfPace = nuances.has('quicker') || nuances.has('slower')
  if (isOfSheet && !isOfPace && forWhichBike.test(text)) return special('setup_bike', bikeOfSetup)
  // "when should I use this setup?" asks for its weather
  const isOfUse = nuances.has('mustI') || said.has('use')
  const isWhen = fromWhen.test(text) || (said.has('when') && !isOfUse && made.test(text))
  if (isOfSheet && !isChange && !said.has('first') && isWhen)
    return special('setup_dates', datesOfSetup)
  if (asksNoteOnSheet(scope, text)) {
    // no setup holds the pressures, its rides do
    if (said.has('pressure') && !said.has('why')) return special('pressure', pressures)
    const isOfValue = !said.has('why') && values.some((topic) => said.has(topic))
    return isOfValue
      ? special('setup_noted_value', settingsOfSheet(text))
      : special('setup_notes', notesOnSetup)
  }
  return asksWhatCameOfIt(text) ? special('ridden_result', whatCameOfIt) : undefined
}
