/** Leaves what somebody watched out of a message that tells of no danger. */

import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import { spellDialect } from '../questions/dialects'
import { clausesOf, isAsked, startsAsking } from '../questions/parsedQuestion'
import { partsOf, read, type Topic } from '../questions/topics'
import { questionsIn } from './danger'

const watching = anyOf([
  'watch(ed|ing)|streamed|binged',
  '(an|o|a)?ge?(schaut|schaugt|guckt)|gluegt',
  '(o|po)?(glada|bejrza)l(em|am|ismy|ysmy)',
  '(vi|vimos|viendo|mire|miramos|mirando) (\\w+ ){0,3}(pelicula|peli|serie|documental)',
])
/** A video of the rider's own is about his riding. */
const film = anyOf([
  '(video|clip)s? (about|on|with) (?!my|me|us|our)',
  '(video|clip)s? (uber|zu|mit) (?!mein|mir|uns)',
  '(video|wideo|film|klip) (o|z) (?!moj|mna|nami)',
  '(video|clip)s? (sobre|de) (?!mi|mis|nuestr)',
  'film|movie|flick|series|documentary|episode',
  'kinofilm|streifen|serie|doku|folge',
  'filmik|serial|odcinek|dokument',
  'pelicula|peli|documental|capitulo',
])

/** "The guy whose bike blows up", but not "where was I fastest?" */
const relative = /\b(where|when|who|wo|wie|als|gdzie|jak|kiedy|donde|como|cuando)\b/g

const ofRides: Topic[] = ['rode', 'ride', 'lap', 'session', 'event', 'raceRun']

const tellsOfRides = (clause: string) =>
  read(clause).some(({ topics }) => topics.some((topic) => ofRides.includes(topic)))

const namesThing = (clause: string) =>
  read(clause).some(({ topics }) => partsOf(topics).includes('thing'))

const asks = (clause: string) => {
  const isBeside = clause.replace(relative, '')
  return (
    startsAsking(clause) || !!questionsIn(clause) || isAsked(isBeside, { words: read(isBeside) })
  )
}

/** "Watched Rush yesterday", but not "watched my tires yesterday" */
function tellsOfWatching(clause: string) {
  const said = plain(clause)
  return (
    watching.test(said) &&
    !startsAsking(clause) &&
    !questionsIn(said.replace(relative, '')) &&
    (film.test(said) || !namesThing(said.replace(relative, '')))
  )
}

/**
 * "Watched Rush yesterday, Lauda's crash is brutal. How many laps have I done?" asks only for the laps: neither the day
 * nor the crash is the rider's. Nothing is left of a message that only tells of a film.
 */
export function withoutWatched(text: string) {
  const [first = '', ...more] = clausesOf(text)
  if (!tellsOfWatching(first)) return text
  const end = more.findIndex((clause) => asks(spellDialect(clause)) || tellsOfRides(clause))
  const rest = end < 0 ? undefined : more[end]!
  if (rest === undefined) return text.includes('?') ? text : ''
  const from = text.indexOf(rest, text.indexOf(first) + first.length)
  return from < 0 ? text : text.slice(from).trim()
}
