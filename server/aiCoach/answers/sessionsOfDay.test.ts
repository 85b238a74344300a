import { beforeAll, expect, test } from 'vitest'
import { askCoach, seasonToAsk } from '@/test/season'

const { rider, season, wait, newDay } = await seasonToAsk()
const asked: Partial<Record<'first' | 'second' | 'dry' | 'wet' | 'track' | 'event', string>> = {}

/**
 * Two sessions of today, at the track of an event that runs until tomorrow, and a day in July that began
 * dry and ended wet.
 */
beforeAll(async () => {
  const track = { name: 'Most', location: 'Most', country: 'Czechia', length: 4212 }
  const trackId = (await rider.post('/tracks', track)).body.data.id
  asked.track = trackId
  const event = { trackId, startDate: '2026-09-20', endDate: '2026-09-21' }
  asked.event = (await rider.post('/events', event)).body.data.id
  const ride = async (hour: string, best: number, more: object, day = '2026-09-20') => {
    const laps = [6000, 900, 0, 400, 700, 9100]
    const importedLapTimes = laps.map((over, at) => ({ lapNumber: at + 1, time: best + over }))
    const date = `${day}T${hour}:00:00Z`
    const session = { trackId, setupId: season.setup, date, importedLapTimes, ...more }
    return (await rider.post('/sessions', session)).body.data.id
  }
  asked.first = await ride('07', 101_000, { type: 'practice', airTemperature: 9 })
  asked.second = await ride('09', 100_000, {
    type: 'qualifying',
    airTemperature: 31,
    tirePressureOut: 2.4,
  })
  const inJuly = { type: 'practice', airTemperature: 18 }
  asked.dry = await ride('08', 102_000, inJuly, '2026-07-04')
  asked.wet = await ride('13', 115_000, { ...inJuly, isWet: true }, '2026-07-04')
})

/** The first line of the answer to the last of several messages. */
async function headOf(about: keyof typeof asked, messages: string[]) {
  newDay()
  let answer = ''
  for (const customQuestion of messages) {
    wait()
    answer = await askCoach(rider, {
      category: about === 'track' || about === 'event' ? about : 'session',
      entityId: asked[about],
      questionTemplate: 'custom',
      customQuestion,
    })
  }
  return answer.split('\n')[0]!.replace(/[\u00a0\u202f]/g, ' ')
}

test.each<[keyof typeof asked, string[], RegExp]>([
  // at the track, the last time is the one before today, and so is its lap time
  ['track', ['when was i last here', 'what time did i do'], /4 Jul 2026.* 1:42\.000/],
  // "that" is the figure just told, in whatever unit
  ['second', ['whats my average', 'and how much slower than my best is that'], /0\.50 s slower/],
  ['second', ['how was lap 2', 'y en porcentaje?'], /0,9 %/],
  // a place among all laps is neither the best nor the slowest one
  ['track', ['whats my third best lap here'], /1:40\.700/],
  ['second', ['drittlangsamste runde'], /1:40,900/],
  // an hour may be read from the track's clock or in universal time
  [
    'second',
    ['compare this one to the 7:00 session, avg and best'],
    /quicker than at 9:00.*Average/,
  ],
  // the first lap under a time, and not the best of its session
  ['track', ['when was i first under 1:45 here'], /4 Jul 2026, with 1:42\.900/],
  ['second', ['how many laps this morning within a second of my best'], /11:00: 4 of 6 laps/],
  ['first', ['wie viele runden innerhalb von 5 zehnteln der besten'], /9:00: 2 von 6 Runden/],
  // "the first" without its noun is a session after a question about one
  ['second', ['najlepsze kółko', 'a w pierwszej dziś'], /9:00.* 1:41,000/],
  ['second', ['beste runde in dem turn', 'und im ersten heute?'], /9:00.* 1:41,000/],
  ['second', ['mejor vuelta', 'y en la primera de hoy?'], /9:00.* 1:41,000/],
  ['second', ['time of lap 4', 'and the first?'], /lap 1 was 1:46\.000/],
  ['second', ['why did i fade at the end, tyres or me?'], /don’t tell whether it was the tires/],
  // the other sessions of that day, and no earlier day
  [
    'event',
    ['cuál de las tandas de hoy fue la más rápida', 'cuánto le saqué a la otra'],
    /11:00 \(1:40,000\): 1,0 s más rápido que a las 9:00/,
  ],
  // the session of the page is one side, and the track that is named the other
  ['second', ['was i more even here than in brno?'], /\(Most, 20 Sept 2026\).* \(Brno, /],
  ['second', ['war ich in Brünn gleichmäßiger als hier?'], /\(Brno, .* \(Most, 20\.09\.2026\)/],
  [
    'first',
    ['were my laps even', 'how do i improve that next session'],
    /^\*\*Even laps come from/,
  ],
  ['second', ['a cuántas décimas me quedé de mi récord en esta tanda'], /no te faltó nada/],
  ['second', ['bin ich schneller geworden oder nur müde'], /Most, 20\.09\.2026, 11:00/],
  ['second', ['topspeed und maximale schräglage bitte'], /Höchstgeschw.* Schräglage/],
  [
    'track',
    ['meine bestzeit?', 'und wieviel fehlt mir auf an zweizehner'],
    /unter 2:10, um 30,0 s/,
  ],
  // sessions that are named by their order belong to one day
  [
    'track',
    ['did i improve from the first session to the second today'],
    /1\.0 s quicker: best lap 1:40\.000/,
  ],
  // on the page of a ride, that one is compared, and only with what was ridden before it
  [
    'wet',
    ['how many second slower was i in the rain compared to dry at this track'],
    /13\.0 s slower/,
  ],
  ['dry', ['was this my quickest lap here up to then'], /^\*\*Yes, .*1:42\.000 .* up to then/],
  ['wet', ['cuanto mas lenta anduve con agua q en seco aca'], /^\*\*13,0 s más lento/],
  [
    'first',
    ['czy to było do tamtej pory moje najszybsze okrążenie tutaj?'],
    /^\*\*Tak, .*1:41,000/,
  ],
  ['second', ['was i consistent today', 'and which was the worst'], /11:00: .*1:49\.100/],
  // a praised lap is the best one, and its time no hour
  ['first', ['that was a killer lap i was on fire, what time was it'], /1:41\.000/],
  ['first', ['that was a killer lap, absolutely on fire, what was the time'], /1:41\.000/],
  ['first', ['das war eine hammerrunde, wie war die zeit'], /1:41,000/],
  // what is told before the question asks for no last lap
  ['track', ['die letzte runde war der killer, ich sterb 😂 was is hier mein rekord'], /1:40,000/],
  // "today" may be another day than that of the page
  [
    'dry',
    ['was i quicker here than in the qualy today'],
    /^\*\*No, 2\.0 s slower: best lap 1:42\.000/,
  ],
  ['event', ['am i quicker today than last time i was here', 'how much exactly'], /2\.0 s quicker/],
  ['track', ['compara las dos tandas de hoy'], /1,0 s más rápido: mejor vuelta 1:40,000/],
  ['first', ['a druga sesja lepsza byla?'], /^\*\*Tak, o 1,0 s szybciej/],
  ['second', ['wie schnell war ich in der zweiten session', 'und in der ersten'], /1:41,000/],
  ['second', ['wie warm wars', 'und mini bescht rundi döt'], /beste Runde 1:40,000/],
  ['second', ['third session today?'], /sessions that day: 2/],
  ['event', ['how am i doing today'], /2 sessions, 12 laps.*1:40\.000.*your best at this track/],
  ['event', ['wie läufts heute'], /2 Sessions, 12 Runden.*1:40,000/],
  // the hour is that of the lap, and not of the last session of its day
  [
    'track',
    ['my best lap here in july', 'what time of day was that'],
    /4 Jul 2026 at 10:00: 1:42\.000/,
  ],
  ['second', ['was i quicker this morning than my usual here'], /^\*\*Yes, 2\.0 s quicker.*4 Jul/],
  ['track', ['voy mas rapido de lo habitual aqui'], /^\*\*Sí, 2,0 s más rápido.*4 jul/],
  ['second', ['dzis rano szybciej niz na tym wyscigu w lipcu'], /lipiec 2026, wyścig: brak/],
  [
    'second',
    ['acabo d bajarme, cuanto he clavao esta mañana??', 'y en la carrera de julio?'],
    /julio de 2026, carrera: /,
  ],
  // all sessions of the day in their order, and the best laps of all mornings and afternoons
  ['second', ['bin i heut von turn zu turn schneller worn?'], /1,0 s schneller bis 11:00/],
  ['second', ['czy z sesji na sesję byłem dziś szybszy?'], /1,0 s szybciej do 11:00/],
  [
    'track',
    ['fastest arvo lap vs fastest morning lap here?'],
    /15\.0 s quicker in the morning, best lap 1:40\.000 \(20 Sept.* against 1:55\.000 \(4 Jul/,
  ],
  // "for months" names no month
  [
    'track',
    ['estoy mejorando o llevo meses estancada?', 'y en Brno?'],
    /^\*\*(?!.*septiembre).*Brno.* más rápido/,
  ],
  // "last time" is the day there before, with its best lap
  ['first', ['and compared with last time?'], /1\.0 s quicker.* against 1:42\.000 .*4 Jul 2026/],
  ['first', ['welche zeit bin ich letztes mal hier gefahren'], /04\.07\.2026.* 1:42,000/],
  ['track', ['how quick was I here last time in the wet?'], /wet, 4 Jul 2026: best lap 1:55\.000/],
  [
    'second',
    ['was i any quicker this mornin than last time i was here'],
    /against 1:42\.000 .*4 Jul 2026/,
  ],
  ['second', ['e ido mas rapido q la ultima vez q vine'], /1:42,000 .*4 jul 2026/],
  // the ride that is named, and not the one of the page
  [
    'second',
    ['was this mornings first run any better than my last time here in july'],
    /^\*\*Yes, 1\.0 s quicker: best lap 1:41\.000 .*9:00\) against 1:42\.000 \(4 Jul/,
  ],
  [
    'second',
    ['wos sogst zum heitigen ersten turn, besser ois des letzte moi in most?'],
    /^\*\*Ja, 1,0 s schneller: beste Runde 1:41,000 .*9:00\) gegen 1:42,000 /,
  ],
  [
    'second',
    ['was i more consistent in the first run than last time here'],
    /20 Sept 2026, 9:00\).*4 Jul 2026/,
  ],
  ['event', ['how did i do that day', 'was that better than the time before'], /1:42\.000 .*4 Jul/],
  ['dry', ['fue mejor que la última vez aquí?'], /ningún día anotado allí antes del 4 jul 2026/],
  ['dry', ['how many laps did i do that weekend'], /4 Jul 2026 – 5 Jul 2026: .* 12 laps/],
  // an earlier ride against those of today
  ['dry', ['compárame esta tanda con la de hoy porfa'], /2,0 s más lento: .*1:42,000.* 1:40,000/],
  ['dry', ['was I quicker than today?'], /^\*\*No, 2\.0 s slower: .*4 Jul 2026/],
  ['dry', ['war das damals mein Rekord?'], /1:42,000 war deine erste Zeit hier/],
  // the time of the month that is named, and not the other session of today
  [
    'second',
    ['did i beat my july time this morning'],
    /^\*\*Yes, 2\.0 s quicker.* 1:42\.000 \(4 Jul/,
  ],
  ['track', ['hab ich heute früh meine juli zeit geschlagen'], /^\*\*Ja, 2,0 s .*11:00.* 1:42,000/],
  // the next lap, and not the next session
  [
    'first',
    ['welche runde war meine schnellste und wieviel langsamer war die direkt danach'],
    /Runde 3 von 6: 1:41,000.* Runde 4, direkt danach, war 0,40 s langsamer/,
  ],
  [
    'first',
    ['which lap was my quickest', 'how much slower was the one after that'],
    /Lap 4, right after it, was 0\.40 s slower/,
  ],
  ['first', ['best lap', 'and the one after?'], /11:00: best lap 1:40\.000/],
  // "how much" gets no yes
  ['second', ['cuantas vueltas di', 'y cuanto le saque a mi record'], /^\*\*Por 1,0 s: 1:40,000/],
  // no record holds the sessions to come
  ['second', ['when do i go out again'], /no session times are recorded.*until 21 Sept 2026/],
  ['second', ['o której następna sesja'], /godziny sesji nie są zapisane/],
  ['second', ['wann is mein nächster turn'], /Keine Turnzeiten/],
  ['event', ['o ktorej jutro pierwszy wyjazd'], /godziny sesji na 21 wrz 2026 nie są zapisane/],
  ['event', ['when am i first oot the morn'], /no session times are recorded for 21 Sept 2026/],
  [
    'event',
    ['War ich an diesem Anlass schneller als beim Mal davor in Most?'],
    /^\*\*Ja, 2,0 s schneller: .* 1:42,000/,
  ],
  // the last qualifying is the one before this
  ['second', ['was that better than my last qualifying'], /your first recorded qualifying at this/],
  // one lap is told with its gap to the best
  ['second', ['i murdered that last lap omg, what was my best time'], /best lap 1:40\.000/],
  [
    'second',
    ['i absolutely murdered that last lap omg, what was the time'],
    /last lap was 1:49\.100/,
  ],
  [
    'second',
    ['welche runde war die schnellste', 'und was war mit der letzten los'],
    /1:49,100 .* 9,1 s/,
  ],
  ['second', ['que vuelta fue la mejor', 'y la mas lenta cuanto'], /1:49,100 .* 9,1 s/],
  ['second', ['i had a massive slide, which lap was that'], /don’t tell on which lap/],
  ['second', ['which lap was the flyer in this one and what was it'], /lap 3 of 6: 1:40\.000/],
  [
    'second',
    ['cuanto marqué aqui en la vuelta buena', 'y que vuelta era, la segunda o cual'],
    /la 3 de 6: 1:40,000/,
  ],
  [
    'second',
    ['how big is the gap between my slowest and quickest lap, leave out the in and out laps'],
    /0\.90 s quicker than lap 2/,
  ],
  // the first lap leaves the pit lane, the last one comes back
  [
    'second',
    ['¿cuál fue la vuelta más lenta de esta tanda, sin contar la de salida?'],
    /1:49,100 \(la 6\)/,
  ],
  ['second', ['my slowest lap, leaving out the in and out laps?'], /1:40\.900 \(lap 2\)/],
  ['second', ['kere kōłko mi tu nojlepij wyszło i wiela'], /nr 3 z 6: 1:40,000/],
  // "that day" and "then" are those of the page
  ['event', ['ese dia baje de mi tiempo de julio o q'], /^\*\*Sí, 2,0 s más rápido/],
  ['event', ['did I beat my July time that day?'], /^\*\*Yes, 2\.0 s quicker/],
  ['event', ['wiela razy żech tam wtedy wyjyżdżoł na tor'], /^\*\*Na tym wydarzeniu .* 2 sesje/],
  // what happened in a game names no day at the track
  [
    'track',
    ['Gestern bin i hier in d’Mauer kracht, am Computer vom Enkel. Was is mei echte Bestzeit?'],
    /1:40,000/,
  ],
  // the course of a day is never told by another one
  ['dry', ['bin ich da übern tag schneller gewordn oder bloß müder'], /Runde 3 von 6 \(1:42,000/],
  ['event', ['did i get any faster from first session to last'], /1\.0 s quicker until 11:00/],
  [
    'event',
    ['Bin ich da übern Tag flotter geworden oder hab ich nachmittags geschwächelt?'],
    /1,0 s schneller bis 11:00/,
  ],
  [
    'event',
    ['cuánto le bajé desde la primera salida hasta la última ese día'],
    /1,0 s más rápido hasta las 11:00/,
  ],
  [
    'event',
    ['czy w ciągu dnia przyspieszyłem, czy po południu osłabłem?'],
    /o 1,0 s szybciej do 11:00/,
  ],
  // weather and pressures are no lap times
  ['event', ['wird das Wetter im Laufe des Tages besser?'], /^\*\*Most, .*kein Wetter/],
  ['second', ['¿a cuánto llevaba la presión en mi mejor vuelta?'], /presi/],
  ['second', ['on which lap had I only just missed my best time?'], /quickest lap was lap 3 of 6/],
  ['event', ['de todas las salidas de ese día en cuál volé más'], /tanda de las 11:00: 1:40,000/],
  [
    'second',
    ['wie viel lag zwischen meiner schnellsten und meiner langsamsten runde'],
    /1:40,000\) war 9,1 s schneller als .* \(1:49,100/,
  ],
  [
    'second',
    ['welche runde war die schnellste und welche die langsamste', 'wie groß ist der abstand?'],
    /1:40,000\) war 9,1 s schneller als .* \(1:49,100/,
  ],
  ['second', ['cuantas vueltas baje d mi promedio'], /4 de 6 vueltas .* media de todas, 1:42,850/],
  ['second', ['wie warm war die strecke'], /Keine Asphalttemperatur/],
  [
    'event',
    ['which session was the best', 'why was it better'],
    /^\*\*1\.0 s quicker.*: 9 °C then/,
  ],
  ['track', ['why was i slower today than in july'], /^\*\*You were not slower\. 2\.0 s quicker/],
  ['dry', ['how warm was it', 'colder than in brno in june?'], /^\*\*Yes, Most.*\(Brno\)/],
  ['second', ['laps over 1:45'], /2 laps of 1:45 or slower/],
  ['second', ['mejor vuelta', 'eso fue en seco no?'], /seco, aire 31/],
  ['second', ['how long was i out for'], /about 10 min on track/],
  ['second', ['cuánto duró esta tanda'], /unos 10 min en pista/],
  ['second', ['ile trwała ta sesja'], /około 10 min na torze/],
  ['second', ['was it practice or quali'], /: qualifying\./],
  ['track', ['hottest day here'], /hottest: Most.*31/],
  ['second', ['welche runde war die schlechteste'], /langsamste Runde war 1:49,100 \(Runde 6\)/],
  ['second', ['how many of the laps were clean'], /6 laps, 4 of them clean/],
  ['wet', ['was it raining or just still wet from the morning'], /wet, air 18/],
  // what was measured on another ride is told as such
  ['first', ['luftdruck heut früh vorne?'], /9:00: Kein Reifendruck.*andere Fahrt.*11:00/],
  // what is compared with what
  ['second', ['fui más rápido en esta tanda que en la anterior'], /^\*\*Sí, 1,0 s más rápido/],
  [
    'second',
    ['was the first session quicker than this one'],
    /^\*\*No, 1\.0 s slower: best lap 1:41\.000/,
  ],
  ['first', ['hab ich mich im quali verbessert'], /^\*\*Ja, 1,0 s schneller: beste Runde 1:40,000/],
  [
    'first',
    ['was I quicker than in the next session'],
    /^\*\*No, 1\.0 s slower: best lap 1:41\.000/,
  ],
  [
    'first',
    ['¿fui más rápido en la clasificación que en esta tanda?'],
    /^\*\*Sí, 1,0 s más rápido/,
  ],
  ['track', ['was I quicker in practice or in qualifying today'], /quicker on 20 Sept 2026, 11:00/],
  // a greeting names no part of the day
  ['event', ['morning all, how many laps did i do'], /\(Most, 20 Sept 2026\): .*12 laps/],
  ['first', ['how many laps did i do this morning'], /morning: 1 day/],
  ['first', ['how many laps was that this morning'], /9:00: 6 laps/],
  ['first', ['wie vill rundi hani hüt morge gmacht'], /Vormittag: 1 Tag gefahren.*12 Runden/],
  ['first', ['what was my best lap this morning'], /11:00: best lap 1:40\.000/],
  ['second', ['jaka była moja średnia dziś rano'], /przed południem: średnio .*wszystkich 12/],
  // laps are numbered within one ride
  ['first', ['which lap was my best this morning'], /lap 3 of 6: 1:41\.000 .*9:00\)/],
  [
    'first',
    ['waren meine runden gleichmässig', 'welche runde ist rausgefallen'],
    /Runde 1 .*Runde 6 /,
  ],
  ['first', ['did i get slower at the end', 'from which lap'], /from lap 4 on/],
  ['event', ['how many laps today', 'and in the first session?'], /9:00: 6 laps/],
  ['event', ['która sesja poszła mi dziś najgorzej'], /9:00, 1:41,000/],
  ['event', ['qué tiempo hizo hoy', 'en cuál hizo más calor'], /11:00, 31 °C/],
  [
    'track',
    ['what lap time should i aim for', 'how do i know i’m getting there'],
    /average of the clean/,
  ],
  // "this morning" may be the time of the session itself
  [
    'first',
    ['how steady were my laps this morning', 'and which lap was the slowest?'],
    /9:00: your slowest lap/,
  ],
  // what was best was ridden on one motorcycle
  ['track', ['jaka moja życiówka tutaj', 'a na którym moto'], /^\*\*Most, 20 wrz 2026, 11:00: /],
  // "today" is the whole day, and the other side keeps its part of the day
  // the time that is named alone is the one asked about
  ['second', ['was i quicker in july'], /^\*\*No, 2\.0 s slower: best lap 1:42\.000/],
  ['first', ['am i quicker today than in july'], /best lap 1:40\.000 .* 1:42\.000/],
  ['second', ['um wie viel besser als am nachmittag im juli'], /1:40,000 .* 1:55,000 .*15:00/],
  ['first', ['how many sessions today', 'and which one was my quickest'], /at 11:00: 1:40\.000/],
  // several laps, and the best of several days
  [
    'second',
    ['average of my 3 quickest laps', 'and the session before?'],
    /9:00: 1:41\.367 on average over your 3 quickest/,
  ],
  [
    'second',
    ['Abstand zwischen meiner besten Runde und dem Schnitt'],
    /^\*\*\d,\d\d s zwischen deiner besten Runde \(1:40,000\)/,
  ],
  // a medium compound is no average
  [
    'track',
    ['różnica między moim najlepszym czasem na miękkiej a średniej oponie?'],
    /najlepsze okrążenie to 1:40,000/,
  ],
  // a place at the start is no finish
  ['second', ['en que puesto llegue', 'y de que lugar habia largado'], /parrilla no está anotado/],
  ['second', ['gap between my best and my second best lap'], /1:40\.400 .* 0\.40 s slower/],
  ['second', ['best lap', 'and how much quicker than the second'], /1:40\.400 .* 0\.40 s slower/],
  ['track', ['mejor vuelta de cada dia'], /20 sept 2026 1:40,000 y 4 jul 2026 1:42,000/],
  // the headline names the session, also where the conversation has come to another one
  [
    'second',
    ['best lap', 'and the session before?', 'how many laps?', 'and the average?'],
    /^\*\*Most, 20 Sept 2026, 9:00: 1:41\.500 on average, over 4 clean laps of 6/,
  ],
  ['second', ['best lap', 'and the session before?', 'and this one?'], /11:00: best lap 1:40\.000/],
  ['first', ['beste Runde', 'und im Quali?', 'wie warm war es'], /11:00: trocken, Luft 31 °C/],
  [
    'track',
    ['how long is a lap here', 'and Brno?', 'what is my best time'],
    /^\*\*Brno: .*2:07\.481/,
  ],
  ['first', ['jaki miałem czas', 'a w kwalifikacjach?'], /kwalifikacje, 11:00: .* 1:40,000/],
  ['track', ['last session: how many laps and what average'], /20 Sept 2026, 11:00: .* 6 laps/],
  ['track', ['how warm was it when i did my best lap'], /20 Sept 2026, 11:00: dry, air 31 °C/],
  // getting quicker today is about the course of the day, not about the day before
  [
    'event',
    ['am i getting quicker today or slower'],
    /20 Sept 2026: 1\.0 s quicker until 11:00, from 1:41\.000 to 1:40\.000/,
  ],
  [
    'first',
    ['fui más rápida en esta o en la siguiente?'],
    /^\*\*1,0 s más rápido el 20 sept 2026, 11:00/,
  ],
  [
    'event',
    ['how have my times been going today compared with this morning’s first session'],
    /20 Sept 2026: 1\.0 s quicker until 11:00, from 1:41\.000 to 1:40\.000/,
  ],
  // today and this morning are one day
  ['track', ['bin ich heute schneller als heute morgen'], /^\*\*Ja, 1,0 s schneller: .* 1:40,000/],
  // what a story tells of the evening is no part of the day that is asked about
  [
    'event',
    ['Abends nach dem letzten Turn gab es Bratwurst. Wie viele Turns bin ich an dem Tag gefahren?'],
    /2 Sessions, 12 Runden/,
  ],
  // a day with a dry and a wet session has two weathers
  ['wet', ['how many laps in the dry that day'], /4 Jul 2026, dry: 6 laps/],
  ['wet', ['bestzeit im trockenen'], /trocken, 10:00: beste Runde 1:42,000/],
  ['dry', ['czy po południu padało'], /15:00: mokro/],
  ['wet', ['y a la mañana habia ido mas rapido?'], /^\*\*Sí, 13,0 s más rápido: .* 1:42,000/],
  [
    'dry',
    ['was i quicker after lunch than in the morning'],
    /^\*\*No, 13\.0 s slower: .* 1:42\.000/,
  ],
  // what is asked about a wet session is told of that one, and its weather comes first
  ['wet', ['which setup did i have for my best lap'], /^\*\*Most, 4 Jul 2026, 15:00: Brno hot/],
  ['wet', ['why was i so slow there'], /^\*\*It was wet, .* 1:55\.000/],
  ['dry', ['how many wet sessions did i do'], /^\*\*wet: 1 day of riding, 1 session/],
  ['event', ['wie kalt wars heut früh auf der strecke'], /20\.09\.2026: trocken, Luft 9 °C/],
  ['dry', ['was it dry all day'], /dry, air 18 °C \(10:00\); wet, air 18 °C \(15:00\)/],
  [
    'first',
    ['hat es am nachmittag geregnet'],
    /\(9:00 und 11:00\)\. Nachmittag: Keine Fahrt ist eingetragen/,
  ],
  ['dry', ['how was the weather that day'], /dry, air 18 °C \(10:00\); wet, air 18 °C \(15:00\)/],
  // what the question names is what the answer compares with
  [
    'second',
    ['how far off my pb was i in quali this morning'],
    /nothing was missing, 1:40\.000 is your best/,
  ],
  [
    'second',
    ['szybciej niż w lipcu?', 'a ile mi zabrakło do życiówki'],
    /nic nie zabrakło, 1:40,000/,
  ],
  ['wet', ['cuanto mas lento iba que en seco'], /1:42,000 \(en seco el mismo día, 10:00\)/],
  ['first', ['was i quicker than in the first session today'], /1\.0 s quicker on .* 11:00/],
  ['first', ['what was my average', 'compared with the july race?'], /July 2026/],
  ['track', ['bin i heuer schneller wordn wia letztes jahr'], /keine Aufzeichnungen aus 2025/],
  ['track', ['average lap in july'], /July 2026, dry: 1:42\.500 on average/],
  // one session, and neither its whole day nor another lap
  ['first', ['cuánto duró la tanda'], /9:00: unos 10 min en pista/],
  ['dry', ['średnia z tej sesji', 'a z następnej tego dnia'], /4 lip 2026, 15:00: średnio 1:55/],
  ['wet', ['how did the next one go'], /15:00: no later session of that day/],
  ['dry', ['how many laps did i do', 'and how many below 1:42'], /10:00: 0 laps under 1:42.* of 6/],
  [
    'second',
    ['war die letzte runde langsamer als die erste fliegende'],
    /Runde 2 .* 8,2 s schneller/,
  ],
  ['second', ['qué vuelta fue la buena, la segunda?'], /la 3 de 6: 1:40,000/],
  ['first', ['media de esta tanda', 'y sin contar la de salida'], /sin la vuelta 1, en 5 vueltas/],
  [
    'first',
    ['best and worst lap, how far apart were they'],
    /lap 3 \(1:41\.000\) was 9\.1 s quicker than lap 6/,
  ],
  ['first', ['cuál fue mi vuelta más lenta', 'por qué será'], /la vuelta 6 .* fue la última/],
  // on the page of an earlier ride, today is the day that it is now
  [
    'dry',
    ['was war mein schnitt', 'und heute im quali'],
    /20\.09\.2026, Qualifying: im Schnitt 1:40/,
  ],
  ['dry', ['am i quicker today than then'], /^\*\*Yes, 2\.0 s quicker: best lap 1:40\.000/],
  // the day that was quicker is named where the question is about the other one
  ['track', ['en julio fui mas rapido que hoy'], /^\*\*No, el 20 sept 2026 fuiste 2,0 s más/],
  ['dry', ['vergleich mit heute, schneller oder lahmer geworden'], /^\*\*Am 20\.09\.2026.* 2,0 s/],
  ['event', ['was i quicker in july or today'], /^\*\*You were 2\.0 s quicker on 20 Sept 2026/],
  // both sides of a comparison stand in its answer
  [
    'first',
    ['lap 3 vs lap 5, which was quicker'],
    /^\*\*Most.* lap 3 .* 0\.70 s quicker than lap 5/,
  ],
  ['event', ['how does today compare to my last visit here'], /2\.0 s quicker than on your last/],
  [
    'track',
    ['did i ride more in july or in september'],
    /^\*\*Both the same\. Most, July 2026: 12/,
  ],
  ['second', ['what did i change on the bike', 'did it help'], /1\.0 s quicker: .* No change is/],
  ['second', ['did i fade at the end', 'tyres or me?'], /can’t tell that for sure/],
  // the first lap is slow for everybody, and in each session
  ['second', ['why is my first lap always so slow, just me?'], /lap 1 .* out of the pit lane/],
  ['second', ['was lap 6 that bad in the other session too'], /^\*\*Yes, lap 6 .*9:00 1:50\.100/],
  ['second', ['welche runden ziehen mir den schnitt runter'], /Runde 1 .* Runde 6/],
  ['second', ['now average and spread without lap 6'], /without lap 6, over 5 laps within 6\.0 s/],
  ['second', ['jakie mam odchylenie standardowe'], /odchylenie standardowe to 0,3\d s/],
  ['second', ['how even was i', 'against the first one?'], /^\*\*1\.0 s quicker on average/],
  ['second', ['which lap was my best', 'and in the first session?'], /lap 3 of 6: 1:41\.000/],
  ['first', ['was that the warmest session of the day'], /^\*\*No, here it was 9 °C.*11:00, 31 °C/],
  ['event', ['welcher turn war besser, der erste oder das quali?'], /11:00, Qualifying 1,0 s/],
  ['event', ['pokaż czasy z porannej sesji po kolei'], /9:00: 6 okrążeń, najlepsze 1:41,000/],
  ['second', ['a ile procent szybciej niż w pierwszej sesji?'], /1,0 s szybciej.* To 1,0 %/],
  // what was changed after a ride, and not before it
  ['wet', ['what did i change after this session'], /between 4 Jul 2026, 15:00 and /],
])('%s, %j is answered with %s', async (about, messages, answer) =>
  expect(await headOf(about, messages)).toMatch(answer),
)

test.each([
  ['08:00 1:41, 10:00 1:40, 12:00 1:40', /1\.0 s quicker until 14:00, .* to 1:40\.000\.\*\*/],
  ['08:00 1:40, 10:00 1:41, 12:00 1:40', /as quick at 14:00 as at the beginning, 1:40\.000/],
  ['08:00 1:40, 10:00 1:40, 12:00 1:41', /1\.0 s slower since 12:00/],
  ['08:00 1:40', /only one session can be compared/],
  ['00:00 1:41, 00:00 1:40', /without a time of day.* 1:40\.000/],
])('the course of a day with %s', async (sessions, course) => {
  const track = { name: 'Rijeka', location: 'Rijeka', country: 'Croatia', length: 4168 }
  const trackId = (await rider.post('/tracks', track)).body.data.id
  for (const session of sessions.split(', ')) {
    const [hour, minute] = session.split(' ')
    const bestLapTime = minute === '1:40' ? 100_000 : 101_000
    const date = `2026-05-30T${hour}:00.000Z`
    const { body } = await rider.post('/sessions', { trackId, type: 'practice', date, bestLapTime })
    asked.first = body.data.id
  }
  expect(await headOf('first', ['did i get quicker over the day'])).toMatch(course)
})

test('a slow last lap is named where it does not count for the pace', async () => {
  const importedLapTimes = [0, 300, 100, 200, 0, 300, 100, 200, 9400].map((over, at) => ({
    lapNumber: at + 1,
    time: 103_000 + over,
  }))
  const session = { trackId: asked.track, type: 'race', date: '2026-08-08T08:00:00Z' }
  const { body } = await rider.post('/sessions', { ...session, importedLapTimes })
  asked.first = body.data.id
  const head = await headOf('first', ['did i get slower towards the end'])
  expect(head).toMatch(/^\*\*Apart from the last lap, 1:52\.400, you did not get slower/)
})
