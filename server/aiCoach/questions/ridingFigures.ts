/** The intents that ask for figures of sessions, laps and recordings. */

import type { AiCoachCategory } from '@/contract/aiCoach'
import { ridden, riddenThen } from '../answers/amountAnswers'
import { riddenPer } from '../answers/riddenPer'
import { longestBreak } from '../answers/riddenDays'
import {
  comparedSeasons,
  comparedSessions,
  gained,
  rankedTracks,
} from '../answers/comparisonAnswers'
import { quickestWith } from '../answers/quickestWith'
import type { Figure } from './figureIntents'
import { crashes } from '../answers/crashAnswers'
import { averageLap, evenness } from '../answers/averageLaps'
import { officialRecord, topLaps } from '../answers/bestLaps'
import { evenTracks } from '../answers/evenTracks'
import { extremeRide } from '../answers/extremeRide'
import { toTarget } from '../answers/lapTargets'
import { singleLap } from '../answers/singleLaps'
import {
  heartRate,
  highestRecorded,
  recordingsThere,
  surroundings,
} from '../answers/recordingAnswers'
import { raceResult } from '../answers/resultAnswers'
import { sectorTimes } from '../answers/sectorTimes'
import {
  beside,
  days,
  monthNames,
  past,
  places,
  skies,
  type Topic,
  ways,
  weekdayNames,
} from './topics'

import {
  bestLapOrThing,
  comparedOrLap,
  firstOrGained,
  lapWithOrThing,
  mostOrBest,
  tracksOrMost,
} from './ridingVariants'

/**
 * Spread into the `more` lists of figures such as the best lap, the average and crashes, so that a
 * motorcycle, setup or tire can be mentioned there without being the point of the question.
 * Figures that are about these things name them in `means` instead.
 */
const ofThings: Topic[] = ['bike', 'setup', 'tire']

/** The kinds of records that have laps. For these, a single word like "best" is a complete question. */
const ownLaps: AiCoachCategory[] = [
  'track',
  'event',
  'motorcycle',
  'setup',
  'tire',
  'session',
  'progress',
]
/** Those that are about riding, not about a thing. */
const ofRiding: AiCoachCategory[] = ['track', 'event', 'session', 'progress']

/**
 * A list of topics, to be passed to `beside` as an argument of its own. Inside the quoted strings,
 * "when" is just the single topic of that name, so the two are not interchangeable. The list also
 * brings in all of `past`. `days` is a separate list, which several figures below pass alongside
 * or instead of this one.
 */
const when: Topic[] = beside('dayPart qualifying raceRun first clock when', past)

/** Combinations for questions like "laps in June". */
const amountThen = (['lap', 'km', 'session'] satisfies Topic[]).flatMap((thing) =>
  days.map((time): Topic[] => [thing, time]),
)

/** Combinations for questions like "quicker than in June". */
const comparedThen = (['compare', 'faster', 'progress', 'slow'] satisfies Topic[]).flatMap((how) =>
  [...monthNames, ...weekdayNames, 'today' as const, 'month' as const].map((time): Topic[] => [
    how,
    time,
  ]),
)

/**
 * Each figure ties intent ids (`of`) to one answer. `means` holds the topic combinations that ask
 * for it, `more` the topics that may come along, and `home` the pages it belongs to; the last two
 * figures, for speed and lean angle, set no `home`. Ids recur: 'best_lap' stands in several
 * figures with different answers, so changing an id means looking through the whole list. 'average
 * speed' is likewise in `means` twice, for 'tracks_compare' and for 'top_speed', with different
 * `home` lists but the same rankedTracks. `amountThen` and `comparedThen` add pairs such as 'lap'
 * or 'slow' with a month.
 */
export const ridingFigures: Figure[] = [
  {
    of: ['best_lap'],
    answer: bestLapOrThing,
    means: ways(
      'best lap, best time, best fast, record lap, time day, time event, record time, record track, record count, lap time, fast lap, best count, best session, best ride, fast session, best rode, good lap, good time, qualifying, raceRun, lap qualifying, lap raceRun, best day here, best time day here, best day season, best day month',
    ),
    more: beside('fast lap time best where good count', places, when, skies, ofThings),
    home: ownLaps,
  },
  {
    // no "track" or "day" beside these words: "best day" doesn't ask for a lap time
    of: ['best_lap'],
    answer: bestLapOrThing,
    means: ways('best, record, time, fast, below'),
    more: beside('here when yesterday last dayPart qualifying raceRun', days, skies, ofThings),
    home: ownLaps,
  },
  {
    of: ['lap_slowest', 'lap_one'],
    answer: singleLap,
    means: ways(
      'worst clean, nthLap, secondBest, lastLap, worst, worst lap, worst time, lose lap, slow lap, last lap time',
    ),
    more: beside('lap time fast best session count record here clean', when, skies),
    home: ofRiding,
  },
  {
    of: ['lap_one', 'best_lap'],
    answer: topLaps,
    means: ways('best lap amount, best time amount, fast lap amount'),
    more: beside('best fast lap time', places, when, skies),
    home: ofRiding,
  },
  {
    of: ['lap_average'],
    answer: averageLap,
    means: ways('average, average lap, average time'),
    more: beside('fast count lap time session', places, when, skies, ofThings),
    home: ['track', 'session', 'event', 'motorcycle', 'setup', 'progress'],
  },
  {
    of: ['lap_consistency', 'session_fade'],
    answer: evenness,
    means: ways(
      'consistent, consistent lap, consistent time, consistent ride, slow fading, slow fading end, slow fading last, clean lap, clean count lap, slow end, lose end, slow last, lose last',
    ),
    more: beside(
      'clean count worst lap time fast end slow lose session here when',
      places,
      when,
      skies,
    ),
    home: ['session', 'event', 'track'],
  },
  {
    of: ['target_gap'],
    answer: toTarget,
    means: ways('target'),
    more: beside(
      'target below pack count far left faster due record lap time fast best lose progress compare next here when long good rode slow',
      places,
      days,
      skies,
    ),
    home: ownLaps,
  },
  {
    of: ['compare_previous', 'compare_best', 'improved_where'],
    answer: comparedOrLap,
    means: [
      ...comparedThen,
      ...ways(
        'compare last, compare session, compare day, compare yesterday, compare dayPart, compare qualifying, compare raceRun, compare best, compare record, compare first, faster last, faster session, faster yesterday, faster dayPart, faster qualifying, faster raceRun, faster compare, faster best, progress last, progress session, progress yesterday, progress dayPart, progress qualifying, progress raceRun, progress best, progress compare, slow last, slow session, slow yesterday, slow dayPart, slow qualifying, slow raceRun, slow compare, slow best, lose dayPart, lose qualifying, lose yesterday, lose raceRun, best far, record far, compare best record, compare first session, faster first session, progress first session, faster first, progress first session today, compare first session today, far first, far last, far session, far session first, slow wet, slow dry, slow weather, faster wet, faster dry, compare wet, compare dry, lose wet, progress wet, progress dry, lose weather, faster next, progress next, slow next, progress event, faster event, slow event, compare event',
      ),
    ],
    more: beside(
      'compare analyze most faster progress slow lose fast count far lap time session last next best record day today yesterday dayPart qualifying raceRun first when event weather condition',
      days,
      places,
      skies,
    ),
    home: ofRiding,
  },
  {
    of: ['getting_faster'],
    answer: gained,
    means: ways(
      'progress, faster, progress time, faster time, progress season, faster season, progress count, faster count, progress since, faster since, progress first, faster first, progress lose, progress slow, count time, count time season',
    ),
    more: beside(
      'faster progress analyze compare most lap time count season since first fast best far today lose',
      places,
      days,
    ),
    home: ['progress', 'track', 'event'],
  },
  {
    of: ['track_conditions'],
    answer: comparedSessions,
    means: ways(
      'wet dry, wet slow, wet faster, wet progress, wet lose, wet compare, dry faster, dry progress',
    ),
    more: beside('compare slow faster progress lose time lap count howMuch best rode ride', places),
    home: ['track'],
  },
  {
    of: ['when_best', 'best_lap'],
    answer: mostOrBest,
    means: ways('whichMonth, whichMonth best, whichMonth fast'),
    more: beside('best fast faster lap time', places),
    home: ofRiding,
  },
  {
    of: ['years_compare'],
    answer: comparedSeasons,
    means: ways(
      'season last most, season last most compare, season compare, season last compare, season last faster, season last progress, season last slow, season compare faster, season compare progress, season compare slow, season last compare progress, season last compare faster',
    ),
    more: beside(
      'most km day session event compare faster progress slow lose count lap time fast last since',
      places,
      skies,
    ),
    home: ofRiding,
  },
  {
    of: ['tracks_compare'],
    answer: rankedTracks,
    means: ways(
      'best track, fast track, where fast, where faster here, where faster track, track faster, where progress here, faster here compare, progress here compare, where best track, where faster, fast here compare, worst track, compare track, compare track here, best where, average speed, average speed lap',
    ),
    more: beside(
      'fast best faster progress where compare record lap time good worst average speed',
      places,
    ),
    home: ['track', 'progress'],
  },
  {
    of: ['tracks_compare', 'lap_consistency', 'consistency_trend', 'ridden_total'],
    answer: evenTracks,
    means: ways(
      'which consistent track, which consistent where, consistent track, consistent where, most consistent track, most consistent where, worst consistent track, consistent track lap',
    ),
    more: beside('most worst best lap time which compare', places, when, skies),
    home: ['track', 'progress'],
  },
  {
    of: ['bikes_compare', 'ridden_with'],
    answer: quickestWith('bike'),
    means: ways(
      'best bike, fast bike, record bike, faster bike, progress bike, best lap bike, bike, compare faster bike, best time bike',
    ),
    more: beside('best fast record faster progress lap time compare when', places, skies, days),
    home: ['track', 'session', 'event', 'progress'],
  },
  {
    of: ['tire_compare', 'ridden_with'],
    answer: lapWithOrThing('tires'),
    means: ways(
      'best tire, fast tire, record tire, faster tire, progress tire, best lap tire, tire, best time tire',
    ),
    more: beside('best fast record faster progress lap time compare when', places, skies, days),
    home: ['track', 'session', 'event', 'progress'],
  },
  {
    of: ['setup_best', 'ridden_with'],
    answer: lapWithOrThing('setup'),
    means: ways(
      'fast setup, record setup, faster setup, progress setup, best lap setup, best time setup',
    ),
    more: beside('best fast record faster progress lap time when', places, skies, days),
    home: ['session', 'progress'],
  },
  {
    of: ['ridden_total', 'tracks_compare'],
    answer: tracksOrMost,
    means: ways(
      'count track, count track rode, track rode, count track season, which track, which track rode, which track season',
    ),
    more: beside('count compare track season', days, skies),
    home: ['progress', 'motorcycle'],
  },
  {
    of: ['track_visits', 'ridden_last', 'track_progress', 'best_lap', 'lap_one'],
    answer: firstOrGained,
    means: ways(
      'when first, first rode, first here, first ride, when first rode, when first here, first time, first time here, first lap time, first fast, first fast here',
    ),
    more: beside('when day session event', places),
    home: ['track', 'progress'],
  },
  {
    of: ['ridden_total', 'ridden_often', 'tracks_compare', 'setup_usage', 'bikes_compare'],
    answer: mostOrBest,
    means: ways(
      'each day, each when, each rate, each session, each month, each track, each season, most track, most where, most day, most month, most bike, most session, most season, most event, most when, whichMonth, most whichMonth, most lap, most km, most lap day, most lap session, most km day, most rate, most lap rate, most km rate, most rode, most ride, most track rode, most setup, most lap setup, each setup, each lap setup, each bike lap, each count lap bike, each count lap setup, rate lap setup',
    ),
    more: beside(
      'most lap km count day session where when rate rode ride event track best bike setup each',
      places,
      skies,
      days,
    ),
    home: ofRiding,
  },
  {
    of: ['ridden_total', 'track_visits', 'setup_usage'],
    answer: ridden,
    means: [
      ...amountThen,
      ...monthNames.flatMap((month): Topic[][] => [
        ['day', month],
        ['event', month],
      ]),
      ...ways(
        'count day, count day track, count day track rode, count session, count lap, count km, count event, count here, here rode, count rode, far rode, lap today, lap here, lap rode, session today, lap season, lap dayPart, km dayPart, session dayPart, history season, history month, debrief season, session season, km season, odometer season, km today, rode track, rode wet, count ride wet, count session wet, count day wet, ride last, ride week, ride month',
      ),
    ],
    more: beside('lap km count qualifying raceRun dayPart bike setup', places, past, skies),
    home: ['track', 'progress', 'motorcycle', 'session'],
  },
  {
    of: ['event_history'],
    answer: riddenThen,
    means: [...ways('last, last here, last event'), ...days.map((time) => [time])],
    more: beside('analyze history when good count', places, when, skies),
    home: ['track', 'progress'],
  },
  {
    of: ['ridden_total', 'ridden_often'],
    answer: riddenPer,
    means: ways(
      'frequency month, rate month, rate season, rate track, rate bike, rate day, rate session, rate lap, average km, rate whichMonth, rate lap session, rate lap day, rate km',
    ),
    more: beside('lap km count day session average ride event rate', places, skies, days),
    home: ofRiding,
  },
  {
    of: ['ridden_last', 'ridden_often', 'ridden_total', 'track_visits'],
    answer: longestBreak,
    means: ways(
      'longPause, longPause day, longPause ride, longPause rode, longPause event, longPause week, longPause count week, longPause month',
    ),
    more: beside('day event ride rode long count week month', places, days),
    home: ofRiding,
  },
  {
    of: ['best_lap', 'target_gap', 'compare_best', 'compare_previous'],
    answer: officialRecord,
    means: ways('officialRecord, officialRecord far, officialRecord best, officialRecord count'),
    more: beside('far count compare best lap time below', places),
    home: ofRiding,
  },
  {
    of: ['race_result'],
    answer: raceResult,
    means: ways('finish, finish raceRun, finish qualifying, finish event'),
    more: beside('count where first raceRun qualifying when', places, past, skies),
    home: ofRiding,
  },
  {
    of: ['crashes'],
    answer: crashes,
    means: ways(
      'crash, crash count, crash when, crash where, crash last, crash corner, crash when last, crash where last, crash count rode',
    ),
    more: beside(
      'count where when last corner first raceRun qualifying lap',
      places,
      past,
      skies,
      ofThings,
    ),
    home: ofRiding,
  },
  {
    of: ['heart_rate', 'lap_average'],
    answer: heartRate,
    means: ways('heartRate'),
    more: beside('best average count lap session time fast', places, when),
    home: ownLaps,
  },
  {
    of: [
      'session_weather',
      'track_conditions',
      'event_weather',
      'when_best',
      'ridden_total',
      'ridden_last',
      'ridden_often',
      'tracks_compare',
    ],
    answer: extremeRide,
    means: ways(
      'extremeAir, extremeAir day, extremeAir session, extremeAir when, extremeAir day rode, extremeAir rode, extremeAir track, extremeAir event',
    ),
    more: beside('day session event when rode ride track weather temperature count', places, past),
    home: ownLaps,
  },
  {
    of: ['session_weather'],
    answer: surroundings('trackTemperature'),
    means: ways('asphalt'),
    more: beside('temperature hot cold weather count track', places, when),
    home: ownLaps,
  },
  {
    of: ['session_weather'],
    answer: surroundings('humidity'),
    means: ways('humidity'),
    more: beside('count weather temperature', places, when),
    home: ownLaps,
  },
  {
    of: ['where_lose', 'best_lap'],
    answer: sectorTimes,
    means: ways('sector, best sector, fast sector, best fast sector, best sector time'),
    more: beside('lose slow where best worst time fast faster lap count', places, when),
    home: ownLaps,
  },
  {
    of: ['ridden_total'],
    answer: recordingsThere,
    means: ways('recording'),
    more: beside('count session lap best last time data', places, when, skies, ofThings),
    home: ownLaps,
  },
  {
    of: ['top_speed', 'lap_average'],
    answer: rankedTracks,
    means: ways('average speed'),
    more: beside('average speed lap best fast count here where', places, when),
    home: ownLaps,
  },
  {
    of: ['top_speed'],
    answer: highestRecorded('maxSpeedKmh'),
    means: ways('speed'),
    more: beside('best fast count bike km lap most', places, when),
  },
  {
    of: ['lean_angle'],
    answer: highestRecorded('maxLeanAngle'),
    means: ways('lean'),
    more: beside('best count bike far fast most lap', places, when),
  },
]
