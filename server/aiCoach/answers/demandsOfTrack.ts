/** How hard a track is on the rider's body, as far as his own records tell: his pulse there, and how often he brakes. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import { cornerLabel } from './answerParts'
import { recordedCorners } from './cornerSpeeds'
import type { FigureAnswering } from './figureAnswers'
import { heartRate } from './recordingAnswers'
import { recordingTexts } from './recordingTexts'

/**
 * Judges how hard a track is on the body from the rider's recorded pulse and braking there.
 * asksDemandsOfTrack recognizes the question, and demandsOfTrack joins the head of the heart rate
 * answer with a sentence made from the recorded corners. If both are missing, one sentence says so
 * instead. The advice for arms and back is given in each case, while the hint on recording depends
 * on the braking.
 */
const texts = {
  braking: {
    en: '{track}: you brake for {count} corners a lap, longest for {corner} ({metres} m).',
    pl: '{track}: zakręty z hamowaniem na okrążeniu: {count}, najdłuższe przed {corner} ({metres} m).',
    de: '{track}: Du bremst pro Runde für {count} Kurven, am längsten für {corner} ({metres} m).',
    es: '{track}: frenas para {count} curvas por vuelta, la frenada más larga es la de {corner} ({metres} m).',
  },
  noBraking: {
    en: '{track}: no braking is recorded.',
    pl: '{track}: hamowanie nie jest nagrane.',
    de: '{track}: Es ist kein Bremsen aufgezeichnet.',
    es: '{track}: no hay ninguna frenada grabada.',
  },
  neither: {
    en: '{track}: your records don’t tell. Neither heart rate nor braking is recorded there.',
    pl: '{track}: tego nie ma w zapisach. Nie nagrano tam ani tętna, ani hamowania.',
    de: '{track}: Das sagen deine Aufzeichnungen nicht. Dort sind weder Puls noch Bremsen aufgezeichnet.',
    es: '{track}: tus registros no lo dicen. Allí no hay grabados ni pulso ni frenadas.',
  },
  arms: {
    en: 'Heavy braking tires arms and back: press your knees against the tank, and hold on with them',
    pl: 'Mocne hamowanie męczy ręce i plecy: ściskaj bak kolanami i nimi się trzymaj',
    de: 'Hartes Bremsen ermüdet Arme und Rücken: Press die Knie an den Tank und halt dich mit ihnen fest',
    es: 'Frenar fuerte cansa brazos y espalda: aprieta el depósito con las rodillas y sujétate con ellas',
  },
} satisfies Record<string, Texts>

/**
 * One pattern for each language, put behind the adjectives in demanding: "hard" and "on the arms"
 * match together. An alternative added here has to stay inside brackets, or it would split the
 * pattern around it.
 */
const body = {
  en: '(on|for) (the |my |your )?(body|arms?|legs|back|wrists?|shoulders?|neck|rider)',
  de: 'fur (den |die |meinen? |meine )?(korper|arme|beine|rucken|handgelenke|schultern|nacken|fahrer)',
  pl: 'dla (ciala|rak|nog|plecow|nadgarstkow|barkow|karku|organizmu)',
  es: 'para (el |los |las |la )?(cuerpo|brazos|piernas|espalda|munecas|hombros|cuello|fisico)',
}
/**
 * "easy" and its counterparts belong here too, since "is it easy on the arms" asks for the same
 * figures. An adjective alone isn't enough: it needs a part of the body, a word like "physically",
 * or in some languages the word for the track.
 */
const demanding = anyOf([
  `(hard|tough|rough|easy|demanding|tiring|brutal|heavy) ${body.en}|physical(ly)? (\\w+ )?(demanding|hard|tough|tiring|exhausting|track|circuit)`,
  `(hart|anstrengend|schwer|kraftezehrend|fordernd|leicht) ${body.de}|korperlich (\\w+ )?(hart|anstrengend|schwer|fordernd)\\w*|(anstrengende?|kraftezehrende) strecke`,
  `(ciezk|mecz|trudn|wymagaj|lekk)\\w* ${body.pl}|fizycznie (\\w+ )?(ciezk|mecz|trudn|wymagaj)\\w*|(ciezk|mecz|trudn|wymagaj)\\w* fizycznie|(meczac|wyczerpujac)\\w* tor|tor (\\w+ )?(meczac|wyczerpujac)\\w*`,
  `(dur[oa]|exigente|cansad[oa]|facil) ${body.es}|fisicamente (\\w+ )?(dur[oa]|exigente|cansad[oa]|agotador)|(dur[oa]|exigente|cansad[oa]) fisicamente|(circuito|pista) (\\w+ ){0,2}(fisic[oa]|agotador|agotadora|cansad[oa])`,
])
/** "Which exercises, as it is so hard on the arms?" asks for those. */
const exercising = anyOf([
  'exercis\\w*|train\\w*|prepare',
  '\\w*ubung(en)?|train\\w*|vorbereit\\w*',
  'cwicz\\w*|tren\\w*|przygotowa\\w*',
  'ejercicios?|entren\\w*|prepar\\w*',
])

/** "Is it a track that is hard on the body?" */
export const asksDemandsOfTrack = (text: string) =>
  demanding.test(plain(text)) && !exercising.test(plain(text))

export const demandsOfTrack: FigureAnswering = async (records, formatter, scope) => {
  const { say } = formatter
  // Without a place in the scope the name is empty, and the texts would start with a bare colon.
  const track = scope.place?.name ?? ''
  const pulse = await heartRate(records, formatter, scope)
  const { facts } = await recordedCorners(records, formatter, scope)
  // Corners without a recorded braking distance, or with one of 0, are dropped, so longest is
  // undefined if no braking is known.
  const braked = facts.flatMap(({ cornerNum, brakeStartDistToApexM: metres }) =>
    metres ? { cornerNum, metres } : [],
  )
  const [longest] = braked.toSorted((one, other) => other.metres - one.metres)
  // A corner can occur several times in the facts, so its number is counted once: entries for
  // corners 1, 1 and 4 give a count of 2. The longest distance still comes from a single entry.
  const braking = longest
    ? say(texts.braking, {
        track,
        count: new Set(braked.map(({ cornerNum }) => cornerNum)).size,
        corner: cornerLabel(longest.cornerNum, formatter),
        metres: Math.round(longest.metres),
      })
    : say(texts.noBraking, { track })
  // Braking alone or pulse alone is enough for the joined head, in which the missing one is named
  // as missing. The hint on recording appears whenever braking is missing, even if there is a
  // pulse.
  return {
    // without any pulse, it tells how to record one
    head: longest || !pulse.next ? `${pulse.head} ${braking}` : say(texts.neither, { track }),
    facts: [say(texts.arms)],
    next: longest ? undefined : say(recordingTexts.record),
  }
}
