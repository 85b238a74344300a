/** "Why was I so uneven in that session?", "which lap was the best, and why were the others slower?" */

import { whyOthersSlower, whyUneven } from '../answers/unevenLaps'
import { anyOf } from '../questions/askingHow'
import { beside } from '../questions/topics'
import type { Comparison } from './comparisonAsked'

/**
 * Used by `unevenLaps`, whose words for uneven riding may stand anywhere in the message; `others`
 * brings its own question words, because there the order counts.
 */
const why = anyOf([
  'why|how come|what made|reason',
  'warum|wieso|weshalb|woran|grund',
  'czemu|dlaczego|skad|powod\\w*',
  'por que|porque|x ?q|pq|razon|motivo',
])
/**
 * The lone "t" before "consistent" is what a split "wasn't" leaves: "wasn t very consistent"
 * matches too.
 */
const uneven = anyOf([
  'uneven|inconsistent|erratic|up and down|all over the (place|shop|show)|(not|t) (\\w+ ){0,2}(consistent|even|steady)|var(y|ied|ying)|scatter\\w*|jump\\w* (about|around)',
  '(un|in)(gleichmassig|regelmassig|konstant)\\w*|schwank\\w*|(nicht|ned|net|wenig) (\\w+ )?(gleichmassig|konstant)|(rauf|auf) und (runter|ab)',
  'nie ?(rown|regularn|stabiln|konsekwentn)\\w*|rozrzut\\w*|skak\\w+|skacz\\w+|(nie|malo) (\\w+ )?rowno',
  'irregular\\w*|inconstantes?|inconsistentes?|desigual\\w*|(no|poco|nada) (\\w+ )?(constantes?|regular(es)?)|altibajos|varia(n|ron|ban)',
])
const others = anyOf([
  'why (\\w+ )?(was|were|is|are) (\\w+ )?(the |my )?(others?|rest|remaining)',
  '(warum|wieso|weshalb) (war|waren|ist|sind) (\\w+ )?(der |die |meine )?(ander\\w*|rest|restlich\\w*|ubrig\\w*)',
  '(czemu|dlaczego) (\\w+ )?(reszta|pozostale|inne)',
  '(por que|porque|x ?q|pq) (\\w+ ){0,4}(demas|otras|resto)',
])
const slower = anyOf([
  'slow\\w*|worse|off',
  'langsam\\w*|schlechter\\w*',
  'wolni\\w+|woln\\w+|gorsz\\w+|slabsz\\w+',
  'lent[oa]s?|peor(es)?',
])
/** Other sessions or riders, and tires that wear unevenly, have answers of their own. */
const ofOthers = beside('tire tires front rear setup pressure corner sector suspension oil')
/**
 * Turns away "why were the other sessions slower?", which compares whole sessions or riders and
 * not the laps of one.
 */
const notOfLaps = anyOf([
  'sessions?|riders?|lads|guys|days?',
  'sessions|turns|fahrer|jungs|tage',
  'sesj[ei]|zawodni\\w+|dni',
  'tandas|sesiones|pilotos|dias',
])

export const unevenLaps: Comparison = {
  isMeant: (text) => why.test(text) && uneven.test(text),
  // Needs a page with laps of its own, a session or an event, and a question without any topic of
  // `ofOthers`. `whyUneven` runs later, when the answer is wanted.
  answerTo: ({ records, formatter, category, scope }) =>
    (category === 'session' || category === 'event') &&
    !ofOthers.some((topic) => scope.said.has(topic))
      ? () => whyUneven(records, formatter, scope)
      : undefined,
}

export const otherLapsSlower: Comparison = {
  tellsSeveral: true,
  isMeant: (text) => others.test(text) && slower.test(text) && !notOfLaps.test(text),
  // The same conditions as for `unevenLaps`; a change to one probably belongs in the other as
  // well.
  answerTo: ({ records, formatter, category, scope }) =>
    (category === 'session' || category === 'event') &&
    !ofOthers.some((topic) => scope.said.has(topic))
      ? () => whyOthersSlower(records, formatter, scope)
      : undefined,
}
