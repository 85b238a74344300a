/** Finds the setups that a question names by their weather, as in "the wet one" or "the sheet for hot days". */

import type { Setup } from '@/contract/setups'
import type { Texts } from '../../lib/language'
import { vocabulary } from '../../lib/vocabulary'
import { knows } from './topics'

const kinds = {
  rain: {
    en: 'wet, rain, rains, rainy, damp',
    pl: 'mokr*, deszcz*',
    de: 'nass*, regen*',
    es: 'mojado, mojada, lluvia, agua',
  },
  dry: {
    en: 'dry',
    pl: 'suchy, sucha, suche, suchego, suchej, suchym',
    de: 'trocken*',
    es: 'seco, seca',
  },
  hot: {
    en: 'hot one, hot weather, hot days, hot day, heat, for hot',
    pl: 'upal*, na gorace dni',
    de: 'hitze*, heisse*, fur heiss, furs heisse',
    es: 'calor, caluros*',
  },
  cold: {
    en: 'cold one, cold weather, cold days, cold day, for cold',
    pl: 'chlod*, na zimne dni',
    de: 'kalte*, fur kalt, furs kalte',
    es: 'de frio, para frio, para el frio, dias frios',
  },
} satisfies Record<string, Texts>

type Kind = keyof typeof kinds

/** Words that tell of the weather or of a hot tire, unless the word for a setup follows them. */
const circumstances = {
  inRain: {
    en: 'in the wet, in wet, in the rain, in rain, when wet, when its wet, when it rains, if it rains, if its wet, raining, it pours, to pour, pouring, pissing down, pissing it down, pisses down, pisses it down, piss down, chucking it down, chucks it down, tipping it down, tips it down, throwing it down, bucketing, buckets down, lashing down, hammering down, hammers down, hammering it down, hammers it down, lashing it down, pelting down, pelting it down, bucketing it down, heavens open, heavens opened, skies open, downpour, drizzle, drizzles, drizzling, a shower, showers',
    pl: 'na mokrym, na mokro, na mokre, po mokrym, w deszczu, na deszczu, gdy pada, jak pada, pada, padac, popada, leje, lac, lunie, lunelo, ulewa, ulewie, ulewe, mzy, mzawka, siapi, kropi, kropic, oberwanie chmury',
    de: 'im nassen, im regen, bei regen, bei nasse, wenn es regnet, wenns regnet, regnet, regnets, regnen, schutten, schuttet, schuttets, schuttn, schiffen, schifft, schiffts, schiffn, pissen, pisst, pissts, giessen, giesst, giessts, kubeln, kubelt, wolkenbruch, platzregen, schauer, nieselt, nieseln, tropfelt, seicht, seichts',
    es: 'en mojado, en lluvia, con lluvia, bajo la lluvia, en agua, con agua, cuando llueve, si llueve, llueve, llover, lloviendo, llueva, lloviera, a cantaros, diluvia, diluviar, diluviando, diluvie, aguacero, chaparron, chubasco, jarrea, jarrear, chispea, chispear, tromba',
  },
  inDry: {
    en: 'in the dry, in dry, when dry, when its dry',
    pl: 'na suchym, na sucho, po suchym',
    de: 'im trockenen, bei trockenheit',
    es: 'en seco',
  },
  isHot: {
    en: 'hot',
    pl: 'gorac*, na goraco, na cieplo',
    de: 'heiss',
    es: 'caliente, en caliente',
  },
  isCold: { en: 'cold', pl: 'zimn*, na zimno', de: 'kalt', es: 'frio, en frio' },
} satisfies Record<string, Texts>

const kindOf: Record<string, Kind> = {
  inRain: 'rain',
  inDry: 'dry',
  isHot: 'hot',
  isCold: 'cold',
}

const ofSetups = vocabulary(
  {
    ...kinds,
    ...circumstances,
    setup: {
      en: 'one, ones, sheet, sheets, setup, setups, settings, set up',
      pl: 'ustawien*, setup*, nastaw*',
      de: 'setup*, abstimmung*, einstellung*',
      es: 'setup*, reglaje*, configuracion*, ajuste*, puesta a punto',
    },
  },
  { isOther: (word) => knows(word) },
)

/** The weather that the name of a setup tells of: "hot" alone is enough there. */
const kindsOfName = (name: string) =>
  ofSetups.read(name).flatMap(({ topics }) => topics.map((topic) => kindOf[topic] ?? topic))

/** "What is this one for if it doesn't rain?" */
const noRain =
  /(?<!\p{L})(?:(?:isn['’]?t|not|never|doesn['’]?t|does not) (?:rain(?:ing)?|wet)|(?:nicht|ned|net|kein) (?:regnet|regen|nass)|regnet (?:es )?(?:nicht|ned|net)|nie pada|no (?:llueve|llueva|lluvia))(?!\p{L})/giu

/** The kinds of setups that a question names. Settings have no weather, so "rebound in the wet" names one too. */
export function kindsNamed(text: string, isOfSettings: boolean) {
  const said = ofSetups.read(text.replace(noRain, ' dry '))
  return new Set(
    said.flatMap(({ topics }, at) =>
      topics.flatMap((topic) => {
        if (Object.hasOwn(kinds, topic)) return topic as Kind // by the line above
        const isOfSetup = said[at + 1]?.topics.includes('setup')
        return (isOfSettings || isOfSetup) && kindOf[topic] ? kindOf[topic] : []
      }),
    ),
  )
}

type Known = Pick<Setup, 'id' | 'name' | 'motorcycleId' | 'isArchived'>

/** The only setup for this weather: the dry one may simply be the one that isn't for rain. */
function setupFor<Item extends Known>(kind: Kind, setups: Item[]) {
  const named = setups.filter(({ name }) => kindsOfName(name).includes(kind))
  const forRain = setups.filter(({ name }) => kindsOfName(name).includes('rain'))
  const others = setups.filter((one) => !forRain.includes(one))
  const found = named.length || kind !== 'dry' || !forRain.length ? named : others
  return found.length === 1 ? found[0] : undefined
}

/** The setups of one motorcycle that a question names by their weather. */
export function setupsNamed<Item extends Known>(
  setups: Item[],
  text: string,
  { motorcycle, isOfSettings = false }: { motorcycle?: string; isOfSettings?: boolean },
): Item[] {
  const own = setups.filter(
    ({ motorcycleId, isArchived }) => !isArchived && (!motorcycle || motorcycleId === motorcycle),
  )
  return [...kindsNamed(text, isOfSettings)].flatMap((kind) => setupFor(kind, own) ?? [])
}
