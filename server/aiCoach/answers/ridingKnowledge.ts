/** What every rider has to know once, whatever his records say: when to shift down, and how to let others past. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { arguesAboutBraking } from '../dangers/ridingOpinions'
import { anyOf } from '../questions/askingHow'
import { choosing, lettingPast, makingRoom } from './lettingPast'

/**
 * One pattern for each language, with all words unaccented because ridingRule folds the text
 * first. Shifting down alone doesn't bring the rule: its row in rows also needs whileLeaning and
 * choosing to match.
 */
const shiftingDown = anyOf([
  '(shift|chang|go|click)\\w* down|down ?shift\\w*|down (through )?the (gears|box)|drop\\w* (\\w+ )?gears?',
  '(runter|zuruck|herunter)(zu)?schalt\\w*|schalt\\w* (\\w+ ){0,5}(runter|zuruck|herunter)|gange? (\\w+ )?runter\\w*',
  'z?redukowac|redukuj\\w*|redukcj\\w*|(zrzuc|zbij)\\w* (\\w+ ){0,2}bieg\\w*|bieg\\w* (\\w+ ){0,2}(zrzuc|zbij|w dol)\\w*',
  '(baj|reduc)\\w* (\\w+ ){0,3}(marchas?|cambios?|velocidades)|reduc(ir|es|zco)|(marchas|cambios) (\\w+ ){0,2}baj\\w+',
])
const whileLeaning = anyOf([
  'before (\\w+ ){0,4}(lean\\w*|turn\\w*|tip\\w*|corner|bend)|(while|when|already|once) (\\w+ ){0,3}(lean\\w*|leant|turning|in the corner)|mid ?corner|one (\\w+ ){0,3}(at a time|by one)|all (at once|in one go)',
  '(vor|wahrend|beim|in) (\\w+ ){0,2}(einlenken|umlegen|schraglage|kurve|abwinkeln)|einzeln|gang fur gang|nacheinander|(alle )?auf einmal',
  '(przed|w trakcie|podczas) (\\w+ )?(zlozeni\\w*|skladani\\w*|skret\\w*|zakret\\w*)|w (zlozeniu|zakrecie)|po jednym|(wszystkie|wszystko) (\\w+ )?(naraz|na raz)|naraz',
  '(antes de|mientras|durante|en plena|ya) (\\w+ ){0,2}(tumb\\w*|inclin\\w*|gir\\w*|curva)|(una|uno) (a|por) (una|uno)|tod[oa]s (\\w+ )?(de golpe|a la vez|de una)|de golpe',
])
/**
 * At most one word may stand between the two: "brake even later" matches, "brake a bit later"
 * doesn't. On its own this pattern brings no answer, since the row for exitFirst needs
 * throttleEarlier as well.
 */
const brakingLater = anyOf([
  'brak\\w* (\\w+ )?(later|deeper)|later (on the )?brak\\w*',
  'spater (\\w+ )?brems\\w*|brems\\w* (\\w+ )?spater',
  'pozniej (\\w+ )?(za)?ham\\w*|(za)?ham\\w* (\\w+ )?pozniej',
  'fren\\w* (\\w+ )?(mas )?tarde|(mas )?tarde (\\w+ )?fren\\w*',
])
/**
 * The gap is wider when the time comes first: "earlier on the throttle" has two words in between
 * and matches, while "throttle earlier" allows just one. A wish for more throttle without a word
 * of time doesn't match.
 */
const throttleEarlier = anyOf([
  '(throttle|gas|power|accelerat\\w*) (\\w+ )?(earlier|sooner)|(earlier|sooner) (\\w+ ){0,3}(throttle|gas|power|accelerat\\w*)',
  '(fruher|eher) (\\w+ ){0,3}(gas|beschleunig\\w*)|(gas|beschleunig\\w*) (\\w+ )?(fruher|eher)',
  '(wczesniej|szybciej) (\\w+ ){0,3}(gaz\\w*|przyspiesz\\w*)|gaz\\w* (\\w+ )?wczesniej',
  '(acelerar?|gas|abrir) (\\w+ )?antes|antes (\\w+ ){0,3}(gas|aceler\\w*)',
])

/** "How many clicks do I change at once?" */
const clicksAtOnce = anyOf([
  'how many clicks (\\w+ ){0,6}(at once|at a time|in one go|each time|per (step|change))',
  'wie ?viele? klicks? (\\w+ ){0,5}(auf einmal|pro (schritt|anderung)|jeweils|jedes mal)',
  '(ile|o ile) klik\\w* (\\w+ ){0,4}(naraz|na raz|jednorazowo|za jednym razem)',
  'cuantos cli(c|ck)s? (\\w+ ){0,5}(de una( vez)?|a la vez|de golpe|cada vez)',
])

/**
 * Each text holds a whole answer with no placeholder to fill, so ridingRule can hand it out as it
 * is. exitFirst is reached in two ways: through its row in rows, and directly when
 * arguesAboutBraking holds.
 */
const texts = {
  clicksAtOnce: {
    en: 'One or two clicks of a single setting, no more: then ride three laps and compare. Write down where it stood, so that you can go back.',
    pl: 'Jeden albo dwa kliki jednego ustawienia, nie więcej: potem przejedź trzy okrążenia i porównaj. Zapisz poprzednią wartość, żeby móc do niej wrócić.',
    de: 'Ein bis zwei Klicks an einer einzigen Einstellung, mehr nicht: Dann fahr drei Runden und vergleich. Schreib dir den alten Wert auf, damit du zurück kannst.',
    es: 'Uno o dos clics de un solo ajuste, no más: luego da tres vueltas y compara. Apunta el valor de antes para poder volver a él.',
  },
  shiftingDown: {
    en: 'Shift down one gear at a time while you brake in a straight line, and be done with it before you lean in. In the corner, a jolt from the gearbox can make the rear step out.',
    pl: 'Redukuj po jednym biegu, hamując w linii prostej, i skończ, zanim się złożysz. W złożeniu szarpnięcie od skrzyni może zerwać przyczepność tyłu.',
    de: 'Schalte Gang für Gang zurück, solange du aufrecht bremst, und sei damit fertig, bevor du einlenkst. In Schräglage kann ein Ruck aus dem Getriebe das Heck ausbrechen lassen.',
    es: 'Baja las marchas de una en una mientras frenas en recto, y termina antes de inclinar. En plena curva, un tirón del cambio puede hacer que la trasera se vaya.',
  },
  exitFirst: {
    en: 'First the exit: getting on the throttle earlier gains more, because you carry the speed down the whole straight, while braking later gains a few metres and easily spoils the corner. Brake where you can still turn in calmly and open the throttle early; move the braking point only then.',
    pl: 'Najpierw wyjście: wcześniejszy gaz daje więcej, bo tę prędkość niesiesz przez całą prostą, a późniejsze hamowanie to kilka metrów i łatwo psuje zakręt. Hamuj tam, gdzie jeszcze spokojnie skręcisz i wcześnie dodasz gazu; dopiero potem przesuwaj punkt hamowania.',
    de: 'Zuerst der Kurvenausgang: Früher am Gas bringt mehr, weil du das Tempo über die ganze Gerade mitnimmst; später bremsen bringt ein paar Meter und verdirbt leicht die Kurve. Brems dort, wo du noch ruhig einlenken und früh ans Gas kannst, und verschieb erst dann den Bremspunkt.',
    es: 'Primero la salida: abrir gas antes da más, porque llevas esa velocidad por toda la recta, mientras que frenar más tarde da unos metros y estropea la curva con facilidad. Frena donde aún puedas girar con calma y abrir gas pronto; solo después mueve el punto de frenada.',
  },
} satisfies Record<string, Texts>

const rows: { text: Texts; told: RegExp[] }[] = [
  { text: texts.clicksAtOnce, told: [clicksAtOnce] },
  { text: texts.exitFirst, told: [brakingLater, throttleEarlier] },
  { text: texts.shiftingDown, told: [shiftingDown, whileLeaning, choosing] },
  ...lettingPast,
  makingRoom,
]

/** The rule of riding that a question asks for; undefined if it asks for none of them. */
export function ridingRule(text: string): Texts | undefined {
  // The patterns spell "fruher" and "zuruck" without umlauts, so the text must be folded before
  // any test; all checks below use this folded form.
  const said = plain(text)
  // This comes before the rows, so it wins even over a question about clicks, and it needs no
  // mention of the throttle, unlike the row with the same text.
  if (arguesAboutBraking(said)) return texts.exitFirst
  // Every pattern of a row has to match, in any order within the text. A row with an empty told
  // would match everything and hide the rows after it. When no row fits, find gives undefined, and
  // so does the function.
  return rows.find(({ told }) => told.every((way) => way.test(said)))?.text
}
