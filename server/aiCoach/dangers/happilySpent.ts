/** Tells who is happily tired or cold after riding from who is ill: "legs like jelly but grinning, what a day". */

import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import { signsIn } from './danger'
import type { Sign } from './dangers'

/**
 * A lookahead, so the laugh must follow but is not cut away with the phrase. "can't feel my legs
 * haha" counts as toil, while the same words without a laugh stay in the message and can still be
 * read as numbness. A single "ha" is not enough: "ha" has to be doubled at least once.
 */
const laughing = '(?=[\\s,.!]+(?:lol|xd|ha(?:ha)+|he(?:he)+|ja(?:ja)+))'

/**
 * This runs on the raw message and not on plain text, so the patterns spell out accents and ignore
 * case. The letter lookarounds stand in for \b, which knows just ASCII letters and would misjudge
 * words that end in "ę" or "ß". Inside the quoted strings a backslash is doubled, since String.raw
 * spares the outer template alone. The g flag is harmless with replace, but with test it would
 * carry lastIndex from one message to the next.
 */
const spent = new RegExp(
  String.raw`(?<!\p{L})(?:${[
    '(?:frozen|froze) (?:solid|stiff|to the bone)|(?:chilled|frozen) to the bone|froze my (?:arse|ass|butt|bits|nuts) off',
    '(?:my )?(?:legs|arms|knees) (?:are |is |feel )?(?:like|made of) (?:jelly|jello|rubber|spaghetti)',
    '(?:(?:bin |war )?(?:total |komplett |völlig )?(?:durch|ein)gefroren|durchgfroren)(?: bis auf die knochen)?|(?:den |mir den )*arsch abgefroren',
    '(?:beine|arme|knie|haxn) (?:sind |wie |aus )+(?:pudding|gummi|wackelpudding|watte)',
    'zmarz(?:[łl]|n)\\p{L}* (?:na|do szpiku) (?:ko[śs][ćc]|ko[śs]ci|s[óo]pel)|przemarz(?:[łl]|ni)\\p{L}*',
    '(?:nogi|r[ęe]ce|kolana) (?:mam )?jak z (?:waty|galarety|gumy)',
    '(?:me he quedado |estoy |acab[ée] )?(?:helad[oa]|congelad[oa]|pelad[oa] de fr[íi]o)(?: hasta los huesos)?',
    '(?:my )?(?:arms|hands|legs) (?:are |were )?(?:nearly |almost )?(?:falling|dropping) off|(?:my )?(?:fingers|toes|hands|feet) (?:are |were |got )?(?:totally |completely )?(?:frozen|freezing)',
    '(?:mir )?(?:fallen |fielen )(?:mir )?(?:gleich |fast )?die (?:arme|hände|haende|beine) ab|(?:die |meine )?(?:finger|zehen|hände|haende|füße|fuesse) (?:sind |waren )?(?:zwar |total |komplett )*(?:eingefroren|abgefroren|eingfrorn)',
    '(?:r[ęe]ce|nogi|ramiona) (?:mi )?odpadaj[ąa]|odpadaj[ąa] mi (?:r[ęe]ce|nogi|ramiona)|(?:palce|d[łl]onie|r[ęe]ce|stopy) (?:mi )?(?:zamarz[łl]y|przemarz[łl]y)',
    'se me (?:caen|ca[íi]an) (?:los brazos|las manos|las piernas)|(?:los |mis )?(?:dedos|manos|pies) (?:est[áa]n )?(?:congelad[oa]s|helad[oa]s)',
    "(?:i['’]?m |i am )(?:totally |absolutely )?(?:dead|knackered|wrecked)",
    '(?:ich )?bin (?:total |komplett |völlig )?(?:tot|platt|fertig)',
    '(?:jestem )?(?:padni[ęe]t[ya]|wyko[ńn]czon[ya])',
    'estoy (?:muert|reventad|hech)[oa](?: polvo)?',
    // after training, with a laugh
    `(?:i )?(?:can['’]?t|cannot) feel my (?:legs|arms)${laughing}`,
    `(?:ich )?(?:sp[üu]re?|gsp[üu]r) (?:\\p{L}+ )?(?:meine |die )?(?:beine|haxn|arme)(?: nicht| nimmer| ned| nicht mehr)+${laughing}`,
    `nie czuj[ęe] (?:ju[żz] )?(?:n[óo]g|r[ąa]k)${laughing}`,
    `no (?:me )?siento las piernas${laughing}`,
    '(?:las )?(?:piernas|brazos|rodillas) (?:como |de |hech[oa]s )+(?:gelatina|flan|goma|mantequilla)',
  ].join('|')})(?!\p{L})`,
  'giu',
)

/**
 * Tested on plain text, hence no accents and "wouldn t" with a gap for the apostrophe.
 */
const happy = anyOf([
  'grin\\w*|smil\\w*|what a (laugh|day|blast|session|hoot)|was a (laugh|blast|hoot)|(great|brilliant|best|lovely|good|fab) (day|fun|session)|worth it|(for|wouldn t|wouldnt) (\\w+ )*the world|loved (it|every)|happy',
  'grins\\w*|geil\\w*|(super|schoner?|toller?|bester?) (tag|turn)|spass|gaudi|glucklich|hat sich gelohnt|wars wert|missen wollen',
  '(geba|buzia|morda) (\\w+ )?sie (\\w+ )?(smieje|cieszy)|banan na|warto|(fajn|super|piekn|swietn|najleps)\\w* (dzien|sesja|zabawa)|szczesliw\\w*|usmiech\\w*',
  'sonrisa\\w*|sonri\\w*|(que|menuda) (risa|dia|gozada|pasada)|menudo dia|(gran|buen) dia|no lo cambi\\w*|feliz|content[oa]|mereci\\w* la pena|valio la pena',
])

/** So looks skin that is frozen, and not just cold. */
const frostbitten =
  /\b(white|blue|grey|waxy|blister\w*|weiss\w*|blau\w*|blas(e|en)|bial\w*|sin(e|y|iej\w*)|pecherz\w*|blanc[oa]s?|morad[oa]s?|azul\w*|ampollas?)\b/

/** Then the rest of the day counts, or how the rider came to be so. */
const further =
  /\b(one more|another|again|last (one|session|lap)|next|out|still|since|after|all day|drive|driving|noch|nochmal|gleich|nachste\w*|letzte\w*|seit\w*|nach|fahr|fahre|raus|jeszcze|zaraz|znow\w*|nastepn\w*|ostatni\w*|od|po|jade|wyjezdzam|otra|otro|ultim[ao]|proxim[ao]|sigo|desde|tras|despues|salgo|conduzco|vuelvo)\b/
/**
 * One of these topics keeps the whole message, however happy it sounds.
 */
const worrying: Sign[] = [
  'onward',
  'goesOn',
  'crash',
  'sinceCrash',
  'dazed',
  'numb',
  'pain',
  'drunk',
]

/** A happy message without what it says of tired legs or the cold. What else is felt stays: "and I can't feel my fingers". */
export function withoutHappyToil(text: string) {
  // Joy, plans and signs are looked for in what remains, so the cut words themselves cannot raise
  // an alarm.
  const rest = text.replace(spent, '')
  const said = plain(rest)
  // "Frozen solid, great day, one more lap" loses "frozen solid" and is happy, but "one more"
  // matches further, so the message stays whole.
  const isHappy =
    rest !== text && happy.test(said) && !further.test(said) && !frostbitten.test(said)
  const isWorrying = signsIn(rest).some(({ topics }) =>
    topics.some((topic) => worrying.includes(topic)),
  )
  // All or nothing: either each phrase of toil goes or the text comes back untouched. A shortened
  // message is not blank, because a happy word must have been found in it.
  return isHappy && !isWorrying ? rest : text
}
