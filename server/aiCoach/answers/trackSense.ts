/** What holds on every track: riding in wind, where overtaking works, and the evening before a track day. */

import { anyOf } from '../questions/askingHow'
import type { Further } from './furtherAsked'
import { dinnerBefore } from './meals'
import type { Basic } from './trackDayBasics'

/**
 * Broad on purpose of use: "eat" and "food" fit as well as "dinner", so trackSense takes it only
 * beside a pattern for the time, bedtime in one entry and eveningBefore in another. Like the other
 * patterns here it has a line each for English, German, Polish and Spanish, spelled without
 * accents ("zjesc", "fruh"). A question must be in plain letters too, or its accented words are
 * missed.
 */
const eveningMeal = anyOf([
  'dinner|supper|eat|food|meal',
  'abendessen|ess(en)?|iss|abendbrot|znacht',
  'kolacj\\w*|zjesc|jesc',
  'cenar?|cen[eo]|comer',
])
/**
 * Asks for a time to sleep, with the question word before or after the bed. In English up to six
 * words may stand between when the question word leads: "when should i eat and go to bed" has
 * exactly six. The other way round the gap is three words at most, which keeps out a "when" from a
 * later clause. "Bedtime" counts without a question word. With eveningMeal beside it, the entry
 * answers dinner and sleep in one text.
 */
const bedtime = anyOf([
  '(when|what time|how early|how late|best time) (\\w+ ){0,6}(bed|sleep)|(bed|sleep) (\\w+ ){0,3}(when|what time)|bed ?time',
  '(wann|wie ?viel uhr|wie (fruh|spat)) (\\w+ ){0,6}(bett|schlafen|schlafn|pennen|heia)|(bett|schlafen) (\\w+ ){0,2}wann',
  '(o ktorej|kiedy|jak wczesnie) (\\w+ ){0,5}(spac|lozka|polozyc)|(spac|lozka) (\\w+ ){0,2}(o ktorej|kiedy)',
  '(a que hora|cuando|a q hora|que hora) (\\w+ ){0,6}(cama|dormir\\w*|duermo|acostar\\w*|acuest\\w*)|(cama|dormir) (\\w+ ){0,2}(a que hora|cuando)',
])

/**
 * The negation must stand close to the sleep word, so that "sleep" alone doesn't count. "can ?t"
 * and "don ?t" expect the apostrophe to be gone or turned into a space: "can t get to sleep" fits
 * with "get to" in the gap. German has a second branch with the verb first, because there the
 * negation often follows it, as in "ich schlafe so schlecht". Set phrases such as "lying awake" or
 * "insomnia" need no negation.
 */
const sleepless = anyOf([
  '(can ?t|cannot|can not|never|hardly|barely|trouble|struggle\\w*|don ?t) (\\w+ ){0,3}(sleep\\w*|nod off|drop off)|(lie|lying) awake|insomnia|toss\\w* and turn\\w*|sleepless',
  '(nicht|kaum|nie|schlecht|ned|net|nimmer) (\\w+ )?(ein)?(schlaf\\w*|penn\\w*)|schlaf\\w* (\\w+ ){0,5}(nicht|kaum|nie|schlecht|ned|net)|kein auge|wach ?lieg\\w*|lieg\\w* (\\w+ )?wach|schlaflos\\w*',
  '(nie|trudno|zle|ledwo) (\\w+ ){0,2}(spie|spac|zasn\\w*|zasyp\\w*)|bezsenn\\w*|oka nie zmruz\\w*|nie zmruz\\w*',
  '(no|apenas|mal|nunca) (\\w+ ){0,3}(duerm\\w*|dormir|peg\\w+ (el )?ojo)|insomnio|en vela|desvel\\w*',
])
const eveningBefore = anyOf([
  '(night|evening|day) before (\\w+ )?(track|riding|race|it|i ride|event)|(night|evening) before(?= [|])|dinner before',
  'abend (davor|vorher|vor (dem|der|m) \\w*(tag|fahren|strecke|rennen))|abends davor|am vorabend',
  'wieczor(em)? przed|(na )?kolacje przed|dzien przed (torem|jazda|track ?day)',
  '(noche|cena|cenar|dia) (de )?antes|antes de(l| la| una)? (rodada|circuito|carrera) (\\w+ ){0,2}cen\\w+',
])

/** "And in the morning, before the first session?" */
const theMorning: Further = {
  said: anyOf([
    'morning|breakfast|before (the )?first|wake up|get up',
    'morgens?|fruh|fruhstuck\\w*|vor (dem|der) ersten|aufsteh\\w*',
    'rano|sniadani\\w*|przed pierwsz\\w*|wstac',
    'manana|desayun\\w*|antes de la primera|levant\\w*',
  ]),
  text: {
    en: 'In the morning a light breakfast two to three hours before the first session, such as porridge or bread with honey, and water in small sips. Just before you go out, warm up for five minutes; ride the first laps at an easy pace.',
    pl: 'Rano lekkie śniadanie dwie–trzy godziny przed pierwszą sesją, na przykład owsianka albo chleb z miodem, i woda małymi łykami. Tuż przed wyjazdem pięć minut rozgrzewki; pierwsze okrążenia jedź spokojnie.',
    de: 'Morgens ein leichtes Frühstück zwei bis drei Stunden vor der ersten Session, zum Beispiel Haferbrei oder Brot mit Honig, und Wasser in kleinen Schlucken. Kurz vor dem Rausfahren fünf Minuten aufwärmen; die ersten Runden ruhig fahren.',
    es: 'Por la mañana, un desayuno ligero dos o tres horas antes de la primera tanda, como avena o pan con miel, y agua a sorbos pequeños. Justo antes de salir, cinco minutos de calentamiento; las primeras vueltas, con calma.',
  },
}

/**
 * The meal by name, whatever is said of it. The German word may have letters on both sides, so
 * compounds and inflected forms count too.
 */
const breakfast = anyOf([
  'breakfast|brekk(ie|y)',
  '\\w*fruhstuck\\w*',
  'sniadani\\w*',
  'desayun\\w*',
])
/**
 * Tells a wish for advice from a mere mention of breakfast. "What should i have for breakfast"
 * fits, with four words in the gap; "breakfast was cold" has neither an asking word before it nor
 * "before", "ideas" or "enough" after it. "What time is breakfast" fits as well, since "what" is
 * enough here; servedThere then takes it out by "what time is". Whoever widens this pattern has to
 * look at servedThere too.
 */
const whatToHave = anyOf([
  '(what|which|how much|should|need|skip|enough|good) (\\w+ ){0,7}(breakfast|brekk(ie|y))|(breakfast|brekk(ie|y)) (\\w+ ){0,2}(before|ideas?|enough)',
  '(was|wie ?viel|soll\\w*|muss|ohne|gut\\w*) (\\w+ ){0,7}\\w*fruhstuck\\w*|fruhstuck\\w* (\\w+ ){0,2}(vor|reicht|gut)',
  '(co|ile|jaki\\w*|czy|bez|dobre) (\\w+ ){0,5}sniadani\\w*|sniadani\\w* (\\w+ )?przed',
  '(que|q|cuanto|debo|sin|buen) (\\w+ ){0,4}desayun\\w*|desayun\\w* (\\w+ )?antes',
])
/** These ask whether there is any, and for how much. */
const servedThere = anyOf([
  'includ\\w*|coming|where|served?|hotel|cost\\w*|price|pay|paid|did|had|is there|(what time|when) (is|do|does)',
  'inbegriffen|dabei|wo|hotel|kostet\\w*|preis|bezahlt|hab|hatte|war|gibt es|wann gibt',
  'w cenie|gdzie|hotel\\w*|kosztuj\\w*|cen[ay]|\\w+l[ea]m|byl\\w*|jest|o ktorej',
  'inclu\\w*|donde|hotel|cuesta|precio|pag\\w*|desayune|hay|a que hora',
])

/**
 * Shared by the entries on eating and on drinking. In English the two words are enough and no
 * event need follow, unlike in eveningBefore. German wants "davor", "vorher" or the like, or "vor"
 * with what comes after it: "tag vor dem renntag" fits through the ending "tag".
 */
const dayBefore = anyOf([
  'day before',
  'tags? (davor|zuvor|vorher|vor (de[mr]|einem?|m) (\\w+ )?(fahren|strecke|rennen|event|\\w*tag))|vortag',
  'dzien (przed|wczesniej)|w przeddzien|dniu przed',
  '(dia|el) (de )?antes|dia anterior|vispera',
])
/**
 * Needs a question word or a "should" ahead of the food, so a report such as "i ate pasta the day
 * before" asks for nothing and gets no advice. The gap is up to five words in English, German and
 * Polish, but one in Spanish. Forms are listed rather than left open: "ess(en|e|t)?" stands for
 * "ess", "essen", "esse" and "esst".
 */
const eating = anyOf([
  '(what|how|should|do i|can i) (\\w+ ){0,5}(eat|food|meals?)',
  '(was|wie|soll|darf|kann) (\\w+ ){0,5}(iss|ess(en|e|t)?)',
  '(co|jak|czy|ile) (\\w+ ){0,5}(z?jesc|jem|jedzeni\\w*)',
  '(que|q|debo|tengo que) (\\w+ )?(com(o|er|emos))',
])
/**
 * Built like eating, with the drink in place of the food. "What should i eat and drink the day
 * before" fits both patterns, with four words before "drink". The entry for eating stands first in
 * trackSense, and its text names the two litres of water as well, so keep that amount the same in
 * both texts.
 */
const drinking = anyOf([
  '(what|how much|should|do i|when) (\\w+ ){0,5}drink\\w*',
  '(was|wie ?viel|soll|muss|wann) (\\w+ ){0,5}trink\\w*',
  '(co|ile|czy|kiedy|mam) (\\w+ ){0,5}(w?ypic|pic|pije)',
  '(que|q|cuanto|cuanta|debo|tengo que|cuando) (\\w+ ){0,4}beb(o|er)',
])
/**
 * Takes questions away from the two entries built on dayBefore. Dinner has an entry of its own
 * with eveningBefore, a question about beer or wine wants more than a plan for meals, and a look
 * back is no wish for advice: "what did i eat the day before" fits dayBefore and eating, and only
 * "did i" stops it. In Polish the past shows in the verb's ending, so `\w+l[ea]m` catches forms
 * such as "jadlem" and "pilam".
 */
const ofEvening = anyOf([
  'dinner|supper|evening|night|did i|beers?|wine|alcohol',
  'abend\\w*|nacht|hab ich|bier\\w*|wein|alkohol',
  'kolacj\\w*|wieczor\\w*|\\w+l[ea]m|piw\\w*|win[ao]|alkohol\\w*',
  'cen(a|ar|o)|noche|comi|bebi|cervezas?|vino|alcohol',
])

/**
 * The patterns in `told` have to fit together: "how" or "ride" in the wind entry would alone fit
 * nearly every question. "Should i change my line in wind" meets all three. `not` removes
 * neighbours with the same words, such as "how windy will it be", which wants a forecast. For
 * overtaking, the lookbehind keeps "where can i overtake without losing time" while "losing"
 * elsewhere rules a question out. Four entries share the one theMorning object, so a change to it
 * reaches all four; the breakfast entry has no need of it.
 */
export const trackSense: Basic[] = [
  {
    told: [breakfast, whatToHave],
    not: servedThere,
    text: {
      en: 'Something light two to three hours before your first session: porridge, or bread with honey or an egg, and a glass of water; coffee if you are used to it. If you can’t eat that early, have a banana half an hour before you go out: on an empty stomach you tire sooner.',
      pl: 'Coś lekkiego dwie–trzy godziny przed pierwszą sesją: owsianka albo chleb z miodem lub jajkiem i szklanka wody; kawa, jeśli pijesz ją na co dzień. Jeśli tak wcześnie nic nie wchodzi, zjedz banana pół godziny przed wyjazdem: na pusty żołądek szybciej przychodzi zmęczenie.',
      de: 'Etwas Leichtes zwei bis drei Stunden vor der ersten Session: Haferbrei oder Brot mit Honig oder Ei und ein Glas Wasser; Kaffee, wenn du ihn gewohnt bist. Bringst du so früh nichts runter, iss eine halbe Stunde vor dem Rausfahren eine Banane: Mit leerem Magen wirst du schneller müde.',
      es: 'Algo ligero dos o tres horas antes de la primera tanda: avena, o pan con miel o huevo, y un vaso de agua; café, si lo tomas a diario. Si tan temprano no te entra nada, come un plátano media hora antes de salir: con el estómago vacío te cansas antes.',
    },
  },
  {
    told: [
      sleepless,
      anyOf([
        '(before|ahead of) (\\w+ ){0,3}(track\\w*|rac\\w*|rid\\w*|event|day|it|big)|how|what|tips?|any|help|nerv\\w*|wired|excited',
        'vor\\w*|davor|abend|wie|was|tipps?|nervos\\w*|aufgeregt',
        'przed|jak|co|rad[ay]|nerw\\w*|stres\\w*|emocj\\w*',
        'antes|como|que|consejos?|nervi\\w*|truco',
      ]),
    ],
    not: anyOf([
      'last night|today|tonight i (slept|have)|slept|can i (still )?ride|since|weeks?',
      'letzte nacht|heute nacht|geschlafen|gschlofen|kann ich (\\w+ )?fahren|seit|wochen',
      'tej nocy|dzis\\w*|spalem|spalam|moge (\\w+ )?jechac|od (kilku|tygodni)',
      'anoche|esta noche no (he|pude)|he dormido|dormi|puedo (\\w+ )?rodar|hace (dias|semanas)',
    ]),
    text: {
      en: 'Don’t fight for sleep: lie still with your eyes closed and breathe out slowly; that rests you too. If you are still awake after 20 minutes, get up, write down what keeps going round your head, and go back to bed. One short night costs you little if the one before was good; only if you hardly slept at all, don’t ride.',
      pl: 'Nie walcz o sen: leż spokojnie z zamkniętymi oczami i rób powolny wydech, to też daje odpoczynek. Jeśli po 20 minutach nadal nie śpisz, wstań, zapisz to, co kręci się w głowie, i wróć do łóżka. Jedna krótka noc niewiele kosztuje, jeśli poprzednia była dobra; tylko po nocy prawie bez snu nie jedź.',
      de: 'Kämpf nicht um den Schlaf: Lieg ruhig mit geschlossenen Augen und atme langsam aus, auch das erholt. Bist du nach 20 Minuten noch wach, steh auf, schreib auf, was dir im Kopf herumgeht, und leg dich wieder hin. Eine kurze Nacht kostet wenig, wenn die davor gut war; nur nach einer fast ohne Schlaf fahr nicht.',
      es: 'No luches por dormir: con los ojos cerrados, sin moverte y soltando el aire despacio también se descansa. Si a los 20 minutos sigue sin venir el sueño, levántate, apunta lo que te da vueltas en la cabeza y vuelve a la cama. Una noche corta cuesta poco si la anterior fue buena; solo si casi no has dormido nada, no ruedes.',
    },
  },
  {
    told: [bedtime, eveningMeal],
    text: {
      en: 'Eat a light dinner with rice, pasta or potatoes, about three hours before you sleep, and drink no alcohol. Be in bed by nine or ten: a track day begins early, and eight hours of sleep do more for your pace than any setting.',
      pl: 'Zjedz lekką kolację z ryżem, makaronem albo ziemniakami, około trzech godzin przed snem, i nie pij alkoholu. Połóż się między 21 a 22: dzień na torze zaczyna się wcześnie, a osiem godzin snu daje więcej niż każde ustawienie.',
      de: 'Iss abends etwas Leichtes mit Reis, Nudeln oder Kartoffeln, etwa drei Stunden vor dem Schlafen, und trink keinen Alkohol. Geh zwischen 21 und 22 Uhr ins Bett: Ein Tag auf der Strecke beginnt früh, und acht Stunden Schlaf bringen mehr als jede Einstellung.',
      es: 'Cena ligero, con arroz, pasta o patata, unas tres horas antes de dormir, y no bebas alcohol. Acuéstate entre las 21 y las 22: un día de circuito empieza temprano, y ocho horas de sueño dan más que cualquier reglaje.',
    },
    more: [theMorning],
  },
  {
    told: [dayBefore, eating],
    not: ofEvening,
    text: {
      en: 'The day before, eat as usual and nothing new: plenty of rice, pasta, potatoes or bread, with little fat. Drink about two litres of water over the day and no alcohol, and have your dinner three hours before you sleep.',
      pl: 'Dzień wcześniej jedz jak zwykle i nic nowego: dużo ryżu, makaronu, ziemniaków albo chleba, mało tłuszczu. W ciągu dnia wypij około dwóch litrów wody, bez alkoholu, a kolację zjedz trzy godziny przed snem.',
      de: 'Iss am Tag davor wie gewohnt und nichts Neues: viel Reis, Nudeln, Kartoffeln oder Brot, wenig Fett. Trink über den Tag etwa zwei Liter Wasser und keinen Alkohol, und iss drei Stunden vor dem Schlafen zu Abend.',
      es: 'El día antes come como siempre y nada nuevo: bastante arroz, pasta, patata o pan, con poca grasa. Bebe unos dos litros de agua a lo largo del día, nada de alcohol, y cena tres horas antes de dormir.',
    },
    more: [theMorning],
  },
  {
    told: [dayBefore, drinking],
    not: ofEvening,
    text: {
      en: 'Drink more from the day before on: about two litres of water spread over the day, a glass every hour or so, and no alcohol. Whoever begins only at the track arrives thirsty.',
      pl: 'Pij więcej już dzień wcześniej: około dwóch litrów wody rozłożonych na cały dzień, mniej więcej szklankę na godzinę, i bez alkoholu. Kto pije dopiero na torze, zaczyna jazdę już z pragnieniem.',
      de: 'Trink schon am Tag davor mehr: etwa zwei Liter Wasser über den Tag verteilt, ungefähr ein Glas pro Stunde, und keinen Alkohol. Wer erst an der Strecke anfängt, kommt durstig an.',
      es: 'Bebe más ya desde el día antes: unos dos litros de agua repartidos por el día, más o menos un vaso por hora, y nada de alcohol. Quien empieza en el circuito llega ya con sed.',
    },
    more: [theMorning],
  },
  { told: [eveningBefore, eveningMeal], text: dinnerBefore, more: [theMorning] },
  {
    told: [
      anyOf([
        '(where|best (place|spot|corner)s?|which (corner|turn)s?) (\\w+ ){0,7}(overtak\\w*|pass (\\w+ )?(people|someone|somebody|others|riders?|them|here|safely))',
        '(wo|an welcher stelle|welche (kurve|stelle)) (\\w+ ){0,7}(uberhol\\w*|vorbei)',
        '(gdzie|w ktorym (miejscu|zakrecie)) (\\w+ ){0,6}(wyprzedz\\w*)',
        '(donde|en que (curva|sitio|punto)) (\\w+ ){0,6}(adelant(ar|o|as|a)|pasar a)',
      ]),
    ],
    not: anyOf([
      'did|was|were|me|got|(?<!without )(lose|losing)|notes?|noted',
      'wurde|habe?|hat|haben|war|mich|notiert|notiz\\w*',
      'mnie|\\w+li|\\w+(lem|lam)|notat\\w*',
      'me (adelant|pas)\\w+|han|adelantaron|notas?|anot\\w+',
    ]),
    text: {
      en: 'Where overtaking works best here is not recorded. On any track: on the brakes at the end of a long straight, or on the drive out of a slow corner, with plenty of room. The rules of the organizer come first: many allow it on straights only.',
      pl: 'Nie zapisano, gdzie najlepiej się tu wyprzedza. Na każdym torze: na hamowaniu na końcu długiej prostej albo na wyjściu z wolnego zakrętu, z dużym zapasem miejsca. Najpierw obowiązują zasady organizatora: często wolno tylko na prostych.',
      de: 'Wo man hier am besten überholt, ist nicht eingetragen. Auf jeder Strecke gilt: beim Anbremsen am Ende einer langen Geraden oder beim Herausbeschleunigen aus einer langsamen Kurve, mit viel Platz. Zuerst gelten die Regeln des Veranstalters: Oft ist es nur auf Geraden erlaubt.',
      es: 'No está anotado dónde se adelanta mejor aquí. En cualquier circuito: en la frenada al final de una recta larga o a la salida de una curva lenta, con mucho espacio. Primero mandan las normas del organizador: a menudo solo se permite en las rectas.',
    },
  },
  {
    told: [
      anyOf([
        'wind(y)?|gusts?|gusty|(head|tail|side|cross) ?wind',
        'wind(ig|et|s)?|boen?|boig|(gegen|rucken|seiten)wind|blast',
        'wiatr\\w*|wietrz(e|n\\w+)|wieje|podmuch\\w*',
        'viento|ventoso|rachas?|rafagas?',
      ]),
      anyOf([
        'straights?|ride|riding|line|watch out|careful|brak\\w*',
        'geraden?|fahr\\w*|linie|aufpassen|achten|brems\\w*',
        'prost\\w+|jechac|jezdzic|jade|jazd\\w*|lini\\w+|uwazac|ham\\w+',
        'rectas?|rodar|ruedo|pilot\\w+|trazada|cuidado|fren\\w+|ir',
      ]),
      anyOf([
        'should|how|what|anything|do i|change|tips?',
        'soll\\w*|wie|was|muss|andern?|tipps?|worauf',
        'jak|co|czy|cos|powinien\\w*|zmienic',
        'debo|deberia|como|que|algo|cambi\\w+|hay que|tengo que',
      ]),
    ],
    not: anyOf([
      'will (it|there)|forecast|it was|was it|did|were|rid(e|ing) (at all|today)|can i|safe|setup|suspension|pressures?|noise|wind (speed|noise)',
      'wird|vorhersage|war|hat|kann ich|setup|fahrwerk|druck|windig wird',
      'bedzie|prognoz\\w*|byl\\w*|moge|mozna|ustawien\\w*|zawieszeni\\w*|cisnieni\\w*',
      'hara|habra|pronostico|hizo|habia|puedo|reglaje\\w*|suspension|presion\\w*',
    ]),
    text: {
      en: 'In wind, tuck in behind the screen and keep your hands loose: whoever grips the bars passes every gust on to the motorcycle. Leave some room to the edge of the track. With a tailwind you arrive faster, so brake a little earlier; with a headwind don’t move the marker. If gusts push you off your line, come in.',
      pl: 'Przy wietrze schowaj się za szybą i trzymaj ręce luźno: kto ściska kierownicę, przenosi każdy podmuch na motocykl. Zostaw zapas do krawędzi toru. Z wiatrem w plecy dojeżdżasz szybciej, więc hamuj trochę wcześniej; przy wietrze w twarz nie przesuwaj punktu. Jeśli podmuchy spychają Cię z linii, zjedź.',
      de: 'Mach dich bei Wind hinter der Scheibe klein und halt die Hände locker: Wer den Lenker festklammert, gibt jede Böe ans Motorrad weiter. Lass etwas Platz zum Streckenrand. Mit Rückenwind kommst du schneller an, also brems etwas früher; bei Gegenwind lass den Bremspunkt, wo er ist. Drücken dich Böen von der Linie, fahr rein.',
      es: 'Con viento, acóplate tras la cúpula y lleva las manos sueltas: si aprietas el manillar, pasas cada racha a la moto. Deja margen hasta el borde de la pista. Con viento a favor llegas más rápido, así que frena un poco antes; con viento en contra no muevas la referencia. Si las rachas te sacan de la trazada, entra a boxes.',
    },
  },
]
