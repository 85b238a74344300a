/*
 * Ties the words of a question to the function that answers it with a figure. Each entry of the
 * table holds the combinations that mean the figure, further words that may stand beside them,
 * often the pages where it is at home, and the answering function. Nothing is answered here: the
 * functions are only referred to, and whoever picks an entry calls its answer with records, speech
 * and scope. Entries on past rides take in words of the past, those on the next event and the
 * weather words of what is coming.
 */
import type { AiCoachCategory } from '@/contract/aiCoach'
import {
  averageLap,
  bestLap,
  type FigureAnswering,
  gearing,
  lastRide,
  nextRide,
  ofRecordings,
  pressures,
  ridden,
  weather,
} from './figureAnswers'
import { beside, coming, days, type Meaning, past, places, skies, type Topic, ways } from './topics'

/**
 * One answer may stand under several meanings: bestLap has an entry for clear pairs such as "best
 * lap" and another for single words such as "best", which allows fewer words beside them.
 * ofRecordings is called while the table is built, once for speed and once for lean, and each call
 * gives a function of its own.
 */
export type Figure = Meaning & {
  answer: FigureAnswering
}

/**
 * Shared by the entries that are worked out from rides or setups. The next event and the weather
 * go without it, and the two figures from recordings allow only "bike".
 */
const ofThings: Topic[] = ['bike', 'setup']

/** Records with laps of their own: a word like "best" is enough there. */
const ownLaps: AiCoachCategory[] = [
  'track',
  'event',
  'motorcycle',
  'setup',
  'tire',
  'session',
  'progress',
]

/** "Laps in June". */
const riddenThen = (['lap', 'km', 'session'] satisfies Topic[]).flatMap((thing) =>
  days.map((time): Topic[] => [thing, time]),
)

/** Figures that riders want of whatever they are asking about. */
export const figures: Figure[] = [
  {
    answer: bestLap,
    means: ways(
      'best lap, best time, best fast, best where, record lap, record time, record track, record count, lap time, fast lap, fast track, best count',
    ),
    more: beside('fast when lap time best first where good', places, past, skies, ofThings),
    home: ownLaps,
  },
  {
    // "best" alone may be a track or a day
    answer: bestLap,
    means: ways('best, record, time, fast'),
    more: beside('here when yesterday last', days, skies, ofThings),
    home: ownLaps,
  },
  {
    answer: averageLap,
    means: ways('average, average lap, average time'),
    more: beside('fast', places, past, skies, ofThings),
    home: ['track', 'session', 'event', 'motorcycle', 'setup', 'progress'],
  },
  {
    answer: ridden,
    means: [
      ...riddenThen,
      ...ways(
        'count day, count session, count lap, count km, count event, count track, count here, count rode, far rode, lap today, lap here, lap rode, session today, lap season, session season, km season, odometer season, km today, rode track, rode wet, ride last, ride week, ride month, rode',
      ),
    ],
    more: beside('lap km count', places, past, skies, ofThings),
    home: ['track', 'progress', 'motorcycle', 'session'],
  },
  {
    answer: lastRide,
    means: ways(
      'pause, pause long, when last, last rode, last ride, last here, last day, last session, last event, when rode',
    ),
    more: beside('pause count session day event last', places, ofThings, skies),
  },
  {
    answer: nextRide,
    means: ways(
      'when next, day next, day left, count next, count left, when event, next event, next here, long next, long left, far next, next ride, when ride, next session, next day, when, next',
    ),
    more: beside('count day event left session when where', places, coming),
    home: ['event'],
  },
  {
    answer: pressures,
    means: ways('pressure, pressure best, pressure fast, tire hot, tire cold'),
    more: beside(
      'good best fast tire front rear hot cold count when dayPart tomorrow next',
      places,
      past,
      skies,
      ofThings,
    ),
  },
  {
    answer: weather,
    means: ways('weather, temperature, weather temperature, wet, dry, hot, cold'),
    more: beside('event day left dayPart hot cold count last', places, coming, skies),
    home: ['event', 'session'],
  },
  {
    answer: gearing,
    means: ways('gearing'),
    more: beside('good best fast front rear count when', places, past, skies, ofThings),
  },
  {
    answer: ofRecordings('maxSpeedKmh'),
    means: ways('speed'),
    more: beside('best fast count bike', places),
  },
  {
    answer: ofRecordings('maxLeanAngle'),
    means: ways('lean'),
    more: beside('best count bike far', places),
  },
]
