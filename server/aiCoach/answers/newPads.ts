/** How to bed in new brake pads and discs. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import type { Answering } from './answerParts'

/**
 * Recognizes a question about bedding in brake pads or discs and gives the same general advice to
 * everyone. `asksToBedIn` decides on the text alone, by patterns that are put together from shared
 * pieces of pattern source, and `newPads` words the reply without looking at the records.
 */
const texts = {
  how: {
    en: 'Pump the lever until it is firm, then brake early and gently at first and a little harder each time, for two or three laps, without dragging the brake. Ride one lap with hardly any braking so that they cool, and only then push.',
    pl: 'Napompuj klamkę, aż będzie twarda, a potem przez dwa, trzy okrążenia hamuj wcześnie, najpierw lekko i za każdym razem trochę mocniej, bez ciągłego trzymania hamulca. Przejedź jedno okrążenie prawie bez hamowania, żeby ostygły, i dopiero wtedy przyspiesz.',
    de: 'Pump den Hebel, bis er fest ist, und brems dann zwei, drei Runden lang früh, zuerst sanft und jedes Mal etwas kräftiger, ohne die Bremse schleifen zu lassen. Fahr eine Runde fast ohne Bremsen, damit sie abkühlen, und gib erst danach Gas.',
    es: 'Bombea la maneta hasta que esté firme y luego frena pronto durante dos o tres vueltas, al principio suave y cada vez un poco más fuerte, sin arrastrar el freno. Haz una vuelta casi sin frenar para que se enfríen y aprieta solo después.',
  },
  maker: {
    en: 'If the maker of your pads says otherwise, that counts.',
    pl: 'Jeśli producent Twoich klocków podaje co innego, liczy się to.',
    de: 'Gibt der Hersteller deiner Beläge etwas anderes an, gilt das.',
    es: 'Si el fabricante de tus pastillas indica otra cosa, vale eso.',
  },
} satisfies Record<string, Texts>

/**
 * Kept as a string because it is built into the longer patterns below. The outer brackets hold its
 * alternatives together there; without them each `|` would split the whole pattern around it.
 */
const pads =
  '(pads|discs|rotors|(brems)?(belage?n?|klotze?n?|scheiben?)|klock\\w+|tarcz\\w*|pastillas|balatas|discos)'
const namesPads = anyOf([pads])
/**
 * Small words that may stand between the verb and the pads. It is used as `(${which} )*`, so any
 * number of them may follow each other: "break in the new front pads" fits, but "break in both
 * pads" doesn't, as "both" is not in the list.
 */
const which =
  '(the|my|some|new|fresh|these|those|set|of|front|rear|brake|neue[nr]?|meine|die|nowe|moje|las|los|unas|unos|mis|nuev[ao]s)'

/** "Run in" and "ułożyć" say something else as well, so that they need the pads beside them, and new ones. */
const beddingIn = anyOf([
  `bed(ding)? in|bed(ding)? (${which} )*(${pads}|them|it)( in)?`,
  `(?<!\\b(an?|any|the) )(break|breaking) (in (${which} )*${pads}|(${which} )*(${pads}|them) in$)`,
  `(run|running|burn|burning) in (${which} )*(new|fresh) (${which} )*${pads}`,
  `ein(zu)?bremsen|${pads} (\\w+ )?ein(zu)?fahren|(brems|fahr)e? (ich|man) (${which} )*${pads} (\\w+ )?ein`,
  `(dotrzec|docierac|docieram|dotarci\\w+|docierani\\w+) (${which} )*${pads}|${pads} (\\w+ )?(dotrzec|docierac)(?! (na|do))`,
  `(ulozyc|ukladac) (nowe (${which} )*${pads}|${pads} (\\w+ )?nowe)`,
  `rodaje (a|de|para|con) (${which} )*${pads}|(asentar|asiento|asientan|rodar) (${which} )*${pads}|asentamiento|asentarlas`,
])

/** "When did I bed them in?" asks for records. */
const lookingBack = anyOf([
  '(did|have|had) i|when did',
  'hab|habe|hatte|wann',
  '\\w{3,}l[ea]m|kiedy',
  'cuando|hice|he \\w+do',
])

/** "How do I bed in new pads?" */
export const asksToBedIn = (text: string) => {
  const said = plain(text)
  return namesPads.test(said) && beddingIn.test(said) && !lookingBack.test(said)
}

/**
 * The records are ignored on purpose, as the advice depends on nothing the rider entered;
 * `isGeneral` marks it so. The word of the maker goes into `next`, apart from the advice itself.
 */
export const newPads: Answering = (_records, { say }) => ({
  head: say(texts.how),
  next: say(texts.maker),
  isGeneral: true,
})
