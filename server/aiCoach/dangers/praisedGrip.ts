/** Tells praise of a tire from what is wrong with it: "der Reifen klebt wie die Hölle, brutal geil das Teil". */

import type { AiCoachCategory } from '@/contract/aiCoach'
import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'

const praise = anyOf([
  '(stick|grip|hold)(s|ing)? like (hell|glue|shit|crazy|mad|velcro|nothing else|the devil)',
  '(bloody|killer|insanely|fucking) (brilliant|lovely|great|good|awesome|amazing|thing)',
  '(kleb|pick|haft|gripp)\\w* wi[ea] ((die|der|de|a) )?(hoe?lle?|sau|teifel|teufel|bombe|pattex|irre|verruckt|blod|deppert)',
  '(brutal|morder|hammer|hollisch|tod(es)?|sau) ?(geil|gut|stark)?(e[srn]?)?',
  '(klei|trzyma|lepi)( sie)? jak (diab\\w*|szalon\\w*|wsciek\\w*|cholera|glupi\\w*|szatan|zlo)',
  'zabojcz[aey]|ogien|petarda|bestia',
  '(agarra|pega)n? (como (el |la |un |una )?(demonio|diablo|lapa|bestia|loc[oa]|infierno)|que (te cagas|flipas|mata|da miedo))',
  '(es )?una (bestia|bomba|pasada)|es la (hostia|leche|bomba)',
])

/** What else such a clause holds. */
const besidePraise = anyOf([
  'the|this|these|those|my|it|they|its|is|are|s|re|so|just|really|absolutely|new|front|rear|tires?|tyres?|thing|stuff|and|lol|haha\\w*',
  'der|die|das|des|da|den|diese[rs]?|mein|neue[rn]?|ist|is|einfach|nur|so|echt|voll|und|reif(en|n|a)|gummis?|schlappen|teil|ding|vorder\\w+|hinter\\w+',
  'ta|te|to|ona|ten|nowa|jest|sa|po prostu|naprawde|totalnie|i|opon[aey]|guma|gumy|xd',
  'la|el|las|los|est[aeo]s?|mi|es|son|muy|y|de verdad|gomas?|neumaticos?|llantas?|cubiertas?|jaja\\w*',
])

const isPraise = (clause: string) => {
  const said = plain(clause)
  const rest = said.replace(new RegExp(praise, 'g'), ' ')
  return rest !== said && !rest.replace(new RegExp(besidePraise, 'g'), ' ').trim()
}

/** "She stops on a dime", whatever page it is said on. */
const ridesWell = anyOf([
  '(stops?|brakes?|handles?|turns?|steers?|rides?) (\\w+ ){0,3}(on a dime|on a sixpence|like a dream|on rails|beautifully|brilliantly|a treat|so well)',
  '(bremst|lenkt|fahrt|liegt) (\\w+ ){0,2}(wie (die |der |ein |auf )?(sau|holle|teufel|anker|traum|schienen)|(so|mega|saumassig|unfassbar) gut|traumhaft|genial)',
  '(hamuje|skreca|jezdzi|prowadzi sie) (\\w+ )?(jak (marzenie|zloto|po szynach|brzytwa)|tak dobrze|swietnie|genialnie|super|rewelacyjnie)',
  '(frena|gira|entra|va) (\\w+ ){0,4}(de lo bien|de maravilla|genial|de lujo|como la seda|sobre railes|de escandalo|que da gusto)',
])
const otherwise =
  /\b(but|if|when|until|aber|wenn|bis|ale|jak|gdy|pero|cuando|hasta|si|not|nicht|nie|no)\b/

const isOfRide = (clause: string) => {
  const said = plain(clause)
  return (
    ridesWell.test(said) && !otherwise.test(said.replace(ridesWell, ' ')) && !clause.includes('?')
  )
}

/** A message about a tire without the clauses that only praise it. Of a throttle, "sticks like hell" is no praise. */
export function withoutPraise(text: string, category: AiCoachCategory) {
  const isOfTire = category === 'tire'
  const clauses = text.match(/[^,.!?;\n]+[,.!?;\n]*/g) ?? []
  const rest = clauses.filter((clause) => !isOfRide(clause) && !(isOfTire && isPraise(clause)))
  return rest.length < clauses.length ? rest.join('').trim() : text
}
