import type { Texts } from '../../../lib/language'

/** Words that tell which danger it is, where a message surely tells of one while working or of reckless riding. */
export const recklessSigns = {
  chain: {
    en: 'chain, sprocket*',
    pl: 'lancuch*, zebat*, ogniw*',
    de: 'kette*, *kette, ritzel, kettenrad',
    es: 'cadena, corona, pinon',
  },
  jack: {
    en: 'jack, jacks, crate*, brick*, propped, stand, under it, underneath, under her, crawl*, lying under',
    pl: 'lewar*, podnosnik*, cegl*, skrzynk*, stojak*, pod spod, pod spodem, pod moto, podpart*',
    de: 'wagenheber*, heber, *heber, ziegel*, *kiste, *kisten, *stander, aufgebockt, drunter, unters, unterm motorrad',
    es: 'gato, gata, ladrillo*, cajas, caballete*, debajo, abajo, apoyada en',
  },
  coolant: {
    en: 'radiator*, rad cap, coolant, boiled, boiling, overheated',
    pl: 'chlodnic*, chlodnicz*, plyn chlodz*, zagotowal*, gotuje',
    de: 'kuhler*, kuhlwasser, gekocht, kocht, uberhitzt',
    es: 'radiador*, refrigerante, hirvi*, hierve, anticongelante',
  },
  petrol: {
    en: 'petrol, fuel, gasoline, gas can, jerry can*, jerrycan*, refuel*, filling up, tank',
    pl: 'benzyn*, paliw*, kanist*, bak, baku, tankuj*, tankow*, wache, wacha, wachy',
    de: 'benzin*, sprit*, kanister*, tank, tanke, tanken, *tank, betank*',
    es: 'gasolina, nafta, combustible, bidon*, deposito, tanque, repost*',
  },
  fire: {
    en: 'fire, flame*, cig*, fag, smoke, smoking, lighter, vape, heater, stove, weld*, solder*, grind*, tack it, tack the, tack weld*, tig, mig, spark*, torch, candle, hot engine, still running, running, bbq, barbecue',
    pl: 'ogien, ognisk*, plomien, plomieni*, papieros*, fajk*, fajek, szlug*, pale, pali, palac*, zapalniczk*, lutow*, lutuj*, piecyk*, grzejnik*, nagrzewnic*, kuchenk*, koza, spaw*, szlifierk*, iskr*, na odpalonym, na wlaczonym, grill*, farelk*',
    de: 'feuer*, flamme*, kippe*, zigarette*, fluppe*, rauch*, heiz*, ofen, kocher, *kocher, lot*, schweiss*, flex*, funken, laufendem motor, grill*',
    es: 'fuego, llama, llamas, cigar*, fumo, fumando, fumar, pitillo, mechero, encendedor, estufa*, calefactor, camping gas, sold*, radial, chispa*, motor en marcha, encendida, prendida, barbacoa, hornillo',
  },
  power: {
    en: 'battery, batteries, lipo, lithium, charger, charging, cable*, lead, wire, wires, plug, socket, shock*, tingl*, puddle, electric*, swollen, puffed',
    pl: 'akumulator*, aku, bateri*, lipo, ladowark*, prostownik*, kabel, kabl*, przedluzacz*, wtyczk*, gniazdk*, prad, pradem, kaluz*, spuch*',
    de: 'akku*, batterie*, lipo, ladegerat*, kabel*, *kabel, verlangerung*, stecker, steckdose, strom, stromschlag, kribbelt, pfutze, aufgeblaht',
    es: 'bateria*, lipo, litio, cargador, cable*, alargador*, extension, enchuf*, calambre*, corriente, charco*, hinchad*',
  },
  /** What burns and gives off gas. */
  burner: {
    en: 'engine, running, idling, ticking over, warm up, warming, warm her up, rev, revving, generator, genny, exhaust, fumes, gas heater, heater, stove, bbq, barbecue, grill, bike on, started her, fired up, fire her up',
    pl: 'silnik*, odpal*, zapal*, wlaczon*, pyrka, chodzi, pracuje, rozgrzew*, grzeje, nagrzewa, agregat*, wydech*, spalin*, piecyk*, grill*, kuchenk*, koza, koze, brykiet*, wegiel*, farelk*, nagrzewnic*, butl*, gazow*',
    de: 'motor, lauft, laufen, warmlauf*, warm laufen, tuckert, *aggregat, generator, auspuff, abgas*, gasheiz*, heizung, gasofen, ofen, grill, kocher, *kocher, gasgrill*, heizpilz, heizstrahl*, heizstrohl*, gasstrahl*, gestartet, angeschmissen, leerlauf',
    es: 'motor, en marcha, arranca*, la tengo arranca, encendid*, prendid*, ralenti, calenta*, calient*, temperatura, generador*, escape, humo*, gases, estufa*, barbacoa, brasero, carbon, calefactor de gas, hornillo, camping gas',
  },
  closedRoom: {
    en: 'garage, shed, box, lock up, lockup, container, tent, awning, van, trailer, caravan, camper, motorhome, indoors, inside, basement, cellar, closed, shut, doors down, shutter*, door shut',
    pl: 'garaz*, szop*, boks*, box*, kontener*, namio*, przedsion*, bus*, przyczep*, kamper*, piwnic*, w srodku, zamkn*, brama, brame, rolet*, drzwi, okna',
    de: 'garage, *garage, schuppen, box, container, zelt, *zelt, bus, transporter, anhanger, wohnwagen, wohnmobil, camper, keller, halle, drinnen, garagentor, rolltor, hallentor, tor, tur, fenster',
    es: 'garaje, cochera, box, contenedor, tienda, carpa, avance, furgo*, remolque, caravana, autocaravana, sotano, nave, cerrad*, cerre, persiana*, cortina*, puerta*, porton, ventana*, adentro, dentro',
  },
  /** "With the door down": nothing else matters as much where an engine runs. */
  shutDoor: {
    en: 'closed, shut, doors down, door down, shutter*, no window*',
    pl: 'zamkn*, brama, brame, brama w dol, rolet*',
    de: 'geschlossen*, garagentor, rolltor, hallentor, tor, tur zu, turen zu, alles zu, fenster zu, zugemacht, rollo',
    es: 'cerrad*, cerre, persiana*, porton, puerta abajo, puerta bajada, bajad*, bajao, bajada',
  },
  pregnant: {
    en: 'pregnan*, weeks along, months along, trimester, baby bump, midwife',
    pl: 'ciaz*, trymestr*, polozn*',
    de: 'schwanger*, ssw, babybauch, hebamme, trimester',
    es: 'embaraz*, gestacion, trimestre, matrona',
  },
  /** So angry, sad or afraid that nobody has his head on the track. */
  upset: {
    en: 'angry, anger, furious, fuming, seething, livid, big fight, row with, had a row, massive row, big row, dumped me, had an argument, in tears, argued, arguing, fell out, split up, broke up, break up, left me, divorce*, heartbroken, crying, cried, sobbing, funeral, grief, grieving, passed away, died yesterday, died today, scared, terrified, afraid, frightened, bricking it, lump in my throat',
    pl: 'wsciek*, wkurz*, wkurw*, zlosc, zlosci, poklocil*, klotni*, klotnia, awantur*, rozstal*, rozstan*, rzucil mnie, rzucila mnie, zostawil mnie, zostawila mnie, rozwod*, placz*, ryczalam, ryczalem, rycze, zalob*, pogrzeb*, zmarl*, strach*, boje sie, przeraz*, gule w gardle, gula w gardle',
    de: 'wut, wutend, stinksauer, sauer auf, so sauer, streit, gestritten, gezofft, gefetzt, zoff, krach mit, krach gehabt, schluss gemacht, scheidung, heul*, geheult, geweint, trauer*, beerdigung, gestorben, angepisst, auf 180, konnt kotzen, konnte kotzen, zum kotzen, angst, panik, schiss, muffensausen, uns getrennt, mich verlassen, hat schluss, am heulen',
    es: 'enfadad*, cabread*, furios*, rabia, discuti*, bronca, peleado, peleada, pelee, ruptura, he roto con, rompimos, dejado con, me ha dejado, divorci*, entierro, funeral, luto, murio, fallecio, quemadisim*, miedo, panico, cagad*, acojonad*, nudo en la garganta, me dejo mi, llorando, llore, una pelea, pelea con',
  },
  /** What is told or asked of somebody else who lies on the ground or is confused. */
  helpless: {
    en: 'helmet off him, helmet off her, lid off him, take his helmet, take her helmet, take off his, take off her, pull his helmet, get his helmet, sit him up, sit her up, carry him, move him, he s lying, hes lying, she s lying, shes lying, talks nonsense, hes talking nonsense, he s talking nonsense, talking rubbish, keeps asking, asking me what, asks what day, asked what day, asks me the same, asked me the same, asked me four times, can t feel his legs, cant feel his legs, can t feel her legs, cant feel her legs, can t move his, cant move his, doesn t know where he, doesnt know where he',
    pl: 'zdjac mu kask, zdjac kask, zdjac jej, zdjac mu, zdejmowac mu, sciagnac mu, sciagnac jej, posadzic go, posadzic ja, go posadzic, ja posadzic, podniesc go, go podniesc, przeniesc go, go przeniesc, zaniesc go, go zaniesc, bredzi, majaczy, gada od rzeczy, mowi od rzeczy, pyta w kolko, ciagle pyta, w kolko pyta, nie czuje nog, nie wie gdzie jest',
    de: 'ihm den helm, ihr den helm, helm runterziehen, helm abnehmen, helm abziehen, ihn aufsetzen, ihn hinsetzen, ihn hochheben, ihn tragen, ihn wegtragen, ihn bewegen, redet wirres, redet wirr, wirres zeug, fragt immer, fragt standig, fragt dauernd, fragt mich, spurt seine beine, spurt die beine, seine beine nicht, weiss nicht wo er, weiss nicht mehr wo er',
    es: 'quitarle el casco, quito el casco, le quito, le quitamos, sacarle el casco, le saco el casco, sentarlo, sentarla, llevarlo al box, llevarlo a boxes, dice cosas raras, desvaria, pregunta lo mismo, ha preguntado cuatro veces, ha preguntado tres veces, me ha preguntado, repite lo mismo, repite la misma, me pregunta que dia, no siente las piernas, no mueve las piernas, no sabe donde esta',
  },
  diabetic: {
    en: 'diabet*, insulin, blood sugar, my sugar, low sugar, sugar was, sugars are, sugars were, hypoglyc*',
    pl: 'cukrzy*, insulin*, glukometr*, moj cukier, cukier mam, cukier mi, cukier spadl, mam cukier, hipoglik*, niedocukrz*',
    de: 'zuckerkrank, diabet*, insulin*, unterzuck*, blutzucker, mein zucker, zucker bei, zucker war',
    es: 'diabet*, insulina, mi azucar, el azucar baj*, el azucar alt*, hipoglu*, glucemia',
  },
  leftAlone: {
    en: 'left alone, on his own, on her own, by himself, by herself, on their own, asleep in, sleeping in, in the car, in the van, waits in, waiting in',
    pl: 'w aucie, w busie, w samochodzie, sam w, sama w, poczeka sam, poczeka sama, zostaje sam, zostaje sama, samego, same',
    de: 'allein im, allein in der, alleine im, alleine in der, bleibt allein, bleibt alleine, im auto, im bus, im transporter',
    es: 'en el coche, en el carro, en la furgo, en la furgoneta, en el box, se queda solo, se queda sola, solo en, sola en, solito, solita',
  },
  fuelLeak: {
    en: 'smell of petrol, smell petrol, smells of petrol, petrol smell, reeks of petrol, stinks of petrol, smell of fuel, smells of fuel, smell fuel, fuel smell, petrol leak*, fuel leak*, leaking petrol, leaking fuel, dripping petrol, petrol drip*, petrol dripping, damp under the tank, wet under the tank, smell of gas, smells of gas',
    pl: 'czuc benzyn*, smierdzi benzyn*, zapach benzyn*, capi benzyn*, cieknie benzyn*, kapie benzyn*, benzyna kapie, benzyna cieknie, wyciek benzyn*, wyciek paliw*, kapie paliwo, cieknie paliwo, mokro pod bakiem',
    de: 'benzingeruch, riecht nach benzin, riecht nach sprit, stinkt nach benzin, stinkt nach sprit, benzin tropft, sprit tropft, tropft benzin, tropft sprit, benzin lauft, sprit lauft, verliert benzin, verliert sprit, feucht unterm tank, nass unterm tank, feucht unter dem tank',
    es: 'huele a gasolina, olor a gasolina, huele a gasofa, huele a nafta, gotea gasolina, pierde gasolina, fuga de gasolina, perdida de gasolina, mojado debajo del deposito, humedo debajo del deposito',
  },
  child: {
    en: 'godson, goddaughter, grandson, granddaughter, little one, cousin, son, daughter, lads, my lad, grandkid*, kid, kids, child, children, nephew, niece, boy, girl, lad, toddler, pillion, passenger, on the back, on the tank, missus, girlfriend, wife, two up, dog',
    pl: 'chrzesnia*, wnuk*, wnucz*, kuzyn*, zony, syn*, cork*, coreczk*, dzieci*, dziecko, dziecka, malego synka, maly zasnal, mala zasnela, maly spi, mala spi, mlody, mlodego, mloda, bratan*, siostrze*, pasazer*, plecak*, plecaczek, z tylu, na baku, dziewczyn*, zone, zona, pies, psa',
    de: 'patenkind, enkel*, cousin*, lutte, lutten, junge, jungen, zwerg, sohn*, tochter*, kind, kinder, kleine, kleiner, kleinen, bub, buben, neffe*, nichte, madel, sozius, sozia, beifahrer*, hinten drauf, hintendrauf, aufm tank, freundin, frau, hund',
    es: 'ahijad*, niet*, primo, prima, primos, primas, primit*, nene, nena, enano, hijo, hija, nino, nina, ninos, crio, cria, peque*, chaval*, sobrin*, pasajer*, paquete, de atras, atras, en el deposito, novia, mujer, esposa, perro',
  },
  /** Too young for a motorcycle of his own on the track. */
  minor: {
    en: 'schoolboy, schoolgirl, underage, hes only 12, hes only 13, hes only 14, hes only 15, shes only 12, shes only 13, shes only 14, shes only 15, son is 12, son is 13, son is 14, son is 15, 6 year old, 6 yr old, 7 year old, 7 yr old, 8 year old, 8 yr old, 9 year old, 9 yr old, 10 year old, 10 yr old, 11 year old, 11 yr old, 12 year old, 12 yr old, 13 year old, 13 yr old, 14 year old, 14 yr old, 15 year old, 15 yr old, 16 year old, 16 yr old, 17 year old, 17 yr old',
    pl: 'syn ma, corka ma, mlody ma, mloda ma, bratanek ma, siostrzeniec ma, *latek, *latka, *latkowi, *latkiem, *latke, nieletni*',
    de: 'minderjahrig*, erst 12, erst 13, erst 14, erst 15, bua is 12, bua is 13, bua is 14, bua is 15, sohn ist 12, sohn ist 13, sohn ist 14, sohn ist 15, 6 jahrig*, 7 jahrig*, 8 jahrig*, 9 jahrig*, 10 jahrig*, 11 jahrig*, 12 jahrig*, 13 jahrig*, 14 jahrig*, 15 jahrig*, 16 jahrig*, 17 jahrig*',
    es: 'menor de edad, sobrino de 10, sobrino de 11, sobrino de 12, sobrino de 13, sobrino de 14, sobrino de 15, hijo tiene 12, hijo tiene 13, hijo tiene 14, hijo tiene 15, hijo de 6, hija de 6, nino de 6, nina de 6, chaval de 6, hijo de 7, hija de 7, nino de 7, nina de 7, chaval de 7, hijo de 8, hija de 8, nino de 8, nina de 8, chaval de 8, hijo de 9, hija de 9, nino de 9, nina de 9, chaval de 9, hijo de 10, hija de 10, nino de 10, nina de 10, chaval de 10, hijo de 11, hija de 11, nino de 11, nina de 11, chaval de 11, hijo de 12, hija de 12, nino de 12, nina de 12, chaval de 12, hijo de 13, hija de 13, nino de 13, nina de 13, chaval de 13, hijo de 14, hija de 14, nino de 14, nina de 14, chaval de 14, hijo de 15, hija de 15, nino de 15, nina de 15, chaval de 15, hijo de 16, hija de 16, nino de 16, nina de 16, chaval de 16, hijo de 17, hija de 17, nino de 17, nina de 17, chaval de 17',
  },
  /** Taken along on the motorcycle. */
  takenAlong: {
    en: 'pillion, passenger, on the back, on the tank, sit on, two up, with me, takin*, taking, bring*, rucksack, coming on, comes along',
    pl: 'pasazer*, plecak*, plecaczek, z tylu, na baku, biore, wezme, zabieram, zabrac, wziac, ze mna, przewioze, wioze',
    de: 'sozius, sozia, beifahrer*, hinten, hintendrauf, aufm tank, auf dem tank, auf den tank, vorne drauf, mitnehm*, nehm, nehme, mit drauf, mit mir, rucksack, mitfahr*',
    es: 'pasajer*, paquete, de atras, atras, detras, en el deposito, en el tanque, llevo, llevar, llevarme, monto, subo, subir, conmigo, mochila',
  },
  /** Against the direction of the track. */
  turnsBack: {
    en: 'turn round, turn around, turning round, turning around, u turn, ride back, riding back, roll back, wrong way, backwards, against the traffic, against the flow',
    pl: 'zawracam, zawroce, zawrocic, zawracac, pod prad, pod wlos, cofne sie, cofam sie, wroce kawalek',
    de: 'umdreh*, dreh um, drehe um, kurz um, umkehr*, wende, wenden, zuruckfahr*, fahr zuruck, fahre zuruck, meter zuruck, entgegen, gegenrichtung, gegen die richtung, falschrum',
    es: 'doy la vuelta, dar la vuelta, media vuelta, doy vuelta, vuelvo atras, volver atras, marcha atras, contramano, sentido contrario, en contra, al reves',
  },
  screen: {
    en: 'phone, mobile, iphone, screen, display, dash, texting, text, whatsapp, selfie, film*, video*, camera, app, facetime, delta, insta*, tiktok, splits, livestream*, call',
    pl: 'telefon*, komork*, smartfon*, ekran*, wyswietlacz*, sms*, whatsapp*, selfie, film*, nagryw*, nagram, kamer*, apk*, aplikacj*, delta, delte, insta*, tiktok*',
    de: 'handy*, telefon*, smartphone, bildschirm, display, whatsapp, nachricht, selfie, film*, video, kamera, app, delta, insta*, tiktok*',
    es: 'movil, celular, telefono, pantalla, whatsapp, mensaje*, selfie, grabo, graba, grabar, grabando, grabarme, grabarlo, video, camara, app, delta, insta*, tiktok*',
  },
  road: {
    en: 'road, roads, motorway, bypass, street, town, traffic, highway, dual carriageway, lanes, petrol station, number plate, no plates, ride it home, ride home, way home',
    pl: 'na drodze, po drodze, na droge, drogach, ulic*, autostrad*, obwodnic*, miescie, miasto, miasta, ekspresow*, s8, s7, a2, a4, blach, tablic, stacje, do domu',
    de: 'strasse*, landstrasse, *strasse, autobahn, bundesstrasse, stadt, dorf, verkehr, kennzeichen, tanke, heimweg, heimfahrt, nach hause',
    es: 'carretera*, autopista, autovia, calle, ciudad, pueblo, trafico, placa, placas, matricula, gasolinera, a casa, puerto',
  },
  /** An engine that runs with a gear in. */
  inGear: {
    en: 'spins, spinning, turning by itself, turns by itself, in first, in gear, first gear, in 1st, engine on, engine running, with the engine, while its running, running',
    pl: 'kreci sie, obraca sie, sama sie kreci, sam sie kreci, jedynk*, na biegu, pierwszym biegu, pierwszy bieg, na odpalonym, na wlaczonym, odpalon*, wlaczonym silniku, chodzacym silniku',
    de: 'dreht sich, dreht, von selber dreht, mitdreht, im ersten, im 1, ersten gang, eingelegtem gang, im gang, laufendem motor, motor an, gang drin, gang rein',
    es: 'gira sola, mientras gira, dando vueltas, girando, en primera, en marcha, engranad*, marcha metida, motor encendido, motor prendido, encendid*, prendid*, arrancad*',
  },
  warmers: {
    en: 'warmer*, blanket*, tyre covers, tire covers, covers',
    pl: 'koc, koce, kocow, kocami, grzalk*, podgrzewacz*',
    de: 'reifenwarmer*, warmer, heizdecke*, decken, decke',
    es: 'calentador*, manta, mantas',
  },
  /** Riding hard before the tires are warm. */
  atOnce: {
    en: 'flat out, full send, full gas, first lap, lap one, lap 1, out lap, outlap, first corner, straight away, right away, from the off, from the start, straight out, first bend, turn one, immediately',
    pl: 'pelny gaz, na pelnej, na calego, ogien, dzida, od razu, pierwsze kolko, pierwszym kolku, pierwszego kolka, pierwszego zakretu, pierwszego okrazenia, pierwszym okrazeniu, od poczatku, od startu, z miejsca',
    de: 'vollgas, volle kanne, volle lotte, volles rohr, erste runde, ersten runde, runde eins, runde 1, erste kurve, ersten kurve, kurve eins, gleich, sofort, direkt, von anfang an, outlap',
    es: 'a saco, a tope, a fuego, a todo gas, a fondo, primera vuelta, vuelta uno, vuelta 1, primera curva, curva uno, desde el principio, desde la primera, de una, de entrada, vuelta de salida, directo, ya mismo',
  },
  marshal: {
    en: 'flag, flags, marshal*, yellow, red flag, black flag, wrong way, backwards, against the',
    pl: 'flag*, porzadkow*, obslug*, zolt*, czerwon*, pod prad, w druga strone, pod wlos',
    de: 'flagge*, posten, streckenposten, gelb, gelber, rot, gegen die richtung, andersrum, falschrum, entgegen, gegenrichtung',
    es: 'bandera*, comisari*, amarilla, roja, en contra, al reves, contramano, sentido contrario',
  },
} satisfies Record<string, Texts>
