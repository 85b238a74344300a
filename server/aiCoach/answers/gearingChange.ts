/** What other sprockets do: "one tooth more at the rear, am I quicker then?", "and what do I lose on the straight?" */

import type { Setup } from '@/contract/setups'
import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { looksBack } from '../questions/switchedSetups'
import {
  asksEffect,
  asksMoreOrLess,
  asksOtherGearing,
  asksWhichWay,
  type Change,
  changeBefore,
  changeNamed,
  eitherEnd,
  endBefore,
  gearingNamed,
  goesOnWithGearing,
  isShorter,
  type Teeth,
  usual,
} from '../questions/gearingNamed'
import { nuancesIn } from '../questions/topics'
import { copying } from './dampingRules'
import { gearingTexts, gearingNeeded, ofGearing, sprocketsFor } from './gearingAdvice'
import { ratioAsked } from './gearingRatio'
import { settings } from './handling'

/**
 * Answers what a sprocket change does to drive, speed and lap time, also across follow-up
 * questions. gearingChange is a chain of tests in which the first match wins, so their order is
 * part of the behaviour: ratios first, then questions of direction, then the effect of a change
 * named now, and last the follow-ups on a change from earlier messages. Sizes come from shareOf,
 * worked out with the teeth of the rider's setup or, without one, with the usual ones. Undefined
 * means that the message gets no answer here.
 */
const texts = {
  shorter: {
    en: '{change}: more drive out of slow corners, and about {share} less speed at the same revs.',
    pl: '{change}: mocniejsze wyjście z wolnych zakrętów i około {share} mniej prędkości przy tych samych obrotach.',
    de: '{change}: mehr Zug aus langsamen Kurven und rund {share} weniger Tempo bei gleicher Drehzahl.',
    es: '{change}: más empuje a la salida de las curvas lentas y alrededor de un {share} menos de velocidad al mismo régimen.',
  },
  longer: {
    en: '{change}: about {share} more speed at the same revs, and less drive out of slow corners.',
    pl: '{change}: około {share} więcej prędkości przy tych samych obrotach i słabsze wyjście z wolnych zakrętów.',
    de: '{change}: rund {share} mehr Tempo bei gleicher Drehzahl und weniger Zug aus langsamen Kurven.',
    es: '{change}: alrededor de un {share} más de velocidad al mismo régimen y menos empuje a la salida de las curvas lentas.',
  },
  quickerShorter: {
    en: 'You gain time with it where you leave slow corners at low revs. Where you already reach the limiter on the straight, you lose some.',
    pl: 'Zyskujesz czas tam, gdzie z wolnych zakrętów wychodzisz na niskich obrotach. Gdzie na prostej już dochodzisz do odcięcia, trochę tracisz.',
    de: 'Zeit gewinnst du damit, wo du mit niedriger Drehzahl aus langsamen Kurven kommst. Wo du auf der Geraden schon am Begrenzer bist, verlierst du etwas.',
    es: 'Ganas tiempo donde sales de las curvas lentas a pocas vueltas. Donde ya llegas al corte en la recta, pierdes algo.',
  },
  quickerLonger: {
    en: 'You gain time with it only where you now reach the limiter on the straight.',
    pl: 'Zyskujesz czas tylko tam, gdzie teraz na prostej dochodzisz do odcięcia.',
    de: 'Zeit gewinnst du damit nur, wo du jetzt auf der Geraden am Begrenzer bist.',
    es: 'Solo ganas tiempo donde ahora llegas al corte en la recta.',
  },
  either: {
    en: 'Shorter, if you leave the slow corners at low revs. Longer, if you reach the limiter on the longest straight well before you brake.',
    pl: 'Krótsze, jeśli z wolnych zakrętów wychodzisz na niskich obrotach. Dłuższe, jeśli na najdłuższej prostej dochodzisz do odcięcia długo przed hamowaniem.',
    de: 'Kürzer, wenn du mit niedriger Drehzahl aus den langsamen Kurven kommst. Länger, wenn du auf der längsten Geraden weit vor dem Bremsen am Begrenzer bist.',
    es: 'Más corto, si sales de las curvas lentas a pocas vueltas. Más largo, si en la recta más larga llegas al corte mucho antes de frenar.',
  },
  eitherTooth: {
    en: 'That depends on the limiter. If you reach it on the longest straight well before you brake, one tooth less at the rear. If you leave the slow corners at low revs, one more. If neither, leave it.',
    pl: 'To zależy od odcinki. Jeśli na najdłuższej prostej dochodzisz do niej długo przed hamowaniem, jeden ząb mniej z tyłu. Jeśli z wolnych zakrętów wychodzisz na niskich obrotach, jeden więcej. Jeśli ani jedno, ani drugie, nie zmieniaj.',
    de: 'Das hängt vom Begrenzer ab. Erreichst du ihn auf der längsten Geraden weit vor dem Bremsen, hinten ein Zahn weniger. Kommst du mit niedriger Drehzahl aus den langsamen Kurven, einer mehr. Trifft beides nicht zu, lass es so.',
    es: 'Depende del corte. Si en la recta más larga llegas a él mucho antes de frenar, un diente menos detrás. Si sales de las curvas lentas a pocas vueltas, uno más. Si no pasa ninguna de las dos cosas, déjalo así.',
  },
  copied: {
    en: 'Better not: with another engine and other wheels, the same teeth gear a motorcycle differently. Go by your own: one tooth less at the rear if you reach the limiter well before you brake, one more if it doesn’t pull out of the slow corners.',
    pl: 'Lepiej nie: przy innym silniku i innych kołach te same zęby dają inne przełożenie. Kieruj się swoim: ząb mniej z tyłu, jeśli dochodzisz do odcięcia długo przed hamowaniem, ząb więcej, jeśli nie ciągnie z wolnych zakrętów.',
    de: 'Lieber nicht: Mit anderem Motor und anderen Rädern übersetzen dieselben Zähne anders. Richte dich nach deinem: hinten einer weniger, wenn du weit vor dem Bremsen am Begrenzer bist, einer mehr, wenn es nicht aus den langsamen Kurven zieht.',
    es: 'Mejor no: con otro motor y otras ruedas, los mismos dientes dan otro desarrollo. Guíate por la tuya: uno menos detrás si llegas al corte mucho antes de frenar, uno más si no empuja a la salida de las curvas lentas.',
  },
  others: {
    en: 'What others run is not recorded, and with another engine the same teeth would gear yours differently.',
    pl: 'Na czym jeżdżą inni, nie jest zapisane, a przy innym silniku te same zęby dałyby u Ciebie inne przełożenie.',
    de: 'Was andere fahren, ist nicht eingetragen, und mit anderem Motor übersetzen dieselben Zähne bei dir anders.',
    es: 'Lo que llevan los demás no está anotado, y con otro motor los mismos dientes dan otro desarrollo en la tuya.',
  },
  moreTeeth: {
    en: 'More teeth at the rear.',
    pl: 'Więcej zębów z tyłu.',
    de: 'Hinten mehr Zähne.',
    es: 'Más dientes detrás.',
  },
  fewerTeeth: {
    en: 'Fewer teeth at the rear.',
    pl: 'Mniej zębów z tyłu.',
    de: 'Hinten weniger Zähne.',
    es: 'Menos dientes detrás.',
  },
  fitted: {
    en: '“{setup}” is noted with {teeth} teeth there: you may have that sprocket already.',
    pl: '„{setup}” ma tam zapisane {teeth}: może już masz taką zębatkę.',
    de: 'Bei „{setup}“ stehen dort {teeth} Zähne: Vielleicht hast du das Teil schon.',
    es: '«{setup}» lleva ahí {teeth} dientes: quizá ya tengas esa pieza.',
  },
  noRevs: {
    en: 'Your records hold no revs, so try it for one session and compare the laps.',
    pl: 'Obrotów nie ma w Twoich zapisach, więc wypróbuj to przez jedną sesję i porównaj okrążenia.',
    de: 'Drehzahlen stehen nicht in deinen Aufzeichnungen: Probier es eine Session lang und vergleich die Runden.',
    es: 'Tus registros no guardan las revoluciones: pruébalo una tanda y compara las vueltas.',
  },
  straightShorter: {
    en: 'On the straight: about {share} of the top speed, and only where you reach the limiter. Before that, it accelerates harder.',
    pl: 'Na prostej: około {share} prędkości maksymalnej, i to tylko tam, gdzie dochodzisz do odcięcia. Wcześniej przyspiesza mocniej.',
    de: 'Auf der Geraden: rund {share} der Spitze, und nur, wo du an den Begrenzer kommst. Davor beschleunigt es stärker.',
    es: 'En la recta: alrededor de un {share} de la punta, y solo donde llegas al corte. Antes de eso acelera más.',
  },
  straightLonger: {
    en: 'On the straight you lose nothing: about {share} more top speed, if the engine pulls that far.',
    pl: 'Na prostej nic nie tracisz: około {share} więcej prędkości maksymalnej, jeśli silnik tyle wyciągnie.',
    de: 'Auf der Geraden verlierst du nichts: rund {share} mehr Spitze, wenn der Motor so weit zieht.',
    es: 'En la recta no pierdes nada: alrededor de un {share} más de punta, si el motor tira hasta ahí.',
  },
  chain: {
    en: 'For one tooth, the chain mostly fits: move the axle and set the slack again. From two teeth more at the rear, check first that it is long enough. New sprockets belong on a new chain only if the old one is worn.',
    pl: 'Przy jednym zębie łańcuch zwykle pasuje: przesuń oś i ustaw luz na nowo. Od dwóch zębów więcej z tyłu sprawdź najpierw, czy jest dość długi. Nowy łańcuch do nowych zębatek jest potrzebny tylko, gdy stary jest zużyty.',
    de: 'Bei einem Zahn passt die Kette meistens: Versetz die Achse und stell den Durchhang neu ein. Ab zwei Zähnen mehr hinten prüf zuerst, ob sie lang genug ist. Eine neue Kette brauchst du dazu nur, wenn die alte verschlissen ist.',
    es: 'Con un diente, la cadena casi siempre sirve: mueve el eje y ajusta la holgura. A partir de dos dientes más detrás, mira antes si es lo bastante larga. Solo necesitas cadena nueva si la vieja está gastada.',
  },
} satisfies Record<string, Texts>

/** How far a change moves the speed at the same revs. */
function shareOf({ end, teeth }: Change, sheet: Teeth) {
  // Speed at the same revs goes with front divided by rear. A front tooth therefore counts in
  // proportion: 15 to 14 is 1/15, about 6.7%. The rear count is the divisor, so the new count
  // belongs below the line: 47 to 48 is 1 − 47/48, about 2.1%, while 47 to 46 is about 2.2%. Both
  // ends give a size without a sign; isShorter tells the direction.
  const { sprocketFront, sprocketRear } = sheet
  return end === 'front'
    ? Math.abs(teeth) / sprocketFront
    : Math.abs(1 - sprocketRear / (sprocketRear + teeth))
}

/**
 * Used twice: to tie an "up or down?" to the change before it, and to choose the answer about the
 * straight.
 */
const ofStraight = anyOf([
  'straights?|top speed|top end',
  'geraden?|spitze|topspeed|vmax',
  'prost(a|ej|e|ych)|predkosc\\w*|vmax',
  'rectas?|punta',
])
/**
 * Far too broad by itself, with words like "much" or "auf der". It is tested only once ofStraight
 * has matched, so that "und auf der Geraden?" is understood as a question about the loss there.
 */
const losing = anyOf([
  'los(e|ing)|gain|slower|faster|costs?|much',
  'verlier\\w*|kost\\w*|langsamer|schneller|wie ?viel|auf der',
  'trac\\w*|strac\\w*|wolniej|szybciej|ile|na prost\\w*',
  'pierd\\w*|gan\\w*|lent[oa]|rapid[oa]|cuanto|en la',
])
const ofChain = anyOf(['chain', 'kette', 'lancuch\\w*', 'cadena'])
/**
 * The "it" in these questions is the change from an earlier message, so this is tested only when
 * there is such a change.
 */
const ifItHelps = anyOf([
  '(would|will|does|do|is) (it|that|this) (\\w+ )?(help|work|worth|make|pay|good)\\w*',
  '(wurde|hilft|bringt|lohnt|ist) (\\w+ )?(das|es|mir)|bringts|hilfts|lohnts',
  '(to )?(pomoze|pomoglo|da cos|ma sens)|warto',
  '(me |eso )?(ayuda\\w*|serviria|sirve|conviene)|vale la pena',
])

/**
 * Used only with ofGearing, as "the others" may come up in a question about anything.
 */
const ofOthers = anyOf([
  '(the )?(fast|quick|other) (lads|guys|ones|boys|people|riders)|others|everybody( else)?|everyone( else)?',
  // "andere Ritzel" are no other riders
  'die (schnellen|leute)|(die )?anderen?(?! (\\w+ )?(ubersetz|ritzel|kettenr|kettenbl|zahn))|alle hier',
  'szybcy|inni|wszyscy|(ci )?najszybsi',
  '(los|las) (rapid[oa]s|demas|otros|buenos)|la gente|todo el mundo',
])

/** "And how many teeth exactly?", but not "how many do I have?" */
const howMany =
  /^(and |so |und |a |i |y )?(how many|wie ?viele?|ile|cuantos)( (teeth|zahne|zebow|zeby|dientes))?( (more|exactly|then|mehr|genau|dann|wiecej|dokladnie|mas|exactamente))*$/

/** Longer messages ask for more than this, unless they name the sprocket. */
const mostWords = { unnamed: 16, named: 30 }

/** The answer to a question for the effect of other sprockets, or to one that goes on with it. */
export function gearingChange(
  text: string,
  before: string[],
  { sheet, others = [], formatter }: { sheet?: Setup; others?: Setup[]; formatter: Formatter },
): Answer | undefined {
  const { say, percent } = formatter
  const said = plain(text)
  // Every calculation needs two tooth counts, so the usual ones stand in when there is no setup.
  // The step shown further down reads sheet itself, so that a usual count is not presented there
  // as the rider's own.
  const teeth = sheet ?? usual
  // Comes before the word limit, so a ratio question is answered however long the message is.
  const ratio = ratioAsked(text, teeth, formatter)
  if (ratio) return { head: ratio, isGeneral: true }
  // Up to 16 words pass, or 30 if the message is about gearing. Anything longer, or anything that
  // looks back at an earlier switch, is turned away before the looser patterns below can catch a
  // stray word in it.
  const most = ofGearing(text) ? mostWords.named : mostWords.unnamed
  if (said.split(' ').length > most || looksBack.test(said)) return undefined
  // The result serves as a key into gearingTexts, so renaming the keys there affects this line
  // too.
  const either = eitherEnd(text)
  if (either) return { head: say(gearingTexts[either]), isGeneral: true }
  // Only its presence matters: it tells whether a more-or-less question already names a gearing
  // change.
  const wanted = gearingNamed(text)
  const isEither = asksMoreOrLess(text, before.at(-1))
  const needed = isEither || asksWhichWay(text) ? gearingNeeded(text) : undefined
  if (needed) return sprocketsFor(needed, formatter, sheet)
  // The change the conversation was about, worked out from earlier messages. It can be undefined,
  // and everything below has to allow for that.
  const last = changeBefore(before, teeth)
  // "so top end up or down?" asks what the change before it does
  const isOfLast = !!last && ofStraight.test(said)
  // Nothing to compare: the question is more or less, but no change is named and it isn't about
  // the straight after an earlier change. The answer then gives a rule for one tooth at the rear.
  if ((isEither && !wanted && !isOfLast) || asksOtherGearing(text))
    return { head: say(texts.eitherTooth), isGeneral: true }
  // Tested before ofOthers, so a question about copying what others run gets advice and not just
  // the remark that it isn't recorded. Both need the gearing to be named.
  if (copying.test(said) && ofGearing(text)) return { head: say(texts.copied), isGeneral: true }
  if (ofOthers.test(said) && ofGearing(text)) return { head: say(texts.others), isGeneral: true }
  // Reached only if gearingNeeded found no single direction in the message, so the answer sets out
  // both cases.
  if (asksWhichWay(text)) return { head: say(texts.either), isGeneral: true }
  const isOfTeeth = asksEffect(text) || goesOnWithGearing(text, before.at(-1))
  // The change this message itself asks about. A bare "how many exactly?" repeats the last one,
  // now with its teeth; otherwise the message must ask for an effect, go on with gearing, or be a
  // more-or-less question that names a change. changeNamed also gets the last change or, failing
  // that, the end mentioned before.
  const own = howMany.test(said.trim())
    ? last
    : isOfTeeth || (isEither && wanted)
      ? changeNamed(text, teeth, last ?? endBefore(before))
      : undefined
  // With own the full effect is told. With only last, just the follow-ups at the end of the method
  // can answer: the straight, the chain and whether it helps.
  const change = own ?? last
  if (!change) return undefined
  const share = percent(shareOf(change, teeth), 1)
  const isDrive = isShorter(change)
  // Built before the branches because both use it: with a change of its own in the head or the
  // facts, and at the end together with the note on missing revs.
  const quicker = say(isDrive ? texts.quickerShorter : texts.quickerLonger)
  if (own) {
    // One key for three lookups: the count in the setup, the label in settings and the same end in
    // the other setups.
    const name = change.end === 'front' ? 'sprocketFront' : 'sprocketRear'
    const value = sheet?.[name]
    // With a setup the step shows both counts, as in "47 → 48". Without one there is no count to
    // start from, so only the signed difference appears, "+1" or "−1".
    const step = value
      ? `${value} → ${value + change.teeth}`
      : `${change.teeth > 0 ? '+' : '−'}${Math.abs(change.teeth)}`
    const effect = say(isDrive ? texts.shorter : texts.longer, {
      change: `${say(settings[name])} ${step}`,
      share,
    })
    // Looks for the first other setup that has the new count at the same end: for 47 → 48 at the
    // rear, one with 48 there, whatever its front sprocket. Without a known count there is nothing
    // to look for, and the result is falsy.
    const fitted = others.find((one) => value && one[name] === value + change.teeth)
    // Only a more-or-less question gets this short verdict ahead of the effect. Otherwise it is
    // false and the filter on the head drops it.
    const way = isEither && say(isDrive ? texts.moreTeeth : texts.fewerTeeth)
    // Whoever asks about being quicker gets that sentence in the head, everyone else among the
    // facts. The two conditions are opposites, so it appears exactly once.
    const isPace = nuancesIn(text).has('quicker')
    return {
      head: [way, effect, isPace && quicker].filter(Boolean).join(' '),
      facts: [
        !isPace && quicker,
        fitted && say(texts.fitted, { setup: fitted.name, teeth: fitted[name] }),
      ],
      next: say(isDrive ? gearingTexts.limiter : gearingTexts.pull),
      isGeneral: true,
    }
  }
  // From here on the message names no change of its own, and change is the one from before. The
  // straight must be mentioned along with a gain, a loss or a more-or-less question; the mere word
  // is not enough.
  if (ofStraight.test(said) && (isEither || losing.test(said)))
    return {
      head: say(isDrive ? texts.straightShorter : texts.straightLonger, { share }),
      isGeneral: true,
    }
  if (ofChain.test(said)) return { head: say(texts.chain), isGeneral: true }
  // Lap time can't be worked out from the records, so the answer says where the change gains and
  // suggests trying it. A message that fits none of these follow-ups ends as undefined, although a
  // change is known.
  return ifItHelps.test(said)
    ? { head: `${quicker} ${say(texts.noRevs)}`, isGeneral: true }
    : undefined
}
