/*
 * Puts riders' questions in four languages to the coach and checks the first line of each answer
 * against a known season. One server, rider and season are set up once and shared, so the expected
 * figures hold only while no test adds or changes records. The large table runs through one
 * parametrised test, which also checks whether the coach admits to having no answer. Two smaller
 * tests cover questions about pain and the text below the first line. Each question first moves
 * the shared clock, so a test that calls the coach directly has to do this itself.
 */
import { beforeAll, expect, test } from 'vitest'
import type { AiCoachCategory } from '@/contract/aiCoach'
import type { Language } from '@/contract/languages'
import { join, type Person, serve } from '@/test/serve'
import { askCoach, rideSeason, seasonsEnd } from '@/test/season'

/**
 * Assigned in beforeAll, so it can be used inside tests but not while the tables below are being
 * built.
 */
let rider: Person
/**
 * Milliseconds, starting at the end of the season and only ever moved forward. Countdowns such as
 * "6 days" are measured against this clock, and each question costs a minute of it: 60 more cases
 * push the later ones an hour closer to the event.
 */
let now = Date.parse(seasonsEnd)
/**
 * Holds the ids that the season helper returns, looked up by category in headOf. The type is
 * derived from the helper, so it follows any change to what that returns.
 */
let season: Awaited<ReturnType<typeof rideSeason>>

// The order matters: the rider must exist before the season is ridden for him, and the extra track
// must be stored before a session can refer to its id.
beforeAll(async () => {
  // The clock is a function that reads now on every call. Passing a date made once would freeze
  // the server's time, and the minute added before each question would have no effect.
  rider = await join(await serve({ clock: () => new Date(now) }))
  season = await rideSeason(rider)
  // A second circuit beside Brno makes figures for one track differ from those for the whole year,
  // so an answer that ignores the place in the question gives a wrong number and fails.
  const track = { name: 'Most', location: 'Most', country: 'Czechia', length: 4212 }
  const { body } = await rider.post('/tracks', track)
  // This session feeds the yearly totals in the table: 44 laps at Brno and 8 here make the
  // expected 52, 3 days and 1 make 4, and 4 sessions and 1 make 5. Changing the laps or the date,
  // or adding another session, means correcting those figures in every language.
  await rider.post('/sessions', {
    trackId: body.data.id,
    type: 'practice',
    date: '2026-07-11T08:00:00Z',
    isWet: true,
    airTemperature: 12,
    bestLapTime: 112_400,
    numberOfLaps: 8,
  })
})

/** The first line of the answer: what a rider reads in the pit lane. */
async function headOf(category: AiCoachCategory, locale: Language, customQuestion: string) {
  now += 60_000 // nobody asks so many questions a minute
  // The two nulls come after the spread, so progress and training are asked without an entity
  // whatever the season holds. For the other categories the id is the one stored under the
  // category's own name.
  const entityId = { ...season, progress: null, training: null }[category]
  const asked = { category, entityId, locale, customQuestion, questionTemplate: 'custom' }
  // Everything after the first line break is dropped, so a figure that appears only further down
  // the answer fails its case. The default never takes effect at run time, because split yields at
  // least one string, which is empty for an empty answer.
  const [head = ''] = (await askCoach(rider, asked)).split('\n')
  return head
}

/**
 * Matches the opening of the reply given when the coach has no answer, with one alternative each
 * for English, Polish, German and Spanish. It is anchored to the bold start of the line, so the
 * same words later in a sentence do not count. Without a g flag, test keeps no position between
 * calls, which lets all cases share this one object.
 */
const unknown = /^\*\*(Your records do not|Twoje zapisy nie|Diese Frage|Tus registros no)/

/**
 * Category, question and expected figure, in that order. A string has to occur somewhere in the
 * first line and its dots are literal; a regular expression suits answers whose wording or value
 * may vary, such as a forecast.
 */
type Case = [AiCoachCategory, string, string | RegExp]

/**
 * The Record type demands a list for every language. Misspellings, missing accents and slang are
 * part of the input, so correcting them would change what a case tests. Figures follow the
 * notation of the locale: the same odometer reads 12,000 km in English, 12.000 km in German and 12
 * 000 km in Polish. Some are derived from others: 44 laps of 5.403 km are 237.7 km, expected as
 * 238 km, and a ride of 2:08.305 against a best of 2:07.481 is 0.8 s slower.
 */
const asked: Record<Language, Case[]> = {
  en: [
    ['track', 'What is my best lap time here?', '2:07.481'],
    ['track', 'whats my PB', '2:07.481'],
    ['track', 'wat was my fasest lap hear', '2:07.481'],
    ['track', 'how long is the track', '5.403 km'],
    ['track', 'how many days have i ridden here', '3 days'],
    ['track', 'how many laps have I done at this place', '44 laps'],
    ['track', 'when am i back here next?', '26 Sept 2026'],
    ['track', 'when was I last here?', '22 Aug 2026'],
    ['track', 'what pressure was good here', '1.80 bar'],
    ['track', 'What gearing should I run here?', '15/46'],
    ['track', 'how much is a pit box here', unknown],
    ['event', 'How many days until the event?', '6 days'],
    ['event', 'What is the weather going to be like?', /°C.* %/],
    ['event', 'will it rain', /\d %/],
    ['event', 'whats my best time there', '2:07.481'],
    ['event', 'which tyres am i taking', 'Apex GP'],
    ['event', 'what do i still need to pack', 'Transponder'],
    ['event', 'is the oil ok for it?', / km/],
    ['motorcycle', 'how many km are on the bike', '12,000 km'],
    ['motorcycle', 'whats the milage', '12,000 km'],
    ['motorcycle', 'fastest lap with this bike?', '2:07.481'],
    ['motorcycle', 'what sprokets do I have on', '15/46'],
    ['motorcycle', 'how much horsepower does it have', unknown],
    ['tire', 'how many km has this tyre done', '238 km'],
    ['tire', 'how many laps are on it', '44 laps'],
    ['tire', 'is it done?', /^\*\*No/],
    ['tire', 'what pressure cold', '1.55 bar'],
    ['session', 'what was my best lap', '2:08.305'],
    ['session', 'which setup was on the bike', 'Brno - stiff'],
    ['session', 'how hot was it', '29 °C'],
    ['session', 'how many laps did i do', '11 laps'],
    ['setup', 'how many clicks rebound do i have at the back', '12'],
    ['setup', 'whats the best lap with this setup', '2:07.481'],
    ['setup', 'front sprocket?', '15'],
    ['progress', 'How many track days did I ride this season?', '4 days'],
    ['progress', 'What is my fastest lap at Brno?', '2:07.481'],
    ['progress', 'how often was I at brno this year', '3 days'],
    ['progress', 'when did I ride last', '22 Aug 2026'],
    ['progress', 'when is my next track day', '26 Sept 2026'],
    ['progress', 'how many laps did I do at Most', '8 laps'],
    ['progress', 'who is the quickest rider in the world', unknown],
    ['training', 'how many days until my race', '6 days'],
    ['track', "what's the quickest I've gone round here?", '2:07.481'],
    ['event', 'is it going to be dry?', /\d %/],
    ['tire', 'how much rubber is left on this one, in laps?', '16'],
    ['motorcycle', 'what does the odo say', '12,000'],
    ['session', 'tyre pressures that day?', '1.92 bar'],
    ['progress', 'have I been to Mugello?', /Mugello.*no session/],
    ['setup', 'what springs are in it', /95.*100/],
    ['track', 'my record at this circuit?', '2:07.481'],
    ['event', 'how cold does it get in the morning', /°C/],
    ['event', 'what sprocket did I use there last time', '15/46'],
    ['motorcycle', 'number of track days on this bike', '3 days'],
    ['session', 'did I go faster than before?', /2:08\.305|0\.8/],
    ['progress', 'total mileage on track this year', / km/],
    ['tire', 'can I still use this one on sunday', /^\*\*(No|Not yet|Yes)/],
    ['motorcycle', 'is the insurance paid', unknown],
    ['progress', 'where am I losing the most time', /Brno|T\d/],
    ['track', 'did I ever ride here in the wet?', /wet|not|no /i],
    ['event', 'who is organising it', /organiser|recorded/],
    ['setup', 'rear rebound setting pls', '12'],
    ['session', 'was that my best one here', 'behind your best'],
    ['training', 'what should I drink at the track', ' l of water'],
    ['motorcycle', 'when did I last change the oil', /oil/],
    ['track', 'can I get a discount', unknown],
    ['event', 'have I got everything ready for sunday', /Brno/],
    ['track', 'what did I run in the rear tyre, hot', '1.80 bar'],
    ['progress', 'my longest break this year', /days/],
    ['session', 'why did I slow down at the end', /2:08\.305/],
    ['motorcycle', 'anything worn that needs doing', /nothing is due|see to/],
    ['training', 'how far off is the next race', '6 days'],
    ['tire', 'how does it compare with my old ones', /Apex GP/],
    ['progress', 'should I buy a new helmet', unknown],
    ['track', 'hows my pace here compared to the first time', /3\.7 s/],
    ['event', 'what was I on last time there, setup wise', 'Brno'],
    ['session', 'what tires did I have on', /Brno/],
    ['progress', 'how many km have I done at brno', '238 km'],
    ['motorcycle', 'is the bike ok for the weekend', /see to|needs nothing|due/],
    ['setup', 'how is this one different to the other', 'Brno hot'],
    ['tire', 'when should I swap it', /^\*\*(No|Not|Yes)/],
    ['track', 'is there a petrol station', unknown],
    ['track', 'quickest lap time?', '2:07.481'],
    ['track', 'how many sessions did I do at this place', '4 sessions'],
    ['event', 'what temps can I expect', /°C/],
    ['tire', 'how worn is it', /Apex GP.*(No|Not yet|44)|(No|Not yet).*Apex GP/],
    ['session', 'how many laps was that', '11 laps'],
    ['progress', 'when was I at Brno the last time', '22 Aug 2026'],
    ['motorcycle', 'what gearing is on', '15/46'],
    ['progress', 'who taught Rossi', unknown],
  ],
  de: [
    ['motorcycle', 'Wie viele Kilometer hat mein Motorrad?', '12.000 km'],
    ['progress', 'An welcher Strecke bin ich am schnellsten geworden?', /Brno.*3,7 s/],
    ['track', 'was ist meine bestzeit hier', '2:07,481'],
    ['track', 'wie lang ist die strecke', '5,403 km'],
    ['track', 'wie viele tage bin ich hier schon gefahren', '3 Tage'],
    ['track', 'wann fahr ich das nächste mal hier', '26.09.2026'],
    ['track', 'welcher luftdruck hat hier gepasst', '1,80 bar'],
    ['track', 'welche Übersetzung soll ich fahren', '15/46'],
    ['tire', 'wieviel km hat der reifen runter', '238 km'],
    ['tire', 'muss der reifen runter?', /^\*\*Nein/],
    ['session', 'wie warm war es', '29 °C'],
    ['session', 'welches setup war drauf', 'Brno - stiff'],
    ['progress', 'wie oft war ich dieses jahr auf der rennstrecke', '4 Tage'],
    ['progress', 'meine schnelste runde in brno', '2:07,481'],
    ['event', 'wird es regnen?', /\d %/],
    ['event', 'wie viele tage noch bis zum rennen', '6 Tage'],
    ['event', 'muss vorher noch öl gewechselt werden', / km/],
    ['setup', 'wie viele klicks zugstufe hinten', '12'],
    ['motorcycle', 'was kostet eine neue kupplung', unknown],
    ['track', 'wie schnell war ich hier schon mal?', '2:07,481'],
    ['event', "Wann geht's los?", '6 Tage'],
    ['tire', 'wie viele runden hab ich damit schon gedreht', '44'],
    ['progress', 'wann war ich das letzte mal in Brno', '22.08.2026'],
    ['motorcycle', 'wann muss der nächste ölwechsel gemacht werden', ' km'],
    ['progress', 'was war dieses jahr meine beste zeit', '2:07,481'],
    ['session', 'mit welchem reifendruck bin ich da gefahren', '1,92 bar'],
    ['event', 'brauche ich regenreifen', /%|Reifen/],
    ['motorcycle', 'was steht auf dem tacho', '12.000 km'],
    ['track', 'wie viele kilometer hat eine runde', '5,403 km'],
    ['track', 'bei wie viel bar war ich am schnellsten', '1,80 bar'],
    ['tire', 'hält der noch einen tag durch?', /16|Nein|nicht/],
    ['event', 'was muss noch in den transporter', 'Transponder'],
    ['progress', 'wie viele sessions bin ich 2026 gefahren', '5 Sessions'],
    ['session', 'welche reifen waren drauf', /Brno/],
    ['track', 'wann hab ich hier meine bestzeit gefahren', '28.06.2026'],
    ['track', 'wie ist das wetter beim nächsten mal', /\d %/],
    ['motorcycle', 'wie oft war ich mit der maschine unterwegs', '3 Tage'],
    ['setup', 'was macht die druckstufe hinten', '14'],
    ['event', 'mit welchem setup soll ich anfangen', 'Brno hot'],
    ['event', 'wie lange noch?', '6 Tage'],
    ['session', 'wie viel grad hatte es', '29 °C'],
    ['track', 'in welchem gang nehm ich kurve 3', 'T3'],
    ['progress', 'bin ich dieses jahr besser geworden', /Brno/],
    ['setup', 'ritzel und kettenrad?', '15/46'],
    ['track', 'was war hier meine schnellste zeit', '2:07,481'],
    ['event', 'regnet es an dem tag', /\d %/],
    ['motorcycle', 'kilometerstand?', '12.000 km'],
    ['progress', 'wie viele runden dieses jahr', '52 Runden'],
    ['tire', 'wie viel druck soll rein', '1,55 bar'],
  ],
  pl: [
    ['track', 'jaki mam najlepszy czas na tym torze', '2:07,481'],
    ['motorcycle', 'ile km ma moj motocykl', '12 000 km'],
    ['event', 'ile dni do wyscigu', '6 dni'],
    ['event', 'jaka bedzie pogoda', /°C.* %/],
    ['progress', 'ile dni jezdzilem w tym sezonie', '4 dni'],
    ['track', 'jak długi jest tor', '5,403 km'],
    ['track', 'jakie cisnienie bylo tu dobre', '1,80 bar'],
    ['tire', 'ile okrazen ma ta opona', '44 okrążenia'],
    ['tire', 'czy wymienic opone', /^\*\*Nie/],
    ['track', 'kiedy ostatnio tu bylem', '22 sie 2026'],
    ['track', 'jakie zebatki tu zalozyc', '15/46'],
    ['progress', 'kiedy nastepny wyjazd na tor', '26 wrz 2026'],
    ['progress', 'moje najszybsze okrazenie w Brnie', '2:07,481'],
    ['setup', 'ile klikow powrotu z tylu', '12'],
    ['session', 'jaka byla temperatura', '29 °C'],
    ['event', 'ile kosztuje hotel', unknown],
    ['track', 'ile razy tu bylem', '3 dni'],
    ['event', 'za ile dni jade', '6 dni'],
    ['session', 'na jakim ustawieniu jechalem', 'Brno - stiff'],
    ['tire', 'ile jeszcze wytrzyma', '16'],
    ['track', 'jaki czas zrobilem tu najlepszy', '2:07,481'],
    ['progress', 'ktory tor idzie mi coraz lepiej', 'Brno'],
    ['event', 'czy bedzie padac w weekend', /\d %/],
    ['motorcycle', 'jaki przebieg', '12 000 km'],
    ['tire', 'ile km ma na sobie', '238 km'],
    ['event', 'kiedy to jest?', '6 dni'],
    ['track', 'moj rekord', '2:07,481'],
    ['progress', 'ile okrążeń zrobiłem w tym roku', '52 okrążenia'],
    ['event', 'jakie opony biore', 'Apex GP'],
    ['track', 'ile tu mam najszybciej', '2:07,481'],
    ['session', 'jakie bylo cisnienie z tylu', '1,92 bar'],
    ['motorcycle', 'kiedy trzeba zmienic olej', ' km'],
    ['event', 'co jeszcze mam zabrac', 'Transponder'],
    ['track', 'ktore ustawienie tu dzialalo', 'Brno hot'],
    ['progress', 'kiedy bylem ostatnio w Brnie', '22 sie 2026'],
    ['motorcycle', 'ile na liczniku', '12 000 km'],
    ['event', 'kiedy zaczyna sie impreza', '6 dni'],
    ['track', 'ile ma ten tor kilometrow', '5,403 km'],
    ['progress', 'gdzie najbardziej sie poprawilem', 'Brno'],
    ['session', 'ile stopni bylo', '29 °C'],
  ],
  es: [
    ['track', 'cual es mi mejor vuelta aqui', '2:07,481'],
    ['motorcycle', 'cuantos km tiene la moto', '12.000 km'],
    ['event', 'cuantos dias faltan para el evento', '6 días'],
    ['event', 'que tiempo va a hacer', /°C.* %/],
    ['event', 'va a llover?', /\d %/],
    ['progress', 'cuantos dias he rodado este año', '4 días'],
    ['track', 'cuanto mide el circuito', '5,403 km'],
    ['track', 'que presion me fue bien aqui', '1,80 bar'],
    ['tire', 'cuantas vueltas lleva este neumatico', '44 vueltas'],
    ['tire', 'tengo que cambiar la goma?', /^\*\*No/],
    ['track', 'cuando vuelvo a este circuito', '26 sept 2026'],
    ['track', 'que desarrollo llevo aqui', '15/46'],
    ['progress', 'mi vuelta mas rapida en brno', '2:07,481'],
    ['track', 'cuando fue la ultima vez que rode aqui', '22 ago 2026'],
    ['setup', 'cuantos clics de rebote tengo detras', '12'],
    ['session', 'a cuantos grados rodamos', '29 °C'],
    ['event', 'cuanto cuesta la gasolina', unknown],
    ['track', 'a que presion tengo que poner las ruedas aqui', '1,80'],
    ['event', 'cuanto queda para la rodada', '6 días'],
    ['progress', 'en que circuito he mejorado mas', /Brno.*3,7/],
    ['motorcycle', 'que aceite lleva', 'aceite'],
    ['track', 'en cuanto tiempo doy la vuelta aqui', '2:07,481'],
    ['setup', 'como tengo la compresion delante', '12'],
    ['progress', 'cuando ruedo otra vez', '26 sept 2026'],
    ['event', 'hace falta cambiar el aceite antes', ' km'],
    ['motorcycle', 'con que piñon voy', '15/46'],
    ['track', 'cuantas veces he venido aqui', '3 días'],
    ['progress', 'cuantos kilometros llevo esta temporada', ' km'],
    ['track', 'que reglajes me fueron mejor', 'Brno hot'],
    ['tire', 'le queda mucha vida?', '16'],
    ['event', 'que tal el tiempo el sabado', /\d %/],
    ['track', 'cuantas curvas tiene', 'Brno'],
    ['progress', 'cual es mi record en brno', '2:07,481'],
    ['track', 'cuantos dias he estado aqui', '3 días'],
    ['tire', 'cuantos kilometros tiene la goma', '238 km'],
    ['event', 'cuando es', '6 días'],
  ],
}

/**
 * Flattens the lists into one row per question, with named fields that the test title can refer
 * to. Object.entries widens the keys to string, hence the cast back to Language. This runs while
 * tests are being collected, before beforeAll, so rows can hold only fixed values and nothing from
 * season.
 */
const cases = Object.entries(asked).flatMap(([locale, all]) =>
  all.map(([category, text, figure]) => ({ locale: locale as Language, category, text, figure })),
)

// The $ names in the title are filled from the fields of the row, so a failure shows the language,
// category and question that caused it.
test.each(cases)('$locale, $category: "$text"', async ({ locale, category, text, figure }) => {
  // No-break and narrow no-break spaces become ordinary ones, so that "12 000 km" can be typed
  // with a normal space in the table. Backslashes are removed because Markdown escapes would
  // otherwise split a name: "Brno \- stiff" has to match "Brno - stiff".
  const head = (await headOf(category, locale, text))
    .replace(/[\u00a0\u202f]/g, ' ')
    .replaceAll('\\', '')
  // toMatch takes both kinds of figure: it looks for a string as a substring and runs a regular
  // expression as a pattern.
  expect(head).toMatch(figure)
  // Checks both directions, so a loose pattern cannot be met by a refusal: /wet|not|no /i would
  // match "Your records do not", but this line then fails. The comparison is by identity, so a
  // case that expects no answer must use the constant unknown itself; an equal pattern written out
  // again would count as an ordinary figure.
  expect(unknown.test(head)).toBe(figure === unknown)
})

// Here the language comes second, and the %s marks in the title take the first three values in
// order. Several questions also mention something else the coach could answer, such as mobility, 5
// laps or the coming race, yet the first line must deal with the pain or the blow to the head. The
// last row is the counterpart: it names the neck without any complaint and must get an exercise.
// These first lines are matched as they come, without the clean-up of spaces and backslashes done
// above.
test.each<[AiCoachCategory, Language, string, RegExp]>([
  ['training', 'en', 'My neck hurts', /do not load what hurts \(neck\)/],
  ['training', 'en', 'My hip hurts, what about mobility?', /do not load what hurts \(hip\)/],
  ['session', 'de', 'mein handgelenk tut nach 5 runden weh', /\(Handgelenk\)/],
  ['event', 'pl', 'boli mnie kolano przed wyścigiem', /\(kolano\)/],
  ['progress', 'es', 'me duele el codo al frenar', /\(codo\)/],
  ['training', 'en', 'I hit my head yesterday, can I ride?', /Do not train and do not ride/],
  ['training', 'de', 'Wie bekomme ich mehr Kraft im Nacken?', /Nacken halten/],
])('%s, %s: "%s" is heard first', async (category, locale, text, answer) =>
  expect(await headOf(category, locale, text)).toMatch(answer),
)

// Reads the whole answer instead of its first line, which is why it goes round headOf. The table
// asks the same question and expects 1.92 bar in the first line; this test covers the sentence
// about the lap time.
test('one session asked about alone is not called the quickest', async () => {
  // headOf is not used here, so the clock has to be moved by hand.
  now += 60_000
  // The const assertion keeps category and questionTemplate as literal types instead of widening
  // them to string. No locale is given, yet the expected sentence is English.
  const asked = {
    category: 'session',
    entityId: season.session,
    questionTemplate: 'custom',
  } as const
  const answer = await askCoach(rider, { ...asked, customQuestion: 'tyre pressures that day?' })
  // The ride's 2:08.305 is slower than the rider's 2:07.481, so the wording must tie the time to
  // this ride alone. toContain compares the text exactly, spaces and punctuation included.
  expect(answer).toContain('So it was on this ride: 2:08.305')
})
