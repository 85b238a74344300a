/** "Bled the brakes, anything else to do?" tells of one thing and asks for all others. */

const more =
  /\b((any|some)thing else|what else|sonst noch|noch (et)?was|co[sś] jeszcze|co jeszcze|algo m[aá]s|qu[eé] m[aá]s)\b/i

/** What a message asks from "anything else" on; without such words, all of it. */
export const sinceMore = (text: string) => text.slice(Math.max(0, text.search(more)))

/** What a message tells before "anything else", if it has such words. */
export const toldBeforeMore = (text: string) => text.slice(0, Math.max(0, text.search(more)))
