/*
 * Puts questions in English, German, Spanish and Polish to the coach of one running app and
 * matches the answers against patterns. The setup gives a team of two a finished sprint race and
 * two events, then a large table and several single tests ask about them through one helper. The
 * database, the clock and the count of questions are shared and never reset, so the order of the
 * tests matters: the later ones start a stint, add a race and withdraw a permission, and whatever
 * follows them sees that.
 */
import { beforeAll, expect, test } from 'vitest'
import type { Language } from '@/contract/languages'
import { raceDay } from '@/test/raceDay'
import { askCoach } from '@/test/season'
import type { Person } from '@/test/serve'

const { app, manager, rider, teamId, memberId, draft, send, started, at } = await raceDay()
const { trackId } = draft
/** The events on whose pages questions are asked. */
const events = { race: '', later: '' }

beforeAll(async () => {
  const run = (sql: string, ...values: string[]) => app.database.prepare(sql).run(...values)
  // Fixed names let the patterns tell the two riders apart, and let a question name one of them by
  // first name alone.
  run(`UPDATE user SET name = 'Mira Lang' WHERE id = ?`, manager.id)
  run(`UPDATE user SET name = 'Lea Novak' WHERE id = ?`, rider.id)
  // Lea Novak gets no number here; the row that asks for hers expects to read that none is
  // recorded.
  run(`UPDATE enduranceRider SET riderNumber = '27' WHERE riderId = ?`, manager.id)
  // Two weeks before the event of 27 June, so this race is the one looked back on.
  const raceDate = '2026-06-13T14:00:00.000Z'
  const sprint = { teamId, trackId, raceName: 'June Cup', raceDate, numberOfLaps: 12 }
  const { sprintRace } = (await manager.post('/sprint-races', sprint)).body
  for (const { id } of [manager, rider])
    await manager.post(`/sprint-races/${sprintRace.id}/riders`, {
      riderId: id,
      isMainRider: id === manager.id,
    })
  // Has no WHERE and so completes every sprint race there is; the August Cup is posted by a later
  // test and stays out of its reach.
  run(`UPDATE sprintRace SET phase = 'COMPLETED'`)
  // 127.5 seconds are read back as 2:07.500, or 2:07,500 in German and Spanish. The manager gets
  // neither place nor lap, which is why a comparison of the two riders finds no race with laps of
  // both.
  run(
    'UPDATE sprintRider SET finishPosition = 9, actualBestRaceTime = 127.5 WHERE riderId = ?',
    rider.id,
  )
  const add = async (startDate: string): Promise<string> =>
    (await manager.post('/events', { trackId, startDate })).body.data.id
  // One event falls on the day of the endurance race, the other on a day without a race of the
  // team, so questions on the second page must not be answered from the first.
  events.race = await add('2026-06-27T06:00:00.000Z')
  events.later = await add('2026-08-01T06:00:00.000Z')
  await started()
})

type Page = 'progress' | keyof typeof events
/**
 * Counts the questions of the whole file, not of one test, since the clock is set from it and
 * should move forward from test to test.
 */
let asked = 0

/** The answer to the last of several messages. */
async function answerTo(person: Person, page: Page, messages: string[], locale: Language = 'en') {
  // Moves all stored messages back a day before each conversation, so that the questions of an
  // earlier test don't stand directly before the first one of this test. The format keeps
  // milliseconds and the Z, the same shape as an ISO string, so the times still sort as text.
  app.database
    .prepare(`UPDATE message SET createdAt = strftime('%Y-%m-%dT%H:%M:%fZ', createdAt, '-1 day')`)
    .run()
  let answer = ''
  for (const customQuestion of messages) {
    // The count goes up before the division, in minutes: the first question is asked at 0.1, the
    // tenth at 1.
    at(++asked / 10) // nobody asks so many questions a minute
    // Awaited one by one, because a follow-up such as "and lea?" takes its meaning from the
    // question stored before it.
    answer = await askCoach(person, {
      category: page === 'progress' ? page : 'event',
      entityId: page === 'progress' ? null : events[page],
      questionTemplate: 'custom',
      customQuestion,
      locale,
    })
  }
  // Number and date formats may put no-break spaces between figure and unit; turned into plain
  // ones, they match the spaces typed in the patterns.
  return answer.replace(/[\u00a0\u202f]/g, ' ')
}

// Each row holds language, page, messages and the pattern for the last answer. Pages are given by
// key, since the table is built before the setup has filled in the ids. Without the s flag a dot
// stops at a line break, so the parts of a pattern must stand in one line of the answer.
test.each<[Language, Page, string[], RegExp]>([
  ['en', 'progress', ['who goes first in the race', 'how long is it'], /hours of Brno.* 3 hours/],
  ['de', 'progress', ['wer fährt den ersten stint'], /zuerst Mira Lang \(du\), danach Lea Novak/],
  ['en', 'progress', ['who rides last in the race'], /Three.* last stint: Mira Lang/],
  ['es', 'race', ['a q hora es la carrera', 'y con quien la corro'], /contigo: Lea Novak/],
  ['pl', 'race', ['o ktorej start wyscigu i ile trwa'], /trwa od \d+:00; .*3 godziny/],
  ['es', 'progress', ['a mi cuantos relevos me tocan'], /para Mira Lang \(tú\): 2 \(/],
  ['de', 'race', ['welche startnummer hab ich eigentlich'], /Mira Lang \(du\): Startnummer 27/],
  ['en', 'race', ['which number has lea'], /^\*\*Lea Novak: no start number is recorded/],
  ['pl', 'race', ['z ktorego pola startuje'], /pole startowe nie jest zapisane/],
  ['en', 'progress', ['how did our team do in the june cup'], /June Cup, .*: Lea Novak place 9/],
  ['de', 'progress', ['an wie vielen teamrennen hab ich teilgnommen'], /: 1\b.*June Cup.*läuft/],
  ['en', 'progress', ['who is fastest in my team at brno'], /Lea Novak 2:07\.500 \(June Cup/],
  ['de', 'progress', ['was ist unser ziel im rennen'], /Three hours.*Durchschnittsrunde: 2:00/],
  [
    'en',
    'progress',
    ['how many laps in my next stint', 'and lea?'],
    /hours of Brno.* Lea Novak: \d+ laps/,
  ],
  [
    'pl',
    'progress',
    ['ile postojów w boksie planujemy w wyścigu'],
    /zaplanowane postoje w boksie: 2/,
  ],
  [
    'es',
    'progress',
    ['quien se sube despues d mi en la carrera'],
    /después de Mira Lang \(tú\): Lea/,
  ],
  [
    'de',
    'progress',
    ['wie viel sprit brauchen wir für das rennen'],
    /l Sprit für das ganze Rennen/,
  ],
  ['en', 'progress', ['who of us has the best pace in the race'], /average laps planned: .*2:00/],
  ['en', 'progress', ['am i quicker than lea'], /^\*\*No race of your team there has laps of both/],
  ['en', 'progress', ['how many laps at brno do 20 litres last'], /20 litres last \d+ laps/],
  // for the track where he rides next, and not what he packs
  ['en', 'progress', ['how much fuel do i need for 100 km'], /100 km\. .*about 13 litres/],
  ['en', 'race', ['when am I riding next after this', 'is that one booked'], /1 Aug 2026/],
  [
    'en',
    'progress',
    ['when do i ride in the race', 'who is on after lea'],
    /after Lea Novak: Mira/,
  ],
  [
    'en',
    'progress',
    ['how many laps for each rider in the endurance race'],
    /Mira Lang \(you\): \d+ laps, Lea/,
  ],
  ['de', 'progress', ['sind wir im rennen hinter dem plan'], /noch ist kein Stint eingetragen/],
  ['pl', 'progress', ['w wyscigu po ilu minutach pierwsza zmiana'], /pierwsza zmiana po \d+ min/],
  [
    'en',
    'race',
    ['the kids are coming, i mean when am i done today'],
    /your last stint is planned to end/,
  ],
  // a turn of today is no next event, for whoever goes on about the weather
  ['pl', 'race', ['o ktorej mam nastepny wyjazd?', 'będzie padać?'], /^\*\*Brno, 27 cze 2026/],
  ['es', 'progress', ['cuando es mi proxima rodada despues de esta'], /^\*\*Brno, 1 ago 2026/],
  // the next stint, whoever has it, and what goes on about that one
  [
    'pl',
    'race',
    ['kto jedzie następną zmianę i o której?', 'a ile okrążeń ma zrobić?'],
    /Three hours of Brno, [^:]*: \d+ okrąże\S+ \(\d+:\d+\)\./,
  ],
  ['de', 'race', ['wer fährt den nächsten stint'], /als Nächstes fährt Mira Lang \(du\), ab/],
  ['pl', 'race', ['kto z druzyny dzis jedzie'], /^\*\*Zawodnicy w Three hours of Brno: .*Lea/],
  // the last race isn't the one that is on
  ['en', 'race', ['which place did we get in our last race'], /June Cup.*Lea Novak place 9/],
  ['es', 'progress', ['que tiempos hace lea en brno'], /^\*\*Lea Novak, Brno: 2:07,500/],
  [
    'en',
    'progress',
    ['what times does lea do at brno', 'is she quicker than me'],
    /^\*\*No race of your team there has laps of both/,
  ],
  [
    'de',
    'progress',
    ['wie teilen wir bei 6 stunden zu zweit die stints am besten auf'],
    /Bei \d+ min pro Stint sind das \d+.*für jeden \d/,
  ],
  ['en', 'progress', ['do any of my dates clash'], /^\*\*No, nothing in your calendar overlaps/],
  // whom an answer passes over
  [
    'en',
    'progress',
    ['are my laps more even than those of lea'],
    /^\*\*This does not take Lea Novak into account/,
  ],
  ['en', 'later', ['how long is the race'], /^\*\*No race of your team .* 1 Aug 2026/],
  ['pl', 'progress', ['kiedy mamy wyscig i kto jedzie'], /hours of Brno.*razem z Tobą: Lea Novak/],
  ['en', 'progress', ['how much fuel do i put in for a 12 lap race'], /12 laps take \d/],
  ['de', 'race', ['schafft lea es bis dahin die reifen zu wechseln'], /bleiben (nur )?\d+ min/],
])('in %s on the page "%s", %j is answered from the races of the team', async (...row) => {
  const [locale, page, messages, answer] = row
  // The manager asks in every row, so "you", "du" and "tú" stand beside Mira Lang.
  expect(await answerTo(manager, page, messages, locale)).toMatch(answer)
})

test('whoever asks for the gap to the fastest reads his own place and lap', async () => {
  // This name hides the counter within the test only; the helper goes on counting with the outer
  // one.
  const asked = 'how much am i missing to the fastest guys in my last race'
  expect(await answerTo(rider, 'progress', [asked])).toMatch(
    /^\*\*The times of other riders are not recorded\. June Cup.*in place 9.*lap: 2:07\.500/,
  )
})

test('whoever looks back on his races reads how each went, and which targets he reached', async () => {
  // Set here and not in the setup, so the answers before this test are given without a target. The
  // best lap of 127.5 misses 127 by half a second, hence 0 of 1.
  app.database
    .prepare('UPDATE sprintRider SET targetRaceTime = 127 WHERE riderId = ?')
    .run(rider.id)
  expect(await answerTo(rider, 'progress', ['wie sind meine rennen gelaufen'], 'de')).toMatch(
    /June Cup, 13\.06\.2026: Platz 9; beste Runde 2:07,500/,
  )
  // The s flag lets the pattern run from the count in one line to the missed race in a later one.
  expect(await answerTo(rider, 'progress', ['did i reach my goals this year'])).toMatch(
    /: 0 of 1\..*race missed \(2:07\.500, target 2:07\.000\)/s,
  )
})

// Each question uses words that also occur in questions about the race. The pattern looks for
// traces of an answer from the team's races and leaves open what is said instead.
test.each<[Page, string]>([
  ['race', 'which group goes first'],
  ['race', 'what should i eat before the race'],
  ['progress', 'how long is the race track at brno'],
  ['progress', 'when is the next motogp race on tv'],
  ['progress', 'my pace drops in long stints, how do i train that'],
  ['later', 'how many laps was my last stint'],
])('on the page "%s", "%s" is about no race of the team', async (page, text) =>
  expect(await answerTo(manager, page, [text])).not.toMatch(
    /Mira Lang|the race takes|it starts at/,
  ),
)

test('whoever asks what a team mate has to do reads the tasks of that one, on any page', async () => {
  // Assigned to the rider while the manager asks, so the answer has to follow the name in the
  // question and not the person asking.
  const task = { teamId, title: 'Patch the fairing', assignedToId: rider.id, priority: 'HIGH' }
  await manager.post('/tasks', task)
  for (const question of ['what does lea have to do today', 'co lea ma dzis do zrobienia'])
    expect(await answerTo(manager, 'race', [question])).toMatch(
      /^\*\*Lea Novak[^\n]*Patch the fairing/,
    )
})

test('a turn whose time has passed is not told as one ahead', async () => {
  // Must come after the table, where one row expects that no stint is entered yet. No end is sent,
  // so Mira Lang remains out by the records.
  await send('stints/start')
  // The next two questions are asked at minutes 75.1 and 75.2, and later tests go on from there.
  asked = 750 // an hour and a quarter after the start
  for (const question of ['when do i go out next', 'how many stints have i got left today'])
    expect(await answerTo(rider, 'progress', [question])).toMatch(
      /^[^\n]*It is past \d+:\d\d; by the records, Mira Lang is still out/,
    )
})

test('the next race is no other day at the track', async () => {
  // Eight days after the event of 1 August, which is nearer but no race.
  const raceDate = '2026-08-09T14:00:00.000Z'
  const sprint = { teamId, trackId, raceName: 'August Cup', raceDate, numberOfLaps: 12 }
  const { sprintRace } = (await manager.post('/sprint-races', sprint)).body
  await manager.post(`/sprint-races/${sprintRace.id}/riders`, {
    riderId: manager.id,
    isMainRider: true,
  })
  // The lookahead, with the s flag, rejects 1 August anywhere after the name of the race, in later
  // lines too.
  expect(await answerTo(manager, 'progress', ['kiedy następny wyścig'])).toMatch(
    /^\*\*Brno, 9 sie 2026, August Cup(?!.*1 sie)/s,
  )
})

test('whoever may not open the races of the team reads nothing from them', async () => {
  const question = 'who rides the first stint in the race'
  // Asked first with the permission still in place; this shows that the question does get the
  // name, so its absence below comes from the permission.
  expect(await answerTo(rider, 'progress', [question])).toMatch(/first Mira Lang/)
  const permissions = { canViewRaceStrategy: false }
  // Stays withdrawn afterwards, so a test that needs the rider to read about races has to stand
  // before this one.
  await manager.put(`/teams/${teamId}/members/${memberId(rider)}/permissions`, { permissions })
  expect(await answerTo(rider, 'progress', [question])).not.toMatch(/first Mira Lang/)
})
