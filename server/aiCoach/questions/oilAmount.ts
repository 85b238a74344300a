/** "How much oil goes in?": what was booked off the shelf is no fill quantity. */

import { plain } from '../../lib/plainText'
import { anyOf } from './askingHow'

/**
 * The repeated group takes its words in any order or not at all, so "how much goes in" and "how
 * much oil goes in" both match. A match therefore doesn't prove that oil was meant.
 */
const howMuchGoesIn = anyOf([
  'how (much|many)( litres?| liters?| oil| of it)* (goes|go|fits?|should go|has to go) in\\w*|how (much|many)( litres?| liters?| oil| of it)* (does|do|will|would|should) (it|she|he|i|the \\w+) (take|need|hold|want|put in)',
  '(wie ?viele?|was)( ol| liter)* (geht|gehen|kommt|kommen|passt|passen|muss|mussen|soll|gehort)( \\w+){0,3} (rein|drauf|hinein|rin|hin)|wie ?viele?( ol| liter)* (braucht|brauch|brauche|nimmt|schluckt|fasst|kriegt|will) \\w+',
  'ile( oleju| litrow| tego| tam| do niej| do niego| jej)* (wchodzi|wejdzie|wlac|wlewam|wlewa|nalac|leje|lac|potrzeba|potrzebuje|bierze|miesci|zmiesci|idzie|trzeba)',
  '(cuanto|cuantos)( litros| aceite| le| se| hay que| tengo que)* (entran?|caben?|echo|echar|echarle|pongo|poner|ponerle|meto|meter|meterle|lleva|necesita|coge|admite|traga)',
])
/**
 * Here the oil or a unit such as litres must be named, but no verb of filling is needed: "oil
 * capacity" is enough.
 */
const amountNamed = anyOf([
  'how (much|many) (\\w+ )?(oil|lit(re|er)s?|quarts?)|(oil|fill|filling) (capacity|quantity|amount)',
  'wie ?viele? (\\w+ )?(\\w*ol|liter)|(ol|full)menge',
  'ile (\\w+ )?(oleju|litrow|litry)|(ilosc|pojemnosc) oleju',
  'cuant[oa]s? (\\w+ )?(aceite|litros)|(cantidad|capacidad) de aceite',
])

/** "And how much goes in?" names no oil by itself. */
export const asksHowMuchGoesIn = (text: string) => howMuchGoesIn.test(plain(text))

/**
 * Either pattern suffices. "How much oil is needed?" matches only the second, "and how much goes
 * in?" only the first, so this is true for that one too, without any oil in the text.
 */
export const asksOilAmount = (text: string) =>
  asksHowMuchGoesIn(text) || amountNamed.test(plain(text))
