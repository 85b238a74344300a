import { beforeAll, expect, test } from 'vitest'
import { standardProfile } from '@/contract/raceReady'
import { askCoach, seasonToAsk } from '@/test/season'

const { rider, season, wait, newDay } = await seasonToAsk()

beforeAll(async () => {
  await rider.put(`/events/${season.past}`, { price: 165, organizer: 'Blue Kerb Club' })
  await rider.put(`/events/${season.event}`, {
    price: 180.5,
    organizer: 'Early Apex Days',
    info: 'Paddock opens at 7:00.\nPit box 14, noise limit 98 dB',
  })
  const permanentNotes = 'never running due to knee'
  await rider.put('/race-ready/profile', { ...standardProfile, permanentNotes })
})

/** The first line of the answer to the last of several messages. */
async function headOf(asked: 'event' | 'past' | 'progress' | 'training', messages: string[]) {
  newDay()
  const isOfEvent = asked === 'event' || asked === 'past'
  let answer = ''
  for (const customQuestion of messages) {
    wait()
    answer = await askCoach(rider, {
      category: isOfEvent ? 'event' : asked,
      entityId: isOfEvent ? season[asked] : null,
      questionTemplate: 'custom',
      customQuestion,
    })
  }
  return answer.split('\n')[0]!.replace(/[\u00a0\u202f]/g, ' ')
}

test.each<[Parameters<typeof headOf>[0], string[], RegExp]>([
  // in the conversation of an event that is over, "the next one" is another event, and remains so
  ['past', ['whens the next one n where'], /26 Sept 2026: 6 days/],
  ['past', ['cuando es la proxima rodada', 'y cuanto cuesta?'], /26 sept 2026: 180,50 EUR/],
  ['past', ['when is the next one', 'who runs it'], /26 Sept 2026.*Early Apex Days/],
  ['past', ['how much did i pay'], /22 Aug 2026: 165 EUR/],
  ['past', ['womit bin ich gefahren'], /22\.08\.2026: Yamaha YZF-R6/],
  ['progress', ['when is my next track day', 'and the one after?'], /no event after it/],
  ['progress', ['more track days than last year?'], /^\*\*2026: 3 days.*2025: nothing/],
  // what is not noted is said to be missing, whatever else is noted
  [
    'event',
    ['wann ist die fahrerbesprechung'],
    /nicht eingetragen: die Zeit der Fahrerbesprechung/,
  ],
  // what the organiser wrote is quoted where it answers the question
  ['event', ['when do the gates open'], /“Paddock opens at 7:00”/],
  ['event', ['ktory mam boks'], /„Pit box 14”/],
  ['event', ['wie laut darf ich sein, gibts ein db limit'], /„noise limit 98 dB“/],
  ['event', ['a que hora acaba'], /la hora de fin no está anotada/],
  ['progress', ['what did my trackdays cost this year'], /^\*\*2026: 345\.50 EUR for 2 events/],
  ['event', ['o ktorej otwieraja padok', 'a ile mnie to wyszlo'], /26 wrz 2026: 180,50 EUR/],
  ['past', ['what date was this one again'], /^\*\*Brno, 22 Aug 2026/],
  ['event', ['bin ich da fix angemeldet oder nur interessiert'], /^\*\*Ja, es ist gebucht/],
  ['event', ['esta ya la he pagado?'], /reservado\. No está anotado si ya has pagado/],
  // what is usual is no forecast
  ['event', ['will it rain'], /I have no forecast\. Usual/],
  // the weather of the days that are named, not of the event
  ['event', ['will it rain on friday'], /^\*\*Brno, 25 Sept 2026: .*°C/],
  ['event', ['wie wird das wetter nächste woche'], /21\.09\.2026 – 27\.09\.2026/],
  ['past', ['jaka pogoda w przyszly weekend'], /26 wrz 2026 – 27 wrz 2026/],
  ['training', ['only have 20 min a day tho'], /^\*\*20 minutes are enough/],
  ['training', ['noch 3 wochen bis zum rennen, was trainieren'], /^\*\*Noch 21 Tage/],
  ['training', ['was kann ich fürs kurvenfahren üben'], /^\*\*Fürs Kurvenfahren/],
  ['training', ['krieg immer armpump nach 10 min was hilft'], /^\*\*Gegen Arm Pump/],
  ['training', ['kiedy ostatnio cwiczylem'], /nie ma jeszcze odhaczonych/],
  ['training', ['can i go for a jog'], /^\*\*No running: your training preferences/],
  ['training', ['czemu nie dostaje przysiadow'], /^\*\*Odpada ciężki przysiad/],
])('%s, %j is answered with %s', async (asked, messages, answer) =>
  expect(await headOf(asked, messages)).toMatch(answer),
)
