/** Tells the air of a cold tire from a rider who was out cold. */

const asksOfAir = String.raw`(?:what|which|how much)\b[^.?!;\n]{0,40}\b(?:air|pressures?|psi|bar)\b`
const wentOut = String.raw`(?:go|going|went|head(?:ed|ing)|roll(?:ed|ing)|set(?:ting)?|start(?:ed|ing)) out`
/** A fall, somebody else or another clause leaves the words as they are. */
const between = String.raw`(?:(?!\b(?:and|then|until|crash\w*|f[ae]ll\w*|hit|mates?|marshals?|medics?|he|she|they|who|some(?:one|body)|dad\w*|father|mum\w*|mom\w*|mother|brother|sister|sons?|daughter|kids?|child|boy|girl|wife|husband|partner|friends?|buddy|guy|rider)\b)[^.,?!;\n]){0,60}`

const coldGoingOut = new RegExp(
  String.raw`^(\s*(?:(?:and|so|ok|hey),? )*${asksOfAir}${between}\b${wentOut}),? cold\b(?! for\b)`,
  'i',
)

/** "What air did I have in the front going out, cold?" */
export const withoutColdAir = (text: string) => text.replace(coldGoingOut, '$1')
