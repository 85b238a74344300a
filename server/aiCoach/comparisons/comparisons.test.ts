/*
 * Puts riders' questions in English, Polish, German and Spanish to the coach and matches the reply
 * against a pattern. One season is set up for the whole file, and beforeAll adds a second track,
 * tires, a motorcycle and five sessions to it through the same posts a rider would make. Each case
 * then names a category and one or more messages, which lastOf takes in order, and the text it
 * returns is checked. The expected gaps, temperatures and tires follow from the values added here,
 * so changing one of them breaks several cases at once.
 */
import { beforeAll, expect, test } from 'vitest'
import type { AiCoachCategory } from '@/contract/aiCoach'
import { seasonToAsk } from '@/test/season'

/**
 * Awaited at the top level, so the season exists before beforeAll and the cases use it.
 */
const { rider, season, lastOf } = await seasonToAsk()

/** Four days at another track, the first in June and the last today, on two sets of tires. */
beforeAll(async () => {
  // Gives back the new id, since the sessions below refer to the track and the tires by theirs.
  const add = async (path: string, body: object): Promise<string> =>
    (await rider.post(path, body)).body.data.id
  const most = { name: 'Most', location: 'Most', country: 'Czechia', length: 4212 }
  // Replaces the track of the season, so it has to be set before the loop reads it for the
  // sessions. The setup stays the one the season came with.
  season.track = await add('/tracks', most)
  // Shared by both tires, which differ in compound and unique id; the question about other tires
  // than in July therefore expects Soft and Medium.
  const slick = { make: 'Torvik', model: 'Apex GP', type: 'Slick', orientation: 'Rear' }
  const [medium, soft] = [
    await add('/tires', { ...slick, compound: 'Medium', uniqueID: 'M1' }),
    await add('/tires', { ...slick, compound: 'Soft', uniqueID: 'S1' }),
  ]
  // A second motorcycle for the question about mileage, where the expected difference to this one
  // is 8,000 km.
  await add('/motorcycles', { bikeMake: 'Kestrel', bikeModel: 'K1000', odometer: 4000 })
  // Best laps are in milliseconds, and the cases work with their differences. From 112,000 to
  // 109,000 is the 3.0 s gained since early June; July's 111,000 is 1.0 s slower than late June's
  // 110,000 and 2.0 s slower than the last day. A lap of 1:48 is 1.0 s away and 1:40 is 9.0 s.
  // July's 34 °C against 24 °C in late June gives the questions about heat something to find, and
  // both months share the medium tire.
  for (const [date, bestLapTime, airTemperature, rearTireId] of [
    ['2026-06-06T08:00:00Z', 112_000, 20, medium],
    ['2026-06-27T08:00:00Z', 110_000, 24, medium],
    ['2026-07-11T08:00:00Z', 111_000, 34, medium],
    ['2026-08-08T08:00:00Z', 110_500, 24, soft],
    ['2026-09-20T08:00:00Z', 109_000, 22, soft],
  ])
    await add('/sessions', {
      trackId: season.track,
      setupId: season.setup,
      type: 'practice',
      numberOfLaps: 8,
      date,
      bestLapTime,
      airTemperature,
      rearTireId,
    })
})

// Many messages lack accents or are loosely spelled on purpose of the case, like "ktore okrazenie"
// or "q" for "que". With two messages, the second leans on the first. A pattern that begins with
// ^\*\* demands that the reply opens with that bold verdict, and (?!Tak) that it does not open
// with a yes.
test.each<[AiCoachCategory, string[], RegExp]>([
  [
    'progress',
    ['am i more consistent than last year'],
    /Nothing of that kind is recorded for 2025/,
  ],
  // the days that are meant
  ['track', ['how much did i gain since my first day in june'], /3\.0 s quicker.*1:52\.000/],
  ['track', ['war ich ende juni schneller als anfang juni'], /^\*\*Ja, .*2,0 s.*1:50,000/],
  [
    'track',
    ['July was slow. How much slower than late June?'],
    /1\.0 s slower: best lap 1:51\.000/,
  ],
  ['track', ['en julio fui más lento que en junio?'], /^\*\*Sí, .*1,0 s/],
  ['track', ['jak się zmieniały moje czasy tutaj od czerwca'], /O 3,0 s szybciej.*1:52,000/],
  ['track', ['am i better or stuck like a lorry in july'], /3\.0 s quicker/],
  // what somebody else says or rides
  ['track', ['mein vater meint, ich bin langsamer als im juli, hat er recht?'], /^\*\*Nein, 2,0 s/],
  ['track', ['a mate reckons he did a 48 flat, how far off am i'], /1\.0 s slower than 1:48/],
  ['progress', ["my wife says i'm not getting quicker, is she right?"], /^\*\*No: .*quicker/],
  ['track', ['kumpel sagt ich war nicht schneller als im juli, stimmts?'], /^\*\*Nein, 2,0 s schn/],
  ['progress', ['kolega twierdzi, że stoję w miejscu, prawda?'], /^\*\*(?!Tak).*szybciej/],
  // one track that is named stands for no other
  [
    'progress',
    ['am i actually getting faster or just at most'],
    /^\*\*Not only at Most: Brno.*Most/,
  ],
  ['progress', ['werde ich überall schneller oder nur in brno'], /^\*\*Nicht nur dort .*Most/],
  // learning shows in the times, not in how much was ridden
  [
    'progress',
    ['auf welcher strecke hab ich am meisten dazugelernt'],
    /schneller geworden .*: Brno/,
  ],
  ['progress', ['en qué circuito he aprendido más'], /^\*\*Donde más has mejorado: Brno/],
  // why laps differ
  [
    'session',
    ['warum war ich in dem turn so ungleichmässig'],
    /ziemlich gleichmäßig: 8 saubere Runden.*Runde 1 .*Boxengasse.*Runde 11 /,
  ],
  [
    'session',
    ['ktore okrazenie bylo najlepsze i czemu reszta wolniejsza'],
    /najlepsze było okrążenie nr 4.*nr 7 .*błąd.*Pozostałe były wolniejsze/,
  ],
  ['session', ['which was my best lap', 'why was the last one so slow'], /lap 11 .*pit lane/],
  ['session', ['aqui fui mejor o peor q en la d antes'], /^\*\*El 28 jun 2026, .*más rápido/],
  // the first session of a day that is on
  [
    'progress',
    ['what time is my first session today'],
    /^\*\*Your first session today was at 10:00/,
  ],
  // the fuel of a lap is no length of it
  ['track', ['ile paliwa schodzi na jedno okrazenie'], /zużycia paliwa nie zapisano/],
  // aims
  ['track', ['quiero hacer 1:48 aquí, ¿es realista?'], /faltan 1,0 s.*Es realista/],
  ['track', ['i want a 1:40 here next year, is that realistic?'], /9\.0 s to go.*Ambitious/],
  // what was different, and what was the same
  [
    'track',
    ['im juli langsamer als ende juni: am fahrwerk was geändert oder nur die hitze?'],
    /keine Änderung.*damals 24 °C, jetzt 34 °C.*Hitze/,
  ],
  ['track', ['do i have other tires on today than in july?'], /^\*\*Yes\..*Soft.*Medium/],
  ['track', ['was i quicker in june than in july?', 'on the same tires?'], /^\*\*Yes\. The same/],
  [
    'track',
    ['lepiej mi tu szło w czerwcu czy w lipcu?', 'z czego to wynika?'],
    /24 °C, teraz 34 °C/,
  ],
  ['track', ['quicker today than in july, is that the tires or me?'], /^\*\*Not only the tires/],
  // between tracks and motorcycles
  [
    'track',
    ['bin ich hier langsamer als in brünn, oder ist die runde nur länger?'],
    /km\/h.*5,403 km/,
  ],
  ['progress', ['where did i improve more, at brno or at most?'], /^\*\*More at Brno: 3\.7 s/],
  [
    'progress',
    ['which track did i ride most this year?', 'and where least?'],
    /^\*\*The least: Most/,
  ],
  [
    'motorcycle',
    ['hat die yamaha mehr kilometer drauf als die kestrel?'],
    /8\.000 km mehr als Kestrel/,
  ],
])('of %s, %j is answered with %s', async (category, messages, expected) => {
  // Patterns without ^ may match anywhere in the reply. A dot does not match a line break, so
  // parts joined by .* have to stand on one line.
  expect(await lastOf(category, messages)).toMatch(expected)
})
