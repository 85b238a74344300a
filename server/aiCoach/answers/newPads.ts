/** How to bed in new brake pads and discs. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import type { Answering } from './answerParts'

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

const brakes = anyOf([
  'pads?|brakes?|discs?|rotors?',
  '(brems)?belage?n?|(brems)?klotze?n?|(brems)?scheiben?|bremsen?',
  'klock\\w*|tarcz\\w*|hamul\\w*',
  'pastillas?|balatas?|discos?|frenos?',
])

const beddingIn = anyOf([
  '(bed|bedding|break|breaking|run|running|burn|burning|wear|wearing) in( (the|my|a|some|new|fresh|these|those|set|of|front|rear)){0,5} (brakes?|pads?|discs?|rotors?)',
  '(bed|bedding|break|breaking|run|running|burn|burning)( (the|my|a|some|new|fresh|these|those|set|of|front|rear|brakes?|pads?|discs?|rotors?|them|it)){1,7} in(?! \\w*(wet|rain|dry|cold|heat|brno))',
  'bed(ding)? (\\w+ ){0,3}(pads|discs|rotors)|bedding',
  'ein(zu)?(bremsen|fahren)|(brems|fahr)e? (ich|man) (\\w+ ){1,6}ein',
  'dotrzec(?! (na|do))|docierac|docieram|dotarci\\w+|docierani\\w+|ulozyc|ukladac',
  '(?<!(cuanto|que) )rodaje(?! (\\w+ )?(lleva|tiene))|rodar( (las|los|unas|unos|mis|nuev[ao]s))* (pastillas|discos|frenos)|asentar\\w*|asient[oa]n?|asentamiento',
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
  return brakes.test(said) && beddingIn.test(said) && !lookingBack.test(said)
}

export const newPads: Answering = (_records, { say }) => ({
  head: say(texts.how),
  next: say(texts.maker),
  isGeneral: true,
})
