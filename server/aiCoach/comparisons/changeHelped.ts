/** "What did I change between the two sessions?", "did it help?": what came of the change, or that there was none. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { changedBetween, sessionsCompared, thingsChanged } from '../answers/changedBetween'
import { comparisonTexts } from '../answers/comparisonTexts'
import { whenRidden } from '../answers/partOfDay'
import { isTimed } from '../answers/sessionFigures'
import { capitalized } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { askedBefore } from '../questions/toldBefore'
import type { Comparison } from './comparisonAsked'

/**
 * Both endings speak only of records: with nothing recorded the change is ruled out, with
 * something recorded the cause is left open.
 */
const texts = {
  unchanged: {
    en: 'No change is recorded, so it can’t have been that.',
    pl: 'Żadnej zmiany nie zapisano, więc to nie to.',
    de: 'Es ist keine Änderung eingetragen, daran kann es also nicht liegen.',
    es: 'No hay ningún cambio anotado, así que no puede ser por eso.',
  },
  changed: {
    en: 'Whether it came from the change, no record tells.',
    pl: 'Czy to przez tę zmianę, tego zapisy nie mówią.',
    de: 'Ob es an der Änderung lag, sagt keine Aufzeichnung.',
    es: 'Si fue por el cambio, ningún registro lo dice.',
  },
} satisfies Record<string, Texts>

/**
 * Short follow-ups such as "did it help?". The patterns have no accents or umlauts because they
 * are tested on text that has been through plain. They are tied to the start of the message, so
 * that a longer question with "better" somewhere inside is not taken for one.
 */
const helped = anyOf([
  '^(and |so )?(did|has|have) (it|that|this|they|those|the change) (\\w+ )?(help(ed)?|work(ed)?|pa(y|id) off|ma(k|d)e (a|any) difference|do (any(thing| good)|much))',
  '^(and |so )?was (it|that|i) (any )?(better|quicker|faster)( (for it|after that|then|afterwards))?$',
  '^(und |also )?(hats?|hat (es|das|des|dat)) (\\w+ ){0,2}(geholfen|gebracht|genutzt|gholfa|gholfn|bracht)',
  '^(und )?(war|wars|lief) (es |das |ich )?(dann |danach )?(besser|schneller)( (danach|dann))?$',
  '^(i |a )?(czy )?(to )?(cos )?(pomogl[oa]|dal[oa])( (to|cos|cokolwiek))*$|^(i |a )?(czy )?(potem )?(bylo )?(lepiej|szybciej)( (potem|po tym))?$',
  '^(y )?(me |eso |esto )*(ayudo|sirvio|funciono|valio la pena)( (de )?(algo|eso))?$|^(y )?(fue|fui) (mejor|mas rapid[oa])( (despues|luego))?$',
])

/**
 * Asks whether anything was changed at all. Closed at both ends, so "did i change anything on the
 * forks" does not match here.
 */
const anyChange = anyOf([
  '^(and |so )?(did|have|had) i (\\w+ )?changed? (anything|something|much)( (before|for) (it|that))?$',
  '^(und )?(hab|habe|hatte) ich (\\w+ )?(was|etwas|irgendwas|irgendetwas) (ge|ver)andert$',
  '^(i |a )?(czy )?(cos|cokolwiek) zmienil[ae]m$|^(i |a )?(czy )?zmienil[ae]m (cos|cokolwiek)$',
  '^(y )?(cambie|he cambiado|habia cambiado) algo$',
])
/** "What did I change since the session before?" */
const sinceOneBefore = anyOf([
  '^(and |so )?what (did|have) i (\\w+ )?changed? (\\w+ ){0,4}(since|from|compared to|against) (the |my )?(session before|(last|previous) (session|one|run|stint))$',
  '^(und )?was (hab|habe|hatte) ich (\\w+ ){0,4}(seit|gegenuber|zu) (der )?(session davor|(letzten|vorigen|vorherigen) (session|fahrt))( (ge|ver)andert)?$',
  '^(a |i )?co zmienil[ae]m (\\w+ ){0,4}(od|wzgledem|wobec) (poprzedniej|ostatniej) (sesji|jazdy)$',
  '^(y )?que (cambie|he cambiado) (\\w+ ){0,4}(desde|respecto a|frente a) la (tanda|sesion) (anterior|de antes)$',
])
const nextOne = anyOf([
  '(next|following) (one|session|run|stint)|(session|one|run) after',
  'nachste\\w* (session|fahrt|turn)|session danach',
  '(nastepn|kolejn)\\w+ (sesj|przejazd|wyjazd)\\w*',
  '(tanda|sesion) (siguiente|despues)|siguiente (tanda|sesion)',
])

/** "Was the next session quicker?", "did I change anything?" is about what lies between the two. */
const changeMeant = (text: string, before: string[]) =>
  anyChange.test(plain(text)) && nextOne.test(plain(before.at(-1) ?? '')) ? `${text} after` : text

export const changeAsked: Comparison = {
  // Here the text is already plain; changeMeant and answerTo work on the raw question and
  // therefore call plain themselves.
  isMeant: (text) => anyChange.test(text) || sinceOneBefore.test(text),
  // Outside the category of a session there is no answer, and comparisonAsked goes on to the next
  // candidate.
  answerTo: ({ records, formatter, category, question, scope, before }) =>
    category === 'session'
      ? () => {
          // A question about the session before is handed on without its words; any other keeps
          // them, as changedBetween is given the wording to work with.
          const text = sinceOneBefore.test(plain(question.text)) ? '' : question.text
          return changedBetween(changeMeant(text, before))(records, formatter, scope)
        }
      : undefined,
}

export const changeHelped: Comparison = {
  // "Did it help?" means nothing alone, so the message before has to be about a change. answerTo
  // checks that and works out the whole reply before it returns the function, because only
  // undefined lets another comparison have its turn.
  isMeant: (text) => helped.test(text),
  isFollowUp: true,
  answerTo(talk) {
    const { records, formatter, category, question, before } = talk
    // The assertion counts on isFollowUp: comparisonAsked passes over this comparison when nothing
    // was said earlier.
    const last = before.at(-1)!
    // The message before counts if its own words ask for a change, or if it was understood as
    // "changed_between" in some other wording.
    const isOfChange =
      category === 'session' &&
      (anyChange.test(plain(last)) || askedBefore(talk, before)?.label === 'changed_between')
    // The earlier question is read again in its own place, with only the messages that came before
    // it, so that its " after" is worked out from the right neighbour.
    const asked = changeMeant(last, before.slice(0, -1))
    const pair = isOfChange ? sessionsCompared(records, question.id, asked) : undefined
    if (!pair?.own || !pair.before) return undefined
    const { own: now, before: then } = pair
    // Best laps can be set against each other only if both sessions have one and were ridden at
    // the same track.
    if (!isTimed(now) || !isTimed(then) || now.trackId !== then.trackId) return undefined
    const { say, lap, seconds } = formatter
    // Positive means slower now: 109,000 ms now against 111,000 ms then gives -2,000, which is
    // told as quicker.
    const gapMs = now.bestLapTime - then.bestLapTime
    const pace = say(gapMs > 0 ? comparisonTexts.slower : comparisonTexts.quicker, {
      answer: '',
      gap: seconds(gapMs),
      lap: lap(now.bestLapTime),
      now: whenRidden(records, now, formatter),
      past: lap(then.bestLapTime),
      other: whenRidden(records, then, formatter),
    })
    // Decides only the second sentence. The gap in time is told either way, and a recorded change
    // is never named as its cause.
    const isChanged = thingsChanged(records, { own: now, before: then }, formatter).length > 0
    const reason = say(isChanged ? texts.changed : texts.unchanged)
    return () => ({ head: `${capitalized(pace)} ${reason}` })
  },
}
