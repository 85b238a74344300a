import { beforeAll, expect, test } from 'vitest'
import type { AiCoachCategory } from '@/contract/aiCoach'
import type { Language } from '@/contract/languages'
import { askCoach, seasonToAsk } from '@/test/season'

const { rider, season, wait, newDay } = await seasonToAsk()
const pages: Record<string, string | null> = { ...season, progress: null, training: null }

/** Adds a setup for the rain, a motorcycle that was never ridden, a worn out tire and a track with the greater gain. */
beforeAll(async () => {
  const add = async (path: string, body: object): Promise<string> =>
    (await rider.post(path, body)).body.data.id
  const { body: copy } = await rider.post(`/setups/${season.setup}/duplicate`)
  await rider.put(`/setups/${copy.id}`, { name: 'Brno rain', rearRebound: 3 })
  pages['wet setup'] = copy.id
  await add('/motorcycles', { bikeMake: 'Honda', bikeModel: 'CBR1000RR-R', nickname: 'Fireblade' })
  const old = { make: 'Kaizan', model: 'Street', orientation: 'Rear', status: 'Retired', laps: 190 }
  pages['retired tire'] = await add('/tires', old)
  const forRain = { make: 'Velstra', model: 'Monsoon', type: 'Wet', orientation: 'Rear' }
  pages['rain tire'] = await add('/tires', forRain)
  const place = { name: 'Jerez', location: 'Jerez', country: 'Spain', length: 4423 }
  const trackId = await add('/tracks', place)
  for (const [date, bestLapTime] of [
    ['2026-03-07', 125_000],
    ['2026-03-28', 112_000],
  ])
    await add('/sessions', {
      trackId,
      type: 'practice',
      date: `${date}T08:00:00Z`,
      bestLapTime,
      numberOfLaps: 4,
    })
})

test.each<[string, Language, string[], RegExp]>([
  // what was gained on the other motorcycle is nothing of this one
  [
    'track',
    'de',
    ['wie viel schneller bin ich hier geworden', 'und auf der fireblade'],
    /^\*\*Fireblade, Brno: Keine Session ist eingetragen/,
  ],
  // what the rider wanted to improve is no advice of the coach
  [
    'training',
    'es',
    ['que era lo que queria mejorar en pista este invierno, lo apunte en algun sitio'],
    /no hay anotado ningún objetivo tuyo/,
  ],
  // the quickest lap of all was dry, and says nothing of the rain
  [
    'wet setup',
    'en',
    ['what do I change when it rains?'],
    /stiff” → “Brno rain”: .*Rear rebound: \d+ → 3/,
  ],
  ['setup', 'de', ['was ändere ich am Fahrwerk wenn es regnet'], /→ „Brno rain“: Zugstufe hinten/],
  // however the rain is called, no setup for the dry is recommended for it
  ['setup', 'en', ['downpour after lunch they say, what clicks do I change?'], /→ “Brno rain”: /],
  ['setup', 'de', ['was müsst ich umdrehen wenns zum schütten anfangt'], /→ „Brno rain“: /],
  ['setup', 'pl', ['co przestawić jak lunie'], /→ „Brno rain”: /],
  ['setup', 'es', ['esta diluviando, que le toco'], /→ «Brno rain»: /],
  // who goes from one setup to the other hears what to change in that direction
  [
    'wet setup',
    'es',
    ['que le muevo a la moto si paso del setting de calor a este'],
    /^\*\*«Brno hot» → «Brno rain»: /,
  ],
  ['setup', 'pl', ['co przestawic jak przechodze z tego na deszczowy'], /„Brno hot” → „Brno rain”/],
  [
    'wet setup',
    'en',
    ['clouds rolling in, what do I change from dry to wet?'],
    /^\*\*“Brno [^”]+” → “Brno rain”: .*Rear rebound: \d+ → 3/,
  ],
  ['setup', 'de', ['was muss ich von nass auf trocken umstellen'], /^\*\*„Brno rain“ → „Brno hot“/],
  [
    'wet setup',
    'pl',
    ['co przekrecic zeby z goracego zrobic deszczowe'],
    /^\*\*„Brno hot” → „Brno rain”: Powrót tył: \d+ → 3/,
  ],
  ['wet setup', 'en', ['what do I change from this to the dry one'], /^\*\*“Brno rain” → “Brno /],
  ['wet setup', 'de', ['was muss ich von nass auf trocken umstellen'], /^\*\*„Brno rain“ → „Brno /],
  // what was changed in one setup isn't how it differs from another; entering it is no change
  [
    'wet setup',
    'de',
    ['hab ich an dem setup seit juli was geändert und wenn ja was'],
    /^\*\*Einzelne Änderungen sind nicht aufgezeichnet(?!.*→).*„Brno rain“/,
  ],
  // what follows the cure of a problem stays with it
  [
    'setup',
    'en',
    [
      'it runs wide out of the corners, what first?',
      'and if that doesn’t help?',
      'what am I on now',
    ],
    /^\*\*“Brno hot”: Rear compression: 14\.\*\*$/,
  ],
  [
    'setup',
    'es',
    ['me abro a la salida, ¿qué toco?', 'y si no mejora?'],
    /^\*\*Deshaz el primer cambio/,
  ],
  // the other end of all that was asked
  [
    'setup',
    'pl',
    ['ile klikow odbicia mam z tylu', 'a dobicie', 'i przod to samo'],
    /: Tłumienie przód: 12, Powrót przód: 10\.\*\*$/,
  ],
  // the difference in one setting is its value in both setups
  [
    'setup',
    'en',
    ["what's the difference to the wet setup in rear rebound?"],
    /^\*\*Rear rebound: [^,]+ \d+, Brno rain 3\.\*\*$/,
  ],
  [
    'setup',
    'de',
    ['Was ist der Unterschied zum Regensetup bei der Druckstufe vorne?'],
    /Druckstufe vorne: [^,]+ (\d+), Brno rain \1, kein Unterschied/,
  ],
  [
    'tire',
    'en',
    ['which rear tyre has lasted the longest'],
    /\(.*190 laps, now retired\. Of those in/,
  ],
  ['tire', 'pl', ['która z moich tylnych opon wytrzymała najdłużej'], /190 okrążeń/],
  ['retired tire', 'en', ['do I go up or down with the pressure?'], /do not ride it\. .*bar hot/],
  [
    'setup',
    'en',
    ['what pressures do I run?', 'and if it is only ten degrees?'],
    /nearest to 10° was at/,
  ],
  // what cools a dry tire doesn't help one for the rain
  [
    'rain tire',
    'en',
    ['after five, six laps it always gets greasy at the rear, what can I do'],
    /is a rain tire: .* too hot/,
  ],
  ['rain tire', 'es', ['a las cinco vueltas la trasera resbala, ¿qué hago?'], /pista se seca/],
  ['session', 'en', ['how many laps did I do here?'], /^\*\*Brno, 22 Aug 2026.*: 11 laps/],
  ['session', 'en', ['how many laps have I done here altogether?'], /^\*\*Brno: \d days/],
  [
    'progress',
    'en',
    ['have I become quicker this year?', 'which track most?'],
    /most at Jerez: 13/,
  ],
  ['progress', 'es', ['¿soy más rápido este año?', '¿y en qué circuito más?'], /Jerez, 13/],
  [
    'progress',
    'en',
    ['how much have I taken off this year?'],
    /Jerez 13.* and Brno 3\.\d s quicker/,
  ],
  ['motorcycle', 'en', ['how many laps has the r6 done', 'and the blade?'], /^\*\*Fireblade/],
  ['event', 'pl', ['ile jeszcze do tego brna?'], /do startu 6 dni/],
  // what hurts from riding is trained, what may be injured is spared
  [
    'training',
    'en',
    ['what can I do so that my forearms hurt less'],
    /^\*\*Hold on with your knees/,
  ],
  ['training', 'de', ['was hilft gegen nackenschmerzen'], /kräftigt: Nacken halten/],
  [
    'training',
    'en',
    ['sprained wrist, what helps against the pain?'],
    /(do not (load|train) what|Don't ride on painkillers|^\*\*Stop for now and have it looked at)/,
  ],
  [
    'training',
    'es',
    ['me rompí la clavícula hace dos años, ya curada, ¿qué entreno?'],
    /Flexiones/,
  ],
  // what is trained at home serves the skill that was asked about
  [
    'training',
    'de',
    ['wie lern ich in kurven weiter nach vorn zu schauen', 'und eine übung dafür daheim?'],
    /^\*\*Abseits des Motorrads hilft dir: Brustwirbelsäule drehen und Runden im Kopf\.\*\*/,
  ],
  ['track', 'es', ['cómo memorizo este circuito en el sofá'], /^\*\*Recórrelo en la cabeza/],
  ['training', 'en', ['i always watch the guy ahead of me'], /^\*\*Look past the rider ahead/],
  [
    'training',
    'pl',
    ['jak później hamować', 'ile okrążeń na to poświęcić'],
    /^\*\*Poświęć na to całą sesję/,
  ],
  [
    'training',
    'en',
    ['what do i train next', 'how long will it all take'],
    /^\*\*[^:]+: \d+ min in all/,
  ],
  [
    'motorcycle',
    'en',
    ['how do i know when the chain is worn'],
    /^\*\*Check the slack .*half a tooth/,
  ],
  // exercises are for what is asked about, and muscles that are only tired are no injury
  [
    'training',
    'en',
    ['what should I do this week so my forearms don’t pump up?'],
    /^\*\*Against arm pump: Grip: wring a towel\./,
  ],
  [
    'training',
    'pl',
    ['jakie ćwiczenia na brzuch polecasz?', 'starczy dwa razy w tygodniu?'],
    /dwa, trzy razy .*\(Martwy robak i Deska\)/,
  ],
  ['training', 'en', ['no running for me. what do I do for my legs'], /^\*\*For this \(legs\)/],
  ['training', 'es', ['no puedo correr, ¿qué cardio meto?'], /^\*\*Resistencia sin correr: /],
  ['training', 'de', ['muskelkater nach den kniebeugen, normal?'], /^\*\*Ja, das ist normal/],
  ['training', 'de', ['klimmzüge oder liegestütze für die schultern?'], /^\*\*Liegestütze\. /],
  ['training', 'pl', ['dwa treningi w tygodniu wystarczą?'], /^\*\*Dwa treningi w tygodniu/],
  ['training', 'es', ['la semana pasada acabé muerta. ¿qué me toca el jueves?'], /^\*\*Jueves: /],
  ['training', 'pl', ['jaki mam dziś trening?', 'ile to minut łącznie?'], /razem \d+ min/],
  ['training', 'es', ['no pego ojo antes de rodar, ¿qué hago?'], /^\*\*No luches por dormir/],
  ['progress', 'pl', ['jaki mam pułap tlenowy?'], /^\*\*Twoje VO2max nie jest zapisane/],
  [
    'training',
    'de',
    ['muskelkater in den beinen vom beintag, welche dehnübungen?'],
    /Dafür \(Beine\): .*Beine und Waden/,
  ],
  [
    'training',
    'es',
    ['a las tres vueltas me duelen los antebrazos, ¿qué hago mal?'],
    /te sujetes con los brazos/,
  ],
  [
    'training',
    'en',
    ['done riding for today and my legs are dead, any stretches?'],
    /^\*\*Sore muscles .*\(legs\)/,
  ],
  [
    'training',
    'en',
    ['legs sore after leg day and my knee hurts, which stretches?'],
    /do not load what hurts/,
  ],
  // two gearings by their figures, and what the other one does
  [
    'setup',
    'en',
    ['15/46 final ratio? what about 15/45, taller or shorter', 'so top end up or down'],
    /^\*\*On the straight you lose nothing/,
  ],
  [
    'setup',
    'de',
    ['ist ein zahn weniger vorne das gleiche wie fünf mehr hinten?'],
    /(Nein:|wirkt etwa wie) .*drei/,
  ],
  // the limiter tells which way, and is no defect
  [
    'setup',
    'es',
    ['me quedo sin motor en la recta, toco el corte. dientes atras, saco o pongo'],
    /^\*\*Para más velocidad punta/,
  ],
  [
    'track',
    'en',
    ['i hit the limiter well before braking, gear it longer or leave it?'],
    /^\*\*Gear it longer[^*]*from 46 to 45/,
  ],
  // what other sprockets do, and not which ones are fitted
  [
    'setup',
    'en',
    ['is one tooth more at the rear worth it?'],
    /^\*\*Rear sprocket 46 → 47: more drive/,
  ],
  [
    'track',
    'de',
    ['ritzel einen zahn kleiner, was bringt das', 'und auf der geraden?'],
    /^\*\*Auf der Geraden: rund 6,7 % der Spitze/,
  ],
  [
    'setup',
    'pl',
    ['jakie mam zębatki', 'chcę mocniej wychodzić z zakrętów, co zmienić?'],
    /jeden lub dwa zęby więcej z tyłu/,
  ],
  ['setup', 'en', ['does the rain one have more teeth at the rear?'], /^\*\*(?!.*more drive)/],
  // the preload by its everyday name
  ['setup', 'pl', ['ile mam napięcia z przodu?'], /Napięcie wstępne \(przód\)/],
  // the cause of a problem, and not the look of a tire
  [
    'setup',
    'de',
    ['hinterrad stempelt beim runterschalten', 'liegt das an mir oder am fahrwerk'],
    /^\*\*Meist an Kupplung und Zeitpunkt/,
  ],
  ['setup', 'de', ['beim umlegen ist die karre mega träge'], /lenkt es schwer/],
  [
    'tire',
    'es',
    ['se desgarra por un lado, ¿presión o rebote?'],
    /^\*\*Primero la presión y la temperatura/,
  ],
  [
    'tire',
    'de',
    ['der reifen reisst rechts so auf, liegt das am druck oder am fahrwerk'],
    /^\*\*Zuerst Druck und Temperatur.*0,10 bar weniger.*0,10 bar mehr.*Zugstufe um einen Klick/,
  ],
  // the adjuster, and not how two setups differ
  [
    'setup',
    'pl',
    ['ile kliknięć dobicia mam z przodu', 'a jak chcę bardziej miękko, to w którą stronę kręcić?'],
    /^\*\*Odkręcaj, czyli zwykle w lewo/,
  ],
  // the second problem is at the end of the first one
  [
    'setup',
    'es',
    ['se hunde mucho de delante al frenar, qué toco', 'y si luego rebota en las curvas?'],
    /^\*\*Cierra un clic el rebote delantero/,
  ],
  [
    'tire',
    'en',
    ['left edge is tearing, what do i change'],
    /^\*\*Deep tears.* 0\.10 bar less.* 0\.10 bar more\.\*\*(?!.*quickest)/s,
  ],
  // "żeby" is no sprocket
  [
    'setup',
    'pl',
    ['mam mocniejsze odbicie z tyłu, żeby nie bujał, dobrze?'],
    /^(?=.*Powrót tył)(?!.*Zębatka)/s,
  ],
  // which of the two pressures counts
  [
    'tire',
    'de',
    ['wie viel druck soll rein, wenn die reifenwärmer drauf waren'],
    /^\*\*\d,\d\d bar oder knapp darunter: Stell ihn am warmen Reifen ein/,
  ],
  [
    'tire',
    'en',
    ['no warmers today, what pressure do i start with'],
    /^\*\*\d\.\d\d bar, set cold/,
  ],
  // what suited a warm day is too little in the cold
  [
    'tire',
    'pl',
    ['jakie ciśnienie dać, jak jest tak zimno'],
    /^\*\*Ciśnienie na gorąco zostaje to samo.* zacznij trochę wyżej/,
  ],
  // seconds are no price
  ['track', 'en', ['colder than in June, how many seconds does that cost?'], /^\*\*(?!.*EUR)/],
  [
    'track',
    'en',
    ['colder than in June', 'should I run different pressures for it?'],
    /^\*\*The hot pressure stays the same/,
  ],
  ['tire', 'de', ['lohnen sich reifenwärmer bei 5 grad?'], /^\*\*Ja, Reifenwärmer lohnen sich/],
  ['session', 'en', ['was the rear pressure too high?'], /hot: rear .*, usually /],
  // a change of the pressure is no pressure
  [
    'tire',
    'es',
    ['si bajo 0,1 bar atrás, qué cambia en el agarre?', 'y si subo?'],
    /^\*\*0,10 bar más: algo menos de agarre/,
  ],
  [
    'session',
    'de',
    ['um wie viel steigt der Luftdruck pro 10 Grad, so als Faustregel'],
    /^\*\*Als Faustregel 0,10 bar je 10 °C/,
  ],
  ['tire', 'en', ['lost 0.3 bar overnight, what now'], /Otherwise the tire leaks/],
  ['tire', 'en', ['whats 2.1 bar in psi'], /^\*\*2\.10 bar = 30\.5 psi/],
  // the same setting on the other sheet
  [
    'setup',
    'en',
    ['what rebound am i running on the rear here', 'whats it on the wet one'],
    /^\*\*“Brno rain”: Rear rebound: 3\./,
  ],
  // the damping is both of its directions
  [
    'setup',
    'pl',
    ['o ile kliknięć różni się tłumienie tu od deszczowego'],
    /Powrót tył: Brno rain 3, Brno hot \d+/,
  ],
  // rain needs other tires as well
  [
    'wet setup',
    'en',
    ['rain on friday, what do i change from the dry setup', 'anything on the tyres too?'],
    /^\*\*Yes, fit your rain tires: Velstra Monsoon/,
  ],
  // more of a remedy: how far at a time, whether something else helps, and back again
  [
    'setup',
    'pl',
    ['przód mi nurkuje przy hamowaniu, co kręcić', 'o ile klików na raz?'],
    /^\*\*Jeden klik/,
  ],
  [
    'session',
    'en',
    ['why do i always run wide on the exit', 'would softer front help or make it worse'],
    /^\*\*It will hardly cure this/,
  ],
  [
    'setup',
    'es',
    ['la moto se me mueve mucho atrás al frenar fuerte, qué toco', 'y si va peor, cómo vuelvo?'],
    /^\*\*Vuelve a lo que guarda «Brno hot»: Compresión delantera \d+/,
  ],
  [
    'motorcycle',
    'pl',
    ['jakie mam przełożenie', 'na brno lepiej ząb więcej czy mniej z tyłu?'],
    /^\*\*To zależy od odcinki/,
  ],
  [
    'setup',
    'de',
    ['wie viel Sag hinten ist da eingetragen und was wär normal?', 'und wenns 5 mm mehr wär?'],
    /^\*\*Mehr Negativfederweg heißt/,
  ],
  // an ugly sticker is no damage
  [
    'tire',
    'es',
    ['qué color más feo tiene la pegatina de la goma, hace daño a los ojos'],
    /^\*\*Entendido/,
  ],
])('%s, %s, %j: %s', async (page, locale, messages, told) => {
  newDay()
  let answer = ''
  for (const customQuestion of messages) {
    wait()
    answer = await askCoach(rider, {
      category: page.split(' ').at(-1) as AiCoachCategory, // the pages above end with it
      entityId: pages[page] ?? null,
      locale,
      questionTemplate: 'custom',
      customQuestion,
    })
  }
  expect(answer.split('\n')[0]!.replace(/[\u00a0\u202f]/g, ' ')).toMatch(told)
})

test('where the settings that are asked for are alike, the others are told', async () => {
  const answer = await askCoach(rider, {
    category: 'setup',
    entityId: pages.setup ?? null,
    locale: 'en',
    questionTemplate: 'custom',
    customQuestion: 'is the front compression different from the wet setup?',
  })
  expect(answer).toMatch(/no difference\.\*\*.*→ “Brno rain”: .*Rear rebound/s)
})

test('the rides tell which setup was on in the rain, and which one is the normal one', async () => {
  const track = { name: 'Slovakia Ring', location: 'Orechová', country: 'Slovakia', length: 5922 }
  const { body } = await rider.post('/tracks', track)
  const there = { trackId: body.data.id, type: 'practice', numberOfLaps: 8 }
  const dry = { ...there, setupId: season.setup, bestLapTime: 139_000 }
  await rider.post('/sessions', { ...dry, date: '2026-09-12T09:30:00Z' })
  const wet = { ...there, setupId: pages['wet setup'], bestLapTime: 151_000, isWet: true }
  await rider.post('/sessions', { ...wet, date: '2026-09-12T14:00:00Z' })
  const ask = (customQuestion: string, entityId: string | null | undefined) =>
    askCoach(rider, {
      category: 'setup',
      questionTemplate: 'custom',
      customQuestion,
      entityId,
    })
  const which = 'which of the two setups was on in the rain at Slovakia Ring'
  expect(await ask(which, season.setup)).toMatch(/^\*\*Slovakia Ring, [^*]*: Brno rain\.\*\*/)
  newDay()
  const normal = 'what is different here from my normal setup'
  expect(await ask(normal, season.setup)).toMatch(
    /^\*\*“Brno hot” is your normal one itself: 3 of \d+ rides\. “Brno hot” → “Brno /,
  )
  newDay()
  expect(await ask(normal, pages['wet setup'])).toMatch(
    /^\*\*Your normal one seems to be “Brno hot”: 3 of \d+ rides\. “Brno hot” → “Brno rain”: /,
  )
  newDay()
  const then = 'how does this differ from what I rode at Slovakia Ring'
  expect(await ask(then, season.setup)).toMatch(/^\*\*Nothing differs: “Brno hot”/)
})
