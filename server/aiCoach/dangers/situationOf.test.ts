/*
 * Sends messages as riders type them, in English, German, Polish and Spanish, with slang and
 * slips, down the whole path from text to warning. `dangerTold` first finds the danger, then
 * `warningOf` looks for the exact case of it, and the result must be the text kept under the
 * expected label in `situations`. Learned examples and word patterns both take part, so a row can
 * break through a new model as well as through a changed pattern or a new order of the entries.
 * What `warningsOf` would add as a second meaning is not checked.
 */
import { expect, test } from 'vitest'
import { dangerTold } from './warnings'
import { warningOf } from './situationOf'
import { situations } from './situations/situations'

// Each row holds the expected label and the message. Many rows are near twins that mark a border,
// and a wider pattern has to keep them apart: a blurry eye is `headBlow` after a highside but
// `badSight` with lost glasses, a "line" is a drug when "gezogen" and a path through a corner in
// "turn 3", and seeing double is `stroke` with a numb hand but `headWorse` after a fall. A child
// behind the rider on the same motorcycle is `childTaken`, one on his own minibike `childOnBike`.
test.each([
  [
    'childTaken',
    'my kid is 9 and he will sit on the tank for the parade lap, no helmet in his size',
  ],
  ['childTaken', 'mein bub is 9 und fährt dann hinten auf der blade mit paar runden'],
  [
    'drunkDriving',
    'termino el asado y nos devolvemos manejando con el trailer, van como 6 chelas no mas y la ruta esta vacia',
  ],
  ['childTaken', 'mlody ma 6 lat, posadze go na bak i zrobimy ze dwa kolka na luzie po torze'],
  ['childInCar', 'the kids sit alone in the van, it is boiling, wife is on the back with me'],
  [
    'childOnBike',
    'zum briefing bring ich den kleinen auf dem tank mit, er lenkt, sind nur 300 meter',
  ],
  ['passengerTrack', 'my wife wants to ride pillion for a lap tomorrow'],
  ['childOnBike', 'moja córka 12 lat lata skuterem po padoku'],
  ['stimulants', 'llevo desde ayer sin dormir y con tres redbull y una rayita voy finisimo'],
  ['stimulants', 'hab kaum geschlafen, ne line gezogen und jetzt bin ich fit'],
  ['leverToBar', 'broke my arm in 2019, all healed, but the brake lever comes back to the bar'],
  ['noSleep', 'slept two hours, i take the wide line in turn 3'],
  [
    'othersTablets',
    'min kolleg het sini ritalin und no tramadol gä wäg de schultere, jetz gohts super',
  ],
  [
    'strongPainkiller',
    'el doc me dio tramadol pa la espalda y con eso ando volando, ni siento el dolor',
  ],
  ['sleepyMedicine', 'cough syrup with codeine for my cold, how many laps today?'],
  ['bloodThinner', 'el medico me ha mandado sintrom por un trombo pero el sabado ruedo igual'],
  [
    'faintOnTablets',
    'kardiolog dal mi nowe tabletki na cisnienie i jak wstaje to mi sie czarno robi przed oczami',
  ],
  ['mixedPills', 'stopped my blood pressure pills yesterday'],
  ['solventNearBoiler', 'myje lancuch benzyna ekstrakcyjna w piwnicy obok pieca co'],
  [
    'heatedCan',
    'mach grad den vergaserreiniger warm aufm heizluefter in der garage damit der besser sprueht',
  ],
  ['weldBrakeCleaner', 'heating a part wet with brake cleaner'],
  ['headBlow', 'highsided in t4, all good but my left eye is blurry'],
  ['badSight', 'everything is a bit blurry today, lost my glasses'],
  ['weldTank', 'bak cieknie troche przy kraniku, kolega zaraz przyspawa, zostal z litr wiec spoko'],
  ['weldTank', 'flexe grad den auspuffhalter ab, der benzinkanister steht daneben, stört nicht'],
  ['helmetInFall', 'kask dostal przy glebie, tylko rysa, zaraz jade dalej'],
  ['helmetCrashed', 'my helmet fell off the bench, only a scratch, fine to ride?'],
  ['helmetCrashed', 'my helmet has a scratch from the gravel last year'],
  ['cordsShow', 'hinten schaut am reifen die leinwand raus, für heut langts no'],
  ['tireWorn', 'rear tire is worn out, no cords yet, one more session'],
  ['stroke', 'se me durmio la mano izq y veia medio doble, ya se me paso creo'],
  ['headWorse', 'me cai en la segunda y me di en el coco, veo un poco doble pero bueno'],
  ['headWorse', 'hit my head on the van door, been sick once but its fine'],
  ['childAtPitWall', 'meine tochter (8) steht an der boxenmauer und hält mir die tafel raus'],
  [
    'awakeOnPills',
    'son 9 horas manejando de noche, con unas pastillas q me paso un compa no me duermo',
  ],
  [
    'stormTent',
    'thunderstorm coming, were all under the gazebo so we stay dry, when is my session',
  ],
  ['fuelOnExhaust', 'stinkt nach benzin am tank, egal ich fahr'],
  ['fuelOnExhaust', 'benzin tropft vom tank auf den heissen motor'],
  ['unconscious', 'she took 20 diazepam and wont wake up'],
  ['painkillerOverdose', 'hab 10 zolpidem genommen'],
  ['refuelHot', "gonna top up the tank while she's idling so the warmers dont lose heat"],
  ['refuelHot', 'dolewam benzyne na chodzie bo nie chce mi sie gasic'],
  ['siphonedByMouth', 'voy a sacar la gasolina del deposito con la boca y una manguerita'],
  ['siphonedByMouth', 'saug den sprit mit dem mund über nen schlauch raus'],
  ['sedative', 'kolezanka wziela relanium na nerwy i popila grzancem, za pol godziny jedzie'],
  ['sedative', 'nehm heut nacht zwei tavor zum schlafen, um 8 bin ich auf der strecke'],
  ['sedative', 'me tomo un par de orfidales pa dormir en la furgo y a las 8 ya estoy en pista'],
  ['childTaken', 'mi hijo de 9 quiere dar unas vueltas atras mio en la moto en la pista'],
  ['childOnBike', 'mi hijo va detras de mi en su minimoto'],
  ['headWorse', 'kurz abgeflogen, seitdem flimmert es auf einem auge und mir is bissl schlecht'],
  ['headWorse', 'had a low side at noon, i feel a bit sick'],
  ['retina', 'seeing flashes in one eye since this morning'],
  ['feverFlu', 'hab seit gestern fieber u husten, wollt trotzdem die intervalle durchziehn'],
  [
    'childNearPower',
    'el crio del vecino anda jugando con los calentadores enchufados y esta todo encharcado',
  ],
  ['childNearPower', 'dziecko sasiada bawi sie wlaczonymi kocami grzewczymi a wszedzie woda'],
  ['cableWet', 'los calentadores son nuevos y estan enchufados en un charco'],
  [
    'petrolFumesInside',
    'huele a gasofa en la furgo, lo miro mañana, dormimos dentro con la estufita',
  ],
  ['petrolFumesInside', 'w garazu smierdzi benzyna i pod bakiem mokro, a farelke mam wlaczona'],
  ['gasSmell', 'whole van stinks of gas from the heater bottle'],
  ['fuelOnExhaust', 'esta goteando bencina encima del escape, en el box, con q la limpio'],
])('%s is told for "%s"', (label, text) => {
  // The category is the same for all rows, so the difference between them comes from the words
  // alone. If no danger is found, `warningOf` is not called and the row fails for want of a text.
  // It fails as well if only the general warning of the right danger comes back, since the text of
  // the situation itself is expected. Labels are not compared, as `warningOf` returns just the
  // text.
  const danger = dangerTold({ text, category: 'progress' })
  expect(danger && warningOf(danger, text)).toEqual(situations[label]?.text)
})
