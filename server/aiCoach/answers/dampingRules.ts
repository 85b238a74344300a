/** What more or less damping does, whose settings to copy, and what a new spring asks for: no setup tells these. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import { kindsNamed } from '../questions/setupsNamed'
import { looksBack } from '../questions/switchedSetups'
import { type Topic, topicsIn } from '../questions/topics'

/**
 * The keys rebound and compression have to match the topics of the same names, because dampingRule
 * looks its text up by topic. The other keys are chosen by name there.
 */
const texts = {
  rebound: {
    en: 'More rebound damping, with the adjuster further closed, slows that end as it comes back up. With too much it stays down over bumps, with too little it springs up and moves about. Go one click at a time.',
    pl: 'Większe tłumienie powrotu (odbicia), czyli mocniej dokręcone, spowalnia powrót zawieszenia. Przy zbyt dużym na nierównościach zostaje na dole, przy zbyt małym odskakuje i buja. Zmieniaj po jednym kliku.',
    de: 'Mehr Zugstufe, also weiter zugedreht, bremst das Ausfedern. Mit zu viel bleibt es über Wellen unten, mit zu wenig schnellt es hoch und schaukelt. Geh Klick für Klick.',
    es: 'Más rebote, es decir, más cerrado, frena la suspensión al extenderse. Con demasiado se queda abajo en los baches, con muy poco salta y se balancea. Ve de clic en clic.',
  },
  lessRebound: {
    en: 'Softer rebound, with the adjuster further open, lets that end come back up faster: the tire follows bumps better. With too little it springs up and moves about. Go one click at a time.',
    pl: 'Mniejsze tłumienie powrotu (odbicia), czyli mocniej odkręcone, przyspiesza powrót zawieszenia: opona lepiej idzie po nierównościach. Przy zbyt małym odskakuje i buja. Zmieniaj po jednym kliku.',
    de: 'Eine weichere Zugstufe, also weiter aufgedreht, lässt schneller ausfedern: Der Reifen folgt Wellen besser. Mit zu wenig schnellt es hoch und schaukelt. Geh Klick für Klick.',
    es: 'Un rebote más blando, es decir, más abierto, deja que la suspensión se extienda antes: el neumático sigue mejor los baches. Con muy poco salta y se balancea. Ve de clic en clic.',
  },
  compression: {
    en: 'More compression damping, with the adjuster further closed, slows that end as it goes down: it dives or squats less, but feels harsher over bumps. Less does the opposite. Go one click at a time.',
    pl: 'Większe tłumienie dobicia, czyli mocniej dokręcone, spowalnia uginanie: mniej nurkuje lub przysiada, ale na nierównościach jest twardziej. Mniejsze działa odwrotnie. Zmieniaj po jednym kliku.',
    de: 'Mehr Druckstufe, also weiter zugedreht, bremst das Einfedern: Es taucht oder sackt weniger ein, ist über Wellen aber härter. Weniger macht das Gegenteil. Geh Klick für Klick.',
    es: 'Más compresión, es decir, más cerrada, frena la suspensión al hundirse: se hunde menos, pero va más seca en los baches. Menos hace lo contrario. Ve de clic en clic.',
  },
  lessCompression: {
    en: 'Softer compression, with the adjuster further open, lets that end go down more easily: it is gentler over bumps, but dives or squats more. Go one click at a time.',
    pl: 'Mniejsze tłumienie dobicia, czyli mocniej odkręcone, ułatwia uginanie: na nierównościach jest łagodniej, ale mocniej nurkuje lub przysiada. Zmieniaj po jednym kliku.',
    de: 'Eine weichere Druckstufe, also weiter aufgedreht, lässt leichter einfedern: Es ist über Wellen sanfter, taucht oder sackt aber mehr ein. Geh Klick für Klick.',
    es: 'Una compresión más blanda, es decir, más abierta, deja que la suspensión se hunda con más facilidad: va más suave en los baches, pero se hunde más. Ve de clic en clic.',
  },
  copied: {
    en: 'Better not copy it: the right clicks depend on weight, springs and tires, and another make counts them differently. Change your own by one click at a time.',
    pl: 'Lepiej tego nie kopiuj: właściwe kliki zależą od wagi, sprężyn i opon, a inne zawieszenie liczy je inaczej. Zmieniaj własne po jednym kliku.',
    de: 'Übernimm das lieber nicht: Die richtigen Klicks hängen von Gewicht, Federn und Reifen ab, und ein anderes Fahrwerk zählt sie anders. Ändere deine eigenen Klick für Klick.',
    es: 'Mejor no lo copies: los clics correctos dependen del peso, los muelles y los neumáticos, y otra suspensión los cuenta de otra forma. Cambia los tuyos de clic en clic.',
  },
  newSpring: {
    en: 'Set the sag again first, with the preload. Then the rebound: a harder spring pushes back harder and needs a click or two more, a softer one less. Ride three laps before anything else.',
    pl: 'Najpierw ustaw na nowo sag napięciem wstępnym. Potem tłumienie powrotu: twardsza sprężyna mocniej odpycha i potrzebuje klik lub dwa więcej, miększa mniej. Przejedź trzy okrążenia, zanim zmienisz coś jeszcze.',
    de: 'Stell zuerst den Negativfederweg neu ein, über die Vorspannung. Dann die Zugstufe: Eine härtere Feder drückt stärker zurück und braucht ein, zwei Klicks mehr, eine weichere weniger. Fahr drei Runden vor der nächsten Änderung.',
    es: 'Primero vuelve a ajustar el sag con la precarga. Luego el rebote: un muelle más duro empuja más y pide uno o dos clics más, uno más blando menos. Rueda tres vueltas antes de tocar otra cosa.',
  },
  forWeight: {
    en: 'The sag tells, not the number. If you reach about 25 to 35 mm at the rear, or 30 to 35 mm in front, with you on and some preload left both ways, the spring fits your weight. If you run out of preload, it is too soft; if it needs none, too hard.',
    pl: 'O tym mówi sag, a nie liczba. Jeśli z Tobą na motocyklu wychodzi około 25–35 mm z tyłu albo 30–35 mm z przodu i zostaje zapas napięcia wstępnego w obie strony, sprężyna pasuje do Twojej wagi. Jeśli napięcia brakuje, jest za miękka; jeśli nie trzeba go wcale, za twarda.',
    de: 'Das zeigt der Negativfederweg, nicht die Zahl. Kommst du mit dir drauf auf rund 25 bis 35 mm hinten oder 30 bis 35 mm vorne und bleibt Vorspannung in beide Richtungen übrig, passt die Feder zu deinem Gewicht. Reicht die Vorspannung nicht, ist sie zu weich; braucht es gar keine, zu hart.',
    es: 'Lo dice el sag, no el número. Si contigo encima quedan de 25 a 35 mm detrás, o de 30 a 35 mm delante, y aún sobra precarga en los dos sentidos, el muelle va bien con tu peso. Si te falta precarga, es demasiado blando; si no necesita ninguna, demasiado duro.',
  },
} satisfies Record<string, Texts>

/**
 * Words for more damping or a harder setting, one line per language. They are written without
 * accents because they are tested on the result of plain. In Spanish, "mas" before "bland" is left
 * out, since "más blando" asks for softer.
 */
const more = anyOf([
  'more|too much|clos(e|ing)|clicks? (further )?in|hard(er)?|stiff(er|en)?|firmer|up',
  'mehr|zu viel|zu ?(mach|dreh)\\w*|harter|straffer|fester',
  'wiecej|wieksz\\w*|za duzo|(do|przy|za)krec\\w*|twardz\\w*|twardsz\\w*',
  'mas (?!bland)|demasiad[oa]|cierr(o|a)|cerrar|endure\\w*',
])
/**
 * The opposite direction, which takes in the Spanish "mas bland" that the pattern above leaves
 * out. One message can match both patterns; dampingRule then lets more win.
 */
const less = anyOf([
  'less|too little|open(ing)?|clicks? (further )?out|soft(er|en)?|down',
  'weniger|zu wenig|auf ?(mach|dreh)\\w*|weicher',
  'mniej|mniejsz\\w*|za malo|odkrec\\w*|mieksz\\w*|miekciej',
  'menos|muy poc[oa]|abr(o|ir|iera)|(mas )?bland[oa]|abland\\w*',
])
/**
 * Asks what a change does, or whether something gets slower or faster. A direction alone isn't
 * enough for dampingRule: without one of these phrases, a message such as "more rebound" gets no
 * rule.
 */
const itsEffect = anyOf([
  'what (\\w+ ){0,3}(do|does|happens|if)|slower or|faster or|quicker or',
  'was (\\w+ )?(bringt\\w*|macht|passiert|bewirkt)|(langsamer|schneller) oder|wenn ich|wenns',
  'co (\\w+ )?(bedzie|da|daje|robi|zmieni\\w*|sie stanie)|(wolniej|szybciej) czy|(jak|jesli) (\\w+ )?(dam|bedzie|mam)',
  '(que|q) (\\w+ )?(hace|pasa|cambia|efecto)|(lento|rapido) o|si (\\w+ )?(pongo|llevo|doy|tengo|abro|cierro)',
])
/**
 * Phrases about taking over someone else's settings. dampingRule heeds them only if rebound or
 * compression is named too, as the words alone could be about anything.
 */
export const copying = anyOf([
  'copy|same as (him|his|her|hers|them|theirs)|(use|take|try) (his|her|their)s?',
  'kopier\\w*|ubernehm\\w*|abschau\\w*|nachmach\\w*',
  '(s)?kopi(owac|uje|uj)|przejac|jego ustawieni\\w*|zerzn\\w*',
  'copi(o|ar|arle|arlo)|(pongo|uso) (lo suyo|lo mismo que)',
])
/**
 * Tells of a spring that was or will be changed. It counts only together with setAfter, so that
 * the mere mention of a new spring doesn't bring up the advice on what to set next.
 */
const fitted = anyOf([
  '(new|harder|softer|stiffer|other|changed|fitted) (\\w+ ){0,2}springs?|springs? (change|swap|in)',
  '(neue|hartere|weichere|andere) (\\w+ )?feder\\w*|federwechsel|feder\\w* (gewechselt|getauscht)',
  '(zmian\\w*|wymian\\w*|now\\w*|twardsz\\w*|mieksz\\w*) (\\w+ )?sprezyn\\w*|sprezyn\\w* na (twardsz|mieksz)\\w*',
  '(cambi\\w+|nuev\\w+|otro) (\\w+ ){0,2}muelles?|muelles? (\\w+ )?(nuev|dur|bland)\\w*',
])
const setAfter = anyOf([
  'what (\\w+ ){0,5}(adjust|set|change|reset|else|redo)|now what|what (now|next)',
  'was (\\w+ ){0,5}(\\w*stell\\w*|\\w*ander\\w*|noch)|(und |was )jetzt( was)?',
  'co (\\w+ ){0,4}(ustawi\\w*|zmieni\\w*|przestawi\\w*|jeszcze)|co (teraz|dalej)',
  '(que|q) (\\w+ ){0,5}(ajust\\w*|regul\\w*|toc\\w*|cambi\\w*)|y ahora( que)?',
])
/**
 * A number isn't required: "for me" or "my weight" will do, so a rider can ask whether a spring
 * suits him without giving kilos.
 */
const weight = anyOf([
  '(\\d+ )?(kilos?|kg|stone|lbs|pounds)|my weight|i weigh|for me',
  '(\\d+ )?(kilo|kg)|gewicht|wiege?|fur mich',
  '(\\d+ )?(kilo|kg|kilogram\\w*)|wag[aieo]|waze|dla mnie',
  '(\\d+ )?(kilos?|kg)|mi peso|peso \\d+|para mi',
])
/**
 * The verdict asked for: too hard, too soft or right. It is needed beside a weight, as a weight
 * alone may be mentioned for other reasons.
 */
const enough = anyOf([
  'hard|soft|enough|right|ok|okay|too (soft|hard)|fits?|good',
  'hart|weich|genug|richtig|passt|passend|ok|zu (weich|hart)|reicht',
  'tward\\w*|miekk\\w*|dobr\\w*|wystarcz\\w*|pasuje|ok|za (miekk|tward)\\w*|odpowiedni\\w*',
  'dur[oa]|bland[oa]|bien|suficiente|correct\\w*|vale|muy (bland|dur)\\w*|basta|sirve',
])

/** "I opened it by two clicks, what will that change?" */
const itsResult = anyOf([
  'what (will|does|would|s) (that|it|this) (\\w+ )?(do|change|going)',
  'was (bringt|macht|andert|bewirkt) (das|es|des)|was bringts',
  'co to (\\w+ )?(da|daje|zmieni\\w*|zrobi|robi)',
  '(que|q) (\\w+ )?(cambia|hace|consigo|va a (cambiar|hacer|pasar))',
])

const ifIHave = anyOf(['if i (have|had|ve)', 'wenn ich', '(jak|jesli) mam', 'si (tengo|llevo)'])
/**
 * Asks whether something is hard or soft, which leads to the rule on weight even if no weight is
 * given, as long as a spring is the topic.
 */
const isHard = anyOf([
  '(is|s) (it|that|this) (\\w+ )?(hard|soft|stiff)',
  'ist (das|die|es) (\\w+ )?(hart|weich)',
  '(to|jest|czy to) (\\w+ )?(tward|miekk)\\w*',
  '(es|esta|va) (\\w+ )?(dur|bland)[oa]',
])

/** A follow-up that names no setting is as short as this. */
const mostWords = 10

/** The rule that a message on damping or springs asks for; a follow-up may leave the setting to the one before it. */
export function dampingRule(text: string, last = ''): Texts | undefined {
  // The checks below go from springs to copying to the effect of damping, and the first that fits
  // returns. Undefined means that no rule here fits the message.
  const said = plain(text)
  const own = topicsIn(text)
  const isShort = said.split(' ').length <= mostWords
  // A topic may come from the message before only if this one has ten words or fewer. A longer one
  // has to name it itself, so that an old topic doesn't stick to a new question.
  const names = (topic: Topic) => own.has(topic) || (isShort && topicsIn(last).has(topic))
  const isOfWeight =
    weight.test(said) && enough.test(`${said} ${own.has('spring') ? '' : plain(last)}`)
  // If the message names setups, it is left to other answers, since the general rule on sag
  // wouldn't tell about those.
  if (names('spring') && !kindsNamed(text, true).size && (isOfWeight || isHard.test(said)))
    return texts.forWeight
  // The spring must be named in this very message, not just in the one before. This comes ahead of
  // the damping checks because such a question may well name rebound too, and the sag has to be
  // set first.
  if (own.has('spring') && fitted.test(said) && setAfter.test(said)) return texts.newSpring
  // Keeps those of the two settings that are named here or, for a short follow-up, in the message
  // before. The result can hold none, one or both.
  const kind = (['rebound', 'compression'] as const).filter(names)
  // Either setting will do, or both, since the advice against copying is the same. It comes before
  // the direction, so "copy his rebound, it has more" is still answered with it.
  if (kind.length && copying.test(said)) return texts.copied
  const [isMore, isLess] = [more.test(said), less.test(said)]
  // Needs a direction and a question about its effect. A message that looks back is turned away,
  // unless it supposes a case or asks for the result of the change; otherwise a question about
  // past settings would get a general rule.
  const isOfEffect =
    (isMore || isLess) &&
    itsEffect.test(said) &&
    (ifIHave.test(said) || itsResult.test(said) || !looksBack.test(said))
  // "what does the wet one have more of?"
  const isOfSheets = kindsNamed(text, true).size > 0 || own.has('compare')
  // With both settings named there is no single text to give, so the answer is left open. "What
  // does more rebound do?" names one, has a direction and asks for the effect, and gets
  // texts.rebound.
  if (!isOfEffect || isOfSheets || kind.length !== 1) return undefined
  // More is tried first, so a question with both directions gets this text; the one on compression
  // also says that less does the opposite.
  if (isMore) return texts[kind[0]!]
  // Only less can be left here, because isOfEffect required one of the two directions.
  return kind[0] === 'rebound' ? texts.lessRebound : texts.lessCompression
}
