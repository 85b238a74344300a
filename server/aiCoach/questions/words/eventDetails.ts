import type { Texts } from '../../../lib/language'

/** What a question wants to know about an event, of which only its info text may tell most. */
export const eventDetails = {
  briefing: {
    en: 'briefing, briefings, riders meeting, rider s meeting, drivers meeting',
    pl: 'briefing*, odpraw*',
    de: 'briefing, fahrerbesprechung*, besprechung, fahrerbriefing',
    es: 'briefing, charla, reunion de pilotos',
  },
  ridingGroup: {
    en: 'group, groups',
    pl: 'grupa, grupie, grupe, grupy, grup',
    de: 'gruppe, gruppen, gruppn, leistungsgruppe, leistungsgruppen, gruppeneinteilung',
    es: 'grupo, grupos',
  },
  ridingStart: {
    en: 'first session, first run, start riding, do we start, do i start, we go out, first go out, first out, track goes live, track open',
    pl: 'startujemy, startuje, zaczynamy, pierwsza sesja, pierwszy wyjazd, wyjezdzamy',
    de: 'erster turn, ersten turn, erste turn, erste session, starten wir, starte ich, losfahren, fahren wir los, auf die strecke',
    es: 'primera tanda, salimos, empezamos, arrancamos, entramos en pista',
  },
  signingOn: {
    en: 'sign on, signing on, registration, rego',
    pl: 'rejestracj*',
    de: 'anmeldung, papierabnahme, rennburo, nennburo, dokumentenabnahme',
    es: 'registro, acreditacion*',
  },
  scrutineering: {
    en: 'scrutineering, tech inspection, tech check',
    pl: 'badanie techniczne, odbior techniczny, kontrola techniczna',
    de: 'technische abnahme, abnahme, fahrzeugabnahme, motorradabnahme, technische kontrolle',
    es: 'verificacion*',
  },
  lodging: {
    en: 'hotel, hotels, accommodation, room, camp, camping, camper, sleep, sleeping, stay, staying, kip, kipping, overnight, motel, campervan, motorhome, caravan',
    pl: 'hotel*, nocleg*, spac, spimy, spie, spanie, spania, spaniem, kwater*, kemping*, camping*',
    de: 'hotel*, ubernacht*, unterkunft, zimmer, schlafen, pennen, camping, campen, pension, quartier, gasthof, schlafplatz, ferienwohnung, fewo, herberge, pofen',
    es: 'hotel, hoteles, alojamiento, dormir, dormimos, duermo, habitacion, hostal, camping, acampar, hospedaje, hospedarme, hospedarnos',
  },
  phone: {
    en: 'phone, phone number, number i can ring, number to ring, number to call, ring them, call them, contact, email, e mail, mail',
    pl: 'telefon*, numer tel, kontakt*, zadzwonic, mail, maila, email',
    de: 'telefon*, handynummer, nummer, anrufen, kontakt, mail, email',
    es: 'telefono, movil, contacto, llamar, llamarles, correo, mail, email, celular, celu, whatsapp, wasap',
  },
  catering: {
    en: 'burger van, food truck, food van, burger stand, coffee van, food, lunch, breakfast, canteen, catering, cafe, dinner, scran, chip van, pie van, brekkie, brekky',
    pl: 'food truck*, foodtruck*, budka z jedzeniem, budka z burgerami, jedzeni*, obiad*, sniadani*, catering*, katering*, bufet*, gastronomi*',
    de: 'imbisswagen, foodtruck, wurstbude, pommesbude, burgerwagen, kaffeewagen, essen, mittagessen, fruhstuck, verpflegung, catering, imbiss, jause, brotzeit, znuni, zvieri, vesper, wurstelstand, wurstlstand, imbissbude, frittenbude, kantine',
    es: 'food truck, puesto de hamburguesas, puesto de comida, furgoneta de comida, chiringuito, comida, comer, desayuno, catering, cafeteria, bar, almuerzo',
  },
  supply: {
    en: 'electricity, power, plug, hook up, socket, showers, shower, toilets, fuel station, petrol station, dunny, dunnies, loo, loos, portaloo*, gas station, nearest servo, closest servo',
    pl: 'prad*, gniazdk*, prysznic*, toalet*, stacja paliw',
    de: 'strom, stromanschluss, steckdose*, dusche*, klo, toiletten, tankstelle',
    es: 'luz, corriente, enchufe*, ducha*, banos, aseos, gasolinera, bencinera, estacion de servicio, gasolineria, regadera, regaderas, sanitarios, tomacorriente*, toma de corriente, toma de luz',
  },
  isPaid: {
    en: 'event paid, trackday paid, track day paid, not paid, unpaid, did i pay already, did i pay yet, did i pay for it already, pay for it yet, pay for this yet, have i paid, i paid already, entry paid, fee paid, is it all paid, paid yet, paid it yet, paid for it yet, already paid, paid already, is it paid, transferred the money, sent the money, wired the money, is this paid, paid it, paid for it already',
    pl: 'nieoplacon*, niezaplacon*, nie zaplacil*, zaplacone, oplacone, zaplacony, oplacony, zaplacilem juz, juz zaplacilem, zrobilem przelew, zrobilam przelew, poszedl przelew, przelalem kase, przelalam kase, zaplacilam juz, juz zaplacilam, czy zaplacilem, czy zaplacilam, czy za * zaplac*, juz za * zaplac*',
    de: 'unbezahlt, nicht bezahlt, hab ich das bezahlt, startgeld bezahlt, nenngeld bezahlt, schon bezahlt, bereits bezahlt, schon gezahlt, schon uberwiesen, geld uberwiesen, startgeld uberwiesen, dafur uberwiesen, hab ich uberwiesen, habe ich uberwiesen, ist das bezahlt, ist es bezahlt, schon beglichen, scho bezahlt, scho zahlt, scho gezahlt, schon geblecht, scho uberwiesen',
    es: 'sin pagar, no he pagado, hice la transferencia, hecho la transferencia, transferi, he transferido, pague ya, lo pague, la inscripcion pagada, ya pagado, ya pagada, esta pagado, esta pagada, ya pague, ya lo pague, ya la pague, lo he pagado, he pagado ya, ya he pagado, ya lo he pagado, ya abone, ya lo abone, ya la abone, esta abonado, esta abonada, hice el deposito, ya deposite, ya transferi',
  },
  /** What the organiser gets, not what else a track day costs. */
  entryFee: {
    en: 'entry fee*, entries, entry',
    pl: 'wpisow*',
    de: 'startgeld*, nenngeld*, startgebuhr*, nenngebuhr*, teilnahmegebuhr*, teilnahmebeitrag, nennungsgeld*',
    es: 'inscripcion*',
  },
  /** Asks for the sum, not whether it is paid. */
  amountPaid: {
    en: 'what have i paid, how much have i paid, what i have paid, how much i have paid, what did i pay, how much did i pay',
    pl: 'ile juz zaplac*, ile zaplac*',
    de: 'was hab ich, was habe ich, was haben wir, was hab ich schon bezahlt, was habe ich schon bezahlt, wie viel hab ich schon bezahlt, wieviel hab ich schon bezahlt',
    es: 'cuanto he pagado, cuanto llevo pagado, que he pagado, cuanto pague',
  },
  /** By when riders must enter. */
  entryDeadline: {
    en: 'registration deadline, entry deadline, booking deadline, entries close, registration close, registration closes, rego close, rego closes',
    pl: 'koniec zapisow, termin zapisow, termin zgloszen*, zapisy do',
    de: 'anmeldeschluss, anmeldefrist, meldeschluss, nennschluss, nennungsschluss, anmeldeende, buchungsschluss',
    es: 'plazo de inscripcion, cierre de inscripcion*, cierran inscripcion*, cierran las inscripcion*',
  },
  /** By when the fee must be paid. */
  paymentDue: {
    en: 'payment due, payment deadline, due date for the payment',
    pl: 'termin platnosci, termin zaplaty',
    de: 'zahlungsfrist, zahlungsziel, zahlungstermin',
    es: 'plazo de pago, fecha de pago',
  },
  /** With `atLatest`, a question about the deadline. */
  enrolling: {
    en: 'sign up, signing up, sign myself up, signed up, register, registered, enrol, enroll, enter, entering, entries, book, booking, reserve',
    pl: 'zapis*, zglos*, zglasza*, zarezerwowac, zabukowac, bukowac',
    de: 'anmelden, angemeldet, anzumelden, einschreiben, nennen, buchen, gebucht, reservieren, agmeldet, agmaldet, ogmeldt, eingeschrieben',
    es: 'inscrib*, apuntar, apuntarme, apuntarse, apuntado, apuntada, reservar, registrarme, inscrito, inscrita, inscripto, inscripta, apartar lugar, apartar mi lugar, puedo anotarme, anotarme a, anotarme al, anotarme para',
  },
  atLatest: {
    en: 'by when, until when, till when, latest, deadline, cut off, cutoff, closing date, last day, last chance, how late, how much time do i have, how much time have i got, how long can i, how long do i have, when do i have to, when do i need to, when must i, can i still, too late',
    pl: 'do kiedy, najpozniej, ostateczn*, deadline, termin, do ktorego, ostatni dzien, ile mam czasu, ile mam jeszcze czasu, kiedy musze, kiedy mam, kiedy trzeba, moge jeszcze, mozna jeszcze, zdaze, za pozno',
    de: 'bis wann, spatestens, frist, deadline, stichtag, letzter tag, wie viel zeit hab ich, wieviel zeit hab ich, wie viel zeit habe ich, wie lange kann ich, wie lang kann ich, wann muss ich, wann muss man, kann ich noch, kann man noch, zu spat',
    es: 'hasta cuando, hasta que fecha, hasta que dia, a mas tardar, plazo, fecha limite, deadline, ultimo dia, como tarde, cuanto tiempo tengo, cuanto tiempo me queda, cuando tengo que, cuando hay que, para cuando, puedo todavia, todavia puedo, aun puedo, estoy a tiempo',
  },
  /** Nobody asks so for the end of an event. */
  mustBy: {
    en: 'by when do i have to, by when do i need to, until when do i have to',
    pl: 'do kiedy musze, do kiedy trzeba, do kiedy powinienem, do kiedy powinnam',
    de: 'bis wann muss ich, bis wann muss man, bis wann sollte ich',
    es: 'hasta cuando tengo que, para cuando tengo que, hasta cuando hay que',
  },
  mustI: {
    en: 'do i have to, do i need to, do i still have to, do i still need to, should i, must i',
    pl: 'musze, trzeba, powinienem, powinnam',
    de: 'muss ich, soll ich, sollte ich, brauch ich',
    es: 'tengo que, hay que, debo, deberia',
  },
  /** Whether and how a booking can be undone. */
  cancelling: {
    en: 'cancel, cancelling, cancellation, refund, refunded, money back, get my money back, call it off',
    pl: 'odwolac, odwolanie, rezygnacj*, zrezygnowac, zwrot, zwrotu, zwrot kasy, zwrot pieniedzy, anulowac, anulowanie',
    de: 'stornieren, storno, stornierung*, storniert, absagen, abmelden, geld zuruck, ruckerstatt*, erstattung*',
    es: 'cancelar, cancelacion*, anular, anulacion*, devolucion*, devuelven, reembolso*, reembolsan, reintegro*',
  },
  /** Who else is there, on the rider's side or on the track. */
  companions: {
    en: 'will * be there, is * gonna be there, is coming too, is coming to this, coming to this one too, coming as well, is going too, friend coming, friend going, mate coming, mate going, friend be there, mate be there, brother be there, who is coming, whos coming, who s coming, who is coming along, who else is coming, who else is going, who is going with me, whos going with me, whos with me, who s with me, who is with me, who comes along, coming with me, coming along, going with me, who else, who am i going with, who am i riding with, who will be there, whos there, anyone else, anybody else, who was there, who was with me, who came along, who did i go with, anyone coming, is my * coming',
    pl: 'tez jedzie, tez bedzie, kolega jedzie, kolega bedzie, kumpel bedzie, kumpel jedzie, tez przyjedzie, ktos jeszcze jedzie, ktos jeszcze, jedzie ktos, kto jedzie, kto jeszcze jedzie, kto ze mna, ktos ze mna, ze mna jedzie, jedzie ze mna, jada ze mna, kto jeszcze bedzie, kto bedzie, z kim jade, z kim bylem, z kim bylam, z kim jechal*, kto byl ze mna, moj * jedzie, mechanik jedzie, kto mi towarzyszy, kto przyjedzie, kto przyjezdza',
    de: 'kommt auch, fahrt auch mit, ist auch dabei, auch mitkommt, auch kommt, auch dabei ist, wer kommt mit, wer kommt noch mit, wer kommt alles mit, wer kommt noch, wer kommt alles, wer fahrt mit, wer fahrt noch mit, wer fahrt alles mit, wer ist dabei, wer war dabei, wer war noch dabei, wer war mit, mit wem war ich, wer ist noch dabei, wer ist alles dabei, wer noch, sonst noch jemand, sonst jemand, noch jemand, kommt jemand mit, fahrt jemand mit, mit wem fahr ich, mit wem fahre ich, kommt mit, kommt mein * mit, wer begleitet mich',
    es: 'viene tambien, va tambien, tambien viene, tambien va, si viene mi, va a venir mi, vendra mi, quien viene, quienes vienen, quien mas viene, quien va conmigo, quien viene conmigo, quien me acompana, quienes van, quien mas va, quien va, viene conmigo, vienen conmigo, va conmigo, con quien voy, con quien fui, quien fue conmigo, quien vino, viene mi, viene alguien, alguien viene, alguien mas',
  },
  entrants: {
    en: 'how many riders, how many people, how many bikes, how many others, number of riders, riders per group, how full, places left, spots left, places free, sold out, fully booked',
    pl: 'ilu zawodnikow, ile osob, ilu jezdzcow, ilu uczestnikow, ilu ludzi, ile motocykli bedzie, wolne miejsca, wolnych miejsc, ile miejsc, sa jeszcze miejsca',
    de: 'wie viele fahrer, wieviele fahrer, wie viele leute, wieviele leute, wie viele teilnehmer, wieviele teilnehmer, wie viele starter, teilnehmerzahl, freie platze, platze frei, noch platze, ausgebucht',
    es: 'cuantos pilotos, cuanta gente, cuantos somos, cuantas motos, cuantos participantes, plazas, quedan plazas, plazas libres, esta completo, cupos, hay cupo, queda cupo, quedan cupos, quedan lugares, lugares libres',
  },
  /** The way to the track. */
  journey: {
    en: 'how do i get there, how to get there, the way there, how far is the drive, how long is the drive, how far do i have to drive, how long do i have to drive, how far is it from home, from home, from my place, how long does it take to get there, how long to get there, how far to drive, driving time, the drive there, when do i have to leave, when do i need to leave, when should i leave, what time should i leave',
    pl: 'jak tam dojade, jak tam dojechac, jak daleko jest od domu, od domu, ode mnie, ile jedzie sie, ile sie jedzie, ile sie tam jedzie, jak dlugo sie jedzie, ile kilometrow mam na tor, dojazd, dojazdu, o ktorej wyjechac z domu, o ktorej musze wyjechac, o ktorej mam wyjechac',
    de: 'wie komm ich da hin, wie komme ich da hin, wie komme ich dahin, von mir zuhause, von zuhause, von zu hause, von daheim, anfahrt, anfahrtsweg, wie lange fahr ich hin, wie lange fahre ich hin, wie weit muss ich fahren, wie lange muss ich fahren, fahrzeit, wann muss ich losfahren, wann muss ich los, wann soll ich losfahren',
    es: 'desde casa, desde mi casa, cuanto se tarda en llegar, cuanto tardo en llegar, cuanto se tarda, cuantos kilometros hay hasta, a que hora tengo que salir de casa, cuando tengo que salir de casa, como llego',
  },
  coaching: {
    en: 'instructor, instructors, tuition, coaching on site, track coach',
    pl: 'instruktor*',
    de: 'instruktor*, instruktoren, fahrtrainer, trainer vor ort',
    es: 'instructor*, monitor, monitores',
  },
  /** What riders pay for on the way. */
  travelling: {
    en: 'travel, travelling, traveling, toll, tolls, ferry, vignette',
    pl: 'dojazd*, podroz*, autostrad*, winiet*, prom',
    de: 'anfahrt, anreise, reise, reisekosten, fahrtkosten, maut, vignette, fahre, autobahnpickerl',
    es: 'viaje*, peaje*, desplazamiento*, ferry',
  },
  /** Where exactly it is, as for a navigation system. */
  address: {
    en: 'address, postcode, post code, zip code, sat nav, satnav, directions, coordinates, street, eircode',
    pl: 'adres, adresu, adresem, ulica, wspolrzedne, do nawigacji, dokladnie to jest',
    de: 'adresse, anschrift, postleitzahl, strasse, furs navi, ins navi, navi',
    es: 'la direccion del, direccion del circuito, cual es la direccion, dame la direccion, direccion exacta, codigo postal, coordenadas, navegador, direccion del autodromo',
  },
  /** "Will it rain?" looks ahead, even on the page of a session. */
  ahead: {
    en: 'will it, will there, is it going to, going to rain, gonna rain, forecast',
    pl: 'bedzie, ma byc, ma padac, zapowiada*, prognoz*',
    de: 'wird es, wirds, wird das, wird heute, wird noch, vorhersage, vorhergesagt',
    es: 'va a, llovera, hara, pronostico, prevision',
  },
  /** "The next one after this" is the next one. */
  afterThis: {
    en: 'next one after this, next after this, next one after that, next event after this, next one after today',
    pl: 'nastepny po tym, nastepne po tym, nastepna po tej, kolejny po tym',
    de: 'nachste nach dem, nachste nach diesem, nachster nach dem, nachste danach, nachster danach',
    es: 'siguiente a esta, siguiente a este, siguiente despues de esta, siguiente despues de este, proxima despues de esta',
  },
  /** Compares prices, as "cheaper" does. */
  dearer: {
    en: 'more expensive, dearer, pricier, cost more, costs more',
    pl: 'drozsz*, drozej, wiecej kosztuje',
    de: 'teurer, teurere, teureres, kostet mehr, mehr gekostet',
    es: 'mas caro que, mas cara que, cuesta mas, costo mas',
  },
  /** More than one event, even on the page of one. */
  severalEvents: {
    en: 'track days, trackdays, events, races, bookings, entries, weekends',
    pl: 'dni torowe, dni torowych, dni na torze, wydarzenia, wydarzen, imprezy, imprez, treningi, treningow, wszystkie wyjazdy, wyjazdow, wyscigi, track daye, trackdaye, trackdayow',
    de: 'trackdays, track days, events, veranstaltungen, fahrtage, renntage, rennen, termine, startgelder, nenngelder',
    es: 'eventos, rodadas, track days, trackdays, tandas, carreras, inscripciones, dias de circuito, dias de pista, competencias',
  },
} satisfies Record<string, Texts>
