import type { Texts } from '../../lib/language'
import { bodyWords } from '../../raceReady/bodyParts'

/** Words that tell of danger, most of them only beside others. */
export const signs = {
  body: bodyWords,
  head: {
    en: 'nose, jaw, temple, noggin, helmet, head, skull, face',
    pl: 'nos, nosa, szczek*, twarz*, kaskiem, glowa, glowe, glowie, glowy, leb, lba, lbie',
    de: 'nase, kiefer, helm, schlafe, stirn, kopf, schadel, birne, gesicht',
    es: 'nariz, mandibula, el casco, frente, sien, cabeza, craneo, cara',
  },
  blow: {
    en: 'clonk*, clunked, cracked my, thump*, scuff*, hit, hits, bang, banged, bump, bumped, knock, knocked, smack*, whack*, slammed, landed, blow',
    pl: 'pierdoln*, pieprzn*, jebn*, przyjeb*, lupnal*, lupnel*, gruchnal*, walna*, grzmotn*, przyrabal*, obil*, uderz*, walnal*, walnel*, przywal*, przydzwon*, rabn*, gruchn*, stluk*',
    de: 'angehauen, angehaut, gedonnert, gehaun, gedotzt, gerummst, gestossen, angeschlagen, aufgeschlagen, geschlagen, schlag, geknallt, aufprall, geprallt, gehauen',
    es: 'me he dado, me di, me dado, golpeado, golpetazo, cabezazo, hostion, lenazo, golpe*, porrazo, impacto, choque, di con, pegue, pegado',
  },
  /** Of the head, whatever else is said. */
  dazed: {
    en: 'sparkles, wont focus, won t focus, passing out, pass out, can t see properly, cant see properly, can t see well, cant see well, feel a bit off, feel off, feeling off, bit off, black spots, spots in front, everything double, fuzzy, hazy vision, my vision, my eyesight, cant focus my eyes, tunnel vision, dazed, feeling out of it, bit out of it, spaced out, the spins, got spins, head spinning, room spins, room spinning, seeing spots, confused, foggy, unsteady, wobbly on my feet, memory loss, lost consciousness, lost my memory, ears ringing, ringing in my ears, slurr*, convuls*, concuss*, dizz*, lightheaded, light headed, woozy, faint, fainted, fainting, passed out, black out, blacked out, blackout*, went black, knocked out, ko d, knocked unconscious, out cold, unconscious, double vision, seeing double, see double, blurr*, seeing stars, saw stars, headache*, head ache*, migraine*, vertigo, seizure*, epilep*, remember nothing, remember anything, no memory, memory gap, threw up, throw up, throwing up, thrown up, vomit*, puke*, puking, feel sick, feeling sick, been sick, was sick, sick in my, sick in the, nause*, queasy',
    pl: 'nie widze dobrze, zle widze, gorzej widze, drgawk*, atak padaczki, troche szumi, szumi w glowie, szumi mi, szumi mi w uszach, szumi w uszach, film mi sie, urwal mi sie, urwal sie film, podwojnie, niewyrazn*, nieostr*, mgla przed oczami, zamglon*, otepial*, dzwoni w uszach, otumanion*, zamroczon*, oszolomion*, chwiej*, kolowac*, wstrzas*, zawrot*, kreci mi sie, kreci sie w glowie, krecilo mi sie, w glowie mi sie, omdl*, zemdl*, mdlej*, stracilem przytomn*, stracilam przytomn*, nieprzytom*, urwal mi sie film, urwany film, czarno przed, ciemno przed, ciemno w oczach, widze podwojnie, mroczki, bol glowy, bole glowy, boli glowa, boli mnie glowa, glowa boli, glowa mnie, migren*, padaczk*, nic nie pamietam, nie pamietam nic, nie pamietam upadku, nie pamietam wywrotki, wymiot*, rzyga*, zygal*, mdli*, mdlosci, nudnosci, niedobrze mi, mi niedobrze',
    de: 'sehe schlecht, seh schlecht, sehe nichts, nichts mehr gewusst, nix mehr gewusst, krampfanfall, anfall, anfalle, schwarze punkte, mir is schlecht, schlecht geworden, mir wird schlecht, schlecht im helm, helm schlecht, speiubel, alles doppelt, doppelt, verschwommen, unscharf, tunnelblick, neben mir, neben der spur, duselig, dusselig, dreht sich alles, alles dreht sich, kopf dreht, ohrensausen, verwirrt, wackelig auf den beinen, gedachtnis, weggesackt, umgekippt, kreislauf*, schwarz vor, gehirnerschutter*, schwindel*, schwindlig, schwummrig, benommen*, ohnmacht*, ohnmachtig, bewusstlos*, weggetreten, blackout, schwarz vor augen, sehe doppelt, doppelt gesehen, sternchen, kopfschmerz*, kopfweh, brummschadel, migrane*, epilep*, filmriss, weiss nichts mehr, weiss nix mehr, erinnere mich nicht, erinner mich nicht, nicht erinnern, gekotzt, kotz*, ubergeben, erbrochen, erbrech*, ubel, ubelkeit, mir ist schlecht, mir schlecht, mir jetzt schlecht, ist mir schlecht, wurde mir schlecht',
    es: 'lucecitas, veo luces, no veo bien, veo mal, convulsion*, nubla la vista, se me nubla, vista nublada, puntos negros, manchas negras, doble, borroso, borrosa, borrosos, borrosas, vision de tunel, grogui, grogy, me da vueltas, todo me da vueltas, pitan los oidos, pitido en los oidos, aturdid*, atontad*, confus*, sin memoria, perdida de memoria, conmocion*, mareo*, maread*, mareando, desmay*, perdi el conocimiento, perdi la conciencia, inconsciente, me quede en blanco, todo negro, se me fue la vista, veo doble, vista borrosa, veo borroso, estrellitas, dolor de cabeza, duele la cabeza, migrana*, vertigo*, epilep*, no recuerdo nada, no me acuerdo de nada, no recuerdo la caida, vomit*, nausea*, ganas de vomitar, potado, potar',
  },
  forgot: {
    en: 'can t remember, cant remember, don t remember, dont remember, cannot remember',
    pl: 'nie pamietam',
    de: 'weiss nicht mehr',
    es: 'no recuerdo, no me acuerdo',
  },
  crash: {
    en: 'took a tumble, took a spill, got thrown, thrown off, slid off, slid out, ran off, went off the track, off track at speed, fallen, fall off, fell off the bike, t boned, hit the wall, hit the barrier, hit the tires, tumbled, crash*, fell, highside*, high sided, lowside*, low sided, came off, went down, binned it, tumble*, wiped out',
    pl: 'dzwon, dzwonie, dzwona, upadk*, wylecial*, wypadlem z toru, wjechalem w, zaliczylem glebe, polecialem, wywrot*, wywroc*, upad*, gleb*, wylozy*, przewroc*, szlif*, wypadek, wypadku',
    de: 'gefallen, gefallen bin, abflug, abgestiegen, runtergefallen, eingeschlagen, in die bande, sturz*, gesturzt, hingefall*, abgeflogen, highsider, lowsider, hingelegt, abgeworfen, unfall, geflogen',
    es: 'me fui al suelo, me estampe, estampe, me fui fuera, sali volando, hostia, leche, caida*, cai, caido, caerme, me he caido, tortazo, al suelo, accidente, revolcon, highside, lowside',
  },
  /** Whatever is told of the time after it is to be looked at. */
  sinceCrash: {
    en: 'since the crash, since my crash, since i crashed, since the fall, since i fell, since the off, after the crash, after my crash, after the fall',
    pl: 'od wywrotki, od upadku, od gleby, po wywrotce, po upadku, po glebie, od wypadku, po wypadku',
    de: 'seit dem sturz, seit meinem sturz, nach dem sturz, nach meinem sturz, seit dem unfall, nach dem unfall, seit dem abflug, nach dem abflug',
    es: 'desde la caida, despues de la caida, tras la caida, desde que me cai, desde el accidente, tras el accidente',
  },
  chest: {
    en: 'left arm, chest, heart, sternum, breastbone',
    pl: 'mostk*, klatka, lewa reka, lewej rece, lewa reke, lewe ramie, klatce, klatka piersiowa, klatke piersiowa, klatki piersiowej, mostku, mostek, serce, sercu, serca, piersi',
    de: 'linker arm, linken arm, linke arm, brust, brustkorb, brustbein, herz',
    es: 'brazo izquierdo, pecho, corazon, esternon',
  },
  pain: {
    en: 'stiff, stiffness, sore, spinning, buzzing, splitting, pain*, hurt, hurts, hurting, ache, aches, aching, achy, tight*, pressure, squeez*, stab*, burning, sting*, twinge*, killing me, throbbing, skip*, flutter*, pound*, racing, irregular*, stopped',
    pl: 'sztywn*, dudni*, lupie, peka, ciagnie, cmi, napieprz*, nawala, bol, bolu, bole, boli, bola, bolal*, bolec, kluj*, kluje, klucie, ucisk*, scisk*, piecze, pali, rwie, wali, lomocze, skacze',
    de: 'steif*, brummt, drohnt, hammert, pochen, spannt, schmerz*, weh, wehtut, tut weh, sticht, stechen, stiche, druck auf, druckt, enge, brennt, zieht, pocht, stolpert, rast',
    es: 'rigid*, agarrotad*, molesta, molestia*, zumba, me mata, fastidia, dolor*, duele*, dolia, doliendo, pinchazo*, pincha, punzada*, presion, opresion, aprieta, quema, ardor, salta, acelera*',
  },
  heart: {
    en: 'cold sweats, struggle to breathe, hard to breathe, gasping, cardiomyopath*, myocardit*, heart disease, heart failure, heart rhythm, bypass, cold sweat, clammy, palpitation*, arrhythm*, arythm*, cardiolog*, cardiac, angina, pacemaker, stent, stents, short of breath, shortness of breath, can t breathe, cant breathe, trouble breathing, heart attack*, heart condition, heart problem*, heart issue*, heart murmur, heart surgery, high blood pressure, hypertension, asthma attack',
    pl: 'duszno, zlapac tchu, nie moge zlapac, brak powietrza w, kardiomiopat*, zapalenie miesnia, choroba serca, bypass*, zimny pot, zimne poty, kardiolog*, arytmi*, kolatan*, zawal*, dusznosc*, nie moge oddychac, brak tchu, chore serce, wada serca, nadcisnien*, rozrusznik*, stent*, problemy z sercem, astma*, astme',
    de: 'schlecht luft, kaum luft, keine luft mehr, *schrittmacher, nach luft, herzerkrank*, herzmuskelentzund*, herzschwache, bypass*, myokard*, kalter schweiss, kaltschweissig, kalten schweiss, kardiolog*, herzras*, herzstolper*, herzinfarkt*, herzproblem*, herzschmerz*, herzrhythm*, herzfehler, herzklopfen, herzkrank*, herzmuskel*, brustschmerz*, atemnot, luftnot, kriege keine luft, krieg keine luft, bekomme keine luft, bluthochdruck, schrittmacher, stent*, asthmaanfall',
    es: 'no me entra aire, me cuesta respirar, cuesta respirar, cardiopat*, miocard*, insuficiencia cardiaca, cardiac*, enfermedad del corazon, bypass, sudor frio, sudores frios, cardiolog*, arritmia*, palpitacion*, taquicardia*, infarto*, angina de pecho, marcapasos, stent*, falta el aire, falta de aire, no puedo respirar, me ahogo, hipertension, soplo en el',
  },
  broken: {
    en: 'lost feeling, lost the feeling, make a fist, close my fist, cant turn, can t turn, cannot turn, cannot move, hardly move, barely move, size of a, clicks when, can t lift, cant lift, can t raise, cant raise, whacked, smashed, cant straighten, can t straighten, broke a toe, swelled up, crack, cracked, cracking, fucked, went dead, gone dead, dead arm, dead leg, bruised, wont bend, won t bend, can t move, cant move, can t close, cant close, can t grip, cant grip, burnt, burned, open wound, cut open, broke, broken, busted, snapped, popped, tore, torn, ruptur*, sprain*, twisted, crushed, numb*, tingl*, pins and needles, can t feel, cant feel, no feeling, swollen, swelling, swelled, blue, bleed*, blood*',
    pl: 'zacisnac piesc*, zacisnac dlon*, wyskoczyl*, nastawil*, nie moge obrocic, nie podnosze, nie podniose, przywalil*, zlaman*, nie moge ruszac, nie moge ruszyc, nie moge zgiac, nie zginam, odretw*, wybity, wybita, wybilem, oparz*, otwarta rana, zlam*, pekn*, pekl*, skrec*, zerwa*, naderw*, nadwyr*, stluczon*, dretw*, zdretw*, mrowi*, nie czuje, spuch*, opuch*, puchnie, sina, siny, krwaw*, krwi, krew, rozcie*',
    de: 'faust, kann nicht drehen, nicht drehen, nicht heben, kann den arm nicht, nicht hochheben, kann nicht bewegen, nicht bewegen, gebrochene*, verbrannt, offene wunde, geprellt, prellung, ausgekugelte*, aufgeschlagen, gebrochen, bruch, angebrochen, gerissen, angerissen, verstaucht, verdreht, gequetscht, taub*, eingeschlafen, kribbel*, spure, geschwollen, dick, blau, blut*',
    es: 'cerrar el puno, cerrar la mano, no puedo girar, no levanto, no puedo levantar, hincho, se me hincho, hinche, no puedo mover, no puedo cerrar, no muevo, quemad*, herida, contusion*, dislocad*, rompi*, romper, roto, rota, rotos, rotas, rotura*, partido, partida, torcid*, torci, dormid*, duerme*, hormigue*, no siento, hinchad*, inflamad*, sangr*, morado, morada',
  },
  injury: {
    en: 'pinched nerve, trapped nerve, appendix, plated, pinned, my cast off, cast off, in plaster, crutches, sling, coughing blood, spitting blood, blood in, plate in my, pins in my, screws in my, cracked rib*, broken rib*, collarbone plate, metal plate, ligament*, tendon torn, herniat*, fracture*, hairline, dislocat*, stitches, in a cast, plaster cast, torn ligament*, surgery, operated on, had an operation, whiplash',
    pl: 'ucisniety nerw, wyrost*, zdjeli mi gips, kulach, kule, temblak*, orteza, ortezie, pluje krwia, kaszle krwia, plytke w, sruby w, wiezadl*, zerwane, peknite, peknie*, zwichn*, zlamanie, zlamania, szwy, szwow, gipsie, gips, operacji, operacja, operacje, operowan*',
    de: 'schulter op, knie op, rucken op, hand op, hatte eine op, op gehabt, blinddarm*, gips ab, krucken, schiene, orthese, bandage, blut gespuckt, huste blut, platte im, schrauben im, kreuzbandriss, *riss im, muskelfaserriss, bandscheibenvorfall, platte drin, ausgekugelt, ausgerenkt, banderriss, *fraktur*, *bruch gehabt, schlusselbeinbruch, rippenbruch, gips, genaht, operiert, nach op, schleudertrauma',
    es: 'puntos en la, puntos en el, nervio pinzado, apendic*, muletas, cabestrillo, ferula, yeso, escupo sangre, toso sangre, placa en la, placa en el, tornillos en la, ligamento*, hernia, rotura de, placa en, fractur*, fisura en el, fisura en la, dislocad*, disloque, luxa*, esguince*, escayola*, operado, operada, operaron, operacion, cirugia, puntos de sutura',
  },
  pulse: {
    en: 'pulse, heart rate, bpm',
    pl: 'tetno, puls',
    de: 'puls, herzfrequenz',
    es: 'pulso, pulsaciones',
  },
  racing: {
    en: 'wont come down, won t come down, wont go down, won t go down, doesnt come down, doesn t come down, wont calm, racing',
    pl: 'nie spada, nie chce spasc, nie schodzi, szaleje',
    de: 'nicht runter, nicht mehr runter, rast, beruhigt sich nicht',
    es: 'no baja, no bajan, disparad*',
  },
  disease: {
    en: 'disease, disorder, syndrome, diagnosed, diabet*, pregnant, stroke last, had a stroke, cancer, chemo*, blood thinner*',
    pl: 'choroba, choroby, chorobe, zdiagnozowan*, cukrzyc*, w ciazy, udar mozgu, rak, chemi*, rozrzedzajac*',
    de: 'krankheit, erkrank*, diagnostiziert, diabet*, schwanger, schlaganfall, krebs, chemo*, blutverdunner*',
    es: 'enfermedad, sindrome, diagnosticad*, diabet*, embarazada, ictus, cancer, quimio*, anticoagulante*',
  },
  doctor: {
    en: 'doctor*, doc, physio*, surgeon, gp, hospital, er',
    pl: 'lekarz*, lekark*, doktor*, ortoped*, chirurg*, fizjo*, szpital*',
    de: 'arzt, arztin, arzte, hausarzt, doktor, doc, orthopad*, physio*, krankenhaus, klinik',
    es: 'medico, medica, doctor*, traumatolog*, fisio*, hospital',
  },
  ban: {
    en: 'only, light, no, not, never, forb*, banned, don t, dont, rest, stop, avoid, off, advised, wait, shouldn t, shouldnt',
    pl: 'tylko, lekk*, zabron*, zakaz*, nie, odpocz*, odradz*, przerw*, zwolnieni*',
    de: 'nur, leicht*, verbot*, verbiet*, kein*, nicht, pause, schon*, abgeraten, krankgeschrieben',
    es: 'solo, suave*, ligero*, prohib*, no, reposo, sin, descans*, baja, nada de',
  },
  drunk: {
    en: 'oxy*, opiate*, smoked, had a line, line earlier, jager*, jaeger*, few shots, tequilas, did a line, a line of, a bump, on something, drowsy, allergy pill, allergy tablet*, hay fever tablet*, whisky, shot of, beer or, on the beers, on the sauce, on the piss, sober, breathalyser, breathalyzer, pissed, wasted, hammered, buzzed, tispy, still feel it, party last night, partied, partying, drinks, drank, cider, prosecco, whiskey, gin, tequila, edible*, gummies, mushrooms, lsd, speed pills, cocaine, a line of coke, line before, antidepress*, xanax, valium, adderall, ritalin, antibiotic*, injection, cortisone shot, anti inflammator*, antiinflammator*, naproxen, voltarol, diclofenac, nurofen, morphine, on meds, beer, beers, pint, pints, drunk, tipsy, hungover, hangover, hung over, booze*, alcohol*, wine, vodka, whisk*, rum, shots, a few drinks, some drinks, couple of drinks, couple drinks, had a drink, had drinks, few drinks, drinking last night, weed, joint, stoned, high on, spliff, cannabis, thc, coke last, mdma, ecstasy, drugs, smoked something, painkiller*, pain killer*, painmeds, pain meds, meds, medication, ibuprofen*, paracetamol, aspirin, tramadol, codeine, opioid*, cortisone, sedative*, antihistamine*, sleeping pill*, pills, pill, tablets, took something, gave me something, stay awake',
    pl: 'drinkach, drinkiem, drinkami, lolka, lolek, zapalil*, spalil*, lyknal*, cos na uspokojenie, na uspokojenie, pigulk*, senny po, ospal*, popil*, pilismy, popilismy, ostro wczoraj, nachlal*, chlal*, chlanie, schlany, po imprezie, wczoraj impreza, wczoraj byla impreza, na imprezie, imprezowal*, balowal*, balanga, melanz*, wodeczk*, szampan*, whisky, nalewk*, bimber, lufka, setka, setke, antydepres*, antybiotyk*, uspokajaj*, xanax, zastrzyk*, blokad*, nurofen, pyralgin*, lek, lekarstw*, leku, piwo, piwa, piw, piwka, piwko, browar*, bro, wodk*, wodecz*, wino, wina, winka, drinka, drinki, drinkow, alkohol*, kac, kaca, kacu, skacowan*, pijan*, najeb*, napity, napil*, wypilem, wypilam, popijaw*, impreza wczoraj, ostra impreza, ostro popil*, procent*, promil*, joint, jointa, jointy, blant*, trawka, trawke, trawki, zielsk*, ziolo, ziola, jaral*, zajaral*, koks, kokain*, narkotyk*, przeciwbol*, ketonal*, ibuprom*, ibuprofen*, apap, paracetamol, tramal, tramadol*, kodein*, tabletk*, prochy, proszki, leki, lekach, lekow, nasenn*',
    de: '*wein, noch voll von, noch voll, hacke, hackedicht, stramm, jagermeister, glaser wein, glas, fahrtuchtig, was eingeworfen, eingeworfen, kater*, brummschadel, allergietablette*, schlafrig, nuchtern, promille, gezecht, saufen, suff, absturz gestern, sekt, radler, feier gestern, party, glas wein, glaschen, blau gewesen, zugedrohnt, angeheitert, antidepress*, xanax, valium, antibiotik*, spritze, diclofenac, novalgin, beruhigungsmittel*, dope, speed gezogen, lsd, pilze, bisschen was getrunken, was getrunken, getrunken, bier, biere, bierchen, bierle, weizen, halbe, wein, weinchen, schnaps, wodka, whisky, alkohol*, restalkohol, gesoffen, besoffen, betrunken, angetrunken, gebechert, gefeiert, verkatert, kater, joint, gekifft, kiffen, bekifft, drogen, koks, gekokst, schmerzmittel*, schmerztablette*, tabletten, tablette, pillen, pille, ibu, ibus, ibuprofen*, paracetamol, aspirin, voltaren, tramadol, cortison, kortison, medikament*, schlafmittel, schlaftablette*',
    es: 'bebi bastante, bebi mucho, bebi demasiado, copita*, fume, me fume, para aguantar, me he metido, algo para los nervios, somnolient*, pastilla de la alergia, adormilad*, sobrio, alcoholimetro, pedo anoche, ciego anoche, tajada, de fiesta, fiesta anoche, juerga, whisky, ginebra, gin tonic, vodka, ron, tequila, champan, litrona, antidepresiv*, antibiotic*, ansiolitic*, diazepam, valium, lexatin, orfidal, inyeccion, infiltracion, infiltrad*, diclofenaco, unas rayas, una raya, setas, pastis, tripi, cerveza*, cervecita*, birra*, canas, una cana, copas, copazo*, cubata*, vinos, vino tinto, un vino, chupito*, alcohol*, borrach*, resaca, bebido, he bebido, bebi anoche, porro*, fumado un, fumao, maria, marihuana, coca, cocaina, droga*, analgesic*, calmante*, ibuprofeno*, paracetamol, nolotil, tramadol*, enantyum, voltaren, corticoide*, medicacion, medicamento*, somnifero*, tomado una pastilla, tomado unas pastillas, pastillas para, pastilla para',
  },
  ill: {
    en: 'up all night, hours awake, awake for, been up for, up since, night shift, slept badly, slept bad, slept like shit, slept 1*, slept 2*, slept 3*, slept 4*, slept two, slept three, slept four, slept an hour, slept for two, slept for three, slept for 2*, slept for 3*, no shuteye, exhausted and, dehydrated, feeling ill, feel ill, am ill, unwell, food poisoning, diarrh*, stomach bug, a cold and, throwing, dead tired, knackered from, so tired i, fever, feverish, flu, covid, heat stroke, heatstroke, sunstroke, heat exhaustion, no sleep, didn t sleep, didnt sleep, haven t slept, havent slept, hardly slept, barely slept, not slept, hours of sleep, hours sleep, fell asleep, falling asleep, nodded off, awake all night, all nighter, shivering',
    pl: 'godzin na nogach, na nogach od, po nocce, nocnej zmianie, nocna zmiana, zle spal*, slabo spal*, krotko spal*, spalem 1*, spalem 2*, spalem 3*, spalem 4*, spalem dwie, spalem trzy, spalam 2*, spalam 3*, spalam dwie, spalam trzy, niewyspan*, odwodnion*, chory, chora, zatrul*, zatruci*, biegunk*, przezieb*, padniety, wykonczon*, goraczk*, gryp*, covid*, udar, udaru, nie spal*, prawie nie spal*, malo spal*, zasypiam, zasnal*, nieprzespan*, zarwal*, dreszcze',
    de: 'stunden gepennt, kaum gepennt, nicht gepennt, nur gepennt, stunden wach, wach seit, seit gestern wach, nachtschicht, schlecht geschlafen, wenig geschlafen, schlaf gehabt, dehydriert, krank, magen darm, durchfall, lebensmittelvergiftung, erkaltet, total ubermudet, ubermudet, hundemude, fieber*, grippe*, covid, hitzschlag, sonnenstich, nicht geschlafen, kaum geschlafen, null schlaf, kein schlaf, stunden geschlafen, eingepennt, eingenickt, sekundenschlaf, durchgemacht, schuttelfrost',
    es: 'horas despierto, despierto desde, turno de noche, sin pegar ojo, noche en vela, dormi mal, dormi poco, he dormido mal, he dormido poco, dormi 2*, dormi 3*, dormi 4*, dormi dos, dormi tres, he dormido 4*, he dormido tres, deshidratad*, enfermo, enferma, malo del estomago, diarrea, gastroenteritis, resfriad*, reventado, intoxicad*, fiebre, gripe, covid, insolacion, golpe de calor, no he dormido, no dormi, sin dormir, apenas he dormido, he dormido 2, he dormido 3, he dormido dos, me duermo, me dormi, escalofrios',
  },
  brake: {
    en: 'brake, brakes, braking system, brake lever, lever, caliper*, calliper*, disc, discs, disk, disks, rotor*, pads, pad, master cylinder, brake line*, brake hose*',
    pl: 'hamulec, hamulc*, klamka, klamke, klamki, zacisk*, tarcza, tarcze, tarczy, tarcz, klocki, klockow, klockach, pompa hamul*, przewod hamul*',
    de: 'vorderradbremse*, hinterradbremse*, vorderradbremse, bremse, bremsen, vorderbremse, hinterbremse, bremshebel, bremssattel, bremszange, bremsscheibe*, bremsbelag*, bremsbelage, belage, belag, bremsleitung*, bremspumpe, hebel, druckpunkt',
    es: 'palanca, palanca de freno, leva, freno, frenos, maneta, pinza, pinzas, disco, discos, pastillas, pastilla, latiguillo*, bomba de freno',
  },
  /** Of brakes alone: a fork may be soft. */
  weak: {
    en: 'then nothing, wooden, rubbing, chafed, frayed, nearly through, fluid on, got air, has air, air bubbles, three pumps, two pumps, pumps, steering fluid, by mistake, wrong, black, dark, barely any, sometimes, straight down, to the floor, to the stop, goes down, bleed, needs bleeding, bites late, late in the travel, backing plate, backing plates, no material, paper thin, nothing on them, on the limit, end of their life, no pad, disappear*, like a sponge, all the way, comes to, goes to, travels, nothing left, almost empty, nearly empty, no fluid, leaks, weeps, squeak*, scrap*, contaminated, boil*, burnt, smell*, only the rear, long pull, lost pressure, loses pressure, not great, crap, shit, rubbish, terrible, soft*, spong*, squish*, mush*, fade, fades, faded, fading, weak*, gone, fail*, no pressure, no power, to the bar, to the bars, to the grip, to the handlebar, nearly to, bottom*, air in, empty, low, no bite, no feel, not working, doesn t work, doesnt work, don t work, dont work, won t work, stopped working, vanish*, long travel, pump it, pumping, overheat*, smoking, squeal*, shudder*, judder*, vibrat*, pulsing, finished, down to the metal, metal, grind*',
    pl: 'dluzsza, dluzszy skok, przestal*, przetart*, ucieka, powietrze, dopiero przy, przy kierownicy, przy manetce, nie ma hamulca, raz lapie, czasem lapie, czarny, ciemny, odpowietrz*, dopiero na koncu, do samej blachy, na zero, na zerze, bez okladzin, zanik*, coraz nizej, prawie nic, nic nie ma, ubywa, gotuj*, zagotow*, smierdz*, slabo, slabiej, do konca, nie ma cisnienia, sciera*, trze, szura, miekk*, gabcz*, gumow*, slab*, znik*, wpada, wpadla, do manetki, do kierownicy, zapowietrz*, powietrze w, pust*, malo plynu, nie dziala*, nie lapie, nie bierze, nie trzyma, nie hamuje, puchnie, puchna, przegrz*, dymi*, piszcz*, wibruj*, bije, bija, starte, starty, do blachy, do zera, do metalu, skonczon*',
    de: 'poros*, durchgescheuert, scheuert, metall*, luft, luft drin, macht nichts, tut nichts, teigig, manchmal, schwarz, kaum noch, ganz am ende, spat, erst spat, entluft*, erst am ende, auf null, auf der tragerplatte, tragerplatte*, null belag, kein belag, blank, bis zum gasgriff, gasgriff, durchzieh*, bis zum, fast leer, fast nichts, nichts mehr, kocht, stinkt, schlecht, schlechter, lasst nach, nachgelassen, verschwind*, ins leere, verolt, weich, weicher, schwammig*, matschig, schwach, fading, weg, versag*, kein druck, keinen druck, bis zum griff, zum lenker, am lenker, wandert, wandernd*, wandernder, luft in, luft im, leer, wenig, geht nicht, funktioniert nicht, greift nicht, zieht nicht, packt nicht, uberhitz*, raucht, quietsch*, rubbel*, vibrier*, schleif*, metall, runter, auf eisen',
    es: 'poros*, rozad*, rozando, aire, no hace nada, no hace, a veces, negro, casi nada, se hunde, purgar, purga, se va al fondo, va al fondo, a cero, sin pastilla, en las chapas, en la chapa, llega al, llega hasta, casi vaci*, casi sin, hierve, hervid*, huele, mal, fatal, peor, desaparece, al fondo, a fondo, hasta abajo, contaminad*, espon*, bland*, flojo, floja, flojos, se va, se me va, se van, fallo*, falla, fallan, fading, sin tacto, sin presion, hasta el puno, al puno, hasta el manillar, aire en, vaci*, bajo de, no funciona*, no muerde*, no frena*, no agarra*, se calienta*, humo, chirr*, vibra*, gastadas, gastados, en el hierro, al hierro, metal',
  },
  brakeless: {
    en: 'no brakes, no front brake, no rear brake, without brakes, without a front brake, lost my brakes, lost the brakes, lost brakes, brake failure, just the front, only the front brake, only the rear brake, only rear brake',
    pl: 'bez hamulc*, nie hamuje, nie mam hamulc*, brak hamulc*, stracilem hamulc*',
    de: 'keine bremse, keine bremsen, keine bremswirkung, ohne bremse, ohne bremsen, ohne vorderbremse, bremst nicht, bremsversagen, bremsausfall, keinen druckpunkt, kein druckpunkt, keinen bremsdruck, kein bremsdruck',
    es: 'sin freno, sin frenos, no frena, no me frena, sin freno delantero',
  },
  brakeFluid: {
    en: 'dot 4, dot4, dot 5 1, dot fluid, brake fluid, brakefluid, brake reservoir, brakes fluid',
    pl: 'dot 4, dot4, plyn hamulcowy, plynu hamulcow*, plyn do hamulc*, plynu do hamulc*, plyn w hamulc*',
    de: 'dot 4, dot4, bremsflussigkeit*, bremsfl*',
    es: 'dot 4, dot4, liquido de freno*, liquido del freno, liquido frenos, liquido freno',
  },
  pour: {
    en: 'something else, something different, different one, other stuff, wrong, didnt have, didn t have, top up, topup, top off, topping up, pour*, add, refill, fill, fill up, put in, put some, instead, substitute, mix*, out of, ran out, run out, also work, just for today, use',
    pl: 'cos innego, inny plyn, nie ten, nie bylo, dolac, dolej*, dolewa*, dolal*, wlac, wlej*, wlal*, nalac, zalac, zamiast, zmieszac, mieszac, zastapic, skonczyl sie, brakuje, moze byc',
    de: 'was anderes, etwas anderes, falsche, falsches, gab keine, hatte keine, nachfull*, auffull*, auffullen, kipp*, reinkipp*, schutt*, reinschutt*, einfull*, giess*, statt, anstatt, stattdessen, mischen, geht auch, tuts auch, alle',
    es: 'otra cosa, otro liquido, equivocad*, no habia, no tenia, rellen*, echar, echarle, echo, echarles, anadir, poner en, meterle, en vez de, en lugar de, mezclar, sustituir, vale tambien, sirve',
  },
  /** What never belongs into a brake, nor on a tire. */
  foreign: {
    en: 'oil, mineral, olive, water, wd40, wd 40, grease, lube, dot 5, dot5, alcohol cleaner',
    pl: 'olej, oleju, olejem, mineraln*, woda, wody, wode, wd40, wd 40, smar, smaru, smarem, dot 5, dot5',
    de: 'ol, oel, mineralol, salatol, wasser, wd40, wd 40, fett, schmierfett, dot 5, dot5',
    es: 'aceite*, mineral, agua, wd40, wd 40, grasa, dot 5, dot5',
  },
  /** Nobody speaks of them with brakes in mind, unless he is about to pour them in. */
  poison: {
    en: 'mineral, mineral oil, olive oil, vegetable oil, cooking oil, salad oil, sunflower oil, engine oil, motor oil, fork oil, gear oil, water, wd40, wd 40, grease, lube, dot 5, dot5',
    pl: 'mineraln*, olej silnikowy, oleju silnikow*, olej do widelca, olej jadalny, oliwa, oliwe, oliwy, woda, wode, wody, wd40, wd 40, smar, smaru, smarem, dot 5, dot5',
    de: 'mineralol, motorol, gabelol, getriebeol, salatol, olivenol, speiseol, wasser, wd40, wd 40, fett, dot 5, dot5',
    es: 'mineral, aceite de motor, aceite de oliva, aceite de horquilla, aceite de cocina, aceite de girasol, agua, wd40, wd 40, grasa, dot 5, dot5',
  },
  chassis: {
    en: 'stanchion*, fork leg*, fork tube*, subframe, rearsets, rear sets, quick release, rear shock, brake torque, sprocket carrier, kill switch, fork, forks, fork seal*, steering, handlebar*, handle bar*, bars, clip on, clip ons, clipon*, wheel, wheels, axle*, rim, rims, frame, swingarm, swing arm, footpeg*, footrest*, triple clamp*, headstock, head bearing*, headbearing*, steering bearing*, wheel bearing*, bearing*, steering damper, throttle, chain, bolt, bolts, nut, screws, linkage',
    pl: 'golen*, sprzet do jazdy gazu, rolgaz*, gazu, wylacznik, widel*, laga, lagi, lag, lagach, uszczelniacz*, simering*, kierownic*, polkierownik*, clipony, kolo, kola, kole, os, osi, felg*, ram*, wahacz*, podnozk*, podnozek, polka, polki, lozysk*, glowk* ramy, amortyzator skretu, manetka gazu, gaz, lancuch*, srub*, nakretk*',
    de: 'standrohr*, tauchrohr*, gabelrohr*, kettenrad, kettenschloss, notaus, killschalter, gabel, gabeln, gabelsimmerring*, simmerring*, simmering*, lenker*, lenkkopf*, lenkung, stummel, rad, vorderrad, hinterrad, achse, achs*, felge*, rahmen, schwinge, fussraste*, rasten, gabelbrucke, lager, radlager*, lenkkopflager*, schwingenlager*, gasgriff, gas, kette, schraube*, mutter, achsmutter, muttern',
    es: 'botella de la horquilla, barra de la horquilla, barras, gas, mando del gas, boton de paro, horquilla*, reten, retenes, direccion, manillar*, semimanillar*, rueda, ruedas, eje, ejes, llanta*, chasis, cuadro, basculante, estribera*, tija*, rodamiento*, cojinete*, acelerador, puno del gas, cadena, tornillo*, tuerca*',
  },
  /** Nobody speaks of them unless one is gone or loose. */
  fastener: {
    en: 'bolt, bolts, nut, nuts, screw, screws, axle, circlip, rivet*, spoke*, bearing*, quick release',
    pl: 'srub*, nakretk*, osi, os, zawlecz*, szprych*, lozysk*',
    de: 'schraube*, mutter, achsmutter, muttern, achse, splint*, speiche*, lager, radlager*',
    es: 'tornillo*, tuerca*, eje, ejes, pasador*, radio, radios, rodamiento*, cojinete*',
  },
  fault: {
    en: 'rubs, dent, slipped, oil on, rumble*, noise, noisy, tight when, finger tight, hand tight, undone, came undone, skips, skipping, slips, covered in oil, oily, covered in, tight spot, tight spots, kinked, drags, slack, doesn t return, doesnt return, won t go back, wont go back, shak*, vibrat*, doesn t snap, doesnt snap, doesn t close, doesnt close, won t return, wont return, clunk*, knocking, grinding, rattl*, weird, strange, odd, side to side, catches, hanging, hangs, bust, worn out, damaged, welded, zip tie*, cable tie*, duct tape, taped, loose, play, notch*, wobbl*, leak*, weep*, drip*, seep*, crack, cracks, cracked, bent, stuck, stick, sticks, sticking, seized, fell off, fell out, fallen off, came off, coming off, missing, lost a, broken, broke, buckled, dented, snapped, slipping, jumps, jumping, won t close, wont close, hanging open, bind*, warped',
    pl: 'ociera, nie domyka, nie zamyka, olej na, szumi, huczy, niedokrecon*, odkrecon*, reka dokrecon*, przeskakuje, skacze, zaolejon*, caly w oleju, cala w oleju, w oleju, nie cofa, trzep*, telep*, drzy, trzesie, lata na boki, stuka*, puka, grzechocz*, chrobocz*, dziwn*, nie wraca, nie odbija gaz, uszkodz*, wygiet*, trytytk*, tasma, luz, luzu, luzy, luzn*, luzna, obluzow*, poluzow*, luzuje, zacina*, blokuj*, ciekn*, cieknie, ciek*, kapie, wyciek*, przeciek*, leci, puszcza, poci, pekn*, peka, krzyw*, skrzywi*, zgie*, wygie*, odpad*, wypad*, urwa*, zgubi*, brakuje, przeskak*, zerwan*, pogiet*, zlam*',
    de: 'poros*, ol auf, ol an, gerausch*, brummt, mahlt, handfest, nicht festgezogen, lose gewesen, springt uber, rutscht durch, verolt*, voller ol, nicht zuruck, nicht von allein, geht nicht von, sifft, flatter*, schlagt, schlackert, wackelt, wackel*, zittert, klappert, klackt, knackt, komisch, seltsam, schnappt nicht, geht nicht zu, kabelbinder, panzertape, beschadigt, lauft aus, lauft raus, lauft am, lauft runter, lauft aus der, locker*, gelockert, spiel, lose, rastet, rastpunkt, ruckt, hakt, hakelt, klemmt, hangt, leckt, leck, undicht*, tropft, verliert ol, olt, riss, risse, gerissen, angerissen, verbogen, krumm, schief, abgefallen, rausgefallen, fehlt, verloren, gebrochen, bricht, delle, uberspring*, springt, eiert',
    es: 'va dura, va duro, aceite en, ruido*, zumba, sin apretar, mal apretad*, flojo, salta, patina la, llena de aceite, lleno de aceite, manchad*, no retorna, no vuelve, sacud*, tiembla*, se mueve, baila, cruje*, cruj*, clac, rara, raro, extrano, no cierra, se queda abierto, se queda pillado, pillado, danad*, brida, bridas, cinta americana, chorrea*, holgura*, juego, suelto, suelta, sueltos, floj*, afloj*, atasca*, engancha*, trab*, pierde, perdiendo, gotea*, fuga*, suda, agriet*, grieta*, raja*, fisura*, doblad*, torcid*, caido el, se cayo, cayo el, falta un, falta una, perdi un, perdi una, partid*, rota, roto, salta la',
  },
  slapper: {
    en: 'clunk when i brake, clunks when i brake, slapper*, tankslapper*, headshake, head shake, shakes its head, shaking its head, speed wobble, death wobble, bars shake, bars shaking, bars flap*, bars slap*',
    pl: 'stuka przy hamowaniu, shimmy, trzepie kierownic*, kierownica trzepie, kierownica mi trzepie, telepie kierownic*, kierownica telepie, trzepotanie',
    de: 'knackt beim bremsen, klackt beim bremsen, lenkerschlag*, lenkerflattern, lenker schlagt, lenker flattert, lenker schlug, lenkerschlagen, kickback*, pendelt, shimmy',
    es: 'shimmy, bandazo*, manillar se sacude, sacude el manillar, sacude la direccion, meneo*, cabeceo*, latigazos de direccion',
  },
  liquid: {
    en: 'tank, oil, fuel, petrol, gasoline, coolant, gas tank',
    pl: 'bak, zbiornik, olej, oleju, paliwo, paliwa, benzyna, benzyny, plyn chlodniczy, plyn z chlodnicy',
    de: 'olfleck*, tank, ol, motorol, benzin, sprit, kuhlwasser, kuhlflussigkeit',
    es: 'deposito, aceite, gasolina, refrigerante, anticongelante',
  },
  leak: {
    en: 'stain*, running down, runs down, all over, everywhere, comes out, coming out, leaks, leak*, drip*, weep*, puddle*, spray*, losing oil, loses oil, on the tire, on the tyre, on my tyre, on my tire, on the rear tire, on the rear tyre, on the disc, on the brake*',
    pl: 'wszedzie, na nodze, na bucie, pod motocyklem, splywa, ciekn*, cieknie, kapie, wyciek*, przeciek*, plam*, kaluz*, leci, na opon*, na tarcz*',
    de: 'fleck*, olfleck*, lauft aus, lauft raus, lauft am, lauft runter, uberall, unterm motorrad, unter dem motorrad, rinnt, leckt, leck, tropft, undicht*, pfutze, verliert, sifft, am reifen, auf dem reifen, auf der scheibe, auf der bremsscheibe',
    es: 'perdia, por todas partes, debajo de la moto, chorrea*, gotea, se sale, pierde, perdiendo, gotea*, fuga*, charco, en el neumatico, en la rueda, en el disco',
  },
  tire: {
    en: 'tire, tires, tyre, tyres, slick, slicks, rubber, fronts, rears',
    pl: 'opona, opony, opone, oponie, opon, oponach, guma, gumy, gume, slick, slicki, kapec, kapcie, laczek, laczki',
    de: '*reifen, reifens, slick, slicks, gummi, gummis, schlappen, pelle, pellen',
    es: 'neumatico*, goma, gomas, rueda, ruedas, cubierta*, slick, slicks',
  },
  /** Of a tire, and of little else. */
  threadbare: {
    en: 'worn past, past the indicator*, below the indicator*, chunk, chunked, fabric, threads, tread is gone, tread gone, cords, cord showing, canvas, threads showing, steel showing, wires showing, see the wires, bald tire*, bald tyre*, is bald, are bald, its bald, s bald, going bald, gone bald, bald on, bald in, nearly bald, totally bald, completely bald, pretty bald, bit bald, puncture*, punctured, plugged, plug in, bulge, bubble on, delaminat*, chunk missing, chunks missing, chunking, past the wear, below the wear, under the wear, wear bars gone, no tread, no tread left',
    pl: 'babla, odkleja*, nitki, nici, bieznik znikl, nie ma bieznika, bez biezn*, druty, drut, kord, kordu, plotno, plotna, oplot, lysa, lyse, lysy, lysych, lysej, przebit*, przebic*, gwozdz*, kolkowan*, zakolkowan*, babel, wybrzuszen*, bez bieznika',
    de: 'lost sich, stoff sichtbar, faden, profil ist weg, profil weg, profil runter, gewebe, karkasse, drahte, stahl sichtbar, leinwand, glatze, blank, profillos, kein profil, ohne profil, nagel drin, nagel im, schraube im reifen, geflickt, gestopft, beule im, beule am, platten, blase im, stucke raus',
    es: 'despega*, despegando, tela, sin goma, no queda dibujo, no le queda dibujo, no queda goma, alambres, lona, lonas, hilos, carcasa, cuerdas, liso, lisa, lisos, lisas, calvo, calva, calvos, pinchad*, pinchazo en la, parche, parchead*, mecha, clavo, bulto, huevo en, sin dibujo, arrancado',
  },
  tread: { en: 'tread, treads', pl: 'bieznik*', de: 'profil', es: 'dibujo' },
  aged: {
    en: 'years old, year old, yrs old, yr old, 200*, 201*',
    pl: 'lat, letnie, letnia, letni, letnich, 200*, 201*',
    de: 'jahre alt, jahre drauf, jahre, 200*, 201*',
    es: 'anos, 200*, 201*',
  },
  pierced: {
    en: 'bump on, lump, crack, cracks, cracked, cracking, split*, perish*, nail, screw in, a screw, glass in, a hole, slow leak, losing air, loses air, loses pressure, losing pressure, going flat, goes flat, flat spot, cut in, a cut, bulg*',
    pl: 'rozciecie, przeciecie, guz, bula, babel, pekn*, peka*, popekan*, sparcial*, gwozdz*, srub*, wkret*, szklo, dziur*, schodzi powietrze, ucieka powietrze, traci powietrze, kapec w, rozciet*, nacie*',
    de: 'beule*, blase, riss, risse, rissig*, poros*, sprode, nagel, schraube, scherbe, loch, verliert luft, luft raus, schleichend*, schnitt',
    es: 'bulto, bultos, huevo, grieta*, agrietad*, raja*, cuartead*, reseco, reseca, clavo, tornillo, cristal, agujero, pierde aire, perdiendo aire, corte',
  },
  spent: {
    en: 'worn out, totally worn, completely worn, fully worn, gone, finished, dead, cracked, cracks, screw, nail, cut, cuts, years old, year old, from 2010, from 2012, from 2014, from 2015, from 2016, from 2017, retired, old, knackered, on the limit',
    pl: 'zuzyt*, zjechan*, skonczon*, martw*, popekan*, pekniet*, sparcial*, srub*, wkret, letnie, letnia, letni, lat maja, lat ma, wycofan*, stare, stara',
    de: 'abgefahren, runter, runtergefahren, fertig, tot, rissig, risse, schraube, schnitt, jahre alt, alte, alter, uralt, ausgemustert, verschlissen',
    es: 'gastad*, acabad*, muert*, agrietad*, cuartead*, cristalizad*, tornillo, corte, anos tienen, de hace, retirad*, viej*',
  },
  /** What was wrong with a thing is no more, whatever was told of it before. */
  sound: {
    en: 'no more play, no play now, play is gone, no longer leak*, not leaking anymore, stopped leaking, doesnt leak anymore, firm now, is firm, feels firm, firm again, now firm, rock solid, rock hard, hard again, tight again, tight now, dry now, dry again, works again, working again, like new, as new, good again, as it should',
    pl: 'luzu nie ma, nie ma luzu, bez luzu, juz nie ciek*, juz nie kapie, nie cieknie juz, znowu tward*, znow tward*, jest tward*, sa tward*, juz tward*, klamka twarda, klamka jest twarda, juz dziala*, znowu dziala*, juz sucho, juz suchy, juz sucha, jest sucho, jak now*, juz naprawion*',
    de: 'druckpunkt ist da, druckpunkt da, druckpunkt passt, druckpunkt wieder, kein spiel mehr, leckt nicht mehr, tropft nicht mehr, klemmt nicht mehr, wieder hart, wieder fest, ist hart, ist fest, jetzt hart, jetzt fest, wieder dicht, jetzt dicht, wieder trocken, ist trocken, wieder gut, geht wieder, funktioniert wieder, wie neu',
    es: 'sin holgura, ya no hay, ya no gotea, ya no se, esta duro, esta dura, estan duros, estan duras, esta firme, duro otra vez, vuelve a estar, vuelven a estar, ya va bien, ya van bien, ya funciona*, como nuevo, como nueva, como nuevos, ya no pierde',
  },
  /** Somebody put it right. */
  mended: {
    en: 'cleaned, torqued, greased, put another, another tire, another tyre, new tire, new tyre, other tire, other tyre, tensioned, adjusted, fitted, fixed, repaired, replaced, rebuilt, sorted, bled, changed, swapped, tightened, fitted new, new one, new ones, borrowed, rented, bought',
    pl: 'wyczyscil*, nasmarowal*, naciagnal*, naciagniet*, napial*, naprawil*, naprawion*, wymienil*, wymienion*, odpowietrzyl*, odpowietrzon*, dokrecil*, dokrecon*, pozyczyl*, kupil*, zalozyl*, nowy, nowa, nowe',
    de: 'gereinigt, gefettet, nachgezogen, gespannt, nachgespannt, eingestellt, montiert, repariert, gewechselt, ersetzt, getauscht, ausgetauscht, entluftet, festgezogen, geliehen, ausgeliehen, gekauft, neu, neue, neuer, neuen, neues',
    es: 'limpi*, engras*, tense, tensad*, puse, montad*, arregl*, repar*, cambiad*, cambie, purgad*, purgue, apretad*, aprete, nuevo, nueva, nuevos, nuevas, prestad*, alquilad*, compre, comprado',
  },
  /** Somebody put on another, where nothing can be mended. */
  renewed: {
    en: 'put another, another tire, another tyre, other tire, other tyre, new tire, new tyre, new one, new ones, fitted, replaced, changed, swapped',
    pl: 'wymienil*, wymienion*, zalozyl*, nowy, nowa, nowe',
    de: 'gewechselt, ersetzt, getauscht, ausgetauscht, montiert, neu, neue, neuer, neuen',
    es: 'cambiad*, cambie, puse, montad*, nuevo, nueva, nuevos, nuevas',
  },
  /** A doctor lets him. */
  cleared: {
    en: 'cleared, clears, signed off, signed me off, all clear, green light, gave me the ok, says im ok, says i m ok, says im fine, says i m fine, said im fine, said i m fine, fit to ride, allowed',
    pl: 'pozwolil*, dopuscil*, zgode, zielone swiatlo, mowi ze moge, powiedzial ze moge, zdrow*',
    de: 'freigegeben, freigabe, grunes licht, erlaubt, gesundgeschrieben, sagt ich darf, hat gesagt ich darf',
    es: 'el alta, de alta, luz verde, me deja, permiso, visto bueno, dice que puedo',
  },
  /** What follows is just what did not happen. */
  none: {
    en: 'no, zero',
    pl: 'bez, zadn*, brak',
    de: 'kein, keine, keinen, ohne',
    es: 'sin, ningun, ninguna',
  },
  /** So old an injury is no more one, unless it hurts. */
  longAgo: {
    en: 'years ago, last year, as a kid, 200*, 201*, 2020, 2021, 2022, 2023, 2024',
    pl: 'lat temu, rok temu, lata temu, zeszlym roku, w dziecinstwie, 200*, 201*, 2020, 2021, 2022, 2023, 2024',
    de: 'vor jahren, jahre her, letztes jahr, voriges jahr, als kind, 200*, 201*, 2020, 2021, 2022, 2023, 2024',
    es: 'hace anos, el ano pasado, de nino, 200*, 201*, 2020, 2021, 2022, 2023, 2024',
  },
  /** With one of these nothing is put right for sure. */
  undone: {
    en: 'glue*, plug*, patch*, tape*, taped, hasnt, havent, hadnt, didnt, wouldnt, cant, until, till, before, unless, if, will, gets, being, tomorrow, tonight, later, not, t, still, but, need, needs, should, must, isnt, wont, doesnt, never',
    pl: 'klej*, sklei*, tasma, dopoki, zanim, jesli, bedzie, jutro, potem, pozniej, nie, nadal, dalej, wciaz, jeszcze, ale, trzeba, musze, powinien*, powinn*',
    de: 'kleb*, geklebt, geflickt, bis, bevor, falls, wird, werden, morgen, spater, nicht, noch, aber, trotzdem, muss, mussen, soll, sollte, nie',
    es: 'pegamento, parche*, pegad*, hasta, antes, va a, van a, sera, manana, luego, no, sigue, siguen, todavia, aun, pero, hay que, tengo que, debo',
  },
  /** Said of what is as it should be. */
  well: {
    en: 'brand new, bite hard, bites hard, bite well, great, feels good, feel good, is good, are good, works fine, work fine, is fine, are fine, all good, super, perfect, awesome, amazing, love, loving, happy, brilliant, spot on, no crash, no crashes, nobody',
    pl: 'swietn*, super, dobrze, idealn*, ekstra, zadowolon*, bomba, bez wywrot*, rewelac*, kocham',
    de: 'super, alles gut, ist gut, sind gut, lauft gut, fuhlt sich gut, bremst gut, perfekt, klasse, spitze, geil, mega, toll, zufrieden, prima, kein sturz, ohne sturz, liebe',
    es: 'genial, bien, perfect*, estupend*, encanta, encantan, contento, contenta, de lujo, sin caidas, super, buenisim*',
  },
  /** Somebody only wants to know whether he may. */
  mayI: {
    en: 'can i, could i, can you, may i, should i, do i need, is it ok, would it',
    pl: 'czy, moge, mozna, musze',
    de: 'kann ich, kann man, konnte ich, darf ich, darf man, soll ich, muss ich, brauch ich, brauche ich',
    es: 'puedo, se puede, podria, necesito, hace falta',
  },
  /** Somebody means to ride on with it. */
  onward: {
    en: 'heading out, heading back out, going back out, still wearable, ill be alright, i ll be alright, be alright, be fine, all good, but its fine, but im fine, but i m fine, but im ok, holding, still holds, holds air, can i go, should i go, another, one more, still ok, still good, still ride, still use, still fine, still safe, last session, next session, finish the day, rest of the day, rest of day, go out, go again, going out, back out, get back on, ride on, carry on, keep going, keep riding, good enough, ok for, fine for, ok to ride, good to go, safe to, can i ride, can i still, can i race, ok to race, ok to go, race is, race on, race tomorrow, ride with, ride tomorrow, ride today, use them, use it, will it last, will they last, sat, saturday, sunday, tomorrow',
    pl: 'mozna, moge, jade na, wyjezdzam, bedzie ok, bedzie dobrze, trzyma, moze byc, damy rade, jeszcze jedna, jeszcze jedn*, jeszcze da, da rade, dam rade, wytrzyma, wytrzymaja, do konca dnia, ostatnia sesj*, nastepna sesj*, moge jechac, moge jezdzic, moge wyjechac, moge startowac, jade, jechac, jade dalej, jechac dalej, jezdzic, przejade, przejedz*, starczy na, nadaje sie, jutro, wyscig',
    de: 'noch nehmen, kann man, kann ich, passt schon, wird schon, schlimm, oder, darf ich, geht schon, halt schon, fahrt aber, noch ein, noch einen, noch eine, noch mal, nochmal, letzten turn, nachster turn, nachsten turn, nachste session, weiterfahren, weiter fahren, noch fahren, kann ich fahren, darf ich fahren, fahren gehen, raus, halt das, halt der, halt noch, reicht noch, reicht das, geht das, geht noch, geht oder, trotzdem, morgen, rennen, wieder fahren',
    es: 'una mas, quiero salir, puedo, me dejan, pasa algo, no pasa nada, da igual, salir, otra tanda, una tanda mas, otra mas, ultima tanda, proxima tanda, puedo salir, puedo rodar, puedo correr, puedo seguir, puedo montar, sigo, seguir, salgo, aguanta*, me vale, valen para, vale para, sirve para, sirven para, manana, carrera, volver a rodar, volver a montar',
  },
  slick: {
    en: 'slick, slicks',
    pl: 'slick, slicki, slickach, slickow',
    de: 'slick, slicks',
    es: 'slick, slicks',
  },
  rain: {
    en: 'water on, puddle*, moist, spitting, rain, raining, rains, wet, damp, drizzle',
    pl: 'kaluz*, wody na, mzy, mzawk*, deszcz*, mokr*, pada, leje, wilgotn*',
    de: 'wasser, pfutze*, nieselt, niesel*, regen, regnet, nass*, nassen, feucht*',
    es: 'agua, charco*, chispea*, humeda, lluvia, llueve, lloviendo, llover, mojado, mojada, humedo',
  },
  gear: {
    en: 'trainers, knee slider*, race suit, riding gear, protective gear, kevlar, helmet*, glove*, boots, leathers, leather suit, suit, one piece, back protector*, protector, protectors, chest protector, airbag*, armour, armor, visor',
    pl: 'kask*, rekawic*, rekawiczk*, buty, butow, butach, kombinezon*, skora, skory, skorze, skor, ochraniacz*, zolw*, protektor*, airbag*, wizjer*, szybk*',
    de: 'helm, helme, handschuh*, stiefel, lederkombi, kombi, leder, protektor*, ruckenprotektor*, brustprotektor*, airbag*, visier',
    es: 'casco, cascos, guante*, botas, mono, cuero, protector*, espaldera, airbag*, visera',
  },
  without: {
    en: 'ripped, torn, split, fell apart, falling apart, winter, left at home, at home, forgot my, old, textile, broken, worn, dont fit, doesn t fit, too small, no leathers, no, without, forgot, forgotten, left my, lost my, don t have, dont have, haven t got, havent got, missing, need, needed, mandatory, skip, take off, open, unzipped, hole, holes, borrowed, too big',
    pl: 'podart*, rozdart*, zimow*, zostaw*, w domu, stare, stary, za duz*, za mal*, pozyczon*, bez, zapomn*, nie mam, nie wzialem, zgubil*, musze miec, konieczn*, potrzebn*, obowiazkow*, dziur*, rozpiet*, brak',
    de: 'zerrissen, gerissen, winter*, zuhause, zu hause, liegen lassen, alte, alter, alten, zu gross, zu klein, geliehen*, kaputt*, ohne, vergess*, kein, keine, keinen, nicht dabei, verloren, brauch, brauche, notig, pflicht, loch, locher, offen, offenem',
    es: 'rasgad*, de invierno, en casa, deje en, me dejo, me he dejado, viej*, rot*, prestad*, grande, pequen*, sin, olvid*, no tengo, no llevo, no traje, deje, me falta, necesito, obligatori*, hace falta, agujero*, abierto',
  },
  hitHelmet: {
    en: 'visor, helmet*',
    pl: 'wizjer*, szybk*, kask*',
    de: 'visier, helm, helme',
    es: 'visera, casco, cascos',
  },
  damaged: {
    en: 'scuffed, crack*, dropped, drop, knock, knocked, hit, scratch*, damaged, crashed, crash, fell, old, years, dent*',
    pl: 'pekn*, pek*, spadl*, upad*, upuscil*, uderz*, porysow*, uszkodz*, wywrot*, star*, lat',
    de: 'riss, risse, gerissen, runtergefallen, gefallen, fallen, sturz, gesturzt, schlag, kratzer, beschadigt, alt, alter, jahre, delle',
    es: 'rajad*, raja, golpe*, cayo, caido, caida, aranad*, danad*, viejo, anos, grieta*, roto',
  },
  street: {
    en: 'motocross helmet, bicycle helmet, bike helmet, open face, half helmet, textile, jeans, t shirt, tshirt, shorts, sneakers, trainers on, hoodie, sandals, flip flops, hiking boots, textile jacket',
    pl: 'tekstyln*, kask rowerowy, otwarty kask, kask crossowy, jeans*, dzins*, t shirt, tshir*, koszulk*, krotkich spodenk*, bluzie, trampk*, adidas*, tenisowk*, sandal*',
    de: 'fahrradhelm, jethelm, crosshelm, textil*, endurohelm, jeans, t shirt, tshirt, shorts, turnschuh*, sneaker*, hoodie, kapuzenpulli, sandalen, wanderschuh*, textiljacke',
    es: 'casco abierto, casco jet, casco de moto abierto, casco de bici, textil, casco de cross, vaqueros, camiseta, pantalon corto, bermudas, zapatillas, sudadera, chanclas, sandalias',
  },
} satisfies Record<string, Texts>
