/** "What sag is in there, and what would be normal?", "and with 5 mm more?" */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import { topicsIn } from '../questions/topics'

/**
 * None of these texts has a slot to fill, so sagAsked can hand one back as it is, and the figures
 * in `usual` are general ones, never read from the rider's records.
 */
const texts = {
  usual: {
    en: 'No setup holds the sag. Usual on the track, with the rider on: about 30 to 35 mm in front and 25 to 35 mm at the rear. Measure yours before you change the preload.',
    pl: 'Sagu nie ma w żadnym ustawieniu. Na torze, z kierowcą na motocyklu, zwykle około 30–35 mm z przodu i 25–35 mm z tyłu. Zmierz swój, zanim zmienisz napięcie wstępne.',
    de: 'Der Negativfederweg steht in keinem Setup. Auf der Strecke üblich, mit Fahrer: rund 30 bis 35 mm vorne und 25 bis 35 mm hinten. Miss deinen, bevor du die Vorspannung änderst.',
    es: 'El sag no figura en ninguna configuración. En circuito, con el piloto encima, lo habitual es de 30 a 35 mm delante y de 25 a 35 mm detrás. Mide el tuyo antes de tocar la precarga.',
  },
  more: {
    en: 'More sag means that this end sits lower. A lower rear turns in more slowly, runs wide more easily and bottoms out sooner; a lower front turns in quicker and dives further. Less preload gives more sag.',
    pl: 'Większy sag oznacza, że ten koniec siedzi niżej. Z niższym tyłem motocykl wolniej się składa, łatwiej go wynosi i szybciej dobija; z niższym przodem szybciej się składa i głębiej nurkuje. Mniejsze napięcie wstępne to większy sag.',
    de: 'Mehr Negativfederweg heißt, dass dieses Ende tiefer steht. Mit tieferem Heck lenkt es langsamer ein, läuft eher weit und schlägt früher durch; mit tieferer Front lenkt es schneller ein und taucht weiter ein. Weniger Vorspannung gibt mehr davon.',
    es: 'Más sag significa que ese extremo va más bajo. Con la trasera más baja entra más despacio en la curva, se abre antes y hace tope antes; con la delantera más baja entra más rápido y se hunde más. Menos precarga da más sag.',
  },
  less: {
    en: 'Less sag means that this end sits higher. A higher rear turns in quicker and is less calm on the brakes; a higher front turns in more slowly. With far too little, the wheel can’t follow dips. More preload gives less sag.',
    pl: 'Mniejszy sag oznacza, że ten koniec siedzi wyżej. Z wyższym tyłem motocykl szybciej się składa i jest mniej spokojny przy hamowaniu; z wyższym przodem składa się wolniej. Gdy jest o wiele za mały, koło nie nadąża w dołkach. Większe napięcie wstępne to mniejszy sag.',
    de: 'Weniger Negativfederweg heißt, dass dieses Ende höher steht. Mit höherem Heck lenkt es schneller ein und ist beim Bremsen unruhiger; mit höherer Front lenkt es langsamer ein. Ist es viel zu wenig, kann das Rad Senken nicht folgen. Mehr Vorspannung gibt weniger davon.',
    es: 'Menos sag significa que ese extremo va más alto. Con la trasera más alta entra más rápido en la curva y va menos tranquila al frenar; con la delantera más alta entra más despacio. Con demasiado poco, la rueda no sigue las depresiones. Más precarga da menos sag.',
  },
} satisfies Record<string, Texts>

/**
 * One entry for each language, in letters without accents, because the test runs on the output of
 * plain(): "ublich" and "zwykl" stand for words that a rider may type with their marks.
 */
const usual = anyOf([
  'normal(ly)?|usual(ly)?|typical(ly)?|standard|common|good|right|ideal|recommended',
  'normal\\w*|ublich\\w*|typisch\\w*|standard|gut\\w*|richtig\\w*|ideal\\w*|empfohlen\\w*',
  'normaln\\w*|zwykl\\w*|typow\\w*|standardow\\w*|dobr\\w*|prawidlow\\w*|zalecan\\w*',
  'normal(es|mente)?|habitual(es)?|tipic[oa]|estandar|buen[oa]?|correct[oa]|ideal|recomendad[oa]',
])
/**
 * The language of the message isn't known here, so a word of any of the four counts.
 */
const more = anyOf(['more|extra', 'mehr', 'wiecej|wieksz\\w*', 'mas|mayor'])
const less = anyOf(['less|fewer', 'weniger', 'mniej\\w*', 'menos|menor'])
/**
 * Several of these are everyday words, such as "co", "si" or "jak", and prove little alone. They
 * only count together with a word for more or less.
 */
const change = anyOf([
  'if|would|what (does|do|would|happens)',
  'wenns?|ware?|was (bringt|macht|passiert|ist)',
  'jesli|jezeli|jak|gdyby|gdy|co',
  'si|que (pasa|cambia|hace)',
])
/**
 * Whoever asks how to measure or set the sag gets no text from here, even if the message also
 * holds a word like "normal": this is tested before the others.
 */
const howTo = anyOf([
  'how (do|to|should|can) (i )?|measure',
  'wie (stell|mess|mach)\\w*|messen',
  'jak (\\w+ )?(ustawi\\w*|zmierz\\w*|mierz\\w*)',
  'como (\\w+ )?(mid\\w*|ajust\\w*|regul\\w*|pong\\w*)',
])

/** A follow-up that names no sag is as short as this. */
const mostWords = 9

/** What a message asks of the sag beside its value, which no setup holds. */
export function sagAsked(text: string, last = ''): Texts | undefined {
  // The patterns need plain letters, while topicsIn gets the message as it was written.
  const said = plain(text)
  const isNamed = topicsIn(text).has('sag')
  // isMore marks a follow-up, not a wish for more sag. It takes a previous message about sag and
  // at most nine words now: after such a message, "what would 5 mm more do?" has six and gets the
  // text for more.
  const isMore = !isNamed && topicsIn(last).has('sag') && said.split(' ').length <= mostWords
  if ((!isNamed && !isMore) || howTo.test(said)) return undefined
  // Exactly one direction must be named: with both or neither, the two tests are equal and the
  // message falls through to the usual values. This has to come before that check, since "would
  // more sag be good?" also holds "good", yet asks what a change does.
  if (change.test(said) && more.test(said) !== less.test(said))
    return more.test(said) ? texts.more : texts.less
  // Undefined means that the message asks nothing of the sag that these texts could answer.
  return usual.test(said) ? texts.usual : undefined
}
