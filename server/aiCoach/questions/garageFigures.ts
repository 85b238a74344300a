/** The questions about everything that the rider owns, which can be asked about any kind of record. */

import { ridden } from '../answers/amountAnswers'
import type { Figure } from './figureIntents'
import { bikeCharacteristics } from '../answers/bikeSheet'
import { bikesCompared, setupsCompared } from '../answers/inventoryAnswers'
import { ownedTires } from '../answers/ownedTires'
import { jobPrices } from '../answers/jobPrices'
import { partPrices, spending } from '../answers/spendingAnswers'
import { beside, partKindNames, past, places, skies, type Topic, ways } from './topics'

/**
 * Each entry ties intent labels in `of` to one answer function, and `means` lists the topic
 * combinations that stand for it. A label doesn't settle the answer by itself: `spent_parts`
 * appears with `spending`, `partPrices` and `jobPrices`, so a new combination belongs in the entry
 * whose function should reply. Combinations that name no subject sit in entries of their own with
 * a narrower `home`: "faster compare" has only `setup`, bare "spent" only `motorcycle`, while
 * "setup faster compare" also lists `progress` and `motorcycle`. Part kinds are generated from
 * `partKindNames`, so a kind added there yields "spent", "details" and "priced" combinations here.
 */
export const garageFigures: Figure[] = [
  {
    of: ['tire_usage'],
    answer: ownedTires,
    means: ways(
      'each lap tire, each lap tires, each km tire, each km tires, rate lap tire, rate lap tires, rate km tire, rate km tires',
    ),
    more: beside('count each rate lap km tire tires sets', places, past),
  },
  {
    of: ['tire_inventory'],
    answer: ownedTires,
    means: ways(
      'sameKind, sameKind own, sameKind tire, sameKind own tire, tires each which, tire each which, tire each, tires fresh left, tires fresh which, rainKind, rainKind weather, rainKind own, rainKind count, rainKind left, tires pack, tires which replace, tires each replace, own fresh, fresh rear, fresh front, tire fresh left, compounds own, compounds own compare, compounds count, tires slick left, tires own, tires count, tires stock, tires fresh, tires retired, tires sets, tires each, tires slick own, tire stock, tire fresh count, tire own fresh, tire own stock, rainTire own, rainTire count, rainTire stock, rainTire left, sets, sets tire, each lap tire, each km tire, each lap tires, each km tires, tires replace own, tires replace stock, tires own left, tires own count, sets count left, sets own left',
    ),
    more: beside(
      'pack tire tires compounds compare rainKind rainTire sets stock replace left count front rear retired wet weather',
    ),
    home: ['tire', 'motorcycle', 'progress'],
  },
  {
    of: ['bikes_compare'],
    answer: bikesCompared,
    means: ways(
      'bikes count, bikes own, bikes each, bikes best, bikes fast, bikes faster, bikes ride, bikes rode, bikes use, bikes km, bikes odometer, bike which best, bike which fast, bike which faster, bike which ride, bike which rode, bike which use, bike which session, bikes due, bikes service, bikes oil, bikes oilChange, bike which due, bike which service, bike each, bike which progress, bikes progress, bike which odometer, bike which km, bike which fresh, fresh compare, bike compare, bike odometer compare',
    ),
    more: beside(
      'bike bikes best fast faster progress count km odometer session when due service oil oilChange fresh compare which',
      places,
      past,
      skies,
    ),
    home: ['motorcycle', 'progress'],
  },
  {
    // the distance ridden in sessions is another figure
    of: ['odometer'],
    // The other entries pass their answer function as it is, but `bikeCharacteristics` takes an
    // object as its third argument, so this wrapper builds one from the scope. The bike comes from
    // `scope.related.motorcycle`, as the only `home` here is `progress` and not the page of a
    // motorcycle. No corners and no question text are handed on, so the reply depends on the
    // records, the formatter and the scope, not on how the rider worded the question.
    answer: (records, formatter, scope) =>
      bikeCharacteristics(records, formatter, {
        id: scope.related.motorcycle ?? '',
        corners: [],
        text: '',
        scope,
      }),
    means: ways('count km bike, km bike, odometer bike, count odometer bike'),
    more: beside('count km bike odometer'),
    home: ['progress'],
  },
  {
    of: ['setup_best'],
    answer: setupsCompared,
    means: ways(
      'setups bike, setup faster compare, setup fast compare, setup best compare, setups count, setups own, setup count own, setups best, setups fast, setup which best, setup which fast, setup which faster, setup best, setup which good, setup faster here, setup progress here, setup fast here, setup which here, setup which dry, setup which wet',
    ),
    more: beside(
      'setup setups best fast faster progress good count where suspension compare bike',
      places,
      past,
      skies,
    ),
    home: ['setup', 'progress', 'motorcycle'],
  },
  {
    of: ['spent_parts', 'spent_tires', 'events_cost'],
    answer: spending,
    means: [
      ...ways(
        'spent count, spent which, spent part, spent service, spent tire, spent oil, spent brakes, spent bike, spent stock, part season, part count season, priced part season, details part season, details service season, details tires count, details tires season, details bike season, priced bike season, details season, details season count',
      ),
      ...partKindNames.map((kind): Topic[] => ['spent', kind]),
    ],
    more: beside(
      'count priced part stock service brakes oil oilChange tire tires rainTire bike bikes event details front rear',
      past,
      partKindNames,
    ),
    home: ['tire', 'motorcycle', 'progress'],
  },
  {
    of: ['setup_best'],
    answer: setupsCompared,
    means: ways('faster compare, progress compare, fast compare, best compare'),
    more: beside('setup setups', places),
    home: ['setup'],
  },
  {
    of: ['spent_parts'],
    answer: spending,
    means: ways('spent'),
    more: beside('bike'),
    home: ['motorcycle'],
  },
  {
    of: ['setup_usage', 'tire_usage', 'ridden_total'],
    answer: ridden,
    means: ways('count use'),
    home: ['setup', 'tire', 'motorcycle'],
  },
  {
    of: ['spent_parts'],
    answer: partPrices,
    means: (['oil', ...partKindNames] satisfies Topic[]).flatMap((kind): Topic[][] => [
      ['details', kind],
      ['priced', kind],
    ]),
    more: beside(
      'count part oil stock front rear replace details priced braking last',
      partKindNames,
    ),
  },
  {
    of: ['spent_parts', 'work_by'],
    answer: jobPrices,
    means: ways(
      'charged, charged service, charged brakes, charged oil, charged oilChange, charged lastDone, charged others, details lastDone, priced lastDone, priced oilChange, priced service, details oilChange, details brakes, details service, spent oilChange, details oil change, details oilChange last',
    ),
    more: beside('count last oil change bike service brakes details part priced charged others'),
  },
]
