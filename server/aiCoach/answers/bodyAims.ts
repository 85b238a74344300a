/** Losing weight and getting fitter: neither is measured, but exercises and steady laps tell something. */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import type { Answering } from './answerParts'
import { suitedFacts } from './suitedExercises'
import { trainingTexts } from './trainingTexts'
import { stayingFact } from './usualRiding'

/**
 * Answers two wishes about the body, to lose weight and to get fitter, for which there is no
 * measured value. A pair of patterns recognises the question, and a matching pair of functions
 * builds the answer. Each answer opens with a fixed sentence, and the rider's records only supply
 * the facts below it: suited exercises for the first, steadiness of laps and ticked exercises for
 * the second. The recognising and the answering are separate exports, so the caller has to pair
 * them correctly.
 */
const texts = {
  lose: {
    en: 'Half a kilo a week is plenty, with steady endurance training and smaller portions. Stop losing weight a week before you ride: on too little food you tire and react late.',
    pl: 'Pół kilo na tydzień wystarczy: spokojna wytrzymałość i mniejsze porcje. Na tydzień przed jazdą przestań chudnąć: kto za mało je, szybciej się męczy i później reaguje.',
    de: 'Ein halbes Kilo pro Woche ist genug, mit ruhigem Ausdauertraining und kleineren Portionen. Hör eine Woche vor dem Fahren damit auf: Wer zu wenig isst, ermüdet und reagiert zu spät.',
    es: 'Medio kilo por semana es suficiente, con resistencia suave y raciones más pequeñas. Deja de adelgazar una semana antes de rodar: si comes poco, te cansas y reaccionas tarde.',
  },
  fitness: {
    en: 'Your fitness is not measured. What tells of it is whether your laps hold to the end.',
    pl: 'Twojej kondycji nikt nie mierzy. Świadczy o niej to, czy tempo trzyma do końca.',
    de: 'Deine Fitness wird nicht gemessen. Ein Zeichen dafür ist, ob dein Tempo bis zum Ende hält.',
    es: 'Tu forma física no se mide. Lo que la muestra es si mantienes el ritmo hasta el final.',
  },
  ticked: {
    en: 'This week: {done} of {total} exercises done',
    pl: 'W tym tygodniu zrobione ćwiczenia: {done} z {total}',
    de: 'Diese Woche: {done} von {total} Übungen erledigt',
    es: 'Esta semana: {done} de {total} ejercicios hechos',
  },
} satisfies Record<string, Texts>

/**
 * The alternatives stand in the order English, German, Polish, Spanish and are written without
 * accents, so the text must come in the same plain form. A verb of losing has to stand near a word
 * for weight: "lose 5 kg" matches as "lose", one word in between, then "kg", while a weight word
 * alone does not. German splits its verb, so "nehme ich 5 kg ab" needs an alternative of its own,
 * and the `$` accepts "wie nehme ich ab" only where "ab" ends the text.
 */
const losing = anyOf([
  '(?:lose|losing|drop|shed) (?:\\w+ ){0,3}(?:weight|kilos?|kg|pounds|lbs|belly|fat)|slim down',
  'abnehmen|abzunehmen|nehm\\w* (?:\\w+ ){1,7}(?:kilos?|kg|gewicht) ab|wie nehme? (?:ich|i) (?:\\w+ )?ab$|(?:gewicht|kilos?|kg|bauch) (?:\\w+ )?(?:verlieren|loswerden|runter)',
  '(?:s|wy)chudn\\w*|odchudz\\w*|zrzucic (?:\\w+ ){0,2}(?:kilo\\w*|kg|wag\\w*|brzuch\\w*)',
  'adelgaz\\w*|(?:perder|bajar) (?:\\w+ ){0,2}(?:peso|kilos?|kg|barriga)',
])
const fitter = anyOf([
  '(?:am|have) i (?:\\w+ ){0,2}(?:fitter|stronger|in better shape)|is my fitness (?:improving|getting)',
  '(?:werde|bin) (?:ich|i) (?:\\w+ ){0,3}(?:fitter|starker)|wird meine (?:fitness|kondition)',
  '(?:jestem|robie sie|staje sie) (?:\\w+ ){0,2}(?:sprawniejsz\\w*|silniejsz\\w*|w lepszej formie)|(?:forma|kondycja) (?:\\w+ ){0,2}(?:rosnie|lepsza|sie poprawia)',
  '(?:estoy|me pongo|me estoy poniendo) (?:\\w+ )?(?:mas (?:fuerte|en forma)|en mejor forma)|mejora mi forma',
])

/** "How do I lose 5 kg?", but not "how heavy is the motorcycle?" */
export const asksToLoseWeight = (text: string) => losing.test(text)

/** "Am I getting fitter?" */
export const asksIfFitter = (text: string) => fitter.test(text)

export const losingWeight: Answering = (records, formatter) => {
  // Restricted to the 'cardio' kind because the head recommends steady endurance training; other
  // kinds of exercise would not fit that sentence.
  const suited = suitedFacts(records, formatter, ['cardio'])
  // Only the `text` of each suited exercise is shown. The advice in the head stands by itself, so
  // an empty list still leaves a complete answer.
  return { head: formatter.say(texts.lose), facts: suited.map(({ text }) => text) }
}

export const gettingFitter: Answering = (records, formatter) => {
  const { say, tag } = formatter
  // May be missing, and that decides two things below: whether the ticked exercises are reported
  // and whether a next step is offered.
  const current = records.training().current(tag)
  // The facts follow the head: it names laps that hold to the end as the sign of fitness, so the
  // fact about them comes first. With 3 of 5 exercises ticked, the second reads "This week: 3 of 5
  // exercises done". Without a current plan that place stays undefined and `next` asks for a plan
  // instead, so the two never appear together.
  return {
    head: say(texts.fitness),
    facts: [
      stayingFact(records, formatter),
      current
        ? say(texts.ticked, { done: current.completedCount, total: current.totalCount })
        : undefined,
    ],
    next: current ? undefined : say(trainingTexts.planFirst),
  }
}
