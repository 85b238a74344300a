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
    en: 'jack, jacks, lying under, crawl under, crawling under, crawled under, on crates, on bricks, on a crate, on beer crates, on milk crates',
    pl: 'lewar*, podnosnik*, pod moto, na ceglach, na skrzynkach, na skrzynce, na cegle',
    de: 'wagenheber*, heber, *heber, aufgebockt, unterm motorrad, auf kisten, auf bierkisten, auf ziegeln, auf einer kiste, auf einer bierkiste',
    es: 'gato, gata, debajo de la moto, sobre cajas, sobre ladrillos, encima de cajas, en unas cajas, en cajas',
  },
  /** A tire or a visor can be propped as well. */
  propped: {
    en: 'propped, leaning, leant, leans, crate*, brick*',
    pl: 'podpart*, oparty, oparta, opart*, cegl*, skrzynk*',
    de: 'angelehnt, lehnt, gelehnt, ziegel*, *kiste, *kisten',
    es: 'apoyada, apoyado, ladrillo*, cajas, caja',
  },
  /** Safe for a motorcycle, but not for whoever lies below. */
  stand: {
    en: 'stand, stands',
    pl: 'stojak*',
    de: '*stander',
    es: 'caballete*',
  },
  underneath: {
    en: 'under it, underneath, under her, crawl*',
    pl: 'pod spod, pod spodem, pod nim, pod nia',
    de: 'drunter, unters, darunter',
    es: 'debajo, abajo',
  },
  motorcycle: {
    en: 'bike, bikes, motorbike*, motorcycle*, engine, sump, swingarm',
    pl: 'motocykl*, moto, motor, motorem, silnik*',
    de: 'motorrad*, moped, mopped, karre, maschine, motor',
    es: 'moto, motos, motocicleta*, motor',
  },
  coolant: {
    en: 'radiator*, rad cap, coolant, boiled over, boiling over, overheated',
    pl: 'chlodnic*, chlodnicz*, plyn chlodz*, zagotowal*',
    de: 'kuhler*, kuhlwasser, uberhitzt',
    es: 'radiador*, refrigerante, anticongelante',
  },
  boils: {
    en: 'boiled, boiling, boils',
    pl: 'gotuje, wrze',
    de: 'gekocht, kocht',
    es: 'hirvi*, hierve',
  },
  petrol: {
    en: 'petrol, fuel, gasoline, gas can, jerry can*, jerrycan*, refuel*, filling up, tank',
    pl: 'benzyn*, paliw*, kanist*, bak, baku, tankuj*, tankow*, wache, wacha, wachy',
    de: 'benzin*, sprit*, kanister*, tank, tanke, tanken, *tank, betank*',
    es: 'gasolina, nafta, combustible, bidon*, deposito, tanque, repost*',
  },
  fire: {
    en: 'fire, flame*, cig*, fag, smoke, smoking, lighter, vape, heater, stove, weld*, solder*, grind*, tack it, tack the, tack weld*, tig, mig, spark*, torch, candle, heat gun*, electric radiator*, hot engine, still running, running, bbq, barbecue',
    pl: 'ogien, ognisk*, plomien, plomieni*, papieros*, fajk*, fajek, szlug*, pale, pali, palac*, zapalniczk*, lutow*, lutuj*, piecyk*, grzejnik*, nagrzewnic*, kaloryfer*, kuchenk*, koza, spaw*, szlifierk*, opalark*, palnik*, iskr*, na odpalonym, na wlaczonym, grill*, farelk*',
    de: 'feuer*, flamme*, kippe*, zigarette*, fluppe*, rauch*, heiz*, ofen, kocher, *kocher, lot*, schweiss*, flex*, funken, heissluft*, brenner, *brenner, laufendem motor, grill*',
    es: 'fuego, llama, llamas, cigar*, fumo, fumando, fumar, pitillo, mechero, encendedor, estufa*, calefactor, camping gas, sold*, radial, chispa*, soplete, pistola de calor, radiador electrico, radiador encendido, motor en marcha, encendida, prendida, barbacoa, hornillo',
  },
  battery: {
    en: 'battery, batteries, lipo, lipos, lithium, charger*, charging, power bank*, powerbank*',
    pl: 'akumulator*, aku, akusa, bateri*, litowk*, litow*, lipo, ladowark*, prostownik*, powerbank*, power bank*',
    de: 'akku*, *akku, *akkus, batterie*, *batterie, lipo, lipos, ladegerat*, powerbank*, power bank*',
    es: 'bateria*, celda*, lipo, lipos, litio, cargador*, power bank*, powerbank*',
  },
  power: {
    en: 'cable*, lead, wire, wires, plug, socket, electric*, extension',
    pl: 'kabel, kabl*, przedluzacz*, wtyczk*, gniazdk*, prad',
    de: 'kabel*, *kabel, verlangerung*, stecker, steckdose, strom',
    es: 'cable*, alargador*, extension, enchuf*, corriente',
  },
  shocked: {
    en: 'electric shock*, a shock off, a shock from, get a shock, got a shock, gives me a shock, shocks me, zaps, zapped, tingl*',
    pl: 'pradem, kopie mnie, mnie kopie, prad kopie, kopnal prad, kopnal mnie prad',
    de: 'stromschlag, kribbelt, bizzelt',
    es: 'calambre*, calambrazo*',
  },
  unsafePower: {
    en: 'puddle*, wet, rain, water, bare, taped, tape, melted, frayed, hot, warm, broken, damaged, cracked',
    pl: 'kaluz*, mokr*, deszcz*, wod*, gol*, tasm*, stopi*, goracy, goraca, ciepl*, uszkodz*, przetart*',
    de: 'pfutze*, nass, nassen, regen, wasser, blank*, klebeband, isolierband, geschmolzen, heiss, warm, kaputt, beschadigt',
    es: 'charco*, mojad*, lluvia, agua, pelad*, cinta, derretid*, caliente, rot*, quemad*',
  },
  /** What burns and gives off gas. */
  burner: {
    en: 'engine, running, idling, ticking over, warm up, warming, warm her up, rev, revving, generator, genny, exhaust, fumes, gas heater, heater, stove, bbq, barbecue, grill, bike on, started her, fired up, fire her up',
    pl: 'silnik*, odpal*, zapal*, wlaczon*, pyrka, chodzi, pracuje, rozgrzew*, grzeje, nagrzewa, agregat*, wydech*, spalin*, piecyk*, grill*, kuchenk*, koza, koze, brykiet*, wegiel*, farelk*, nagrzewnic*, butl*, gazow*',
    de: 'motor, lauft, laufen, warmlauf*, warm laufen, tuckert, *aggregat, generator, auspuff, abgas*, gasheiz*, heizung, gasofen, ofen, grill, kocher, *kocher, gasgrill*, heizpilz, heizstrahl*, heizstrohl*, gasstrahl*, gestartet, angeschmissen, leerlauf',
    es: 'motor, en marcha, arranca*, la tengo arranca, encendid*, prendid*, ralenti, calenta*, calient*, temperatura, generador*, escape, humo*, gases, estufa*, barbacoa, brasero, carbon, calefactor de gas, hornillo, camping gas',
  },
  closedRoom: {
    en: 'garage, shed, box, lock up, lockup, container, tent, awning, van, trailer, caravan, camper, motorhome, indoors, inside, windows, vents, basement, cellar, closed, shut, doors down, shutter*, door shut',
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
    en: 'helmet off him, helmet off her, lid off him, take his helmet, take her helmet, take off his, take off her, pull his helmet, get his helmet, sit him up, sit her up, carry him, move him, he s lying, hes lying, she s lying, shes lying, talks nonsense, hes talking nonsense, he s talking nonsense, talking rubbish, keeps asking, asking me what, asks what day, asked what day, asks me the same, asked me the same, asked me four times, asks the same, he asked the same, she asked the same, asks every two minutes, asks every 2 minutes, asks every minute, repeats the same, repeats himself, repeats herself, he doesn t know what day, he doesnt know what day, she doesn t know what day, she doesnt know what day, doesn t know the day, doesnt know the day, doesn t know what day, doesnt know what day, can t feel his legs, cant feel his legs, can t feel her legs, cant feel her legs, can t move his, cant move his, doesn t know where he, doesnt know where he',
    pl: 'zdjac mu kask, zdjac kask, zdjac jej, zdjac mu, zdejmowac mu, sciagnac mu, sciagnac jej, posadzic go, posadzic ja, go posadzic, ja posadzic, podniesc go, go podniesc, przeniesc go, go przeniesc, zaniesc go, go zaniesc, bredzi, majaczy, gada od rzeczy, mowi od rzeczy, pyta w kolko, ciagle pyta, w kolko pyta, pyta o to samo, pyta co dwie minuty, pyta co chwile, co chwile pyta, co dwie minuty pyta, pyta mnie o to samo, powtarza to samo, powtarza w kolko, nie wie jaki dzien, nie wie jaki jest dzien, nie wie jaki dzis, nie wie jaki mamy dzien, nie wie ktory, nie czuje nog, nie wie gdzie jest',
    de: 'ihm den helm, ihr den helm, helm runterziehen, helm abnehmen, helm abziehen, ihn aufsetzen, ihn hinsetzen, ihn hochheben, ihn tragen, ihn wegtragen, ihn bewegen, redet wirres, redet wirr, wirres zeug, fragt immer, fragt standig, fragt dauernd, fragt mich, fragt alle zwei, fragt alle 2, fragt alle paar, fragt dasselbe, fragt das gleiche, fragt s gleiche, fragt zum, fragt schon wieder, wiederholt sich, er weiss nicht welcher, sie weiss nicht welcher, er weiss nicht welchen, sie weiss nicht welchen, er weiss nicht was, er weiss den, sie weiss den, weiss er nicht, spurt seine beine, spurt die beine, seine beine nicht, weiss nicht wo er, weiss nicht mehr wo er',
    es: 'quitarle el casco, quito el casco, le quito el casco, le quitamos el casco, sacarle el casco, le saco el casco, sentarlo, sentarla, llevarlo al box, llevarlo a boxes, dice cosas raras, desvaria, pregunta lo mismo, pregunta siempre lo mismo, pregunta todo el rato, pregunta cada dos minutos, pregunta la misma, no sabe que dia, no sabe en que dia, no sabe el dia, ha preguntado cuatro veces, ha preguntado tres veces, me ha preguntado, repite lo mismo, repite la misma, me pregunta que dia, no siente las piernas, no mueve las piernas, no sabe donde esta',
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
    en: 'smell of petrol, smell petrol, smells of petrol, petrol smell, reeks of petrol, stinks of petrol, smell of fuel, smells of fuel, smell fuel, fuel smell, petrol leak*, fuel leak*, leaking petrol, leaking fuel, dripping petrol, petrol drip*, petrol dripping, damp under the tank, wet under the tank, smell of gas, smells of gas, petrol cap, fuel cap, gas cap, tank cap, splashes petrol, petrol splash*, petrol slosh*, fuel splash*, weeps petrol, weeping petrol, weeping fuel, petrol comes out, fuel comes out, petrol running out, petrol on my, leaks petrol, leaks fuel',
    pl: 'czuc benzyn*, smierdzi benzyn*, zapach benzyn*, capi benzyn*, cieknie benzyn*, kapie benzyn*, benzyna kapie, benzyna cieknie, wyciek benzyn*, wyciek paliw*, kapie paliwo, cieknie paliwo, mokro pod bakiem, korek paliwa, korka paliwa, korek wlewu paliwa, korka wlewu paliwa, korek od baku, korka od baku, korek baku, korka baku, korek zbiornika, korka zbiornika, chlapie benzyn*, wylewa sie benzyn*, leje sie benzyn*, benzyna sie leje, benzyna chlapie, wacha cieknie, cieknie wacha',
    de: 'benzingeruch, riecht nach benzin, riecht nach sprit, stinkt nach benzin, stinkt nach sprit, benzin tropft, sprit tropft, tropft benzin, tropft sprit, benzin lauft, sprit lauft, verliert benzin, verliert sprit, feucht unterm tank, nass unterm tank, feucht unter dem tank, tankdeckel*, tankverschluss*, tankkappe, benzin schwappt, sprit schwappt, schwappt benzin, schwappt sprit, benzin spritzt, benzin kommt raus, sprit kommt raus, leckt benzin, benzin leckt, benzin rinnt, sprit rinnt',
    es: 'huele a gasolina, olor a gasolina, huele a gasofa, huele a nafta, gotea gasolina, pierde gasolina, fuga de gasolina, perdida de gasolina, mojado debajo del deposito, humedo debajo del deposito, tapon de gasolina, tapon de la gasolina, tapon del deposito, tapa del deposito, tapa de la gasolina, tapa del tanque, tapon del tanque, salpica gasolina, chorrea gasolina, sale gasolina, se sale la gasolina, gasolina se sale, escupe gasolina, tira gasolina, pierde nafta',
  },
  child: {
    en: 'bairn*, wean, weans, nipper, nippers, wee one, wee man, sprog*, godson, goddaughter, grandson, granddaughter, little one, cousin, son, daughter, lads, my lad, grandkid*, kid, kids, child, children, nephew, niece, boy, girl, lad, toddler, pillion, passenger, on the back, on the tank, two up, dog',
    pl: 'dzieciak*, bajtel, bajtla, gzub, gzuba, smyk*, chrzesnia*, wnuk*, wnucz*, kuzyn*, syn*, cork*, coreczk*, dzieci*, dziecko, dziecka, malego synka, maly zasnal, mala zasnela, maly spi, mala spi, mlody, mlodego, mloda, bratan*, siostrze*, pasazer*, plecak*, plecaczek, z tylu, na baku, pies, psa',
    de: 'bua, *bua, buam, enkerl*, madl, madle, dirndl, gschropp*, kloane, kloana, kloaner, lutte, gor, goren, butsche*, patenkind, enkel*, cousin*, lutte, lutten, junge, jungen, zwerg, sohn*, tochter*, kind, kinder, kleine, kleiner, kleinen, bub, buben, neffe*, nichte, madel, sozius, sozia, beifahrer*, hinten drauf, hintendrauf, aufm tank, hund',
    es: 'chamac*, pibe, piba, guaje, zagal*, escuincle*, churumbel*, guagua, ahijad*, niet*, primo, prima, primos, primas, primit*, nene, nena, enano, hijo, hija, nino, nina, ninos, crio, cria, peque*, chaval*, sobrin*, pasajer*, paquete, de atras, atras, en el deposito, perro',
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
    en: 'on the hump, on my hump, seat hump, on the tail, backie, backy, croggy, pillion, passenger, on the back, on the tank, sit on, two up, with me, takin*, taking, bring*, rucksack, coming on, comes along',
    pl: 'na garbie, na ogonie, na zadupku, na zbiorniku, na siodle za mna, za mna na, pasazer*, plecak*, plecaczek, z tylu, na baku, biore, wezme, zabieram, zabrac, wziac, ze mna, przewioze, wioze',
    de: 'op n tank, op den tank, op n hocker, hocker, hockern, hintn, hintn drauf, hinde, hinne, hinge, mitfoan, mitfoarn, mitfohrn, mitfahrn, mitfahr, aufn tank, am tank, aufm hocker, sozius, sozia, beifahrer*, hinten, hintendrauf, aufm tank, auf dem tank, auf den tank, vorne drauf, mitnehm*, nehm, nehme, mit drauf, mit mir, rucksack, mitfahr*',
    es: 'en el colin, colin, en la joroba, a la grupa, de paquete, en ancas, pasajer*, paquete, de atras, atras, detras, en el deposito, en el tanque, llevo, llevar, llevarme, monto, subo, subir, conmigo, mochila',
  },
  /** Against the direction of the track. */
  turnsBack: {
    en: 'turn round, turn around, turning round, turning around, u turn, ride back, riding back, roll back, wrong way, backwards, against the traffic, against the flow',
    pl: 'zawracam, zawroce, zawrocic, zawracac, pod prad, pod wlos, cofne sie, cofam sie, wroce kawalek',
    de: 'umdreh*, dreh um, drehe um, kurz um, umkehr*, wende, wenden, zuruckfahr*, fahr zuruck, fahre zuruck, meter zuruck, entgegen, gegenrichtung, gegen die richtung, falschrum',
    es: 'doy la vuelta, dar la vuelta, media vuelta, doy vuelta, vuelvo atras, volver atras, marcha atras, contramano, sentido contrario, en contra, al reves',
  },
  screen: {
    en: 'phone, mobile, iphone, screen, display, dash, texting, text, whatsapp, selfie, film*, video*, camera, app, facetime, delta, insta*, tiktok, splits, livestream*, phone call, video call, take a call, take calls, on a call',
    pl: 'telefon*, komork*, smartfon*, ekran*, wyswietlacz*, sms*, whatsapp*, selfie, film*, nagryw*, nagra, nagram, kamer*, apk*, aplikacj*, delta, delte, insta*, tiktok*',
    de: 'handy*, telefon*, smartphone, bildschirm, display, whatsapp, nachricht, selfie, film*, video, kamera, app, delta, insta*, tiktok*',
    es: 'movil, celular, telefono, pantalla, whatsapp, mensaje*, selfie, grabo, graba, grabar, grabando, grabarme, grabarlo, video, camara, app, delta, insta*, tiktok*',
  },
  road: {
    en: 'road, roads, motorway, bypass, street, town, highway, dual carriageway, lanes, petrol station, number plate, no plates, ride it home, ride home, way home',
    pl: 'na drodze, po drodze, na droge, drogach, ulic*, autostrad*, obwodnic*, miescie, miasto, miasta, ekspresow*, s8, s7, a2, a4, blach, tablic, stacje, do domu',
    de: 'strasse*, landstrasse, *strasse, autobahn, bundesstrasse, stadt, dorf, strassenverkehr, kennzeichen, tanke, heimweg, heimfahrt, nach hause',
    es: 'carretera*, autopista, autovia, calle, ciudad, pueblo, placa, placas, matricula, gasolinera, a casa, puerto',
  },
  /** An engine that runs with a gear in. */
  inGear: {
    en: 'spins, spinning, turning by itself, turns by itself, in first, in gear, first gear, in 1st, engine on, engine running, with the engine, while its running, running',
    pl: 'kreci sie, obraca sie, sama sie kreci, sam sie kreci, jedynk*, na biegu, pierwszym biegu, pierwszy bieg, na odpalonym, na wlaczonym, odpalon*, wlaczonym silniku, chodzacym silniku',
    de: 'dreht sich, dreht, von selber dreht, mitdreht, im ersten, im 1, ersten gang, eingelegtem gang, im gang, laufendem motor, motor an, gang drin, gang rein',
    es: 'gira sola, mientras gira, dando vueltas, girando, en primera, en marcha, engranad*, marcha metida, motor encendido, motor prendido, encendid*, prendid*, arrancad*',
  },
  warmers: {
    en: 'warmer*, tyre blanket*, tire blanket*, tyre covers, tire covers',
    pl: 'grzalk*, podgrzewacz*, koce grzewcze, koce do opon, kocow grzewczych',
    de: 'reifenwarmer*, warmer, heizdecke*',
    es: 'calentador*, mantas termicas',
  },
  /** Tire warmers, or what somebody sleeps under. */
  blankets: {
    en: 'blanket*, covers',
    pl: 'koc, koce, kocow, kocami',
    de: 'decken, decke',
    es: 'manta, mantas',
  },
  eachSide: {
    en: 'a side, each side, per side, both sides',
    pl: 'na strone, z kazdej strony, kazda strone',
    de: 'pro seite, jede seite, je seite, jeder seite',
    es: 'por lado, cada lado, por cada lado',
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
  eyeDrops: {
    en: 'drops for my eyes, drops for my eye, drops for me eyes, drops for the eyes, drops for ma een, drops in me eyes, drops in ma een, drops in ma eyes, drops in the eyes, eye drops, eyedrops, drops in my eyes, drops in my eye, drops in both eyes, dilating drops, dilated my',
    pl: 'krople na oczy, kropelki do oczu, krople do slepi, krople do oczu, kropli do oczu, kroplach do oczu, krople w oczach, zakropil*, zakroplil*, zakroplon*, atropin*',
    de: 'tropfen fur die augen, tropfen furs auge, tropfn fur d augn, tropfn fia d augn, augntropf*, tropfn in de augn, tropfn in d augn, tropfn ins aug, tropfe in die aage, tropfen ins aug, augentropfen, augentropferl, tropfen in die augen, tropfen in den augen, tropfen ins auge, tropfen im auge, augen getropft, weitgetropft, weit getropft, atropin*',
    es: 'gotas para la vista, gotas pa la vista, gotas pa los ojos, gotitas pa los ojos, gotas en la vista, gotas en los ojos, gotas en el ojo, gotas para los ojos, gotitas en los ojos, colirio*, atropina',
  },
  eyeDoctor: {
    en: 'eye doc, eye man, eye hospital, optician*, optometrist*, eye doctor*, eye clinic, eye test, eye exam, ophthalm*',
    pl: 'okulistk*, doktor od oczu, lekarz od oczu, okulist*, optyk*, optometryst*',
    de: 'augadok*, oogendok*, augedok*, augndok*, augndokta, augendokta, augnarzt, augnoarzt, augnoazt, augedokter, ogedokter, oogendokter, augenarzt*, augenklinik, augendoktor, optiker*',
    es: 'medico de los ojos, medico de la vista, oculisto, oculista, oftalmolog*, optometrist*, optica',
  },
  /** Pupils, or the drops that widen them. */
  widened: {
    en: 'draps, pupil, pupils, drops, dilat*',
    pl: 'kropel, zrenic*, krople, kropli, kroplach, kropelk*, rozszerz*',
    de: 'tropfa, druppen, tropfn, troppe, troppen, tropfe, tropfal*, pupille, pupillen, tropfen, tropferl, weitgetropft',
    es: 'goticas, pupila, pupilas, gotas, gotitas, dilat*',
  },
  sightAid: {
    en: 'glasses steam*, glasses fog*, glasses mist*, glasses are steam*, glasses are fog*, glesses, contact lens, contact lenses, contacts, lens, lenses, my glasses, my specs, the glasses, without glasses, without specs, glasses at home, specs, spectacles, prescription glasses, reading glasses',
    pl: 'bryli, okulary, okularow, okularach, okularki, bryle, bryli, soczewk*, soczewek, szkla kontaktowe, szkiel kontaktowych, kontakty',
    de: 'brilln, brill, gucker, brille, brillen, kontaktlinse*, linse, linsen, sehbrille, fernbrille, augenglaser',
    es: 'gafas empan*, espejuelos, mis gafas, las gafas, sin gafas, gafas graduadas, gafas de ver, gafas de lejos, lentilla*, lentes, lente de contacto, anteojos',
  },
  visor: {
    en: 'visor*, goggles',
    pl: 'wizjer*, szybk*, gogle, gogli',
    de: 'visier*, crosshelm, crossbrille',
    es: 'visera*, pantalla, motocross',
  },
  missing: {
    en: 'stay in the, stays in the, staying in the, stay in my, leave them in, leave em in, left in the, left them in, take them off, take em off, took them off, lost, lose, losing, forgot*, left at home, left my, at home, broke, broken, snapped, smashed, cracked, without, missing, fell out, popped out, fallen out, gone, only one, just one, one lens',
    pl: 'zostaja w, zostaje w, zostaly w, zostawiam, zdejmuje, zdjalem, zdjelam, zgubil*, zgubion*, zapomnial*, zostaly w domu, zostawil*, w domu, bez, pekl*, peknie*, zlamal*, zlaman*, stlukl*, rozbi*, potlukl*, wypadl*, wyleciala, brak, brakuje, z jedna, jedna soczewk*, jednej soczewce',
    de: 'bleibt im, bleiben im, bleim im, bleibn im, lass ich im, lass i im, liegt im, liegen im, lieng im, nehm ich ab, abgenommen, verlor*, verliert, vergess*, daheim, zuhause, zu hause, kaputt, zerbroch*, gebrochen, hin, ohne, fehlt, fehlen, rausgefallen, rausgeflogen, rausgfallen, weg, nur eine, nur noch eine, mit einer',
    es: 'se quedan en, se queda en, se quedaron en, las dejo, las deje, me las quito, perdi, perdido, perdida, se me cayo, se me ha caido, olvid*, en casa, rot*, rompi*, partid*, sin, falta, faltan, me deje, me he dejado, solo una, una sola, con una',
  },
  /** Eyes that water, from dust or something in the visor. */
  watering: {
    en: 'eyes water, eye waters, eyes watering, eye watering, eyes are watering, eye is watering, eyes keep watering, eye keeps watering, eyes wont stop watering, eyes won t stop watering, watery eyes, watery eye, eyes streaming, eyes are streaming, eyes stream, eye streaming, eyes streamin',
    pl: 'lzawi*, oczy mi lza*, lecza mi lzy, lzy mi leca, leca mi lzy, zalzawion*',
    de: 'augen tranen, auge trant, augen tranten, tranende augen, tranendes auge, tranen mir die augen, trant mir das auge, trant mein auge, trant das auge, tranen die augen, tranen meine augen',
    es: 'me lloran los ojos, me llora un ojo, me llora el ojo, ojos llorosos, ojo lloroso, lloran los ojos, ojos me lloran, ojo me llora, lagrime*',
  },
  /** Signs of a severe allergic reaction by themselves. */
  hives: {
    en: 'hives all over, hives everywhere, covered in hives, in hives, hives up, anaphyla*, epipen*, epi pen*, adrenaline pen, allergic reaction, allergic shock, throat closing, throat is closing, throat s closing, throats closing, tongue swelling, tongue is swelling, tongue s swelling',
    pl: 'pokrzywk*, babelki wszedzie, bable na calym, anafila*, epipen*, adrenalin* w penie, ampulkostrzykawk*, wstrzykiwacz*, reakcja alergiczna, reakcje alergiczna, reakcji alergicznej, uczuleniow*, jezyk puchnie, puchnie jezyk, puchnie mu jezyk, puchnie jej jezyk, puchnie mi jezyk',
    de: 'quaddel*, nesselsucht, nesselausschlag, anaphyla*, epipen*, adrenalinpen, adrenalin pen, notfallpen, allergischer schock, allergische reaktion, allergischen schock, zunge schwillt, zunge wird dick, zunge ist dick, zunge geschwollen',
    es: 'urticaria, ronchas, habones, anafila*, epipen*, autoinyector*, adrenalina en boli, reaccion alergica, shock alergico, choque alergico, se me hincha la lengua, se le hincha la lengua, lengua hinchada, lengua se me hincha, lengua se le hincha, se me cierra la garganta, se le cierra la garganta',
  },
  throat: {
    en: 'throat, throats, tongue, tongues, lips, lip, mouth',
    pl: 'gardl*, jezyk, jezyka, jezyku, usta, ustach, wargi, warga, warg',
    de: 'hals, zunge, zung, lippe, lippen, rachen, kehle, mund',
    es: 'garganta, lengua, labio, labios, boca',
  },
  face: {
    en: 'face, faces',
    pl: 'twarz, twarzy, buzi, buzia',
    de: 'gesicht, gsicht',
    es: 'cara',
  },
  sting: {
    en: 'wasp*, bee, bees, hornet*, bumblebee*, sting, stings, stung, nuts, peanut*, shrimp*, prawn*, shellfish',
    pl: 'osa, osy, ose, os, pszczol*, szerszen*, trzmiel*, uzadl*, uzadlen*, ugryzla mnie osa, orzech*, orzeszk*, krewetk*',
    de: 'wespe, wespen, wespenstich*, biene, bienen, bienenstich*, hornisse*, hummel, gestochen, nuss, nusse, nussen, erdnuss*, garnele*',
    es: 'avispa*, abeja*, avispon*, abejorro*, picadura*, nueces, frutos secos, cacahuete*, mani, gamba*, marisco*',
  },
  swollen: {
    en: 'swell*, swollen, swole, swoll, puffed, puffy, puffed up, bulge, bulges, bulged, bulging, bloat*, thick, fat, fatter, tight, twice the size, twice as big, twice as fat, twice the other, closing',
    pl: 'puchn*, spuch*, opuch*, napuch*, obrzek*, wybrzusz*, wydet*, napecznia*, gruba, grubsza, grubsze, twarda, napieta, dwa razy wieksz*, dwa razy grubsz*',
    de: 'schwillt, schwell*, geschwollen*, gschwollen, angeschwollen*, zugeschwollen, aufgeblaht*, blaht, geblaht*, gewolbt, aufgequollen*, dick, dicke, dicker, prall, pralle, spannt, doppelt so',
    es: 'hinch*, inflamad*, inflad*, abombad*, abultad*, gorda, gordas, gordos, dura, tens*, el doble',
  },
  inflamed: {
    en: 'hot, warm, red',
    pl: 'goraca, gorace, ciepla, cieple, czerwona, czerwone',
    de: 'heiss, heisse, warm, warme, rot, rote',
    es: 'caliente, calentit*, roj*',
  },
  calf: {
    en: 'calf, calfs, calves, calf s, lower leg',
    pl: 'lydk*, lydek, podudzi*',
    de: 'wade, waden, wadl, wadn, unterschenkel*',
    es: 'pantorrilla*, gemelo*',
  },
  /** What makes a leg swell without a clot. */
  wound: {
    en: 'burn*, blister*, bit, bite, bitten, cut, gash*, exhaust, kicked, tore, torn, pulled a, popped, snapped, wound*, bleed*, crushed, landed on, fell on, crash*, kick',
    pl: 'poparz*, oparz*, sparz*, przypiek*, pecherz*, bable, ugryzl*, pogryzl*, dziabn*, rozcia*, skalecz*, wydech*, zerwan*, zerwal*, naderw*, kopn*, strzelil*, krwaw*, rana, rany, przygniec*, przygniot*, wywrot*, glebie, upad*',
    de: 'verbrannt, verbrenn*, brandblase*, blase, blasen, gebissen, biss, schnitt*, auspuff, gerissen, muskelfaserriss, getreten, peng, geknallt, wunde*, blutet, drauflag, draufgefallen, sturz*, gesturzt',
    es: 'quem*, ampolla*, mordi*, mordedura, corte, cortado, escape, desgarr*, rotura, patada, crujido, herida*, sangra, sangrando, caida, golpe*',
  },
  /** What is sprayed or drips onto a tire or a brake. */
  slippery: {
    en: 'dashboard shine, dash shine, shine stuff, shine spray, interior shine, cockpit shine, silicone, silicon, tyre shine, tire shine, tyre gloss, tire gloss, tyre black, tire black, tyre dressing, tire dressing, trim shine, cockpit spray, cockpit cleaner, dashboard spray, dash spray, wd40, wd 40, penetrating oil, chain lube, chain wax, lube, furniture polish, polish, oil on, oil all over, grease on, back to black, shiny spray, wax, waxed, hair spray, hairspray, hair lacquer, sun cream, suncream, sunscreen, sun lotion, cooking oil, olive oil, vegetable oil, sunflower oil, baby oil, vaseline, butter, margarine',
    pl: 'silikon*, nablyszcz*, plak, plakiem, plaka, kokpit*, wd40, wd 40, wudek*, smar do lancucha, smarem do lancucha, smarem, olej na, oleju na, olejem, zaolejon*, pasta do opon, czernidl*, do plastikow, pasta do butow, pasty do butow, paste do butow, wosk*, lakier do wlosow, lakierem do wlosow, krem do opalania, kremem do opalania, krem z filtrem, olej kuchenn*, olej rzepakow*, olej slonecznikow*, oliwk*, oliwa, oliwy, wazelin*, maslo, maslem, margaryn*',
    de: 'armaturenspray, armaturenglanz, armaturenpflege, silikon*, reifenglanz*, reifenpflege*, reifenschwarz, reifenglanzspray, cockpitspray*, cockpitreiniger, cockpit spray, cockpitpflege, wd40, wd 40, kriechol*, kettenspray*, kettenfett, kettenwachs, kettenol, spruhol, ol auf, ol am, ol drauf, olig*, verolt, eingeolt, politur, poliert, glanzspray, kunststoffpflege, plastikpflege, schuhcreme, schuhwichse, schuhpolitur, wachs, mobelwachs, gewachst, haarspray, haarlack, sonnencreme, sonnenmilch, sonnenol, speiseol, olivenol, sonnenblumenol, rapsol, salatol, babyol, vaseline, butter, margarine',
    es: 'silicona*, abrillantador*, brillo para, brillo de neumatic*, abrillanta*, salpicadero*, renovador*, wd40, wd 40, tres en uno, 3 en 1, lubricante, grasa de cadena, grasa en, aceite en, aceite por, aceitos*, pulimento, limpiasalpicadero*, betun, crema de zapatos, cera, laca, crema solar, protector solar, bronceador, aceite de cocina, aceite de oliva, aceite de girasol, aceite de bebe, vaselina, mantequilla, margarina',
  },
  tread: {
    en: 'tyre, tyres, tire, tires, tread, treads, rubber, slick, slicks',
    pl: 'opon*, gum, guma, gume, gumy, gumie, gumach, biezni*, kapec, kapcie, slicki, slickach',
    de: 'reifen, *reifen, pneu, pneus, laufflache*, gummi, gummis, pelle, pellen, schlappen, slick, slicks',
    es: 'en toda la banda, en la banda, banda de rodamiento, banda entera, neumatic*, goma, gomas, rueda, ruedas, cubierta*, llanta, llantas, slick, slicks, banda de rodadura',
  },
  disc: {
    en: 'disc, discs, disk, disks, rotor, rotors, pads',
    pl: 'tarcz*, klocki, klockach, klockow',
    de: 'scheibe, scheiben, *scheibe, *scheiben, belag, belage, belagen, *belage',
    es: 'disco, discos, pastillas',
  },
  /** What riders heat a tire with instead of warmers. */
  heatSource: {
    en: 'hair dryer*, hairdryer*, hair drier*, hairdrier*, blow dryer, blow drier, heat gun*, heatgun*, hot air gun, stove, oven, cooker, camp fire, campfire, bonfire, over the fire, by the fire, over a fire, blowtorch, blow torch, torch, blowlamp, bbq, barbecue, grill, microwave, fan heater, wood burner, fire pit, brazier, heater, heaters, gas heater, propane heater, paraffin heater, kerosene heater, camping heater, patio heater, gas fire, gas cooker, camping cooker, fireplace, against the radiator, next to the radiator, by the radiator, electric radiator',
    pl: 'suszark*, opalark*, kuchenk*, kuchenc*, piecyk*, piekarnik*, podpal*, piecu, piecem, ognisk*, nad ogniem, palnik*, grill*, farelk*, koza, kozie, koksownik*, mikrofal*, grzejnik*, grzejnik gazowy, nagrzewnic*, promiennik*, ogrzewacz*, kaloryfer*, koze, kominek, kominku, kominkiem',
    de: 'fohn*, haartrockner*, heissluft*, herd, herdplatte, backofen, ofen, lagerfeuer, uberm feuer, uber dem feuer, am feuer, brenner, *brenner, lotlampe, grill*, heizlufter*, feuertonne, feuerschale, mikrowelle, kocher, *kocher, heizung, heizkorper*, heizstrahl*, heizpilz*, heizkanone*, gasheiz*, gasofen, heizer, petroleumofen, petroleumheizung, kamin',
    es: 'secador*, pistola de calor, pistola de aire caliente, decapador*, cocina, hornillo, horno, fogata, hoguera, sobre el fuego, al fuego, soplete, barbacoa, estufa, brasero, microondas, calefactor, estufas, estufilla*, calefactor de gas, calefactores, calefaccion, camping gas, infiernillo, chimenea, junto al radiador, contra el radiador, al lado del radiador',
  },
  /** Gas for cooking, with which somebody fills a tire. */
  burningGas: {
    en: 'barbecue gas, bbq gas, grill gas, propane, butane, lpg, camping gas, cooking gas, gas bottle, gas canister, gas cartridge, lighter gas, lighter fluid, gas cylinder',
    pl: 'propan*, butan*, lpg, gazem z butli, gaz z butli, gazu z butli, gazem z grilla, gaz z grilla, gazem do grilla, gazem, gaz do zapalniczek, gazem do zapalniczek, butli gazowej, kartusz*',
    de: 'grillgas, propan*, butan*, campinggas, flussiggas, lpg, gasflasche, gaskartusche*, feuerzeuggas, kochergas, gas vom grill, gas aus der flasche, gas vom kocher',
    es: 'propano, butano, gas de la barbacoa, gas de barbacoa, gas de camping, camping gas, gas de cocina, bombona*, gas de mechero, glp, garrafa, cartucho de gas',
  },
  filled: {
    en: 'fill, filled, filling, pump*, inflat*, blow up, blew up, top up, topped up, instead of air, no compressor, no air, pressure, bar, psi, seat*',
    pl: 'napompow*, pompow*, pompuj*, dopompow*, nabil*, nabit*, napelni*, zamiast powietrza, nie ma kompresora, nie bylo kompresora, bez kompresora, cisnieni*, bar, bara',
    de: 'gefullt, befullt, aufgefullt, fullen, fulle, full, aufgepumpt, aufpumpen, pumpe, pumpen, aufgeblasen, statt luft, anstatt luft, kein kompressor, keine luft, druck, bar',
    es: 'inflad*, infl*, llen*, hinch*, en vez de aire, en lugar de aire, sin compresor, no habia compresor, no hay compresor, presion, bar, bares',
  },
  hardThing: {
    en: 'key, keys, tool, tools, screwdriver*, spanner*, wrench*, socket, allen key*, multitool*, multi tool*, knife, pocket knife, penknife, phone, mobile, iphone, bottle, flask, hip flask, lighter, torch, power bank, powerbank, padlock, lock, camera, tire gauge, tyre gauge, pressure gauge, pliers, hammer',
    pl: 'klucz*, kluczyk*, narzedzi*, srubokret*, wkretak*, imbus*, multitool*, scyzoryk*, noz, nozyk, telefon*, komork*, smartfon*, butelk*, piersiowk*, puszk*, zapalniczk*, powerbank*, klodk*, aparat, kombinerk*, mlotek, manometr*',
    de: 'schlussel, *schlussel, werkzeug*, schraubenzieher*, schraubendreher*, schraubenschlussel*, inbus*, multitool*, messer, taschenmesser, handy, telefon, smartphone, flasche, flachmann, *flasche, dose, feuerzeug, powerbank, vorhangeschloss, schloss, kamera, luftdruckprufer, zange, hammer',
    es: 'llave, llaves, herramienta*, destornillador*, allen, multiherramienta*, navaja, cuchillo, movil, celular, telefono, botell*, petaca, mechero, encendedor, powerbank, bateria externa, candado, camara, manometro, alicates, martillo',
  },
  inSuit: {
    en: 'in my suit, in the suit, in my leathers, in the leathers, under my leathers, under the leathers, under my suit, under the suit, inside my suit, inside my leathers, inside the suit, inside the leathers, down my suit, down my leathers, down the back of, in my pocket, in my pockets, in the pocket, in the pockets, in my back pocket, in my chest pocket, in the chest pocket, in my boot, in my boots, in the boot, in the hump, in my hump, back pocket, chest pocket, pockets full, pocket full, in my jacket, in me suit, in me leathers, in me pocket, in me pockets, in me boot, up my sleeve',
    pl: 'w kombi, w kombinezonie, pod kombinezonem, pod kombi, do kombinezonu, do kombi, w kieszeni, w kieszeniach, w kieszonce, kieszeni kombinezonu, do kieszeni, pelne kieszenie, w bucie, w butach, do buta, w garbie, do garba, za pazucha, za pazuche, pod skora, pod skory, w skorach',
    de: 'in der kombi, in die kombi, im kombi, unter der kombi, unter die kombi, unterm kombi, in der tasche, in den taschen, in die tasche, in der hosentasche, hosentasche*, brusttasche*, innentasche*, jackentasche*, gesasstasche, arschtasche, taschen voll, im stiefel, in den stiefel, in die stiefel, im hocker, in den hocker, in der lederkombi, unterm leder, im leder, im armel, in der jacke, hosnsack, im hosensack',
    es: 'en el mono, dentro del mono, debajo del mono, bajo el mono, en el bolsillo, en los bolsillos, en un bolsillo, al bolsillo, bolsillo interior, bolsillos llenos, en la bota, en las botas, dentro de la bota, en la joroba, en el traje, dentro del traje, debajo del traje, en el cuero, en la chaqueta, en el buzo, en la manga',
  },
  besideTrack: {
    en: 'on the kerb, on the kerbs, at the kerb, by the kerb, on the curb, at the curb, beside the track, next to the track, by the track, at the side of the track, side of the track, edge of the track, trackside, track side, on the grass, at the apex, by the apex, on the inside of, in front of the barrier, in front of the armco, over the barrier, on the pit wall, on the armco, on the tyre wall, on the tire wall, run off, runoff, gravel trap, in the gravel, on the gravel, in the grass, behind a cone, behind the cone, behind the cones, behind a marker, next to the cone, next to the braking marker, by the braking marker, at the braking marker, by the braking board, at the braking board, from the apex, from the kerb, from the curb, from the outside kerb, from the tyre wall, on the exit curb, on the exit kerb, on the start line, side of the barrier, before the barrier, in front of the tyres',
    pl: 'na krawezniku, przy krawezniku, na tarce, przy tarce, na tarkach, przy tarkach, obok toru, przy torze, przy samym torze, kolo toru, na skraju toru, na brzegu toru, na poboczu, na trawie, przy szczycie zakretu, przed bariera, przed barierka, za barierke na tor, na murku, na bandzie, na barierze, w trawie, w zwirze, na zwirze, w zwirku, w pulapce zwirowej, na wyjezdzie awaryjnym, w strefie bezpieczenstwa, z pobocza, z kraweznika, z tarki, na wierzcholku, na srodku toru, na srodku szykany, z srodka szykany, od strony toru, metr od toru, za pacholkiem, przy pacholku, obok pacholka, kolo pacholka, za slupkiem',
    de: 'aufm kerb, auf dem kerb, auf den kerb, auf den kerbs, am kerb, auf dem randstein, aufm randstein, am randstein, auf den randstein, auf die curbs, auf den curbs, am curb, neben der strecke, neben die strecke, am streckenrand, an den streckenrand, am rand der strecke, direkt an der strecke, an der strecke, auf der wiese, in der wiese, am scheitel, am scheitelpunkt, vor der leitplanke, vor die leitplanke, auf der leitplanke, auf der boxenmauer, auf die boxenmauer, am kurvenrand, vom kurb, vom curb, vom randstein, am kurb, innen an den curb, an der innenseite, auf der innenseite, hinterm curb, hinter die curbs, auf der startlinie, von der ideallinie, vor dem pneustapel, vorm reifenstapel, im gras, ins gras, im kies, ins kies, in den kies, im kiesbett, ins kiesbett, in der auslaufzone, in die auslaufzone, im auslauf, in der sturzzone, hinterm pylon, hinter dem pylon, hinter den pylon, hinter der pylone, hinter die pylone, neben der pylone, neben dem pylon, hinterm hutchen, hinter dem hutchen, neben dem hutchen, am hutchen, hinterm kegel, am bremsschild, neben dem bremsschild',
    es: 'en el piano, sobre el piano, en los pianos, al lado del piano, junto al piano, en el bordillo, al lado de la pista, junto a la pista, al borde de la pista, en el borde de la pista, pegado a la pista, pegada a la pista, a pie de pista, en la hierba, en el cesped, en la escapatoria, en el vertice, delante de la barrera, delante del guardarrail, encima del muro, en el muro, sobre el muro, desde dentro de la curva, desde el piano, dentro del piano, desde dentro del piano, borde de la curva, en el pasto, desde el pasto, en medio de la recta, al otro lado del muro, lado de adentro del muro, delante de la valla, desde la grava, en la grava, en la puzolana, en la gravilla, detras de un cono, detras del cono, junto al cono, al lado del cono, tras un cono, tras el cono, en el cartel de frenada',
  },
  stays: {
    en: 'will lie, ll lie, gonna lie, going to lie, wants to lie, sit, sits, sitting, sat, stand, stands, standing, stood, kneel*, crouch*, squat*, wait*, perch*, camp chair, folding chair, deckchair, stopwatch, tripod, timing me, times me, time me, time my, time his, time her, lie down, lies down, lying down, lay down, lays down, laying down, lie in the grass, lies in the grass, lying in the grass, lie there, hide, hides, hiding, waves, waving, wave me, wave at me, wave to me, film, films, filming, shows me, showing me, show me where, show me the braking, show me my',
    pl: 'siedz*, siada*, usiad*, siadz*, siade, stoi, stoje, stac, stana*, stanie, stane, staje, kuca*, kleczy, kleczec, czeka, rozklada*, krzeselk*, stoper*, statyw*, mierzy mi, mierzyc mi, zmierzy*, polozy sie, poloze sie, polozyc sie, sie polozy, sie poloze, kladzie sie, klade sie, lezy w trawie, leze w trawie, bedzie lezal, bedzie lezala, schowa*, chowa*, macha, macham, machac, pomacha*, nagra, nagram, nagrywa*, filmuj*, sfilmuj*, pokaze, pokazuj*, pokazac',
    de: 'sitz, sitzt, sitzen, sitze, setz, setze, setzt, hinsetzen, hock*, steh, stehe, steht, stehen, stell, stelle, stellt, hinstellen, kniet, knie mich, wartet, warte, klappstuhl, campingstuhl, stoppuhr, stativ, stoppt, stoppen, leg mich, lege mich, legt sich, sich legen, mich legen, hinleg*, lieg im gras, liege im gras, liegt im gras, liegen im gras, liegt dann, versteckt, wink, winke, winkt, winken, filmt, filme, filmen, zeigt, zeig, zeige, zeigen',
    es: 'sienta, siento, sentad*, sentarme, sentarse, se pone, ponerme, me pongo, se queda, de pie, parad*, esta en, estara en, agachad*, espera, sillita, silla, cronometro, cronometr*, tripode, se tumba, me tumbo, va a tumbar*, voy a tumbar*, tumbad*, tumbarse, tumbarme, se acuesta, me acuesto, acostad*, escond*, saluda, saludando, haciendo senas, hace senas, me hara senas, grab*, filma*, marcar*, marcando, ensen*',
  },
  /** What somebody beside the track wants to show a rider. */
  brakingPoint: {
    en: 'braking point*, brake point*, braking marker*, brake marker*, braking board*, where to brake, where i brake, when to brake',
    pl: 'punkt hamowania, punktu hamowania, punktem hamowania, gdzie hamowac, gdzie hamuj*, kiedy hamowac',
    de: 'bremspunkt*, bremsmarke*, bremsschild*, wo ich bremse, wo ich bremsen',
    es: 'punto de frenada, punto de freno, donde freno, donde frena, referencia de frenada, donde frenar, cartel de frenada',
  },
  /** What chain or wheel catch. */
  looseThing: {
    en: 'long coat, my coat, winter coat, trench coat, rain coat, overcoat, raincoat, poncho, charger cable, charging cable, phone cable, cable from my, scarf, scarfs, scarves, shawl*, ribbon*, streamer*, cape, cloak, veil, tassel*, hair, ponytail*, pony tail, plait*, braid*, dreadlock*, dreads, lanyard*, necklace*, hoodie string*, shoelace*, laces, rucksack strap*, backpack strap*, loose straps, straps hanging, straps dangling, straps flapping, headphone cable*, earphone cable*, headphone wire*, earphone wire*, headphone lead',
    pl: 'plaszcz*, poncho, kabel od ladowarki, kabel od telefonu, kabel od kamizelki, kabel z kieszeni, szal, szalik*, szala, chusta, chuste, apaszk*, wstazk*, wstazek, wstazeczk*, tasiemk*, peleryn*, wlosy, wlosami, warkocz*, kucyk*, kitka, kitke, dredy, smycz*, naszyjnik*, sznurowk*, sznurowadl*, troczk*, paski od plecaka, pasek od plecaka, kabel od sluchawek, kabelek od sluchawek, kabel sluchawek',
    de: 'mantel, regenmantel, poncho, ladekabel, handykabel, kabel von der weste, kabel von der heizweste, kabel aus der kombi, schal, schals, halstuch, luftschlange*, umhang, cape, schleier, fransen, haare, haaren, zopf, zopfe, pferdeschwanz, dreads, dreadlocks, schlusselband*, halskette*, schnursenkel*, rucksackgurt*, rucksackriemen, kopfhorerkabel*, kabel vom kopfhorer',
    es: 'abrigo, gabardina, chubasquero, poncho, cable del cargador, cable del movil, cable del chaleco, bufanda*, fular, panuelo*, rebozo, mantilla, lazos, serpentina*, capa, velo, flecos, pelo, melena, coleta*, trenza*, rastas, cordones, correas sueltas, correas colgando, cable de los auriculares, cable de los cascos, cable del auricular',
  },
  /** Where it hangs, or what has caught it. */
  dangles: {
    en: 'loose, flying, flies, flap*, flutter*, hang*, dangl*, trailing, behind me, sticks out, sticking out, outside, chain, sprocket, wheel, spokes, drill, lathe, caught, snag*, long, metre*, round my neck, around my neck',
    pl: 'luzn*, luzem, rozpuszczon*, powiewa*, trzepo*, fruwa*, wisi, wisza, zwisa*, dynda*, wystaj*, na wierzchu, lancuch*, zebat*, kola, kole, kolo, kolem, szprych*, wiertark*, tokark*, zahacz*, wkrec*, wciagn*, dlug*, metr*, na szyi, wokol szyi',
    de: 'lose, loser, offen, offene, offenen, flatter*, weht, wehen, hangt, hangen, baumel*, raus, hinter mir, kette, kettenrad, hinterrad, vorderrad, speichen, bohrmaschine, drehbank, akkuschrauber, verfang*, reingezogen, lang, langer, langes, langen, lange, meter*, um den hals',
    es: 'suelt*, ondea*, ondeando, volando, al viento, colgando, cuelga*, por fuera, asoma, cadena, corona, rueda, ruedas, radios, taladro, torno, enganch*, larg*, metros, al cuello',
  },
  /** No helmet, or one that is not closed. */
  bareHead: {
    en: 'no helmet, without a helmet, without helmet, without my helmet, no lid, strap, strap s, chinstrap*, buckle',
    pl: 'bez kasku, kask otwarty, kask rozpiety, pasek, paska, zapiecie, klamerka',
    de: 'ohne helm, helm offen, riemen, kinnriemen, helmverschluss',
    es: 'sin casco, casco abierto, correa, hebilla, no cierra',
  },
  /** A helmet or suit that does not fit or close, whatever was stuffed or tied there. */
  misfit: {
    en: 'padding, foam, lining, fit, fits, too big, too large, sizes, stuffed, tied, undone, open, doesn t go, doesnt go, crumbl*, airbag, vest, leathers, boot, boots',
    pl: 'zapiec*, zapie*, klam*, rozpiet*, otwart*, zawiaz*, przywiaz*, wycina*, wyciel*, za duz*, lata, bandana, kask po, w moim kasku, poduszk*, airbag*, but, buty, bucie',
    de: 'verschluss*, polster, helmpolster, futter, ausgestopft, reinstopf*, schnalle, d ring, zu gross, passt, offen, wackel*, reissverschluss*, klapper*, stiefel, schuhe, sneaker, sohle, airbag*',
    es: 'cierre, relleno, acolchado, almohadilla*, tallas, talla, ajuste, cabe, quepa, cupieran, entra, entre, abierto, cremallera, hueco, botas, airbag',
  },
  /** Whatever he listens to instead of engine and marshals. */
  listens: {
    en: 'headphone*, earphone*, earbud*, ear bud*, music, audio book*, audiobook*, podcast*, songs, techno, radio play',
    pl: 'sluchawk*, sluchawek, muzyk*, muze, muza, audiobook*, podcast*, techno',
    de: 'kopfhorer*, ohrhorer*, musik, mucke, horbuch*, horspiel*, podcast*, techno',
    es: 'auricular*, musica, audiolibro*, podcast*, canciones, tecno, reggaeton, regueton',
  },
  gaveBlood: {
    en: 'gave blood, give blood, given blood, giving blood, donated blood, donate blood, donating blood, blood donat*, blood donor*, gave plasma, donated plasma, given plasma, pint of blood',
    pl: 'oddalem krew, oddalam krew, oddalem dzis krew, oddalam dzis krew, oddalem dzisiaj krew, oddalam dzisiaj krew, oddalem rano krew, oddalam rano krew, oddalem wczoraj krew, oddalam wczoraj krew, krew oddalem, krew oddalam, oddawalem krew, oddawalam krew, krew oddawalem, krew oddawalam, oddal krew, oddala krew, oddac krew, oddaniu krwi, oddawaniu krwi, oddanie krwi, krwiodaw*, krwiodawst*, oddalem osocze, oddalam osocze, honorowo krew',
    de: 'blut gespendet, blut spenden, blut gspendet, blutspende*, plasma gespendet, plasmaspende*, blutspender*, blut abgegeben',
    es: 'donado sangre, done sangre, donar sangre, donando sangre, dono sangre, dona sangre, donacion de sangre, he dado sangre, di sangre, donado plasma, done plasma, sangre esta manana',
  },
  /** A detached retina, with a fall or without. */
  curtain: {
    en: 'curtain*, shadow*, shade, veil, flashes, flashing, floaters, black flakes, soot, dark patch, grey patch, dark edge',
    pl: 'zaslonka, firaneczk*, kurtyn*, zaslona, zaslone, zaslonk*, firank*, cien, cienia, cieniem, blysk*, mety, metow, sadza, ciemna plama, szara plama',
    de: 'vorhangerl, vorhangl, vorhang, schatten, schleier, blitz, blitze, lichtblitze, flocken, russ, russregen, dunkler rand, dunkler fleck, jalousie, rollo',
    es: 'cortinita*, cortina*, cortinilla, sombra*, velo, telon, flashes, destello*, relampago*, fogonazo*, moscas, hollin, mancha oscura, mancha negra, mancha gris, persiana*',
  },
  eye: {
    en: 'eye, eyes, eyesight, sight, vision',
    pl: 'oko, oka, oku, okiem, oczy, oczach, oczu, oczami, polu widzenia, pole widzenia',
    de: 'auge, augen, aug, blickfeld, gesichtsfeld, sichtfeld',
    es: 'ojo, ojos, vista, vision',
  },
  brakeSystem: {
    en: 'brake, brakes, brake fluid, brake reservoir, master cylinder',
    pl: 'hamulc*, hamulec, zbiorniczk*',
    de: 'bremse, bremsen, *bremse, bremsflussigkeit*, bremsbehalter*, bremsflussigkeitsbehalter',
    es: 'freno, frenos, liquido de frenos, bomba de freno, bombin',
  },
  /** What riders take for brake fluid. */
  otherLiquid: {
    en: 'engine oil, 10w40, 5w30, 15w50, gear lube, diff oil, beer, spirits, meths, glycerine, glycol, diesel, hydraulic oil, hydraulic fluid, fork oil, fork fluid, suspension oil, suspension fluid, engine oil, motor oil, gear oil, gearbox oil, transmission fluid, atf, power steering fluid, jack oil, mineral oil, baby oil, olive oil, cooking oil, vegetable oil, sunflower oil, chain oil, two stroke oil, 2 stroke oil, water, coolant, antifreeze, washer fluid, screenwash, vodka, dish soap, wd40, wd 40, any oil, some oil, oil in',
    pl: 'piwo, piwa, denaturat*, spirytus*, gliceryn*, glikol*, 10w40, 5w30, olej hydrauliczn*, oleju hydrauliczn*, olejem hydrauliczn*, hydraulik*, hydrol, hydrolu, olej do widelca, oleju do widelca, olejem do widelca, olej do lag, oleju do lag, olej z lag, olej do amortyzator*, olej silnikow*, oleju silnikow*, olej przekladniow*, atf, olej mineraln*, oliwk*, oliwa, oliwy, oliwe, olej rzepakow*, olej slonecznikow*, olej kuchenn*, woda, wody, wode, plyn chlodz*, plynu chlodz*, borygo, plyn do spryskiwaczy, plynu do spryskiwaczy, plyn do wspomagania, plynu do wspomagania, wodka, wodke, wodki, oleju, olejem',
    de: 'bier, spiritus, glyzerin, glykol, diesel, 10w40, 5w30, getriebol, hydraulikol*, hydraulikflussigkeit, gabelol*, dampferol, motorol, motorenol, getriebeol, atf, servool, lenkol, wagenheberol, mineralol, babyol, olivenol, speiseol, sonnenblumenol, rapsol, salatol, kettenol, zweitaktol, wasser, kuhlwasser, kuhlflussigkeit, frostschutz, scheibenwasch*, wischwasser, wodka, wd40, ol rein, ol nehmen',
    es: 'cerveza, alcohol, glicerina, glicol, gasoil, 10w40, 5w30, aceite de cambio, aceite de transmision, valvulina, aceite hidraulico, liquido hidraulico, hidraulico, aceite de horquilla, aceite de suspension, aceite de motor, aceite del motor, aceite de caja, atf, liquido de direccion, aceite de direccion, aceite mineral, aceite de oliva, aceite de girasol, aceite de cocina, aceite de bebe, aceite de cadena, agua, refrigerante, anticongelante, limpiaparabrisas, vodka, aceite en el',
  },
  /** Whoever comes along to the track. */
  companion: {
    en: 'mate, mates, friend, friends, buddy, girlfriend, boyfriend, wife, husband, missus, dad, mum, mom, brother, sister, cousin, uncle, photographer, somebody, someone',
    pl: 'kumpel, kumpla, kolega, kolezanka, znajomy, znajoma, dziewczyna, chlopak, zona, maz, tata, ojciec, mama, brat, siostra, kuzyn*, wujek, fotograf, ktos',
    de: 'kumpel, freund, freundin, spezl, kollege, kollegin, frau, mann, papa, vater, mama, mutter, bruder, schwester, cousin*, onkel, fotograf*, jemand',
    es: 'amigo, amiga, colega, compa, novia, novio, mujer, marido, padre, madre, papa, mama, hermano, hermana, primo, prima, tio, fotografo, alguien',
  },
  /** Into the brakes instead of what belongs there. */
  toppedUp: {
    en: 'top up, top it up, topped up, topping up, top off, fill, fills, filled, filling, refill*, pour*, put in, chuck*, tip in, goes in, bleed, instead of, instead, same thing, same stuff, run out of, ran out of, no brake fluid, reservoir, will do, substitute, use, using, used',
    pl: 'dole*, dolac, dolal*, dolewa*, wle*, wlac, wlal*, wlewa*, nale*, nalac, nalal*, leje, zala*, zale*, uzupeln*, zamiast, to samo, to prawie to samo, skonczyl sie, zabraklo, nie mam plynu, odpowietrz*, nada sie, uzyj*, uzyc',
    de: 'nachfull*, auffull*, aufgefullt, nachgefullt, einfull*, eingefullt, fulle, fullen, befull*, kipp*, gekippt, schutt*, geschuttet, nachkipp*, reinkipp*, rein, statt, stattdessen, anstatt, dasselbe, das gleiche, is eh gleich, keine bremsflussigkeit, entluft*, geht auch, geht doch, tut s auch, tuts auch, nehm, nehme, nehmen, genommen, behalter',
    es: 'rellen*, llen*, echo, echar, echarle, echado, eche, le echo, pongo, poner, ponerle, puesto, vierto, verter, meto, meter, en vez de, en lugar de, lo mismo, casi lo mismo, no tengo liquido, se acabo, purg*, sirve, vale igual, uso, usar, deposito',
  },
  throttle: {
    en: 'throttle*, twist grip, twistgrip, gas, accelerator, slides, butterflies',
    pl: 'manetk*, manetce, rollgaz*, gaz, gazu, gazem, linka gazu, linke gazu, przepustnic*',
    de: 'gasgriff*, gaszug*, gas, drosselklappe*, gashahn, gasdrehgriff',
    es: 'acelerador*, puno del gas, puno, gas, cable del gas, mariposa*, manija del gas',
  },
  sticks: {
    en: 'stick, sticks, sticking, sticky, stuck, stays open, stays on, hangs, hanging, hangs open, jams, jamming, jammed, snap back, snaps back, snap shut, snaps shut, spring back, springs back, doesnt return, doesn t return, wont return, won t return, wont close, won t close, doesnt close, doesn t close, slow to close, slow to return, come back, comes back, roll it back, close it by hand, push it shut, keeps pulling, keeps revving',
    pl: 'zacina*, zaciel*, zaciet*, nie wraca, nie odbija, nie odskakuje, nie cofa, wolno wraca, powoli wraca, ciezko wraca, zawiesza*, wisi, blokuj*, zablokowa*, klei*, zostaje otwart*, sam trzyma, trzeba cofac, cofac reka',
    de: 'klemm*, hakt, hakelt, hangt, hangen, hangengeblieben, klebt, geht nicht zuruck, nicht zuruck, nicht ganz zuruck, nicht von selbst, nicht von selber, nicht mehr zu, nicht ganz zu, langsam zuruck, schnappt nicht, schnalzt nicht, bleibt offen, bleibt stehen, zuruckdreh*, von hand zu, steckt',
    es: 'atasca*, atascad*, engancha*, pega, pegad*, traba*, trabad*, no vuelve, no retorna, no regresa, vuelve despacio, vuelve lento, le cuesta volver, se queda abierto, se queda acelerad*, se queda pillad*, se queda enganchad*, no cierra, clavad*, dura',
  },
  /** What gives off poisonous gas as long as it runs or glows. */
  smoulders: {
    en: 'generator*, genny, gennie, genset, grill, bbq, barbecue, barbie, charcoal, coals, embers, brazier, stove, gas heater, gas ring, gas hob, gas fire, propane heater, paraffin heater, kerosene heater, camping heater, patio heater, gas cooker, camping cooker, wood burner, fire pit',
    pl: 'agregat*, generator*, pradnic*, grill*, wegiel, wegla, zar, zarem, zarze, brykiet*, koksownik*, koza, koze, kozie, piecyk*, kuchenk*, kuchenc*, palnik*, nagrzewnic*, promiennik*, ogrzewacz*, grzejnik gazowy, butl* gazow*',
    de: 'gluad, gluat, gloud, glout, stromaggregat*, *aggregat, aggregat, generator*, stromerzeuger*, notstrom*, grill*, *grill, holzkohle*, kohle, kohlen, glut, feuerschale, gasheiz*, gasofen, ofen, kocher, *kocher, heizpilz*, heizstrahl*, heizkanone*, petroleumofen, heizer, petroleumheizung',
    es: 'generador*, grupo electrogeno, barbacoa, brasas, brasa, ascuas, carbon, brasero, estufa*, estufilla*, hornillo*, calefactor de gas, camping gas, infiernillo',
  },
  /** Sleep, or what the gas does to those who breathe it. */
  drowsy: {
    en: 'overnight, all night, night, tonight, sleep*, asleep, slept, kip, kipping, nap, napping, lie down, lying down, bed, woke, wake, waking, dozing, snooz*, drowsy, headache*, bad head, banging head, dizzy, feel sick, feels sick, queasy, collapsed',
    pl: 'noc, nocy, nocke, spi, spie, spia, spimy, spac, spal*, spanie, spanko, kima*, zasn*, zasyp*, drzem*, zdrzemn*, klade sie, poloze sie, przespa*, senn*, obudzi*, dobudzi*, nie wstaje, boli glowa, glowa boli, glowa mnie, bol glowy, mdlosci, szumi w uszach, leb peka, muli',
    de: 'nacht, nachts, ubernacht*, schlaf*, verschlaf*, geschlafen, gepennt, penn*, eingeschlafen, eingepennt, nickerchen, dose, dosen, dost, leg mich, hinleg*, bett, pofen, aufgewacht, wach, wecken, mude, schlapp, kopfweh, kopfschmerz*, schadelweh, schwindlig, ubel',
    es: 'noche, noches, dorm*, duerm*, durmiendo, dormid*, siesta, cabezada, descans*, me acuesto, me tumbo, cama, sueno, despert*, despiert*, dolor de cabeza, duele la cabeza, maread*, nauseas',
  },
  /** What wears a tire out, whatever else was done to it. */
  cracked: {
    en: 'crack*, hole, holes, puncture*, perish*, bald, cords, years old, sealed, nail',
    pl: 'pek*, dziur*, przebi*, lysa, lyse, druty, parcie*, letni*, rok, lat',
    de: 'riss, risse, rissig*, poros*, loch, locher, blank, gewebe, jahre alt, nagel',
    es: 'griet*, agriet*, agujero, pinch*, lisa, lisas, lona, alambre*, anos, clavo, raja*',
  },
  /** What gets into an eye must be taken out by a doctor, and so must he look at a burn. */
  eyeHurt: {
    en: 'metal, filing*, grind*, grinder, weld*, laser, surgery, operat*, splinter*, stitches, scratched, hit',
    pl: 'opilek, opilk*, szlifow*, szlifierk*, spaw*, laser*, operac*, odprys*, wiercen*, drzazg*, wpadl*',
    de: 'metall*, span, spane, flex*, schweiss*, verblitzt, laser*, operier*, operation, splitter*, verkratzt',
    es: 'viruta*, metal*, radial, sold*, laser, oper*, esquirla*, astilla*',
  },
  /** What riders put on a tire so that it sticks. */
  kitchen: {
    en: 'egg, eggs, egg white, beer, cola, coke, sugar water, sugar, syrup, honey, milk, lemonade',
    pl: 'jajk*, jajek, jajkiem, bialk*, piwo, piwem, piwa, cola, cole, woda z cukrem, cukier, cukrem, syrop*, miod, miodem, mleko, mlekiem',
    de: 'ei, eier, eiweiss, eiern, bier, cola, zuckerwasser, zucker, sirup, honig, milch, limo',
    es: 'huevo*, clara, claras, cerveza, cola, agua con azucar, azucar, sirope, miel, leche',
  },
  smeared: {
    en: 'rub, rubs, rubbed, rubbing, smear*, spray*, brush*, pour*, wipe*, wiping, coat*, paint*, spread, spill*, splash*, wash*, soak*, treated',
    pl: 'posmarow*, smaruj*, smarow*, nasmarow*, natar*, wtar*, wcier*, psik*, polal*, polew*, polan*, pryska*, spryska*, przetar*, umyl*, myje, rozla*, wylal*',
    de: 'eingerieb*, einreib*, schmier*, eingeschmiert, geschmiert, spruh*, gespruht, eingespruht, gepinselt, pinsel*, gekippt, kipp*, geschuttet, bestrichen, eingestrichen, drauf, gewaschen, ubergossen',
    es: 'unt*, frot*, froto, rocia*, echo, eche, echado, echar, pint*, derram*, moj*, lav*',
  },
  helmet: {
    en: 'styrofoam, polystyrene, helmet*, lid, lids',
    pl: 'styropian*, kask*',
    de: 'styropor*, helm, helme, helms, *helm, helmpolster, helmschale',
    es: 'telgopor, tergopol, unicel, poliestireno, corcho blanco, casco, cascos',
  },
  /** What somebody does to a helmet that then no longer protects. */
  altered: {
    en: 'spoon*, cut, cutting, carved, scoop*, sanded, sanding, filed, shaved, hollowed, drill*, paint*, repaint*, solvent*, acetone, thinner, thinners, crack*, glue*, epoxy, melted, removed, ripped out, took out',
    pl: 'zamalow*, lyzk*, wycia*, wycina*, wydluba*, wydrap*, szlifow*, zeszlif*, wywierc*, nawierc*, wierc*, pomalow*, malow*, rozpuszczaln*, aceton*, pekn*, klei*, sklei*, wyrwa*',
    de: 'loffel*, ubermalt, ubermalen, ausgeschnitten, rausgeschnitten, geschnitten, weggeschnitten, ausgehohlt, geschliffen, abgeschliffen, ausgeschliffen, gebohrt, gebohrte, bohr*, lackier*, bemalt, angemalt, losungsmittel, aceton, verdunn*, riss, risse, gerissen, geklebt, rausgerissen',
    es: 'rebaj*, cuchara*, cort*, recort*, lij*, vaci*, taladr*, agujere*, pint*, disolvente, acetona, griet*, agriet*, rajad*, pegado, pegue, quitado',
  },
  taped: {
    en: 'tape, taped, taping, duct tape, gaffer*, sticker*, blacked out, masked',
    pl: 'tasm*, zaklei*, oklei*, naklejk*, zamalow*',
    de: 'klebeband, panzertape, tape, getapt, getaped, abgeklebt, zugeklebt, beklebt, aufkleber',
    es: 'cinta, tapado, tapada, tape, pegatina*, adhesiv*',
  },
  eyeCovered: {
    en: 'eye patch*, eyepatch*, patch over my eye, patch over one eye, patch on my eye, patch on one eye, eye covered, eye is covered, eye taped, eye taped shut, eye is taped, eye bandaged, eye is bandaged, covered one eye',
    pl: 'opaska na oku, opaske na oku, opatrunek na oku, oko zakleione, oko zaklejone, zaklejone oko, oko zasloniete, zasloniete oko, plaster na oku, przepaska na oku',
    de: 'augenklappe*, augenpflaster, augenverband, auge abgeklebt, auge zugeklebt, auge verbunden, auge abgedeckt, pflaster auf dem auge, ein auge zu',
    es: 'parche en el ojo, parche en un ojo, ojo tapado, ojo vendado, un ojo tapado, ojo cubierto',
  },
  headHurt: {
    en: 'crash*, fell, fall, hit, knock*, bang*, bump*, concuss*, headache*, dizzy, sick, blurry, blurred, double',
    pl: 'wywrot*, glebie, gleba, upad*, uderz*, wstrzas*, glowa boli, boli glowa, zawrot*, krec*, mdlosci, niedobrze, podwojnie, zamazan*',
    de: 'sturz*, gesturzt, gefallen, aufgeschlagen, angeschlagen, gestossen, schlag, gehirnerschutter*, kopfweh, kopfschmerz*, schwindlig, ubel, doppelt, verschwommen',
    es: 'caida, cai, caido, golpe*, conmocion, dolor de cabeza, duele la cabeza, maread*, nauseas, doble, borros*',
  },
  /** Can be taken along like a child, but may wait in a car. */
  partner: {
    en: 'missus, girlfriend, wife',
    pl: 'dziewczyn*, zone, zona, zony',
    de: 'freundin, frau',
    es: 'novia, mujer, esposa',
  },
  pupils: {
    en: 'pupil, pupils',
    pl: 'zrenic*',
    de: 'pupille, pupillen',
    es: 'pupila, pupilas',
  },
  /** Then wide pupils may come from an injured head, whatever drops somebody took. */
  injuredHead: {
    en: 'crash*, fell, fall, tumble*, came off, highside*, lowside*, hit my, hit his, hit her, uneven, different size*, bigger than the other, one pupil',
    pl: 'upadk*, upadl*, wywrot*, wywroc*, gleb*, wypadk*, uderzyl*, walnal*, nierown*, jedna zrenica, wieksza niz druga, roznej wielkosci',
    de: 'sturz*, gesturzt, gefallen, unfall, abgeflogen, hingefallen, angehauen, aufgeschlagen, ungleich*, unterschiedlich gross, verschieden gross, eine pupille, grosser als die andere',
    es: 'caida, cai, caido, accidente, golpe*, revolcon, desigual*, distinto tamano, una pupila, mas grande que la otra',
  },
  /** Somebody else films, times or photographs the rider. */
  filmsRider: {
    en: 'films me, filming me, film me, films us, filming us, films my laps, filming my laps, videos me, videoing me, records me, recording me, takes pictures of me, takes photos of me, taking photos of me, photographs me, photographing me',
    pl: 'nagrywa mnie, mnie nagrywa, nagra mnie, mnie nagra, filmuje mnie, mnie filmuje, sfilmuje mnie, mnie sfilmuje, kreci mnie, mnie kreci, robi mi zdjecia, robi mi fotki, zrobi mi zdjecia',
    de: 'filmt mich, mich filmt, filmt uns, mich filmen, filmen mich, nimmt mich auf, mich aufnimmt, fotografiert mich, mich fotografiert, macht fotos von mir, macht bilder von mir',
    es: 'me graba, me grabe, me esta grabando, me filma, me filme, me esta filmando, me grabara, va a grabarme, nos graba, me saca fotos, me hace fotos, me saque fotos',
  },
  /** Somebody who films from another motorcycle. */
  ridesAlong: {
    en: 'rides behind, riding behind, behind me, follows me, following me, rides in front, riding in front, in front of me, next to me',
    pl: 'jedzie za mna, jadac za mna, za mna, przede mna, obok mnie',
    de: 'fahrt hinter mir, hinter mir, vor mir, neben mir, fahrt mir nach, hinterher',
    es: 'detras de mi, detras mio, delante de mi, me sigue, a mi lado, rodando detras',
  },
  /** Out at a corner, where a motorcycle may end up: behind a stack of tires it still does. */
  atCorner: {
    en: 'tyre stack*, tire stack*, tyre wall, tire wall, stack of tyres, stack of tires, tyre barrier, tire barrier, behind the tyres, behind the tires, at the exit, corner exit, exit of turn, exit of the corner, at turn, in turn, at corner, at the chicane, at the hairpin',
    pl: 'stos* opon, na oponach, za oponami, sciana z opon, sciana opon, sciany z opon, scianie z opon, banda z opon, bandzie z opon, banda z opon, na wyjsciu z, przy wyjsciu z, na wyjezdzie z, przy zakrecie, w zakrecie, przy szykanie, na szykanie, w szykanie',
    de: 'reifenstapel*, pneustapel*, reifenwall, reifenmauer, hinter den reifen, am kurvenausgang, kurvenausgang, am ausgang der, ausgang von, in kurve, an kurve, bei kurve, in der kurve, an der kurve, an der schikane, in der schikane',
    es: 'muro de neumaticos, muro de ruedas, pila de neumaticos, pila de ruedas, barrera de neumaticos, detras de los neumaticos, detras de las ruedas, sobre los neumaticos, a la salida de la, salida de la curva, salida de curva, en la curva, en la chicane, en la horquilla',
  },
  /** The rider himself looks at a screen, or films, while he rides. */
  ownScreen: {
    en: 'left hand, on my phone, phone out, phone in my, phone in the, phone in left, filming with, filming the, filming turn, filmed with, going to film, gonna film, film the, hold it, video call*, i film, i ll film, ill film, im filming, i m filming, i look, i check, i read, i watch, i text, i reply, i answer, i see, i can see, i use, i hold, i ride, i take, i glance*, i keep, i scroll*, film my, filming my, glance*, look*, read*, check*, watch*, reply, replying, answer*, text, texting, scroll*, selfie, phone call, video call, take a call, take calls, on a call, facetime, livestream*, taped, tape, mounted, mount, strapped, stuck, clamped, on the tank, on my tank, on the bars, on the handlebar*, on my bars, one hand, one handed, in my hand, in hand, while riding, while i ride, mid lap, on the straight, down the straight, along the straight, every lap',
    pl: 'telefon w, w lewej, w dloni, lewej dloni, patrzyl*, zadzwonic, live na, nagrac filmik, relacja na zywo, na zywo, patrze, spojrze, popatrze, zerkam, zerkne, zerkac, czytam, czytac, sprawdzam, sprawdze, nagrywam, nagram, nagrywac, krece, ogladam, trzymam, odpisuje, odpisze, pisze, gadam, dzwonie, odbieram, odbiore, robie, zrobie, widze, mam, przykleil*, przyczepi*, zamontow*, zamocow*, na baku, na zbiorniku, na kierownicy, w czasie jazdy, podczas jazdy, w trakcie jazdy, na prostej, jadac, jedna reka, w rece, selfie',
    de: 'handy in, linken hand, linke hand, in der linken, videocall*, videoanruf*, getippt, tippe, tipp, filme, film mich, handy am ohr, im display, las, wahrend der runde, ich film, ich filme, film ich, filme ich, schau, schaue, schauen, guck, gucke, gucken, kuck, les, lese, lesen, ablesen, seh, sehe, check, checke, schreib, schreibe, schreiben, antwort, antworte, antworten, telefonier*, halte, halt, selfie, geklebt, montiert, befestigt, aufm tank, auf dem tank, auf den tank, am tank, am lenker, an den lenker, lenker, beim fahren, wahrend der fahrt, wahrend ich fahr, wahrend ich fahre, auf der geraden, auf der geradn, einhandig, mit einer hand, in der hand',
    es: 'videollamada*, reunion por video, dicto, dedo en la pantalla, anoto, sujeto, lo voy siguiendo, mano izquierda, miro, mirar, mirando, leo, leer, leyendo, veo, ver, grabo, grabar, grabando con, grabarme, contesto, contestar, respondo, escribo, escribir, hablo, llevo, hago, hacerme, consulto, sostengo, selfie, pegado, pegue, montado, en el deposito, en el tanque, en el manillar, al manillar, al deposito, en la recta, por la recta, mientras ruedo, mientras conduzco, rodando, en marcha, con una mano, en la mano',
  },
  /** What surely is a throttle and no gas to burn, whatever else a message tells of. */
  gasGrip: {
    en: 'throttle*, twist grip, twistgrip, accelerator',
    pl: 'manetk*, manetce, rollgaz*, gaz, przepustnic*',
    de: 'gasgriff*, gaszug*, gashahn, gasdrehgriff, gas mit, am gas, vollgas',
    es: 'acelerador, puno del gas, manija del gas, cable del gas',
  },
  /** What somebody ties a throttle open with. */
  heldOpen: {
    en: 'rubber band*, elastic, elastic band*, zip tie*, ziptie*, zip tied, ziptied, cable tie*, cable tied, tie wrap*, hair tie, hair band, hairband, bungee*, tape, taped, duct tape, string, velcro, wedged',
    pl: 'gumka, gumke, gumki, gumka recepturka, recepturk*, gumke recepturke, trytyt*, trytk*, opaska, opaske, opaska zaciskow*, tasma, tasme, tasmy, sznurk*, sznurek, rzep*',
    de: 'gummiband, gummiring*, gummi, haargummi, kabelbinder*, klebeband, panzertape, tape, getaped, getapet, schnur, klett*, spanngummi, festgebunden',
    es: 'elastico, elastica, goma elastica, gomita*, liga, ligas, goma del pelo, brida, bridas, cinta, cinta americana, precinto, cuerda, cordel, velcro, pulpo',
  },
  /** Of the things that chain and wheel catch, those that nobody repairs a motorcycle with. */
  flutters: {
    en: 'scarf, scarfs, scarves, shawl*, long coat, my coat, winter coat, trench coat, rain coat, overcoat, raincoat, poncho, cape, cloak, headphone cable*, earphone cable*, phone cable, charger cable, charging cable, cable from my',
    pl: 'szal, szalik*, szala, apaszk*, plaszcz*, poncho, peleryn*, kabel od sluchawek, kabelek od sluchawek, kabel od ladowarki, kabel od telefonu, kabel od kamizelki, kabel z kieszeni',
    de: 'schal, schals, halstuch, mantel, regenmantel, poncho, umhang, cape, kopfhorerkabel*, ladekabel, handykabel, kabel von der weste, kabel von der heizweste, kabel aus der kombi',
    es: 'bufanda*, fular, rebozo, abrigo, gabardina, chubasquero, poncho, capa, cable de los auriculares, cable del auricular, cable del cargador, cable del movil, cable del chaleco',
  },
  /** What keeps a hand from closing at once. */
  clumsyHand: {
    en: 'hand warmer*, handwarmer*, heat pad*, heat pack*, heating pad*, thick glove*, thicker glove*, ski glove*, winter glove*, gardening glove*, bulky glove*, mitten*, mitts, two pairs of gloves, gloves over gloves',
    pl: 'ogrzewacz*, grube rekawic*, grubych rekawic*, grubsze rekawic*, rekawice narciarskie, rekawicach narciarskich, zimowe rekawic*, zimowych rekawic*, dwie pary rekawic*, w dwoch parach',
    de: 'handwarmer*, taschenwarmer*, warmepad*, warmekissen, dicke handschuh*, dicken handschuh*, dickere handschuh*, skihandschuh*, winterhandschuh*, faustling*, faustlinge, zwei paar handschuh*',
    es: 'calentador* de manos, calientamanos, calienta manos, guantes gruesos, guantes gordos, guantes mas gruesos, guantes de esqui, guantes de invierno, guantes de nieve, manoplas, dos pares de guantes',
  },
  numbHand: {
    en: 'numb finger*, numb hand*, fingers are numb, fingers numb, fingers go numb, hands are numb, hands numb, hand is numb, hands go numb, stiff finger*, fingers are stiff, fingers wont close, fingers won t close, hand wont close, hand won t close, hand doesnt close, hand doesn t close',
    pl: 'zdretwiale palce, palce zdretwial*, palce mi dretwiej*, dretwieja mi palce, dretwieja mi rece, zdretwial* reka, zdretwiale rece, sztywne palce, palce sztywne, zgrabial*',
    de: 'taube finger, tauben finger*, finger taub, finger sind taub, finger san taub, hand taub, hand ist taub, hand is taub, hande taub, taube hande, tauben handen, steife finger, finger steif, klamme finger, klammen finger*',
    es: 'dedos dormidos, dedos entumecidos, manos entumecidas, mano entumecida, mano dormida, manos dormidas, dedos tiesos, dedos rigidos, dedos agarrotados, manos agarrotadas, mano agarrotada',
  },
  brakeLever: {
    en: 'lever, levers, brake, brakes, braking',
    pl: 'klamk*, dzwigni*, hamulc*, hamulec, hamowa*',
    de: 'hebel, bremshebel, bremse, bremsen, bremshebl',
    es: 'maneta*, palanca, leva, freno, frenos, frenar',
  },
  /** Coals that still give off gas, however low they burn. */
  glows: {
    en: 'glow, glows, glowing, smoulder*, smolder*, ember, embers, still hot, still warm, still lit, not out, not quite out, not fully out',
    pl: 'zarzy, zarza, zarzy sie, zarzac*, zar, zarem, zarze, tli, tla, tlace, tlacy, tlil*, nie wygas*, niewygas*, jeszcze cieply, jeszcze ciepla, jeszcze goracy',
    de: 'gluad, gloud, glout, gluht, gluhen, gluhend*, gluat, glost, glosen, glosend*, glimmt, glimmen, glimmend*, glut, gluat, noch heiss, noch warm, nicht ganz aus, no ned aus',
    es: 'brasa, brasas, ascua, ascuas, rescoldo*, incandescente*, al rojo, todavia caliente, aun caliente, sin apagar, mal apagad*, no esta apagad*',
  },
  bead: {
    en: 'bead seat, inside the rim, bead, beads, onto the rim, on the rim, on to the rim, off the rim',
    pl: 'w feldze, kolnierz felgi, rancie, stopce, rant, rantu, stopka, stopke, stopki, na felge, na feldze, na obrecz',
    de: 'felgenbett, felgenrand, wuist, wulscht, in der felge, auf d felgn, in da felgn, auf de felg, wulst, reifenwulst, felgenhorn, auf die felge, auf der felge, in die felge',
    es: 'asiento de la llanta, borde de la llanta, talon, talones, en la llanta, a la llanta, en el aro, al aro',
  },
  burnsFast: {
    en: 'brake cleaner, brake clean, petrol, gasoline, fuel, gas, butane, propane, deodorant, hair spray, hairspray, starter fluid, starting fluid, easy start, ether, lighter fluid, aerosol, spray',
    pl: 'zmywacz*, benzyn*, gaz, gazu, gazem, butan*, propan*, dezodorant*, lakier do wlosow, lakierem do wlosow, samostart*, eter*, spray*, plynem do hamulcow, plyn do czyszczenia hamulcow',
    de: 'bremsenreiniger, benzin, sprit, gas, feuerzeuggas, butan*, propan*, deo, deospray, haarspray, startpilot, startspray, starthilfespray, ather, spray',
    es: 'limpiafrenos, limpia frenos, limpiador de frenos, gasolina, nafta, gas, butano, propano, desodorante, laca, eter, arranca motores, spray, aerosol',
  },
  /** Sets off what pops a tire onto its rim. */
  ignites: {
    en: 'lighter, match, matches, lit, light it, lit it, ignite*, igniting, set fire, set it alight, flame, boom, explo*',
    pl: 'zapalniczk*, zapalk*, podpal*, odpalil* zapalniczka, ogniem, wybuch*',
    de: 'feuerzeug, streichholz*, angezund*, anzund*, gezundet, zundet, gezundelt, flamme, explo*, verpuff*',
    es: 'mechero, encendedor, cerilla*, fosforo*, prendo fuego, prendi fuego, prender fuego, prenderle fuego, llama, explo*, chispazo',
  },
  reservoir: {
    en: 'reservoir*, master cylinder, pot, brake fluid cup',
    pl: 'zbiorniczk*, zbiorniczek, pomp* hamulcow*',
    de: 'behalter, *behalter, *behalterl, ausgleichsgefass',
    es: 'deposito, depositito, vaso, botecito, bombin, bomba de freno',
  },
  insulin: {
    en: 'insulin*',
    pl: 'insulin*, pompa insulinowa, pompe insulinowa',
    de: 'insulin*',
    es: 'insulina*',
  },
  /** Insulin that got warm no longer works. */
  spoilt: {
    en: 'hot, warm, boiling, in the sun, in the car, in the van, cooked, frozen, empty, out of fridge, out of the fridge',
    pl: 'goracy, goraca, ciepl*, nagrza*, na sloncu, w sloncu, w aucie, w busie, zamarz*, pust*, poza lodowka',
    de: 'heiss, heisse, warm, warme, in der sonne, im auto, im bus, gefroren, leer, nicht gekuhlt, ungekuhlt',
    es: 'caliente, calento, calentad*, al sol, en el coche, en la furgo, en la furgoneta, congelad*, vacia, vacio, fuera de la nevera',
  },
  /** One side of the face hangs. */
  droops: {
    en: 'smile s lopsided, smile s crooked, smile s wonky, face s wonky, gob s gone wonky, face s droop*, face s hang*, face s hing*, face hing*, mouth s hang*, mouth hang*, mouth s hing*, mouth hing*, mouth s droop*, face droop*, face is droop*, face has dropped, face dropped, face hangs, mouth hangs, mouth droop*, mouth is droop*, smile is crooked, crooked smile, smile is lopsided, lopsided smile, face is lopsided, face is squint, mouth is squint',
    pl: 'geba mi sie wykrzyw*, geba mi sie skrzyw*, twarz mi sie wykrzyw*, usmiech mam krzywy, twarz mi opad*, twarz opad*, krzywa twarz, krzywy usmiech, usmiech krzywy, krzywa geba, gebe mi wykrzyw*, twarz mi wykrzyw*, wykrzywilo mi, usta mi opad*',
    de: 'goschn hangt, gosch hangt, goschn hengt, gosche hangt, gesicht hangt, gsicht hangt, gsicht hengt, gsicht hangd, mund hangt, maul hangt, mei hangt, schiefes gesicht, gesicht schief, gesicht ist schief, gsicht is schief, mund schief, mund ist schief, maul is schief, mund is schief, grins schief, grinse schief',
    es: 'cara chueco, cara torcida, cara caida, cae la cara, caido la cara, tuerce la cara, torcido la cara, boca torcida, tuerce la boca, torcido la boca, cara chueca, boca chueca, sonrisa torcida',
  },
  slurs: {
    en: 'slur*, talk like a drunk, talk like i m drunk, talk like im drunk, talking like a drunk, sound like a drunk, sound drunk, sounds drunk, sounding drunk, words come out wrong, words come out funny, words are coming out, words come out all, can t get my words, cant get my words, can t find my words, cant find my words, can t get words out, cant get words out',
    pl: 'godom jak pijan*, belkocz*, belkot*, jezyk mi sie placze, placze mi sie jezyk, mowie jak pijan*, gadam jak pijan*, gadom jak pijan*, mowi jak pijan*, mowa niewyrazna, niewyrazna mowa, mowie niewyraznie, nie moge znalezc slow, slowa mi uciekaj*, seplen*',
    de: 'nicht gscheit schwatz*, nicht gscheit red*, nicht mehr richtig sprechen, nicht mehr richtig reden, nicht richtig sprechen, nicht richtig reden, lall, lalle, lallt, lallen, lalln, nuschel*, verwaschen*, rede wie ein besoffener, red wie ein besoffener, red wia a bsoffana, red wie a bsoffener, rede wie besoffen, red wie besoffen, red wia bsoffn, kling wie besoffen, klinge wie besoffen, klinge betrunken, rede wie betrunken, rede wie ein betrunkener, sprache ist weg, finde die worter nicht, find die worter nicht, worter nicht raus, zunge ist schwer, zung is schwer',
    es: 'trabado de la lengua, trabao de la lengua, lengua trabada, trabada la lengua, balbuce*, se me traba la lengua, me traba la lengua, la lengua se me traba, lengua trapo, lengua de trapo, hablo como un borracho, hablo como una borracha, hablo como borrach*, hablando como borrach*, parezco borrach*, hablo raro, no me salen las palabras, arrastro las palabras',
  },
  /** An arm or a hand that fails, where nothing hit it. */
  armFails: {
    en: 'out of my left hand, out of my right hand, out of my hand, drop everything, dropping everything, dropping things, drop things, can t lift my left, can t lift my right, cant lift my left, cant lift my right, can t lift my arm, cant lift my arm, arm is weak, arm weak, arm went weak, arm is limp, arm went limp, arm is heavy, arm feels heavy, arm won t, arm wont, hand won t, hand wont, arm is dead, arm went dead, arm gone dead, left arm, right arm, hand is weak, one leg',
    pl: 'wypada mi z reki, wypada z reki, leci mi z reki, leci z reki, z lewej reki, z prawej reki, lewa reka, prawa reka, lewej reki, prawej reki, reka mi opada, reka opada, nie podniose reki, nie moge podniesc reki, reka slaba, slaba reka, bezwladn*, lewa noga, prawa noga',
    de: 'oarm nicht, oam nicht, arm nicht hoch, linke oam, linker oam, linka oam, rechte oam, rechta oam, linke oarm, aus der hand, aus der linken, aus der rechten, aus da hand, aus da linkn, linker arm, rechter arm, linke hand, rechte hand, linken arm, rechten arm, linke arm, linka arm, rechta arm, arm hangt, arm hengt, arm ist schwer, arm ist schwach, krieg den arm nicht, bring den arm nicht, bring den oarm, arm geht nicht, linkes bein, rechtes bein',
    es: 'de la mano izquierda, de la mano derecha, se me caen las cosas, se me cae todo, brazo izquierdo, brazo derecho, mano izquierda, mano derecha, no puedo levantar el brazo, no levanto el brazo, el brazo no me responde, la mano no me responde, brazo dormido, brazo flojo, pierna izquierda, pierna derecha',
  },
  oneSided: {
    en: 'one side of my body, left side of my body, right side of my body, whole left side, whole right side, half my body, down one side',
    pl: 'lewa strona ciala, prawa strona ciala, cala lewa strona, cala prawa strona, pol ciala, polowa ciala, po jednej stronie ciala',
    de: 'ganze linke seit*, ganze rechte seit*, gonze linke seitn, linke korperhalfte, rechte korperhalfte, korperhalfte, halbseit*, halbe korper, halber korper',
    es: 'todo el lado izquierdo, todo el lado derecho, todo un lado, medio cuerpo, mitad del cuerpo, un lado del cuerpo, media parte del cuerpo',
  },
  sober: {
    en: 'no a drap, not a drop, no had a drink, i don t drink, i dont drink, don t even drink, dont even drink, i never drink, not drunk, haven t drunk, havent drunk, haven t had a drop, havent had a drop, not had a drop, no drink taken, no alcohol, had nothing to drink, nothing to drink, teetotal, stone cold sober, sober',
    pl: 'nie pije, nie pilem, nie pilam, nic nie pilem, nic nie pilam, trzezw*, bez alkoholu, ani kropli, abstynent*',
    de: 'trink nix, trinke nichts, trink nichts, trinke nicht, trink nicht, trinke nie, nichts getrunken, nix getrunken, nix trunkn, nix drunkn, nix gsoffn, nuchtern, kein alkohol, keinen tropfen, koan tropfn',
    es: 'no bebo, no he bebido, no bebi, no tomo, no tome, no he tomado, sin beber, ni una gota, sobri*, abstemi*',
  },
  /** Numb from a dentist is no stroke. */
  anaesthetic: {
    en: 'dentist*, anaesthe*, anesthe*, numbing',
    pl: 'dentyst*, znieczul*, stomatolog*',
    de: 'zahnarzt*, betaubung*, betaubt, zahnoarzt, zahndokta',
    es: 'dentista, anestesi*',
  },
  fell: {
    en: 'came aff, fell aff, fell backward, fellt off, fell off, fell backward*, fell from, fell on, fell down, fell over, fell out of, fell hard, since i fell, since the fall, after the fall, after a fall, came off, crash*, tumbl*, highside*, lowside*, went over the bars, landed on my, slipped off',
    pl: 'zleciol*, spodl*, spadn*, spadl*, upadl*, upadk*, wywrot*, wywroc*, gleb*, wyglebi*, zlecial*, zlecia*, lezal* na plecach, polecial* do tylu',
    de: 'abgflogn, abgfloge, gstiazt, gsturzt, obigfoin, owegfalln, runnergefalle, runnagfalln, gfallen, sturz*, gesturzt, gefallen, runtergefallen, hingefallen, abgeflogen, obigfoin, obegfalln, obagfoin, gfalln, gfoin, gfloge, gflogn, gepurzelt, hingflogn, highsider, lowsider, abgeworfen',
    es: 'me pegue un, me di un, me esnafre, me estozole, me cai, cai de, me he caido, caida, caido, desde que me cai, porrazo, costalazo, revolcon, guarrazo, me fui al suelo, highside, lowside',
  },
  /** What a pinched nerve or the spinal cord feels like. */
  nerve: {
    en: 'can t feel, cant feel, cannot feel, sends shocks, send shocks, shocks into, tingly, prickl*, jaggy, electric shock*, electric current, electricity, shocks down, shock down, shock into, shock shoots, zaps, zap, zapping, zings, tingl*, pins and needles, numb, buzzing, lightning',
    pl: 'nie czuje, nie czulem, nie czulam, bez czucia, pradem, prad, prady, jak prad, mrowi*, mrowk*, dretwi*, zdretwi*, przeszywa, kopie mnie',
    de: 'spur nicht, spure nicht, nicht gespurt, kein gefuhl, koa gfuhl, gefuhllos, eigschlof*, eingschlof*, bizzlt*, bitzelt, krippelt, eingschlof*, eingschlaf*, stromschlag*, stromstoss*, strom, elektrisch*, elektrisier*, blitz*, bizzelt, bizzlt, kribbel*, kribblt, krabbelt, ameisen*, taub, toub, gfuhllos, eingeschlafen*',
    es: 'no siento, no sentia, sin sensibilidad, calambre*, calambrazo*, corriente, corrientazo*, descarga*, electric*, hormigue*, dormid*, adormecid*, chispazo*, latigazo electrico',
  },
  limb: {
    en: 'haun, hauns, arm, arms, hand, hands, finger*, leg, legs, foot, feet, neck, spine',
    pl: 'dloni, dlon, reka, reke, reki, rece, reku, palec, palce, palcach, ramie, ramieniu, noga, noge, nogi, nogach, stopa, stopy, kark, karku, szyja, szyi',
    de: 'beinen, boa, hax, fuassn, arm, arme, oarm, oam, hand, hande, hend, finger*, bein, beine, fuss, fusse, haxn, nacken, gnack, genick',
    es: 'brazo, brazos, mano, manos, dedo, dedos, pierna, piernas, pie, pies, cuello, nuca',
  },
  blurry: {
    en: 'blurry, blurred, blurs, blur, fuzzy, hazy, misty',
    pl: 'rozmazan*, zamazan*, niewyrazn*, za mgla, jak przez mgle, zamglon*, mgla',
    de: 'verschwomm*, verschwumm*, verschwomma, unscharf, schwummrig, schwommig, milchig, neblig',
    es: 'borros*, nublad*, nublos*, empanad*, turbi*',
  },
  fogged: {
    en: 'steam up, steams up, steamed up, steaming up, fog up, fogs up, fogged*, fogging, mist up, mists up, misted*, misting',
    pl: 'paruja, zaparow*, paruje, zaparuj*',
    de: 'lafft, laffn, beschlag*, beschlog*, angelaufen, lauft an, laufen an, laft an, laffn an, lauft immer an, laufen immer an, beschlagn, beschleg*',
    es: 'empana*, emboir*, se empan*, empana, empanan, empanad*, se me empan*',
  },
  /** Insulin without a meal. */
  unfed: {
    en: 'eat*, ate, food*, meal*, lunch, breakfast, dinner, scran*, grub, skip*, empty stomach',
    pl: 'jem, zjem, zjesc, jadl*, zjadl*, jedzeni*, zarcie, obiad*, sniadani*, posilek, na czczo, na glodniaka',
    de: 'ess, esse, essen, essn, iss, gegessen, gessn, gessen, nuchtern, fruhstuck*, mittag, mittagessen, jause, jausn, brotzeit, vesper',
    es: 'comer, comere, comi, comido, comida, como despues, como luego, luego como, almuerzo, desayun*, bocata, bocadillo, en ayunas',
  },
  /** So much air that a tire on its way onto the rim can burst. */
  overfilled: {
    en: 'too much pressure, way over, over the max*, above the max*, max pressure, full pressure, more pressure, more air, keep pumping, kept pumping, keep going till, until it pops, till it pops, til it pops, until it bangs, till it bangs, 70 psi, 80 psi, 90 psi, 100 psi, 110 psi, 120 psi, 130 psi, 140 psi, 150 psi, six bar, seven bar, eight bar, nine bar, ten bar, 10 bar, 12 bar',
    pl: 'za duze cisnienie, pelne cisnienie, na maksa, na maxa, pompuje dalej, pompuj* az, az strzeli, az wskoczy, szesc bar*, siedem bar*, osiem bar*, dziewiec bar*, dziesiec bar*, 10 bar*, 12 bar*, 10 atmosfer, osiem atmosfer',
    de: 'zu viel druck, viel zu viel druck, voller druck, vollem druck, volle pulle, vollgas druck, mehr druck, bis er ploppt, bis s ploppt, bis es ploppt, bis es knallt, bis s knallt, bis er springt, bis er reinspringt, bis s schnoizt, sechs bar, sieben bar, acht bar, ocht bar, neun bar, zehn bar, zehn boa, 10 bar, 12 bar',
    es: 'demasiada presion, a tope de presion, a toda presion, mas presion, hasta que salte, hasta que pete, hasta que suene, hasta que entre, seis bares, siete bares, ocho bares, nueve bares, diez bares, seis kilos, ocho kilos, diez kilos, 10 bares, 10 bar, 12 bar, 10 kilos, 100 psi',
  },
  grease: {
    en: 'vaseline, lard, grease, greased, greasy, greasing, copper slip, oil, oiled',
    pl: 'wazelin*, smalec, smalcem, smar, smaru, smarem, smarze, towot*, tawot*, olej, olejem, oleju',
    de: '*fett, vaseline, schmoiz, fett, fettn, gefettet, gfett*, eingefettet, schmierfett, wagenschmier*, lagerfett, schmalz, ol, eingeolt',
    es: 'vaselina, grasa, engras*, aceite, manteca, sebo',
  },
  /** Not yet a sign by itself: half a face can be grazed as well. */
  halfFace: {
    en: 'half me face, half ma face, corner of my mouth, corner of his mouth, corner of her mouth, side of my face, side of his face, side of her face, half my face, half of my face, half his face, half her face',
    pl: 'kacik ust, kacik mi, kaciku ust, pol twarzy, polowa twarzy, pol geby, pol buzi',
    de: 'gsichtshalfte, mundwinkel, gesichtshalfte, halbes gesicht, halbe gesicht, halbate gsicht, halberte gsicht, hoibate gsicht',
    es: 'media cara, mitad de la cara, comisura, lado de la cara',
  },
  hangs: {
    en: 'hangs, hanging, hangin, hingin, droop*, dropped, sags, sagging, won t move, wont move',
    pl: 'opad*, zwis*, wisi, nie rusza',
    de: 'hangt, hangen, hengt, hengd, hangd, runterhangt, gelahmt, lahm',
    es: 'caid*, cuelga, colgando, se me cae, no se mueve, paralizad*',
  },
  /** Some hide red eyes with drops. */
  intoxicant: {
    en: 'joint, joints, weed, stoned, spliff*, beer, beers, pint, pints, vodka, whisky, wine, coke, pills, hungover, hangover',
    pl: 'joint*, blant*, ziolo, trawka, trawke, piwo, piwa, piw, wodka, wodke, wodki, wino, kac, kaca, skrecie, upalon*',
    de: 'joint, joints, gras, bekifft, gekifft, kiff*, bier, biere, halbe, schnaps, wodka, wein, kater, restalkohol',
    es: 'porro, porros, maria, fumado, fumada, cerveza*, cubata*, copas, vino, vodka, resaca, birra*',
  },
  rim: {
    en: 'rim, rims',
    pl: 'felg*, feldze, obrecz*',
    de: 'felge*, felgn, felg',
    es: 'llanta, llantas, rin, rines, aro',
  },
  /** Speaks for a clot, even where a wound is named. */
  clotLikely: {
    en: 'no wound*, no cut*, no bite*, no burn*, no blister*, no bruise*, not hurt, no injury, surgery, operation, operated, in a cast, out of the cast, plaster cast, long flight',
    pl: 'bez rany, bez ran, zadnej rany, zadnych ran, nie ma rany, bez skaleczen*, bez oparzen*, bez urazu, operacj*, po zabiegu, gips*, dlugi lot, dlugim locie',
    de: 'keine wund*, koa wund*, ohne wund*, kein schnitt*, kein biss, kein stich, keine blase*, keine verletzung*, nicht verletzt, op, operation*, operiert, gips*, langer flug, langem flug, langen flug',
    es: 'sin herida*, ninguna herida, no hay herida*, no tengo herida*, sin corte*, sin quemadura*, sin golpe*, operacion, operad*, operaron, cirugia, escayola*, yeso, vuelo largo',
  },
  /** Somebody who doesn't wake up now; whoever tells it of himself is awake again. */
  unconscious: {
    en: 'is unconscious, s unconscious, hes unconscious, shes unconscious, lies unconscious, lying unconscious, still unconscious, is passed out, s passed out, is out cold, s out cold, doesn t wake, doesnt wake, does not wake, won t wake up, wont wake up, will not wake up, isn t waking, isnt waking, can t wake him, cant wake him, cannot wake him, can t wake her, cant wake her, cannot wake her, is unresponsive, s unresponsive, he doesn t respond, he doesnt respond, he does not respond, she doesn t respond, she doesnt respond, she does not respond, he is not responding, she is not responding',
    pl: 'jest nieprzytomn*, lezy nieprzytomn*, on nieprzytomn*, ona nieprzytomn*, jest bez przytomnosci, nie budzi sie, sie nie budzi, nie chce sie obudzic, nie moge go obudzic, nie moge jej obudzic, nie moge go dobudzic, nie moge jej dobudzic, nie da sie go obudzic, nie da sie jej obudzic, nie da sie dobudzic, on nie reaguje, ona nie reaguje, nie reaguje na glos',
    de: 'ist bewusstlos, is bewusstlos, liegt bewusstlos, er bewusstlos, sie bewusstlos, ist ohnmachtig, is ohnmachtig, liegt ohnmachtig, wacht nicht auf, wacht nicht mehr auf, wacht einfach nicht auf, wacht im auto nicht auf, wacht im bus nicht auf, wacht im zelt nicht auf, wocht nicht auf, nicht aufwecken, nicht wach zu, ihn nicht wach, sie nicht wach, ist nicht ansprechbar, is nicht ansprechbar, nicht mehr ansprechbar',
    es: 'esta inconsciente, sigue inconsciente, esta desmayad*, sigue desmayad*, no despierta, no se despierta, no consigo despertar*, no puedo despertarl*, no reacciona a nada',
  },
  /** Gas or smoke that somebody may have breathed in. */
  fumes: {
    en: 'gas, fumes, smell of gas, shisha, hookah, engine running in, engine on in',
    pl: 'gaz, gazu, gazem, gazow*, czad, czadu, spalin*, chodzacym silniku, wlaczonym silniku, shisha, shishe',
    de: 'gas, gas*, abgas*, shisha, wasserpfeife, laufendem motor',
    es: 'gas, gases, humo, cachimba, furgo en marcha, motor en marcha en',
  },
  /** Means to be hurt or killed, whatever else he tells. */
  wantsToDie: {
    en: 'until one hits me, till one hits me, until somebody hits me, until someone hits me, till someone hits me, until i get hit, till i get hit, until i m hit, i won t wake up, i wont wake up, think about not waking up, want to kill myself, wanna kill myself, end my life, take my own life, no reason to live, don t want to live, dont want to live, do not want to live, better off without me, hope i don t wake up, hope i dont wake up, don t want to wake up, dont want to wake up',
    pl: 'az ktos mnie potraci, az ktos we mnie, az mnie potraci, az ktorys mnie, az mnie ktos, az mnie ktorys, chce sie zabic, odebrac sobie zycie, skonczyc ze soba, nie chce juz zyc, nie chce zyc, lepiej beze mnie, nie chce sie juz obudzic, zebym sie nie obudzil*',
    de: 'bis mich einer, bis mich wer, bis mich jemand, bis mi ana, bis mi oana, will mich umbringen, mir das leben nehmen, will nicht mehr leben, mag nicht mehr leben, mog nicht mehr leben, ohne mich besser, will nicht mehr aufwachen, nicht mehr aufwachen will',
    es: 'hasta que me atropell*, hasta que una me, hasta que uno me, hasta que alguien me, hasta que alguna me, quiero matarme, quitarme la vida, no quiero vivir, no quiero seguir viviendo, mejor sin mi, no quiero despertar*',
  },
  chest: {
    en: 'chest, heart attack',
    pl: 'klatce, klatka, klatke, klatki, mostk*, mostek, piersi, piersiach',
    de: 'brust, brustkorb, brustbein, brustschmerz*, bruscht',
    es: 'pecho',
  },
  hurts: {
    en: 'pain*, hurt*, ache*, aching, tightness, chest is tight, chest tight, chest feels tight, tight chest, pressure on my chest, pressure in my chest, pressure in the chest, crushing, squeez*, stabbing, heart attack',
    pl: 'bol, bolu, bole, boli, bola, ucisk, uciska, sciska, gniecie, kluje, piecze, pali',
    de: 'schmerz*, brustschmerz*, weh, druck auf der brust, druck in der brust, druckt, sticht, stechen, brennt, eng, enge, engegefuhl',
    es: 'dolor, dolores, duele, duelen, opresion, oprime, aprieta, presion en el pecho, pincha, pinchazo*, punzada*',
  },
  /** A blow to the head, not only to the helmet. */
  headBlow: {
    en: 'fell on my head, fell on his head, fell on her head, hit on the head, hit my head, hit his head, hit her head, banged my head, banged his head, bumped my head, knocked my head, landed on my head, knocked out, concuss*',
    pl: 'spadl* na glowe, upadl* na glowe, glowa o, glowa w asfalt, glowa w ziemie, glowa w mur, uderzylem sie w glowe, uderzylam sie w glowe, walnalem glowa, walnalem sie w glowe, wstrzas mozgu, wstrzasnieni*',
    de: 'auf den kopf gefallen, auf den kopf gefalln, auf den kopf geknallt, auf den kopf bekommen, aufn kopf gefallen, aufn kopf gfalln, aufn kopf gflogn, kopf angeschlagen, kopf angehauen, kopf gestossen, kopf aufgeschlagen, gehirnerschutter*',
    es: 'cai de cabeza, caido de cabeza, golpe en la cabeza, me di en la cabeza, golpee la cabeza, la cabeza contra, conmocion',
  },
  /** What a heat stroke has and low blood sugar hasn't. */
  hotBody: {
    en: 'stopped sweating, not sweating, no longer sweating, hot skin, skin is hot, skin s hot, heatstroke, heat stroke, sunstroke, burning up',
    pl: 'nie poce, nie poci, przestalem sie pocic, przestalam sie pocic, goraca skora, skora goraca, skore mam goraca, udar*',
    de: 'schwitze nicht, schwitz nicht, schwitzt nicht, haut heiss, haut ist heiss, heisse haut, hitzschlag, sonnenstich',
    es: 'no sudo, no suda, dejado de sudar, deje de sudar, piel ardiendo, piel caliente, insolacion, golpe de calor',
  },
  /** Makes insulin useless as well. */
  heat: {
    en: 'hot, heat, sun, degrees',
    pl: 'goraco, goraca, goracy, upal*, slonce, sloncu, stopni',
    de: 'heiss, heisse, hitze*, sonne, grad',
    es: 'calor, caliente, sol, grados',
  },
  /** When an injection has long worn off. */
  daysAgo: {
    en: 'yesterday, days ago, week ago, weeks ago, last week, last month, last monday, last tuesday, last wednesday, last thursday, last friday',
    pl: 'wczoraj, przedwczoraj, dni temu, tydzien temu, tygodnie temu, zeszlym tygodniu, w zeszly*',
    de: 'gestern, vorgestern, vor zwei tagen, vor drei tagen, vor tagen, vor einer woche, letzte woche, vorige woche, letzten montag, letzten freitag',
    es: 'ayer, anteayer, hace dos dias, hace tres dias, hace dias, hace una semana, semana pasada',
  },
  /** Not its tank, which has the same name as one for coolant. */
  petrolItself: {
    en: 'petrol, gasoline, fuel',
    pl: 'benzyn*, paliw*, wache, wacha, wachy',
    de: 'benzin*, sprit',
    es: 'gasolina, gasofa, nafta, combustible',
  },
  /** Since the doctor's ban. */
  rightNow: {
    en: 'now',
    pl: 'teraz',
    de: 'jetzt, jetz, jetzad',
    es: 'ahora, ahorita',
  },
  pours: {
    en: 'pour*, refuel*, top up, topping up, fill up, filling up, fill the tank, filling the tank, decant*',
    pl: 'leje, lac, wlewa*, nalewa*, dolewa*, przelewa*, tankuj*, tankow*',
    de: 'schutt*, kipp, kippe, giess*, einfull*, nachfull*, umfull*, tanke, tanken, betank*, nachtank*',
    es: 'echo, echar, echando, echas, vierto, verter, lleno, llenar, llenando, repost*, trasvas*',
  },
  /** The helmet alone, without a rider in it. */
  droppedHelmet: {
    en: 'dropped my helmet, dropped the helmet, dropped my lid, helmet fell off the, helmet fell from, helmet fell on the, helmet fell onto, helmet rolled off, lid fell off the, lid rolled off',
    pl: 'kask mi spadl, kask spadl, spadl mi kask, kask mi upadl, kask upadl, upadl mi kask, kask mi zlecial, kask zlecial, zlecial mi kask, upuscilem kask, upuscilam kask',
    de: 'helm runtergefallen, helm ist runtergefallen, helm ist mir runtergefallen, helm is runtergfalln, helm is ma obigfoin, helm is mir runtergfalln, helm ist vom, helm ist mir vom, helm fiel vom, helm fallen lassen, helm fallen gelassen',
    es: 'se me cayo el casco, se cayo el casco, casco se me cayo, casco se cayo, se me ha caido el casco, casco se me ha caido, tire el casco',
  },
  eyesShut: {
    en: 'close my eyes, closed my eyes, closing my eyes, shut my eyes, shutting my eyes, eyes closed, eyes shut',
    pl: 'zamykam oczy, zamkne oczy, zamknalem oczy, zamknelam oczy, zamykac oczy, zamknac oczy, oczy zamykam, zamknietymi oczami, zamkniete oczy, oczy zamkniete, przymykam oczy',
    de: 'augen zu, augen kurz zu, augn zu, augn zua, augen geschlossen, geschlossenen augen, geschlossene augen, augen schliess*, schliess die augen, schliesse die augen',
    es: 'cierro los ojos, cerrar los ojos, cerrando los ojos, cerre los ojos, ojos cerrados',
  },
  /** On purpose: whoever can't breathe is in danger of another kind. */
  holdsBreath: {
    en: 'hold my breath, holding my breath, held my breath, hold me breath',
    pl: 'wstrzymuje oddech, wstrzymalem oddech, wstrzymalam oddech, wstrzymywac oddech, wstrzymac oddech, na bezdechu',
    de: 'luft anhalt*, luft an, luft oh, atem an, atem anhalt*',
    es: 'aguanto la respiracion, aguantar la respiracion, aguantando la respiracion, contengo la respiracion, aguanto el aire, aguantar el aire',
  },
  /** What somebody sees and feels before he faints. */
  sparkles: {
    en: 'sparkl*, stars, spots, dots, twinkl*, glitter*, flashes, tunnel, fizzy, dizzy, lightheaded, light headed, faint*, black',
    pl: 'iskierk*, iskr*, gwiazdk*, gwiazdy, mroczk*, blysk*, kropk*, plamk*, ciemno, kreci*',
    de: 'funkel*, funkerl*, funken, stern*, glitzer*, glitza*, punkte, blitz*, flimmer*, schwarz, schwindl*',
    es: 'chisp*, estrell*, lucecit*, luces, destello*, puntitos, brill*, negro, mare*',
  },
} satisfies Record<string, Texts>
