/*
 * Checks what the coach answers when one day holds both a race entered by hand and a recorded ride
 * that belongs to no such entry. The records are posted once through the API and their ids kept in
 * a shared map, from which the table of questions picks the record to ask about. The expected
 * answers show which source a figure may come from: laps are added up over both, while lap times,
 * speeds and temperatures come from the recording alone. The last test asks two questions in a
 * row, the second of which makes sense only after the first.
 */
import { beforeAll, expect, test } from 'vitest'
import type { AiCoachCategory } from '@/contract/aiCoach'
import { record } from '@/test/recording'
import { circuit, drawn } from '@/test/road'
import { askCoach, seasonToAsk } from '@/test/season'

const { rider, season, wait, newDay } = await seasonToAsk()
/**
 * Filled by beforeAll and read inside the test bodies. The rows of test.each are built while the
 * tests are being collected, before beforeAll has run, so they can carry only the category and not
 * the id.
 */
const asked: Partial<Record<AiCoachCategory, string>> = {}

/** A race in the morning, and a recording of the afternoon, both at Most with the first motorcycle. */
beforeAll(async () => {
  // The coordinates and the 4212 metres are the same as those of the track posted below. Change
  // them together, or the recording no longer fits its track.
  const outline = drawn(circuit, [50.52, 13.6], 4212)
  // 14:00 UTC is 16:00 at Most in July, the hour by which the answers name this ride. Its four
  // laps are the only ones with times of their own, hence "4 laps under 5:00".
  const ride = record({ outline, startsAt: '2026-07-11T14:00:00.000Z', laps: 4 })
  // The finish line is taken from the drawn ride itself, so that the recorded laps really cross
  // it. The names match the fields of the request, which lets the next line use them as they are.
  const [[startFinishLat1, startFinishLng1], [startFinishLat2, startFinishLng2]] =
    ride.lineAcross(0)
  const line = { startFinishLat1, startFinishLng1, startFinishLat2, startFinishLng2 }
  const place = { location: 'Most', country: 'Czechia', latitude: 50.52, longitude: 13.6 }
  const track = { name: 'Most', length: 4212, ...place, ...line }
  // The track has to come first, since the event, the session and the recording all refer to its
  // id.
  const trackId = (await rider.post('/tracks', track)).body.data.id
  asked.track = trackId
  const event = { trackId, startDate: '2026-07-11', endDate: '2026-07-12' }
  asked.event = (await rider.post('/events', event)).body.data.id
  // 08:00 UTC is told as 10:00. The session gives a number of laps but no lap time, so a best lap
  // can only come from the recording, while the lap count is 8 + 4 = 12. It is wet and the
  // recording is not marked so, which gives one day both a wet and a dry ride. The note is the
  // only place where a result is written down.
  const session = {
    trackId,
    setupId: season.setup,
    type: 'race',
    date: '2026-07-11T08:00:00Z',
    numberOfLaps: 8,
    isWet: true,
    notes: 'Sixth of 28',
  }
  asked.session = (await rider.post('/sessions', session)).body.data.id
  const { body } = await rider.post('/telemetry/sessions', {
    trackId,
    fusedTrajectory: ride.samples,
  })
  // Only the recording gets temperatures. Asked about the race at 10:00, the coach has to say that
  // none is known there and then name the 41 °C of 16:00.
  const conditions = { setupId: season.setup, trackTemperature: 41, airTemperature: 26 }
  await rider.patch(`/telemetry/sessions/${body.data.id}`, conditions)
  // Nothing is ridden on this second motorcycle. It exists so that a question naming it finds no
  // lap time, instead of being given the one made on the other.
  await rider.post('/motorcycles', {
    bikeMake: 'Honda',
    bikeModel: 'CBR1000RR-R',
    nickname: 'Fireblade',
  })
})

// Each row holds the kind of record asked about, the question, and a pattern for the answer.
// Patterns that begin with ^\*\* also fix how the answer opens, in bold. Figures that follow from
// the drawn ride are left as \d, while those entered above are spelled out. The last row needs the
// s flag because its two temperatures may stand on different lines.
test.each<[AiCoachCategory, string, RegExp]>([
  ['track', 'best lap here', /^\*\*Most: your best lap is \d:\d\d\.\d{3}, from your recording/],
  ['track', 'how many laps here', /^\*\*Most: 1 day of riding, 1 session and 1 recording, 12 laps/],
  ['track', 'how often have i stayed under 5:00 here', /^\*\*Most: 4 laps under 5:00/],
  ['track', 'did i ever get below 5:00 here', /^\*\*Most: you are already under 5:00/],
  ['track', 'average lap time here', /^\*\*Most: the laps are not recorded one by one/],
  // it dried up in the afternoon
  ['track', 'did it ever rain here', /wet on 11 Jul 2026, .* also rode in the dry on 11 Jul 2026/],
  [
    'track',
    'have i only ever ridden here in the wet or in the dry too',
    /1 day in the dry, 1 day in the wet/,
  ],
  // it was made on another motorcycle
  ['track', 'best lap here with the fireblade', /^\*\*Fireblade, Most: no lap time/],
  // it was made at another time than the session
  [
    'session',
    'top speed',
    /^\*\*Most, .*, 10:00: the top speed is not .* \(16:00\): top speed \d+/,
  ],
  ['session', 'how many laps that day', /1 session and 1 recording, 12 laps/],
  [
    'event',
    'how many sessions did i do',
    /^\*\*Most, 11 Jul 2026: 2× out on track: 10:00 and 16:00/,
  ],
  ['session', 'which session was my most even ever', /\| Most, 11 Jul 2026, 16:00 \| \d/],
  [
    'session',
    'and where did i end up, which place',
    /^\*\*Most, 11 Jul 2026, race: .*“Sixth of 28”/,
  ],
  [
    'session',
    'how hot was the asphalt',
    /^\*\*Most, 11 Jul 2026, 10:00: no asphalt .* \(16:00\): the asphalt had 41 °C/,
  ],
  [
    'session',
    'ile stopni miał asfalt i powietrze',
    /^\*\*Most, .* 10:00: .*asfalt miał 41 °C\. Temperatura powietrza nie .*\(16:00\): powietrze 26 °C/,
  ],
  // a note on something else is no answer by itself
  [
    'session',
    'what did i write down about the front end after this one',
    /^\*\*Nothing about that is recorded for this session\. .*“Sixth of 28”/,
  ],
  // what was measured is no note, and the slowest corner isn't where most time is lost
  [
    'session',
    'do i brake too early for turn 1, what does the logger say',
    /^\*\*This session was not recorded, .*T1, 11 Jul 2026: you begin to brake \d+ m/,
  ],
  [
    'track',
    'which corner am i slowest through',
    /T\d+ is the corner you go through slowest, at \d+/,
  ],
  ['track', 'in welcher kurve bin ich am langsamsten', /Am langsamsten fährst du durch T\d+/],
  ['track', 'cuál es la curva más lenta', /más despacio es T\d+/],
  ['track', 'in which corner do i lose most time', /you lose most in T\d+/],
  // of the day's rides, only the recording has single laps, and its figures are compared with none
  ['event', 'how consistent were my laps that day', /4 clean laps .*11 Jul 2026, 16:00/],
  [
    'event',
    'was my top speed higher in the last session than in the first',
    /16:00, top speed: \d+ km\/h\. No other ride of that day/,
  ],
  [
    'event',
    'how hot was the track and did it affect my times',
    /the asphalt had 41 °C.*cannot be told/,
  ],
  // the last ride is the one that ended last
  ['track', 'analyze my last session', /^\*\*Most, 11 Jul 2026, 16:00: best lap/],
  ['event', 'what should i adjust', /^\*\*Most, 11 Jul 2026, 16:00: best lap/],
  ['track', 'how hot was the asphalt in july', /41 °C.*air 26 °C \(16:00\)/s],
])('%s, %j is answered with %s', async (category, customQuestion, answer) => {
  newDay()
  wait()
  const entityId = asked[category]
  const told = await askCoach(rider, {
    category,
    entityId,
    customQuestion,
    questionTemplate: 'custom',
  })
  // Answers may hold no-break spaces, such as between a figure and its unit. They become plain
  // spaces here so that the patterns can be typed with ordinary ones.
  expect(told.replace(/[\u00a0\u202f]/g, ' ')).toMatch(answer)
})

test('the lap of a top speed is one of the recording that was told', async () => {
  newDay()
  // With as const the category and template stay literal types; as plain strings they would not
  // fit the request.
  const about = {
    category: 'session',
    entityId: asked.session,
    questionTemplate: 'custom',
  } as const
  await askCoach(rider, { ...about, customQuestion: 'what was my top speed' })
  wait()
  // "That" names no figure, so this has to come after the question about the top speed, for the
  // same session.
  const told = await askCoach(rider, { ...about, customQuestion: 'which lap was that on?' })
  // The race asked about has 8 laps, so "of 4" proves that the lap is counted within the
  // recording. The spaces are not replaced here, which is why a dot stands between the figure and
  // km/h.
  expect(told).toMatch(/^\*\*Most, 11 Jul 2026, 16:00, \d+.km\/h: on \d laps? of 4, number/)
})
