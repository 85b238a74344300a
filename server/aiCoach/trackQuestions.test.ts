/*
 * Asks the coach questions in several languages and matches the answers against patterns. One
 * rider and his season serve all tests: beforeAll adds recordings at Most, a second track without
 * rides and a goal at Brno, and `pages` says which record a question is asked about. The tests
 * after the two tables add races, notes and sessions to the same rider. Their order matters for
 * that reason: the tables expect 2:07.481 as the best lap at Brno, which a later test beats with a
 * race.
 */
import { beforeAll, expect, test } from 'vitest'
import type { AiCoachCategory } from '@/contract/aiCoach'
import type { Session } from '@/contract/sessions'
import { record } from '@/test/recording'
import { circuit, drawn } from '@/test/road'
import { addLicenceAndTeam, askCoach, seasonToAsk } from '@/test/season'

/**
 * Awaited at the top of the module and not in beforeAll, because `pages` below reads the ids of
 * the season while the module loads.
 */
const { rider, season, wait, newDay } = await seasonToAsk()

/**
 * The tables name a page by its key and not by its id: they are built before beforeAll runs, when
 * the ids of "most" and "morning" aren't known yet.
 */
type Page = 'brno' | 'most' | 'progress' | 'session' | 'morning'
/**
 * An id of null means two things here. For "most" and "morning" it is filled in by beforeAll,
 * while "progress" keeps it, since that page is about no single record.
 */
const pages: Record<Page, { category: AiCoachCategory; entityId: string | null }> = {
  brno: { category: 'track', entityId: season.track },
  most: { category: 'track', entityId: null },
  progress: { category: 'progress', entityId: null },
  session: { category: 'session', entityId: season.session },
  morning: { category: 'session', entityId: null },
}

/** Rides at Most, recorded in the dry and in the wet, with a mistake in one corner. */
async function recordRides() {
  // The point and the length are the same as those of the track posted below, so that the
  // recordings lie on that track. The question about the track's length expects this number, too,
  // as 4.212 km.
  const outline = drawn(circuit, [50.52, 13.6], 4212)
  // Both rides have five laps and go wrong in the second one at the same place; only the size of
  // the mistake differs.
  const ride = (startsAt: string, early: number) =>
    record({ outline, startsAt, laps: 5, mistakes: [{ lap: 2, at: 1500, early }] })
  // The dry ride is on 11 July and the wet one on 1 August, and the answers are told apart by
  // these dates. The wet one is the later, so "and last time" has to lead to August.
  const [dry, wet] = [ride('2026-07-11T12:00:00.000Z', 60), ride('2026-08-01T08:00:00.000Z', 200)]
  // The line has two ends with a latitude and a longitude each. They are unpacked straight into
  // the names that the track is posted with.
  const [[startFinishLat1, startFinishLng1], [startFinishLat2, startFinishLng2]] = dry.lineAcross(0)
  const line = { startFinishLat1, startFinishLng1, startFinishLat2, startFinishLng2 }
  const place = { location: 'Most', country: 'Czechia', latitude: 50.52, longitude: 13.6 }
  // One line besides the one at 0 divides the lap in two: sector 1 ends at 2000, and sector 2 is
  // the rest. That is why questions may ask for a sector 2 although only number 1 is posted.
  const [[lat1, lng1], [lat2, lng2]] = dry.lineAcross(2000)
  const sectors = [{ sectorNumber: 1, lat1, lng1, lat2, lng2 }]
  const track = { name: 'Most', length: 4212, ...place, ...line, sectors }
  const { body } = await rider.post('/tracks', track)
  const trackId = body.data.id
  for (const { samples } of [dry, wet]) {
    // The track must exist by now, as the samples are sent with its id. They say nothing of the
    // weather, so that is patched onto the session that comes back.
    const sent = await rider.post('/telemetry/sessions', { trackId, fusedTrajectory: samples })
    // Compares the arrays themselves and not their contents. It works because the loop hands on
    // the very object that `wet` holds; a copy of the samples would make both sessions dry.
    const conditions = { isWet: samples === wet.samples }
    await rider.patch(`/telemetry/sessions/${sent.body.data.id}`, conditions)
  }
  pages.most.entityId = trackId
  // Nobody rides here. The track is there for questions that name another one than the page does,
  // by its country or its name, and expect 5.922 km.
  const other = { name: 'Slovakia Ring', location: 'Orechová Potôň', country: 'Slovakia' }
  await rider.post('/tracks', { ...other, length: 5922 })
}

/** The rider aims at 2:06.5 in a race of his team at Brno. */
async function setGoal() {
  // Has to come first, as the team is read from the rider's account right after it.
  await addLicenceAndTeam(rider)
  const teamId = (await rider.get('/teams/my-team')).body.team.id
  const race = { teamId, raceName: 'Autumn Sprint', raceDate: '2026-09-27T14:00:00.000Z' }
  const { body } = await rider.post('/sprint-races', {
    ...race,
    trackId: season.track,
    numberOfLaps: 12,
  })
  // Qualifying times are in seconds, unlike the lap times of sessions, which are in milliseconds.
  // 126.5 is 2:06.500, and from the best lap of 2:07.481 that is 0.981 s, hence the "0,98 s" in
  // the German answer.
  const entry = { riderId: rider.id, isMainRider: true, targetQualifyingTime: 126.5 }
  await rider.post(`/sprint-races/${body.sprintRace.id}/riders`, entry)
}

beforeAll(async () => {
  const sessions: Session[] = (await rider.get('/sessions')).body.data
  // The date is in UTC: 07:40 is 9:40 at Brno in June, the hour that the answers about this
  // session show.
  const morning = sessions.find(({ date }) => date.startsWith('2026-06-28T07:40'))
  pages.morning.entityId = morning!.id
  // Fills in the id of "most", without which the questions on that page would be about no track.
  await recordRides()
  await setGoal()
})

// `^\*\*` ties a pattern to the bold head of the answer, and `[^*]*` keeps it inside. A `(?!…)`
// says what must not be told, and the `s` flag lets a dot run on into the facts. Numbers follow
// from the best lap at Brno, 2:07.481: a friend's 2:10 is 2.519 s slower and gives "2,5 s", and a
// second off that best is 2:06.481. Decimals have a comma in German, Polish and Spanish.
test.each<[Page, string, RegExp]>([
  // whoever compares this session with another one hears how this one did
  ['morning', 'cuánto mejoré contra la segunda tanda?', /lento: .* 9:40\) frente a .* 11:20/],
  [
    'morning',
    'how much did I improve on the second session?',
    /slower: .* 9:40\) against .* 11:20/,
  ],
  // "cuánta" names none of several sessions
  [
    'morning',
    'cuanta diferencia hay entre mi mejor vuelta y la media de la tanda',
    /^\*\*[^*]* entre tu mejor vuelta \(2:08,900\)/,
  ],
  ['brno', 'how much slower is my average than my best lap', /^\*\*\d\.\d+ s between your best/],
  ['morning', 'im Juni lief es super, welches Setup hatte ich in diesem Turn?', / 9:40: /],
  // what somebody says is no part of the question, but the ride that the rider tells of is
  [
    'brno',
    'venía chocha y me dice una que antes yo andaba más rápido, cuál es mi mejor vuelta acá?',
    /^\*\*Brno: tu mejor vuelta es/,
  ],
  [
    'brno',
    'that last one felt like flying. did I beat my PB?',
    /^\*\*No, .* \(Brno, 22 Aug 2026\)/,
  ],
  // what was gained so far is no gain of something that is planned
  ['brno', 'wyprzedzę pod żółtą flagą, ile sekund to daje?', /^(?!.* szybciej)/s],
  [
    'brno',
    'new pads are in, how many seconds will that gain me?',
    /^\*\*(Your records do not tell|Mostly it’s you)/,
  ],
  [
    'progress',
    'wo soll ich als nächstes ansetzen?',
    /^\*\*Nächstes Mal, Brno: Komm zwei Runden früher herein/,
  ],
  // a friend's time is compared with, but the rider's own one isn't a friend's
  ['brno', 'max fährt hier 2:10, bin ich besser?', /^\*\*Brno: Du bist 2,5 s schneller als 2:10/],
  ['brno', 'mi primo hace 2:05 aqui, voy peor?', /^\*\*Brno: vas 2,5 s más lento que 2:05/],
  [
    'brno',
    'if i take a second off my best here, what lap is that',
    /^\*\*Brno: that would be 2:06\.481/,
  ],
  // "achten" is no eighth corner, and the slowest corner is no chicane
  ['brno', 'auf was soll ich in der schikane achten', /^\*\*Brno: Keine deiner .* Schikane/],
  ['brno', 'na co uwazac w szykanie', /Brno: żadna z Twoich notatek .* szykanie/],
  // the asphalt isn't the air, whatever else is told of that day
  [
    'session',
    'cuantos grados habia en el asfalto aquel dia, me acuerdo q nos asabamos',
    /^\*\*Brno.*temperatura del asfalto no está/,
  ],
  ['session', 'how many laps till i was up to speed', /lap \d+ was the first within 1\.0 s/],
  // the track with the most time spent, and not with the most time lost
  ['progress', 'na jakim torze spędziłam najwięcej czasu', /^\*\*Najczęściej odwiedzany tor: /],
  ['progress', 'where have I spent the most time riding?', /^\*\*Most ridden track: /],
  // where to begin without corner times, and "first" is no corner
  [
    'brno',
    'which corners should i work on first here',
    /^\*\*Brno: no corner times .* longest straights/,
  ],
  // what to take care of in the wet is told by no lap times
  [
    'brno',
    'never been here in the rain, where do i have to be careful',
    /^\*\*Slippery on any wet track/,
  ],
  ['most', 'na co tu uważać jak pada', /^\*\*Na każdym mokrym torze/],
  ['most', 'what was my best lap when it last rained here', /^\*\*Most, wet, 1 Aug 2026/],
  // the first lap is slow in any weather
  ['session', 'why was my first lap so much slower than the rest?', /lap 1 .* out of the pit lane/],
  // an address, but not that of a neighbour
  ['brno', 'in welchem Land liegt das hier?', /^\*\*Brno (liegt|ist)/],
  // ten years ago, in words or figures
  ['brno', 'how many laps did I do here ten years ago?', /, 2016: no session/],
  ['brno', 'ile okrążeń zrobiłem tu 10 lat temu?', /, 2016: brak/],
  ['brno', 'wie viele Runden bin ich hier vor zehn Jahren gefahren?', /, 2016: Keine/],
  [
    'brno',
    'hace diez años me quebre la clavicula aca, ya ni me acuerdo de cual lado era',
    /^\*\*Entendido/,
  ],
  // a gear is no corner
  [
    'brno',
    'ando perdida con las marchas, en q curva dije que iba en segunda?',
    /^\*\*Brno: (no tienes notas|ninguna de tus notas)/,
  ],
  [
    'brno',
    'w którym zakręcie jadę na dwójce?',
    /^\*\*Brno: (nie masz notatek|żadna z Twoich notatek)/,
  ],
  ['progress', 'w ktorym miechu najwiecej latalem po torze', /^\*\*Miesiąc/],
  // a track that is called by its country, in any language
  ['brno', '¿Cuánto mide el de Eslovaquia?', /^\*\*Slovakia Ring: una vuelta son 5,922 km/],
  ['brno', 'ile ma długości tor na Słowacji', /^\*\*Slovakia Ring: jedno okrążenie to 5,922 km/],
  // lap times of two tracks can't be compared
  [
    'most',
    'wat fehlt mir da noch auf meine bestzeit von bruenn',
    /^\*\*Deine besten Runden: Most \d.*, Brno \d.* verschieden lang/,
  ],
  [
    'most',
    'cuánto me falta para igualar lo que hago en Brno',
    /^\*\*Tus mejores vueltas: Most \d.*, Brno \d.* no se pueden comparar/,
  ],
  // what to do about a sector are its own corners
  [
    'most',
    'wo lass ich da am meisten liegen, welcher Sektor, und was kann ich dagegen machen',
    /in Sektor 2, .*Most, Sektor 2: Fang mit T8 an/s,
  ],
  ['most', 'what do i work on in sector 1', /^\*\*Most, Sector 1: begin with T[1-6],/],
  ['most', 'am i quicker here than at brno', /Most: there you are slower, \d+ km\/h/],
  ['most', 'where do i chuck away the most time', /^\*\*Most, 11 Jul 2026: you lose most in T\d/],
  ['most', 'welche ecke liegt mir da garnich', /Am meisten verlierst du in T\d/],
  ['most', 'was hat am meisten zeit gekostet', /Am meisten verlierst du in T\d/],
  ['most', 'what did it set me back all in', /^\*\*Most: no price is recorded/],
  ['most', 'wo verlier ich im regen', /^\*\*Most, 01.08.2026: Am meisten verlierst du in T\d/],
  ['most', 'where did i lose time in june', /^\*\*Not recorded: June 2026/],
  ['most', 'what’s the easiest tenth to find', /^\*\*Most: begin with T\d+/],
  ['most', 'what should i do differently here', /^\*\*Most: begin with T\d+, where you lose/],
  ['brno', 'where do i lose time', /^\*\*Brno: no recording shows where you lose time/],
  // whoever asks for his notes gets no advice
  ['brno', 'always run wide at t5, what did i scribble down for it', /^\*\*T5: you have no note/],
  ['brno', 'siempre me abro en la 3, qué apunté ahí', /^\*\*T3 .*frenada/],
  ['brno', 'am i getting faster here or just kidding myself', /^\*\*Brno: you are/],
  ['brno', 'apex on 3 early or late', /^\*\*T3, apex: late/],
  ['brno', 'ile jest zakrętów i w którą stronę', /: 14 zakrętów.*: zgodnie z ruchem/s],
  ['brno', 'wie weit bin ich von meinem ziel weg', /^\*\*Brno: Auf dein Ziel von 2:06,500.*0,98 s/],
  ['most', 'have i reached my goal here', /^\*\*Most: no goal is recorded/],
  // a month restricts the next question if it tells of riding, and not if it tells of an injury
  [
    'brno',
    'me rompí la clavícula aquí el año pasado, alta en marzo. ¿mejor tiempo?',
    /^\*\*Brno: tu mejor vuelta/,
  ],
  ['brno', 'my daughter was born in march. best lap?', /^\*\*Brno: your best lap/],
  ['brno', 'I was here in june. best lap?', /^\*\*Brno, June 2026/],
  // no record tells of others, and "R6 lap" is no sixth lap
  ['brno', 'what does the average guy with an R6 lap here', /^\*\*.*only tell of your own riding/],
  ['brno', 'was fährt ein normaler fahrer hier so für eine zeit', /nur deine eigenen Fahrten/],
  ['brno', 'my best before june 28', /^\*\*Brno, until 27 Jun 2026: .*2:11\.200/],
  ['brno', 'when was i last here before august', /^\*\*Brno: you last rode there on 28 Jun/],
  ['brno', 'najlepszy czas w każdym miesiącu', /sierpień 2026 2:08,305, czerwiec 2026 2:07,481/],
  ['brno', 'how much did i gain since my last visit', /0\.82 s slower than last time there/],
  ['progress', 'which track did i improve on most since last time', /^\*\*Brno: 0\.82 s slower/],
  ['progress', 'compare june and august', /^\*\*0\.82 s quicker on 28 Jun 2026/],
  ['progress', 'szybszy byłem w tym roku czy w zeszłym?', /^\*\*Nie mam zapisów z roku 2025/],
  ['progress', 'am i quicker than in my first season?', /^\*\*I have no records of 2025/],
  [
    'progress',
    'wia viel tag wor i im herbscht uf da strecke',
    /^\*\*01\.09\.2026 – 30\.11\.2026: /,
  ],
  ['progress', 'my best lap at the slovakiaring', /Slovakia Ring/],
  ['progress', 'when did my season start?', /first recorded session on \d+ \w+ 2026/],
  ['progress', 'voy más rápido por la mañana o por la tarde', /^\*\*Por la tarde/],
  ['brno', 'which corner is my worst, sure i wrote something down', /your notes on \d+ corner/],
  ['brno', 'which corner did i note to brake later for', /none of your notes on a corner says/],
  [
    'brno',
    'en que curva dije yo que me colaba siempre, lo tengo apuntao no?',
    /ninguna de tus notas sobre una curva dice eso/,
  ],
  ['brno', 'in welcher kurve bin ich gestürzt oder hab was notiert', /Sturz.*Deine Notizen zu/s],
  [
    'brno',
    'in which corner did i crash according to my notes',
    /no crash is noted(?!.*your notes on)/s,
  ],
  // minutes are no corner
  ['brno', 'apuntes q tenga yo de las curvas de aqui, salgo en 5', /^(?!.*T5)[^]*T3/],
  ['most', 'did it rain any of the days i was here', /^\*\*Most: wet on 1 Aug 2026, out of 2 days/],
  ['most', 'czy padało tu kiedykolwiek', /^\*\*Most: mokro 1 sie 2026/],
  // "that day" is asked about one of its two sessions
  ['morning', 'how cold was the asphalt that day', /no asphalt.*Dry, air 21 °C \(9:40\)/s],
  // a film and its place are no part of the question
  [
    'progress',
    'ogladalam wczoraj film o TT, tam to sie dopiero rozbijaja. ile dni na torze w tym roku',
    /^\*\*2026: 5 dni/,
  ],
  ['brno', 'did it rain in june', /^\*\*Brno, 28 Jun 2026: dry/],
  // whoever names a corner asks for the note on that one
  ['brno', 'which braking point did i note for turn 9', /^\*\*T9/],
  ['brno', 'what did i note for corner number two', /^\*\*T2/],
  ['most', 'i drove 300 miles to get here, whats the track length?', /4\.212 km/],
  ['brno', 'ale ogień dzisiaj :D jaki mam tu rekord', /^\*\*Brno: .*2:07,481/],
  ['brno', 'in august, what is my record here', /^\*\*Brno, Aug.*2:08\.305/],
  ['most', 'whats my best sector 1', /^\*\*Most: your best sector 1 is \d+\.\d s/],
  ['most', 'my s1 best n when', /best sector 1 is \d+\.\d s \(11 Jul 2026\)/],
  [
    'most',
    'jaki czas mogę sobie postawić za cel na przyszły rok',
    /^\*\*Most: postaw sobie za cel \d:\d\d,\d{3}.*sektory/,
  ],
  ['most', 'alle besten sektoren zusammengezählt', /deine besten Sektoren zusammensetzt/],
  // a German "der" names no side, and what no record of a track holds is told of none
  ['most', 'wie viele kurven hat der ring', /^\*\*Most: Die Zahl der Kurven ist nicht/],
  ['brno', 'how far is it from home', /^\*\*Brno: how far it is from your home is not recorded/],
  ['brno', 'wo brems ich vor der letzten schikane', /^\*\*Brno: Keine deiner Notizen.*Schikane/],
  ['brno', 'a que marcha paso por la recta', /^\*\*Brno: no hay marcha anotada/],
  ['progress', 'ktory miesiac mialam najlepszy', /^\*\*Twój najlepszy miesiąc to/],
  ['most', 'w ktorym sektorze najwiecej trace do swojego najlepszego', /Najlepszy czas sektora/],
  ['progress', 'which track am i most consistent at', /^\*\*Brno: there your laps are most even/],
  ['session', 'which lap was quickest n how far off the average', /s quicker than your average/],
  ['session', 'how often have i been here', /^\*\*Brno: 3 days of riding, 4 sessions/],
  ['session', 'how many track days this year', /^\*\*2026: 5 days of riding/],
  ['session', 'my best at this track in the dry', /^\*\*Brno, dry: your best lap is 2:07\.481/],
])('%s, %j is answered with %s', async (page, customQuestion, answer) => {
  // Called for each row, so that a question is answered by itself and not as a follow-up of the
  // row before.
  newDay()
  wait()
  const told = await askCoach(rider, {
    ...pages[page],
    customQuestion,
    questionTemplate: 'custom',
  })
  // Answers may hold no-break spaces, wide or narrow, for instance before a unit. They become
  // plain ones here, so that the patterns can be typed with the space bar.
  expect(told.replace(/[\u00a0\u202f]/g, ' ')).toMatch(answer)
})

// Each row is a conversation, of which only the last answer is checked. The earlier messages give
// it a subject: "a dwojka" or "and right?" means nothing alone. For June nothing is missing, as
// the best lap of 2:07.481 was ridden on that very day at 11:20.
test.each<[Page, string[], RegExp]>([
  ['most', ['tips for turn 3?'], /^\*\*T3.*T3: you lose/s],
  // the best of that day, and not its last ride
  [
    'brno',
    ["what's my best lap here?", 'how far off was I in June'],
    /^\*\*Brno, 28 Jun 2026, 11:20: nothing was missing/,
  ],
  ['most', ['najlepszy sektor 1 jaki', 'a dwojka'], /^\*\*Most: Twój najlepszy sektor 2: \d/],
  // the last recording is another than the one that tells most
  ['most', ['in which sector do i lose most', 'and last time'], /^\*\*Most.*1 Aug 2026/],
  [
    'most',
    ['my best lap in july', 'and in the rain?'],
    /no lap time is recorded\. Your best here in the wet is \d:/,
  ],
  ['most', ['en que sector pierdo mas', 'y cuanto?'], /^\*\*Most: en el sector \d pierdes \d/],
  ['most', ['cual es mi curva mas floja', 'y la mejor?'], /donde menos pierdes es en T\d/],
  ['progress', ['welcher monat war der beste', 'und der schwächste'], /Dein schlechtester Monat/],
  ['most', ['how far did i lean to the left', 'and right?'], /\d+\.\d° to the right at most/],
])('%s, %j goes on with %s', async (page, messages, answer) => {
  // Once before the loop and not inside it, or the second message would lose what it refers to.
  newDay()
  // Overwritten by each answer, so after the loop it holds the last one.
  let told = ''
  for (const customQuestion of messages) {
    wait()
    told = await askCoach(rider, { ...pages[page], customQuestion, questionTemplate: 'custom' })
  }
  expect(told.replace(/[\u00a0\u202f]/g, ' ')).toMatch(answer)
})

test('races for the team are riding, too', async () => {
  // The team exists since setGoal in beforeAll; a rider without one couldn't have this race.
  const teamId = (await rider.get('/teams/my-team')).body.team.id
  const race = { teamId, raceName: 'Night Sprint', raceDate: '2026-09-12T14:00:00.000Z' }
  const { sprintRace } = (
    await rider.post('/sprint-races', { ...race, trackId: season.track, numberOfLaps: 12 })
  ).body
  const path = `/sprint-races/${sprintRace.id}`
  // The entry comes before the result, because the time is put on the entry's own id and not on
  // that of the race.
  const entry = await rider.post(`${path}/riders`, { riderId: rider.id, isMainRider: true })
  await rider.put(`${path}/phase`, { phase: 'QUALIFYING' })
  // 125.9 s is 2:05.900, quicker than the 2:07.481 of his sessions at Brno. From here on the best
  // lap there is one that no session holds, and the questions below show where that counts and
  // where it doesn't.
  await rider.put(`/sprint-races/riders/${entry.body.rider.id}`, {
    actualBestQualifyingTime: 125.9,
  })
  // Each question starts afresh. The answer is returned as it came, with its no-break spaces, so
  // patterns for it must not rely on a plain space before a unit.
  const tell = (page: Page, customQuestion: string) => {
    newDay()
    wait()
    return askCoach(rider, { ...pages[page], questionTemplate: 'custom', customQuestion })
  }
  // The same pattern serves from three pages: the race must be named in the head, whether the
  // rider asks on the track's page or names the track elsewhere.
  const told = /^\*\*.*Night Sprint .*2:05\.900/
  expect(await tell('progress', 'my best lap at brno')).toMatch(told)
  expect(await tell('progress', 'am i getting faster at brno')).toMatch(told)
  expect(await tell('session', 'my best lap at brno')).toMatch(told)
  expect(await tell('brno', 'when was i last here')).toMatch(/^\*\*Brno: .*12 Sept 2026/)
  // One race and not two: the Autumn Sprint is still to come, as the next question confirms.
  expect(await tell('progress', 'how many track days this year')).toMatch(/1 race for your team/)
  expect(await tell('progress', 'which events are still to come')).toMatch(/^\*\*.*Autumn Sprint/)
  const laps = await tell('progress', 'how many laps this year')
  // The race has to be named, but not repeated for each thing that is missing about it.
  expect(laps.match(/Night Sprint/g)).toHaveLength(1)
  const ofBike = await tell('progress', 'how many days did i ride the r6')
  // The head has the motorcycle. The race is mentioned as not counted, and `[^\n]*` demands that
  // its name stands on the same line as the reason.
  expect(ofBike).toMatch(/^\*\*[^*]*R6.*Not counted, as no motorcycle [^\n]*Night Sprint/s)
  // the weather of that race is unknown
  expect(await tell('brno', 'was I quicker than usual?')).not.toMatch(/12 Sept 2026/)
  // the best lap of a session is none of the track
  expect(await tell('session', 'my best lap')).not.toMatch(told)
  // nobody noted on what and in which weather he rode that lap
  const bike = await tell('brno', 'on which bike was i quickest here')
  expect(bike).toMatch(/quickest with Yamaha/)
  // The race lap is quicker than the one on the Yamaha but has no motorcycle, so the answer may
  // not claim that there is nothing else.
  expect(bike).not.toMatch(/Nothing else/)
  // "the last time" may have been that race
  expect(await tell('brno', 'how far off my best was i last time i rode here')).toMatch(
    /^\*\*Night Sprint, 12 Sept 2026: nothing was missing, 2:05\.900/,
  )
  // whoever asks for his own two motorcycles rode neither in it
  const other = await rider.post('/motorcycles', { bikeMake: 'Honda', bikeModel: 'CBR600RR' })
  // A second motorcycle was added just for this question, which speaks of two. The lookahead keeps
  // the race out of the first line only.
  expect(await tell('brno', 'which of my two bikes am i quicker on here')).toMatch(
    /^\*\*(?![^\n]*Night Sprint)[^\n]*Honda[^\n]*quickest with Yamaha/,
  )
  // Taken away again, so that the questions after this one meet a rider with a single motorcycle,
  // as those before did.
  await rider.delete(`/motorcycles/${other.body.data.id}`)
  // Asked only to give "that" in the next message something to refer to; its answer isn't checked.
  await tell('brno', 'my best lap here')
  // No newDay here, unlike in `tell`: the follow-up must stay in the same conversation, where
  // "that" is the lap of the race.
  wait()
  const customQuestion = 'was that on the yamaha'
  expect(
    await askCoach(rider, { ...pages.brno, questionTemplate: 'custom', customQuestion }),
  ).toMatch(/^\*\*.*not recorded for that race/)
  expect(await tell('brno', 'what did my mate dave do here in september')).toMatch(/2:05\.900/)
  // The place is entered only now, after the questions about the lap time. It is the rider's own,
  // so the answer can tell place 7 but nothing of the winner.
  await rider.put(`/sprint-races/riders/${entry.body.rider.id}`, { finishPosition: 7 })
  expect(await tell('progress', 'how far behind the winner was i')).toMatch(
    /place 7.*Nothing is recorded about the winner/,
  )
})

test('what belongs to the best lap stands right below it, and a lap for the team last', async () => {
  const teamId = (await rider.get('/teams/my-team')).body.team.id
  // In August, like a session at Brno, and at Most, where a lap is shorter. Both laps fall into
  // the month that is asked about.
  const race = { teamId, raceName: 'Lake Sprint', raceDate: '2026-08-15T14:00:00.000Z' }
  const { sprintRace } = (
    await rider.post('/sprint-races', { ...race, trackId: pages.most.entityId, numberOfLaps: 12 })
  ).body
  const path = `/sprint-races/${sprintRace.id}`
  const entry = await rider.post(`${path}/riders`, { riderId: rider.id, isMainRider: true })
  await rider.put(`${path}/phase`, { phase: 'QUALIFYING' })
  // 60.5 s is 1:00.500, by far the smallest number of August, yet ridden at another track. It
  // would take the head from 2:08.305 if lap times were compared regardless of the track.
  await rider.put(`/sprint-races/riders/${entry.body.rider.id}`, { actualBestQualifyingTime: 60.5 })
  newDay()
  wait()
  const customQuestion = 'whats my quickest lap in august'
  // The blank line ends the head. The first point below must be about that same lap, and the race
  // may follow only later; `[^]*` matches across the lines between.
  expect(
    await askCoach(rider, { ...pages.progress, questionTemplate: 'custom', customQuestion }),
  ).toMatch(/2:08\.305.*\n\n- It was lap [^]*\n- At Lake Sprint .* 1:00\.500 for your team/)
})

test('the corner that gives trouble comes first among the notes', async () => {
  // The note on corner 3 comes first and says nothing of trouble. Corner 9 is the one with a
  // complaint, so an answer that merely kept the order of the notes would fail.
  await rider.put(`/tracks/${season.track}/corner-notes`, {
    notes: [
      { cornerNumber: 3, apex: 'late' },
      { cornerNumber: 9, cornerEntry: 'the front tucks when it is hot' },
    ],
  })
  newDay()
  wait()
  const customQuestion = 'which corner did i write down as the one i keep cocking up'
  expect(
    await askCoach(rider, { ...pages.brno, questionTemplate: 'custom', customQuestion }),
  ).toMatch(/^\*\*T9.*T3/s)
  // Goes on without a newDay. This question names its subject itself, so it needs nothing from the
  // one before.
  wait()
  const tooEarly = 'in welcher kurve hab ich notiert dass ich zu früh einlenke'
  // Neither note speaks of turning in too early. The head has to say so, and both notes follow in
  // order of their corners, as none deserves to be first.
  expect(
    await askCoach(rider, { ...pages.brno, questionTemplate: 'custom', customQuestion: tooEarly }),
  ).toMatch(/^\*\*Brno: Das steht in keiner.*T3.*T9/s)
})

test('the best lap of each month names every month of a season', async () => {
  // A track of its own, so that no ride of the shared season adds a month to the answer.
  const place = { location: 'Rijeka', country: 'Croatia', length: 4168 }
  const trackId = (await rider.post('/tracks', { name: 'Grobnik', ...place })).body.data.id
  for (const month of ['04', '05', '06', '07']) {
    // All four laps take 95,000 ms, or 1:35.000. With equal times no month stands out, so leaving
    // one out can't be excused by its pace.
    const ride = { trackId, setupId: season.setup, type: 'practice', bestLapTime: 95_000 }
    await rider.post('/sessions', { ...ride, date: `2026-${month}-12T08:00:00Z` })
  }
  newDay()
  wait()
  // `as const` keeps 'track' and 'custom' as literals; as plain strings they might not fit what
  // askCoach takes.
  const asked = { category: 'track', entityId: trackId, questionTemplate: 'custom' } as const
  const told = await askCoach(rider, { ...asked, customQuestion: 'whats my best lap each month' })
  // Only the first line is checked: all four months belong in the head, the latest first, and not
  // in the facts below.
  expect(told.split('\n')[0]).toMatch(/each month: July .*June .*May .*April 2026/)
})

test('what was ridden last on a day is told by its own hour, and against what came before it', async () => {
  const trackId = pages.most.entityId
  // Drawn with the same values as in recordRides, so this recording fits the lines of the track at
  // Most.
  const outline = drawn(circuit, [50.52, 13.6], 4212)
  const { samples } = record({ outline, startsAt: '2026-09-20T08:00:00.000Z', laps: 3 })
  await rider.post('/telemetry/sessions', { trackId, fusedTrajectory: samples })
  const event = await rider.post('/events', { trackId, startDate: '2026-09-20T06:00:00Z' })
  // The id of the event is taken from either shape of the response, with or without `data`.
  const ride = { trackId, type: 'practice', eventId: event.body.data?.id ?? event.body.id }
  // Typed in by hand for 07:00 UTC, an hour before the recording: 9:00 against 10:00 at the track.
  // 195,000 ms is 3:15.000, which makes it the slower of the two.
  await rider.post('/sessions', { ...ride, date: '2026-09-20T07:00:00Z', bestLapTime: 195_000 })
  // Takes category and id directly, since the event made here has no entry in `pages`. Like the
  // tables, it turns no-break spaces into plain ones.
  const ask = async (category: AiCoachCategory, entityId: string | null, question: string) => {
    newDay()
    wait()
    const asked = { category, entityId, questionTemplate: 'custom', customQuestion: question }
    return (await askCoach(rider, asked)).replace(/[\u00a0\u202f]/g, ' ')
  }
  // The recording is the later session of that day, so its hour must be told: 8:00 UTC is 10:00
  // there in September.
  expect(await ask('track', trackId, 'what was my top speed in the last session')).toMatch(
    /^\*\*Most: top speed \d+ km\/h \(20 Sept 2026, 10:00\)/,
  )
  // "This morning" has to mean the ride at 9:00 and not the one at 10:00 itself. The recording was
  // sent without the id of the event, yet a question about the event must find it.
  expect(
    await ask('event', ride.eventId, 'am i getting quicker or slower than this morning?'),
  ).toMatch(/^\*\*[^*]* quicker: best lap [^*]*, 10:00\) against 3:15\.000/)
})
