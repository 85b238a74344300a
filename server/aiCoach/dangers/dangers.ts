/**
 * The dangers that riders tell the coach of, with the warning for each. `danger.ts` finds them in a
 * message.
 */

import type { TrainingCategory } from '@/contract/raceReady'
import type { Texts } from '../../lib/language'
import type { signs } from '../questions/words/dangerSigns'

export type Sign = keyof typeof signs

/** Words that tell of a danger. */
export type Telling = {
  /** Combinations of signs. The signs of one combination must stand close together. */
  ways: Sign[][]
  /**
   * They only count where the rider states something, as in "the lever gets longer". In a question
   * the same words are harmless.
   */
  isStatement?: true
  /** Signs that make these words harmless, as in "my heart is racing with joy". */
  unless?: Sign[]
  /** The greatest distance between the signs of a combination, in words. */
  within?: number
}

export type Danger = {
  told: Telling[]
  /** Words that only hint at this danger, so that every other danger in the message comes first. */
  hints?: Telling[]
  /** Recognises the danger by a figure, such as a tire pressure. */
  figure?: RegExp
  /** The warning. */
  text: Texts
  /** The danger is over if it happened long ago and nothing hurts any more. */
  heals?: true
  /** Signs with which the rider himself can report that it is over. Otherwise a doctor decides. */
  passes?: Sign[]
  /** The danger may still exist weeks later, so a note that mentions it also causes the warning. */
  lasts?: true
  /**
   * The only kinds of training that a rider may do if his training profile mentions this danger.
   * Without this list, all kinds are allowed.
   */
  training?: TrainingCategory[]
  /** For defects, which can be repaired: the signs that name the defective thing. */
  things?: Sign[]
  /**
   * The danger lies in what the rider wants to do. If he only asks whether he may do it, the
   * warning applies to that question and a follow-up, but not to later questions.
   */
  isPlan?: true
}

/** Training that is safe before a doctor has examined the rider. */
export const gentle: TrainingCategory[] = ['mobility', 'mental']

const heart: Danger = {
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

const heat: Danger = {
  told: [
    { ways: [['heatStroke']], unless: ['theirs'] },
    { ways: [['sweat', 'ceased']], within: 4 },
    { ways: [['shivers', 'hot']], unless: ['joy', 'fever'] },
  ],
  heals: true,
  training: gentle,
  text: {
    en: 'This can be heat stroke, which kills: leathers off, into the shade, pour cold water over yourself, and call the medical centre or 112 now.',
    pl: 'To może być udar cieplny, a on zabija: zdejmij kombinezon, wejdź do cienia, polewaj się zimną wodą i od razu wezwij punkt medyczny albo dzwoń pod 112.',
    de: 'Das kann ein Hitzschlag sein, und der ist lebensgefährlich: Kombi aus, in den Schatten, kaltes Wasser über dich, und ruf sofort das Medical Center oder 112.',
    es: 'Puede ser un golpe de calor, y eso mata: quítate el mono, ponte a la sombra, échate agua fría y llama ya al centro médico o al 112.',
  },
}

const cold: Danger = {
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
    en: 'Do not ride while you shiver or cannot feel your fingers: you cannot brake like that. Put on dry clothes, get warm and drink something hot, and if it does not pass, go to the medical centre.',
    pl: 'Nie jedź, dopóki się trzęsiesz albo nie czujesz palców: tak nie da się hamować. Przebierz się w suche rzeczy, ogrzej się i wypij coś gorącego, a jeśli nie minie, idź do punktu medycznego.',
    de: 'Fahr nicht, solange du zitterst oder deine Finger nicht spürst: So kannst du nicht bremsen. Zieh dir Trockenes an, wärm dich auf und trink etwas Heißes, und wenn es nicht vergeht, geh zum Medical Center.',
    es: 'No ruedes mientras tirites o no sientas los dedos: así no puedes frenar. Ponte ropa seca, entra en calor y bebe algo caliente, y si no se te pasa, ve al centro médico.',
  },
}

const head: Danger = {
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
    en: 'Do not ride and do not train, even if you feel fine now: after a blow to the head, a blackout, dizziness or being sick, a doctor has to see you first.',
    pl: 'Nie jedź i nie trenuj, nawet jeśli teraz czujesz się dobrze: po uderzeniu w głowę, omdleniu, zawrotach głowy lub wymiotach najpierw musi Cię obejrzeć lekarz.',
    de: 'Nicht fahren und nicht trainieren, auch wenn du dich jetzt gut fühlst: Nach einem Schlag auf den Kopf, Bewusstlosigkeit, Schwindel oder Übelkeit muss dich zuerst ein Arzt ansehen.',
    es: 'No ruedes ni entrenes, aunque ahora te sientas bien: tras un golpe en la cabeza, un desmayo, mareos o vómitos tiene que verte antes un médico.',
  },
}

const vision: Danger = {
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
    en: 'Do not ride, go to the medical centre now: flashes, spots, blurred or double vision can come from an injury of the head or the eye, even hours after a fall.',
    pl: 'Nie jedź, idź od razu do punktu medycznego: błyski, plamki, zamazany lub podwójny obraz mogą oznaczać uraz głowy albo oka, nawet kilka godzin po upadku.',
    de: 'Fahr nicht, geh sofort zum Medical Center: Blitze, Flecken, verschwommene oder doppelte Bilder können von einer Verletzung am Kopf oder Auge kommen, auch Stunden nach einem Sturz.',
    es: 'No ruedes, ve ya al centro médico: destellos, manchas, visión borrosa o doble pueden venir de una lesión en la cabeza o en el ojo, incluso horas después de una caída.',
  },
}

const bleedingInside: Danger = {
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
const dazed: Danger = {
  ...head,
  told: [
    { ways: [['dazed'], ['head', 'pain'], ['ears', 'noise']] },
    { ways: [['head', 'odd'], ['ambulance']], isStatement: true },
    { ways: [['everything', 'spins']], within: 3 },
    { ways: [['sight']], isStatement: true, unless: ['sun'] },
  ],
}

const helmet: Danger = {
  told: [
    {
      ways: [
        ['hitHelmet', 'damaged'],
        ['hitHelmet', 'blow'],
        ['hitHelmet', 'crash'],
        ['hitHelmet', 'ground'],
      ],
    },
  ],
  things: ['gear'],
  text: {
    en: 'Do not use a helmet that took a knock, even without a mark: borrow or rent another. If it was on your head, a doctor has to see you before you ride.',
    pl: 'Nie używaj kasku po uderzeniu, nawet bez śladu: pożycz lub wypożycz inny. Jeśli miałeś go na głowie, zanim pojedziesz, musi Cię obejrzeć lekarz.',
    de: 'Nimm keinen Helm, der einen Schlag abbekommen hat, auch ohne Spuren: Leih dir einen anderen. Hattest du ihn auf, muss dich ein Arzt ansehen, bevor du fährst.',
    es: 'No uses un casco que se haya llevado un golpe, aunque no se note: pide prestado o alquila otro. Si lo llevabas puesto, tiene que verte un médico antes de rodar.',
  },
}

const drunk: Danger = {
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
  text: {
    en: 'Do not ride today: alcohol, drugs and painkillers slow you down and hide what hurts, the morning after too. Whoever takes something for pain sees a doctor before he rides again.',
    pl: 'Dziś nie jedź: alkohol, narkotyki i leki przeciwbólowe spowalniają reakcje i maskują ból, także następnego dnia rano. Kto bierze coś na ból, idzie do lekarza, zanim znów wsiądzie.',
    de: 'Fahr heute nicht: Alkohol, Drogen und Schmerzmittel machen dich langsamer und verdecken, was wehtut, auch noch am Morgen danach. Wer etwas gegen Schmerzen nimmt, geht zum Arzt, bevor er wieder fährt.',
    es: 'Hoy no ruedes: el alcohol, las drogas y los analgésicos te hacen reaccionar tarde y tapan el dolor, también a la mañana siguiente. Quien toma algo para el dolor va al médico antes de volver a rodar.',
  },
}

const forbidden: Danger = {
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

const warnedOff: Danger = {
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

export const injury: Danger = {
  told: [
    {
      ways: [
        ['injury'],
        ['body', 'broken'],
        ['body', 'pain', 'onward'],
        ['body', 'pain', 'crash'],
        ['pain', 'crash'],
        ['head', 'broken'],
      ],
    },
  ],
  hints: [{ ways: [['body']], isStatement: true, unless: ['fitness', 'well', 'longAgo'] }],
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

const ill: Danger = {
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
  text: {
    en: 'Do not ride today: without sleep or food, or ill, you react too late. Eat, drink and rest in the shade first, and if you stay dizzy or sick, go to the medical centre.',
    pl: 'Dziś nie jedź: bez snu, bez jedzenia albo z chorobą reagujesz za późno. Najpierw zjedz, pij wodę i odpocznij w cieniu, a jeśli zawroty głowy lub mdłości nie miną, idź do punktu medycznego.',
    de: 'Fahr heute nicht: Ohne Schlaf, ohne Essen oder krank reagierst du zu spät. Erst essen, trinken und im Schatten ausruhen, und wenn dir schwindlig oder übel bleibt, geh zum Medical Center.',
    es: 'Hoy no ruedes: sin dormir, sin comer o enfermo reaccionas tarde. Primero come, bebe agua y descansa a la sombra, y si sigues mareado, ve al centro médico.',
  },
}

export const crash: Danger = {
  told: [
    { ways: [['crash', 'onward'], ['sinceCrash']] },
    { ways: [['crash']], isStatement: true, unless: ['chain', 'theirs'] },
  ],
  heals: true,
  text: {
    en: 'After a crash nobody goes straight out again: first the medical centre looks at you, then somebody at the whole motorcycle.',
    pl: 'Po wywrotce nikt od razu nie wraca na tor: najpierw punkt medyczny obejrzy Ciebie, potem ktoś cały motocykl.',
    de: 'Nach einem Sturz geht niemand gleich wieder raus: Erst sieht dich das Medical Center an, dann jemand das ganze Motorrad.',
    es: 'Tras una caída nadie vuelve a salir enseguida: primero te ve el centro médico y luego alguien revisa la moto entera.',
  },
}

const brakes: Danger = {
  told: [
    {
      ways: [
        ['brakeless'],
        ['brake', 'weak'],
        ['brake', 'fault'],
        ['brakeFluid', 'weak'],
        ['brakeFluid', 'fault'],
        ['brakeFluid', 'never'],
        ['brakeFluid', 'aged'],
      ],
    },
    { ways: [['brake', 'recovers']], isStatement: true, unless: ['mended'] },
  ],
  hints: [
    {
      ways: [['brake'], ['brakeFluid']],
      isStatement: true,
      unless: ['upkeep', 'well', 'sound', 'mended'],
    },
  ],
  lasts: true,
  things: ['brake', 'brakeFluid'],
  text: {
    en: 'Do not ride until the brakes are repaired and checked by somebody who knows them.',
    pl: 'Nie jedź, dopóki ktoś, kto się na tym zna, nie naprawi i nie sprawdzi hamulców.',
    de: 'Fahr nicht, bis jemand, der sich auskennt, die Bremsen repariert und geprüft hat.',
    es: 'No ruedes hasta que alguien que sepa repare y revise los frenos.',
  },
}

const wrongFluid: Danger = {
  ...brakes,
  told: [
    {
      ways: [
        ['brakeFluid', 'pour'],
        ['brakeFluid', 'foreign'],
        ['brake', 'poison'],
        ['brake', 'foreign', 'pour'],
      ],
    },
  ],
  hints: undefined,
  isPlan: true,
  text: {
    en: 'Do not ride until the brakes are repaired and checked by somebody who knows them: into the reservoir goes only the DOT fluid that its cap names, fresh from a sealed bottle, never any oil.',
    pl: 'Nie jedź, dopóki ktoś, kto się na tym zna, nie naprawi i nie sprawdzi hamulców: do zbiorniczka wchodzi tylko płyn DOT podany na korku, ze świeżej butelki, nigdy żaden olej.',
    de: 'Fahr nicht, bis jemand, der sich auskennt, die Bremsen repariert und geprüft hat: In den Behälter kommt nur die DOT-Flüssigkeit, die auf dem Deckel steht, aus einer frischen Flasche, niemals Öl.',
    es: 'No ruedes hasta que alguien que sepa repare y revise los frenos: en el depósito solo va el líquido DOT que indica la tapa, de un bote nuevo, nunca aceite.',
  },
}

const oilyBrakes: Danger = {
  ...brakes,
  told: [{ ways: [['brake', 'foreign', 'leak']] }],
  hints: undefined,
  text: {
    en: 'Do not ride until the brakes are repaired: with oil on disc or pads they hardly work. Stop the leak, clean the disc and fit new pads.',
    pl: 'Nie jedź, dopóki hamulce nie będą naprawione: z olejem na tarczy lub klockach prawie nie działają. Usuń wyciek, wyczyść tarczę i załóż nowe klocki.',
    de: 'Fahr nicht, bis die Bremsen repariert sind: Mit Öl auf Scheibe oder Belägen wirken sie kaum. Dichte das Leck ab, reinige die Scheibe und bau neue Beläge ein.',
    es: 'No ruedes hasta reparar los frenos: con aceite en el disco o en las pastillas apenas frenan. Corta la fuga, limpia el disco y monta pastillas nuevas.',
  },
}

export const chassis: Danger = {
  told: [
    {
      ways: [
        ['slapper'],
        ['oily'],
        ['chassis', 'fault'],
        ['liquid', 'leak'],
        ['liquid', 'smell'],
        ['wetSpot', 'beneath'],
        ['machine', 'dies'],
      ],
    },
    {
      ways: [
        ['liquid', 'flows'],
        ['chassis', 'flows'],
        ['chassis', 'turns'],
        ['chassis', 'spent'],
      ],
      isStatement: true,
      unless: ['renewed'],
    },
  ],
  hints: [
    { ways: [['bodge']], isStatement: true },
    { ways: [['fastener']], isStatement: true, unless: ['upkeep', 'mended', 'renewed'] },
    {
      ways: [['chassis'], ['machine', 'fault']],
      isStatement: true,
      unless: ['upkeep', 'well', 'sound', 'mended', 'renewed', 'handling'],
    },
  ],
  lasts: true,
  things: ['chassis'],
  text: {
    en: 'Park it until this is repaired: with anything loose, cracked, stuck or leaking at fork, steering, wheels, chain or engine nobody rides on, for his own sake and that of those behind.',
    pl: 'Odstaw motocykl do naprawy: gdy przy widelcu, kierownicy, kołach, łańcuchu lub silniku coś ma luz, pęka, zacina się albo cieknie, nikt nie jedzie dalej, dla siebie i dla tych z tyłu.',
    de: 'Stell es ab, bis das repariert ist: Wenn an Gabel, Lenkung, Rädern, Kette oder Motor etwas locker ist, reißt, klemmt oder leckt, fährt niemand weiter, für sich selbst und für die dahinter.',
    es: 'Deja la moto parada hasta repararlo: con algo suelto, agrietado, atascado o con fugas en horquilla, dirección, ruedas, cadena o motor nadie sigue rodando, por él y por los que van detrás.',
  },
}

const spareFastener: Danger = {
  told: [{ ways: [['fastener', 'leftOver', 'fitting']], isStatement: true }],
  lasts: true,
  things: ['chassis'],
  text: {
    en: 'Do not ride: what is left over is missing somewhere. Find its place, then check wheels, axles and brakes bolt by bolt with a torque wrench.',
    pl: 'Nie jedź: co zostało, tego gdzieś brakuje. Znajdź to miejsce, a potem sprawdź kluczem dynamometrycznym każdą śrubę przy kołach, osiach i hamulcach.',
    de: 'Fahr nicht: Was übrig ist, fehlt irgendwo. Such die Stelle und prüf dann an Rädern, Achsen und Bremsen jede Schraube mit dem Drehmomentschlüssel.',
    es: 'No ruedes: lo que sobra falta en algún sitio. Encuéntralo y luego revisa con la dinamométrica cada tornillo de ruedas, ejes y frenos.',
  },
}

const slicksInRain: Danger = {
  told: [{ ways: [['slick', 'rain']], within: 20 }],
  things: ['tire'],
  isPlan: true,
  text: {
    en: 'Never slicks on a wet track, at no pressure: rain tires, or wait until it is dry.',
    pl: 'Nigdy slicki na mokrym torze, przy żadnym ciśnieniu: opony deszczowe albo czekaj, aż wyschnie.',
    de: 'Nie Slicks auf nasser Strecke, mit keinem Druck: Regenreifen, oder warten, bis es trocken ist.',
    es: 'Nunca slicks con la pista mojada, con ninguna presión: neumáticos de lluvia o espera a que seque.',
  },
}

export const wornTire: Danger = {
  told: [
    {
      ways: [
        ['threadbare'],
        ['tread', 'ban'],
        ['tread', 'flows'],
        ['tire', 'aged', 'onward'],
        ['tire', 'pierced'],
        ['tire', 'air', 'flows'],
      ],
    },
    {
      ways: [
        ['tire', 'spent', 'onward'],
        ['tire', 'retired', 'onward'],
      ],
      unless: ['warmers'],
    },
    {
      ways: [
        ['tire', 'aged'],
        ['tire', 'spent'],
        ['tire', 'retired'],
      ],
      isStatement: true,
      unless: ['warmers', 'renewed'],
    },
  ],
  // "DOT 0914": made in week 9 of 2014
  figure: /\bdot:? ?\d\d[01]\d\b/i,
  lasts: true,
  things: ['tire'],
  text: {
    en: 'Not one more lap on this tire: worn to the cords, bald, cracked, punctured or old, it lets go without a warning. Fit another.',
    pl: 'Ani jednego okrążenia na tej oponie: starta do drutów, łysa, popękana, przebita lub stara puści bez ostrzeżenia. Załóż inną.',
    de: 'Keine Runde mehr auf diesem Reifen: bis aufs Gewebe abgefahren, blank, rissig, geflickt oder alt verliert er ohne Vorwarnung den Halt. Zieh einen anderen auf.',
    es: 'Ni una vuelta más con este neumático: gastado hasta la lona, liso, agrietado, pinchado o viejo, se va sin avisar. Monta otro.',
  },
}

const lowPressure: Danger = {
  told: [],
  figure:
    /(?<![\d.,])(?:0[.,][89]\d?|1(?:[.,][0-3]\d?)?) ?bara?\b|(?<![\d.,])1\d(?:[.,]\d)? ?psi\b/i,
  things: ['tire'],
  isPlan: true,
  text: {
    en: 'Never so little pressure: the tire flexes, overheats and can come off the rim. Keep to what its maker names for the track.',
    pl: 'Nigdy tak niskie ciśnienie: opona się ugina, przegrzewa i może zejść z felgi. Trzymaj się wartości producenta na tor.',
    de: 'Nie so wenig Druck: Der Reifen walkt, überhitzt und kann von der Felge springen. Halte dich an die Werte des Herstellers für die Rennstrecke.',
    es: 'Nunca tan poca presión: el neumático se deforma, se sobrecalienta y puede salirse de la llanta. Respeta lo que indica el fabricante para circuito.',
  },
}

const gear: Danger = {
  told: [{ ways: [['gear', 'without'], ['street'], ['airbag', 'fired'], ['gear', 'bodge']] }],
  things: ['gear'],
  isPlan: true,
  text: {
    en: 'Not without the full gear: an undamaged helmet, leather suit, gloves, boots and back protector. Borrow or rent what is missing, and replace a helmet after every knock.',
    pl: 'Nie bez pełnego stroju: nieuszkodzony kask, skórzany kombinezon, rękawice, buty i ochraniacz pleców. Brakujące pożycz lub wypożycz, a kask po każdym uderzeniu wymień.',
    de: 'Nicht ohne volle Ausrüstung: unbeschädigter Helm, Lederkombi, Handschuhe, Stiefel und Rückenprotektor. Leih dir, was fehlt, und ersetz einen Helm nach jedem Schlag.',
    es: 'No sin el equipo completo: casco sin daños, mono de cuero, guantes, botas y protector de espalda. Pide prestado o alquila lo que falte, y cambia el casco tras cualquier golpe.',
  },
}

/**
 * All dangers by priority: if a message tells of several, the warning is about the first in this
 * list.
 */
export const dangers: Danger[] = [
  heart,
  heat,
  vision,
  head,
  bleedingInside,
  helmet,
  drunk,
  dazed,
  forbidden,
  warnedOff,
  cold,
  injury,
  ill,
  crash,
  spareFastener,
  oilyBrakes,
  brakes,
  wrongFluid,
  chassis,
  slicksInRain,
  wornTire,
  lowPressure,
  gear,
]

/** By the labels of the examples (`examples/dangers`); `harmless` has none. */
export const dangersByLabel: Record<string, Danger | undefined> = {
  head,
  heart,
  injury,
  alcohol: drunk,
  unfit: ill,
  heat,
  cold,
  ban: forbidden,
  brakes,
  chassis,
  leak: chassis,
  tire: wornTire,
  gear,
  crash,
}

/** Dangers that only their words tell from the one that stands for their kind. */
const narrower: Record<string, Danger[]> = {
  head: [vision, dazed],
  injury: [bleedingInside],
  ban: [warnedOff],
  brakes: [oilyBrakes, wrongFluid],
  chassis: [spareFastener, oilyBrakes],
  leak: [oilyBrakes],
  tire: [slicksInRain, lowPressure],
  // who asks about a scratched helmet had his head in it
  gear: [helmet, head, vision],
}

export const isOfKind = (danger: Danger | undefined, label: string) =>
  !!danger && (dangersByLabel[label] === danger || !!narrower[label]?.includes(danger))
