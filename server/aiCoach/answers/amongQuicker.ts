/** Among quicker riders: being overtaken all the time, and riding with somebody of another pace. */

import { trackDay } from '../knowledge/trackDay'
import { anyOf } from '../questions/askingHow'
import { asking, type Basic } from './trackDayBasics'

/**
 * Holds two ready answers about riders of unequal pace, each with the wording that leads to it. A
 * question is described by several patterns side by side: what happens on the track, what makes it
 * a worry or a mismatch, and the shared `asking` pattern. Each pattern has one line per language,
 * in the order English, German, Polish, Spanish, spelled without accents. The data in
 * `amongQuicker` ties the patterns to their texts; nothing is computed here.
 */
const beingOvertaken = anyOf([
  '(get|gets|getting|got|being|am|be|keep) (\\w+ ){0,3}(overtaken|passed)|(overtak\\w*|pass(es|ing)?|(fly|flies|com|go|shoot)\\w* (past|by)) (\\w+ )?me',
  'werde? (\\w+ ){0,5}uberholt|uberholt (\\w+ )?werde?|uberhol(en|t) (\\w+ )?(mich|mi)|(mich|mi) (\\w+ ){0,4}uberhol(en|t)',
  'wyprzedzaj\\w* mnie|mnie (\\w+ ){0,4}(wyprzedzaj\\w*|mijaj\\w*|objezdzaj\\w*)|mijaj\\w* mnie|jestem (\\w+ ){0,2}wyprzedzan\\w*',
  'me (\\w+ ){0,2}(adelantan?|pasan|rebasan?)|me (estan|van) (adelantando|pasando)',
])
/**
 * Mostly word stems, so that one entry covers many forms: `stress\w*` takes "stressed" as well as
 * "stressful". These words say nothing about overtaking, which is why they stand apart from
 * `beingOvertaken`.
 */
const unsettled = anyOf([
  'nerv\\w*|stress\\w*|scar(es?|ed|y)|afraid|anxious|panic\\w*|frighten\\w*|unsettl\\w*|intimidat\\w*|tense',
  'nervos\\w*|nervt|stress\\w*|angst|panik\\w*|verunsicher\\w*|unsicher|unruhig|verkrampf\\w*',
  'z?denerw\\w*|nerw\\w*|stres\\w*|boje|strach\\w*|panik\\w*|spinam',
  'nervi\\w*|estres\\w*|miedo|panico|agobi\\w*|asust\\w*|tens[oa]',
])

/**
 * The counted gaps limit how far apart the words may be: "riding the whole morning together" has
 * three words between and matches, "riding for the whole morning together" has four and does not.
 * "Same group" is enough without a verb.
 */
const together = anyOf([
  '(rid(e|ing)|out|go|track) (\\w+ ){0,3}together|(rid(e|ing)|go out) with (him|her|them|my \\w+)|same group',
  '(zusammen|gemeinsam|miteinander) (\\w+ ){0,2}(fahr\\w*|unterwegs)|mit (ihm|ihr|ihnen) (\\w+ )?fahren|(gleiche[nr]?|selben?) gruppe',
  '(razem|wspolnie) (\\w+ ){0,2}(jezdzi\\w*|jecha\\w*|pojezdzi\\w*)|(jezdzi|jecha|pojezdzi)\\w* (\\w+ ){0,2}(razem|wspolnie)|(tej samej|jednej) grupie',
  '(rod|ir|sal|mont|pilot)\\w* (\\w+ ){0,2}junt[oa]s|junt[oa]s (\\w+ ){0,2}(en|a) (la )?pista|mismo grupo',
])
/**
 * English, Polish and Spanish mostly want a comparison with a person, such as "faster than me", or
 * words for another pace or level. German also takes "schneller ist" or "langsamer bin" with
 * nobody named.
 */
const otherPace = anyOf([
  '(faster|quicker|slower) than (me|i|him|her|them|he|she)|(different|another) (pace|speed|level)',
  '(schneller|langsamer) (\\w+ )?(als|wie) (ich|i|er|sie)|(schneller|langsamer) (ist|fahrt|bin)|ander\\w* (tempo|niveau)',
  '(szybsz\\w+|szybciej|wolniejsz\\w+|wolniej) (\\w+ )?(ode mnie|niz (ja|on|ona)|od niego|od niej)|inn\\w+ (temp\\w*|poziom\\w*)',
  'mas (rapid[oa]|lent[oa]|fuerte|deprisa|despacio) que (yo|el|ella)|(otro|distinto) (ritmo|nivel)',
])
/** "Were we quicker together than alone?" asks for lap times. */
const lookingBack = anyOf([
  'were|did|how much',
  'waren?|wie ?viel',
  'byl\\w*|o ile',
  'fue|fuimos|cuanto',
])

export const amongQuicker: Basic[] = [
  {
    told: [beingOvertaken, unsettled, asking],
    text: {
      en: 'Hold your line, your pace and your braking points: whoever is quicker has to find a safe way past you. Breathe out when somebody goes by, and neither look back nor chase. If it gets too much, ease off on the next straight or ride through the pit lane for a gap, and ask the organizer for a slower group.',
      pl: 'Trzymaj swoją linię, swoje tempo i swoje punkty hamowania: to szybszy musi znaleźć bezpieczną drogę obok Ciebie. Gdy ktoś Cię mija, zrób wydech, nie oglądaj się i nie goń. Jeśli to za dużo, odpuść na następnej prostej albo przejedź przez aleję serwisową i poproś organizatora o wolniejszą grupę.',
      de: 'Bleib bei deiner Linie, deinem Tempo und deinen Bremspunkten: Wer schneller ist, muss sicher an dir vorbeifinden. Atme aus, wenn dich jemand überholt, schau nicht zurück und jag niemandem nach. Wird es dir zu viel, nimm auf der nächsten Geraden Gas weg oder fahr durch die Boxengasse, und frag den Veranstalter nach einer langsameren Gruppe.',
      es: 'Mantén tu trazada, tu ritmo y tus puntos de frenada: quien va más rápido tiene que buscar un paso seguro. Suelta el aire cuando te adelanten, no mires atrás ni persigas a nadie. Si es demasiado, afloja en la próxima recta o pasa por el pit lane para dejar hueco, y pide a la organización un grupo más lento.',
    },
  },
  {
    told: [together, otherPace, asking],
    not: lookingBack,
    text: trackDay.friendLevel!, // it stands there
  },
]
