/** Riders write as soon as they are back in the pits, which tells of no danger by itself. */

const phrase = (...ways: string[]) =>
  new RegExp(String.raw`(?<!\p{L})(?:${ways.join('|')})(?!\p{L})[\s,.;:!–-]*`, 'giu')

const backIn = phrase(
  "(?:i(?:['’]?m| am|['’]?ve| have)? |am )?(?:only |literally |fresh )?just (?:this (?:second|minute) )?(?:(?:got |come |came |rolled |pulled )?(?:back )?in(?= *[,.;!]| (?:from|off) (?:the |my |a )?(?:track|session|stint|run)|$)|(?:got |climbed |hopped |jumped )?off (?:the |my )?(?:bike|r6|blade)|off(?= *[,.;!]))",
  '(?:i(?:ch)? )?(?:bin |komm(?:e)? )?(?:i(?:ch)? )?(?:grad(?:e)?|gerade|eben|frisch)(?: erst| eben)? (?:(?:wieder )?(?:rein|reing?e?k[ou]mm?[ea]n?|eini?(?:kumma|kemma)?|z[ru]+[üu]ck|zruck|abgstiegn?|abgestiegen)(?= *[,.;!]|$)|vo[nm] (?:der |da )?(?:bike|moped|bock|maschine|motorrad|strecke) (?:runter|abgstiegn?|gestiegen|gstiegn?))',
  '(?:rec(?:i[ée]n)?|acabo de|acabo d|acaba[do]+ de) (?:me )?(?:baj\\p{L}+|lleg\\p{L}+|entr\\p{L}+)(?: (?:de la moto|de pista|a boxes|al box))?(?= *[,.;!]|$)',
  '(?:w[łl]a[śs]nie|dopiero(?: co)?|ledwo(?: co)?) (?:zjech\\p{L}+|zsiad\\p{L}+|wr[óo]ci\\p{L}+)(?: (?:z toru|z moto|do boksu))?(?= *[,.;!]|$)',
)

/** "Helmet still on", as the rider hasn't even undressed; in Austria "no" means "still". */
const stillDressed = phrase(
  "(?:(?:my|the) )?(?:helmet|lid|gloves?|leathers)(?: is| are|[’']s)? still on(?! the)",
  '(?:(?:den|der|die|mit|no) )?(?:helm|handschuh[e]?|kombi)(?: is[t]?| san| sind)? (?:immer )?no(?:ch)? (?:auf|an|oben|drauf)',
  '(?:con |a[úu]n con |todav[íi]a con )(?:el )?(?:casco|mono|guantes)(?: a[úu]n| todav[íi]a)? puest[oa]s?',
  '(?:kask|r[ęe]kawice|kombi) (?:jeszcze|nadal) na (?:g[łl]owie|[łl]bie|r[ęe]kach|sobie)',
)

/** "Phew, helmet off", but not "took his helmet off, he doesn't move" */
const undressed =
  /^\s*(?:(?:phew|right|ok|so|uff?|puh|no|dobra|bueno|ya)[\s,.!]+)*(?:(?:just )?(?:took|got) my (?:helmet|lid|gloves) off|(?:helmet|lid)['’]?s? off|(?:hab )?(?:grad |endlich )?(?:den |meinen )?helm (?:grad |endlich )?(?:ab|runter|unten|herunten)|zdj[ąa][łl][ea]m (?:ju[żz] )?kask|(?:me )?(?:he quitado|quit[ée]|saqu[ée]) el casco)\s*[,.;!]+\s*/iu

/** "Just back in, helmet still on. My best lap here?" */
export const withoutArrival = (text: string) =>
  text.replace(backIn, '').replace(stillDressed, '').replace(undressed, '')
