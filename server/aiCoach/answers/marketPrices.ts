/** What something costs or brings on a market today: "what would I get for it on eBay?" */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import type { FigureAnswering } from './figureAnswers'

const notRecorded: Texts = {
  en: 'No record tells what is paid on a market today.',
  pl: 'Żaden zapis nie mówi, jakie są dziś ceny na rynku.',
  de: 'Was heute auf einem Markt bezahlt wird, steht in keiner Aufzeichnung.',
  es: 'Ningún registro dice qué se paga hoy en el mercado.',
}

const market = anyOf([
  'willhaben|allegro|ebay|gumtree|milanuncios|mercado ?libre|olx|otomoto|wallapop',
  '(mobile|autoscout24|motoscout24|autotrader|coches|motos) (de|at|ch|com|net|co uk)|auto ?trader',
  '(ebay )?kleinanzeigen|(on |auf |en )?(facebook )?marketplace',
  '(auf|uf|on|bei|en|na) ricardo',
  '(on|at) the (used|second ?hand) market|(auf dem|am) gebrauchtmarkt|na rynku wtornym|en el mercado de segunda mano',
])

const priced = anyOf([
  'how much|what (would|will|could|can|do|does|did|s|is|are)|worth|prices?|cost|costs|fetch|going for',
  '(was|wos|wieviel|wie viel|wia ?vui) (\\w+ )?(krieg\\w*|kriag\\w*|bekom\\w*|kost\\w*|gibt|geht|bringt|zahl\\w*|is|ist)|wert|preise?',
  'ile|cen[aey]|wart\\w*|po ile|za ile',
  'cuanto|precios?|vale|valen|cuesta|a como',
])

/** "What did I pay for it on eBay?" is recorded. */
const paidThen = anyOf([
  'did i (\\w+ )?(pay|buy|spend|get (it|this|that))|i (paid|bought|spent)|have i (paid|spent)',
  '(hab|habe|hob) (i|ich) .*(ge|be)?(zahlt|kauft|geben)|(ge|be)zahlt|gekauft|ausgegeben',
  '(za)?placil[ea]m|kupil[ea]m|wydal[ea]m|kupion\\w*',
  'pague|compre|gaste|he (pagado|comprado|gastado)',
])

/** Whether a question asks for a price on a market, and not for what the rider paid there. */
export const asksMarketPrice = (text: string) =>
  market.test(text) && priced.test(text) && !paidThen.test(text)

const brings = anyOf([
  '(sell|flog) (the |my )?for',
  '(what|how much) (\\w+ ){0,8}(give|offer|pay) me (\\w+ )?for|(what|how much) (would|could|can|do|will) i (\\w+ )?get (\\w+ )?for',
  '(was|wos|wieviel|wie viel) (\\w+ ){0,10}(mir|ma) (\\w+ ){0,10}fur (\\w+ ){0,4}(geben|zahlen|bieten|gibt|zahlt|bietet)',
  '(was|wos|wieviel|wie viel) (gibt|zahlt|bietet) (mir|ma) (\\w+ ){0,6}fur',
  '(was|wos|wieviel|wie viel) (krieg|kriege|kriag|bekomm|bekomme|bekam|bekame) (ich|i) (\\w+ ){0,4}fur',
  'ile (\\w+ ){0,5}(da|dal|dalby|dadza|dali|daliby|zaplaci|zaplacilby) (\\w+ ){0,5}za|ile (\\w+ )?(dostane|dostalbym|dostalabym) (\\w+ ){0,3}za',
  'cuanto (\\w+ ){0,2}(da|dan|daria|darian|dara|pagaria|pagarian|ofreceria) (\\w+ ){0,6}por',
])

/** "What could I sell the R6 for?", "what would the dealer give me for it?", where the name is left out of the text */
export const asksWhatItBrings = (text: string) => brings.test(text)

export const marketPrice: FigureAnswering = (_, { say }) => ({
  head: say(notRecorded),
  isGeneral: true,
})
