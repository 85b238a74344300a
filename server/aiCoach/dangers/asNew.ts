/** Tells "the tread is as good as new" from a new part. */

const asNew =
  /(?<!\p{L})(?:(?:just )?like|(?:as )?good as|wie|fast wie|jak|como|casi|prawie)(?: ganz| der| die| das| ein[es]?)? (?:new|neu\p{L}*|now\p{L}{1,2}|nuev\p{L}{1,2})(?!\p{L})/giu

export const withoutAsNew = (text: string) => text.replace(asNew, '')
