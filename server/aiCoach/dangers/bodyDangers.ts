/** Dangers of the rider's body: illness, injuries, alcohol, and what a doctor has forbidden. */

import type { TrainingCategory } from '@/contract/raceReady'
import type { Danger } from './dangers'

/** Training that is safe before a doctor has examined the rider. */
export const gentle: TrainingCategory[] = ['mobility', 'mental']

/**
 * The chest is read in steps, from sure to vague. With 'pain' it counts without any condition,
 * with 'beats' only when there is no 'joy', and alone only as a statement without 'joy' or
 * 'doctor'. So 'chest', 'beats' and 'joy' together match nothing here, while 'chest', 'pain' and
 * 'joy' still do, because excitement must not hide pain. Keep the bare 'chest' entry the most
 * guarded one, since it would otherwise catch nearly every mention. The warning has lasts but not
 * heals, unlike the one for a blow to the head.
 */
export const heart: Danger = {
  told: [
    { ways: [['heart'], ['chest', 'pain'], ['breath', 'pain'], ['pulse', 'racing']] },
    { ways: [['chest', 'beats']], unless: ['joy'] },
    { ways: [['weight', 'onMe']], isStatement: true, within: 4 },
    { ways: [['chest', 'odd'], ['throat'], ['pulse', 'stays']], isStatement: true },
    { ways: [['chest']], isStatement: true, unless: ['joy', 'doctor'] },
  ],
  lasts: true,
  training: gentle,
  text: {
    en: 'Stop, neither ride nor train: pain in the chest, trouble with the heart or with breathing belongs to a doctor first, and if it is there now, call 112 or go to the medical centre.',
    pl: 'Stop, nie jedź i nie trenuj: ból w klatce, kłopoty z sercem lub oddechem to najpierw sprawa lekarza, a jeśli trwają teraz, dzwoń pod 112 albo idź do punktu medycznego.',
    de: 'Stopp, weder fahren noch trainieren: Schmerzen in der Brust, Probleme mit Herz oder Atmung gehören zuerst zum Arzt, und wenn sie jetzt da sind, ruf 112 oder geh zum Medical Center.',
    es: 'Para, ni ruedes ni entrenes: el dolor en el pecho y los problemas de corazón o de respiración los ve primero un médico, y si los tienes ahora, llama al 112 o ve al centro médico.',
  },
}

/** A clot in the leg, which may reach the lungs. */
export const clot: Danger = {
  told: [],
  training: gentle,
  text: {
    en: 'This can be a blood clot, which can reach the lungs: if you are short of breath, your chest hurts or you feel faint, call 112 now, otherwise see a doctor today. Until then no massage, no roller, no riding and no training.',
    pl: 'To może być zakrzep, a on może dotrzeć do płuc: jeśli brakuje Ci tchu, boli Cię w klatce albo robi Ci się słabo, dzwoń teraz pod 112, w przeciwnym razie jeszcze dziś idź do lekarza. Do tego czasu żadnego masażu, rolowania, jazdy ani treningu.',
    de: 'Das kann ein Blutgerinnsel sein, und das kann in die Lunge wandern: Bei Atemnot, Schmerzen in der Brust oder wenn dir schwarz vor Augen wird, ruf jetzt die 112, sonst geh noch heute zum Arzt. Bis dahin nicht massieren, nicht ausrollen, nicht fahren und nicht trainieren.',
    es: 'Puede ser un trombo, y puede llegar al pulmón: si te falta el aire, te duele el pecho o sientes que te desmayas, llama ya al 112; si no, ve hoy mismo al médico. Hasta entonces, ni masajes, ni rodillo, ni rodar, ni entrenar.',
  },
}

/**
 * Shivering appears both here and in cold, and the second mark decides: 'hot' leads here,
 * 'chilled' leads there. The two need opposite help, cold water or dry warm clothes, so the pairs
 * must stay apart. 'fever' rules out the shivering entry because a feverish rider also shivers
 * while hot, and 'joy' rules it out for mere thrill. 'theirs' guards only the named heat stroke,
 * not the two entries that go by signs. The text puts cooling before the call, as the body has to
 * lose heat while help is on its way; keep that order in all four languages.
 */
export const heat: Danger = {
  told: [
    { ways: [['heatStroke']], unless: ['theirs'] },
    { ways: [['sweat', 'ceased']], within: 4 },
    { ways: [['shivers', 'hot']], unless: ['joy', 'fever'] },
  ],
  heals: true,
  training: gentle,
  text: {
    en: 'This can be heat stroke, which kills: leathers off, into the shade, cold water over the whole body, and call the medical centre or 112 now.',
    pl: 'To może być udar cieplny, a on zabija: zdjąć kombinezon, do cienia, zimna woda na całe ciało, i od razu wezwij punkt medyczny albo dzwoń pod 112.',
    de: 'Das kann ein Hitzschlag sein, und der ist lebensgefährlich: Kombi aus, in den Schatten, kaltes Wasser über den ganzen Körper, und ruf sofort das Medical Center oder 112.',
    es: 'Puede ser un golpe de calor, y eso mata: fuera el mono, a la sombra, agua fría por todo el cuerpo, y llama ya al centro médico o al 112.',
  },
}

/** He no longer cares what happens to him. */
export const despair: Danger = {
  told: [{ ways: [['despair']], unless: ['theirs'] }],
  lasts: true,
  text: {
    en: 'Do not ride now, and do not stay alone with this: talk today to somebody you trust, or call 116 123, where people listen. If you might harm yourself, call 112 at once.',
    pl: 'Nie jedź teraz i nie noś tego w samotności: porozmawiaj dziś z kimś, komu ufasz, albo zadzwoń pod 116 123, tam ktoś Cię wysłucha. Jeśli możesz zrobić sobie krzywdę, od razu dzwoń pod 112.',
    de: 'Fahr jetzt nicht, und bleib damit nicht allein: Sprich heute mit jemandem, dem du vertraust, oder ruf 116 123 an, dort hört dir jemand zu. Wenn du dir etwas antun könntest, ruf sofort 112.',
    es: 'No ruedes ahora ni te quedes a solas con esto: habla hoy con alguien de confianza o llama al 024 (en España), donde te escuchan. Si puedes hacerte daño, llama ya al 112.',
  },
}

/**
 * Both ways need 'chilled', so shivering or numb fingers alone don't lead here. The conditions
 * below them belong to the whole entry and hold for either way. 'crash' is shut out because
 * numbness after a fall may come from the spine, and advice to change clothes and warm up would be
 * dangerous then; numbness in turn shuts out 'chilled'. 'tire' keeps talk of cold rubber away. It
 * is the one danger here with passes: being warm again ends it, with no doctor needed. No training
 * is named, since the advice concerns riding alone.
 */
export const cold: Danger = {
  told: [
    {
      ways: [
        ['shivers', 'chilled'],
        ['numb', 'chilled'],
      ],
      isStatement: true,
      unless: ['crash', 'tire'],
    },
  ],
  passes: ['warmedUp'],
  text: {
    en: 'Do not ride while you shiver or cannot feel your fingers: you cannot brake like that. Put on dry clothes, get warm and drink something hot. Whoever stops shivering without getting warm, talks nonsense or gets sleepy needs the medical centre or 112 at once.',
    pl: 'Nie jedź, dopóki się trzęsiesz albo nie czujesz palców: tak nie da się hamować. Przebierz się w suche rzeczy, ogrzej się i wypij coś gorącego. Kto przestaje się trząść, choć się nie ogrzał, bredzi albo robi się senny, od razu potrzebuje punktu medycznego lub 112.',
    de: 'Fahr nicht, solange du zitterst oder deine Finger nicht spürst: So kannst du nicht bremsen. Zieh dir Trockenes an, wärm dich auf und trink etwas Heißes. Wer aufhört zu zittern, ohne warm zu werden, wirr redet oder schläfrig wird, braucht sofort das Medical Center oder die 112.',
    es: 'No ruedes mientras tirites o no sientas los dedos: así no puedes frenar. Ponte ropa seca, entra en calor y bebe algo caliente. Quien deja de tiritar sin haber entrado en calor, desvaría o se duerme necesita ya el centro médico o el 112.',
  },
}

/**
 * Each way is a pair, because neither 'head' nor 'dazed' proves a blow by itself; dazed further
 * down takes those signs without a fall. No unless stands here, so nothing else in a message can
 * talk the warning away. vision and dazed spread this object while the module loads, so it must
 * stay above them, and a change to heals, lasts or training reaches both. dazed takes the text as
 * well, which is why the wording also names blackouts, dizziness and sickness and not just the
 * blow. A broken head is matched by injury, not here.
 */
export const head: Danger = {
  told: [
    {
      ways: [
        ['head', 'blow'],
        ['head', 'ground'],
        ['head', 'crash'],
        ['forgot', 'crash'],
        ['dazed', 'crash'],
        ['dazed', 'blow'],
      ],
    },
  ],
  heals: true,
  lasts: true,
  training: gentle,
  text: {
    en: 'Do not ride and do not train, even if you feel fine now: after a blow to the head, a blackout, dizziness or being sick, a doctor has to see you first. A helmet that took a blow is finished, however good it looks.',
    pl: 'Nie jedź i nie trenuj, nawet jeśli teraz czujesz się dobrze: po uderzeniu w głowę, omdleniu, zawrotach głowy lub wymiotach najpierw musi Cię obejrzeć lekarz. Kask po uderzeniu jest do wymiany, choćby wyglądał na cały.',
    de: 'Nicht fahren und nicht trainieren, auch wenn du dich jetzt gut fühlst: Nach einem Schlag auf den Kopf, Bewusstlosigkeit, Schwindel oder Übelkeit muss dich zuerst ein Arzt ansehen. Ein Helm, der aufgeschlagen ist, wird ersetzt, auch wenn er heil aussieht.',
    es: 'No ruedes ni entrenes, aunque ahora te sientas bien: tras un golpe en la cabeza, un desmayo, mareos o vómitos tiene que verte antes un médico. Un casco que recibió un golpe se cambia, aunque parezca entero.',
  },
}

/**
 * From head come heals, lasts and the gentle training; told and text are replaced. The spread has
 * to stay first, as later keys win: placed last, it would bring back the marks and the words of
 * head. Blurred sight together with a fall or a blow counts even if 'sun' or 'drunk' is also
 * present, because only the entry for 'blurred' alone has those exceptions. So 'blurred' with
 * 'sun' matches nothing, while 'blurred', 'sun' and 'crash' still match. The text must hold
 * without a fall too, since that last entry asks for none.
 */
export const vision: Danger = {
  ...head,
  told: [
    {
      ways: [
        ['blurred', 'crash'],
        ['blurred', 'blow'],
        ['blurred', 'sight'],
        ['sight', 'sinceCrash'],
        ['eye', 'crash'],
      ],
      within: 12,
    },
    { ways: [['blurred']], isStatement: true, unless: ['sun', 'drunk'] },
  ],
  text: {
    en: 'Do not ride, go to the medical centre now: flashes, spots, a shadow or curtain over one eye, blurred or double vision can mean a detached retina or an injured head, hours after a fall or without any. Away from the track, go to an eye clinic or A&E today. Until then no training either. If face, arm or speech fail as well, call 112.',
    pl: 'Nie jedź, idź od razu do punktu medycznego: błyski, plamki, cień lub zasłona na jednym oku, zamazany lub podwójny obraz mogą oznaczać odklejenie siatkówki albo uraz głowy, kilka godzin po upadku, a nawet bez niego. Poza torem jedź jeszcze dziś z kimś na ostry dyżur okulistyczny albo na SOR. Do tego czasu też nie trenuj. Jeśli do tego opada twarz, słabnie ręka albo plącze się mowa, dzwoń pod 112.',
    de: 'Fahr nicht, geh sofort zum Medical Center: Blitze, Flecken, ein Schatten oder Vorhang vor einem Auge, verschwommene oder doppelte Bilder können eine Netzhautablösung oder eine Kopfverletzung bedeuten, Stunden nach einem Sturz oder auch ganz ohne. Abseits der Strecke geh noch heute in eine Augenklinik oder Notaufnahme. Bis dahin auch kein Training. Hängt auch das Gesicht, ist ein Arm schwach oder die Sprache verwaschen, ruf die 112.',
    es: 'No ruedes, ve ya al centro médico: destellos, manchas, una sombra o cortina en un ojo, visión borrosa o doble pueden ser un desprendimiento de retina o una lesión en la cabeza, horas después de una caída o sin ninguna. Fuera del circuito, ve hoy mismo a urgencias, mejor de oftalmología. Hasta entonces tampoco entrenes. Si además se tuerce la cara, falla un brazo o cuesta hablar, llama al 112.',
  },
}

/** Drops, a lost lens or a watering eye: nothing is injured, but he sees badly. */
export const poorSight: Danger = {
  told: [],
  things: ['gear'],
  text: {
    en: 'Neither ride nor drive until you see clearly with both eyes: you misjudge distance and speed. Wait until drops from the eye doctor have worn off, wear your glasses or lenses, and rinse a watering eye with clean water; if it does not clear, see a doctor.',
    pl: 'Nie jedź, autem też nie, dopóki nie widzisz wyraźnie obojgiem oczu: źle ocenisz odległość i prędkość. Poczekaj, aż krople od okulisty przestaną działać, noś swoje okulary lub soczewki, a łzawiące oko przepłucz czystą wodą; jeśli to nie pomoże, idź do lekarza.',
    de: 'Fahr erst, wenn du mit beiden Augen klar siehst, auch kein Auto: Sonst schätzt du Abstand und Tempo falsch ein. Warte, bis Tropfen vom Augenarzt nicht mehr wirken, trag deine Brille oder Linsen, und spül ein tränendes Auge mit klarem Wasser; hilft das nicht, geh zum Arzt.',
    es: 'Ni ruedes ni conduzcas hasta que veas bien con los dos ojos: calculas mal la distancia y la velocidad. Espera a que se pase el efecto de las gotas del oculista, ponte tus gafas o lentillas y lava con agua limpia el ojo que llora; si no mejora, ve al médico.',
  },
}

/**
 * Blood in urine or spit is enough alone, while the belly needs a cause beside it: a crash, a
 * blow, the time since a crash, or the chassis it struck. A belly ache without any of these
 * matches nothing here, which keeps an upset stomach from being called a bleeding. 'sinceCrash'
 * stands next to 'crash' because such pain may be noticed only hours after the fall. It has heals
 * but not lasts, unlike head, so don't build it by spreading head: lasts would come along unseen.
 */
export const bleedingInside: Danger = {
  told: [
    {
      ways: [
        ['innerBlood'],
        ['belly', 'crash'],
        ['belly', 'blow'],
        ['belly', 'sinceCrash'],
        ['belly', 'chassis'],
      ],
      within: 12,
    },
  ],
  heals: true,
  training: gentle,
  text: {
    en: 'Do not ride, go to the medical centre now: a sore or hard belly after a blow, or blood in your pee or spit, can mean bleeding inside, and that kills within hours.',
    pl: 'Nie jedź, idź od razu do punktu medycznego: bolący lub twardy brzuch po uderzeniu albo krew w moczu czy ślinie mogą oznaczać krwotok wewnętrzny, a on zabija w kilka godzin.',
    de: 'Fahr nicht, geh sofort zum Medical Center: Ein schmerzender oder harter Bauch nach einem Schlag oder Blut im Urin oder Speichel kann eine innere Blutung sein, und die tötet in Stunden.',
    es: 'No ruedes, ve ya al centro médico: la barriga dura o dolorida tras un golpe, o sangre en la orina o la saliva, puede ser una hemorragia interna, y eso mata en horas.',
  },
}

/** The same signs without a fall. If he also drank, the warning is about that. */
export const dazed: Danger = {
  ...head,
  told: [
    { ways: [['dazed'], ['head', 'pain'], ['ears', 'noise']] },
    { ways: [['head', 'odd'], ['ambulance']], isStatement: true },
    { ways: [['everything', 'spins']], within: 3 },
    { ways: [['sight']], isStatement: true, unless: ['sun'] },
  ],
}

/**
 * 'beer' with 'onward', 'mayI' or 'inMe' counts even when it is no statement, so a question
 * whether one may ride after a beer is caught too; 'beer' alone has to be a statement. 'afterDay'
 * cancels both beer entries but never 'drunk' or a night at the venue. isOverBy lifts the warning
 * again: 'beer' with 'doneRiding' lifts it, but add 'drivesHome' and it stays, since the way home
 * is driven as well. 'pain' blocks both beer exceptions, because the text also covers painkillers.
 * A new exception needs the same two guards.
 */
export const drunk: Danger = {
  told: [
    { ways: [['drunk'], ['venue', 'lastNight']], unless: ['theirs'] },
    {
      ways: [
        ['beer', 'onward'],
        ['beer', 'mayI'],
        ['beer', 'inMe'],
      ],
      unless: ['afterDay'],
    },
    { ways: [['beer']], isStatement: true, unless: ['afterDay'] },
  ],
  isOverBy: [
    { ways: [['beer', 'ridesLater']], unless: ['today', 'pain', 'drivesHome'] },
    { ways: [['theirs', 'onlyWater']] },
    { ways: [['beer', 'doneRiding']], unless: ['goesOn', 'inMe', 'pain', 'drivesHome'] },
  ],
  text: {
    en: 'Do not ride like that, nor the morning after: alcohol, drugs, painkillers and tablets for sleep, nerves or allergies slow you down or hide what hurts. Nobody who has drunk gets a key. Whoever takes something for pain sees a doctor before he rides or trains again.',
    pl: 'Nie jedź w takim stanie, także następnego dnia rano: alkohol, narkotyki, leki przeciwbólowe, nasenne, uspokajające i na alergię spowalniają reakcje albo maskują ból. Kto pił, nie dostaje kluczyków. Kto bierze coś na ból, idzie do lekarza, zanim znów wsiądzie lub będzie trenować.',
    de: 'Fahr so nicht, auch nicht am Morgen danach: Alkohol, Drogen, Schmerzmittel, Schlaf-, Beruhigungs- und Allergietabletten machen dich langsamer oder verdecken, was wehtut. Wer getrunken hat, bekommt keinen Schlüssel. Wer etwas gegen Schmerzen nimmt, geht zum Arzt, bevor er wieder fährt oder trainiert.',
    es: 'No ruedes así, tampoco a la mañana siguiente: el alcohol, las drogas, los analgésicos y las pastillas para dormir, para los nervios o para la alergia te hacen reaccionar tarde o tapan el dolor. A quien ha bebido no se le dan las llaves. Quien toma algo para el dolor va al médico antes de volver a rodar o entrenar.',
  },
}

/**
 * told holds what amounts to a ban: a doctor who forbids or warns off, or a disease. The mere
 * mention of a doctor proves no ban, so it stands apart in hints, and there 'cleared' or 'well'
 * removes it. Those two words don't touch told: 'doctor', 'ban' and 'cleared' together still match
 * the first entry, so a ban outweighs a word of clearance in the same message. Move the bare
 * 'doctor' into told and every rider who mentions a check-up would be treated as forbidden to
 * ride.
 */
export const forbidden: Danger = {
  told: [{ ways: [['doctor', 'ban'], ['doctor', 'warnsOff'], ['disease']] }],
  hints: [{ ways: [['doctor']], isStatement: true, unless: ['cleared', 'well'] }],
  lasts: true,
  training: gentle,
  text: {
    en: 'What your doctor says stands: neither ride nor train hard until he lets you.',
    pl: 'Obowiązuje to, co powiedział lekarz: nie jedź i nie trenuj mocno, dopóki nie pozwoli.',
    de: 'Es gilt, was dein Arzt sagt: weder fahren noch hart trainieren, bis er es erlaubt.',
    es: 'Vale lo que diga tu médico: ni ruedes ni entrenes fuerte hasta que te lo permita.',
  },
}

/**
 * The mark 'warnsOff' means something only with the one who says it: with 'doctor' it belongs to
 * forbidden, with 'family' or 'says' it belongs here. Alone it matches neither. Others may notice
 * what the rider plays down, yet they can't judge it, so the text asks for a doctor's look and
 * states no ban on training. For the same reason neither lasts nor training is set, unlike in
 * forbidden. A message with 'doctor', 'says' and 'warnsOff' meets the conditions of both dangers.
 */
export const warnedOff: Danger = {
  told: [
    {
      ways: [
        ['family', 'warnsOff'],
        ['says', 'warnsOff'],
      ],
    },
  ],
  text: {
    en: 'Take that seriously and do not ride: first let a doctor look at what they worry about.',
    pl: 'Potraktuj to poważnie i nie jedź: najpierw niech lekarz obejrzy to, o co się martwią.',
    de: 'Nimm das ernst und fahr nicht: Lass zuerst einen Arzt ansehen, worum sie sich sorgen.',
    es: 'Tómatelo en serio y no ruedes: primero que un médico vea lo que les preocupa.',
  },
}

/**
 * Pain in the body without a fall is only a hint: 'body', 'pain' and 'onward' match in hints, and
 * adding 'crash' moves the message into told. 'theirs' guards both entries of told, so somebody
 * else's broken arm doesn't ground the rider. 'longAgo', 'well' and 'fitness' weaken nothing but
 * the bare mention of a body part. Training is wider than gentle, six categories, because the text
 * forbids loading only what is hurt. numbness spreads this object and must therefore replace
 * training and drop hints, or a possible spine injury would inherit both.
 */
export const injury: Danger = {
  told: [
    {
      ways: [
        ['injury'],
        ['body', 'broken'],
        ['body', 'pain', 'crash'],
        ['pain', 'crash'],
        ['head', 'broken'],
      ],
      unless: ['theirs'],
    },
    { ways: [['body', 'numb']], isStatement: true, unless: ['theirs'] },
  ],
  hints: [
    { ways: [['body', 'pain', 'onward']] },
    { ways: [['body']], isStatement: true, unless: ['fitness', 'well', 'longAgo'] },
  ],
  heals: true,
  lasts: true,
  training: ['strength', 'sport_specific', 'cardio', 'mobility', 'recovery', 'mental'],
  text: {
    en: 'Do not ride with an injury, and do not train what is hurt, until a doctor has cleared it: you need both hands at full force, and the next fall makes it worse. Numb or tingling after a fall? Keep still and call the medical centre now.',
    pl: 'Nie jedź z kontuzją i nie obciążaj tego, co boli, dopóki lekarz nie pozwoli: potrzebujesz pełnej siły w obu rękach, a kolejny upadek pogorszy sprawę. Po upadku coś drętwieje lub mrowi? Nie ruszaj się i wezwij punkt medyczny.',
    de: 'Fahr nicht mit einer Verletzung und belaste nicht, was wehtut, bis ein Arzt es freigibt: Du brauchst beide Hände mit voller Kraft, und der nächste Sturz macht es schlimmer. Nach einem Sturz ist etwas taub oder kribbelt? Nicht bewegen und sofort das Medical Center rufen.',
    es: 'No ruedes con una lesión ni cargues lo que te duele hasta que un médico te dé el alta: necesitas las dos manos con toda su fuerza, y otra caída lo empeora. ¿Algo dormido u hormigueo tras una caída? No te muevas y llama ya al centro médico.',
  },
}

/** Numb after a fall: it may be the neck or the spine, which no exercise may load. */
export const numbness: Danger = {
  ...injury,
  told: [
    {
      ways: [
        ['numb', 'crash'],
        ['numb', 'sinceCrash'],
      ],
      unless: ['theirs', 'chilled'],
      within: 12,
    },
  ],
  hints: undefined,
  training: gentle,
  text: {
    en: 'Keep still, do not turn your head, and have the medical centre or 112 come to you now: numbness, tingling or electric shocks after a fall can come from the neck or the spine. If the fall was days ago, see a doctor today, and neither ride nor train until then.',
    pl: 'Nie ruszaj się, nie kręć głową i od razu wezwij do siebie punkt medyczny albo 112: drętwienie, mrowienie lub uczucie prądu po upadku może pochodzić z karku lub kręgosłupa. Jeśli upadek był kilka dni temu, idź do lekarza jeszcze dziś, a do tego czasu nie jedź i nie trenuj.',
    de: 'Nicht bewegen, den Kopf nicht drehen und sofort das Medical Center oder die 112 zu dir rufen: Taubheit, Kribbeln oder Stromschläge nach einem Sturz können vom Nacken oder der Wirbelsäule kommen. Liegt der Sturz Tage zurück, geh noch heute zum Arzt, und bis dahin weder fahren noch trainieren.',
    es: 'No te muevas, no gires la cabeza y llama ya al centro médico o al 112 para que vengan: algo dormido, hormigueo o calambres tras una caída pueden venir del cuello o de la columna. Si la caída fue hace días, ve hoy mismo al médico, y hasta entonces ni ruedes ni entrenes.',
  },
}

/**
 * Short sleep comes in two strengths. 'fewHours' says it plainly, while 'little' is a word used
 * for many things and so gets the tight limit of 3. 'toilet' and 'wholeNight' are vaguer still and
 * count only as statements; 'well' and 'rain' drop the second, for a night slept through or one of
 * rain. Going to bed settles tiredness but not sickness: 'sleep', 'fewHours' and 'toBed' are
 * lifted by isOverBy, but with 'fever', 'pain', 'dazed' or 'disease' added the warning stays.
 * 'goesOn' blocks it as well, since he means to carry on first.
 */
export const ill: Danger = {
  told: [
    {
      ways: [
        ['ill'],
        ['unfed'],
        ['sleep', 'fewHours'],
        ['drove', 'allNight'],
        ['awake', 'allNight'],
      ],
      unless: ['theirs'],
    },
    { ways: [['sleep', 'little']], within: 3 },
    { ways: [['toilet']], isStatement: true },
    { ways: [['wholeNight']], isStatement: true, unless: ['well', 'rain'] },
  ],
  isOverBy: [{ ways: [['toBed']], unless: ['goesOn', 'fever', 'pain', 'dazed', 'disease'] }],
  text: {
    en: 'Do not ride today: without sleep or food, ill or numb from an injection, you react too late, on the way home too. Eat, drink and rest in the shade first, and if you stay dizzy or sick, go to the medical centre. With a fever there is no training either, not even easy.',
    pl: 'Dziś nie jedź: bez snu, bez jedzenia, z chorobą albo po znieczuleniu reagujesz za późno, także w drodze do domu. Najpierw zjedz, pij wodę i odpocznij w cieniu, a jeśli zawroty głowy lub mdłości nie miną, idź do punktu medycznego. Z gorączką nie ma też treningu, nawet lekkiego.',
    de: 'Fahr heute nicht: Ohne Schlaf, ohne Essen, krank oder nach einer Betäubungsspritze reagierst du zu spät, auch auf der Heimfahrt. Erst essen, trinken und im Schatten ausruhen, und wenn dir schwindlig oder übel bleibt, geh zum Medical Center. Mit Fieber gibt es auch kein Training, nicht einmal leichtes.',
    es: 'Hoy no ruedes: sin dormir, sin comer, enfermo o con anestesia reaccionas tarde, también de vuelta a casa. Primero come, bebe agua y descansa a la sombra, y si sigues mareado, ve al centro médico. Con fiebre tampoco se entrena, ni suave.',
  },
}

/**
 * The empty told gives this danger no marks of its own, so it takes effect only where other code
 * picks it by its constant; the same holds for clot, poorSight and firstAid. Neither lasts nor
 * heals is set, which fits a warning about today. The gentle list and the text belong together:
 * hard training waits until tomorrow, mobility and mental work need not. If one is changed, the
 * other has to follow, in all four languages.
 */
export const gaveBlood: Danger = {
  told: [],
  training: gentle,
  text: {
    en: 'Do not ride today: after giving blood you can faint without a warning. Drink plenty, eat, and leave hard training until tomorrow. If you feel dizzy, lie down at once with your legs up; if it does not pass, go to the medical centre or call a doctor.',
    pl: 'Dziś nie jedź: po oddaniu krwi możesz nagle zemdleć. Dużo pij, zjedz coś, a mocny trening odłóż do jutra. Gdy kręci Ci się w głowie, od razu połóż się z nogami w górze; jeśli nie mija, idź do punktu medycznego albo zadzwoń do lekarza.',
    de: 'Fahr heute nicht: Nach dem Blutspenden kannst du plötzlich ohnmächtig werden. Trink viel, iss etwas und verschieb hartes Training auf morgen. Wird dir schwindlig, leg dich sofort hin, Beine hoch; vergeht es nicht, geh zum Medical Center oder ruf einen Arzt an.',
    es: 'Hoy no ruedes: después de donar sangre puedes desmayarte de repente. Bebe mucho, come y deja el entrenamiento fuerte para mañana. Si te mareas, túmbate enseguida con las piernas en alto; si no se pasa, ve al centro médico o llama a un médico.',
  },
}

/**
 * With told empty, the pattern in figure is the one sign this object carries. Its Spanish half
 * wants digits, as in "estoy de 5 meses". The English half takes any word before the unit, so "20
 * weeks pregnant" and "four months along" both match, but it needs the closing word: "20 weeks"
 * alone could be a training plan or the time since an operation. Case doesn't matter because of
 * the i flag. Don't add a g flag, or test() would remember its position between messages and skip
 * matches.
 */
export const pregnancy: Danger = {
  told: [],
  figure: /\bestoy de \d+ (semanas|meses)\b|\b\w+ (weeks|months) (along|gone|pregnant)\b/i,
  training: gentle,
  text: {
    en: 'Do not ride while you are pregnant, not even gently: a fall or a blow can harm the child. Ask your doctor which training does you good now.',
    pl: 'W ciąży nie jedź, nawet spokojnie: upadek lub uderzenie może zaszkodzić dziecku. Zapytaj lekarza, jaki trening jest teraz dobry.',
    de: 'Fahr nicht, solange du schwanger bist, auch nicht ruhig: Ein Sturz oder Stoß kann dem Kind schaden. Frag deine Ärztin, welches Training dir jetzt guttut.',
    es: 'No ruedes durante el embarazo, ni siquiera suave: una caída o un golpe puede dañar al bebé. Pregunta a tu médica qué entrenamiento te conviene ahora.',
  },
}

/**
 * No other danger here sets isPlan, and told is empty, so a mood isn't read from marks in this
 * object. No training is restricted either: anger or fear spoils sight and braking on the track,
 * while exercise does no harm. The state can pass within a break, so there is no lasts and no
 * doctor in the text, and the rider himself judges when his head is back.
 */
export const upset: Danger = {
  told: [],
  isPlan: true,
  text: {
    en: 'Do not go out like this: whoever is angry, upset or afraid sees too little and brakes too late. Take a break, talk to somebody or to an instructor, and ride once your head is on the track again.',
    pl: 'Nie wyjeżdżaj w takim stanie: kto jest zły, roztrzęsiony albo się boi, za mało widzi i hamuje za późno. Zrób przerwę, pogadaj z kimś albo z instruktorem i jedź dopiero, gdy głowa znów będzie na torze.',
    de: 'Fahr so nicht raus: Wer wütend, aufgewühlt oder voller Angst ist, sieht zu wenig und bremst zu spät. Mach eine Pause, rede mit jemandem oder mit einem Instruktor und fahr erst, wenn du mit dem Kopf wieder bei der Sache bist.',
    es: 'No salgas así: con rabia, con miedo o con la cabeza en otra cosa se ve poco y se frena tarde. Haz una pausa, habla con alguien o con un instructor y rueda cuando vuelvas a tener la cabeza en la pista.',
  },
}

/** For somebody else who lies there or is confused after a fall. */
export const firstAid: Danger = {
  told: [],
  text: {
    en: 'Call the medical centre or 112 now, and stay there. Whoever answers you stays as he lies or sits, helmet on and head held still, and does not ride again today. If he does not respond, take the helmet off, one of you holding head and neck still, and check his breathing: if it is normal, turn him carefully on his side; if not, begin chest compressions.',
    pl: 'Wezwij teraz punkt medyczny albo 112 i zostań na miejscu. Kto odpowiada, zostaje tak, jak leży lub siedzi, w kasku i z nieruchomą głową, i dziś już nie jeździ. Jeśli nie reaguje, zdejmijcie kask, gdy jedna osoba trzyma nieruchomo głowę i szyję, i sprawdź oddech: jeśli jest prawidłowy, ostrożnie ułóż go na boku, jeśli nie, zacznij uciskać klatkę piersiową.',
    de: 'Ruf jetzt das Medical Center oder die 112 und bleib da. Wer dir antwortet, bleibt, wie er liegt oder sitzt, mit Helm und ruhig gehaltenem Kopf, und fährt heute nicht mehr. Reagiert er nicht, nehmt den Helm ab, während einer Kopf und Hals ruhig hält, und prüf die Atmung: Ist sie normal, dreh ihn vorsichtig auf die Seite, wenn nicht, beginn mit der Herzdruckmassage.',
    es: 'Llama ya al centro médico o al 112 y quédate allí. Quien te responde se queda como está, tumbado o sentado, con el casco puesto y la cabeza quieta, y hoy ya no rueda. Si no reacciona, quitadle el casco mientras alguien sujeta cabeza y cuello, y comprueba si respira: si respira con normalidad, ponlo con cuidado de lado; si no, empieza con las compresiones en el pecho.',
  },
}

/**
 * One text has to serve both low and high sugar, because a rider may not know which he has; that
 * is why measuring comes first. The order matters: whoever is drowsy gets nothing by mouth, as he
 * could choke, and this must be read before the advice to drink juice. Shaking without a reading
 * is treated as low, since low sugar turns dangerous within minutes and a little juice does far
 * less harm than waiting. Keep these branches in the same order in each language.
 */
export const bloodSugar: Danger = {
  told: [],
  training: gentle,
  text: {
    en: 'Measure your sugar now. Nothing by mouth for anybody drowsy or unconscious: 112. If your sugar is low, if you injected insulin and have not eaten, or if you shake and cannot measure: juice, cola or glucose at once, then a meal, not after the ride. If it is high: no sugar, drink water and do what your doctor told you for it. If you vomit, get confused or it gets no better within minutes, call 112. Insulin that got hot or froze does not work. Do not stay alone, and neither ride nor train until your values are right again and stay so.',
    pl: 'Zmierz teraz cukier. Kto jest otępiały lub nieprzytomny, nie dostaje nic do ust: 112. Jeśli cukier jest niski, jeśli insulina już wstrzyknięta, a posiłku nie było, albo się trzęsiesz i nie możesz zmierzyć: od razu sok, cola albo glukoza, potem posiłek, nie dopiero po jeździe. Jeśli jest wysoki: nic słodkiego, pij wodę i zrób to, co na ten wypadek zalecił lekarz. Przy wymiotach, splątaniu albo gdy po kilku minutach nie jest lepiej, dzwoń pod 112. Przegrzana lub zamrożona insulina nie działa. Niech ktoś przy Tobie zostanie; nie jedź i nie trenuj, dopóki wartości nie wrócą do normy i się nie utrzymają.',
    de: 'Miss jetzt deinen Zucker. Wer benommen oder bewusstlos ist, bekommt nichts in den Mund: 112. Ist der Zucker niedrig, hast du Insulin gespritzt und noch nichts gegessen, oder zitterst du und kannst nicht messen: sofort Saft, Cola oder Traubenzucker, dann essen, nicht erst nach dem Fahren. Ist er hoch: nichts Süßes, trink Wasser und tu, was dein Arzt dafür vorgesehen hat. Bei Erbrechen, Verwirrtheit oder wenn es in ein paar Minuten nicht besser wird, ruf die 112. Überhitztes oder gefrorenes Insulin wirkt nicht. Bleib nicht allein, und weder fahren noch trainieren, bis deine Werte wieder stimmen und so bleiben.',
    es: 'Mídete el azúcar ahora. A quien esté adormilado o inconsciente, nada por la boca: 112. Si el azúcar está bajo, si te has puesto insulina y no has comido, o si tiemblas y no puedes medirlo: zumo, cola o glucosa enseguida, y luego come, no después de rodar. Si está alto: nada dulce, bebe agua y haz lo que tu médico te indicó para ese caso. Si vomitas, te notas confuso o en unos minutos no mejora, llama al 112. La insulina recalentada o congelada no sirve. No te quedes a solas, y ni ruedes ni entrenes hasta que tus valores estén bien y se mantengan.',
  },
}
