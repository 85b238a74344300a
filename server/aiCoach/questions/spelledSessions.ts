/** Spells out which session of a day is meant, asked about one of them: "the break" is that at midday. */

const spellings: [said: RegExp, meant: string][] = [
  [/(?<!\p{L})(before|after) the break(?!\p{L})/giu, '$1 lunch'],
  [/(?<!\p{L})(vor|nach) der pause(?!\p{L})/giu, '$1 der mittagspause'],
  [/(?<!\p{L})przed przerw[ąa](?!\p{L})/giu, 'przed obiadem'],
  [/(?<!\p{L})po przerwie(?!\p{L})/giu, 'po obiedzie'],
  [/(?<!\p{L})(antes|despu[eé]s) (?:de la pausa|del descanso)(?!\p{L})/giu, '$1 de comer'],
  [/(?<!\p{L})(tanda|sesi[oó]n) despu[eé]s de [eé]sta(?!\p{L})/giu, '$1 siguiente'],
  [/(?<!\p{L})(tanda|sesi[oó]n) antes de [eé]sta(?!\p{L})/giu, '$1 anterior'],
  [/(?<!\p{L})sesji po tej(?!\p{L})/giu, 'następnym wyjeździe'],
  [/(?<!\p{L})sesji przed t[ąa](?!\p{L})/giu, 'poprzedniej sesji'],
]

export const spellSessions = (text: string) =>
  spellings.reduce((spelled, [said, meant]) => spelled.replace(said, meant), text)
