/** How to ride when the track is cold. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import { withoutSoThat } from '../questions/soThat'
import { type Topic, topicsIn } from '../questions/topics'
import type { Answering } from './answerParts'

/**
 * The sentence under how becomes the head of the answer and the one under hands its next part.
 * Neither has a placeholder, so both go to say without values. With satisfies, each entry is
 * checked against Texts while the keys stay known to the compiler: a misspelt texts.hand fails to
 * compile, which a plain Record<string, Texts> annotation would let through.
 */
const texts = {
  how: {
    en: 'On a cold track, warm the tires through first, with two or three easy laps, and again after every break. Then add speed and lean a little each lap, brake and open the throttle gently, and stay on the dry line, where there is more grip.',
    pl: 'Na zimnym torze najpierw dogrzej opony: dwa, trzy spokojne okrążenia, i tak samo po każdej przerwie. Potem co okrążenie dokładaj po trochu tempa i złożenia, hamuj i dodawaj gazu łagodnie i trzymaj się suchej linii, bo tam jest więcej przyczepności.',
    de: 'Fahr auf kalter Strecke zuerst die Reifen warm, mit zwei, drei ruhigen Runden, und nach jeder Pause wieder. Leg dann jede Runde etwas Tempo und Schräglage zu, brems und beschleunige sanft und bleib auf der trockenen Linie, dort ist mehr Grip.',
    es: 'Con la pista fría, calienta primero los neumáticos con dos o tres vueltas tranquilas, y otra vez después de cada parada. Luego sube cada vuelta un poco el ritmo y la inclinación, frena y abre gas con suavidad y quédate en la trazada seca, donde hay más agarre.',
  },
  hands: {
    en: 'Come in as soon as your hands get cold: stiff fingers brake badly.',
    pl: 'Zjedź, gdy tylko zmarzną Ci ręce: zesztywniałe palce źle hamują.',
    de: 'Komm rein, sobald du kalte Hände bekommst: Steife Finger bremsen schlecht.',
    es: 'Entra en cuanto se te enfríen las manos: con los dedos rígidos se frena mal.',
  },
} satisfies Record<string, Texts>

/**
 * Two lines of English, then German, Polish and Spanish, a different order from that of the texts.
 * The patterns are spelled without accents ("bedzie", "frio"), so they fit only text that has been
 * through plain. Up to three words may stand between the noun and the cold: "track is still very
 * cold" matches, with a fourth word in between it does not. isColdOutside shares this list and is
 * exported, so a change here reaches its importers too.
 */
const cold = anyOf([
  '(track|asphalt|tarmac|surface|circuit|weather|it|it s|its) (\\w+ ){0,3}(cold|colder|chilly|freezing)',
  '(cold|chilly|freezing) (\\w+ )?(track|asphalt|tarmac|surface|circuit|weather|conditions|morning|day)|in (the|this) cold|(bloody|freezing|baltic) cold|freezing( out(side)?)? today',
  'kalte[nrms]? (\\w+ )?(strecke|asphalt|piste|wetter|bedingungen|tage?n?|morgen)|(strecke|asphalt|piste|es|s|wenns|wird|draussen|wetter) (\\w+ ){0,3}kalt(er)?|bei (der |dieser )?kalten?|(sau|arsch|schweine|bitter|eis)kalt',
  'zimn(y|ym|ego|a|ej) (\\w+ )?(tor\\w*|asfalt\\w*|nawierzchni\\w*|pogod\\w*)|(tor|asfalt|nawierzchnia) (\\w+ ){0,3}zimn[ya]|(jest|bedzie|zrobi sie|tak|gdy|jak|kiedy) (\\w+ )?(zimno|zimniej)|zimno (jak|dzis\\w*)|(przy|w|na) (tym|takim|to|takie) (zimnie|zimno|chlodzie|mrozie)|mroz',
  '(pista|asfalto|circuito) (\\w+ ){0,3}fri[oa]|(hace|haga|con) (\\w+ )?(frio|fresco|fresquit[oa])|frio que pela',
])

/** Whether a text says that it is cold outside. */
export const isColdOutside = (said: string) => cold.test(said)

/**
 * Several of these are broad, such as "tips", "advice" or "cuidado", and say nothing of riding or
 * of cold by themselves. They count only together with isColdOutside and after the exclusions
 * below. "Was mache ich bei kalter Strecke anders?" matches through "mache ich … anders", with
 * three of the six words allowed in between.
 */
const howToRide = anyOf([
  '(do|ride|be doing) (\\w+ )?different(ly)?|how (do|should|can|would) (i|you) (ride|approach)|(watch|look) out( for)?|be careful|pay attention|keep in mind|(tips?|advice)',
  'anders (machen|fahren)|(mache?|fahre?) ich (\\w+ ){0,6}anders|worauf (muss|soll|sollte|achte)|wie (fahre?|fahrt) (ich|man)|wie (soll|sollte|muss) (ich|man) (\\w+ ){0,5}fahren|aufpassen|beachten|tipps?',
  '(robic|zrobic|jechac|jezdzic) (\\w+ )?inaczej|inaczej (robic|zrobic|jechac|jezdzic)|na co (\\w+ )?(uwazac|zwrocic)|jak (\\w+ ){0,2}(jechac|jezdzic)|porad\\w*|wskazowk\\w*',
  '(hacer|hago) (\\w+ ){0,2}(distinto|diferente|otra (forma|manera))|como (\\w+ ){0,2}(ruedo|rodar|piloto|pilotar|conducir|conduzco)|cuidado|en cuenta|consejos?',
])

/** "What did I do differently when it was cold?" asks for records. */
const lookingBack = anyOf([
  'did|was|were',
  'hab|habe|hatte|war|bin',
  '\\w{3,}l[ea]m|byl\\w*',
  'hice|hacia|fue|estaba',
])

/** Tips on these are other ones than on riding. */
const ofClothes = anyOf([
  'wear|wearing|clothes|clothing|gloves?|layers?|(keep|stay) (\\w+ )?warm',
  'anziehen|anzieh\\w*|kleid\\w*|handschuh\\w*|warm ?halten',
  'ubrac|ubran\\w*|rekawic\\w*|ubior\\w*',
  'ropa|guantes?|ponerme|pongo|abrig\\w*',
])

/**
 * One of these topics is enough to turn a question down, because the fixed text speaks of riding
 * and gives no setting for the motorcycle. "Any tips on pressure for a cold track?" passes both
 * word lists, so only the topic can keep it out.
 */
const ofMotorcycle: Topic[] = [
  'pressure',
  'setup',
  'suspension',
  'compression',
  'rebound',
  'spring',
  'gearing',
]

/** "What should I do differently when it is this cold?", but not "which pressure do I need then?" */
export function asksAboutColdTrack(text: string) {
  const said = plain(text)
  const topics = topicsIn(withoutSoThat(text))
  return (
    isColdOutside(said) &&
    howToRide.test(said) &&
    !lookingBack.test(said) &&
    !ofClothes.test(said) &&
    !ofMotorcycle.some((topic) => topics.has(topic))
  )
}

/**
 * The records are left unused, so the advice is the same for each rider, and isGeneral goes with
 * it. The question isn't checked here: asksAboutColdTrack has to be asked first, or the advice
 * would answer something else.
 */
export const onColdTrack: Answering = (_records, { say }) => ({
  head: say(texts.how),
  next: say(texts.hands),
  isGeneral: true,
})
