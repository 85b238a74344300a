/** What the rider wanted to practise next: his own notes tell, else the coach suggests something. */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import type { Formatter } from '../formatter'
import type { Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import { focusNext } from './eventLearnings'
import { aimThen, tellsAim } from './aimsThen'
import type { FigureAnswering } from './figureAnswers'
import { sentencesOf } from './infoText'
import { trackName } from './recordNames'
import { seasonGoals } from './seasonGoals'

/**
 * Answers what the rider meant to practise next, and what to aim for in a season. ownAim hands a
 * question about a named period to aimThen; otherwise it quotes an aim from the rider's notes and
 * adds a suggestion, or gives the suggestion alone. seasonAim joins the goals from seasonGoals
 * with the same kind of suggestion. Both get it from adviceAhead, which needs an event to look at
 * and gives undefined without one, so each answer must also read well without a suggestion.
 */
const texts = {
  noted: {
    en: 'You noted for next time: “{note}” ({where}, {day})',
    pl: 'Na następny raz masz zanotowane: „{note}” ({where}, {day})',
    de: 'Fürs nächste Mal hast du notiert: „{note}“ ({where}, {day})',
    es: 'Para la próxima vez anotaste: «{note}» ({where}, {day})',
  },
  none: {
    en: 'You have noted no aim of your own for the next ride.',
    pl: 'Nie masz zanotowanego własnego celu na następną jazdę.',
    de: 'Du hast dir für die nächste Fahrt kein eigenes Ziel notiert.',
    es: 'No tienes anotado ningún objetivo tuyo para la próxima salida.',
  },
  suggested: {
    en: 'My suggestion: {advice}',
    pl: 'Moja propozycja: {advice}',
    de: 'Mein Vorschlag: {advice}',
    es: 'Mi propuesta: {advice}',
  },
} satisfies Record<string, Texts>

/**
 * Spelt without accents, as are the patterns below: "uben" stands for "üben".
 */
const practising = anyOf([
  'practi[cs](e|ing)|work(ing)? on|focus(ing)?( on)?|train|improv(e|ing)',
  'uben|ube|arbeiten|trainieren|verbessern|vorneh?m+en|vorgeno?m+en',
  '(po)?cwicz\\w*|(po)?pracowac|(po)?trenowac|poprawi(c|ac)',
  'practi(car|que)|trabajar|entrenar|mejorar',
])
const nextTime = anyOf([
  'next',
  '(als )?nachste[nrsm]?',
  'nastepn\\w+|kolejn\\w+',
  'proxim[oa]|siguiente|luego',
])
const noted = anyOf([
  '(write|wrote|written|jot\\w*) (\\w+ )?down|(this|over the|for the|during) winter',
  '(auf|hin)ge?schrieb\\w*|notiert|(diesen|fur den|furn|ubern|uber den|im) winter',
  '(za|na)pisal[ae]m|(za)?notowal[ae]m|(na|w|przez|tej|te) zim[eay]',
  'apunte|anote|escribi|apuntado|anotado|(este|para el|en) invierno',
])
const wanted = anyOf([
  '(?<!am )i (\\w+ )?(want|wanted|wanna|meant|mean|plan|planned|intend|intended)|(was|am) i (\\w+ )?(going|meaning|planning|supposed|meant) to|i set myself|i had to',
  'ich (mir )?(\\w+ )?(vornehmen|vorgeno?m+en)|(will|wollte?|hatte?|habe?) (ich|i)|vor(neh|ge?no)m+en|vorgehabt|musste ich',
  '(chcial|planowal|zamierzal|mial|postanowil)[ea]m|chce|zamierzam|planuje',
  'queria|quiero|(me )?(propuse|propongo|planteado|plantee)|pensaba|tenia (pensado|previsto|que|q)',
])

/** "What did I want to practise next?", but not "what should I practise next?" */
export const asksOwnAim = (text: string) =>
  practising.test(text) && (nextTime.test(text) || noted.test(text)) && wanted.test(text)

/** "What did I want to improve this winter, did I write it down?" */
export const asksNotedAim = (text: string) => asksOwnAim(text) && noted.test(text)

const season = anyOf(['season|year', 'saison|jahr', 'sezon|rok', 'temporada|ano'])
const toAimFor = anyOf([
  '(should|could|shall|can|do) i (\\w+ ){0,3}((aim|go|shoot) for|set myself)|(goals?|targets?) (should|could|shall) i',
  '(soll\\w*|konnte?|kann) (ich|i) (\\w+ ){0,7}vorneh?m+en|ziele? (soll\\w*|konnte?|kann) (ich|i)',
  '(co|jaki cel|jakie cele) (\\w+ ){0,4}(postawic|zalozyc|wyznaczyc|obrac|postanowic)',
  'que (objetivos? )?me (propongo|marco|pongo|planteo)|que (\\w+ ){0,4}(marcarme|ponerme|proponerme|plantearme)',
])

/** "What should I aim for next season?" */
export const asksSeasonAim = (text: string) => season.test(text) && toAimFor.test(text)

/** The latest aim in the notes on rides and events. */
const latestAim = (records: RiderRecords) =>
  records
    .notes()
    .flatMap(({ text, ...note }) =>
      sentencesOf(text)
        .filter(tellsAim)
        .map((sentence) => ({ ...note, sentence })),
    )
    .at(0)

/** What the notes on the rides suggest for the next one. */
async function adviceAhead(records: RiderRecords, formatter: Formatter, scope: Scope) {
  // The event that the talk is about goes before the next one in the calendar. With neither, id is
  // undefined and there is no advice.
  const id = scope.related.event ?? records.comingEvents()[0]?.id
  // Compared with undefined rather than tested for truth, so that an id of 0 would still count.
  return id === undefined
    ? undefined
    : focusNext(records, formatter, { id, corners: [], text: '', scope })
}

/** The goals for a season, and what to work on first. */
export const seasonAim: FigureAnswering = async (records, formatter, scope) => {
  const goals = await seasonGoals(records, formatter, scope)
  // The coming period is taken out for the advice only; seasonGoals above still gets the whole
  // scope. The advice is about the next ride, not the season that was asked about.
  const advice = await adviceAhead(records, formatter, { ...scope, coming: undefined })
  const suggestion = advice && formatter.say(texts.suggested, { advice: advice.head })
  // The goals lead the head and the suggestion follows, but among the facts the advice comes
  // first, with two at most, so that it does not crowd out the goals.
  return {
    head: [goals.head, suggestion].filter(Boolean).join(' '),
    facts: [...(advice?.facts?.slice(0, 2) ?? []), ...(goals.facts ?? [])],
  }
}

export const ownAim: FigureAnswering = async (records, formatter, scope) => {
  // Any period in the question, past or coming, is left to aimThen before the notes are read here.
  // What follows is for questions that name none.
  if (scope.past ?? scope.coming) return aimThen(records, formatter, scope)
  const { say, day } = formatter
  // latestAim takes the first sentence that tellsAim accepts, so this is the latest aim only as
  // long as records.notes() gives the newest notes first.
  const aim = latestAim(records)
  const advice = await adviceAhead(records, formatter, scope)
  const suggestion = advice && say(texts.suggested, { advice: advice.head })
  // Without a noted aim, the suggestion moves up into the head and brings up to two of its facts
  // along. With one, it is a single fact below the quoted note. If there is no advice either, the
  // filter leaves just the sentence that nothing is noted.
  if (!aim)
    return {
      head: [say(texts.none), suggestion].filter(Boolean).join(' '),
      facts: advice?.facts?.slice(0, 2),
    }
  const where = trackName(records, aim.trackId)
  // The first ten characters of the time are its date, year to day, which is the form that day
  // takes elsewhere for whole days.
  return {
    head: say(texts.noted, { note: aim.sentence, where, day: day(aim.at.slice(0, 10)) }),
    facts: [suggestion],
  }
}
