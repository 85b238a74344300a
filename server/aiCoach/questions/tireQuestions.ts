/*
 * Holds the ready-made questions about a tire as one table, each tying the kinds of question it
 * covers to an answer, a wording and the words that point to it. Nothing is matched here: the
 * table only supplies data and answer functions. Every answer passes through ofTire, and some get
 * a further wrapper for rain, named tires or the quickest lap. The words are built by ways and
 * beside, with the shared lists coming, skies and places added where plans, weather or tracks
 * belong to the question.
 */
import { shown } from './questionTexts'
import { compareTires, compoundConditions, tireSince } from '../answers/tireAnswers'
import { shouldReplace, stillGood, tireLife } from '../answers/tireLife'
import { orForRain } from '../answers/rainTireThen'
import { orNamedTires } from '../answers/tireCosts'
import { ofTire } from '../answers/tireMeant'
import { orQuickerOnThis } from '../answers/quickerOnTire'
import { tirePressures } from '../answers/pressuresInAir'
import { orQuickestThere, riddenOnTire } from '../answers/tireRides'
import { tireSheet } from '../answers/tireSheet'
import { beside, coming, places, skies, ways } from './topics'
import type { QuestionsOf } from './question'

/**
 * Several entries share kinds but lead with a different one: should_replace starts with
 * tire_replace, still_good with tire_ok, tire_life_left with tire_life. The nesting of wrappers
 * matters: orForRain sits inside ofTire, while orNamedTires and orQuickestThere sit outside and
 * receive what ofTire returns. Entries marked isFact pass the same flag to ofTire, so change the
 * two together. A wording is either written out in four languages or fetched by shown, whose
 * second argument repeats the entry's own key and must follow a rename.
 */
export const tireQuestions: QuestionsOf<'tire'> = {
  should_replace: {
    of: ['tire_replace', 'tire_life', 'tire_ok'],
    answer: ofTire(orForRain(shouldReplace)),
    text: shown('tire', 'should_replace'),
    means: ways('replace, change, replace tire, replace when'),
    more: beside('tire when due next front rear here'),
  },
  still_good: {
    of: ['tire_ok', 'tire_replace', 'tire_life'],
    answer: ofTire(orForRain(stillGood)),
    text: {
      en: 'Can I still ride on this tire?',
      pl: 'Czy mogę jeszcze jeździć na tej oponie?',
      de: 'Kann ich mit diesem Reifen noch fahren?',
      es: '¿Puedo seguir rodando con este neumático?',
    },
    means: ways(
      'fit, fit tire, good tire, good wet, good weather, use wet, use weather, ride wet, fit wet, fit weather, ride next',
    ),
    more: beside(
      'tire tires next event today tomorrow left good front rear endure day session weather retired',
      coming,
      skies,
      places,
    ),
  },
  best_pressures: {
    of: ['pressure'],
    answer: ofTire(tirePressures),
    text: shown('tire', 'best_pressures'),
    means: ways('pressure, pressure best, cold, hot, amount rear, amount front, amount good'),
    more: beside(
      'best good hot cold tire tires front rear fast when count pressure dayPart weather temperature amount fit session next tomorrow today here lap time record replace odometer rainKind',
      skies,
    ),
  },
  tire_life_left: {
    of: ['tire_life', 'tire_replace', 'tire_ok'],
    answer: ofTire(orForRain(tireLife)),
    text: shown('tire', 'tire_life_left'),
    means: ways(
      'next event, next day, next session, endure, left, left lap, endure long, count endure, count left, long, long tire, endure tire, left tire, fit next',
    ),
    more: beside(
      'count lap tire tires day session event km long left front rear endure next tomorrow fit good amount dayPart compare',
      coming,
      places,
    ),
  },
  compound_conditions: {
    of: ['tire_conditions'],
    answer: ofTire(compoundConditions),
    text: shown('tire', 'compound_conditions'),
    means: ways(
      'condition, compound, temperature, weather, tire wet, compound best, temperature good, good wet, good dry, good hot, good cold',
    ),
    more: beside('best good fit day tire condition compound temperature hot cold amount', skies),
  },
  compare_tires: {
    of: ['tire_compare'],
    isFact: true,
    answer: orQuickestThere(ofTire(orQuickerOnThis(compareTires), { isFact: true })),
    text: shown('tire', 'compare_tires'),
    means: ways(
      'compare, compare tire, compare fast, compare faster, compare best, tire fast which, tire best which, tire record which, tire faster, tire which progress, compound which fast, compound which faster, compound which best, compound which progress, compounds faster, compounds fast, compounds best, compounds compare, compounds progress',
    ),
    more: beside(
      'compound compounds tire tires compounds last good fast faster best record front rear progress compare',
    ),
  },
  tire_sheet: {
    of: ['tire_bought', 'tire_ok', 'tire_usage', 'tire_inventory'],
    isFact: true,
    answer: orNamedTires(ofTire(tireSheet, { isFact: true, isSheet: true })),
    text: {
      en: 'What did this tire cost?',
      pl: 'Ile kosztowała ta opona?',
      de: 'Was hat dieser Reifen gekostet?',
      es: '¿Cuánto costó este neumático?',
    },
    means: ways(
      'details, details tire, bought, bought tire, when bought, bought details, when bought details, tireSheet, tireSheet tire, spent, details when, fitted, fitted tire, priced, priced tire, priced when, bike use, bike rode, bike ride, bike which, bike which use, fresh, fresh tire, compound',
    ),
    more: beside(
      'tire tires count front rear when bought details tireSheet stock next spent fitted priced shortage due rainTire bike use rode ride which fresh compound',
    ),
  },
  tire_since: {
    of: ['tire_bought', 'tire_usage', 'ridden_last'],
    isFact: true,
    answer: ofTire(tireSince, { isFact: true }),
    text: {
      en: 'Since when have I ridden on this tire?',
      pl: 'Od kiedy jeżdżę na tej oponie?',
      de: 'Seit wann fahre ich diesen Reifen?',
      es: '¿Desde cuándo ruedo con este neumático?',
    },
    means: ways(
      'when last, last rode, last ride, last use, when first, first use, first ride, first rode, mounted, mounted when, when rode, when ride, when use, when since, when last tire, last use tire, last ride tire, last rode tire',
    ),
    more: beside('when last first since mounted bike setup tire day session'),
  },
  tire_usage: {
    of: ['tire_usage'],
    isFact: true,
    answer: orNamedTires(ofTire(riddenOnTire, { isFact: true })),
    text: {
      en: 'How far has this tire run?',
      pl: 'Ile przejechała ta opona?',
      de: 'Wie weit ist dieser Reifen gelaufen?',
      es: '¿Cuánto ha rodado este neumático?',
    },
    means: ways(
      'front, rear, front which, rear which, rode, count rode, count lap, count km, km, far, odometer, lap, tire km, tire lap, far tire, count, tire',
    ),
    more: beside('tire tires front rear odometer lap km count'),
  },
}
