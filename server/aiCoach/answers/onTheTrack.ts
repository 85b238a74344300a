/** How to behave among others: joining and leaving the track, somebody close behind, and after a fall. */

import { anyOf } from '../questions/askingHow'
import { overKerbs } from './kerbs'
import { makingRoom } from './lettingPast'
import { asking, type Basic } from './trackDayBasics'

/**
 * Holds fixed advice as data: patterns that recognize a question about conduct on the track,
 * paired with an answer in English, Polish, German and Spanish. Nothing is computed from a rider's
 * records here. The three patterns above the list serve the safety car entry, where the first two
 * together recognize the question and the third picks a narrower reply. `anyOf` takes its strings
 * by language, and they are spelled in lower case without accents, so a new word has to be spelled
 * that way too.
 */
const safetyCar = anyOf([
  '(safety|pace) ?(car|bike)',
  'sicherheits(auto|fahrzeug)|fuhrungsfahrzeug',
  'samochod\\w* bezpieczenstwa|(safety|pace) ?car\\w*',
  'coche de seguridad',
])
/**
 * Separates a question about what to do from a mere mention of the safety car. "What should i do
 * behind the safety car" fits because up to three words may stand between "what" and "do", here
 * "should i". "What s the safety car" fits through the bare "s", which is what remains of "what's"
 * once the apostrophe is gone. Polish "czy" opens any yes-or-no question, so that one word is
 * enough there. Being this broad, the pattern is paired with `safetyCar` and with a `not` list
 * that names counts, durations and past events, as in "how many laps was the safety car out".
 */
const doingThere = anyOf([
  'what (\\w+ ){0,3}(do|does|happens)|what (is|s) (a|the) (safety|pace)|how (do|should|must) i|(can|may|must|should|do) i|allowed|rules?',
  'was (\\w+ )?(mach\\w*|tu\\w*|soll|muss|passiert|ist|bedeutet)|(wie (\\w+ )?verhalt\\w*)|darf (ich|man)|muss (ich|man)|regeln?',
  'co (\\w+ ){0,2}(z?robi\\w*|to|znaczy)|jak (\\w+ )?zachow\\w*|czy|moge|wolno|mozna|zasady',
  'que (hago|debo|hay que|tengo que|pasa|es|significa)|como (\\w+ )?(actu|comport)\\w*|puedo|se puede|normas|reglas',
])
/**
 * Serves the `more` part of the safety car entry, for a question that asks about overtaking in
 * particular. "Can i overtake behind the safety car" fits `safetyCar`, fits `doingThere` by "can
 * i", and fits this by "overtake", so the short "no" suits it better than the whole procedure. The
 * open endings cover inflected forms, such as Polish "wyprzedzam" and "wyprzedzać" without its
 * accent. German also has an open beginning, which lets compounds through.
 */
const passing = anyOf([
  'overtak\\w*|pass',
  '\\w*uberhol\\w*|vorbei(fahren)?',
  'wyprzedz\\w*',
  'adelant\\w*|pasar(lo)?',
])

/**
 * Where `told` holds two patterns, they narrow each other: "how close should i follow" has "how
 * close" for the first and "follow" for the second. `not` names words of a different question, so
 * "how close am i behind the rider ahead" is about a result, by "am i". Past tense is spelled "he
 * was" or "there was" in these lists, since a bare "was" is also the German "what" and would shut
 * out German questions. The crash patterns for German and Polish allow a literal bar between the
 * question and its condition. An entry written here needs its text in all four languages.
 */
export const onTheTrack: Basic[] = [
  makingRoom,
  {
    told: [safetyCar, doingThere],
    not: anyOf([
      'how (many|long|often|fast)|was (there|it|that|my|i|lap)|were|did|because|when (is|was)|time',
      'wie ?(viele?|lange?|oft|schnell)|war|gab|hatte\\w*|wegen|zeit',
      'ile|byl\\w*|dlaczego|czemu|przez|czas',
      'cuant[oa]s?|hubo|habia|fue|por que|tiempo',
    ]),
    text: {
      en: 'When the safety car is out, mostly after a fall, slow down, don’t overtake, and close up calmly behind it, in your place. Swerve nowhere and brake gently, as the others are close. You race again at the green flag; the briefing says from which line on you may pass.',
      pl: 'Gdy na torze jest safety car, zwykle po upadku, zwolnij, nie wyprzedzaj i spokojnie dojedź do stawki za nim, na swoim miejscu. Nie jedź slalomem i hamuj łagodnie, bo inni są blisko. Ścigasz się znów po zielonej fladze; na odprawie powiedzą, od której linii wolno wyprzedzać.',
      de: 'Ist das Safety Car draußen, meist nach einem Sturz, werd langsamer, überhol nicht und schließ ruhig dahinter auf, auf deinem Platz. Fahr keine Schlangenlinien und brems sanft, denn die anderen sind dicht bei dir. Das Rennen geht bei der grünen Flagge weiter; ab welcher Linie du überholen darfst, sagt die Fahrerbesprechung.',
      es: 'Con el safety car en pista, casi siempre tras una caída, afloja, no adelantes y acércate con calma a la fila que va detrás, en tu puesto. No zigzaguees y frena suave, porque los demás van muy cerca. La carrera sigue con la bandera verde; desde qué línea se puede adelantar lo dicen en el briefing.',
    },
    more: [
      {
        said: passing,
        text: {
          en: 'No, nobody overtakes behind the safety car, not even a slower rider, until the green flag is out.',
          pl: 'Nie, za safety carem nikt nie wyprzedza, nawet kogoś wolniejszego, aż do zielonej flagi.',
          de: 'Nein, hinter dem Safety Car überholt niemand, auch keinen Langsameren, bis die grüne Flagge kommt.',
          es: 'No, detrás del safety car nadie adelanta, ni siquiera a alguien más lento, hasta la bandera verde.',
        },
      },
    ],
  },
  {
    told: [
      anyOf([
        'what (\\w+ ){0,3}(if|when) i (\\w+ )?(crash|fall|come off|bin it|go down)|(if|when) i (\\w+ )?(crash|fall off|come off|go down) (\\w+ ){0,3}what',
        'was (\\w+ ){0,4}([|] )?(wenn|falls) (ich|i|es mich) (\\w+ ){0,4}(sturz\\w*|hinfall\\w*|flieg\\w*|hinleg\\w*|abflieg\\w*|hinhaut)',
        'co (\\w+ ){0,4}([|] )?(jak|jesli|gdy|kiedy) (\\w+ ){0,2}(upadn\\w*|wywal\\w*|wywroc\\w*|gleb\\w*|spadn\\w*)',
        'que (\\w+ ){0,4}si (\\w+ )?(caigo|caes|voy al suelo|caer)',
      ]),
    ],
    text: {
      en: 'Let go of the motorcycle and slide, flat and loose, until you have surely stopped. Then look for traffic before you move: if you can walk, go straight behind the barrier, away from the line, and leave the motorcycle to the marshals. If anything hurts, stay lying and wait for them. Have yourself and the motorcycle checked before you ride on.',
      pl: 'Puść motocykl i ślizgaj się płasko i luźno, aż na pewno się zatrzymasz. Zanim się ruszysz, sprawdź, czy nikt nie jedzie: jeśli możesz chodzić, idź prosto za barierę, z dala od linii, a motocykl zostaw sędziom. Jeśli coś boli, leż i czekaj na nich. Zanim znów pojedziesz, niech ktoś sprawdzi Ciebie i motocykl.',
      de: 'Lass das Motorrad los und rutsch flach und locker, bis du sicher stillliegst. Schau nach Verkehr, bevor du dich bewegst: Kannst du gehen, dann geradewegs hinter die Absperrung, weg von der Linie; das Motorrad überlass den Streckenposten. Tut etwas weh, bleib liegen und warte auf sie. Lass dich und das Motorrad ansehen, bevor du weiterfährst.',
      es: 'Suelta la moto y deslízate, con el cuerpo plano y suelto, hasta pararte del todo. Antes de moverte, mira si viene alguien: si puedes andar, ve directo detrás de la barrera, lejos de la trazada, y deja la moto a los comisarios. Si algo duele, no te levantes y espéralos. Antes de volver a rodar, que os revisen a ti y a la moto.',
    },
  },
  {
    told: [
      anyOf([
        '(chas|push|pressur|hound)\\w* me|on my (tail|back wheel|rear wheel)|(close|right|glued|stuck) (\\w+ )?behind me|breathing down',
        '(sitz|hang|kleb|fahr|drangel)\\w* (\\w+ ){0,3}(im nacken|am (hinterrad|heck))|(im nacken|am (hinterrad|heck)) (\\w+ )?(sitz|hang|kleb)\\w*|drangel\\w*|(dicht|direkt|knapp|eng) hinter mir',
        'na ogonie|goni mnie|mnie goni|siedzi (\\w+ )?(za mna|na karku)|na karku siedzi',
        'me (persig|presion|apriet|achuch)\\w*|pegad[oa] (a mi|atras|detras)|a (mi )?rueda|detras mio',
      ]),
      anyOf([
        'what|how|should|do i',
        'was|wie|soll\\w*|muss',
        'co|jak|czy|powin\\w+',
        'que|como|debo|tengo que',
      ]),
    ],
    not: anyOf([
      '(it|he|she|who|there) was|did|lap ?time',
      'war|hat|zeit',
      'byl|wczoraj|czas',
      'fue|ayer|tiempo',
    ]),
    text: {
      en: 'Ride on exactly as before: your line, your pace, your braking points. Don’t look back, don’t brake early and don’t swerve to let anybody past; whoever is behind has to find a safe way. If it makes you nervous, ease off on the next straight, or ride through the pit lane for a gap.',
      pl: 'Jedź dokładnie tak jak dotąd: swoją linią, swoim tempem, ze swoimi punktami hamowania. Nie oglądaj się, nie hamuj wcześniej i nie zjeżdżaj gwałtownie; bezpieczną drogę musi znaleźć ten z tyłu. Jeśli Cię to denerwuje, odpuść na następnej prostej albo przejedź przez aleję serwisową.',
      de: 'Fahr genau weiter wie bisher: deine Linie, dein Tempo, deine Bremspunkte. Schau nicht zurück, brems nicht früher und weich nicht aus; wer hinten ist, muss sicher vorbeifinden. Macht es dich nervös, nimm auf der nächsten Geraden Gas weg oder fahr durch die Boxengasse, dann hast du Abstand.',
      es: 'Sigue exactamente igual: tu trazada, tu ritmo, tus puntos de frenada. No mires atrás, no frenes antes ni te apartes de golpe; quien va detrás tiene que buscar un paso seguro. Si te entran los nervios, afloja en la próxima recta o pasa por el pit lane para dejar hueco.',
    },
  },
  {
    told: [
      anyOf([
        '(join|enter|get|go|merge|ride)\\w* (\\w+ ){0,2}(onto|on to|into|out on|out onto|on) (the )?(track|circuit)|(join|enter)\\w* the (track|circuit|pits?)|pit ?(lane )?(exit|entry)|leav\\w* the pits?|(into|in to) the pits?',
        '(auf die strecke|(aus der|in die) box\\w*) (\\w+ ){0,2}(fahr\\w*|einfadel\\w*|komm\\w*)|(fahr|komm)\\w* (\\w+ ){0,2}((aus der|in die) box\\w*|auf die strecke)|boxen(aus|ein)fahrt|einfadeln',
        '(wyjezdza|wyjecha|wjezdza|wjecha|wlacz)\\w* (\\w+ ){0,3}(na tor|z boks\\w*|z alei|do ruchu)|(zjezdza|zjecha)\\w* (\\w+ )?do (boks\\w*|alei)|(wy|z)jazd (z|do) boks\\w*',
        '(entr|incorpor|sal)\\w* (\\w+ ){0,2}(a (la )?pista|al circuito|(de|a|en) boxes|(del|al) pit)',
      ]),
      anyOf([
        'how (do|should|to)|safely|line|where|watch|rules?',
        'wie (\\w+ )?(fahr|komm|fadel|mach)\\w*|sicher|linie|worauf|regeln?',
        'jak (\\w+ )?\\w+c|bezpiecznie|uwazac|linia|zasad\\w*',
        'como (\\w+ )?(entr|incorpor|salg)\\w*|segur[oa]|trazada|cuidado|normas?',
      ]),
    ],
    not: anyOf([
      'when|what time|first|tires?|tyres?|rain|faster|quick\\w*',
      'wann|uhr|reifen|regen|schnell\\w*',
      'kiedy|o ktorej|opon\\w*|deszcz\\w*|szyb\\w*',
      'cuando|a que hora|neumaticos?|lluvia|rapid\\w*',
    ]),
    text: {
      en: 'Go when the marshal at the pit exit waves you out, look for riders coming down the straight, and stay inside the line of the pit exit until it ends. Cross to the racing line only once you ride at full pace and nobody is close. To come in: off the line early, left hand up or a leg out, and no braking on the track itself.',
      pl: 'Ruszaj na znak sędziego przy wyjeździe, sprawdź, czy nikt nie nadjeżdża prostą, i trzymaj się linii wyjazdu, aż się skończy. Na linię wyścigową wjedź dopiero przy pełnym tempie i gdy nikogo nie ma blisko. Zjazd: wcześnie zejdź z linii, lewa ręka w górę albo noga w bok, bez hamowania na samym torze.',
      de: 'Fahr los, wenn der Posten an der Ausfahrt dich rauswinkt, schau nach Fahrern auf der Geraden und bleib hinter der Linie der Boxenausfahrt, bis sie endet. Auf die Ideallinie erst bei vollem Tempo und wenn niemand nah ist. Zum Reinkommen: früh weg von der Linie, linke Hand hoch oder Bein raus, und nicht auf der Strecke bremsen.',
      es: 'Sal cuando el comisario de la salida de boxes te lo indique, mira si viene alguien por la recta y sigue la línea de salida hasta que acabe. Pasa a la trazada solo cuando ruedes a ritmo y no haya nadie cerca. Para entrar: deja pronto la trazada, mano izquierda arriba o pierna fuera, y no frenes en la propia pista.',
    },
  },
  {
    told: [
      anyOf([
        'ear ?plugs?|hearing protection',
        'ohrstopsel\\w*|gehorschutz\\w*|ohropax|oropax|ohrenstopsel\\w*',
        'zatycz\\w*|stoper\\w* do uszu|ochron\\w* sluchu',
        'tapones( (de|para) (los )?oidos)?',
      ]),
    ],
    not: anyOf(['packed|list', 'eingepackt|liste', 'spakowa\\w*|list\\w*', 'lista|metid\\w*']),
    text: {
      en: 'Yes, wear earplugs in every session: the wind in your helmet is loud enough to damage your hearing within minutes, and without the roar you tire later. You still hear your engine.',
      pl: 'Tak, noś zatyczki w każdej sesji: szum wiatru w kasku potrafi uszkodzić słuch w kilka minut, a bez huku później się męczysz. Silnik nadal słychać.',
      de: 'Ja, trag in jeder Session Ohrstöpsel: Der Wind im Helm ist laut genug, um dein Gehör in Minuten zu schädigen, und ohne das Dröhnen wirst du später müde. Den Motor hörst du trotzdem.',
      es: 'Sí, lleva tapones en todas las tandas: el viento dentro del casco puede dañarte el oído en minutos, y sin ese ruido te cansas más tarde. El motor se sigue oyendo.',
    },
  },
  {
    told: [
      anyOf([
        'how (close|much (distance|space|room))|(gap|distance) (\\w+ ){0,3}(leave|keep)',
        'wie (nah|dicht|viel abstand)|abstand (\\w+ )?(halten|lassen)',
        'jak blisko|(jaki|ile) odstep\\w*',
        '(como|que|cuan) (de )?cerca|cuanta distancia',
      ]),
      anyOf([
        'follow\\w*|behind|(rider|bike|guy|person|one) (ahead|in front)',
        'folg\\w*|hinter\\w*|vorder\\w*|auffahr\\w*',
        'za (kims|innym|kolega|nim)|przede mna|jechac za',
        'detras|segu\\w*|de delante',
      ]),
    ],
    not: anyOf([
      'seconds?|lap ?time|points?|(it|he|she|there) was|am i|record|best',
      'sekunden?|zeit|punkte?|war|bin ich|rekord|besten?',
      'sekund\\w*|czas\\w*|punkt\\w*|byl\\w*|jestem|rekord\\w*|najleps\\w*',
      'segundos?|tiempo|puntos?|estoy|record|mejor',
    ]),
    text: {
      en: 'Leave two or three motorcycle lengths, more under braking, and ride a little to one side of the rider ahead, never right behind the wheel: so you see the track, and have a way out if he brakes or falls.',
      pl: 'Zostaw dwie, trzy długości motocykla, a przy hamowaniu więcej, i jedź lekko z boku, nigdy dokładnie za kołem: widzisz wtedy tor i masz drogę ucieczki, gdy ktoś z przodu zahamuje albo upadnie.',
      de: 'Lass zwei, drei Motorradlängen Abstand, beim Bremsen mehr, und fahr etwas seitlich versetzt, nie genau hinter dem Rad: So siehst du die Strecke und hast einen Ausweg, wenn der Vordermann bremst oder stürzt.',
      es: 'Deja dos o tres motos de distancia, más en las frenadas, y ve algo desplazado a un lado, nunca justo detrás de la rueda: así ves la pista y tienes salida si el de delante frena o se cae.',
    },
  },
  overKerbs,
  {
    told: [
      anyOf([
        'slip ?stream\\w*|draft(ing)?',
        'windschatten\\w*',
        'cien\\w* aerodynamiczn\\w*|w cieniu|tunel\\w* aerodynamiczn\\w*',
        'rebufo|aspiracion',
      ]),
    ],
    text: {
      en: 'On a straight, tuck in two or three lengths behind the other rider: there is less wind, and you gain speed. Pull out to the side well before the braking point, brake earlier than usual, since you arrive faster, and never stay behind him into the corner. At a track day, leave it to riders whom you know.',
      pl: 'Na prostej schowaj się dwie, trzy długości za innym: wiatr jest mniejszy i nabierasz prędkości. Wyjedź w bok na długo przed punktem hamowania, hamuj wcześniej niż zwykle, bo dojeżdżasz szybciej, i nigdy nie zostawaj za nim na wejściu. Na track dayu rób to tylko z kimś, kogo znasz.',
      de: 'Mach dich auf einer Geraden zwei, drei Längen hinter dem anderen klein: Da ist weniger Wind, und du wirst schneller. Scher lange vor dem Bremspunkt seitlich aus, brems früher als sonst, weil du schneller ankommst, und bleib nie bis in die Kurve dahinter. Bei einem Trackday nur bei Leuten, die du kennst.',
      es: 'En una recta, agáchate dos o tres motos por detrás del otro: hay menos viento y ganas velocidad. Sal hacia un lado bastante antes de la frenada, frena antes de lo normal porque llegas más rápido, y nunca sigas detrás hasta la curva. En una rodada, solo con gente que conozcas.',
    },
  },
  {
    told: [
      anyOf([
        'defend\\w*|keep (him|her|them) behind|block(ing)?',
        'verteidig\\w*|hinter mir halten|abwehr\\w*',
        'broni\\w*',
        'defend\\w*|defiend\\w*',
      ]),
      asking,
    ],
    text: {
      en: 'At a track day, don’t: hold your line and let him go, he shows you where you can still gain. In a race, take the inside on the way in, brake as late as you still make the corner, and get out of it well: whoever is on the throttle first stays ahead. Changing your line under braking is forbidden.',
      pl: 'Na track dayu wcale: trzymaj linię i puść go, pokaże Ci, gdzie jeszcze zyskasz. W wyścigu zajmij wewnętrzną na wejściu, hamuj tak późno, jak jeszcze mieścisz się w zakręcie, i dobrze z niego wyjdź: kto pierwszy na gazie, ten zostaje z przodu. Zmiana linii w czasie hamowania jest zabroniona.',
      de: 'Bei einem Trackday gar nicht: Halt deine Linie und lass ihn ziehen, er zeigt dir, wo noch etwas geht. Im Rennen nimm am Eingang die Innenseite, brems so spät, wie du die Kurve noch schaffst, und komm gut heraus: Wer zuerst am Gas ist, bleibt vorn. Linienwechsel beim Bremsen ist verboten.',
      es: 'En una rodada, no lo hagas: mantén tu trazada y déjalo ir, te enseña dónde puedes ganar. En carrera, toma el interior a la entrada, frena todo lo tarde que aún te permita hacer la curva y sal bien: quien abre gas antes sigue delante. Cambiar de trazada frenando está prohibido.',
    },
  },
]
