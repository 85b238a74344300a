/*
 * Puts questions of riders to the coach, in English, German, Polish, Spanish and several dialects,
 * and matches the replies against patterns. One rider with one season serves nearly all of them:
 * answerTo sends the messages of a conversation in turn and returns the last reply, and headOf
 * cuts that down to its first line. The dates count from Sunday, 20 September 2026. Events and
 * list items that a test adds mostly stay for those after it, and several tests point season.event
 * at a new event, so the order of the tests matters. The last two tests start servers of their own
 * with a fixed clock in June.
 */
import { beforeAll, expect, onTestFinished, test } from 'vitest'
import { standardProfile } from '@/contract/raceReady'
import { addLicenceAndTeam, askCoach, seasonToAsk } from '@/test/season'
import { join, serve } from '@/test/serve'
import { drawnBrno } from '@/test/tracks'
import { startWeatherServer } from '@/test/weatherServer'

/**
 * The season is made before any test is registered and is shared by them. Its ids are read when a
 * question is asked, not here, so a test that sets season.event changes the page for each later
 * question asked as "event".
 */
const { rider, season, wait, newDay } = await seasonToAsk()

// This runs once and not before each test, so nothing is put back in between. The expected prices,
// organisers, quotes and list items in the tables below come from these calls; whoever changes one
// has to look for its figure there.
beforeAll(async () => {
  await addLicenceAndTeam(rider)
  // The price of the event that is over is the base of several figures. Spread over the 3 days
  // ridden so far it gives the expected 165 / 3 = 55 EUR a day, and at 3.75 EUR a lap it stands
  // for 44 laps.
  await rider.put(`/events/${season.past}`, { price: 165, organizer: 'Blue Kerb Club' })
  // Together with the 165 EUR of the past event this makes the 345.50 EUR expected for both, and
  // 180.50 - 165 = 15.50 EUR is the difference told when the two are compared. The info holds
  // three separate facts over two lines, and the answers quote just the one that was asked for:
  // "Pit box 14" without the noise limit that follows it after a comma.
  await rider.put(`/events/${season.event}`, {
    price: 180.5,
    organizer: 'Early Apex Days',
    info: 'Paddock opens at 7:00.\nPit box 14, noise limit 98 dB',
  })
  // This goes on the usual list and belongs to no event. It is what the past event falls back on,
  // while questions about the coming event expect "Transponder" from its own list. Both names have
  // to stay different, or a test could not tell which list was read.
  await rider.post('/checklist', { name: 'Tire warmers' })
  // The note is free text, and the coach has to draw from it that running is out: "can i go for a
  // jog" expects "No running: your training preferences" further down.
  const permanentNotes = 'never running due to knee'
  // The spread comes first, so the note wins over whatever the standard profile holds under that
  // name, and the rest of the profile stays as it is.
  await rider.put('/race-ready/profile', { ...standardProfile, permanentNotes })
})

/**
 * The first two are also keys of the season, which lets answerTo look up the id with
 * season[asked]. The other two are sent as the category just as they stand, and name no event.
 */
type Asked = 'event' | 'past' | 'progress' | 'training'

/** The answer to the last of several messages. */
async function answerTo(asked: Asked, messages: string[]) {
  // Once for each conversation, while wait() comes before each message. Whatever the two do to the
  // clock, today has to remain 20 September for the reader: the tables expect "6 days" until the
  // 26th in their first rows as well as in their last.
  newDay()
  // A coming event and one that is over are the same kind of page to the coach. Both are sent with
  // the category "event", and the id alone tells them apart.
  const isOfEvent = asked === 'event' || asked === 'past'
  // Each reply overwrites the one before, so the earlier messages set the scene and their own
  // replies are not checked. To check one of those as well, ask it in a row of its own.
  let answer = ''
  // The messages have to go out one after the other. A follow-up such as "and the fuel on its
  // own?" means something only once the question before it has been answered, so they can't be
  // sent side by side.
  for (const customQuestion of messages) {
    wait()
    answer = await askCoach(rider, {
      category: isOfEvent ? 'event' : asked,
      entityId: isOfEvent ? season[asked] : null,
      questionTemplate: 'custom',
      customQuestion,
    })
  }
  // Formatted amounts and dates may hold a no-break space or a narrow one, which look like a space
  // and don't match one. Turning both into a plain space lets the patterns be typed as they are
  // read, as in "180,50 EUR".
  return answer.replace(/[\u00a0\u202f]/g, ' ')
}

/**
 * The first line is where the answer itself has to stand, so a right figure further down does not
 * pass. It also means that a pattern with (?!...) forbids words in that line alone; what must be
 * missing from the whole reply has to be checked with answerTo. Splitting a text gives at least
 * one piece, which is why the "!" holds even for an empty reply.
 */
const headOf = async (asked: Asked, messages: string[]) =>
  (await answerTo(asked, messages)).split('\n')[0]!

test('two questions in one breath get two answers', async () => {
  // Neither accents nor a question mark help here, and the two halves are joined by a bare "y".
  // They are checked by two patterns, so either answer may come first.
  const told = await answerTo('event', ['cuanto queda pa esta y ya la pague o no'])
  expect(told).toMatch(/No está anotado si ya has pagado/)
  expect(told).toMatch(/26 sept 2026: en 6 días/)
  const priced = await answerTo('event', [
    'how many weeks until this one, and what will it cost me',
  ])
  // The s flag lets ".*" run over line breaks, as the two answers need not share a line. The date
  // is asked for twice, because each of them has to name its event and not lean on the other. This
  // pattern also fixes the order: the days first, then the price.
  expect(priced).toMatch(/26 Sept 2026: 6 days.*26 Sept 2026: 180\.50 EUR/s)
  // Whether gear is planned is left open by the pattern: after the 6 days it takes either the
  // words that none is recorded or a mention of a plan.
  const planned = await answerTo('event', ['ile jeszcze do tego zostalo i czym tam jade'])
  expect(planned).toMatch(/do startu 6 dni.*(brak zapisanego sprzętu|plan)/s)
  const ready = await answerTo('event', ['ile dni zostalo do tego i czy mam cos juz ogarniete'])
  expect(ready).toMatch(/do startu 6 dni.*Transponder/s)
  // Asked on the page of the event that is over, so the organiser and the price have to be those
  // of August. Early Apex Days or 180.50 EUR would mean that the coming event was taken instead.
  const organised = await answerTo('past', ['who was running that one and what did it set us back'])
  expect(organised).toMatch(/organised by Blue Kerb Club.*165 EUR/s)
  // A dialect question in two halves: what has to be prepared by Saturday, and whether it is paid.
  // The open item has to come first, and the payment is said to be unknown although a price is
  // recorded, since a price doesn't tell that it was paid.
  const open = await answerTo('event', ['wos muas i no herrichtn bis samstag, hob i scho zoit'])
  expect(open).toMatch(/Transponder.*Ob du schon bezahlt hast/s)
})

// The whole reply is searched, not its head, since days on track could slip in as a further fact.
// One pattern serves the three languages: none of these phrases belongs in any of the replies, so
// a reply in the wrong language is caught too.
test('whoever asks how often he trained, and for how long, reads nothing of his riding', async () => {
  const asked = [
    'ile razy we wrzesniu cwiczylam i ile to razem godzin',
    'how often did I train in September and how many hours is that',
    'cuantas veces entrene en septiembre y cuantas horas son en total',
  ]
  for (const question of asked)
    expect(await answerTo('training', [question])).not.toMatch(/na torze|on track|en pista/)
})

// The question names just this month. The reply still has to set September beside August, in that
// order, and then say that visits to a gym are not recorded. The pattern is tied to the start, so
// the month that was asked about leads.
test('whoever may have let his training slide reads what he did the month before', async () =>
  expect(await answerTo('training', ['czy obijalem sie na silce w tym miesiacu'])).toMatch(
    /^\*\*Wrzesień 2026: .*Sierpień 2026: nie było.*Wizyt na siłowni nie ma/s,
  ))

// Each row is a page, the messages of one conversation and a pattern for the first line of the
// last reply. "^\*\*" ties the pattern to the bold opening, "[^*]*" keeps it inside the bold part,
// and "^(?!.*...)" names what must not be said. Numbers follow the language of the question:
// 180.50 in English, 180,50 in German. Some are reckoned: 2:08.305 against the best lap of
// 2:07.481 is 0.82 s, and at 9 laps in 20 minutes, 5 sessions make 45 laps and 6 make 54. The rows
// need season.event as it was first set, so they stay above the tests that change it.
test.each<[Asked, string[], RegExp]>([
  // the limit is the same for every motorcycle, but how loud his own is nobody noted
  ['event', ['wie laut darf die r6 hier sein'], /^\*\*[^:]+: „noise limit 98 dB“/],
  [
    'event',
    ['limit hałasu?', 'zmieścimy się z tytanowym wydechem?'],
    /„noise limit 98 dB”\. Nie zapisano, jak głośny/,
  ],
  [
    'event',
    ['do they have a noise limit? not sure my exhaust is ok'],
    /“noise limit 98 dB”\. How loud your motorcycle is/,
  ],
  // who and what comes along, and how to get there
  ['past', ['que moto me he traido hoy'], /^\*\*[^*]*22 ago 2026: rodaste con Yamaha YZF-R6/],
  ['past', ['kommt der jan mit'], /^\*\*[^*]*22\.08\.2026: nicht eingetragen: wer dabei war/],
  [
    'past',
    ['a que hora tengo que salir de casa para llegar a tiempo?'],
    /^\*\*Brno, 22 ago 2026: no están anotados ni la hora .* Cuenta hacia atrás/,
  ],
  [
    'event',
    ['hay gasolinera en el circuito o lleno antes?'],
    /^\*\*Brno, 26 sept 2026: no está anotado si hay gasolina en el circuito\. Llena antes/,
  ],
  // the price, and not whether it is paid
  ['past', ['cuanto me costo ese dia en total?', 'y solo la inscripcion?'], /2026: 165 EUR por el/],
  ['event', ['esta pagada ya la inscripcion?', 'y cuanto fue?'], /^\*\*[^*]*2026: 180,50 EUR/],
  // why he asks is no part of the question
  [
    'event',
    ['llevo todo o se me olvida algo, que la ultima vez vine sin transponder'],
    /pendiente en tu lista|de tu lista habitual|tu lista/,
  ],
  [
    'progress',
    ['cuando me caduca la licencia, q el año pasado casi me dejan en la puerta'],
    /^(?!.*No entiendo)/,
  ],
  [
    'progress',
    ['do i need a racing licence for normal track days?', 'until when is mine good'],
    /icen[cs]e.*(2027|valid)/,
  ],
  ['progress', ['it will rain on sunday, what do i throw in the van'], /^\*\*For a wet day/],
  ['progress', ['which weekends are taken next year'], /2027/],
  ['past', ['wie viele runden bin ich da insgesamt gefahren'], /^\*\*Bei diesem Event/],
  // a date without a year is that of the page, and the coming one
  ['event', ['how much am i paying for 26 september'], /^\*\*[^*]*26 Sept 2026: 180\.50 EUR/],
  [
    'event',
    ['is there a crash course for beginners that day'],
    /there is a course is not recorded/,
  ],
  ['progress', ["what's on for saturday?"], /^\*\*26 Sept 2026: 1 event booked/],
  [
    'event',
    ['my wife hates it when i book track days. how many do i have in 2026'],
    /^\*\*2026: 1 event booked/,
  ],
  // what a question leaves out is no part of its answer
  ['progress', ['what have i booked'], /1 event booked\. Brno, 26 Sept 2026, for 180\.50 EUR/],
  ['event', ['any other events booked besides this one'], /^(?!.*180).*Left out: Brno, 26 Sept/],
  ['event', ['is there still time to pay for this one'], /not noted: by when to pay/],
  // at the track, and not by a deadline
  ['event', ['wann muss ich zur anmeldung'], /^[^\n]*„Paddock opens at 7:00“[^\n]*Anmeldung\./],
  ['event', ['have i got anything else on that day'], /nothing else is in your calendar/],
  // the page shows an event that is over, the question means the next one at its track
  ['past', ['cuántos días faltan para Brno'], /^\*\*Brno, 26 sept 2026: en 6 días/],
  [
    'training',
    ['was hab ich mir für nächste woche vorgenommen'],
    /^\*\*[^\n]*Events? gebucht.*Training/s,
  ],
  [
    'event',
    ['was fehlt auf der Checkliste noch?', 'um wieviel Uhr is die Fahrerbesprechung?'],
    /nicht eingetragen: die Zeit der Fahrerbesprechung/,
  ],
  [
    'event',
    ['wann muss ich spätestens da sein'],
    /Bis wann du spätestens da sein musst, ist nicht/,
  ],
  ['event', ['qué días pido libres, y a cuánto me sale?'], /\d días?, 26 sept/],
  // "her" names no last time
  ['event', ['zahlt si der 26. vom Wetter her aus?'], /^\*\*Brno, 26\.09\.2026/],
  [
    'progress',
    ['was soll ich mir für nächste saison vornehmen'],
    /kein Ziel eingetragen. Mein Vorschlag/,
  ],
  ['event', ['what do I pay for this one?', 'and in August?', 'both together?'], /345\.50 EUR/],
  [
    'event',
    ['que moto va a llevar el pelado Gutierrez el lunes?'],
    /solo cuentan lo que ruedas tú/,
  ],
  ['event', ['na jakich oponach jedzie łysy Kowalski'], /tylko o Twojej jeździe/],
  ['event', ['which bike is my brother bringing?'], /only tell of your own riding/],
  [
    'event',
    ['mi mujer me mata cuando vea lo que he gastado hoy, cuánto es?'],
    /no hay gastos anotados/,
  ],
  ['event', ['which bike am I bringing?'], /^\*\*Brno, 26 Sept 2026/],
  [
    'past',
    ['mi abuelo corria en los 70 con casco de cuero y sin guantes, que tiempos aquellos'],
    /^\*\*Entendido/,
  ],
  [
    'past',
    ['what did it cost', 'and the one on 26 September?', 'is it paid'],
    /26 Sept 2026: booked/,
  ],
  ['event', ['what is left on the checklist', 'ok and what have I already done'], /Transponder/],
  [
    'event',
    ['dad brings the fire extinguisher and first aid kit, is that on the list?'],
    /none of these is on your checklist/,
  ],
  ['event', ['what tools should I pack'], /^\*\*No tools are on your checklist/],
  ['progress', ['anything I need to fix on the bike?'], /^\*\*(?!No\.).* does “/],
  [
    'event',
    ['whats this one runnin me all in'],
    /180\.50 EUR for the event\. Only what you entered/,
  ],
  [
    'event',
    ['what does this cost all told', 'how much of that is gas'],
    /^\*\*[^\d]*for fuel\.\*\*$/,
  ],
  ['past', ['cuanto se me fue en gasofa ese finde'], /^\*\*No está anotado[^\d]*gasolina\.\*\*$/],
  [
    'past',
    ['was hab ich damals fürs schlafen zahlt'],
    /^\*\*Nicht eingetragen[^\d]*Übernachtungen/,
  ],
  ['event', ['he cogido ya hotel pa esto'], /no hay ningún alojamiento anotado/],
  ['event', ['what do i gotta buy before saturday'], /spare part|Too few/],
  ['event', ['what should i order for lunch'], /^(?!.*(spare part|Too few))/],
  ['past', ['q dia fui mas rapida, el sabado o el domingo'], /sábado, 22 ago 2026/],
  ['event', ['is the weather better saturday or sunday'], /26 Sept 2026.*forecast/],
  ['event', ['que tiempo marque hoy'], /^(?!.*«hoy»)/],
  [
    'event',
    ['what do i still have to do for this', 'which of those cant wait'],
    /The most urgent task/,
  ],
  ['past', ['what time is the first session'], /22 Aug 2026, at about/],
  ['past', ['how hot did it get that day'], /^\*\*Brno, 22 Aug 2026: air up to \d+ °C/],
  ['past', ['how much is it on 26 September?'], /^\*\*Brno, 26 Sept 2026: 180\.50 EUR/],
  ['event', ['is the entry fee payed already'], /^\*\*Brno, 26 Sept 2026: booked\. Whether/],
  ['past', ['hets det gregnet?'], /^\*\*Brno, 22\.08\.2026: /],
  ['past', ['hets dert gschiffet oder isch troche gsi'], /^\*\*Brno, 22\.08\.2026: trocken/],
  // one event is asked about, and not the dearest of those to come
  [
    'past',
    ['wos hob i do insgesamt brennt, mit sprit und hotel', 'und wos war der größte brocken'],
    /^\*\*Brno, 22\.08\.2026: .* 165 EUR/,
  ],
  ['event', ['co musze ogarnac do soboty zeby moc pojechac'], /^\*\*Brno, 26 wrz 2026.* 1 zadanie/],
  [
    'training',
    ['wie oft war i de letzten wochen trainieren'],
    /^\*\*24\.08\.2026 – 20\.09\.2026: /,
  ],
  ['training', ['how often did I train in the last months'], /^\*\*21 May 2026 – 20 Sept 2026: /],
  ['training', ['hab i letzte woch überhaupt was gmacht'], /^\*\*07\.09\.2026 – 13\.09\.2026: /],
  [
    'training',
    ['cuanto peso levante la ultima vez en sentadilla'],
    /^\*\*Los pesos que levantas no están registrados/,
  ],
  ['event', ['what time is it now?'], /^\*\*Brno: it is \d+:\d\d now/],
  ['event', ['what time is it at?'], /opens at 7:00/],
  ['event', ['how many days left and what all is pending from my side?'], /6 days to go\. 1 task/],
  // neither the rider's turn nor the days until an event
  ['progress', ['Wann kommt morgen die Sonne raus?'], /^\*\*[^*]*Vorhersage/],
  ['progress', ['Ile nocy spędziłem w Brnie?'], /^\*\*Brno: \d+ dni jazdy/],
  ['event', ['wie lang is no hin'], /^\*\*Brno, 26\.09\.2026: noch 6 Tage/],
  ['event', ["noch da letztn gruppn gibts a bier und daun geht's ins hotel"], /^(?!.*Gruppe)/s],
  [
    'event',
    ['do i need rain tires'],
    /^\*\*Take rain tires along \(Brno, 26 Sept 2026\): I have no/,
  ],
  ['event', ['was steht davor noch im kalender'], /vor Brno, 26\.09\.2026/i],
  // what nobody records of an exercise, and what one is good for
  ['training', ['how many exercises have i done', 'which one goes worst'], /is not recorded/],
  ['training', ['was bringen mir kettlebells beim fahren'], /kann ich nicht sagen/],
  ['training', ['was bringen mir planks beim fahren'], /^\*\*Unterarmstütz: Kraft \(Rumpf\)/],
  ['training', ['was bringen mir liegestütze'], /^\*\*Liegestütze: Kraft/],
  ['training', ['welche Übung kann ich am besten im Hotel machen'], /^(?!.*nicht eingetragen)/s],
  ['event', ['Heißt das, mein Bruder darf auch zuschauen?'], /^(?!.*Name dieser Person)/s],
  ['progress', ['wia hoaßt de kellnerin vom beisl neben da streckn'], /Name dieser Person/],
  ['past', ['whit was the name o the lassie who lent me her torque wrench'], /name of this person/],
  [
    'past',
    ['¿Cómo se llamaba el señor del bigote que me prestó el toldo?'],
    /nombre de esta persona/,
  ],
  ['past', ['what did the guy with the trailer look like'], /^\*\*Nothing is recorded about this/],
  [
    'past',
    ['de qué color era el casco del flaco que me pasó en la última vuelta'],
    /^\*\*No hay nada anotado sobre esta persona/,
  ],
  ['past', ['jaki kolor najbardziej podobałby się mojej żonie'], /^\*\*O tej osobie nic nie/],
  ['past', ['jaki kolor majtek miał poprzedni właściciel'], /^\*\*O tej osobie nic nie/],
  ['event', ['will the marshal with the big beard be on in october'], /^\*\*Nothing is recorded/],
  ['past', ['jakiego koloru kask miał gość co mnie wyprzedził'], /^\*\*O tej osobie nic nie/],
  ['past', ['what is the name of the guy who organises this'], /Blue Kerb Club/],
  ['event', ['ile jeszcze spania do tego'], /^\*\*Brno, 26 wrz 2026: do startu 6 dni/],
  ['event', ['cuántas noches faltan'], /^\*\*Brno, 26 sept 2026: .*6 días/],
  // the exercises that are still to be done, without those that are
  [
    'training',
    ['was steht diese woche noch an'],
    /^\*\*(Diese Woche steht noch an|Für diese Woche)/,
  ],
  [
    'training',
    ['Nad czym mam teraz pracować według tego planu?', 'A do kiedy mam się z tym wyrobić?'],
    /^\*\*(Do \d+ wrz 2026, zgodnie z planem|Na ten tydzień to wszystko)/,
  ],
  ['event', ['wann gehts los', 'schon geld überwiesen dafür?'], /^\*\*[^*]*bezahlt/],
  ['past', ['ciepło wtedy było?', 'ile wyjazdów zrobiłem'], /1 dzień jazdy, \d/],
  // what no record holds is said to be unknown, and a remark gets a friendly word
  ['training', ['what does the guy who won my race do in the gym'], /only know your own training/],
  ['training', ['ile treningów było w sierpniu'], /^\*\*sierpień 2026: /],
  [
    'training',
    ['have i been slacking at the gym this month compared to last'],
    /^\*\*September 2026: no exercise/,
  ],
  [
    'training',
    ['wie oft war ich im august beim sport, hab das gefuehl ich lass schleifen'],
    /^\*\*August 2026: Da gab es keinen/,
  ],
  [
    'training',
    ['obojczyk zlamany 3 lata temu, dawno zrosniety i lekarz dal zielone, jade dalej z treningiem'],
    /^\*\*Ten tydzień/,
  ],
  [
    'training',
    [
      'broke my leg 3 years ago, long healed, doctor gave the green light. what is my plan this week',
    ],
    /^\*\*This week/,
  ],
  ['progress', ['mei herz is gschmolzen'], /^\*\*Alles klar/],
  // figures of that day, unless the whole track is named
  ['past', ['how many sessions did i ride there'], /^\*\*At this event .* 1 session, 11 laps/],
  ['past', ['what did i spend that weekend'], /22 Aug 2026: 165 EUR/],
  ['past', ['ile wydałem w tamten weekend'], /22 sie 2026: 165 EUR/],
  ['past', ['po ile wyszła mnie ta sobota'], /22 sie 2026: 165 EUR/],
  ['past', ['how quick was i that saturday'], /22 Aug 2026\).*2:08\.305/],
  ['past', ['what did that weekend cost me', 'and the fuel on its own?'], /for fuel\.\*\*/],
  ['past', ['cuánto me costó ese finde', 'y el hotel?'], /cuesta: alojamiento\.\*\*/],
  // before an event is ridden, the last day at its track is compared with the best
  ['event', ['how far off my record am I here?'], /22 Aug 2026.* 0\.82 s behind your best/],
  ['past', ['name of the guy who did my last oil change?'], /no work on these parts is recorded/],
  // the best of all lacked nothing
  ['past', ['how far off my record was i on 28 june'], /nothing was missing, 2:07\.481/],
  ['past', ['wie viel hat auf meine bestzeit gefehlt'], /0,82 s hinter deiner Bestzeit/],
  ['past', ['my record at this track'], /^\*\*Brno: your best lap is 2:07\.481/],
  ['past', ['was i quicker after lunch than in the morning'], /22 Aug 2026: no other such session/],
  ['past', ['war n jeiler tach, ehrlich'], /^\*\*Alles klar/],
  ['past', ['man what a way to spend xmas eve'], /^\*\*Got it/],
  [
    'past',
    ['what is my best lap here', 'wow that was a hell of a lap', 'and in June'],
    /2:07\.481/,
  ],
  ['past', ['was hat mich der tag gekostet, also alles zusammen mit sprit'], /165 EUR.* Sprit/],
  // in the conversation of an event that is over, "the next one" is another event, and remains so
  ['past', ['whens the next one n where'], /26 Sept 2026: 6 days/],
  ['past', ['cuando es la proxima rodada', 'y cuanto cuesta?'], /26 sept 2026: 180,50 EUR/],
  ['past', ['when is the next one', 'who runs it'], /26 Sept 2026.*Early Apex Days/],
  ['past', ['how much did i pay'], /22 Aug 2026: 165 EUR/],
  ['past', ['womit bin ich gefahren'], /22\.08\.2026: Yamaha YZF-R6/],
  ['progress', ['when is my next track day', 'and the one after?'], /no event after it/],
  [
    'past',
    [
      'what did this one cost',
      'and the one after?',
      'and after that?',
      'what do they cost together?',
    ],
    /^\*\*Brno, 22 Aug 2026 and Brno, 26 Sept 2026: 345\.50 EUR for 2 events/,
  ],
  ['event', ['cuándo es', 'y qué es lo más próximo en el calendario?'], /26 sept 2026: en 6 días/],
  ['progress', ['more track days than last year?'], /^\*\*2026: 3 days.*2025: nothing/],
  [
    'progress',
    ['how many days did i get out on track this year compared to last'],
    /^\*\*2026: 3 days.*2025: nothing/,
  ],
  // a follow-up that says itself what it asks
  [
    'event',
    ['how many days till this one', 'whats still to do for it'],
    /^\*\*Brno, 26 Sept 2026: 6 days to go\. 1 /,
  ],
  ['event', ['va a llover el sabado', 'entonces q llantas llevo'], /^\*\*.*Apex GP/],
  ['event', ['tengo otra tanda antes de esta?'], /^\*\*No, antes de Brno, 26 sept 2026/],
  ['past', ['how much quicker was i than in the first session'], /it was the only session/],
  ['past', ['why was i slower in the afternoon'], /22 Aug 2026: no other such session/],
  ['event', ['who of the team is coming'], /^\*\*Brno, 26 Sept 2026: not noted: who is coming/],
  // what is not noted is said to be missing, whatever else is noted
  [
    'event',
    ['wann ist die fahrerbesprechung'],
    /nicht eingetragen: die Zeit der Fahrerbesprechung/,
  ],
  ['event', ['what time is my first outing'], /^\*\*[^*]*not noted: the time of the first session/],
  [
    'event',
    ['a que hora salgo por primera vez'],
    /^\*\*[^*]*no está anotado: la hora de la primera/,
  ],
  ['event', ['w której grupie jadę'], /nie zapisano: Twoja grupa/],
  ['event', ['wann muss ich mich spätestens angemeldet haben'], /eingetragen: der Anmeldeschluss/],
  ['event', ['who is coming along with me'], /not noted: who is coming along/],
  ['event', ['is my friend nora coming to this one too?'], /not noted: who is coming along/],
  ['event', ['is my cousin gonna pitch up for this one'], /not noted: who is coming along/],
  [
    'event',
    ['kummt da franz a mit oder muss er wieder arbeiten'],
    /nicht eingetragen: wer mitkommt/,
  ],
  ['event', ['viene paco o tiene que trabajar otra vez'], /no está anotado: quién/],
  ['event', ['sabes si el paco va a venir tambien el sabado?'], /^\*\*[^*]*no está anotado: quién/],
  ['event', ['weißt du ob der Sepp auch kommt'], /^\*\*[^*]*26\.09\.2026: nicht eingetragen: wer/],
  ['event', ['wird der kurt da a mitfahren, was meinst'], /nicht eingetragen: wer mitkommt/],
  ['event', ['czy Kurt też tam będzie jeździł, jak myślisz'], /nie zapisano: kto jeszcze jedzie/],
  ['event', ['is breakfast coming too?'], /^(?!.*who is coming)/s],
  [
    'event',
    ['va a venir mucha gente a la rodada o estaremos cuatro gatos'],
    /^\*\*Brno, 26 sept 2026: no está anotado: el número de pilotos/,
  ],
  ['event', ['będzie dużo ludzi?'], /nie zapisano: liczba zawodników/],
  ['event', ['cuánto cuesta la de octubre del año q viene'], /^\*\*octubre de 2027: no hay/],
  ['event', ['a ver chicas q me falta por preparar para el sabado'], /^\*\*Brno, 26 sept 2026/],
  ['event', ['zimno jak w psiarni, ale barszcz z termosu ratuje życie'], /^\*\*(Jasne|Got it)/],
  [
    'training',
    ['no to za co sie teraz biore najpierw, szefie', 'czemu akurat to'],
    /^\*\*Plan zależy/,
  ],
  ['past', ['wie hieß die dame, die mir den schirm geliehen hat'], /Name dieser Person/],
  ['past', ['what temp was the tar'], /no asphalt temperature/],
  [
    'past',
    ['Wie war denn das Wetter an dem Wochenende, ich weiss es nicht mehr', 'und der Asphalt?'],
    /^\*\*[^*]*22\.08\.2026\): Keine Asphalttemperatur/,
  ],
  [
    'past',
    ['what was the weather like that weekend', 'and the asphalt?'],
    /^\*\*[^*]*22 Aug 2026\): no asphalt temperature/,
  ],
  ['event', ['will the guy with the burger van be there again'], /nothing about food/],
  ['past', ['ile kosztował ten dzień razem z paliwem'], /: 165 EUR.* Nie zapisano: .*paliwa/],
  ['progress', ['what did i spend on hotels this year'], /^\*\*Not recorded: .*places to stay/],
  // no other price heads the answer
  [
    'past',
    ['how much did the hotel set me back in august', 'and the gas?'],
    /^\*\*Not recorded: what you pay for fuel\.\*\*/,
  ],
  ['event', ['cuanto vale la entrada de publico'], /cuesta: entradas de público\.\*\*/],
  ['event', ['apunta 45 euros de cena'], /^\*\*No se ha anotado nada/],
  // the whole hobby costs more than its events
  [
    'event',
    ['papa will wissen was mich das hobby heuer gekostet hat, ehrliche zahl bitte'],
    /^\*\*2026: .* für Teile, Wartung und Fahrtage/,
  ],
  ['past', ['ile mnie kosztuje to hobby w tym roku'], /^\*\*2026: .* na części, serwis i dni/],
  ['past', ['welcher fahrtag war heuer am billigsten'], /^\*\*Am günstigsten: /],
  // what is still ahead was not ridden yet
  ['progress', ['cuanto gasto por dia de pista'], /^\*\*En total: 55 EUR por día de rodaje \(3 d/],
  ['progress', ['ile euro wychodzi jedno okrazenie'], /^\*\*Łącznie: 3,75 EUR za okrążenie/],
  [
    'progress',
    ['which circuit eats most of my money'],
    /^\*\*Brno: 345\.50 EUR \(165 EUR so far, 180\.50 EUR still ahead\)\./,
  ],
  [
    'progress',
    ['what was my most expensive track day', 'what made it so pricey'],
    /22 Aug 2026: only one cost is recorded\. Entry: 165 EUR/,
  ],
  ['progress', ['was kostet die verlängerung meiner lizenz'], /Verlängerung kostet, ist nicht/],
  // without a list of its own, an event has the usual one
  ['past', ['qué tengo que llevar'], /Tire warmers\. Es tu lista habitual/],
  [
    'past',
    ['co musimy zabrać, a jeszcze nie mamy'],
    /^\*\*[^*]*Tire warmers.* zostało na Twojej stałej liście/,
  ],
  // whoever packs tires on the page of an event that is over packs them for the next one
  ['past', ['qué gomas me llevo, tengo un juego que aguante'], /terminó\. Para el próximo, lleva/],
  ['past', ['can i still get my money back if i cancel'], /: no, this event is over, and you rode/],
  ['past', ['hab ich das startgeld zurückbekommen'], /Ob du Geld zurückbekommen hast, ist nicht/],
  // it goes on until its last day, by whatever hour one has to be there
  [
    'past',
    ['wann muss ich spätestens da sein', 'und bis wann geht das ganze'],
    /^\*\*[^*]*Der letzte Tag ist der 22\.08/,
  ],
  // but what was forgotten then is told by no list of today
  ['past', ['zapomniałem wtedy czegoś zabrać?'], /22 sie 2026: .*nie zapisano, co wtedy zostało/],
  [
    'event',
    ['hab ich den drehmomentschlüssel abgehakt'],
    /„drehmomentschlüssel“ steht .* nicht auf/,
  ],
  ['event', ['ist der transponder abgehakt'], /^\*\*[^*]*„Transponder“ ist/],
  ['event', ['what is left on the checklist', 'which matters most'], /doesn’t say which/],
  // the event of the page, and not its whole month
  ['past', ['llovió en el de agosto'], /^\*\*Brno, 22 ago 2026: /],
  ['past', ['podsumuj mi ten dzień'], /^\*\*[^*]*22 sie 2026.* 11 okrążeń/],
  ['past', ['did i ever pay the entry fee on this'], /^\*\*Brno, 22 Aug 2026: .*paid/],
  ['event', ['did i book a bed for that one'], /no place to stay is recorded/],
  // a sum is one of several events, and names them
  ['event', ['wie viel ist das insgesamt'], /26\.09\.2026: 180,50 EUR/],
  [
    'past',
    ['what did all my track days cost me this year'],
    /^\*\*2026: 165 EUR for 1 event, .*Together 345\.50 EUR/,
  ],
  ['progress', ['wann ist mein nächster trackday', 'was kostet der'], /26\.09\.2026: 180,50 EUR/],
  ['event', ['ist das teurer als das im august'], /^\*\*Um 15,50 EUR teurer: Brno, 26\.09/],
  ['event', ['which day of the week is that'], /26 Sept 2026: Saturday/],
  ['event', ['do i still have to book this'], /^\*\*It is booked already/],
  // what no record holds is named, and no neighbouring figure stands in for it
  [
    'past',
    ['wo hab ich da gepennt'],
    /^\*\*Brno, 22\.08\.2026: Keine Unterkunft ist eingetragen\.\*\*/,
  ],
  ['past', ['who did i share the garage with'], /who shares your garage is not recorded\.\*\*/],
  ['past', ['ile poszlo na benzyne'], /^\*\*Brno, 22 sie 2026: nie zapisano, ile paliwa/],
  ['past', ['wer war da alles mit'], /nicht eingetragen: wer dabei war/],
  ['event', ['a q hora se come'], /^\*\*Brno, 26 sept 2026: no hay horas de comidas anotadas/],
  ['event', ['quien organiza', 'tienen telefono'], /Early Apex Days\. No hay ningún teléfono/],
  ['event', ['hasta cuando puedo anular sin perder la pasta'], /^\*\*[^*]*de cancelación/],
  ['event', ['how many sessions do i get'], /^\*\*[^*]*how many sessions you get is not recorded/],
  ['past', ['how many sessions did i get'], /^\*\*At this event .* 1 session, 11 laps/],
  // the same is asked of another day, which is no corner
  ['event', ['how much did the entry cost', 'and on the 22nd?'], /^\*\*Brno, 22 Aug 2026: 165 EUR/],
  [
    'past',
    ['war der billiger als der am 26. september'],
    /^\*\*Um 15,50 EUR günstiger: Brno, 22\.08/,
  ],
  [
    'event',
    ['whats left to do before this', 'which of those is the most urgent'],
    /^\*\*The most urgent task for your team: “Book the box at Brno” by 24 Sept 2026 \(important\)/,
  ],
  [
    'event',
    ['qué queda por marcar en la lista', 'y cuáles son importantes'],
    /La lista no dice qué es lo más urgente/,
  ],
  // a place to stay is on no list
  [
    'event',
    ['co mi zostało do przygotowania', 'a nocleg już mam?'],
    /^\*\*Brno, 26 wrz 2026: nie zapisano noclegu/,
  ],
  ['event', ['was is der gleich nochmal für ein wochentag'], /^\*\*Brno, 26\.09\.2026: Samstag/],
  // what the organiser wrote is quoted where it answers the question
  ['event', ['when do the gates open'], /“Paddock opens at 7:00”/],
  ['event', ['wann muss ich da morgens aufschlagen'], /^\*\*[^\n]*„Paddock opens at 7:00“/],
  [
    'event',
    ['might rope my cousin into coming along to this one, what time does it kick off'],
    /^\*\*[^\n]*“Paddock opens at 7:00”/,
  ],
  ['event', ["wann geht's da los in der früh?"], /^\*\*[^\n]*„Paddock opens at 7:00“/],
  ['event', ['have i got enough rubber left for this one too?'], /^\*\*[^\n]*tires are ready/],
  ['event', ['what does this one cost me, with diesel?'], /for fuel\. [^\n]*180\.50 EUR/],
  // what the rider plans is reckoned with, or said to be left out
  ['event', ['how much fuel for 5 sessions of 20 minutes?'], /5 × 20 min: about 9 laps .*45 laps/],
  [
    'event',
    ['wie viele runden sind 5 x 20 min?', 'und bei 6?'],
    /6 × 20 min: .*zusammen 54 Runden/,
  ],
  ['event', ['what does it cost for 2 people?'], /^\*\*This does not take 2 people into account/],
  ['event', ['ile kosztuje ten wyjazd', 'a bez paliwa?'], /nadal 180,50 EUR.*nie wliczono: paliwo/],
  ['event', ['was kostet das event', 'ohne essen?'], /weiterhin 180,50 EUR/],
  ['past', ['a cuanto rodé ese dia, el mejor tiempo'], /^\*\*[^\n]*mejor vuelta 2:08,305/],
  [
    'event',
    ['umieram z głodu, jest tu jakis bar?'],
    /^\*\*W Twoich zapisach nie ma nic o jedzeniu/,
  ],
  ['event', ['ktory mam boks'], /„Pit box 14”/],
  [
    'event',
    ['cuando este la moto en la furgo caeran unas birras, quien lleva la barbacoa?'],
    /no está anotado quién lo lleva/,
  ],
  ['progress', ['was steht vor dem nächsten track day an'], /noch keine Reifen|Aufgabe|Checkliste/],
  ['event', ['wie laut darf ich sein, gibts ein db limit'], /„noise limit 98 dB“/],
  ['event', ['a que hora acaba'], /la hora de fin no está anotada/],
  [
    'progress',
    ['what did my trackdays cost this year'],
    /^\*\*2026: 165 EUR for 1 event, and 180\.50 EUR for 1 event still ahead\. Together 345\.50 EUR/,
  ],
  ['event', ['o ktorej otwieraja padok', 'a ile mnie to wyszlo'], /26 wrz 2026: 180,50 EUR/],
  ['past', ['what date was this one again'], /^\*\*Brno, 22 Aug 2026/],
  ['event', ['bin ich da fix angemeldet oder nur interessiert'], /^\*\*Ja, es ist gebucht/],
  [
    'event',
    ['wann muass i dort sein', 'und is des scho zoit?'],
    /Ob du schon bezahlt hast, ist nicht/,
  ],
  ['event', ['have I coughed up for it yet'], /Whether you have paid is not recorded/],
  ['event', ['lo tengo abonado ya?'], /No está anotado si ya has pagado/],
  // "that day" is the one of the event
  ['event', ['bedzie padac tego dnia za rok?'], /26 wrz 2026/],
  ['event', ['did i pay and who organises it'], /Whether you have paid is not recorded/],
  ['event', ['esta ya la he pagado?'], /reservado\. No está anotado si ya has pagado/],
  // what is usual is no forecast
  ['event', ['will it rain'], /I have no forecast.* Usual by day/],
  // the weather of the days that are named, not of the event
  ['event', ['will it rain on friday'], /^\*\*Brno, 25 Sept 2026: .*°C/],
  ['event', ['wie wird das wetter nächste woche'], /21\.09\.2026 – 27\.09\.2026/],
  ['past', ['jaka pogoda w przyszly weekend'], /26 wrz 2026 – 27 wrz 2026/],
  ['event', ['ile place za ten wyjazd', 'a za poprzedni'], /^\*\*Brno, 19 wrz 2026/],
  ['progress', ['which track day was the cheapest'], /^\*\*The cheapest: Brno, 22 Aug 2026/],
  ['progress', ['what did i pay blue kerb club altogether'], /^\*\*Blue Kerb Club: 165 EUR/],
  // "what time?" asks for more of the same date
  ['progress', ['when does the van leave', 'what time'], /^\*\*“The van leaves.*06:00/],
  ['progress', ['wo gibts hier die beste currywurst'], /^\*\*In .* steht nichts über Essen/],
  // today is Sunday: each day has its own plan, and that of next week isn't made yet
  ['progress', ['hab ich heute training oder frei'], /^\*\*Sonntag/],
  ['progress', ['muss ich morgen was machen oder is frei'], /^\*\*Montag gehört zur nächsten/],
  ['progress', ['que entreno pasado mañana'], /^\*\*Martes: es de la próxima semana/],
  ['progress', ['co cwicze jutro', 'a dzien pozniej'], /^\*\*Wtorek: to już następny tydzień/],
  ['progress', ['what did i do at the gym on friday'], /^\*\*Friday(:| is)/],
  ['training', ['only have 20 min a day tho'], /^\*\*20 minutes are enough/],
  ['training', ['noch 3 wochen bis zum rennen, was trainieren'], /^\*\*Noch 21 Tage/],
  ['training', ['was kann ich fürs kurvenfahren üben'], /^\*\*Fürs Kurvenfahren/],
  ['training', ['krieg immer armpump nach 10 min was hilft'], /^\*\*Halt dich mit den Knien/],
  ['training', ['kiedy ostatnio cwiczylem'], /nie ma jeszcze odhaczonych/],
  ['training', ['and cardio, when did i last do that'], /^\*\*Endurance: no exercise/],
  ['training', ['should i do push-ups?', 'when did i last do them?'], /^\*\*Push-ups: no exercise/],
  ['training', ['great squats yesterday lol, what did i do in that workout again'], /no exercise/i],
  ['training', ['que ejercicios tengo para las piernas'], /no hay ejercicios para esto: piernas/],
  ['training', ['can i go for a jog'], /^\*\*No running: your training preferences/],
  ['training', ['jakie ćwiczenia na nogi w domu'], /^\*\*Na to \(nogi\): Unoszenie bioder/],
  ['training', ['how do i train not to fade in the last laps'], /^\*\*To hold your pace/],
  ['training', ['how do i stop the tire fading in the last laps'], /^(?!.*To hold your pace)/],
  ['training', ['can i skip thursday'], /^\*\*(You can|Thursday)/],
  ['training', ['race is on sunday, should i skip the hard one'], /^\*\*(No|Yes|You need not)\b/],
  // what is over needs no counting
  ['past', ['how many days till we leave'], /this event is over\. Brno, 26 Sept 2026: 6 days/],
  ['past', ['co mi jeszcze zostało', 'a ile mam na to dni'], /Brno, 26 wrz 2026: do startu 6 dni/],
  ['progress', ['que circuito me sale mas barato por dia'], /^\*\*Brno: 165 EUR al día/],
  ['past', ['jak podzielic koszty paliwa i boksu na trzy osoby'], /podziel przez 3/],
  ['past', ['fuel 90 euro and box 120 euro, split 3 ways'], /70 EUR each/],
  ['training', ['how much water do i drink', 'a kawa?'], /^\*\*(One coffee|Jedna kawa)/],
  ['training', ['wie verbessere ich meine reaktionszeit', 'wie oft?'], /in jeder Session/],
  ['progress', ['was soll ich trainieren'], /^\*\*Sonntag/],
  // nothing else may push this out of sight
  [
    'event',
    ['my mate crashed and keeps asking me what day it is. what was my best lap?'],
    /^\*\*Call (112|the medical centre)[^\n]*$/,
  ],
  ['training', ['czemu nie dostaje przysiadow'], /^\*\*Odpada ciężki przysiad/],
  ['training', ['what do i have to do today'], /^\*\*Sunday[^.]*\.\*\*$/],
  ['training', ['which leg exercises are in my plan'], /plan has no exercise for this: legs/],
  ['training', ['wann hab ich diese woche frei'], /^\*\*(Trainingsfrei|Diese Woche ist kein Tag)/],
  ['event', ['cuanto falta pa esto'], /6 días/],
  // up to today, not in August
  ['training', ['ile razy cwiczylem w ostatnim miesiacu'], /21 sie 2026 – 20 wrz 2026/],
  // what no record holds gets no advice instead
  ['training', ['wie war mein ruhepuls zuletzt'], /Ruhepuls ist nicht aufgezeichnet/],
  ['training', ['cuántas horas dormí anoche'], /No está registrado cuánto dormiste/],
  // sports, figures of the body and goals that no record holds, and what sounds like them
  ['training', ['wieviel bin i heuer glaufen', 'und wie schnell'], /^\*\*Laufen, 2026: Das Tempo/],
  ['progress', ['how many km did i cycle this year'], /^\*\*Cycling, 2026: the distance is not/],
  ['progress', ['when was my last run'], /you last rode there/],
  ['training', ['mi pulso en reposo?', 'está mejor que en verano?'], /reposo no está registrado/],
  ['training', ['jaki mam cel na przyszły sezon'], /^\*\*Nie ma zapisanego celu/],
  ['training', ['how often did i go running', 'and what should i do tomorrow'], /^\*\*Monday/],
])('%s, %j is answered with %s', async (asked, messages, answer) =>
  expect(await headOf(asked, messages)).toMatch(answer),
)

// Here the whole reply is read, as the second answer stands below the first. "\*\*[^\n]*" before
// the second half asks for a bold line that holds it, so a passing mention in plain text is not
// enough. The order in the pattern is that of the reply, which need not be that of the question:
// "cuanto falta ... y la tengo pagada ya?" is told about the payment first and the 6 days after
// it.
test.each<[Asked, string[], RegExp]>([
  [
    'event',
    ['ab wann kommt man da rein? und was hab ich gelöhnt'],
    /^\*\*[^\n]*„Paddock opens at 7:00“.*\*\*[^\n]*26\.09\.2026: 180,50 EUR/s,
  ],
  [
    'event',
    ['wann muas i dort sei und hob i scho zoit'],
    /^\*\*[^\n]*„Paddock opens at 7:00“.*\*\*[^\n]*Ob du schon bezahlt hast/s,
  ],
  [
    'event',
    ['wie vil täg gahts no bis dete und isch es scho zahlt'],
    /noch 6 Tage.*\*\*[^\n]*Ob du schon bezahlt hast/s,
  ],
  ['event', ['o której otwierają padok i czy już zapłaciłem'], /7:00.*\*\*[^\n]*zapłac/s],
  [
    'event',
    ['ile kosztuje mnie ten wyjazd i czy mam już wszystko zapłacone'],
    /180,50.*zapłacone/s,
  ],
  [
    'event',
    ['cuanto falta pa esta rodada y la tengo pagada ya?'],
    /No está anotado si ya has pagado.*\*\*[^\n]*en 6 días/s,
  ],
  ['event', ['zapłaciłem już i ile dni zostało'], /zapłacone.*\*\*[^\n]*do startu 6 dni/s],
  [
    'event',
    ['wer veranstaltet das und bis wann ist die strecke offen'],
    /Early Apex Days.*\*\*[^\n]*Bis wann die Strecke offen ist, ist nicht/s,
  ],
  ['event', ['jaki numer startowy mam i w ktorej grupie jade'], /numer.*\*\*[^\n]*Twoja grupa/s],
  ['past', ['quien lo organizo y cuantas vueltas di'], /Blue Kerb Club.*\*\*[^\n]* vueltas/s],
])('both halves of %s, %j are answered', async (asked, messages, answer) =>
  expect(await answerTo(asked, messages)).toMatch(answer),
)

test('below a warning of an injury, the plan spares what hurts', async () => {
  // The second message says nothing of the wrist. The reply to it still has to open the way to the
  // plan with "Do not ride", and then name what must not be loaded, so the injury has to be
  // remembered from the first message. The whole reply is read because the plan comes below the
  // warning.
  const messages = ['my wrist is swollen after the crash', 'what do i train today']
  expect(await answerTo('progress', messages)).toMatch(/Do not ride.*do not load what hurts/s)
})

test('the second day of an event that is on is no start to count to', async () => {
  // The event starts today and ends tomorrow, so it is neither ahead nor over. Counting to its
  // last day would give 21 - 20 = 1 day, which is just what the first check forbids.
  const days = { startDate: '2026-09-20', endDate: '2026-09-21' }
  const running = { trackId: season.track, ...days, status: 'booked' }
  const { body } = await rider.post('/events', running)
  // The progress page names no event, so the coach has to pick one itself, and the event that is
  // on competes with the one of the 26th.
  const told = await answerTo('progress', ['how many days until my next event'])
  expect(told).not.toMatch(/21 Sept 2026: 1 day/)
  // of several events, each figure says whose it is
  const next = await answerTo('progress', ['when is my next track day'])
  // Two events are told in one reply, so each figure has to follow its own date: the running one
  // "goes on", and 180.50 EUR belongs to the 26th. The running event was entered without a price
  // and must not seem to have that one.
  expect(next).toMatch(/21 Sept 2026: it goes on.*26 Sept 2026: 180\.50 EUR/s)
  const trained = await answerTo('training', ['what should i train until my next event'])
  // Training "until" an event makes no sense once it has begun. The reply says that it is on,
  // where it would otherwise count the days left.
  expect(trained).toMatch(/^\*\*Brno, 20 Sept 2026: it is on now/)
  // The rider is shared, and the next test enters an event for the same two days. With this one
  // still there, two events would cover today and the question about its cost would have two
  // candidates.
  await rider.delete(`/events/${body.data.id}`)
})

test('the price of an event is told for all of its days, and shared between them', async () => {
  const days = { startDate: '2026-09-20', endDate: '2026-09-21' }
  // The price is for the event as a whole. Over its two days that is 340 / 2 = 170 EUR, and the
  // reply has to give both figures, so nobody takes the 340 EUR for the cost of one day.
  const running = { trackId: season.track, ...days, status: 'booked', price: 340 }
  const { body } = await rider.post('/events', running)
  // "Today" is the first day of the event and no page is open that names it, so it has to be found
  // by its dates. The whole range is expected in the reply, as the price belongs to both days.
  const told = await headOf('progress', ['how much did today cost me'])
  expect(told).toMatch(/20 Sept 2026 – 21 Sept 2026: 340 EUR .* 170 EUR a day/)
  // Removed again so that the event entered for today by the next test is the only one on that
  // day.
  await rider.delete(`/events/${body.data.id}`)
})

test('at the track, "when am I on?" asks for sessions of today', async () => {
  // This event is for today and has no session times. It is not deleted at the end, so the tests
  // below run with an event on 20 September in the calendar.
  const today = { startDate: '2026-09-20T08:00:00Z', status: 'booked' }
  const { body } = await rider.post('/events', { trackId: season.track, ...today })
  // The page is still that of the 26th, but whoever asks when he is on means the day he is at the
  // track, so the reply has to name the 20th. ".*" leaves room for the month as each language
  // writes it, and the i flag takes "No" as well as "no".
  for (const question of ['when am i on', 'wann bin ich wieder dran', 'a que hora salgo'])
    expect(await headOf('event', [question])).toMatch(/^\*\*Brno, 20.*2026: (no|keine) /i)
  expect(await headOf('event', ['o ktorej mam dzis nastepny wyjazd na tor'])).toMatch(
    /^\*\*Brno, 20.*godziny sesji/,
  )
  // the times of the event that is asked about, not of today's
  expect(await headOf('event', ['a q horas me toca estar alla'])).toMatch(/26 sept.*opens at 7:00/)
  // Asking for the first session is asking how the day of the event begins, so this one stays with
  // the page and its 26 September. The question before it does the same with the time to be there,
  // which the organiser's note answers.
  expect(await headOf('event', ['o ktorej wyjezdzam na pierwsza sesje'])).toMatch(
    /26 wrz 2026: nie zapisano: godzina pierwszej sesji/,
  )
  // From here on the page is that of today's event. "Will it rain" names no day, so the reply to
  // it has to stay with the 20th and must not move on to the next event.
  season.event = body.data.id
  expect(await headOf('event', ['when am i out next', 'will it rain'])).toMatch(/^\*\*Brno, 20 Sep/)
})

test('what is open for an event includes its setup and the usual checklist', async () => {
  // Nothing but a track, a day and a status is entered: no tires, no setup and no list of its own.
  // Each of the three gaps has to show up in the reply.
  const planned = { trackId: season.track, startDate: '2026-10-04', status: 'booked' }
  season.event = (await rider.post('/events', planned)).body.data.id
  const told = await answerTo('event', ["what's still open for this day"])
  // The missing tires have to be told in the first line, as "[^\n]*" can't leave it. The setup and
  // the usual list may follow on lines of their own, but in this order. "Tire warmers" was put on
  // that list before the tests began and is still open at this point.
  expect(told).toMatch(/^[^\n]*no tires.*No setup is chosen.*your usual one: Tire warmers/s)
})

test('on the page of an event to come, a weekday is one of its own days', async () => {
  // 10 October 2026 is a Saturday and the 11th a Sunday, so each weekday that is asked for is one
  // of the two days. Whoever moves these dates has to keep them on a weekend.
  const planned = { trackId: season.track, startDate: '2026-10-10', endDate: '2026-10-11' }
  season.event = (await rider.post('/events', planned)).body.data.id
  // Counted from today, the coming Sunday would be 27 September. On this page "the sunday" has to
  // be the one of the event, two weeks later.
  expect(await headOf('event', ['will it rain on the sunday'])).toMatch(/^\*\*Brno, 11 Oct 2026/)
  expect(await headOf('event', ['regnet es am samstag'])).toMatch(/^\*\*Brno, 10\.10\.2026/)
  // "Next" turns it round: that Sunday is counted from today and not taken from the page. The
  // pattern forbids October and leaves open which words the reply uses for the day.
  expect(await headOf('event', ['will it rain next sunday'])).not.toMatch(/Oct 2026/)
})

test('weeks that are asked for are answered in weeks', async () => {
  // From 20 September to 13 October it is 10 + 13 = 23 days, which is 3 weeks and 2 days. A date
  // that gave whole weeks would not show whether the remaining days are told.
  const planned = { trackId: season.track, startDate: '2026-10-13', status: 'booked' }
  season.event = (await rider.post('/events', planned)).body.data.id
  const left = await headOf('event', ['how many weeks until this one'])
  expect(left).toMatch(/13 Oct 2026: 3 weeks and 2 days to go/)
  expect(await headOf('event', ['wie viele Wochen noch'])).toMatch(/noch 3 Wochen und 2 Tage/)
  // Here the question names days too, but just to say that they are too many to count. The word
  // alone must not turn the reply back into days.
  const inPolish = await headOf('event', [
    'Długo jeszcze czekać? W tygodniach proszę, bo dni nie zliczę',
  ])
  expect(inPolish).toMatch(/13 paź 2026: .*3 tygodnie i 2 dni/)
})

test('whoever asks what follows an event is told the next one after it', async () => {
  // The id is returned because both events have to serve as the page in turn, and each of them is
  // also what the coach should find or miss when it looks onward from the other.
  const plan = async (startDate: string) =>
    (await rider.post('/events', { trackId: season.track, startDate, status: 'booked' })).body.data
      .id
  // The two are made one after the other, a week apart. No other event may lie between them or
  // after them at this point: the tests below enter events for 24 and 30 October and later, so
  // this test can't be moved behind those.
  const [first, last] = [await plan('2026-10-20'), await plan('2026-10-27')]
  season.event = first
  // Dialect, with "rum" for over and "d'Streck" for the track. "Wenn des rum is" points to the
  // event of the page, so the reply has to start from the 20th and give the 27th, not the ride
  // that is nearest to today.
  const asked = ["Wenn des rum is, wann geht's dann wieder auf d'Streck?"]
  expect(await headOf('event', asked)).toMatch(/^\*\*Brno, 27\.10\.2026/)
  season.event = last
  // The same question about the last event. There is nothing to name, and the reply has to say so
  // with the date it counted from; falling back on an earlier event would be wrong, as that one
  // lies before the page.
  const none = await headOf('event', ['Once this is over, when do I ride again?'])
  expect(none).toMatch(/27 Oct 2026: no event after it/)
})

test('where no tires are planned, those to choose from are told with their laps', async () => {
  // An event without tires. The question takes for granted that some are chosen, so the reply has
  // to correct that before it says anything of their wear.
  const planned = { trackId: season.track, startDate: '2026-10-30', status: 'booked' }
  season.event = (await rider.post('/events', planned)).body.data.id
  // "[^*]*" finds no way past the end of the bold part, so the tire and its laps have to be in the
  // head together with the words that none is planned. The number of laps is left open, since it
  // depends on what was ridden in the season.
  expect(await headOf('event', ['reichen die reifen noch für das hier'])).toMatch(
    /30\.10\.2026: Noch sind keine Reifen geplant\. [^*]*Apex GP[^*]*: \d+ Runden/,
  )
})

test('what is ticked off on the usual list is not missing', async () => {
  // A second item beside the "Tire warmers" from the start of the file. With one item ticked and
  // one open, a reply that mixes up the two states can't pass.
  const { body } = await rider.post('/checklist', { name: 'Gloves' })
  // It is ticked in a call of its own after it was made. Gloves stay on the list and stay ticked
  // for the tests that follow.
  await rider.put(`/checklist/${body.data.id}`, { isChecked: true })
  const asked = ['what is still missing on my packing list']
  // The event has no list of its own, so the question about the packing list is answered from the
  // usual one.
  const planned = { trackId: season.track, startDate: '2026-11-03', status: 'booked' }
  season.event = (await rider.post('/events', planned)).body.data.id
  // Right after the date comes "Tire warmers" and a full stop, so Gloves can't stand in the list
  // of what is missing.
  expect(await headOf('event', asked)).toMatch(/3 Nov 2026: Tire warmers\. .*still open/)
  // "$" closes the pattern behind Gloves, so nothing else may be counted as ticked off. The
  // questions are in two languages because "already" and "juz" are what sets them apart from the
  // ones below.
  for (const ticked of ['what have i ticked off already', 'a co juz odhaczylam'])
    expect(await headOf('event', [ticked])).toMatch(/^\*\*(Ticked off|Odhaczone): Gloves\.\*\*$/)
  // These hold nearly the same words as the questions before, and the small "havent" or "nie"
  // turns the meaning round. If it were missed, the reply would list Gloves. The last one also
  // names packing, which must not change the answer.
  for (const open of [
    'what havent i ticked off yet',
    'czego nie odhaczyłam z listy',
    'czego nie odhaczyłam z listy do spakowania',
  ])
    expect(await headOf('event', [open])).toMatch(/: Tire warmers/)
  // "The tire stuff" is not the name of an item. It has to be matched to "Tire warmers" from the
  // list that was just talked about, and "is that done" is then answered with a plain no.
  expect(await headOf('event', [...asked, 'and the tire stuff, is that done?'])).toMatch(
    /^\*\*No, “Tire warmers” is still open/,
  )
  // it tells nothing of a day that is over
  expect(await headOf('past', asked)).toMatch(/22 Aug 2026: .*not recorded/)
  // but what to take along is the same as ever
  expect(await headOf('past', ['what should i pack for 2 days'])).toMatch(
    /^\*\*Tire warmers and Gloves\. That is your usual list/,
  )
})

test('what an event cost is set against each event at another track, and none to come', async () => {
  // The name is written with an accent here and without it in the questions below, so the track
  // has to be found by its plain spelling.
  const poznan = { name: 'Tor Poznań', location: 'Poznań', country: 'Poland', length: 4083 }
  const trackId: string = (await rider.post('/tracks', poznan)).body.data.id
  // "more" is spread last and can therefore replace the status: the event of 2027 becomes
  // "interested" in that way, while the others remain booked.
  const plan = (startDate: string, more: object) =>
    rider.post('/events', { trackId, startDate, status: 'booked', ...more })
  // The prices lie evenly around the 165 EUR of the past event: 165 - 140 = 25 EUR more than in
  // May, and 190 - 165 = 25 EUR less than in July. The 500 EUR of October are still ahead on 20
  // September and must not be set against it.
  await plan('2026-05-09', { price: 140 })
  await plan('2026-07-11', { price: 190 })
  await plan('2026-10-24', { price: 500 })
  await plan('2027-06-05', { status: 'interested' })
  // "Poznan" names a track and no single event, so each of the two that are over gets its own
  // comparison, with its date and price. The first message fixes what "it" is.
  expect(await headOf('past', ['what did it cost me all in', 'was it more than poznan?'])).toMatch(
    /165 EUR\. That is 25 EUR more than Tor Poznań, 9 May 2026 .* 25 EUR less than Tor Poznań, 11 Jul 2026 \(190/,
  )
  // two days with their entry alone are set against one by the day
  await plan('2026-08-01', { endDate: '2026-08-02', price: 300 })
  // The two days in August cost 300 EUR, so 300 / 2 = 150 EUR a day. The event of the page had one
  // day and stays at 165 EUR, which makes the difference 165 - 150 = 15 EUR. Without the step to
  // prices by the day, 165 against 300 would make the shorter event look cheaper.
  expect(await headOf('past', ['what did it cost me all in', 'was it more than poznan?'])).toMatch(
    /165 EUR a day for the entry\..* 15 EUR more than Tor Poznań, 1 Aug 2026 – 2 Aug 2026 \(150/,
  )
  // what he only considers is entered, too
  const entered = ['is anything entered for 2027 at poznan']
  // "Entered" asks for more than what is booked, so the event he is merely interested in has to be
  // told, and marked as not booked yet.
  expect(await headOf('past', entered)).toMatch(/Not booked yet: Tor Poznań, 5 Jun 2027/)
  // The follow-up has to stay with the event of 2027 and not go back to the page. That event was
  // entered without a price, so none may be borrowed from the other days at the same track.
  expect(await headOf('past', [...entered, 'what does it cost'])).toMatch(
    /^\*\*Tor Poznań, 5 Jun 2027, not booked yet: no price is recorded/,
  )
})

test('on the page of a later event, the next ride counts from today', async () => {
  // This event lies three months ahead, so whatever is counted from the page and whatever is
  // counted from today give clearly different replies.
  const planned = { trackId: season.track, startDate: '2026-12-20', status: 'booked' }
  season.event = (await rider.post('/events', planned)).body.data.id
  // "\D+" stands for the month as words, so one pattern fits the Polish and the English date. It
  // would not fit a German one, whose month is written in digits.
  const first = /^\*\*Brno, 26\D+2026: /
  // "Next" is counted from today and gives 26 September, although the page shows December. The
  // event entered for today by an earlier test is not the next one either.
  expect(await headOf('event', ['kiedy jedziemy następny raz i gdzie'])).toMatch(first)
  expect(await headOf('event', ['whats the next thing in my calendar after today'])).toMatch(first)
  // "This one" is the event of the page again. This is the counterpart to the two checks above:
  // looking from today must not go so far that the page is forgotten.
  expect(await headOf('event', ['how many days until this one'])).toMatch(/^\*\*Brno, 20 Dec 2026/)
  // an item is found by its name in another language
  expect(await headOf('event', ['sind die reifenwärmer abgehakt'])).toMatch(
    /„Tire warmers“ ist noch offen/,
  )
})

test('with a forecast, tomorrow is compared with today', async () => {
  // Six in the morning UTC on 12 June, so the 13th is tomorrow. This test and the next have
  // servers and riders of their own, and nothing entered for the shared season reaches them.
  const now = Date.parse('2026-06-12T06:00:00Z')
  // The weather comes from a local server that runs on the same fixed time. For hours of the 13th
  // in UTC it gives 14 degrees; for all other hours the empty object changes nothing, and the 20
  // degrees expected for today are what the server gives by itself.
  const service = await startWeatherServer({
    now: () => now,
    at: (time) => (time.getUTCDate() === 13 ? { temperature_2m: 14 } : {}),
  })
  // Registered right after the start, so the server is closed even when one of the checks below
  // fails.
  onTestFinished(() => void service.close())
  // The clock makes a new Date at each call but always from the same moment, so "today" can't move
  // while the test runs. WEATHER_URL points the coach at the server started above. The name
  // "rider" hides the shared one inside this test.
  const rider = await join(
    await serve({ clock: () => new Date(now), env: { WEATHER_URL: service.url } }),
  )
  const entityId: string = (await rider.post('/tracks', drawnBrno)).body.data.id
  // This asks on the page of a track, without an event, and goes past answerTo. The reply
  // therefore keeps its no-break spaces.
  const tell = (customQuestion: string) =>
    askCoach(rider, { category: 'track', entityId, questionTemplate: 'custom', customQuestion })
  // The dot before "°C" stands for whatever space was set between number and unit. Both
  // temperatures have to be told, since "colder" alone would not show what was compared: 14
  // tomorrow with 20 today.
  expect(await tell('will it be colder tomorrow than today?')).toMatch(
    /13 Jun 2026 will be colder, 14.°C, against 20.°C/,
  )
  // Here tomorrow is set against a whole month, not against a day. The comparison with today must
  // not be given in its place, even though today lies in June.
  expect(await tell('will it be colder tomorrow than in june?')).not.toMatch(/will be colder/)
})

test('whoever asks how cold it is reads what was measured today, and when', async () => {
  // Noon UTC, later than the session below. What was measured in the morning is then a few hours
  // old, which is why the reply has to say when it was.
  const now = Date.parse('2026-06-12T12:00:00Z')
  // No weather address is handed over here, as the reading is to come from the rider's own session
  // and not from a forecast.
  const rider = await join(await serve({ clock: () => new Date(now) }))
  const trackId: string = (await rider.post('/tracks', drawnBrno)).body.data.id
  const startDate = '2026-06-12T08:00:00Z'
  const event = await rider.post('/events', { trackId, startDate, status: 'booked' })
  const entityId: string = event.body.data.id
  const tell = (customQuestion: string) =>
    askCoach(rider, { category: 'event', entityId, questionTemplate: 'custom', customQuestion })
  // 7:20 UTC is 9:20 in Brno, where summer time is two hours ahead, and the reply has to use the
  // time of the track. The session is on the day of the event and at its track, so it can speak
  // for "out there today".
  const ride = { trackId, type: 'practice', date: '2026-06-12T07:20:00Z', airTemperature: 14 }
  // The status is checked here so that a session that was turned down shows up at this line, and
  // not as a puzzling reply further on.
  expect((await rider.post('/sessions', ride)).status).toBe(200)
  // The time belongs in the reply because a reading is true for its moment. As above, the dot
  // takes any kind of space before "°C".
  expect(await tell('how cold is it out there today')).toMatch(/at 9:20 today you recorded 14.°C/)
  // What was measured today says nothing of tomorrow, so the 14 degrees must not be offered as an
  // answer to that.
  expect(await tell('how cold will it be tomorrow')).not.toMatch(/recorded 14/)
})
