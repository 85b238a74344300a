/** What comes before a race: the technical check, the nerves on the grid, and a start that is delayed. */

import { anyOf } from '../questions/askingHow'
import type { Further } from './furtherAsked'
import { onWarmers } from './tireCare'
import type { Basic } from './trackDayBasics'

/**
 * Ready advice for the time before a race, kept as data: patterns that recognise a question, and
 * the text that answers it in four languages. Each pattern list has one string per language, in
 * the order English, German, Polish, Spanish, and its words are written without accents. The list
 * beforeTheStart joins patterns and texts by subject, and warmersWhenDelayed offers one of those
 * texts to a follow-up question as well. Nerves are recognised by name or by their signs, so "my
 * hands keep shaking" matches too, with up to two words between the hands and the shaking.
 */
export const nerves = anyOf([
  'nerves|nervous|nervy|anxious|anxiety|panic\\w*|jitters|butterflies|stressed|(hands?|legs?|fingers) (\\w+ ){0,2}(shak|trembl)\\w*|(i|m|am|start) (shak|trembl)(e|ing)',
  'nervos\\w*|aufgeregt|aufregung|lampenfieber|panik|gestresst|(hande?|knie|finger|beine) (\\w+ ){0,2}zitter\\w*|zitter\\w* (\\w+ ){0,3}(hande?|knie|finger|beine)|ich (\\w+ )?zitter\\w*',
  'nerwy|nerwow\\w*|denerwuj\\w*|stres\\w*|trem[aey]|panik\\w*|(rece|dlonie|nogi|kolana) (\\w+ ){0,3}(trzes|drz)\\w*|(trzes|drz)\\w* (\\w+ ){0,3}(rece|dlonie|nogi|kolana)',
  'nervios\\w*|ansiedad|panico|estres\\w*|(me )?tiembl\\w*|temblor\\w*|temblando',
])
export const onGrid = anyOf([
  '(on|at|in) (the )?(start|starting|race start|grid|start line|starting line|starting grid|lights)|before (\\w+ ){0,2}(start|starts|lights)',
  'startaufstellung|startplatz|grid|startampel|(am|vorm|beim|vor dem|vor jedem|vor einem) (renn)?start',
  '(na|przed) (\\w+ )?(starcie|startem|start|gridzie|polach startowych|polu startowym|swiatlami)',
  'parrilla|semaforo|(en|antes de) (la |una |cada )?salida',
])
/**
 * Tells a wish for advice from a mere remark. "What" and "how" stand in nearly any question, so
 * this pattern is of use only together with nerves and onGrid.
 */
const calming = anyOf([
  'what|how|tips?|tricks?|help\\w*|against|calm',
  'was|wie|tipps?|tricks?|hilft|gegen|ruhig\\w*',
  'co|jak|rad[ay]|pomaga|pomoc|uspokoi\\w*',
  'que|como|consejos?|trucos?|ayuda\\w*|contra|calm\\w*',
])
/** A motorcycle may be nervous too, and some ask for exercises to train. */
const ofOtherNerves = anyOf([
  '(bike|motorcycle|front|rear|bars|handlebars?|it) (is|s|gets?|feels?|goes|shakes?|starts)|exercis\\w*|train(ing)?|sleep\\w*',
  '(motorrad|moped|bike|vorderrad|heck|lenker|front) (\\w+ )?(ist|wird|fuhlt|zitter\\w*)|\\w*ubung\\w*|trainier\\w*|schlaf\\w*',
  '(motocykl|moto|przod|tyl|kierownica) (\\w+ )?(jest|robi|trzes\\w*|drz\\w*)|cwicz\\w*|trenowac|spac|zasnac',
  '(moto|delantera|trasera|manillar) (\\w+ )?(es|esta|va|se|tiembla)|ejercicios?|entren\\w*|dormir',
])

/**
 * The English "check" or "control" counts only after "tech" or "technical", and the Polish words
 * for a check need "techniczn" behind them, because a rider checks many other things.
 * "Scrutineering", "Abnahme" and "verificacion" are clear enough to stand alone.
 */
const technicalCheck = anyOf([
  'scrutineer\\w*|tech(nical)? (inspection|check|control)',
  '(technische\\w* )?abnahme|technische\\w* kontrolle',
  '(odbi[oe]r\\w*|kontrol\\w*|badani\\w*|przeglad\\w*) techniczn\\w*',
  'verificacion(es)?|(control|inspeccion|revision) tecnic[oa]|comisarios? tecnicos?',
])
/**
 * Asks what the check is about. It overlaps with ofItsTime: "what time is the tech inspection"
 * matches here through "what", and there through "what time". That is why the entry for the check
 * names ofItsTime under its not.
 */
const lookedAt = anyOf([
  'what|which|how|tips?',
  'was|wie|worauf|wonach|welche\\w*|tipps?',
  'co|czego|jak|rad[ay]',
  'que|como|consejos?',
])
/** Its time, its place and what is packed for it stand in the records. */
const ofItsTime = anyOf([
  'when|what time|where|how long|did (i|it|we)|passed|cost\\w*|check ?list|packed',
  'wann|uhr|wo|wie lange|war|bestanden|kostet|checkliste|eingepackt',
  'kiedy|o ktorej|gdzie|jak dlugo|byl\\w*|ile|list\\w*|spakowa\\w*',
  'cuando|hora|donde|cuanto|fue|pase|cuesta|lista',
])

/**
 * "Later" alone is too vague in English and German, so it has to stand near a word for starting:
 * "starts half an hour later" matches, with three words between, which is the limit. The Polish
 * "pozniej" and the Spanish "mas tarde" do count alone, so in those two languages this pattern
 * leans more on what it is combined with.
 */
const delayed = anyOf([
  'delay\\w*|postpon\\w*|(put|pushed|moved) back|(start|begin|go)s? (\\w+ ){0,3}later|held up',
  'verschieb\\w*|verschob\\w*|verzoger\\w*|verspat\\w*|spater (\\w+ )?(los\\w*|start\\w*|anfang\\w*)|(start\\w*|los) (\\w+ ){0,3}spater',
  'opozni\\w*|przesun\\w*|przesuw\\w*|przeloz\\w*|odwlec\\w*|pozniej',
  'retras\\w*|aplaz\\w*|demor\\w*|pospon\\w*|mas tarde',
])

/** "How long do they stay in the warmers?", "and if the start is delayed?" */
export const warmersWhenDelayed = {
  said: delayed,
  text: {
    en: 'Put the warmers back on at once, and leave them on until you are called: without them the tires lose their heat within minutes. Twenty or thirty minutes more at 80 °C do no harm; if it takes over an hour, turn them down to 60 °C. Check the pressure again before you go out.',
    pl: 'Od razu załóż koce z powrotem i zdejmij je dopiero na wezwanie: bez nich opony stygną w kilka minut. Dodatkowe 20–30 minut w 80 °C nie szkodzi; jeśli to potrwa ponad godzinę, zmniejsz do 60 °C. Przed wyjazdem jeszcze raz sprawdź ciśnienie.',
    de: 'Mach die Wärmer sofort wieder drauf und lass sie dran, bis du aufgerufen wirst: Ohne sie kühlen die Reifen in wenigen Minuten aus. 20 bis 30 Minuten mehr bei 80 °C schaden nicht; dauert es über eine Stunde, stell sie auf 60 °C. Prüf vor dem Rausfahren noch einmal den Druck.',
    es: 'Vuelve a poner los calentadores enseguida y déjalos hasta que te llamen: sin ellos, los neumáticos se enfrían en pocos minutos. Entre 20 y 30 minutos más a 80 °C no hacen daño; si pasa de una hora, bájalos a 60 °C. Antes de salir, mira otra vez la presión.',
  },
} satisfies Further

/**
 * The first two entries have a pattern under not, for questions that share their words but mean
 * something else: a nervous motorcycle or exercises to train, and the hour, place or cost of the
 * check. The third takes its text from warmersWhenDelayed, so a question that names both the
 * warmers and the delay gets the same advice as a follow-up that names only the delay. Each text
 * repeats its advice in four languages, numbers included (80 °C, 60 °C, 20 to 30 minutes), so a
 * change to one belongs in all four.
 */
export const beforeTheStart: Basic[] = [
  {
    told: [nerves, onGrid, calming],
    not: ofOtherNerves,
    text: {
      en: 'Breathe out long and slowly, about twice as long as you breathe in, for a minute: that calms your hands soonest. Before every start do the same things in the same order, such as gloves, visor, first gear, and ride the start and the first corner once in your head. Shaking hands are normal there, and mostly gone after a few corners.',
      pl: 'Przez minutę rób długie, powolne wydechy, mniej więcej dwa razy dłuższe niż wdechy: to najszybciej uspokaja ręce. Przed każdym startem rób to samo w tej samej kolejności, na przykład rękawice, wizjer, jedynka, i przejedź w głowie start oraz pierwszy zakręt. Drżące ręce są tam czymś normalnym i zwykle mijają po kilku zakrętach.',
      de: 'Atme eine Minute lang langsam und lang aus, etwa doppelt so lang wie ein: Das beruhigt die Hände am schnellsten. Mach vor jedem Start dasselbe in derselben Reihenfolge, etwa Handschuhe, Visier, erster Gang, und fahr den Start und die erste Kurve einmal im Kopf. Zittrige Hände sind da normal und meist nach ein paar Kurven weg.',
      es: 'Suelta el aire largo y despacio durante un minuto, más o menos el doble de lo que tardas en cogerlo: es lo que antes calma las manos. Antes de cada salida haz lo mismo en el mismo orden, como guantes, visera y primera, y recorre en la cabeza la salida y la primera curva. Que tiemblen las manos ahí es normal, y suele pasar en unas curvas.',
    },
  },
  {
    told: [technicalCheck, lookedAt],
    not: ofItsTime,
    text: {
      en: 'Scrutineering looks for what could come loose, leak or hurt somebody: drain plug, filler cap and oil filter secured with lock wire, a belly pan that holds the oil, a brake lever guard and a chain guard, brakes, tires, a throttle that snaps shut, no leaks, the noise and the start numbers. They also check helmet, leathers, gloves, boots and back protector. The rules of your series say what it demands: read them before you go.',
      pl: 'Na kontroli technicznej szukają tego, co może się odkręcić, wyciec albo kogoś zranić: korek spustowy, wlew i filtr oleju zabezpieczone drutem, pług zatrzymujący olej, osłona klamki hamulca i łańcucha, hamulce, opony, gaz, który sam się zamyka, brak wycieków, hałas i numery startowe. Sprawdzają też kask, kombinezon, rękawice, buty i ochraniacz pleców. Co jest wymagane, mówi regulamin serii: przeczytaj go przed wyjazdem.',
      de: 'Die Abnahme sucht, was sich lösen, auslaufen oder jemanden verletzen kann: Ablassschraube, Öleinfüllstopfen und Ölfilter mit Draht gesichert, eine Bugwanne, die das Öl auffängt, Bremshebelschutz und Kettenschutz, Bremsen, Reifen, ein Gasgriff, der von selbst schließt, keine Lecks, Lautstärke und Startnummern. Auch Helm, Kombi, Handschuhe, Stiefel und Rückenprotektor werden angesehen. Was deine Serie verlangt, steht im Reglement: Lies es vorher.',
      es: 'En la verificación buscan lo que pueda soltarse, perder o herir a alguien: tapón de vaciado, tapón de llenado y filtro de aceite con alambre de seguridad, una quilla que recoja el aceite, protector de la maneta de freno y de la cadena, frenos, neumáticos, un gas que cierre solo, nada de fugas, el ruido y los dorsales. También miran casco, mono, guantes, botas y espaldera. Lo que exige tu copa está en su reglamento: léelo antes de ir.',
    },
  },
  { told: [onWarmers, delayed], text: warmersWhenDelayed.text },
]
