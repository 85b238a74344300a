/** "When do I have to leave home?": no record holds the way to a track, so the rider counts back from the briefing. */

import type { Texts } from '../../lib/language'
import { asSentence } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { nuancesIn } from '../questions/topics'
import { calendarTexts } from './calendarTexts'
import { ofEvent } from './eventAsked'
import type { FigureAnswering } from './figureAnswers'
import { hasClock, organizerToAsk, sentencesOf } from './infoText'
import { eventText } from './recordNames'

/**
 * Recognizes a question about setting off and answers it with what the notes of the event say.
 * Sentences with a clock time are split into those about the briefing, which lead the answer, and
 * the rest, which become facts. Without a briefing time the organizer is suggested as the next
 * step. The advice to count back closes the head in either case.
 */
const texts = {
  nothing: {
    en: '{event}: neither a start time nor your way there is recorded.',
    pl: '{event}: nie zapisano ani godziny startu, ani Twojej drogi na tor.',
    de: '{event}: Weder eine Startzeit noch dein Weg dorthin ist eingetragen.',
    es: '{event}: no están anotados ni la hora de inicio ni tu camino hasta allí.',
  },
  noWay: {
    en: 'Your way there is not recorded.',
    pl: 'Twoja droga na tor nie jest zapisana.',
    de: 'Dein Weg dorthin ist nicht eingetragen.',
    es: 'Tu camino hasta allí no está anotado.',
  },
  countBack: {
    en: 'Count back: be in the paddock 1 to 1.5 hours before the briefing, and add the drive and your breaks.',
    pl: 'Policz wstecz: w paddocku bądź 1–1,5 godziny przed odprawą i dolicz jazdę oraz postoje.',
    de: 'Rechne zurück: Sei 1 bis 1,5 Stunden vor der Fahrerbesprechung im Fahrerlager, dazu kommen die Fahrt und deine Pausen.',
    es: 'Cuenta hacia atrás: llega al paddock entre 1 y 1,5 horas antes del briefing y suma el viaje y tus paradas.',
  },
} satisfies Record<string, Texts>

/**
 * These words are pieces of a pattern, not patterns: leavingHome joins one of each kind per
 * language. They have no accents, so the text must come without them too.
 */
const when = {
  en: '(?:when|what time|how early|how soon|latest)',
  de: '(?:wann|wie ?viel uhr|wie (?:fruh|zeitig|bald)|spatestens)',
  pl: '(?:kiedy|o ktorej|jak wczesnie|najpozniej)',
  es: '(?:cuando|que hora|q hora|mas tardar)',
}
/**
 * The German entry has alternatives outside its group, so whoever embeds it must put a group
 * around it, as leavingHome does.
 */
const leaving = {
  en: '(?:leave|leaving|set(?:ting)? off|head(?:ing)? (?:off|out)|depart|hit the road|get on the road|get going|driv(?:e|ing)(?: off)?)',
  de: '(?:los|weg|ab|auf)?(?:fahren|fahrn|fahre?|brechen|kommen|muss|gehen)|los|weg|aufbrechen',
  pl: '(?:wyjechac|wyjezdzac|wyjezdzam|wyjade|wyruszyc|wyruszam|ruszyc|ruszac|ruszam|wyjsc|jechac)',
  es: '(?:salir|salgo|salimos|saldre|arrancar|arranco|irme|partir|marcharme)',
}
const home = {
  en: '(?:(?:from )?home|(?:from )?(?:my|the) house)',
  de: '(?:daheim|dahoam|zuhause|zu hause|von heim)',
  pl: '(?:z domu|od siebie)',
  es: '(?:de (?:mi )?casa)',
}
const inTime = {
  en: '(?:(?:there|arrive|make it|be|get there) (?:\\w+ )?(?:on|in) time)',
  de: '(?:punktlich|rechtzeitig|zeitig)',
  pl: '(?:zdazyc|zdaze|na czas|punktualnie)',
  es: '(?:llegar (?:bien )?(?:a tiempo|puntual|a la hora|con tiempo))',
}
/**
 * Built per language, so that an asking word of one language does not pair up with a verb of
 * another.
 */
const leavingHome = (['en', 'de', 'pl', 'es'] as const).map((language) => {
  const [asked, verb] = [when[language], leaving[language]]
  const aim = `(?:${home[language]}|${inTime[language]})`
  return `${asked}\\b.*\\b(?:(?:${verb})\\b.*\\b${aim}|${aim}\\b.*\\b(?:${verb}))`
})
const fromHome = anyOf(leavingHome)
/** "When will I be home again?" */
const homeAgain = anyOf([
  '(get|be|back|arrive|drive|go) (\\w+ )?home',
  '(wieder|zuruck) (\\w+ )?(daheim|zuhause|zu hause|dahoam)|nach hause',
  'do domu|w domu',
  '(a|en) casa',
])

/** "When do I have to leave home to be there on time?" */
export const asksWhenToLeave = (text: string) => fromHome.test(text) && !homeAgain.test(text)

const settingOff = anyOf([
  '(when|what time|how early) (should|must|do|shall|have) i (\\w+ ){0,4}(set off|hit the road|head off|leave)( for \\w+)?$|how early (\\w+ ){0,5}(get|wake) up$',
  'wann (muss|soll|sollte|mussen|sollen|sollten) (ich|i|wir|ma) (\\w+ ){0,4}((los|weg|ab)fahr(en|n)|aufbrechen|los|weg)$|(wann|wie fruh) (\\w+ ){0,4}aufstehen$',
  '(o ktorej|kiedy) (\\w+ ){0,3}(wyruszyc|wyruszam|ruszyc w droge)( do \\w+)?$|(o ktorej|jak wczesnie) (\\w+ ){0,4}wstac$',
  'que hora (\\w+ ){0,4}(salir|salgo) (para|hacia) (alla|alli|el circuito)$|que hora (\\w+ ){0,4}(levantarme|madrugar)$',
])

/** "When should I set off?", which at the track may also mean the next session. */
export const asksWhenToSetOff = (text: string) => asksWhenToLeave(text) || settingOff.test(text)

/**
 * Gives ofEvent two ways to answer: the first works with an event, the second needs nothing but
 * the formatter and so tells the general advice alone.
 */
export const whenToLeave: FigureAnswering = ofEvent(
  (records, formatter, event) => {
    const { say } = formatter
    // Sentences without a clock time are dropped here, as they can't help to count back.
    const clocks = sentencesOf(event.info).filter(hasClock)
    // A sentence lands in exactly one of the two lists. Of three clock times with one for the
    // briefing, that one goes to the head and two to the facts.
    const briefing = clocks.filter((sentence) => nuancesIn(sentence).has('briefing'))
    const others = clocks.filter((sentence) => !briefing.includes(sentence))
    const name = eventText(event, formatter)
    // The text for nothing already says that the way is missing, so noWay is added just beside a
    // briefing.
    const known = briefing.length
      ? [
          asSentence(say(calendarTexts.info, { event: name, info: briefing.join('; ') })),
          say(texts.noWay),
        ]
      : [say(texts.nothing, { event: name })]
    // An entry of facts is false if no other clock time is left, and next is undefined once a
    // briefing time is known.
    return {
      head: [...known, say(texts.countBack)].join(' '),
      facts: [others.length > 0 && say(calendarTexts.noted, { info: others.join('; ') })],
      next: briefing.length ? undefined : organizerToAsk(records, formatter, event),
      isOfAll: true,
    }
  },
  ({ say }) => ({ head: `${say(texts.noWay)} ${say(texts.countBack)}` }),
)
