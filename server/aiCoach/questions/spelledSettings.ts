/** Settings by the names that riders give them in the pit box: "ile mam napięcia z przodu?" is the preload. */

/** Chains, batteries and brakes have a tension of their own. */
const ownTension =
  '(?!\\s+(?:łańcuch|lancuch|akumulator|prąd|prad|instalac|de (?:la )?(?:cadena|bateria)))'

const names: { said: RegExp; name: string }[] = [
  {
    said: new RegExp(
      String.raw`(?<!\p{L})(?:napi[eę]ci(?:a|u|em)|napi[eę]t[yae]|wst[eę]pne|naci[aą]g(?:u)? spr[eę][zż]yn\p{L}*)(?!\p{L})(?!\s+wst[eę]pn)${ownTension}`,
      'giu',
    ),
    name: 'napięcie wstępne',
  },
  {
    said: /(?<!\p{L})(?:feder(?:vor)?spannung|vorgespannt|federbasis)(?!\p{L})/giu,
    name: 'Vorspannung',
  },
  {
    said: /(?<!\p{L})(?:pretensado|pretensión|pretension|tensi[oó]n (?:\p{L}+ ){0,3}(?:muelle|resorte)s?)(?!\p{L})/giu,
    name: 'precarga',
  },
  {
    said: /(?<!(?:freno|frenos|embrague) )(?<!\p{L})hidr[aá]ulicos?(?!\p{L})(?!\s+(?:de(?:l)?\s+)?(?:compresi|rebote|extensi|freno|embrague))/giu,
    name: 'compresión y rebote',
  },
  {
    said: /(?<!\p{L})(?:wind on (?:the |my )?(?:\p{L}+ )?springs?|springs? wound (?:in|on|up))(?!\p{L})/giu,
    name: 'preload',
  },
  {
    said: /(?<!\p{L})(?:length of (?:the|my) shock|shock(?: eye)?(?:-|\s)to(?:-|\s)eye)(?!\p{L})/giu,
    name: 'ride height',
  },
]

export const spellSettings = (text: string) =>
  names.reduce((spelled, { said, name }) => spelled.replace(said, name), text)
