/*
 * Ties each question about a motorcycle to its wording in four languages, to the function that
 * answers it and to the combinations of topics that stand for it. The wordings are either written
 * out here or taken from `shown`. `ways` and `beside` turn compact strings into topics: commas
 * part the combinations in `means`, while `more` is one flat list of words, widened by shared
 * lists such as `places` or `partKindNames`. Several answers are wrapped in `orTimesDone`, and
 * some in `orWorkThen` within it, so the outer wrapper is what gets called. The table itself
 * computes nothing and reads no records.
 */
import { shown } from './questionTexts'
import { bikeCharacteristics, bikeSince } from '../answers/bikeSheet'
import { stockOrWear } from '../answers/fittedParts'
import { lastOilChange, oilChange, whatOil } from '../answers/oilAnswers'
import { lastWork } from '../answers/workDone'
import { orWorkThen } from '../answers/workThen'
import { partsAttention, preEventCheck } from '../answers/workDue'
import { orTimesDone, partLife, workSince } from '../answers/partLifeAnswers'
import { beside, coming, partKindNames, places, type Topic, ways } from './topics'
import type { QuestionsOf } from './question'

/**
 * Combinations decide between neighbours, so check the other entries before adding one. A kind of
 * part with "last" or "when" belongs to `last_work`, but the kind alone to `in_stock`. Sprockets
 * are left out of that second group and reach `in_stock` only together with "stock". A new name in
 * `partKindNames` thus brings eight combinations to `last_work` and, unless excluded likewise, 1 +
 * 7 = 8 to `in_stock`. "oil left", "oil km" and "oilChange km" stand under both oil change
 * questions, which share the answer `oilChange`. `part_life` has an empty `means`, so no
 * combination of topics leads to it.
 */
export const motorcycleQuestions: QuestionsOf<'motorcycle'> = {
  oil_change_due: {
    of: ['oil_due'],
    isFact: true,
    answer: oilChange,
    text: shown('motorcycle', 'oil_change_due'),
    means: ways('oilChange, oil, oil due, oil left, oil km, oilChange km'),
    more: beside('when next change due km left bike replace fit event far endure', coming),
  },
  oil_change_km: {
    of: ['oil_due'],
    isFact: true,
    answer: oilChange,
    text: {
      en: 'How many kilometres until the oil change?',
      pl: 'Ile kilometrów do wymiany oleju?',
      de: 'Wie viele Kilometer bis zum Ölwechsel?',
      es: '¿Cuántos kilómetros faltan para el cambio de aceite?',
    },
    means: ways(
      'km left, count left, oil km, oilChange km, oil left, oilChange left, oilChange next, oil next, oil endure',
    ),
    more: beside('count when next change due km left bike endure long far', coming),
  },
  last_oil_change: {
    of: ['oil_last'],
    isFact: true,
    answer: orTimesDone(orWorkThen(lastOilChange)),
    text: {
      en: 'When was the last oil change?',
      pl: 'Kiedy była ostatnia wymiana oleju?',
      de: 'Wann war der letzte Ölwechsel?',
      es: '¿Cuándo fue el último cambio de aceite?',
    },
    means: ways(
      'oilChange pause, oil pause, oilChange last, oil last, grade last, oilChange since, oil since',
    ),
    more: beside(
      'when bike season change replace odometer km count since long far others service pause last',
    ),
  },
  last_work: {
    of: ['work_last', 'part_last'],
    isFact: true,
    answer: orTimesDone(orWorkThen(lastWork)),
    text: {
      en: 'What was done on the motorcycle last?',
      pl: 'Co ostatnio zrobiono przy motocyklu?',
      de: 'Was wurde zuletzt am Motorrad gemacht?',
      es: '¿Qué fue lo último que se le hizo a la moto?',
    },
    means: [
      ...ways(
        'service last, service last others, lastDone, lastDone others, lastDone when, workDone, workDone season, workDone last, service season, service history, chainSlack, chainSlack when, chainSlack last, part last, bike last, change last, brakes last, brakes when, part when, part change when, part replace when, brakes change when, service when',
      ),
      ...partKindNames.flatMap((kind): Topic[][] => [
        ['last', kind],
        ['when', kind],
        ['mounted', kind],
        ['change', kind],
        ['part', 'change', kind],
        ['part', 'replace', kind],
        ['when', 'change', kind],
        ['when', 'replace', kind],
      ]),
    ],
    more: beside(
      'when bike part change replace service last front rear brakes braking since others chainSlack lastDone gearing mounted workDone season history amount',
      partKindNames,
    ),
  },
  part_life: {
    of: ['part_lasted'],
    isFact: true,
    answer: orTimesDone(partLife),
    text: {
      en: 'How long did the last brake pads last?',
      pl: 'Ile wytrzymały poprzednie klocki?',
      de: 'Wie lange haben die letzten Bremsbeläge gehalten?',
      es: '¿Cuánto duraron las últimas pastillas?',
    },
    means: [],
  },
  work_since: {
    of: ['since_work'],
    isFact: true,
    answer: orTimesDone(workSince),
    text: {
      en: 'How many km since the last service?',
      pl: 'Ile km od ostatniego serwisu?',
      de: 'Wie viele km seit der letzten Wartung?',
      es: '¿Cuántos km desde la última revisión?',
    },
    means: ways(
      'service since, part since, brakes since, service pause, lastDone since, lastDone pause, part pause, brakes pause, km lastDone, long lastDone',
    ),
    more: beside('bike km count long far odometer last service brakes part when since pause'),
  },
  in_stock: {
    of: ['stock', 'stock_low'],
    isFact: true,
    answer: orTimesDone(stockOrWear),
    text: {
      en: 'Which spare parts do I have?',
      pl: 'Jakie mam części zamienne?',
      de: 'Welche Ersatzteile habe ich?',
      es: '¿Qué recambios tengo?',
    },
    means: [
      ...ways(
        'stock, part own, pack part, pack stock, oil own, oil own left, stock part, stock oil, stock count, stock left, shortage, shortage part, shortage stock',
      ),
      ...partKindNames.map((kind): Topic[] => ['stock', kind]),
      // the sprockets that riders speak of are those on the motorcycle
      ...partKindNames
        .filter((kind) => kind !== 'sprocket')
        .flatMap((kind): Topic[][] => [
          ['endure', kind],
          ['endure', 'part', kind],
          ['event', 'part', kind],
          [kind],
          ['count', kind],
          ['left', kind],
          ['where', kind],
        ]),
    ],
    more: beside(
      'part oil stock shortage count left bike front rear where due next event pack braking fit change endure',
      places,
      partKindNames,
    ),
  },
  what_oil: {
    of: ['oil_kind'],
    answer: whatOil,
    text: shown('motorcycle', 'what_oil'),
    means: ways('oil grade, grade'),
    more: beside('good bike change next last'),
  },
  parts_attention: {
    of: ['work_due', 'oil_due', 'stock_low', 'bike_check'],
    answer: partsAttention,
    text: shown('motorcycle', 'parts_attention'),
    means: ways(
      'part, service, service part, urgent, urgent service, urgent due, due, due bike, next bike, part due, service due, part replace, part change, service next, service event, part event, due event, bike event next, count service',
    ),
    more: beside(
      'due next when change replace check bike fit left good endure event last count km focus urgent service part brakes where',
      partKindNames,
      coming,
      places,
    ),
  },
  pre_event_check: {
    of: ['bike_check', 'work_due'],
    answer: preEventCheck,
    text: shown('motorcycle', 'pre_event_check'),
    means: ways('check, prepare bike, prepare, event check, check bike, fit, fit bike, fit event'),
    more: beside('event next fit check prepare bike service part due good', coming, places),
  },
  bike_since: {
    of: ['odometer', 'ridden_total'],
    isFact: true,
    answer: bikeSince,
    text: {
      en: 'When did I last ride this motorcycle?',
      pl: 'Kiedy ostatnio jeździłem tym motocyklem?',
      de: 'Wann bin ich dieses Motorrad zuletzt gefahren?',
      es: '¿Cuándo rodé por última vez con esta moto?',
    },
    means: ways(
      'when last, last rode, last ride, last use, when first, first use, first ride, first rode, mounted, mounted when, when rode, when ride, when use, when since',
    ),
    more: beside('when last first since mounted bike setup tire day session'),
  },
  bike_characteristics: {
    of: ['bike_specs', 'odometer'],
    isFact: true,
    answer: bikeCharacteristics,
    text: shown('motorcycle', 'bike_characteristics'),
    means: ways(
      'character, odometer, km, count km, far, bike, km bike, count km bike, count odometer bike, fitted, fitted bike, suspension bike, bought, bought bike',
    ),
    more: beside('count bike km when suspension fitted part front rear character'),
  },
}
