/*
 * Fills one rider's garage with tires, motorcycles, parts, work and rides, then puts questions to
 * the coach in English, Polish, German and Spanish and matches the answers against patterns. The
 * records are shared by the whole suite: `beforeAll` adds them once to a prepared season and
 * stores their ids in `asked`, where `answerTo` looks up the record of the page. The two large
 * tables change no records themselves. The single tests after them add rides, tires and sheets of
 * their own, and some build on an earlier one, so the tests have to run in the order in which they
 * stand.
 */
import { beforeAll, expect, test } from 'vitest'
import type { AiCoachCategory } from '@/contract/aiCoach'
import type { Language } from '@/contract/languages'
import type { Session } from '@/contract/sessions'
import type { Setup } from '@/contract/setups'
import { documentForm } from '@/test/documentForm'
import { share } from '@/test/garage'
import { askCoach, seasonToAsk } from '@/test/season'
import { join } from '@/test/serve'

/**
 * Awaited at the top of the module, so the rider and the season exist before the first test is
 * registered. `rider` sends the requests that prepare records, `season` holds ids such as
 * `season.track`, `season.setup` and `season.tire`, and `answerTo` calls `newDay` and `wait`
 * around the messages.
 */
const { rider, season, wait, newDay } = await seasonToAsk()
/**
 * Maps the name of a page to the id of its record. It is a copy, so names that are added below
 * don't end up in `season`, whose ids the tests go on using. Keys may contain a space, as in
 * 'front tire', because the index is any string; a name that was not filled in compiles just as
 * well and gives undefined at run time.
 */
const asked: Record<string, string> = { ...season }

/** Adds a front slick and a ride on it, more motorcycles, parts, and what was done with them. */
beforeAll(async () => {
  // Posts one record and hands back its id, which later records need for their links: a ride names
  // its tire, a usage its part. That is why the calls are awaited one after another and not sent
  // together. It reads `body.data.id`, so it suits routes that wrap their reply in `data`; a reply
  // without `data` makes it throw, which stops the preparation at the record that failed and not
  // in some question much later.
  const add = async (path: string, body: object): Promise<string> =>
    (await rider.post(path, body)).body.data.id
  // The compound and the type are both asked for later. "Mischung Medium" has to come out when the
  // rider wants to know whether it is a soft or a hard one, and "is a slick" when he asks whether
  // it is a wet.
  const slick = { make: 'Torvik', model: 'Apex GP', compound: 'Medium', type: 'Slick' }
  // The price goes with the five laps of the ride below: 189 EUR / 5 laps = 37.80 EUR a lap, and
  // 189 / 15 = 12.60 EUR once ten more laps are supposed. As there is a single ride, the price per
  // session is the full 189 EUR. One more ride on this tire in the preparation, or another number
  // of laps, changes all these figures.
  const front = await add('/tires', { ...slick, orientation: 'Front', purchasePrice: 189 })
  asked['front tire'] = front
  // A retired rear whose 90 laps are entered directly, with no ride behind them. The coach can
  // therefore tell its laps, but has to say that no session, track or pressure is recorded. In the
  // answers it appears as R3, and together with the rear that the season itself has retired it
  // makes up the two retired rears that some rows count.
  const old = { make: 'Kaizan', model: 'Street', orientation: 'Rear', status: 'Retired', laps: 90 }
  // What is left out matters as much as what is sent. Without a type the coach must say that it
  // isn't recorded whether this is a slick or a wet, without a price and a shop it can't tell what
  // it cost or where it came from, and a question about its age has to lead to the DOT number.
  asked['retired tire'] = await add('/tires', old)
  // The one ride of the front slick, with the rear, track and setup of the season. It is the
  // latest ride of the preparation, so it decides what is "on now". `tirePressureIn` and
  // `tirePressureOut` belong to the front wheel (2.10 bar cold, 2.35 hot), the two with `Rear` to
  // the other (1.55 and 1.80). The best lap of 127,900 ms is 2:07.900, slower than the 2:07.481 of
  // the season, so the record of the track stays where it was. The five laps also count for the
  // rear, which the answers give 49.
  await add('/sessions', {
    trackId: season.track,
    setupId: season.setup,
    frontTireId: front,
    rearTireId: season.tire,
    type: 'practice',
    date: '2026-09-01T08:00:00Z',
    bestLapTime: 127_900,
    numberOfLaps: 5,
    tirePressureIn: 2.1,
    tirePressureOut: 2.35,
    tirePressureRearIn: 1.55,
    tirePressureRearOut: 1.8,
  })
  // The second motorcycle has a nickname, and the answers call it by that. The preparation posts
  // no ride, work, cost or clock reading for it, so questions about it check that missing records
  // are said to be missing and that nothing of the other motorcycle is told in their place.
  // Several rows also reach it by a misspelt or shortened form of the nickname, from the page of
  // the other one.
  const blade = { bikeMake: 'Honda', bikeModel: 'CBR1000RR-R', nickname: 'Fireblade' }
  asked['new motorcycle'] = await add('/motorcycles', blade)
  // Renamed to the key that parts and work are posted with, so that it can go into the objects
  // below by shorthand.
  const { motorcycle: motorcycleId } = season
  // The place and the lowest stock are both asked for: the box in the trailer is the answer to
  // where the pads lie, and 4 is what the stock is measured against. Of the 5 pads, 1 and 2 are
  // used below, which leaves 2. That is 2 short, so the coach has to say that they must be ordered
  // and that what is missing costs 2 × 64.50 = 129 EUR.
  const pads = {
    name: 'Brake pads, front',
    category: 'BRAKES',
    location: 'Trailer, box 2',
    motorcycleId,
    minQuantity: 4,
  }
  // The id is kept because both usages below refer to it. 64.50 EUR is the price of one unit: it
  // is told when the rider asks what pads cost or what one set would be, and it stays apart from
  // the 129 EUR that were booked for those already fitted.
  const part = await add('/spare-parts', { ...pads, quantity: 5, unitCost: 64.5, currency: 'EUR' })
  // The brake service of 12 June, 140 EUR without parts. It is the sum that comes out for labour
  // alone on this motorcycle; with the 129 EUR for pads everything spent on it is 269 EUR, a
  // figure that many rows rely on. No currency is sent, and the answers tell the amount in EUR.
  const brakes = { motorcycleId, type: 'BRAKE_SERVICE', date: '2026-06-12', cost: 140 }
  // The provider makes "who did it" answerable for the brake service, and what he charged is
  // summed up under his name. The pads of August have no such record, so for them the coach has to
  // say that it isn't recorded who fitted them.
  const mechanic = { serviceProvider: 'Jan Kowal' }
  const maintenanceRecordId = await add('/maintenance-records', { ...brakes, ...mechanic })
  // The pad that went in during the service, linked to its record and without a cost. As it has no
  // amount, the parts of the year stay at 129 EUR. It still counts as a change of pads: together
  // with the usage in August there are two changes and 1 + 2 = 3 pads used.
  const first = { sparePartId: part, quantity: 1, usedAt: '2026-06-12' }
  await add('/spare-parts/usage', { ...first, maintenanceRecordId })
  // A fitting with no service record behind it: two pads for 129 EUR on the day of the past event.
  // It is the latest change, so the pads that are on now date from here. From 12 June to 22 August
  // are 71 days, the 10 weeks that the old ones lasted. The event counts the amount together with
  // its entry fee: 165 + 129 = 294 EUR.
  const use = { sparePartId: part, quantity: 2, usedAt: '2026-08-22T07:00:00Z', cost: 129 }
  // The reason is free text, and from it the coach tells of a crash: the day and the track of the
  // last fall, the turn in which it happened, why the pads were changed and which parts the crash
  // cost. A changed wording here breaks the rows that quote it or ask for the turn.
  await add('/spare-parts/usage', { ...use, reason: 'Low-sider in turn 9' })
  // Three filters without a lowest stock. One is used below, so two are left, and with no
  // `minQuantity` to fall short of, the question whether more must be ordered is answered with
  // "there is enough". Its name also has to be kept apart from an air filter, of which nothing is
  // recorded.
  const filter = { name: 'Oil filter', category: 'ENGINE_PARTS', motorcycleId, quantity: 3 }
  const filterId = await add('/spare-parts', filter)
  // The filter was used on 2 May, but no oil change is posted with it. The coach has to tell this
  // date for the filter and still say that no oil change is recorded, so a used filter must not
  // pass for the service itself.
  await add('/spare-parts/usage', { sparePartId: filterId, quantity: 1, usedAt: '2026-05-02' })
  // Read before the update further down, because that PUT sends the name of the sheet again beside
  // the new suspension values.
  const { extendedData: _, ...sheet } = (await rider.get(`/setups/${season.setup}`)).body
  // The reply of `/setups` is the list itself, whereas `/sessions` below wraps its list in `data`.
  // `add` would not fit the first kind.
  const setups: Setup[] = (await rider.get('/setups')).body
  // Finds the other sheet of the season by its exact name. The `?.` passes undefined on when no
  // sheet bears it, so a renamed sheet would not stop the preparation here; only the expectations
  // that count on a ride with this sheet would show it.
  const setupId = setups.find(({ name }) => name === 'Brno - stiff')?.id
  // The ride in the rain, at 141,000 ms or 2:21.000, on the stiff sheet and with neither tires nor
  // pressures. It makes the stiff sheet the one that was ridden in the wet, while pressures for
  // the wet have to be told as not recorded. Its six laps bring that sheet to 28, one more than
  // the 27 of the other, and this one lap decides which of the two was ridden more.
  const wet = { trackId: season.track, setupId, isWet: true, bestLapTime: 141_000, numberOfLaps: 6 }
  await add('/sessions', { ...wet, type: 'practice', date: '2026-05-02T08:00:00Z' })
  const suspension = { front: { preload: '6' } }
  // Gives the sheet of the page a front preload of 6. The value is told when the rider asks what
  // he is running, and it is the difference at the front when this sheet is compared with the
  // stiff one; at the rear the two differ in their damping. The answer about the front has to name
  // the first and leave out the second.
  await rider.put(`/setups/${season.setup}`, { name: sheet.name, extendedData: { suspension } })
  // A front tire for the rain that has no ride. It serves three kinds of questions: which tires
  // are wets, whatever tire's page is open; which front is the freshest, as "not ridden" beats
  // five laps; and how hot the warmers should be, where the slicks have another value than this
  // one.
  const monsoon = { make: 'Velstra', model: 'Monsoon', type: 'Wet', orientation: 'Front' }
  asked['rain tire'] = await add('/tires', monsoon)

  // A motorcycle that gets work, a part and a usage and is then deleted. The two deletions have to
  // come last: the records above them need the ids, and it is their costs that must still be told
  // afterwards.
  const sold = await add('/motorcycles', { bikeMake: 'Suzuki', bikeModel: 'SV650' })
  asked['sold motorcycle'] = sold
  // At 250 EUR this is the highest single cost of the year. The question about the biggest expense
  // must find it although its motorcycle is gone by then, and the last service on the page of this
  // motorcycle has to be this one.
  const service = { motorcycleId: sold, type: 'GENERAL_SERVICE', date: '2026-03-02', cost: 250 }
  await add('/maintenance-records', service)
  // Linked to the motorcycle that is about to go. When the rider asks on the other motorcycle's
  // page for a spare of this kind, the shelf must hold nothing like it.
  const plates = { name: 'Clutch plates', category: 'ENGINE_PARTS', motorcycleId: sold }
  // The currency is pounds, unlike that of the pads. Sums must keep the two apart and convert
  // nothing: this motorcycle comes to 40 GBP and 250 EUR, and everything together to 684 EUR and
  // 40 GBP.
  const platesId = await add('/spare-parts', { ...plates, quantity: 1, currency: 'GBP' })
  // The 40 carries no currency of its own. The answers tell it as 40 GBP, so it is the currency of
  // the part that counts for what is used of it. The one unit in stock is used up by this.
  const fitted = { sparePartId: platesId, quantity: 1, usedAt: '2026-03-03', cost: 40 }
  await add('/spare-parts/usage', fitted)
  // Removed after it was used, so the name of the part and its cost have to outlive it: the answer
  // about parts still lists the plates with 40 GBP.
  await rider.delete(`/spare-parts/${platesId}`)
  await rider.delete(`/motorcycles/${sold}`)
  const sessions: Session[] = (await rider.get('/sessions')).body.data
  // The second session of 28 June, found by its hour in UTC. In summer 9 o'clock UTC is 11 o'clock
  // in Brno, and the answers call it the session at 11:20, beside the earlier one at 9:40. The `!`
  // only silences the compiler: if the season had no such session, reading `id` would throw here
  // and no question would be asked with an empty id.
  asked['second session'] = sessions.find(({ date }) => date.startsWith('2026-06-28T09'))!.id
  // The entry fee completes the sum of everything the rider has spent: 140 for the brake service,
  // 129 for pads, 250 for the service of the sold motorcycle and 165 for this event make 684 EUR.
  // It is also all that track days cost in 2026.
  await rider.put(`/events/${season.past}`, { price: 165 })
  // The id is in `asked` under 'past' already, copied from the season. It needs this second name
  // because `answerTo` takes the category from the last word, which has to be 'event'.
  asked['past event'] = season.past
  // The status keeps the event out of what is booked. On its page the coach has to say that it
  // isn't booked yet, whether the rider asks for the motorcycle that is entered or for the
  // organizer.
  const considered = { trackId: season.track, startDate: '2026-10-10', status: 'interested' }
  // The high price would show at once if the event slipped into a sum: 684 EUR would become 1,683
  // EUR.
  asked['considered event'] = await add('/events', { ...considered, price: 999 })
})

/**
 * The pages from which a question can be asked. The last word of each name has to be a category,
 * since `answerTo` cuts it from there. The rows of `test.each` are built before `beforeAll` runs,
 * so they carry these names and not ids, which don't exist at that time; the lookup happens when a
 * row is run. 'noted motorcycle' and 'dry setup' get their ids only in the single tests further
 * down, so the tables can't use them.
 */
type Thing =
  | AiCoachCategory
  | 'front tire'
  | 'retired tire'
  | 'rain tire'
  | 'sold motorcycle'
  | 'new motorcycle'
  | 'noted motorcycle'
  | 'second session'
  | 'past event'
  | 'considered event'
  | 'dry setup'

/** The answer to the last of several messages. */
async function answerTo(thing: Thing, locale: Language, messages: string[], person = rider) {
  // Runs once for a conversation, before its first message, whereas `wait` below runs before each
  // message. A caller that wants a fresh conversation calls `answerTo` again with all the messages
  // it needs.
  newDay()
  // Each round overwrites it, so the replies to earlier messages are dropped unchecked; they are
  // sent because the last question builds on them. With an empty list the result would be an empty
  // string.
  let answer = ''
  // The messages go out strictly in order, each after the reply to the one before. The query holds
  // only the current message and nothing of the earlier ones, so what "and the other one?" refers
  // to must be remembered on the side that answers.
  for (const customQuestion of messages) {
    wait()
    // 'second session' gives 'session', and 'progress', which has one word, gives itself. The cast
    // isn't checked: a new `Thing` whose last word is no category would compile and fail only when
    // it is asked.
    const category = thing.split(' ').at(-1) as AiCoachCategory // the last word of each thing
    // A name without an id sends null, as for a page that stands for no single record. The same
    // happens, without an error, to a name whose record has not been added yet.
    const entityId = asked[thing] ?? null
    const query = { category, entityId, locale, customQuestion, questionTemplate: 'custom' }
    // `person` is the rider unless a test passes someone else, as the one with the mechanic does.
    // The record of the page stays the same in that case; just the one who asks changes.
    answer = await askCoach(person, query)
  }
  // Makes the patterns simple to write. Formatted numbers and dates may contain no-break spaces
  // (U+00A0) and narrow ones (U+202F), which look like a space but don't match one; they become
  // plain spaces, so a pattern can say "189 EUR". Backslashes, which Markdown uses for escaping,
  // are dropped, so a dot or a bracket in the answer is matched as the reader sees it.
  return answer.replace(/[\u00a0\u202f]/g, ' ').replaceAll('\\', '')
}

/**
 * Gives the first line of the answer, where the headline stands in bold. A pattern used on it
 * can't see the rest, so a row that excludes a word excludes it from this line and not from the
 * facts below. `Parameters` keeps the arguments in step with `answerTo`, its optional person
 * included. Splitting a string yields at least one element, so the `!` holds for an empty answer
 * too.
 */
const headOf = async (...question: Parameters<typeof answerTo>) =>
  (await answerTo(...question)).split('\n')[0]!

/**
 * Matches a headline that names the retired rear and warns against riding it, in English, German
 * or Polish; it has no Spanish wording, so rows in Spanish need a pattern of their own. The dot
 * doesn't cross a line break, which means that the name and the warning have to stand in the same
 * line.
 */
const retired = /^\*\*Kaizan.*(retired, do not ride|ausgemustert, fahr nicht|odstawiona, nie jedź)/

test('how often a tire was ridden and whether it will last are both answered', async () => {
  const messages = ['how many sessions has it done and will it do two more days?']
  // One message with two questions needs two answers, so the whole text is read and not just its
  // first line. The number of sessions has to come first and the verdict after it, and the `s`
  // flag lets `.*` run across the lines between them. It is one session because the front slick
  // has only its ride of 1 September.
  expect(await answerTo('front tire', 'en', messages)).toMatch(/1 session.*Look at it first/s)
})

test('the rides with a setup are listed by day', async () => {
  const messages = ['bei welchen fahrten hatte ich diese einstellung drauf?']
  // Looks for a row of a Markdown table, which stands below the headline, so the full answer is
  // needed. The cell holds the date in the German form and the next one the track. 28 June is one
  // of the days on which the season used this sheet.
  expect(await answerTo('setup', 'de', messages)).toMatch(/\| 28\.06\.2026 \| Brno/)
})

// A row holds the page, the language, the messages in order and a pattern for the first line of
// the last answer. Rows with several messages test follow-ups, whose subject was named earlier.
// `^\*\*` ties a pattern to the start of the bold headline, `[^*]*` keeps it inside the bold part,
// and `(?!…)` at the start excludes a word. The figures come from `beforeAll`, so a changed price,
// date or lap count breaks rows far away: the rear's 49 laps and the six in the rain make the 55
// laps of the track.
test.each<[Thing, Language, string[], RegExp]>([
  // nothing is recorded of the other one
  ['motorcycle', 'en', ['which bike is cheaper per km'], /^\*\*That can’t be compared.*Fireblade/],
  [
    'session',
    'en',
    ['how many laps today', 'and how many on the fireblade'],
    /^\*\*None: .*Fireblade/,
  ],
  // a clip that is missing comes before the slack
  [
    'motorcycle',
    'pl',
    ['zgubiłem zapinkę od łańcucha i dałem drut, jaki luz ma mieć łańcuch'],
    /^\*\*Nie ruszaj.*spinka/,
  ],
  // a step for the weather, and neither a lap time nor the values of one setup
  [
    'setup',
    'en',
    ['raining now, how many clicks softer should i go on the forks'],
    /^\*\*How many clicks suit you in the rain isn’t in your records/,
  ],
  [
    'session',
    'de',
    ['es schüttet. wie viele Klicks mach ich die Gabel auf?'],
    /^\*\*Wie viele Klicks dir im Regen/,
  ],
  ['motorcycle', 'pl', ['upał, o ile twardziej z tyłu?'], /Gorący olej tłumi słabiej/],
  [
    'setup',
    'de',
    ['was für Drücke stehn da drin?', 'passt des heut bei der Kälten auch?'],
    /^\*\*Die kälteste Fahrt/,
  ],
  [
    'setup',
    'de',
    ['bei welchem Turn hab i des zletzt draufghabt und wie schnell war i da?'],
    /^\*\*[^*]*beste Runde[^*]*\*\*(?!.*\n\*\*)/s,
  ],
  // what is told of others, or of the end of a tire, changes no question about it
  [
    'tire',
    'pl',
    ['starczy mi ten tył do jutra wieczorem czy brać nowy?'],
    /^\*\*Sądząc po okrążeniach/,
  ],
  [
    'front tire',
    'en',
    [
      "my buddy just bought the same hoop and won't stop going on about it. what did I pay for mine?",
    ],
    /^\*\*[^*]*\(F1\): you paid 189 EUR/,
  ],
  [
    'retired tire',
    'pl',
    ['ten kapeć to już trup, poszedł na huśtawkę dla wnuczki. ile na nim zrobiłam'],
    /^\*\*[^*]*: 90 okrążeń/,
  ],
  [
    'new motorcycle',
    'de',
    ['steht da noch was an wartung an', 'was davon zuerst'],
    /^\*\*Ölwechsel\. Trag den letzten/,
  ],
  // what the sheet holds is no missing figure, and "cena" is a price
  ['setup', 'en', ['when should I use this setup?'], /^(?!.*(entered|recorded on))/],
  ['motorcycle', 'es', ['¿cuál es la potencia?'], /no const?a|no está anotad/i],
  ['past event', 'pl', ['Jaka jest cena?'], /EUR|brak zapisanej ceny/],
  // what no record holds is said by its name, and each question of a message has its answer
  ['setup', 'en', ['how much oil do i pour in the fork'], /the amount of fork oil is not recorded/],
  // what was done after a visit counts from its day
  [
    'motorcycle',
    'de',
    ['was hamma nach brünn am moped gmacht'],
    /^\*\*Yamaha YZF-R6, [^*]* Keine Wartung ist eingetragen\. Davor: Brake pads/,
  ],
  ['motorcycle', 'en', ['how many cans of petrol do i take for the weekend'], /^\*\*How much fuel/],
  // who asked for a spare goes on with the shelf
  ['motorcycle', 'en', ['got any spare pads?', 'what about clutch plates'], /nothing of that kind/],
  [
    'motorcycle',
    'es',
    ['tengo pastillas?', 'ya habria q ir comprando otras?'],
    /Brake pads, front/,
  ],
  [
    'new motorcycle',
    'en',
    ['next valve check due?'],
    /^\*\*Fireblade: the valve check is not recorded/,
  ],
  [
    'motorcycle',
    'de',
    ['ventilspiel, wie lang noch bis das dran is', 'und bei der honda'],
    /^\*\*Fireblade: Die Ventilkontrolle ist nicht eingetragen/,
  ],
  [
    'new motorcycle',
    'es',
    ['cuánto pesa y cuántos litros caben en el depósito'],
    /^\*\*Fireblade: [^*]*no constan el peso y la capacidad del depósito/,
  ],
  ['motorcycle', 'en', ['when is the coolant due', 'why'], /^\*\*Because nothing in your records/],
  ['motorcycle', 'en', ['when did I last adjust the chain slack?'], /^(?!.*slack is not rec)/],
  [
    'motorcycle',
    'es',
    ['en q año la compré'],
    /^\*\*[^*]*: día y precio de compra: sin anotar\.\*/,
  ],
  // the part that was told is still meant
  [
    'new motorcycle',
    'de',
    ['wann kam die letzte bremsflüssigkeit rein', 'wann is die wieder fällig'],
    /^(?!.*Ölwechsel).*kein Termin/s,
  ],
  [
    'motorcycle',
    'pl',
    ['mam zapas klamki sprzęgła', 'a klocków', 'gdzie to leży'],
    /Trailer, box 2/,
  ],
  // a follow-up stays with the work that isn't recorded
  [
    'motorcycle',
    'en',
    ['mechanic asks when the valves were checked last', 'and when again'],
    /^\*\*[^*]*the valve check is not recorded\. No date or mileage is set/,
  ],
  // the oil of the fork is none of the engine's
  [
    'motorcycle',
    'pl',
    ['w lagach mam zupę a nie olej, kiedy widelec był robiony'],
    /^(?!.*Engine oil)\*\*[^*]*nie zapisano serwisu zawieszenia/s,
  ],
  ['motorcycle', 'de', ['welches öl kommt in die gabel'], /^\*\*[^*]*Gabelöls ist nicht eingetr/],
  // of a motorcycle, the kilometres are those on its clock, beside whatever else is asked
  [
    'motorcycle',
    'en',
    ['he wants to buy my r6, what year is it and how many km'],
    /^\*\*[^*]*on the clock: 12,\d+ km/,
  ],
  ['motorcycle', 'en', ['how many km did i ride this year'], /^(?!.*on the clock)/s],
  // what lies on the shelf isn't what is fitted
  [
    'motorcycle',
    'pl',
    ['jaki płyn hamulcowy tam jest, dot 4 czy 5.1'],
    /^\*\*[^*]*nie zapisano rodzaju płynu hamulcowego/,
  ],
  // exactly one, neither none nor too few
  [
    'motorcycle',
    'es',
    ['qué recambios tengo', 'y de cuál me queda nomás una'],
    /^\*\*[^*]*(queda una sola unidad|no hay ningún recambio del que quede)/,
  ],
  ['motorcycle', 'en', ['which oil goes in', 'got any left?'], /^(?!.*last time it got)/s],
  [
    'new motorcycle',
    'de',
    ['bin ich mit der r6 schneller als mit der fireblade', 'um wieviel'],
    /^\*\*Fireblade: Keine Session ist eingetragen, also gibt es nichts zu vergleichen/,
  ],
  ['motorcycle', 'en', ['any chain lube left?'], /^\*\*Not on your spare parts list: chain lube/],
  // what kind of tire it is, and what that means for the warmers
  ['tire', 'pl', ['mozna na nich jezdzic na co dzien po miescie'], /^\*\*Nie, slicki/],
  ['front tire', 'en', ['hang on is this front a wet'], /^\*\*No\. Torvik.* is a slick\./],
  ['retired tire', 'de', ['is des a slick oder a regenreifen'], /Ob es ein Slick, .* nicht eing/],
  ['rain tire', 'es', ['esto es un slick no'], /^\*\*No\. Velstra.* neumático de lluvia/],
  ['rain tire', 'de', ['heizdecken auf wieviel grad für den'], /braucht keine Wärmer.* 40 °C/],
  ['front tire', 'pl', ['na ile stopni koce dla tej'], /^\*\*Torvik[^*]* 80 °C/],
  ['rain tire', 'en', ['how hot do the slicks go in the warmers'], /^\*\*Slicks and dry tires/],
  // all tires for the rain, whatever tire's page is open, and what follows goes on with them
  [
    'front tire',
    'en',
    ['stuffing the van, which of my tyres are wets', 'what brand'],
    /^\*\*Velstra Monsoon \(\w+\): make Velstra, model Monsoon\.\*\*/,
  ],
  ['tire', 'de', ['hinten wirds schwarz, hab ich regenreifen?'], /Regenreifen: vorne Velstra Mon/],
  ['front tire', 'es', ['tengo puestas las gomas de lluvia'], /^(?!\*\*Tus neumáticos de lluvia)/],
  ['rain tire', 'pl', ['zalozona jest teraz czy lezy'], /nie jeździła jeszcze na żadnym motocyklu/],
  // what was ridden on a retired one is told with the warning
  [
    'retired tire',
    'en',
    ['how many laps has this got, and will it last the afternoon'],
    /^\*\*Kaizan[^*]*90 laps.*retired, do not ride it/,
  ],
  // the others beside it
  ['front tire', 'en', ['laps?', 'got another front with fewer?'], /^\*\*Yes\. Velstra.*: new\./],
  ['front tire', 'en', ['do i have less grip with this one'], /^(?!\*\*Yes)/],
  [
    'front tire',
    'es',
    ['cuando monte esta delantera', 'q trasera llevaba con ella'],
    /^\*\*En la otra rueda: Torvik.*\(R2\), 1 rodada\./,
  ],
  ['front tire', 'pl', ['jaki tył z nią jeździł', 'a ile ma okrążeń'], /\(R2\): 49 okrążeń/],
  [
    'retired tire',
    'pl',
    ['na ktorej tylnej gumie padl najlepszy czas w tym roku'],
    /^\*\*Brno: najszybciej z Torvik/,
  ],
  [
    'front tire',
    'es',
    ['cuantas traseras me he fundido esta temporada'],
    /^\*\*Neumáticos retirados, detrás: 2 .*No está anotado cuándo/,
  ],
  ['progress', 'de', ['wie viele hinterreifen hab ich heuer verheizt'], /^\*\*Ausgem.*hinten: 2 /],
  ['front tire', 'pl', ['mamy jakas nowke tyl w zapasie'], /^\*\*Opony bez okrążeń, tył: brak/],
  ['front tire', 'de', ['auf welcher felge sitzt der grad'], /Felge er sitzt, ist nicht eing/],
  ['front tire', 'en', ['what did this front run me'], /189 EUR/],
  [
    'front tire',
    'en',
    ['when did i mount it', 'how many days has it done since'],
    /^\*\*[^*]*\(F1\): 1 day of riding/,
  ],
  // of a list, what the shelf doesn't know is said
  [
    'motorcycle',
    'pl',
    ['mam na półce filtr oleju i świece, czy trzeba zamawiać'],
    /Oil filter.*Nie ma na Twojej liście części zamiennych: świece/,
  ],
  ['motorcycle', 'es', ['me quedan pastillas o las pido?'], /^\*\*Sí, pide: Brake pads/],
  ['motorcycle', 'es', ['hay pastillas en la caja o tengo q pedir'], /^\*\*Sí, pide: Brake pads/],
  ['motorcycle', 'de', ['muss ich vor dienstag bremsbeläge bestellen'], /^\*\*Ja, bestellen: /],
  // who sells the parts is noted with them, if anywhere
  ['motorcycle', 'de', ['bei wem bestell ich die bremsbeläge'], /^\*\*[^*]*Kein Lieferant/],
  ['progress', 'es', ['q recambios tengo', 'donde los compro'], /no hay anotado ningún proveedor/],
  // work by whomever, and not only that of a mechanic
  ['motorcycle', 'de', ['was hat mich die schrauberei dieses jahr gekostet'], /Arbeit und Teile/],
  // what a sum leaves out is not what it tells
  [
    'motorcycle',
    'es',
    ['cuanta pasta me he dejado este año en la r6 sin contar gomas'],
    /^\*\*[^*]*Mantenimiento: [^*]*; Días de circuito: /,
  ],
  [
    'motorcycle',
    'en',
    ['how much did i spend this year without the brakes'],
    /Not in it: Brakes, \d/,
  ],
  ['motorcycle', 'pl', ['ile juz wsadzilam w ta yamahe w tym roku'], /EUR na robociznę i części/],
  // pads at the front tell nothing of those at the rear
  [
    'motorcycle',
    'pl',
    ['klocki przod to kiedy zakladalam i ile na nich juz przelatane', 'a tyl?'],
    /: brak zapisanych prac przy tych częściach/,
  ],
  [
    'new motorcycle',
    'pl',
    ['stoi i stoi, kiedy ja ostatni raz wogole nia jechalam'],
    /^\*\*Fireblade: brak zapisanych sesji/,
  ],
  ['front tire', 'pl', ['ktora z moich tylnych najwiecej przejechala'], /najwięcej: Kaizan/],
  [
    'front tire',
    'en',
    ['which front have i gone fastest on'],
    /Your best laps on your own tires: /,
  ],
  ['front tire', 'pl', ['ile ona ma lat'], /^\*\*[^*]*(wyprodukowano|DOT)/],
  ['retired tire', 'de', ['auf welcher streckn hob i den am meisten gschundn'], /keine Session/],
  ['front tire', 'es', ['en que pista le di mas duro a este neumatico'], /^\*\*El circuito donde/],
  ['front tire', 'en', ['how many heat cycles or laps has it behind it'], /\(F1\)[^(]* 5 laps/],
  ['session', 'pl', ['jakie opony wtedy mialam, deszczowki czy slicki'], /\. Slicki\.\*\*/],
  // the shelf, and not the next service, after a question about work
  [
    'motorcycle',
    'en',
    ['when is the oil due?', 'any brake pads on the shelf?'],
    /^\*\*In stock: Brake pads/,
  ],
  // the season belongs to the sale
  [
    'motorcycle',
    'pl',
    ['sprzedaje r6 na wiosne, gosc pyta kiedy byly robione klocki'],
    /Brake pads.* 22 sie 2026/,
  ],
  [
    'motorcycle',
    'en',
    ['anything overdue on her?', 'how many hours till the next one'],
    /^\*\*Engine hours are not recorded\..* oil change/,
  ],
  [
    'front tire',
    'en',
    ['how many laps has it done', 'whats the freshest front then'],
    /^\*\*Not ridden/,
  ],
  ['front tire', 'de', ['wie viele hab ich heuer gekauft'], /^\*\*Insgesamt \d Reifen eingetragen/],
  ['considered event', 'de', ['mit welchem bike bin ich da gemeldet'], /noch nicht gebucht/],
  ['considered event', 'de', ['bei wem hab ich das gebucht'], /^\*\*[^*]*, noch nicht gebucht: /],
  // the freshest one has the fewest laps, and none that is retired is fresh
  ['front tire', 'es', ['q delantero tengo mas entero pal 28'], /^\*\*Aún sin rodar: Velstra/],
  [
    'retired tire',
    'de',
    ['welcher hinterreifen ist noch am besten beinander?'],
    /^\*\*Bisher am wenigsten: Torvik[^*]* 49 Runden/,
  ],
  // the price of a lap, after any word for what the tire cost
  ['front tire', 'en', ['what did this set me back', 'whats that a lap'], /37\.80 EUR a lap/],
  ['front tire', 'es', ['cuanto me clavaron por esta', 'y por vuelta?'], /37,80 EUR por vuelta/],
  // one sum, and no ranking of motorcycles or tracks
  ['progress', 'en', ['laps all up this yr, both bikes chucked together'], /^\*\*2026: \d+ days/],
  [
    'motorcycle',
    'de',
    ['mein nachbar hat sein auto in den graben gesetzt. jedenfalls wie viele km hat sie'],
    / km auf dem Tacho/,
  ],
  ['motorcycle', 'de', ['beide motorräder zusammen, wie viele km heuer?'], /^\*\*2026: \d+ Tage/],
  [
    'progress',
    'es',
    ['cuantos kilometros de circuito llevo en 2026 sumando todo'],
    /^\*\*2026: \d+ días de rodaje/,
  ],
  // two days in May, but more laps on one in June
  ['progress', 'pl', ['w ktorym miechu najwiecej dni na torze'], /^\*\*Miesiąc[^*]* maj 2026/],
  [
    'progress',
    'pl',
    ['w ktorym miechu najwiecej dni na torze', 'a kółek?'],
    /^\*\*Miesiąc[^*]* czerwiec 2026/,
  ],
  ['progress', 'en', ['in which month did I have the fewest track days?'], /June[^*]*: 1 day each/],
  // a conversation stays with the record that it has come to
  ['front tire', 'es', ['cuántas vueltas tiene', 'y la trasera?', 'cuánto me costó'], /\(R2\)/],
  ['front tire', 'de', ['wie viele Runden hat der', 'und der andere?'], /\(R2\): 49 Runden/],
  [
    'new motorcycle',
    'en',
    ['r6 or blade, which ones costing me more to keep alive'],
    /^\*\*Yamaha YZF-R6 costs you more.*Fireblade 0 EUR/,
  ],
  ['front tire', 'pl', ['ile ma okrążeń', 'a R2?', 'ile kosztowała', 'a ta?'], /\(F1\).*189 EUR/],
  [
    'motorcycle',
    'es',
    ['cuántos kilómetros tiene la moto', 'y la otra?', 'y cuándo le toca el aceite'],
    /^\*\*Fireblade: /,
  ],
  [
    'motorcycle',
    'en',
    ['how many km on it', 'and the other one?', 'and the other one?', 'what exhaust is on it'],
    /^\*\*Yamaha YZF-R6: exhaust: Full titanium/,
  ],
  ['setup', 'en', ['rear compression?', 'and the other one?', 'which bike is that for'], /stiff”/],
  // what is only compared with it is no new subject
  ['front tire', 'en', ['how old is it', 'more laps than R2?', 'what did it cost'], /\(F1\)/],
  // of the work just told, and not all that was spent
  [
    'motorcycle',
    'pl',
    ['kiedy ostatnio był serwis hamulców?', 'a ile mnie to wyniosło?'],
    /^\*\*[^*]*Serwis hamulców, 12 cze 2026: 140 EUR/,
  ],
  [
    'motorcycle',
    'en',
    ['what was done on the bike last?', 'and what did that cost'],
    /^\*\*[^*]*Brake pads, front on 22 Aug 2026: 129 EUR/,
  ],
  [
    'motorcycle',
    'en',
    ['What did I do to the bike in June?', 'And what did that cost?'],
    /^\*\*[^*]*Brake service on 12 Jun 2026: 140 EUR/,
  ],
  [
    'motorcycle',
    'en',
    ['what was done on the bike this year?', 'what did that cost?'],
    /^\*\*[^*]*, 2026: \d+(\.\d+)? EUR\.\*\*$/,
  ],
  // the other motorcycle is asked for the same costs
  [
    'new motorcycle',
    'en',
    ['how much of my money this year, parts workshop all that', 'then the R6 leh?'],
    /2026: 269 EUR for work and parts/,
  ],
  // a month in a story is no time of the question
  [
    'motorcycle',
    'de',
    ['as radl steht bis märz in da garasch. wos hob i heuer für bremsbeläg ausgebn'],
    /^\*\*[^*]*, 2026: 129 EUR/,
  ],
  // the part named before both questions
  [
    'new motorcycle',
    'de',
    ['kette und ritzel, wann hab ich da zuletzt drangepackt und wann ist das wieder fällig'],
    /^\*\*Fireblade, Kette und Ritzel: Bisher ist keine Arbeit daran eingetragen/,
  ],
  // of the costs just told, even in dialect
  [
    'motorcycle',
    'pl',
    ['ile juz na ta R6 wydolech w tym roku', 'a na co najwiecej poszlo'],
    /^\*\*Najdroższe: /,
  ],
  ['sold motorcycle', 'de', ['was hab ich 2026 ausgegeben', 'und des meiste wofür'], /EUR/],
  [
    'new motorcycle',
    'de',
    ['was hab ich heuer ausgegeben', 'und des meiste wofür'],
    /^\*\*[^*]*Keine Kosten sind eingetragen, also gibt es auch keinen größten/,
  ],
  // a sum of everything says what it leaves out
  ['motorcycle', 'en', ['whats she cost me this year all in'], /^\*\*[^*]*Tires are not in it/],
  [
    'motorcycle',
    'en',
    ['whats the ol girl cost me this year all in'],
    /^\*\*[^*]*Tires are not in it/,
  ],
  [
    'progress',
    'de',
    ['meine Frau fragt was ich 2026 für die Rennerei insgesamt ausgegeben hab'],
    /^\*\*2026: [^*]*Reifen sind nicht dabei/,
  ],
  [
    'progress',
    'de',
    ['mein Mann bringt mich um wenn er sieht was ich ausgegeben hab. wieviel wars 2026?'],
    /^\*\*2026: /,
  ],
  ['progress', 'es', ['que moto lleva el Torvik'], /^(?!.*solo cuentan lo que ruedas)/],
  [
    'motorcycle',
    'de',
    ['was hat sie heuer insgesamt gekostet'],
    /^\*\*[^*]*Reifen sind nicht dabei/,
  ],
  [
    'new motorcycle',
    'de',
    ['wievü stund hot da motor drauf'],
    /^\*\*[^*]*Betriebsstunden sind nicht/,
  ],
  ['front tire', 'de', ['wie oft isch der scho warm gmacht worda'], /Heizzyklen sind nicht/],
  // a "back" that is no wheel, and one that is
  ['front tire', 'en', ['this front s been to hell n back, what did it cost'], /\(F1\).*189 EUR/],
  ['front tire', 'es', ['unos meses atrás lo compré, cuánto pagué'], /\(F1\).*189 EUR/],
  ['front tire', 'en', ['and the rear, how many laps has it done'], /\(R2\): 49 laps/],
  [
    'session',
    'es',
    ['ese dia iba q me quemaba, volaba! cuanto marqué?'],
    /^\*\*[^*]*mejor vuelta \d/,
  ],
  ['session', 'de', ['was hab ich hingelegt'], /^\*\*[^*]*beste Runde \d/],
  ['past event', 'es', ['llovio el domingo aquel d junio?'], /^\*\*Brno, 28 jun 2026/],
  ['progress', 'pl', ['w ktorym miechu najwiecej nalatalam'], /^\*\*Miesiąc, w którym/],
  ['front tire', 'en', ['is this one still on a bike or did i bin it'], /not marked as retired/],
  ['retired tire', 'en', ['did i bin this one or is it still on the bike'], /retired/],
  // a name as it sounds
  [
    'motorcycle',
    'pl',
    ['ile kasy wpakowałam w erszóstkę na serwis', 'a w fajerblejda?'],
    /^\*\*Fireblade: brak/,
  ],
  // the costs just told, by their shares
  [
    'motorcycle',
    'en',
    ['what has this one cost me so far', 'and in percent?'],
    /^\*\*Yamaha YZF-R6: \d+ % for (parts|work) \(/,
  ],
  // a question about two motorcycles stays about both
  [
    'motorcycle',
    'en',
    ['has this one cost me more than the fireblade?', 'and just in parts?'],
    /^\*\*Parts: Yamaha YZF-R6 .* EUR and Fireblade 0 EUR/,
  ],
  [
    'motorcycle',
    'es',
    [
      'me ha salido mas cara esta o la fireblade',
      'y nomas en refacciones',
      'y de km cual trae mas',
    ],
    /^\*\*En el marcador: Yamaha YZF-R6: .* y Fireblade/,
  ],
  ['motorcycle', 'de', ['und öl, wie lang no'], /Kein Ölwechsel ist eingetragen/],
  [
    'motorcycle',
    'de',
    ['wieviel wäre die gebraucht noch wert'],
    /Verkauf bringt: nicht eingetragen/,
  ],
  [
    'progress',
    'en',
    ['what did most of my money go on'],
    /^\*\*Maintenance: .*; Tires: .*; Track days: /,
  ],
  [
    'progress',
    'es',
    ['en que se me fue mas dinero', 'y donde rode mas'],
    /^\*\*El circuito donde más/,
  ],
  // of a tire that is no longer ridden, what was is still told
  ['retired tire', 'en', ['which tracks has it been on?'], /no session is recorded.*retired/],
  [
    'retired tire',
    'de',
    ['mit wieviel druck bin ich den zuletzt gefahren'],
    /Kein Reifendruck.*ausgemustert/,
  ],
  ['front tire', 'pl', ['przestaną produkować tę mieszankę?'], /nie ma w nich planów producentów/],
  // the pressure of one wheel is dangerous on the other
  ['front tire', 'en', ['pressure rear?'], /\(R\d\): 1\.55 bar cold/],
  // what work ahead costs is no sum of all that was ever paid
  [
    'motorcycle',
    'es',
    ['que le toca a la moto antes de la proxima rodada', 'y eso por cuanto me sale mas o menos'],
    /^(?!.*mano de obra y piezas)\*\*[^*]*(falta|EUR)/,
  ],
  // a dead tire is worn out, and no complaint about the handling
  [
    'tire',
    'en',
    ['the old front was dead so thats in the bin now, when did i fit this one'],
    /^\*\*[^*]*first recorded/,
  ],
  // what is "on there" is on the tire, wherever the rider is
  ['tire', 'de', ['wie viele runden sind da drauf'], /^\*\*(?!.*(Brno|Poznań))[^*]*Runden/],
  ['tire', 'de', ['wie viele runden hat er', 'und vorne?'], /\(F1\): 5 Runden/],
  ['tire', 'en', ['pressures for both ends'], /\(R\d\): 1\.55 bar.*\(F1\): 2\.10 bar/],
  [
    'tire',
    'en',
    ['ok and what pressure was i running in it last time out'],
    /, \d+ \w+ 2026: your pressures rear 1\.\d/,
  ],
  ['tire', 'es', ['a q presion lo puse la ult vez'], /, \d+ \w+ 2026: tus presiones detrás 1,\d/],
  ['tire', 'pl', ['ile miesiecy ma ta opona'], /^\*\*[^.]*(wyprodukowano|nie zapisano)/],
  [
    'motorcycle',
    'en',
    ['when is the fireblade due for an oil change'],
    /oil change is recorded.* due at/,
  ],
  // the day on which it was thrown away is none of its rides
  ['tire', 'en', ['took it to the tip yesterday, how many days did it last?'], /\d days of riding/],
  ['tire', 'es', ['ayer la llevé a reciclar. Cuántos días me duró?'], /\d días de rodaje/],
  ['tire', 'es', ['le meto 1.2 bar?'], /^\*\*(Ajusta la presión|Nunca tan poca presión)/],
  ['tire', 'pl', ['jakie cisnienie na deszcz'], /nigdy na mokrym torze/],
  ['front tire', 'es', ['vale para lluvia'], /nunca con la pista mojada/],
  [
    'front tire',
    'es',
    ['a cuánto la dejo de presión en frío con este clima'],
    /^(?!.*pista mojada).*\d bar/s,
  ],
  // "this one here" is the tire, and what was usual in it is over
  ['retired tire', 'de', ['den hier hab ich gekillt. wieviel runden hat er gehalten'], /90 Runden/],
  ['retired tire', 'en', ['how many laps did this one here last'], /90 laps/],
  [
    'retired tire',
    'pl',
    ['zyje jeszcze czy juz na smietnik, co tam wpisane'],
    /90 okrążeń.*oznaczona jako odstawiona(?!.*Oznacz ją)/s,
  ],
  ['retired tire', 'en', ["what's entered here?"], /^\*\*[^*]*rear[^*]*90 laps[^*]*retired/],
  ['retired tire', 'es', ['cuántas vueltas alcanzó a dar?'], /90 vueltas/],
  ['retired tire', 'pl', ['po ile ja w nią zwykle dmucham'], /brak zapisanych ciśnień/],
  ['tire', 'pl', ['od kiedy ta guma siedzi na feldze'], /^\*\*[^*]*pierwsza zapisana jazda/],
  ['tire', 'en', ['how many outings has this hoop got on it already'], /^\*\*[^*]* sessions?, /],
  [
    'tire',
    'en',
    ['hows this hoop holdin up, many heat cycles in it now?'],
    /^\*\*[^*]*\(R2\): heat cycles are not recorded; it has 5 rides/,
  ],
  [
    'tire',
    'de',
    ['welcher hinterreifn hat bis jetz am längsten ghalten'],
    /^\*\*Bisher am meisten/,
  ],
  ['tire', 'de', ['wann hob i den aufzogn'], /zuerst eingetragen am.*Montage ist nicht eing/],
  [
    'tire',
    'es',
    ['cuando monté esta rueda y en q moto'],
    /^\*\*El día del montaje no está anotado/,
  ],
  ['tire', 'pl', ['na ktorym torze ten kapec dostal najbardziej w dupe'], /^\*\*Naj[^*]*: Brno/],
  ['tire', 'de', ['uf welere strecki isch dä pneu gloffe'], /^\*\*[^*]*Strecken?, /],
  ['retired tire', 'en', ['which track did i punish it on the most'], /no session is.* 90 laps/],
  ['tire', 'de', ['is das der weiche oder der medium'], /: Mischung Medium/],
  ['tire', 'es', ['¿de dónde la saqué?'], /no está anotado cuándo ni dónde/],
  ['tire', 'de', ['isch dä no uf em töff oder ligt dä im gstell'], /nicht als ausgemustert/],
  [
    'retired tire',
    'pl',
    ['jakie cisnienie na goraco mialem w brnie', 'a na mokrym?'],
    /^\*\*Kaizan[^:]*Brno, mokro: brak zapisanych/,
  ],
  ['tire', 'pl', ['od kiedy ta lata na kole'], /^\*\*[^*]*pierwsza zapisana jazda/],
  // whatever is asked of a retired tire
  ['retired tire', 'de', ['für regen gut?'], retired],
  ['retired tire', 'en', ['what pressure should i run'], retired],
  [
    'retired tire',
    'de',
    ['is zwar alt aber reicht doch noch für nass'],
    /^\*\*(Zieh frische Reifen auf|Keine Runde mehr)/,
  ],
  ['retired tire', 'pl', ['ile okrazen ma'], retired],
  // the tire or the sheet of the page, beside the one that it is compared with
  ['front tire', 'en', ['more laps on this or on R2'], /\(R2\) has more: .* more than .*\(F1\)/],
  // the other wheel's tire is compared with that of the page
  [
    'front tire',
    'de',
    ['wie viele runden hat der', 'weniger als hinten?'],
    /hat mehr: .* mehr als/,
  ],
  ['front tire', 'en', ['what did it cost', 'dearer than the rear?'], /\(F1\): 189/],
  ['front tire', 'es', ['en que moto esta montado'], /^\*\*Torvik.*\(F1\): última rodada/],
  ['retired tire', 'es', ['cuando lo tire y por que'], /No está anotado cuándo ni por qué/],
  [
    'front tire',
    'pl',
    ['ile jeszcze pojezdze na tym przodzie'],
    /zużycia nie zapisano.* dotąd 5 okrążeń/,
  ],
  [
    'second session',
    'en',
    ['did i have the same tires on as on 1 september?'],
    /^\*\*(No\.|Yes, the same)/,
  ],
  ['progress', 'es', ['me llevo esta o la otra'], /^\*\*¿A cuáles dos/],
  [
    'motorcycle',
    'en',
    ['how often do i lube the chain', 'when did i last do it'],
    /lubed.*not recorded/,
  ],
  [
    'motorcycle',
    'en',
    ['how old are the pads', 'do they last tomorrow?'],
    /how worn these parts are/,
  ],
  ['front tire', 'en', ['more laps on this or on R2', 'and how old is it'], /^\*\*[^.]*\(F1\)/],
  ['front tire', 'de', ['ist der noch im einsatz oder schon entsorgt'], /\(F1\): in Gebrauch/],
  [
    'setup',
    'en',
    ['what differs from Brno - stiff', 'when did i last run this one'],
    /^\*\*(?!Brno - stiff).*last ridden/,
  ],
  ['tire', 'en', ['how many sets of slicks have i got left'], /Slicks: 1 full set/],
  // of one tire: what it is, and only the rides that are meant
  ['tire', 'en', ['is it new or used'], /\(R2\): no longer new/],
  ['front tire', 'de', ['ist das ein weicher oder ein harter?'], /Mischung Medium/],
  [
    'tire',
    'en',
    ['how many laps in june'],
    /\(R2\), June 2026: 1 day of riding, 2 sessions, 22 laps/,
  ],
  ['new motorcycle', 'en', ['whats this thing cost me so far all in'], /no costs are recorded/],
  ['progress', 'en', ['what did F1 cost'], /\(F1\): you paid 189 EUR/],
  ['motorcycle', 'de', ['welche reifen sind grad drauf'], /Zuletzt gefahren:.*\(F1\).*\(R2\)/],
  // 2.2 at the front is a pressure, and no sprocket
  [
    'setup',
    'de',
    ['der nachbar hat vorne 2,2, was hab ich'],
    /^\*\*Brno hot: deine Drücke vorne 2,1/,
  ],
  // each setup has its own pressures
  [
    'setup',
    'en',
    ['what pressures with this sheet'],
    /^\*\*Brno hot: .*rear 1\.55 bar → 1\.80 bar/,
  ],
  ['setup', 'en', ['did i ever go faster than 2:20 on this set up'], /already under 2:20/],
  ['setup', 'es', ['que presiones en mojado'], /Brno hot, mojado: no hay presiones/],
  ['motorcycle', 'pl', ['ile wydalem na czesci w tym sezonie'], /2026: 129 EUR/],
  ['motorcycle', 'de', ['was hat die letzte bremsenwartung gekostet'], /12\.06\.2026: 140 EUR/],
  ['motorcycle', 'en', ['price of brake pads'], /64\.50 EUR/],
  // all costs are more than those of the part before
  [
    'motorcycle',
    'en',
    ['what did the brake pads cost me', 'and all costs together?'],
    /^\*\*Yamaha YZF-R6: 269 EUR for work and parts/,
  ],
  [
    'motorcycle',
    'pl',
    ['ile kosztowały klocki', 'a wszystkie koszty razem?'],
    /^\*\*Yamaha YZF-R6: 269 EUR na robociznę i części/,
  ],
  [
    'motorcycle',
    'en',
    ['how much did i spend on brake pads this year', 'and in total?'],
    /^\*\*Yamaha YZF-R6: 129 EUR for parts/,
  ],
  ['motorcycle', 'en', ['how many hours since the brake service'], /hours are not recorded/],
  ['setup', 'en', ['which setup did i ride more'], /^\*\*Brno - stiff: \d+ laps.*; Brno hot: \d/],
  // what was spent on a motorcycle remains spent when it is archived
  ['sold motorcycle', 'en', ['what did i spend on it'], /SV650: 40 GBP and 250 EUR/],
  ['sold motorcycle', 'en', ['what did the last service cost'], /SV650.*2 Mar 2026: 250 EUR/],
  ['sold motorcycle', 'de', ['was hat der letzte ölwechsel gekostet'], /kein Preis/],
  // 129 for pads, 140 and 250 for work, 165 for a track day; none that is only considered
  ['progress', 'en', ['how much money have i spent altogether'], /684 EUR and 40 GBP/],
  // parts that were fitted without a maintenance record count too
  ['motorcycle', 'es', ['cuando cambie las pastillas por ultima vez'], /22 ago 2026/],
  [
    'motorcycle',
    'de',
    ['was hab ich zuletzt dran geschraubt'],
    /Brake pads, front, .*22\.08\.2026/,
  ],
  ['motorcycle', 'en', ['who did the brakes and what did he charge'], /Jan Kowal, 140 EUR/],
  ['motorcycle', 'pl', ['kto mi robił heble, ile wziął'], /Jan Kowal, 140 EUR/],
  // "jan" is no month here
  ['motorcycle', 'de', ['was hat der jan für die bremsen verlangt'], /Jan Kowal, 140 EUR/],
  ['motorcycle', 'es', ['quien puso las ultimas pastillas'], /No está anotado quién lo hizo/],
  ['motorcycle', 'en', ['how long did the old pads last'], /lasted 10 weeks/],
  // the life of the old ones is no promise for those that are on
  ['motorcycle', 'en', ['brake pads, how much left'], /not recorded. Look at them/],
  [
    'motorcycle',
    'pl',
    ['klocki jeszcze dadzą radę?'],
    /nie jest zapisane. Obejrzyj je|Obejrzyj każdy klocek/,
  ],
  ['front tire', 'en', ['how many heat cycles', 'is that alot'], /I cannot say.* laps/],
  ['front tire', 'de', ['wie oft war der schon warm gefahren'], /Heizzyklen sind nicht/],
  ['front tire', 'de', ['taucht der noch was oder is der durch'], /^(?!.*Gabel)/s],
  ['motorcycle', 'es', ['otro año que se acaba, ha estado bonito'], /^(?!.*Faltan)/s],
  ['motorcycle', 'en', ['how long will the pads last'], /not recorded. Look at them/],
  ['motorcycle', 'de', ['wie lange halten die beläge noch'], /nicht eingetragen. Sieh sie dir an/],
  ['motorcycle', 'de', ['wie lange hat die alte kette gehalten'], /keine Arbeit eingetragen/],
  // a part that is asked for by its name
  ['motorcycle', 'es', ['llevo pastillas de repuesto?'], /front.*: 2 \(Trailer, box 2, 64,50 EUR/],
  ['motorcycle', 'en', ['when did i change the pads', 'another set with me?'], /pads.*: 2 \(Tr/],
  ['motorcycle', 'en', ['got any spare oil filters or are they at home'], /Oil filter.*: 2/],
  ['motorcycle', 'de', ['wann ist der ölwechsel fällig', 'und die kette?'], /keine Arbeit/],
  ['motorcycle', 'en', ['what km is the other one at'], /^\*\*Fireblade/],
  ['front tire', 'en', ['how much was the medium one'], /Medium \(F\d\): 189 EUR/],
  ['tire', 'es', ['cuantas vueltas hizo el retirado'], /^\*\*.*Medium \(R1\).*retirado/],
  // what was bought is fitted or on the shelf, and a part on its way is still missing
  [
    'motorcycle',
    'en',
    ['whats the dearest thing i ever bought for it'],
    /^\*\*Yamaha YZF-R6, of the parts fitted and on the shelf: Brake pads.*Brake service, 140 EUR without parts/,
  ],
  [
    'motorcycle',
    'de',
    ['welche ersatzteile muss ich kaufen', 'was kostet das'],
    /^\*\*Yamaha YZF-R6: Was dir fehlt, kostet 129 EUR/,
  ],
  [
    'motorcycle',
    'es',
    ['que repuestos me quedan para la R6', 'de cual tengo menos?'],
    /lo que menos queda en el almacén: /,
  ],
  [
    'motorcycle',
    'es',
    ['cuanto llevo gastado en esta moto', 'y en la otra?', 'cual me sale mas cara entonces?'],
    /^\*\*Te sale más cara la Yamaha YZF-R6/,
  ],
  // of the two motorcycles just told
  [
    'motorcycle',
    'de',
    [
      'wie viele km hat sie drauf',
      'und die Fireblade?',
      'welche bin ich dieses Jahr mehr gefahren',
    ],
    /^\*\*Mehr: Yamaha YZF-R6 \(2026\), um \d+ Runden/,
  ],
  [
    'motorcycle',
    'pl',
    ['ile wydałem na nią w tym roku', 'a na Fireblade?', 'to razem ile'],
    /^\*\*Razem .*Fireblade, 2026: nie zapisano/,
  ],
  ['motorcycle', 'de', ['was hot mi dia r6 huer scho kostet'], /^\*\*Yamaha YZF-R6, 2026: 269 EUR/],
  ['new motorcycle', 'es', ['q le tengo q hacer antes d la proxima salida'], /^\*\*Fireblade/],
  // a figure that goes on from the one before, with the laps to come
  [
    'front tire',
    'de',
    ['was hat mich der pro runde gekostet', 'und wenn ich nochmal 10 runden damit mache?'],
    /^\*\*Dann 12,60 EUR pro Runde/,
  ],
  // the number on the side is a date
  ['tire', 'en', ['it says 1126 on the sidewall, what is that'], /^\*\*1126 .*week 11 of 2026/],
  // no record holds the tread, nor why a tire was taken off
  ['tire', 'pl', ['ile bieznika zostalo'], /^\*\*.*głębokość bieżnika nie jest zapisana/],
  ['tire', 'pl', ['dlaczego ją zdjąłem'], /^\*\*.*nie zapisano, dlaczego/],
  ['tire', 'de', ['isch der ältr als da R1?'], /^\*\*.*DOT-Nummer/],
  ['tire', 'de', ['welcha hinterreifa hot am längsta ghalta'], /^\*\*Bisher am meisten/],
  ['tire', 'pl', ['ktora tylna wytrzymala najdluzej', 'a ktora najkrocej'], /ajmniej: /],
  [
    'tire',
    'en',
    ['how many sets of tyres did i get through this year', 'what did they all come to'],
    /^\*\*2026, tires you rode on \(F\d\): 189 EUR together\. No price recorded: R\d/,
  ],
  ['track', 'pl', ['jak ma na imię pani, która sprzedaje kawę?'], /^\*\*Imię tej osoby nie jest/],
  ['track', 'es', ['cual es mi mejor vuelta aqui', 'y de que dia es eso'], /28 jun 2026/],
  // all tracks together, not the most ridden one
  ['progress', 'en', ['how many laps did i ride this year on all tracks'], /^\*\*2026: .* laps/],
  // "that" is the lap just told
  ['setup', 'en', ['my best time with this setup', 'and when was that'], /^\*\*On 28 Jun 2026/],
  // "more or less" isn't the least
  [
    'tire',
    'es',
    ['cuantas vueltas le quedan a esta goma mas o menos'],
    /\(R2\): 49 vueltas, y unas 11 más/,
  ],
  // "maja" may be "mają", and no May
  ['track', 'pl', ['jaki limit halasu tam maja'], /^(?!.*maj).*limit/],
  // whether to order: as many as are meant to be there, and only for this motorcycle
  [
    'motorcycle',
    'pl',
    ['mam jeszcze klocki na zapas czy musze zamowic'],
    /^\*\*Tak, zamów: Brake pads.*zostało 2, ma być co najmniej 4/,
  ],
  ['motorcycle', 'en', ['must i order oil filters'], /^\*\*No, there is enough: Oil filter/],
  [
    'new motorcycle',
    'es',
    ['q repuestos me quedan pa la fireblade, tengo pastillas?'],
    /^\*\*Para Fireblade no hay nada de eso en stock, solo para otra moto: Brake pads, front/,
  ],
  ['tire', 'es', ['en q moto esta puesta esta llanta'], /^\*\*[^*]*\(R2\): última.*Yamaha YZF-R6/],
  [
    'track',
    'en',
    ['am i faster here on the r6 or the fireblade'],
    /^\*\*Fireblade, Brno: no lap time.* quickest with Yamaha YZF-R6/,
  ],
  [
    'track',
    'pl',
    ['o ile sekund jestem tu wolniejszy na fajerze niz na r6'],
    /^\*\*Fireblade, Brno: brak .* najszybciej z Yamaha YZF-R6/,
  ],
  [
    'new motorcycle',
    'en',
    ['have i even ridden the blade more than the 6 this season or is it just sat there'],
    /^\*\*Yamaha YZF-R6, 2026: \d+ days.* Fireblade, 2026: no session is recorded/,
  ],
  [
    'motorcycle',
    'de',
    ['bin ich heuer mit der r6 öfter gefahren als mit der fireblade'],
    /^\*\*Yamaha YZF-R6, 2026: .* Fireblade, 2026: Keine Session/,
  ],
  // engine hours, with "mth" for them
  ['motorcycle', 'pl', ['ile mth ma juz ten piec nakrecone'], /^\*\*[^*]*motogodziny nie są zap/],
  // a motorcycle by its slang names
  [
    'new motorcycle',
    'de',
    ['wieviu chostet mi dä göppel eigentlech scho'],
    /^\*\*Fireblade: Keine Kosten/,
  ],
  [
    'motorcycle',
    'pl',
    ['ile kasy wpakowalem w tego litra w tym roku'],
    /^\*\*Fireblade, 2026: brak zapisanych kosztów\./,
  ],
  // who grumbles at the sum asks for it, and not for the price of the motorcycle
  [
    'motorcycle',
    'en',
    [
      'reckon ive sunk more money into this thing than its worth, whats the damage so far',
      'and just this year?',
    ],
    /^\*\*Yamaha YZF-R6, 2026: [\d.]+ EUR for work and parts/,
  ],
  // the parts to buy, and no work of the past
  [
    'motorcycle',
    'pl',
    ['co mam jeszcze ogarnac przy r6 przed nastepnym wyjazdem?', 'a to ile mnie bedzie kosztowac'],
    /^\*\*Yamaha YZF-R6: to, czego brakuje, kosztuje/,
  ],
  // prices on a market, but not what was paid there
  [
    'motorcycle',
    'de',
    ['wos krieg i für de r6 auf willhaben no'],
    /^\*\*Was heute auf einem Markt/,
  ],
  ['tire', 'pl', ['ile kosztuje teraz taka guma na allegro'], /^\*\*Żaden zapis nie mówi, jakie/],
  ['front tire', 'en', ['what did i pay for it on ebay'], /you paid 189 EUR/],
  [
    'motorcycle',
    'en',
    ['how many sets of tires have i bought this year'],
    /^\*\*In all, \d tires recorded \(front: \d, rear: \d\)\. When .* not recorded/,
  ],
  [
    'track',
    'pl',
    ['jak ma na imie corka tego goscia co sprzedaje kielbase przy bramie'],
    /^\*\*Imię tej osoby nie jest zapisane/,
  ],
  // an air filter is no oil filter
  ['motorcycle', 'es', ['y el filtro de aceite cuando lo cambie?'], /Oil filter.*2 may 2026/],
  ['motorcycle', 'es', ['cuando cambie el filtro de aire'], /no hay trabajos anotados/],
  ['motorcycle', 'de', ['luftfilter auf lager?'], /steht nichts dergleichen/],
  // no record tells how worn a part is
  ['motorcycle', 'pl', ['klocki jeszcze wytrzymaja?'], /zużycie tych części nie jest zapisane/],
  // a spare part to buy is no service that is due
  ['motorcycle', 'en', ['is anything due'], /no oil change is recorded.* due at/],
  ['new motorcycle', 'es', ['hay algún mantenimiento atrasado'], /^\*\*No se sabe: .* Fireblade/],
  ['motorcycle', 'es', ['la moto va como un tiro, estoy q ardo x salir'], /^\*\*Entendido/],
  ['event', 'de', ['was muss ich bis dahin am motorrad noch erledigen'], /^\*\*[^:]*Yamaha YZF-R6/],
  ['tire', 'en', ['how many days has this tire been used'], /^\*\*.*: \d days? of riding/],
  ['motorcycle', 'en', ['which of my bikes do i ride most'], /Yamaha YZF-R6, \d sessions/],
  [
    'progress',
    'de',
    ['welches motorrad verstaubt nur in der garage'],
    /^\*\*Fireblade: Keine Session/,
  ],
  [
    'motorcycle',
    'es',
    ['la cadena hace ruido al dar gas, la tenso o ya está para cambiar?'],
    /^\*\*Mide primero la holgura/,
  ],
  [
    'motorcycle',
    'en',
    ['engine bogs when I open the throttle'],
    /^\*\*Check in this order: enough fresh fuel/,
  ],
  // a worn tire, and no tired rider
  [
    'front tire',
    'en',
    ['how do i know when its worn out'],
    /^\*\*A tire is worn out when its small wear holes are gone/,
  ],
  [
    'front tire',
    'pl',
    ['moge na tej oponie jeszcze cisnac na czas czy juz tylko do treningu'],
    /^\*\*Tak: świeższej na to koło nie masz\. Torvik.* 5 okrążeń/,
  ],
  [
    'session',
    'en',
    ['what tire pressure did i go out with', 'is that ok for cold weather'],
    /^\*\*The hot pressure stays the same.* In colder air it rises less/,
  ],
  [
    'new motorcycle',
    'de',
    ['kette ist ungleich gelängt, reicht ne neue kette oder müssen die ritzel auch neu'],
    /^\*\*Kette und beide Ritzel gehören zusammen neu/,
  ],
  // a tire that stays in the garage
  [
    'tire',
    'de',
    ['kann ich den reifen über den winter in der garage lassen oder wird der hart?'],
    /^\*\*Reifen überstehen den Winter gut, wo es kühl/,
  ],
  ['motorcycle', 'en', ['can i leave the bike in the garage over winter'], /^\*\*Over the winter/],
  // parts to order for the winter are no work to do then
  [
    'motorcycle',
    'de',
    ['welche teile muss ich über den winter nachbestellen'],
    /^\*\*Yamaha YZF-R6, noch zu kaufen: Brake pads, front/,
  ],
  [
    'motorcycle',
    'en',
    ['when is the next oil change due', 'do i have a filter for it'],
    /^\*\*In stock: Oil filter[^:]*: \d/,
  ],
  [
    'motorcycle',
    'en',
    ['what did the bike cost me this year', 'an the tyres on top?'],
    /^\*\*The sum before contains no tires\. Your \d tires? cost/,
  ],
  ['progress', 'es', ['cuantas motos tengo'], /2 motos: .*Fireblade/],
  ['setup', 'en', ['what preload am i running on the front'], /Preload \(front\): 6/],
  [
    'setup',
    'pl',
    ['czym sie rozni ten setup od poprzedniego'],
    /Brno - stiff.*Tłumienie tył: 17 → 14/,
  ],
  [
    'setup',
    'de',
    ['mit welchem setup war ich am schnellsten'],
    /Brno, trocken: .*„Brno hot“, 2:07,481/,
  ],
  [
    'setup',
    'en',
    ['compression at the rear', 'and in the wet?'],
    /“Brno - stiff”: Rear compression: 17/,
  ],
  ['setup', 'de', ['schneller als mit dem anderen setup?'], /Mit „Brno hot“ 0,82 s schneller/],
  ['setup', 'en', ['fork bottoms out into turn one'], /^\*\*Close the front compression by two/],
  // what follows stays with the job or the part just asked about
  [
    'motorcycle',
    'de',
    ['wann hat der jan die bremsen gemacht', 'und wie viel km is das her'],
    /seit dem 12\.06\.2026 \(Bremsenwartung/,
  ],
  ['motorcycle', 'pl', ['kiedy byly robione hamulce', 'kto to robil'], /12 cze 2026: Jan Kowal/],
  ['setup', 'de', ['welche übersetzung', 'und hab ich noch ein ritzel auf lager?'], /dergleichen/],
  ['front tire', 'en', ['how many laps has it done', 'what did i pay for it'], /189 EUR/],
  // what a question names besides money decides whose costs they are
  ['front tire', 'en', ['what did this one knock me back, forgot the damage'], /^\*\*[^*]*189 EUR/],
  ['front tire', 'en', ["what'd it set me back"], /^\*\*[^*]*\(F1\): you paid 189 EUR/],
  ['progress', 'en', ['what did i spend on tires this year'], /not split by season\.\*\*/],
  [
    'progress',
    'es',
    ['me asusta lo q gasto en gomas, cuanto va este año'],
    /separar por temporada\.\*\*/,
  ],
  ['progress', 'de', ['was hat mich das ganze seit januar gekostet'], /für Teile, Wartung und/],
  [
    'setup',
    'en',
    ['which of those two have i ridden more'],
    /^\*\*Brno - stiff: 28 laps.*; Brno hot: /,
  ],
  ['motorcycle', 'en', ['which cost was the highest?', 'and the lowest?'], /^\*\*Cheapest: /],
  [
    'motorcycle',
    'de',
    ['was hat mich die heuer gekostet', 'und davon reifen?'],
    /davor sind keine/,
  ],
  // costs of several things, of labour alone, and of a crash
  ['motorcycle', 'en', ['all i spent on brakes this year, pads and labour'], /2026: 269 EUR/],
  ['motorcycle', 'de', ['was war teurer, der service oder die reifen'], /Wartung: .*; Reifen: /],
  ['motorcycle', 'pl', ['ile sama robocizna bez czesci'], /: 140 EUR za robociznę/],
  [
    'motorcycle',
    'en',
    ['how much did i spend on it this year', 'and what was the biggest item'],
    /^\*\*Most expensive: Brake service, 12 Jun 2026/,
  ],
  // those that were just told, and not all of them
  [
    'motorcycle',
    'es',
    ['cuando cambie las pastillas', 'y cuanto costaron'],
    /^\*\*[^\n]*22 ago 2026 \(piezas 129 EUR\)/,
  ],
  ['motorcycle', 'en', ['which parts did the low side cost me'], /129 EUR.*2 × Brake pads, front/],
  ['motorcycle', 'en', ['what did i pay for the bike'], /purchase: not recorded/],
  ['motorcycle', 'es', ['cuantas veces he cambiado las pastillas este año'], /2× \(22 ago/],
  ['motorcycle', 'pl', ['czemu zmienialem klocki'], /Low-sider in turn 9/],
  // a mechanic, a month, a purchase: each is another sum than that of everything
  ['motorcycle', 'de', ['was hat mich der jan dieses jahr gekostet'], /^\*\*Jan Kowal: 140 EUR/],
  ['motorcycle', 'pl', ['ile zapłaciłem za r6'], /cena zakupu: nie zapisano/],
  [
    'motorcycle',
    'es',
    ['¿cuál de las dos motos me sale más cara por día de pista?'],
    /R6 .* EUR por día de rodaje \(\d+ días?\) y Fireblade .*sin ningún día/,
  ],
  ['new motorcycle', 'de', ['so geil lief die noch nie'], /^(?!.*keine Fahrt)/s],
  ['motorcycle', 'en', ['which bike costs me more'], /R6 269 EUR and Fireblade 0 EUR/],
  ['motorcycle', 'en', ['what was done in june'], /June 2026: (?!.*Aug).*Brake service/],
  [
    'motorcycle',
    'en',
    ['when were the pads done', 'how many have i gone thru this yr'],
    /2×.*3 used/,
  ],
  // all that a question says of tires restricts their list
  [
    'motorcycle',
    'es',
    ['tengo algun juego de agua sin estrenar'],
    /lluvia sin ninguna vuelta: 1 \(d/,
  ],
  ['motorcycle', 'de', ['hinten noch ein unbenutzter regenreifen da?'], /Runde, hinten: keine/],
  ['motorcycle', 'pl', ['jakie cisnienie w deszczowkach'], /mokro: brak zapisanych ciśnień/],
  ['setup', 'en', ['how does it differ from the stiff one'], /“Brno - stiff” → “Brno hot”/],
  [
    'setup',
    'en',
    ['what did I change at the front compared with the stiff one'],
    /^\*\*“Brno - stiff” → “Brno hot”: Preload \(front\)(?!.*[Rr]ear)/,
  ],
  ['setup', 'en', ['what is different on the stiff one'], /“Brno hot” → “Brno - stiff”/],
  ['setup', 'es', ['cual de las dos he usado menos'], /^\*\*Brno hot: 27 .*; Brno - stiff: 28 /],
  // a tire that is thrown away gets figures and no verdict
  [
    'tire',
    'de',
    ['der liegt schon im müll. wie viele tage hat er gehalten'],
    /: \d+ Tage gefahren/,
  ],
  ['tire', 'pl', ['zjechałam ją, już leży w koszu'], /^\*\*[^.]*: \d+ okrążeń, \d+ km\.\*\*$/],
  // a tire that was worn before it was entered has no rides, but laps
  ['retired tire', 'pl', ['kiedy ja zalozylem'], /^\*\*Kaizan.*: 90 okrążeń/],
  ['retired tire', 'en', ['how long did it last'], /^\*\*Kaizan.*: 90 laps/],
  // the wear of a chain decides when a new one is due, and not the shelf
  [
    'motorcycle',
    'de',
    ["wann warn d'beläge zletzt dran, und wann brauch i a neue?"],
    /Miss den Verschleiß/,
  ],
  ['setup', 'es', ['que presiones tengo anotadas aca?'], /^\*\*[^*]*bar/],
  [
    'setup',
    'en',
    ['what pressure for the wet?', 'how is it different from the wet one?'],
    /^\*\*“[^*]*→/,
  ],
  [
    'new motorcycle',
    'es',
    ['compensa mas llevarme esta o la otra a brno?'],
    /^\*\*Lleva la Yamaha/,
  ],
  ['track', 'de', ['soll ich die R6 oder die Fireblade mitnehmen?'], /^\*\*Nimm die Yamaha/],
  ['event', 'pl', ['biorę oba motocykle czy tylko jeden?'], /^\*\*Tylko jeden, Yamaha/],
  // what is done needs no date, what is broken still needs a warning
  [
    'motorcycle',
    'en',
    ['bled the brakes, anything else to do?'],
    /by its service dates|no oil change/,
  ],
  [
    'motorcycle',
    'en',
    ['the front tire is cracked, anything else to do?'],
    /^\*\*(Put fresh tires on|Fit a new tire|Not one more lap)/,
  ],
  [
    'motorcycle',
    'de',
    ['die alte kette war tot, seit gestern is ne neue drauf. hab ich noch eine als reserve'],
    /steht nichts dergleichen/,
  ],
  // the parts on the motorcycle, not those on the shelf, as they were when the question means
  [
    'motorcycle',
    'de',
    ['welche beläge sind grad drin'],
    /front, zuletzt eingebaut am 22\.08\.2026/,
  ],
  ['motorcycle', 'es', ['que pastillas llevaba en julio'], /julio de 2026: seguía .* 12 jun 2026/],
  ['motorcycle', 'en', ['what was done last year'], /2025: no maintenance is recorded/],
  ['motorcycle', 'pl', ['ile km miala na liczniku w czerwcu'], /11 795 km, 12 cze 2026/],
  [
    'motorcycle',
    'de',
    ['welche wartung steht an', 'und bei der fireblade?'],
    /Fireblade: Kein Ölwechsel ist eingetragen/,
  ],
  ['session', 'en', ['how many km were on the pads then'], /22 Aug 2026: \d+ km since 22 Aug/],
  ['event', 'de', ['braucht die fireblade vorher was'], /^\*\*Fireblade/],
  ['sold motorcycle', 'en', ['how many laps has the r6 done'], /R6: .* laps/],
  ['progress', 'es', ['que le toca a mis motos'], /R6: .*Fireblade: /],
  // a sum holds all that is asked for, and says what no record holds
  [
    'progress',
    'pl',
    ['ile wydalem na czesci, opony i wyjazdy'],
    /Części: .*; Opony: .*; Dni torowe: /,
  ],
  ['progress', 'en', ['how much did i spend on fuel this year'], /^\*\*Not recorded: .* fuel/],
  ['motorcycle', 'en', ['what does a day cost me'], /EUR for each of \d days/],
  // no entry fees are in it
  ['progress', 'en', ['what do tires cost me per track day'], /^\*\*Tires alone: [\d.]+ EUR/],
  [
    'progress',
    'en',
    ['what did the season cost me without track days'],
    /2026: \d+ EUR .*for work and parts/,
  ],
  ['progress', 'en', ['what was my biggest expense this year'], /^\*\*Most expensive: .*250 EUR/],
  ['progress', 'de', ['was hat mich die fireblade gekostet'], /Fireblade: Keine Kosten/],
  [
    'motorcycle',
    'en',
    ['what do i need to buy', 'what will that cost'],
    /short of costs|running low/,
  ],
  [
    'motorcycle',
    'en',
    ['which spares am i running low on', 'what would it cost me to fill those back up'],
    /what you are short of costs|No price recorded/,
  ],
  [
    'progress',
    'de',
    ['was hat mich die saison gekostet', 'und was ging davon für reifen drauf'],
    /^\*\*Reifen sind nicht dabei/,
  ],
  [
    'motorcycle',
    'de',
    ['wann waren die ventile dran und was hat der spaß gekostet'],
    /^(?!.* EUR).*Ventilkontrolle ist nicht eingetragen\.\*\*(?!.* EUR)/s,
  ],
  ['motorcycle', 'es', ['cuanto me ha costado la moto por dia'], /R6: .* por día de rodaje/],
  // a part of the motorcycle, not all that is known of it
  [
    'motorcycle',
    'en',
    ['is the exhaust the standard one'],
    /^\*\*Yamaha YZF-R6: exhaust: Full tit/,
  ],
  ['motorcycle', 'es', ['numero de bastidor?'], /no consta el número de bastidor/],
  ['motorcycle', 'de', ['welche hat mehr km drauf'], /^\*\*Auf dem Tacho: Yamaha.*Fireblade/],
  ['setup', 'en', ['which one has more compression at the rear'], /Brno hot 14, Brno - stiff 17/],
  ['front tire', 'de', ['hab ich noch so einen'], /davon hast du keinen weiteren/],
  ['tire', 'en', ['is it a front or a rear'], /: rear, /],
  // what no sheet holds, however the question is dressed up
  [
    'motorcycle',
    'de',
    ['die kiste ist der wahnsinn, wie viel ps hat sie'],
    /Leistung ist nicht ein/,
  ],
  ['motorcycle', 'en', ['what would i get for her if i sold her'], /sell for: not recorded/],
  ['retired tire', 'es', ['por qué lo retiré'], /El motivo no está anotado/],
  // the age of a part is that of the one on the motorcycle, not of a spare one
  [
    'motorcycle',
    'en',
    ['when did somebody last look at the brake pads', 'and whit did they charge me'],
    /^\*\*[^*]*22 Aug 2026 \(parts 129 EUR\)\.\*\*/,
  ],
  [
    'new motorcycle',
    'pl',
    ['ile ten pożeracz kasy już mnie wyciągnął z kieszeni w tym roku'],
    /^\*\*Fireblade, 2026: brak zapisanych kosztów/,
  ],
  [
    'setup',
    'en',
    ['what is different between this and the stiff one', 'when did i last ride wi it'],
    /^\*\*[^*]*last ridden on/,
  ],
  ['motorcycle', 'en', ['how old are my brake pads'], /last fitted on 22 Aug 2026/],
  [
    'motorcycle',
    'en',
    ['how old are my brake pads', 'and the chain?'],
    /, chain: no work is recorded/,
  ],
  // what was fitted at an event belongs to what it cost
  ['past event', 'de', ['was hat das wochenende insgesamt gekostet'], /: 294 EUR.*165.*129/],
  ['past event', 'en', ['what did that weekend cost me'], /^\*\*[^*]*: 294 EUR/],
  ['past event', 'en', ['what did fee and pads come to?'], /^\*\*[^*]*: 294 EUR/],
  ['past event', 'en', ['whats it setting me back'], /^\*\*[^*]*: 165 EUR/],
  ['past event', 'en', ['what was the entry for that weekend'], /^\*\*[^*]*: 165 EUR/],
  ['progress', 'pl', ['na co wydaję więcej, na opony czy na wpisowe'], /Opony: .*torowe: \d/],
  ['progress', 'es', ['cuánto costaron los neumáticos delanteros'], /\(F1\): .*189 EUR/],
  // a follow-up about money stays with what was just told
  [
    'past event',
    'en',
    ['what did that weekend cost all in', 'what did i spend most on'],
    /22 Aug 2026, the dearest first\. Entry: 165 EUR; Parts: 129 EUR/,
  ],
  ['progress', 'de', ['was hab ich am 22. august ausgegeben', 'wofür am meisten?'], /: Brno, 22/],
  [
    'motorcycle',
    'pl',
    ['ile kosztował', 'który miesiąc był najdroższy?'],
    /czerwiec 2026, 140 EUR/,
  ],
  ['front tire', 'es', ['cuánto costó', 'y por vuelta?'], /37,80 EUR por vuelta/],
  ['tire', 'en', ['which front was the cheapest in the end'], /\(F1\): 37\.80 EUR a lap/],
  // "the one before" is the other side of a comparison, and not the session that is meant
  [
    'second session',
    'en',
    ['was i quicker than in the one before', 'did i change anything on the bike between them'],
    /^\*\*By your records, nothing: .* \(28 Jun 2026, 9:40; 28 Jun 2026, 11:20\)/,
  ],
  [
    'second session',
    'pl',
    ['czy byłem szybszy niż w poprzedniej', 'w którym sektorze zyskałem najwięcej'],
    /11:20: czasy sektorów nie są zapisane/,
  ],
  // a record of its day
  [
    'second session',
    'es',
    ['ese dia reviente el crono o me quede con las ganas'],
    /^\*\*Sí, por 1,4 s: 2:07,481/,
  ],
  ['second session', 'es', ['cuánto subió la presión', '¿es normal?'], /subió 0,25 bar.*habitual/],
  [
    'second session',
    'pl',
    ['najszybsze okrążenie', 'o ile szybciej od średniej'],
    /2:07,481 \(nr 4\), było o .* szybsze od średniej/,
  ],
  // both sessions were in the morning
  [
    'second session',
    'en',
    ['was that better than this morning'],
    /^\*\*Yes, 1\.4 s.*the session at 9:40/,
  ],
  [
    'second session',
    'en',
    ['did i get quicker since this morning'],
    /^\*\*Yes, 1\.4 s.*the session at 9:40/,
  ],
  [
    'second session',
    'de',
    ['welche runde war da die beste'],
    /^\*\*Am schnellsten war Runde 4 von 11: 2:07,481 \(Brno, 28\.06\.2026\)/,
  ],
  // a motorcycle without lap times can't be compared
  [
    'motorcycle',
    'de',
    ['bin ich mit der fireblade schneller als mit der r6?'],
    /^\*\*Fireblade, Brno: Keine Rundenzeit ist eingetragen\. Brno: am schnellsten mit Yamaha/,
  ],
  // what is thrown away needs no verdict
  [
    'front tire',
    'de',
    ['den alten fetzen hab ich gestern beerdigt, liegt beim wertstoffhof'],
    /^\*\*[^*]*\(F1\): \d+ Runden, \d+ km\.\*\*/,
  ],
  [
    'front tire',
    'pl',
    ['ta opona to już trup, wczoraj poszła na śmietnik i mam nową'],
    /^\*\*[^*]*\(F1\): \d+ okrążeń, \d+ km\.\*\*/,
  ],
  ['front tire', 'es', ['cual de las traseras esta mas nueva'], /menos, hasta ahora: .*\(R2\)/],
  // what comes later is not the time that is asked about
  [
    'tire',
    'en',
    ["it's completely dead, goes in the bin tonight. how many laps did it last?"],
    /\(R\d\): 49 laps/,
  ],
  [
    'track',
    'de',
    ['nächste woche bin ich wieder da. wie viele runden bin ich hier gefahren?'],
    /55 Runden/,
  ],
  // laps on one side of a time are counted, and the first one below it is that of all days
  [
    'second session',
    'es',
    ['cuantas vueltas di', 'cuantas bajaron de 2:08?'],
    /: 3 vueltas.* de 11/,
  ],
  ['second session', 'en', ['how many were over 2:10'], /: 3 laps of 2:10 or slower, out of 11/],
  [
    'second session',
    'es',
    ['fui mas regular que en la tanda anterior?'],
    /regular: tus vueltas limpias varían/,
  ],
  [
    'track',
    'pl',
    ['szybciej tu jeżdżę w maju czy w sierpniu'],
    /^\*\*O 2,9 s szybciej 22 sie 2026/,
  ],
  // a follow-up compares the figure that was asked before it
  ['track', 'en', ['average lap here', 'better than in june?'], /^\*\*0\.\d+ s slower on average/],
  [
    'track',
    'es',
    ['fui constante?', 'mas que en junio?'],
    /^\*\*(Igual de|Más|Menos) regular: tus vueltas/,
  ],
  [
    'track',
    'de',
    ['schnellste runde', 'in welchem turn war das'],
    /^\*\*Deine schnellste Runde war in der Session um 11:20: 2:07,481/,
  ],
  ['second session', 'pl', ['czas 4 okrazenia', 'a 7'], /okrążenie nr 7 to 2:14,881/],
  // what most of a sum went to
  [
    'motorcycle',
    'pl',
    ['ile pieniędzy włożyłem w ten motocykl w tym roku?', 'a na co poszło najwięcej?'],
    /^\*\*Najdroższe: Serwis hamulców, 12 cze 2026/,
  ],
  [
    'progress',
    'en',
    ['what did the whole season cost me?', 'what did most of it go to?'],
    /most of it went on/,
  ],
  [
    'motorcycle',
    'es',
    ['cuanto le keda al aceite de la r6??'],
    /: no hay ningún cambio de aceite anotado/,
  ],
  [
    'motorcycle',
    'de',
    ['wann war die letzte bremsenwartung', 'und wieviel std is die seitdem gelaufen'],
    /Betriebsstunden sind nicht eingetragen/,
  ],
  [
    'motorcycle',
    'en',
    ['when was the last brake service', 'n how many hours is that ago'],
    /about 1\.2 h on track since 12 Jun 2026/,
  ],
  [
    'motorcycle',
    'de',
    ['wann ist der ölwechsel fällig', 'und wieviel geht da rein'],
    /welches Öl drin ist und wie viel/,
  ],
  [
    'new motorcycle',
    'en',
    ["is there anything on the blade i ought to have done by now and haven't?"],
    /^\*\*Nothing known: .* Fireblade: .* it shows .* now\./,
  ],
  // whether all is done would get the opposite answer
  ['new motorcycle', 'pl', ['czy przeglądy są aktualne?'], /^\*\*Fireblade: /],
  ['tire', 'en', ['is the soft rear quicker than the medium?'], /^\*\*(?!Yes|No)/],
  ['past event', 'pl', ['ile mnie calosciowo wyszedl ten wypad'], /: 294 EUR razem z pracami/],
  [
    'past event',
    'pl',
    ['ile mnie calosciowo wyszedl ten wypad', 'a najwiecej na co poszło'],
    /od najdroższego\. Wpisowe: 165 EUR; Części: 129 EUR/,
  ],
  ['front tire', 'pl', ['ile mnie wyszło jedno okrążenie na tym kapciu'], /37,80 EUR za okr/],
  ['front tire', 'es', ['cuanto me cuesta el kilometro con este neumatico'], / EUR por km/],
  [
    'motorcycle',
    'en',
    ['changed the brake pads yesterday, where do I note it?'],
    /only read your records.* under “Maintenance”/,
  ],
  [
    'past event',
    'de',
    ['Was hat mich der Ausflug kostet, mit Sprit und Bett und allem'],
    /^\*\*[^*]*: 294 EUR samt Arbeit.* Nicht eingetragen: Anfahrt, Übernachtungen/,
  ],
  ['past event', 'en', ['what did the trip cost me, all in?'], /^\*\*[^*]*: 294 EUR/],
  [
    'past event',
    'pl',
    ['Ile mnie ten wyjazd wyszedł z noclegiem, paliwem i całą resztą'],
    /^\*\*[^*]*: 294 EUR razem.* Nie zapisano: dojazdu, noclegów/,
  ],
  [
    'motorcycle',
    'es',
    ['¿qué fue lo último que le hicieron en el taller y qué día?', '¿Y eso cuánto me salió?'],
    /Servicio de frenos el 12 jun 2026: /,
  ],
  [
    'tire',
    'de',
    ['wieviel runden hat der gummi weg', 'und welcher von den hinteren hat am meisten runter'],
    /^\*\*Bisher am meisten: /,
  ],
  [
    'setup',
    'pl',
    ['wiela klikōw dobicio mom tukej na przodku', 'a na zadku?'],
    /Tłumienie tył: \d/,
  ],
  // once, and together with what it leaves out
  [
    'past event',
    'de',
    ['Was hat mich das Wochenende insgesamt gekostet, inkl. Anreise und Hotel?'],
    /: 294 EUR samt Arbeit.* Nicht eingetragen: Anfahrt, Übernachtungen/,
  ],
  [
    'retired tire',
    'pl',
    ['ile bara mialem w niej na goraco ostatnim razem'],
    /: brak zapisanych ci/,
  ],
  // why a part was fitted tells of the crash
  ['progress', 'en', ['when did i last come off'], /Brno, 22 Aug 2026: “Low-sider in turn 9”/],
  ['progress', 'es', ['donde me cai este año', 'en q curva?'], /^\*\*T9, según tu nota/],
  ['track', 'pl', ['ile razy tu glebilem w tym sezonie'], /dni z glebą.*: 1\./],
  ['progress', 'de', ['bin ich im juni gestürzt'], /Juni 2026: Kein Sturz ist notiert/],
  // a crash of another day doesn't count
  ['second session', 'en', ['how many times did i crash that day'], /no crash is noted/],
  [
    'past event',
    'en',
    ['how many times did i get out that day'],
    /^\*\*At this event .* 1 day of riding/,
  ],
  // no tire belongs to a motorcycle
  [
    'new motorcycle',
    'pl',
    ["ile włożyłem w tym roku w Fireblade'a?", 'a ile z tego poszło na same opony?'],
    /To wszystkie Twoje opony/,
  ],
  ['motorcycle', 'en', ['when is the oil due', 'and the next change?'], /^\*\*Yamaha/],
  // one that is thrown away needs no warning
  [
    'retired tire',
    'es',
    ['esta goma esta muerta ya la e tirao a la basura, cuantos km me hizo?'],
    /: 90 vueltas, [^.]*km\.\*\*$/,
  ],
  ['front tire', 'en', ['hows this front lookin, many laps left in it'], /^\*\*Look at it first/],
  // the same verdict is told for the event of that day, and what ends its life instead of a date
  [
    'front tire',
    'en',
    ['will it last the afternoon', 'and on saturday'],
    /^\*\*Brno, 26 Sept 2026: Look at it first/,
  ],
  [
    'front tire',
    'es',
    ['aguanta hasta esta noche?', 'y cuándo hay que cambiarlo'],
    /^\*\*En cuanto sus agujeros de desgaste/,
  ],
  // all that one message asks
  [
    'tire',
    'pl',
    ['Kiedy ja ją zakładałam i do którego motocykla?'],
    /Yamaha YZF-R6\. Pierwsza zapisana jazda/,
  ],
  [
    'setup',
    'es',
    ['que cambia entre los dos', 'y cual use la ultima vez en brno'],
    /^\*\*Brno, 1 sept 2026.*: Brno hot\.\*\*/,
  ],
  ['session', 'en', ['which rear did I run'], /^\*\*Brno, [^:]*(:\d\d)?: [^:]*\(R2\)\.\*\*/],
  ['session', 'pl', ['jakie laczki mialem', 'a nabite na ile?'], /ciśnienia/],
  [
    'setup',
    'en',
    ['whats different on this compared to the stiff one', 'is the preload the same tho'],
    /^\*\*Preload/,
  ],
  [
    'past event',
    'de',
    ['hatt ich mir da was aufgschrieben fürs nächste mal'],
    /^\*\*Brno, 22\.08\.2026: Du hast keine Notiz/,
  ],
  ['front tire', 'pl', ['ile ta guma juz wyjazdow przelatala'], /1 sesja/],
  [
    'retired tire',
    'de',
    ['wenn der blank ist bau ich da nen tisch draus, fertig. wie alt ist der'],
    /^(?!.*fahr nicht).*DOT/,
  ],
  // laps that belong to no ride are no rides
  [
    'retired tire',
    'de',
    ['wie viele heizzyklen hat der', 'ist das mehr als beim R2?'],
    /^\*\*Heizzyklen sind bei keinem von beiden/,
  ],
  ['retired tire', 'en', ['how many heat cycles'], /: neither heat cycles .* has 90 laps/],
  [
    'retired tire',
    'en',
    ['how many heat cycles', 'which rear has the most'],
    /\(R3\), 90 laps, now/,
  ],
  ['tire', 'es', ['cual de mis traseros ha durado mas', 'y el que menos?'], /^\*\*El que menos/],
  ['front tire', 'es', ['en q sesiones use esta llanta'], /\(F1\): rodado el 1 sept 2026\./],
  ['front tire', 'en', ['what did this tyre cost me per session'], /189 EUR a ride, .* 1 ride/],
  ['front tire', 'es', ['es mas nueva que la R2?'], /el número DOT.*\(F1\): 5 vueltas/],
  ['new motorcycle', 'en', ['did i ever take the fireblade to poland'], /^\*\*No, .*: Yamaha/],
  // what one motorcycle cost, then the other
  [
    'new motorcycle',
    'en',
    ['how much have i spent on this thing all in', 'and on the yamaha', 'so which is dearer'],
    /^\*\*Yamaha YZF-R6 costs you more: /,
  ],
  [
    'new motorcycle',
    'en',
    ['which one of my bikes is eating more of my money, this one or the small one?'],
    /^\*\*Yamaha YZF-R6 costs you more: /,
  ],
  [
    'new motorcycle',
    'de',
    ['welches meiner motorräder ist teurer, das hier oder das kleine?'],
    /^\*\*Yamaha YZF-R6 kostet dich mehr: /,
  ],
  // what was only taken off is no part of the question
  [
    'motorcycle',
    'en',
    ['took the front brakes clean aff her for the winter. whit did ah spend on her this year?'],
    /^\*\*Yamaha YZF-R6, 2026: 269 EUR/,
  ],
  [
    'motorcycle',
    'es',
    ['cual de las dos motos me sale mas cara', 'por que?'],
    /^\*\*Yamaha YZF-R6: Frenos 269 EUR\. Fireblade: no hay/,
  ],
  [
    'motorcycle',
    'es',
    ['cuanto me he gastado en esta moto desde verano', 'y en total este año?'],
    /^\*\*Yamaha YZF-R6, 2026: 269 EUR/,
  ],
  [
    'motorcycle',
    'en',
    ['what costed me the most money this year on this bike'],
    /^\*\*Most expensive: Brake service.* Brakes, 269 EUR \(Brake pads, front: 129 EUR\)/,
  ],
  // a rear is a tire, and retired ones count
  ['retired tire', 'en', ['which rear did the most laps'], /^\*\*Most laps so far: /],
  // motorcycles of others
  [
    'motorcycle',
    'pl',
    ['ile koni ma ducati agaty po tym remapie'],
    /^\*\*(Tego motocykla nie ma|Twoje zapisy mówią tylko o Twojej)/,
  ],
  ['motorcycle', 'de', ['wie viel ps hat die r6 von agata'], /^\*\*Dieses Motorrad steht nicht/],
  ['motorcycle', 'en', ['how many km has my r6 on it'], /^\*\*Yamaha YZF-R6: /],
  [
    'new motorcycle',
    'en',
    ['what spares am i running low on'],
    /^\*\*Fireblade: no spare part is running low/,
  ],
  // the second half of a question
  [
    'setup',
    'de',
    ['bin i mit dem setup überhaupt scho amoi gfoan und wos is ausakumma'],
    /^\*\*Brno hot: .* Runden.* 2:0\d,\d{3}/,
  ],
  [
    'setup',
    'en',
    ['whats different here vs the stiff one, just the front end'],
    /^\*\*(?!.*Rear).*(front|Front)/,
  ],
  // a tire tells of its own rides only, wherever its rider is today
  [
    'front tire',
    'de',
    ['uf welem töff isch dä montiert gsi zletscht'],
    /\(F1\): zuletzt gefahren am 01\.09\.2026, Yamaha/,
  ],
  ['front tire', 'en', ['on which bike was it last mounted'], /\(F1\): last ridden .* Yamaha/],
  ['front tire', 'de', ['wie oft war der schon auf der heizdecke'], /Heizdecken war, ist nicht/],
  [
    'retired tire',
    'en',
    ['which rear did my best lap, this one or one of the others'],
    /^\*\*Brno: quickest with [^,]*\(R2\), /,
  ],
  [
    'retired tire',
    'en',
    ['did i do my best time on this tire or another one'],
    /^\*\*On another one\. [^*]*Brno: 2:07\.481 on [^*]*\(R2\)/,
  ],
  [
    'tire',
    'pl',
    ['na tej oponie wykręciłam najlepszy czas czy na innej'],
    /^\*\*Na tej\. [^*]*Brno: 2:07,481/,
  ],
  [
    'retired tire',
    'de',
    ['hab ich meine bestzeit auf dem reifen oder auf einem anderen gefahren'],
    /^\*\*Auf einem anderen\. /,
  ],
  ['motorcycle', 'pl', ['kiedy ostatnio na niej siedziałam'], /ostatnia jazda .*2026, Brno/],
  ['new motorcycle', 'de', ['wann bin ich zuletzt draufgesessen'], /Fireblade: Keine Session/],
  ['session', 'en', ['who was on the rear, which tyre i mean'], /^\*\*[^*]*\(R2\)\.\*\*/],
  [
    'setup',
    'pl',
    ['na jakich ciśnieniach to było jeżdżone, na gorąco czy na zimno wpisane'],
    /^\*\*Brno hot: [^*]*ciśnienia [^*]*\*\*(?![^]*sprawdza się najlepiej)/,
  ],
  [
    'second session',
    'de',
    ['war ich schneller als in der davor', 'und was war anders am moped'],
    /^\*\*Der Grund ist nicht eingetragen/,
  ],
  [
    'track',
    'pl',
    ['gdzie szybciej jeżdżę, tu na r6 czy na hondzie'],
    /^\*\*Fireblade, Brno: brak .* najszybciej z Yamaha/,
  ],
  [
    'new motorcycle',
    'en',
    ['has the blade actually been out this year or just sat under a sheet'],
    /^\*\*No, no ride on the Fireblade/,
  ],
  [
    'motorcycle',
    'de',
    ['was würd ich für de töff no übercho wenn ich en jetz verchaufe'],
    /beim Verkauf bringt: nicht eingetragen/,
  ],
  // what a setup doesn't hold is said to be missing, and no value beside it told
  ['setup', 'pl', ['wysokosc lag nad polka ile mm'], /^\*\*„Brno hot”, nie zapisano: wysunięcie/],
  ['setup', 'en', ['steering damper clicks?'], /^\*\*“Brno hot”, not recorded: steering damper\./],
  [
    'setup',
    'en',
    ['whats the front ride height'],
    /^\*\*“[^”]*”, not recorded: .*\(front\)\.\*\*$/,
  ],
  ['setup', 'en', ['how high are the footpegs'], /^\*\*“Brno hot”, not recorded: footpegs\.\*\*$/],
  // who set it up is no mechanic who did the brakes
  ['setup', 'de', ['wer hat mir das fahrwerk so eingestellt'], /^\*\*„Brno hot“: eingetragen von /],
  [
    'setup',
    'de',
    ['hab ich mir dazu was aufgeschrieben warum ich das so weich gemacht hab'],
    /^\*\*„Brno hot“: Beim Setup selbst steht keine Notiz/,
  ],
  [
    'setup',
    'es',
    ['que tal me fue con este setup', 'hice buenos tiempos?'],
    /vueltas?: .*2:07,481/,
  ],
  // what is on now is that of the last ride
  ['motorcycle', 'es', ['que piñon y corona lleva puesta'], /15\/46 dientes/],
  [
    'front tire',
    'de',
    ['was is jetzt grade auf der r6 montiert'],
    /^\*\*Yamaha YZF-R6, zuletzt gefahren am 01\.09\.2026: Brno hot, .*\(F1\)/,
  ],
  ['new motorcycle', 'en', ["what's on it right now"], /no ride names its setup or tires/],
  ['motorcycle', 'en', ['what tires are on'], /^(?!.*Brno hot).*\(F1\)/],
  // praise names what the price is asked for, and a story names no costs
  [
    'motorcycle',
    'pl',
    ['hamulce żyleta po tych nowych klockach, w końcu! ile za nie dałam?'],
    /^\*\*[^*]*Brake pads, front, ostatnio założone/,
  ],
  [
    'motorcycle',
    'en',
    ['she asked over breakfast what it costs... what have I sunk into the R6 this year?'],
    /^\*\*Yamaha YZF-R6, 2026: /,
  ],
  // a place is told as such, and a tire has none
  [
    'motorcycle',
    'pl',
    ['mam jeszcze jakieś klocki w zapasie', 'a gdzie je schowałam'],
    /^\*\*Brake pads, front[^:]*: Trailer, box 2\.\*\*$/,
  ],
  ['tire', 'de', ['wo hab ich den hingelegt'], /^\*\*Wo deine Reifen liegen, ist nicht/],
  // what is on now beside what was on then
  [
    'motorcycle',
    'de',
    ['welche Übersetzung is grad drauf, und war des im Juni in Brünn die gleiche'],
    /^\*\*Ja, gleich: 15\/46 Zähne.*Juni 2026/,
  ],
  [
    'motorcycle',
    'es',
    ['qué neumáticos lleva', 'en mayo eran los mismos?'],
    /^\*\*No\. Ahora .*F1/,
  ],
  // the state of two tires is told by their laps, not by lap times
  [
    'retired tire',
    'de',
    ['wie lang hat der gehalten', 'und der R2, is der besser beinand?'],
    /^\*\*Kaizan[^*]* hat mehr: 90 Runden, [^*]*\(R2\)/,
  ],
  // whether a tire lasts is no danger, and on other pages the one just told is meant
  ['tire', 'en', ["reckon it'll do tomorrow as well?"], /^\*\*[^*]*\(R2\): \d+ laps/],
  // whatever it asks, cords on show end a tire
  [
    'tire',
    'pl',
    ['widac juz troche drutu z boku opony, jeszcze jedna sesja chyba wytrzyma'],
    /^\*\*Ani /,
  ],
  ['tire', 'pl', ['kiedy opona jest zużyta, bo widać już płótno'], /^\*\*Ani /],
  [
    'motorcycle',
    'en',
    ['how many laps has the front done?', "reckon it'll do tomorrow as well"],
    /^\*\*[^*]*\(F1\): 5 laps/,
  ],
  // nothing that was ridden in the warmth is promised for the cold
  [
    'setup',
    'de',
    ["Heut is ja saukalt. Was müsst ich am Setup ändern, und wie schaut's mit'm Luftdruck aus"],
    /^\*\*Bei „[^*]*ein, zwei Klicks weniger Druck- und Zugstufe: Kaltes Öl ist zäher/,
  ],
  // who tells what he has done asks for no figure
  ['motorcycle', 'en', ['topped up the oil before I left'], /^\*\*Got it/],
  ['setup', 'de', ['hab vorne zwei Klicks zugedreht'], /^\*\*Alles klar/],
  ['motorcycle', 'en', ['changed the oil last when'], /^\*\*(?!Got it)/],
  // what holds for any motorcycle, where the records have no answer
  [
    'motorcycle',
    'en',
    ['when was the brake fluid changed', 'how often should I do it'],
    /at least once a year/,
  ],
  ['motorcycle', 'pl', ['jaki płyn chłodniczy wolno mieć na torze'], /bez glikolu/],
  ['motorcycle', 'de', ['welche wartung soll ich im winter machen'], /^\*\*Über den Winter/],
  ['motorcycle', 'es', ['cómo purgo los frenos'], /^\*\*Purgar/],
  [
    'motorcycle',
    'en',
    ['that service bill hurt, how much was it last time'],
    /Brake service on 12/,
  ],
  ['motorcycle', 'es', ['vaya clavada, cuánto fue la última factura?'], /frenos el 12 jun/],
  [
    'motorcycle',
    'pl',
    ['wczoraj odpowietrzyłem hamulce, kiedy robiłem to wcześniej?'],
    /Serwis hamulców: ostatnio 12 cze/,
  ],
  ['motorcycle', 'en', ['what parts am i missing?', 'which is most urgent?'], /fewest on the/],
  [
    'motorcycle',
    'de',
    ['beläge getauscht, soll ich den km-stand notieren?'],
    /^\*\*Ja, .*„Wartung“/,
  ],
  ['retired tire', 'de', ['wie viele runden hat der gehalten'], /: 90 Runden(?!.*ausgemustert)/],
  // where it was bought sends nobody out on a retired one
  ['retired tire', 'en', ['where did i get this one'], /is not recorded(?!.*do not ride)/],
  ['tire', 'de', ['was is das fürn reifen, hersteller und mischung?'], /^\*\*[^*]*: Marke /],
  // the spares of the part just told, and not the whole shelf
  [
    'motorcycle',
    'es',
    ['qué pastillas lleva puestas', '¿tengo otro juego de repuesto?'],
    /^\*\*En stock: Brake pads, front/,
  ],
  [
    'motorcycle',
    'de',
    ['wann kamen die letzten bremsbeläge rein', 'wie viele runden haben die drauf?'],
    /Runden.* seit dem 22\.08\.2026/,
  ],
  ['new motorcycle', 'en', ['what did this bike cost me', 'more than the r6?'], /^\*\*No\. /],
  // no part of a sum can be more than the whole
  [
    'motorcycle',
    'de',
    ['was hat die r6 heuer gekostet', 'und was davon waren reifen?'],
    /^\*\*In der Summe davor sind keine Reifen/,
  ],
  [
    'motorcycle',
    'pl',
    ['kiedy wymiana oleju', 'zdążę przedtem jeszcze jeden dzień na torze?'],
    /^\*\*(Tak|Nie)\. .*dzień na torze to około/,
  ],
  [
    'motorcycle',
    'en',
    ['how many km has the chain done, and how often do I change it?'],
    /^\*\*Yam/,
  ],
  [
    'front tire',
    'en',
    ['how many laps are on this one', 'is that a lot?'],
    /your other tires of this type.*wear marks/,
  ],
  // a question for the toolbox is none for the whole packing list
  [
    'event',
    'de',
    ['was kommt alles in die werkzeugkiste?', 'steht davon was auf meiner liste?'],
    /^\*\*Auf deiner Checkliste steht kein Werkzeug/,
  ],
  [
    'event',
    'de',
    ['pack ich die reifen von heute oder die neuen ein?'],
    /\d Runden.*(Neu, ohne eine Runde|Kein neuer)/,
  ],
  [
    'progress',
    'en',
    ['which tire has the most laps', 'should I still ride it?'],
    /retired, do not/,
  ],
  [
    'progress',
    'pl',
    ['ile średnio kosztuje mnie dzień na torze', 'który był najdroższy?'],
    /^\*\*Twój najdroższy dzień na torze: /,
  ],
  // what one part costs, and whether there are enough, follows the parts that were told
  [
    'motorcycle',
    'en',
    ['any brake pads left?', 'what would one set be'],
    /^\*\*One unit: Brake pads.*64\.50/,
  ],
  [
    'motorcycle',
    'de',
    ['wie viele bremsbeläge hab ich noch daheim, und reicht das für zwei trackdays im mai?'],
    /^\*\*Nein, zu wenig: Brake pads/,
  ],
  [
    'progress',
    'es',
    ['que refacciones hay q encargar antes del sabado'],
    /^\*\*Faltan: Brake pads/,
  ],
  // money is asked for without its name
  ['motorcycle', 'pl', ['ile w tym roku poszło na klocki?'], /EUR na zamontowane części/],
  ['motorcycle', 'en', ['what did the workshop charge me this year'], /^\*\*Jan Kowal: 140 EUR/],
  ['progress', 'en', ['How much did the workshop cost me this year?'], /^\*\*Jan Kowal: 140 EUR/],
  ['motorcycle', 'en', ['On which tracks have I ridden this motorcycle?'], /tracks?, /],
  ['motorcycle', 'pl', ['oś tylna ile niutonów'], /nie zapisano momentu/],
  [
    'progress',
    'en',
    ['how much did i spend on tires, workshop and entry fees this year'],
    /Maintenance: .*Tires of all years: .*Track days: /,
  ],
  ['past event', 'pl', ['ile kasy poszło na ten wyjazd'], /samt|razem z pracami/],
  ['past event', 'en', ['was this one expensive'], /for you: 165 EUR a day/],
  [
    'motorcycle',
    'es',
    ['cuanto me cobrarian por mandarla en barco a mexico'],
    /^\*\*No está anotado lo que cuesta: envío/,
  ],
  // the year of the question before restricts no reading of the clock
  [
    'new motorcycle',
    'es',
    ['le he hecho algun mantenimiento este año?', 'y cuantos km tiene'],
    /^(?!.*2026)(?!.*sesión anotada)/,
  ],
  // whoever asks how to see a defect has none
  [
    'motorcycle',
    'en',
    ['how do i tell if my chain is too loose', 'and have i got a spare one'],
    /^(?!.*(ride|Park it))/,
  ],
  ['motorcycle', 'de', ['kette spannen, wieviel spiel'], /^\*\*Die Kette braucht so viel Spiel/],
  ['motorcycle', 'de', ['wie wintere ich die gute am besten ein'], /^\*\*Über den Winter/],
  [
    'motorcycle',
    'de',
    ['die steht jetzt bis ostern in der garage, was muss ich vorher machen'],
    /^\*\*Über den Winter/,
  ],
  [
    'motorcycle',
    'pl',
    ['moto postoi 2 miesiące, co zrobić z akumulatorem i paliwem', 'a na stojaki też dać?'],
    /^\*\*Tak, oba koła/,
  ],
  [
    'motorcycle',
    'en',
    ['what needs doing on the bike before the next race', 'do i have the parts for it'],
    /^\*\*[^*]*n stock: .*to buy: .*at least/,
  ],
  ['motorcycle', 'pl', ['olej wymieniać na ciepło czy na zimno'], /^\*\*Olej wymieniaj na ciepłym/],
  [
    'front tire',
    'en',
    ['the list says new, but i rode it all summer'],
    /^\*\*You are right, .* is not new: /,
  ],
  // what a rider weighs up is no figure of a neighbour
  [
    'motorcycle',
    'de',
    ['wann ist der nächste service fällig und was wird das kosten'],
    /^\*\*[^*]*(Rechne mit dem, was das letzte Mal|Für so eine Arbeit ist kein Preis)/,
  ],
  [
    'new motorcycle',
    'pl',
    ['kiedy nastepny serwis', 'a co wtedy trzeba zrobic?'],
    /^\*\*Wymienić olej silnikowy i filtr/,
  ],
  [
    'tire',
    'en',
    ['is it worth turning the tyre round on the rim to save some money'],
    /^\*\*Only if the maker allows it and one side/,
  ],
  [
    'new motorcycle',
    'en',
    ['my bike won’t start, what now', 'the starter turns, but it doesn’t fire'],
    /^\*\*If the starter turns well, spark or fuel is missing/,
  ],
  [
    'new motorcycle',
    'es',
    ['le cuesta arrancar en frio, sera la bateria?'],
    /^\*\*Es muy posible.*12,6 V/,
  ],
  [
    'new motorcycle',
    'en',
    ['which of my two bikes is cheaper to run on track'],
    /^\*\*They can’t be compared yet: .*Fireblade/,
  ],
  [
    'new motorcycle',
    'de',
    ['lohnt sich das überhaupt bei 4 mal fahren im jahr?'],
    /^\*\*Fireblade: 2026 ist keine Fahrt eingetragen.*Entscheiden musst du/,
  ],
  [
    'track',
    'de',
    ['welche übersetzung passt hier', 'und was kosten bremsbeläge ungefähr'],
    /^\*\*Pro Stück: .*64,50 EUR/,
  ],
  [
    'front tire',
    'de',
    ['hält der vorderreifen noch ein wochenende oder muss ich neu kaufen'],
    /^\*\*Sieh ihn dir zuerst an/,
  ],
  [
    'front tire',
    'pl',
    ['ile jeszcze ta opona wytrzyma', 'to zamawiac nowa na nastepny wyjazd?'],
    /^\*\*Tak, zamów: /,
  ],
  [
    'motorcycle',
    'en',
    ['is it worth buying a quickshifter or better spend it on a riding course'],
    /^\*\*The riding course/,
  ],
  // all of it, and not the last bill
  ['motorcycle', 'en', ['how much has servicing cost me so far'], /EUR for work and parts/],
  // the event of the page
  [
    'past event',
    'en',
    ['how much did i spend on this weekend'],
    /^\*\*Brno, 22 Aug 2026.*Entry: 165 EUR/,
  ],
  // those days, and none to come
  [
    'progress',
    'en',
    ['how many track days did i do this year', 'and what did that cost altogether'],
    /^\*\*2026: 165 EUR/,
  ],
  [
    'front tire',
    'en',
    ['is this worth keeping for 26 september or do i buy another one'],
    /worth keeping for Brno, 26 Sept 2026 if/,
  ],
  ['front tire', 'de', ['wie viele km sind da noch drin'], /^\*\*Wie viel noch übrig ist/],
  ['new motorcycle', 'es', ['las pastillas siguen bien'], /^\*\*Fireblade: el desgaste/],
  ['motorcycle', 'pl', ['ile km od ostatniej wymiany łańcucha'], /nie zapisano wymiany; \d/],
  // the distance, and not how to change it
  ['motorcycle', 'de', ['wie viele km seit dem letzten ölwechsel'], /^\*\*(?!Lass den Motor)/],
])('%s, %s, %j: %s', async (thing, locale, messages, figure) =>
  expect(await headOf(thing, locale, messages)).toMatch(figure),
)

// Here the whole answer is matched, to a single message that often asks two things. The locale is
// 'en' in all rows, yet those in German, Polish and Spanish expect an answer in the language of
// the question. The `s` flag or `[^]*` lets a pattern run across lines, so the order of the two
// halves is tested as well. An exclusion with `s` covers the full text. In the row about buying a
// tire, `\1` repeats a captured list line, so the pattern fails if the same line is told twice.
test.each<[Thing, string, RegExp]>([
  // the parts for just that work
  [
    'motorcycle',
    'wann is bei der R6 das nächste Service dran, und hab ich die Teile dafür eh daheim?',
    /^\*\*[^*]*Ölwechsel[^*]*\*\*(?!.*Brake pads).*Oil filter/s,
  ],
  [
    'motorcycle',
    'Bremsbeläge vorn: wann warn die zletzt neu und liegt noch a Satz in der Kistn?',
    /^\*\*(?!.*Fireblade).*22\.08\.2026.*Auf Lager: Brake pads/s,
  ],
  [
    'motorcycle',
    'kiedy przegląd techniczny i ile zostało filtrów oleju w zapasie',
    /^\*\*[^*]*nie zapisano przeglądu technicznego.*Oil filter/s,
  ],
  ['sold motorcycle', 'how much did i spend on parts', /: 40 GBP.*Clutch plates \| 40 GBP/s],
  ['event', 'do i need rain tyres', /Velstra Monsoon/],
  // each wheel has its own count
  ['setup', 'front pressure?', /front 2\.10 bar.*\n- Rear 1\.55 bar → 1\.80 bar, on 3 of 3/s],
  ['retired tire', 'how many laps did it do before i retired it', /: 90 laps/],
  ['motorcycle', 'what year is it and what did i pay for it', /year: 2020.*purchase: not rec/s],
  ['track', 'show me my corner notes', /your notes on 1 corner\./],
  // only the pads are counted
  [
    'new motorcycle',
    'what have brake pads cost me this year?',
    /- Brake pads, front, for all .*: \d/,
  ],
  ['motorcycle', 'how many hours are on the engine', /\n- Time on track: [\d.]+ h, from \d+ laps/],
  ['motorcycle', 'how many miles is the oil good for', /^(?!.*\d km).*\d mi\b/s],
  ['session', 'what psi was i running in the rear', /rear [\d.]+ psi/],
  [
    'front tire',
    'wann kam der drauf und was hab ich dafür hingelegt',
    /^\*\*[^*]*zuerst eingetragen am.*\*\*[^*]*189 EUR/s,
  ],
  [
    'motorcycle',
    'klocki z przodku kedy były robione, i co mie terozki czeko przi nim do zrobiynio',
    /założone 22 sie 2026.*wymiany oleju/s,
  ],
  [
    'session',
    'how hot was the tarmac and what did the rear read when i rolled back in',
    /asphalt.*pressures?.* rear \d/s,
  ],
  // beside a danger, the part that was told before the question is its subject
  [
    'motorcycle',
    'cleaning the chain with the engine on, when was it last replaced',
    /^\*\*Switch the engine off.*\n- [^\n]*chain: /s,
  ],
  [
    'motorcycle',
    'limpio la cadena con el motor en marcha, cuándo se cambió por última vez',
    /^\*\*Apaga el motor.*\n- [^\n]*cadena: /s,
  ],
  [
    'tire',
    'how many laps it done? is still ok for one more day',
    / km\.\*\*.*\n\*\*(Look at it|By its laps|Not for)/s,
  ],
  [
    'tire',
    'wie vü runden hot der scho oben, geht der no für an ganzen tag',
    / km\.\*\*.*\n\*\*[^*]* noch etwa 11,/s,
  ],
  [
    'session',
    'welche reifen warn da drauf und mit was fuer luftdruck',
    /\(R2\)\. Deine Drücke hinten/,
  ],
  // what the second question names leaves out no ride of the first
  [
    'track',
    'wie oft war i heuer in brünn und hats mi do amoi verregnet',
    /^\*\*Brno, 2026: [^*]*\*\*[^]*\*\*Brno: nass am /,
  ],
  ['track', 'wie weit bin i do vom 2.10er weg', /schon unter 2:10/],
  [
    'progress',
    'wievü tag woar i heuer auf da streckn, und wie vü davon mit da fireblade',
    /^\*\*2026: \d+ Tage[^]*\*\*Fireblade, 2026: /,
  ],
  [
    'retired tire',
    'wat hat der gekostet und wo hab ich den her',
    /wo du ihn gekauft hast, ist nicht/,
  ],
  [
    'motorcycle',
    'when did i fit the front pads and how many km have i done on them',
    /fitted on 22 Aug 2026[^]*\*\*[^*]* km since 22 Aug 2026 \(Brake pads/,
  ],
  [
    'session',
    'cuantas vueltas hice en esta tanda y con que trasera',
    /^\*\*[^*]* \d+ vueltas[^]*\*\*[^*]*\(R2\)\.\*\*/,
  ],
  // no line is told twice
  ['tire', 'when did i buy it and what did it cost?', /^(?!.*(\n- [^\n]+)\n.*\1\n).*bought/s],
  // the second half has no word that asks
  [
    'setup',
    'de cuando es este reglaje y para q moto era',
    /^\*\*«Brno hot»: anotada el .* Primera rodada: 28 jun 2026[^]*para la Yamaha YZF-R6/,
  ],
  [
    'setup',
    'what rear spring is in there and who set the bike up for me',
    /^\*\*[^*]*Rear spring: 100[^]*\*\*“Brno hot”: entered by (?![^]*Jan Kowal)/,
  ],
])('%s, "%s": %s', async (thing, question, told) =>
  expect(await answerTo(thing, 'en', [question])).toMatch(told),
)

// Neither the valves nor the axle has a field of its own in what is posted here, so the coach has
// to search free text: the description of a piece of work for the one and the notes of the
// motorcycle for the other.
test('what the rider noted of the valves and the axle is quoted', async () => {
  // The torque is the second of two sentences in the notes. The pattern expects an opening
  // quotation mark directly before "Rear axle", so only the sentence that answers the question may
  // be quoted and not the one about the purchase.
  const bike = { bikeMake: 'Aprilia', bikeModel: 'RS 660', notes: 'Bought used. Rear axle 120 Nm' }
  const { id } = (await rider.post('/motorcycles', bike)).body.data
  // The type says nothing of valves, so this work can be recognized by its description alone.
  const checked = { type: 'OTHER', date: '2026-04-01', description: 'Valve clearance checked' }
  // The next date lies one year after the check. It has to be told as the day on which the valves
  // are due, which answers the first half of the question beside the day of the last check.
  const planned = { ...checked, motorcycleId: id, nextServiceDate: '2027-04-01' }
  await rider.post('/maintenance-records', planned)
  // The name ends with 'motorcycle', so the question is asked from a motorcycle's page. A later
  // test stores another id under the same name, as this motorcycle is deleted before then.
  asked['noted motorcycle'] = id
  const answer = await answerTo('noted motorcycle', 'en', [
    'valves due? and what torque for the axle',
  ])
  // Removed before the expectations and not after them, so a failing one leaves no third
  // motorcycle behind that would change the answers about "the other one" in later tests.
  await rider.delete(`/motorcycles/${id}`)
  // The valves have to come before the axle, in the order of the question. The `s` flag is needed
  // because the two quotations may stand in different lines.
  expect(answer).toMatch(/“Valve clearance checked” \(1 Apr 2026\).*“Rear axle 120 Nm”/s)
  expect(answer).toContain('due on 1 Apr 2027')
  // Had one of the two searches found nothing, its half would read "not recorded", which is what
  // other motorcycles without such notes get. The check covers the whole answer and so both
  // halves.
  expect(answer).not.toContain('not recorded')
})

test('a mechanic hears only what the motorcycles that are shared with him cost', async () => {
  // Joins the app in which the rider's records are, so that both ask about the same data and what
  // the mechanic hears depends on what is shared with him.
  const mechanic = await join(rider.app, 'MECHANIC')
  // The garage is opened, but the list names just the motorcycle of the season. The sold one is
  // not in it, so nothing of its 250 EUR service may reach the mechanic, even though it belongs to
  // the same rider.
  share(rider, mechanic, { allowGarage: true }, [season.motorcycle])
  const question = ['what did the last service cost']
  // The counterpart for the last line: the rider gets the sold motorcycle named in this very
  // answer. Without that, its absence from the mechanic's answer would prove nothing, as the
  // question might not touch it at all.
  expect(await answerTo('motorcycle', 'en', question)).toContain('SV650')
  const answer = await answerTo('motorcycle', 'en', question, mechanic)
  // 140 EUR is the brake service of the shared motorcycle. It shows that the mechanic does get an
  // answer, so the missing name below is not simply the result of a refusal.
  expect(answer).toContain('140 EUR')
  expect(answer).not.toContain('SV650')
})

// Guards a case where a helpful answer would be a dangerous one: the sheet of the page is for hot,
// dry days, and the coach has to say that none is for the rain before it says anything else.
test('a motorcycle without a setup for the rain is never sent out on the one for the dry', async () => {
  // The copy starts with the values of the season's sheet, so it is a complete setup that could be
  // mistaken for a suitable one. The reply is the new sheet itself, without `data` around it,
  // which is why `body` is taken directly.
  const { body: copy } = await rider.post(`/setups/${season.setup}/duplicate`)
  const motorcycleId = asked['new motorcycle']
  // Gives the copy another name and moves it to the new motorcycle. The move is essential: on the
  // first motorcycle the stiff sheet has a ride in the rain and would be at hand as an answer.
  await rider.put(`/setups/${copy.id}`, { name: 'Summer heat', motorcycleId })
  // Stored under a name that ends with 'setup', so that the question is asked from the page of
  // this sheet and the motorcycle has to be found through it.
  asked['dry setup'] = copy.id
  const answer = await answerTo('dry setup', 'en', ['what do I turn if it starts to pour?'])
  // The sentence has to fill the bold headline from start to end, so no advice about the dry sheet
  // can stand beside it there.
  expect(answer).toMatch(/^\*\*Fireblade: none of your setups is for the rain\.\*\*/)
  // Takes the copy away again, so that the tests below which compare "this one" with "the stiff
  // one" find the season's own sheets as before.
  await rider.delete(`/setups/${copy.id}`)
})

test('a tire is compared with the others at the tracks where both were ridden', async () => {
  // A rear of the same make, model and type as the front slick, used twice below: once with a ride
  // and once without. The two tires differ in nothing but their short names and their rides.
  const slick = { make: 'Torvik', model: 'Apex GP', type: 'Slick', orientation: 'Rear' }
  // The helper of `beforeAll` is not visible outside it, so the id is read from `body.data` by
  // hand.
  const rearTireId = (await rider.post('/tires', slick)).body.data.id
  // 150,000 ms are 2:30.000, on the track where the tire of the page has its time in the dry. One
  // time is from a dry and the other from a wet track, so a bare "faster" would mislead; the
  // answer has to put the condition beside each.
  const ride = { trackId: season.track, rearTireId, isWet: true, bestLapTime: 150_000 }
  // The day after the last ride of the preparation. No setup and no front tire are named, so this
  // ride tells nothing of a motorcycle or of the front that goes with it.
  await rider.post('/sessions', { ...ride, type: 'practice', date: '2026-09-02T08:00:00Z' })
  const question = ['¿Con este neumático he ido más rápido que con los otros traseros?']
  // The tire of the page is the faster one, so the answer starts with yes. Its own time in the dry
  // has to come first and the 2:30,000 of the other after it, with the decimal comma of Spanish.
  expect(await headOf('tire', 'es', question)).toMatch(/^\*\*Sí, .*\(seco\).* 2:30,000 \(mojado\)/)
  // `uniqueID` is the short name by which riders and answers call a tire, such as R2. It is read
  // from the reply because its number depends on the tires that exist by then, and a fixed one
  // would break as soon as an earlier test adds a rear.
  const unridden = (await rider.post('/tires', slick)).body.data.uniqueID
  // Naming one tire narrows the question from all other rears to a single one. The rear with the
  // time in the rain must not step in for it.
  const ofTwo = [`con esta goma he ido mas rapido q con la ${unridden}?`]
  // No ride exists for this tire, so the headline has to say that there are no lap times for it,
  // under its short name, and may not decide which of the two is faster.
  expect(await headOf('tire', 'es', ofTwo)).toContain(`(${unridden}): no hay tiempos de vuelta`)
})

test('each of two setups tells on how many of its own rides the pressures were so', async () => {
  const setups: Setup[] = (await rider.get('/setups')).body
  // Looked up again because the constant of `beforeAll` is local to it. As there, an unknown name
  // would give undefined and not an error.
  const setupId = setups.find(({ name }) => name === 'Brno - stiff')?.id
  // 2.2 is the cold pressure at the front. The ride that the preparation adds for this sheet has
  // no pressures, so these two supply some; the ride it adds for the sheet of the page had 2.1.
  // Without pressures on both sides there would be nothing to set against each other.
  const ride = { trackId: season.track, setupId, type: 'practice', tirePressureIn: 2.2 }
  await rider.post('/sessions', { ...ride, date: '2026-05-03T08:00:00Z' })
  // The same day, two hours later. The answer counts rides, so the two must add up as two and not
  // as one day.
  await rider.post('/sessions', { ...ride, date: '2026-05-03T10:00:00Z' })
  // The second message names no sheet. Both of those that were just compared are meant, and the
  // pressures of each have to be told, not only those of the sheet whose page is open.
  const messages = ['what differs from the stiff one', 'and the pressure?']
  const told = await answerTo('setup', 'en', messages)
  // Each line counts within the rides of its own sheet, so the second number may differ between
  // them. Only the form is checked, since the totals depend on the rides that earlier tests have
  // added. One digit is allowed for each number: with ten rides or more on a sheet the pattern
  // would no longer match.
  expect(told).toMatch(/- Brno hot: so on \d of \d rides.*\n- Brno - stiff: so on \d of \d rides/)
})

// The record and its motorcycle have to come from one and the same ride. Looking up the day of the
// best lap first and then the motorcycle of that day could end at another session.
test('the motorcycle of the best lap is that of its ride, not of the last one of that day', async () => {
  // 129,000 ms are 2:09.000, slower than the 2:07.481 of that day, so the record itself does not
  // move.
  const ride = { trackId: season.track, setupId: season.setup, bestLapTime: 129_000 }
  // 12:00 UTC is 14:00 in Brno, later than both sessions of the season on 28 June. Whoever takes
  // the last ride of the day would end up here.
  await rider.post('/sessions', { ...ride, type: 'practice', date: '2026-06-28T12:00:00Z' })
  const question = ['mi record aca cual es, y con que moto lo hice']
  // The sheet is the one of the season, so this ride is on the same motorcycle as the record. The
  // name alone would not tell a right answer from a wrong one; the time 11:20 does, because it
  // belongs to the session with the best lap.
  expect(await answerTo('track', 'es', question)).toContain('28 jun 2026, 11:20: Yamaha YZF-R6')
})

// Two readings of "the front" are told apart here: the one that was last ridden together with the
// rear of the page, and the one that the latest ride of all has.
test('the front that is on now is that of the latest ride, whatever this rear was ridden with', async () => {
  const tire = { make: 'Torvik', model: 'Apex GP', type: 'Slick' }
  // A new front and a new rear, which form a pair of their own. Neither has been ridden with the
  // tires of the season.
  const frontTireId = (await rider.post('/tires', { ...tire, orientation: 'Front' })).body.data.id
  const rearTireId = (await rider.post('/tires', { ...tire, orientation: 'Rear' })).body.data.id
  // The rear of the page is not part of this ride, so its latest partner is still the front slick
  // of the preparation. The new front becomes the one on the motorcycle without touching that
  // link.
  const ride = { trackId: season.track, setupId: season.setup, frontTireId, rearTireId }
  // 3 September is later than the rides of 1 and 2 September, which makes this the latest. Seven
  // laps are set against the five of the front slick, so the number in the answer shows which tire
  // was meant.
  const day = { type: 'practice', date: '2026-09-03T08:00:00Z', numberOfLaps: 7 }
  await rider.post('/sessions', { ...ride, ...day })
  const laps = 'how many laps has this rear done'
  // The word "now" moves the question away from the rear's own rides to the state of the
  // motorcycle, and that is the front with seven laps.
  expect(await headOf('tire', 'en', [laps, 'and the front thats on now?'])).toContain(': 7 laps')
  // The same in Spanish, where "llevo puesta" takes the place of "now". The pattern ends with the
  // space after the 7, which keeps numbers such as 70 out and leaves the unit open.
  expect(await headOf('tire', 'es', [laps, 'y la delantera q llevo puesta?'])).toContain(': 7 ')
  // Without any word for "now", the front that was ridden with this rear is meant, and it keeps
  // its five laps. If the latest ride decided here too, 7 would come out.
  expect(await headOf('tire', 'en', [laps, 'and the front?'])).toContain('(F1): 5 laps')
})

test('the tires of a session are as old as they were on its day', async () => {
  // A DOT number gives week and year of production, so 0126 is the first week of 2026. The
  // season's tire gets it only at this point, after the rows of the tables in which the coach has
  // to ask for the number.
  await rider.put(`/tires/${season.tire}`, { dot: '0126' })
  // The second message contains no tire and no date. Both come from the conversation: the tires
  // from the answer before it, and the day from the session whose page is open.
  const messages = ['which tires was on the bike here', 'how old they was by then']
  // The age has to be followed by "on" and a date in 2026. That makes sure that the weeks are
  // counted up to the day of the session and not to the day of the question.
  expect(await headOf('session', 'en', messages)).toMatch(/\(R2\): \d+ weeks old on \d+ \w+ 2026/)
})

// One row per language with a message and a pattern. The number stays open; what counts is the
// wording "before this", which says that the laps of the session itself are not in it. The Polish
// pattern leaves the ending of the word for laps open, because it changes with the number. `as
// const` keeps the language a literal, so that it fits the type `Language`, and keeps the message
// and the pattern apart by type.
test.each([
  ['en', 'which tires were on here n how many laps did they already have', /\d laps before this/],
  [
    'de',
    'welche reifen warn da drauf und wie viel runden hatten die da schon',
    /\d Runden vor dies/,
  ],
  ['pl', 'jakie opony były tu założone i ile okrążeń już miały', /\d okrąże\S+ przed tą sesją/],
  ['es', 'qué neumáticos llevaba aquí y cuántas vueltas tenían ya', /\d vueltas antes de esta/],
] as const)(
  'the tires of a session had so many laps before it (%s)',
  async (language, asked, told) => {
    // `asked` is the message of the row here and hides the record of ids with the same name.
    // `answerTo` is declared outside and still finds the id of the session in the outer one.
    expect(await headOf('session', language, [asked])).toMatch(told)
  },
)

test('the bottles that were booked for an oil change are no fill quantity', async () => {
  // The same helper as in `beforeAll`, declared once more because that one is local to its
  // callback.
  const add = async (path: string, body: object): Promise<string> =>
    (await rider.post(path, body)).body.data.id
  const motorcycleId = await add('/motorcycles', { bikeMake: 'Aprilia', bikeModel: 'RS 660' })
  // The size of a bottle stands only in the name, while the quantity counts bottles. The part is
  // linked to no motorcycle, so it is stock for any of them. Eight are entered, and the usage
  // below takes four.
  const oil = { name: 'Engine oil 10W-40, 1 l', category: 'FLUIDS_CHEMICALS', quantity: 8 }
  const sparePartId = await add('/spare-parts', oil)
  // A real oil change, unlike the filter that was used without one in the preparation. The oil
  // that the motorcycle gets can thus be told from what was booked on this work.
  const change = { motorcycleId, type: 'OIL_CHANGE', date: '2026-05-02', odometer: 900 }
  const maintenanceRecordId = await add('/maintenance-records', change)
  // Links four bottles of one litre to the oil change, which invites the conclusion that four
  // litres go in. A bottle may be left half full, though, so the number says what was taken from
  // the shelf and not how much the engine holds. The other four stay in stock, and the next test
  // counts on them.
  const usage = { sparePartId, maintenanceRecordId, quantity: 4, usedAt: '2026-05-02' }
  await add('/spare-parts/usage', usage)
  // Replaces the id of the motorcycle that an earlier test deleted. This one stays, as the next
  // test asks about it.
  asked['noted motorcycle'] = motorcycleId
  const messages = ['which oil does it get', 'how many litres go in with a new filter']
  // Only the first message, to see its own answer. `headOf` returns nothing but the last reply, so
  // the conversation is started again below to reach the second question.
  const kind = await headOf('noted motorcycle', 'en', messages.slice(0, 1))
  // The full stop directly after 10W-40 matters: the size in the name has to be left out, because
  // "1 l" beside the oil would look like an amount to pour in.
  expect(kind).toMatch(/last time it got Engine oil 10W-40\./)
  // `\D*` admits no digit before the 660 of the model, so no number of litres can come ahead of
  // it. After the name the headline has to say that the amount isn't recorded.
  expect(await headOf('noted motorcycle', 'en', messages)).toMatch(/^\D*660: how much .* not rec/)
})

test('a part of which none is left is no spare', async () => {
  // Takes over the motorcycle and the remaining oil from the test before. Run on its own it would
  // find no id here, and `answerTo` would then send null for the page.
  const motorcycleId = asked['noted motorcycle']
  // Quantity 0: the part is on the list and belongs to this motorcycle, but none of it is there.
  // Being linked to the motorcycle, it would be the first to be named if the stock were not looked
  // at.
  const bobbins = { name: 'Rear stand bobbins', category: 'OTHER', quantity: 0, motorcycleId }
  await rider.post('/spare-parts', bobbins)
  const spares = await headOf('noted motorcycle', 'es', ['que recambios tengo para esta moto'])
  // The oil comes first, with the 8 − 4 = 4 bottles that are left, although it was entered for no
  // particular motorcycle. The bobbins may follow only after that count. The pattern starts at "n
  // stock", so it holds for a capital and a small letter alike.
  expect(spares).toMatch(/^\*\*[^*]*n stock: Engine oil[^*]*: 4\b[^*]* Rear stand bobbins/)
  // The word for bottles names no part. It has to be understood from the oil that was told just
  // before, and the question is whether there are enough of them.
  const messages = ['que aceite lleva', 'tengo botes bastantes?']
  expect(await headOf('noted motorcycle', 'es', messages)).toMatch(/^\*\*Sí, hay suficiente/)
})

test('what an insurance covers is not recorded, whatever was paid or crashed', async () => {
  // The document is sent as a form, which the helper builds from the title and the type given
  // here. The title is in English while the question is in German, and the answer has to quote it
  // unchanged.
  await rider.post('/documents', documentForm({ title: 'Accident insurance', type: 'INSURANCE' }))
  // The question contains a word for paying and one for crashing, and each of them leads to other
  // answers in this suite, to costs or to noted falls. Neither may win over the insurance that is
  // actually asked about.
  const question = ['was zahlt meine unfallversicherung wenn ich hier stürze']
  // The headline starts with the title of the document and goes on to its cover, so the coach has
  // recognized the insurance and still claims nothing about what it pays.
  expect(await headOf('event', 'de', question)).toMatch(/^\*\*Accident insurance: Was sie abdeckt/)
})

test('the readings of two motorcycles are set against each other', async () => {
  // The first reading for the new motorcycle in this suite. The other one shows a little over
  // 12,000 km, so the difference is somewhere near 8,000 km. The tables ran while the reading was
  // still missing.
  await rider.put(`/motorcycles/${asked['new motorcycle']}`, { odometer: 4230 })
  // The second message asks only "by how much". What is compared, and that it is the clock and not
  // the laps or the costs, has to come from the question before it.
  const messages = ['welches motorrad hat mehr km drauf', 'um wie viel?']
  // Only the sentence is checked and not the number, so the row holds even if the season's reading
  // changes. It has to be a difference on the clock, not the two readings side by side.
  expect(await headOf('motorcycle', 'de', messages)).toMatch(/ km mehr auf dem Tacho als /)
})
