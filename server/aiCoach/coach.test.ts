/*
 * Runs the coach through the whole server: a rider joins, gets a season of records, asks over
 * HTTP, and the text of the answer is checked. Each test builds its own server with ridden, so
 * nothing carries over between tests. Where a text model matters, a local model server is started
 * first and its settings are handed to ridden; otherwise the answers are computed from the records
 * alone. Many checks look for exact laps, dates and clicks, so they depend on the season in the
 * test helpers and on the fixed clock.
 */
import { expect, test, vi } from 'vitest'
import type { EventNote } from '@/contract/events'
import type { Conversation } from '@/contract/messages'
import { standardProfile } from '@/contract/raceReady'
import { ownFile } from '@/test/ownFile'
import { share } from '@/test/garage'
import { startModel } from '@/test/modelServer'
import { addLicenceAndTeam, askCoach, lastAnswer, rideSeason, seasonsEnd } from '@/test/season'
import { join, Person, serve } from '@/test/serve'

/**
 * The clock stands still at the end of the season. That keeps phrases such as "6 days to go" for
 * 26 September true on whatever day the tests run.
 */
const clock = () => new Date(seasonsEnd)

/**
 * Settings in env reach the server before the season is ridden, for instance the address of a
 * model or a database file that outlives the server.
 */
async function ridden(env = {}) {
  const app = await serve({ clock, env })
  const rider = await join(app)
  return { app, rider, season: await rideSeason(rider) }
}

/**
 * A typed question uses the template "custom", which leaves the rider's own words as the question.
 * The record id matters only for a track or a tire here; the coach drops it for progress and
 * training.
 */
const custom = (
  category: 'track' | 'progress' | 'tire' | 'training',
  customQuestion: string,
  entityId?: string,
) => ({
  category,
  questionTemplate: 'custom',
  customQuestion,
  entityId: entityId ?? null,
})

test('a question about a corner is answered with what the rider noted of it', async () => {
  const { rider, season } = await ridden()
  const asked = custom('track', 'How do I get quicker in turn 3?', season.track)
  const answer = await askCoach(rider, asked)
  expect(answer).toContain('T3 Schwantz, braking: second board. Apex: late')
  // Focus corners restrict the answer to themselves. Turn 9 has a note and turn 5 has none, which
  // must be said openly, and the note on turn 3 has to disappear.
  const chosen = { ...asked, questionTemplate: 'key_corners', parameters: { focusCorners: [9, 5] } }
  const focused = await askCoach(rider, chosen)
  expect(focused).toContain('“Front tucks a little in turn 9”')
  expect(focused).toContain('**T5**: you have no note on this corner yet')
  expect(focused).not.toContain('Schwantz')
})

test('a complaint about the motorcycle is answered with how it stands', async () => {
  const { rider, season } = await ridden()
  const { session, setup } = season
  const ask = (category: 'session' | 'setup', entityId: string, customQuestion: string) =>
    askCoach(rider, { category, entityId, customQuestion, questionTemplate: 'custom' })
  const wide = await ask('session', session, 'It runs wide out of turn 3')
  // The advice must quote the present value of the setup, here 17, and not just name a direction.
  expect(wide).toContain('the rear compression by one click (it stands at 17)')
  expect(wide).toContain('T3 Schwantz')
  // the answer is in the language of the question
  expect(await ask('setup', setup, 'Das Hinterrad rutscht')).toContain(
    '„Brno hot“: das Hinterrad rutscht',
  )
})

test('what the records cannot answer is said plainly; a rider without any hears how to begin', async () => {
  const { app, rider } = await ridden()
  const answer = await askCoach(rider, custom('progress', 'Who won the championship?'))
  expect(answer).toContain('Your records do not tell this')
  const progress = { category: 'progress', questionTemplate: 'lap_time_progress' } as const
  // A newly joined rider has no sessions, so the same server can serve for the empty case.
  expect(await askCoach(await join(app), { ...progress, locale: 'de' })).toContain(
    'Du hast noch keine Session mit Rundenzeit.',
  )
})

test('one conversation a record: a second question and typed ones go on there', async () => {
  const { rider, season } = await ridden()
  const about = { category: 'motorcycle', entityId: season.motorcycle } as const
  // Both questions concern the same motorcycle, so they must share a conversation although their
  // languages differ. The typed one then enters through the ordinary message route, where the
  // coach hears it instead of being asked directly.
  await askCoach(rider, { ...about, questionTemplate: 'oil_change_due' })
  await askCoach(rider, { ...about, questionTemplate: 'parts_attention', locale: 'pl' })
  const { conversations }: { conversations: Conversation[] } = (await rider.get('/conversations'))
    .body
  expect(conversations).toMatchObject([{ channelName: '🏍️ Yamaha YZF-R6' }])
  const [{ id, participants }] = conversations as [Conversation]
  expect(participants.map(({ user }) => user.name)).toContain('AI Racing Coach')
  await rider.post('/messages', { conversationId: id, content: 'Jaki olej?' })
  expect(await lastAnswer(rider, id)).toContain('Yamaha YZF-R6: żaden zapis nie mówi, jaki olej')
})

test('a rider who never marks an event as booked hears of the next one all the same', async () => {
  const { rider, season } = await ridden()
  // Downgrading the only coming event to "interested" leaves nothing booked. The four kinds of
  // question must then still find it and say that it is not booked, each in its own language.
  await rider.put(`/events/${season.event}`, { status: 'interested' })
  const { track, motorcycle } = season
  const answers = [
    await askCoach(rider, custom('track', 'When am I back here next?', track)),
    await askCoach(rider, {
      category: 'motorcycle',
      entityId: motorcycle,
      questionTemplate: 'pre_event_check',
      locale: 'pl',
    }),
    await askCoach(rider, {
      category: 'progress',
      questionTemplate: 'riding_frequency',
      locale: 'de',
    }),
    await askCoach(rider, {
      category: 'training',
      questionTemplate: 'periodization',
      locale: 'es',
    }),
  ]
  expect(answers).toEqual([
    expect.stringContaining('Brno, 26 Sept 2026, not booked yet: 6 days to go.'),
    expect.stringContaining('przed: Brno, 26 wrz 2026, jeszcze niezarezerwowane.'),
    expect.stringContaining('Dein nächster Tag ist Brno, 26.09.2026, noch nicht gebucht:'),
    expect.stringContaining('Brno, 26 sept 2026, aún sin reservar: en 6 días.'),
  ])
})

test('what is booked comes before what is nearer, but the phase of training does not wait', async () => {
  const { rider, season } = await ridden()
  // This event is two days away but not booked, while the one in the season is booked and six days
  // away. The next track day is the booked one; the training plan has to reckon with the nearer
  // one.
  await rider.post('/events', { trackId: season.track, startDate: '2026-09-22T10:00:00Z' })
  expect(await askCoach(rider, custom('progress', 'When is my next track day?'))).toContain(
    'Brno, 26 Sept 2026: 6 days to go.',
  )
  const training = { category: 'training', questionTemplate: 'periodization' } as const
  expect(await askCoach(rider, training)).toContain('22 Sept 2026, not booked yet: 2 days to go.')
})

test('asked from an event, the answer is a note of its phase', async () => {
  const { rider, season } = await ridden()
  // No source event is given, so the coach takes the event from entityId, which it does only in
  // the category "event". The phase is what asks for a note.
  const ask = { phase: 'completed', sourceEventId: null, entityId: season.past } as const
  await askCoach(rider, { ...ask, category: 'event', questionTemplate: 'generate_debrief' })
  await askCoach(rider, { ...ask, category: 'event', questionTemplate: 'key_learnings' })
  const { data }: { data: EventNote[] } = (await rider.get(`/events/${season.past}/notes`)).body
  // Only the debrief template gives the type ai_debrief; other templates give ai_insight. Sorting
  // makes the check independent of the order in which the notes are returned.
  expect(data.map(({ phase, type, title }) => `${phase} ${type} ${title}`).sort()).toEqual([
    'completed ai_debrief Debrief this event',
    'completed ai_insight What did I learn?',
  ])
  // Saving the note marks the answer as read, because the rider sees it on the page of the event.
  expect((await rider.get('/messages/unread-count')).body.count).toBe(0)
})

test('a repeated answer replaces the note on the event, which stays pinned', async () => {
  const { rider, season } = await ridden()
  const path = `/events/${season.past}/notes`
  const notes = async () => (await rider.get(path)).body.data as EventNote[]
  const learnt = {
    phase: 'completed',
    category: 'event',
    entityId: season.past,
    questionTemplate: 'key_learnings',
  } as const
  await askCoach(rider, learnt)
  const [first] = await notes()
  // The pin is set between two identical questions. If the second answer were added as a new note,
  // or replaced the old one without its pin, the list below would differ.
  await rider.post(`${path}/${first!.id}/pin`)
  await rider.post(path, { phase: 'completed', type: 'user_note', content: 'A fine day' })
  await askCoach(rider, learnt)
  expect(await notes()).toMatchObject([
    { type: 'ai_insight', content: first!.content, isPinned: true },
    { type: 'user_note' },
  ])
  // Another phase is another note: the same question asked for "active" adds a third instead of
  // replacing the first.
  await askCoach(rider, { ...learnt, phase: 'active' })
  expect(await notes()).toHaveLength(3)
})

test('a mechanic asks about what he may read, and hears nothing of the rest', async () => {
  const { app, rider, season } = await ridden()
  const mechanic = await join(app, 'MECHANIC')
  const compare = { category: 'setup', questionTemplate: 'compare_setups' } as const
  const ask = () => askCoach(mechanic, { ...compare, entityId: season.setup })
  // Before anything is shared, even a question about a known setup id is turned down.
  await expect(ask()).rejects.toThrow('no longer shared with you')
  // The rights are given for one motorcycle and for setups only. The comparison of setups works
  // with that, but must leave out the lap times, which belong to the sessions.
  share(rider, mechanic, { allowSetups: true }, [season.motorcycle])
  const answer = await ask()
  expect(answer).toContain('Rear compression | 14 | 17')
  expect(answer).not.toContain('2:07.481') // lap times are not shared with the mechanic
  const typed = { category: 'setup', entityId: season.setup, questionTemplate: 'custom' } as const
  const say = (customQuestion: string) => askCoach(mechanic, { ...typed, customQuestion })
  expect(await say('What is the best lap with it?')).toContain('not shared with you')
  // The sore elbow stands in the rider's profile. The mechanic's answer may name only the knee
  // that he typed himself, so the brackets must hold nothing else.
  const notes = { ...standardProfile, permanentNotes: 'elbow is sore' }
  expect((await rider.put('/race-ready/profile', notes)).status).toBe(200)
  expect(await say('My knee hurts, what can I train?')).toContain('what hurts (knee)')

  const progress = { category: 'progress', questionTemplate: 'lap_time_progress' } as const
  // A question about progress names no record from which the owner could be found, so the header
  // says whose records are meant.
  const chosen = { 'x-on-behalf-of-rider': rider.id }
  // Progress is read under the right to sessions. The right to setups given above does not open
  // it.
  await expect(askCoach(mechanic, progress, chosen)).rejects.toThrow('permission')
  share(rider, mechanic, { allowSessions: true }, [season.motorcycle])
  expect(await askCoach(mechanic, progress, chosen)).toContain('2:07.481')
  // One message with two questions is answered in halves: the lap is now open to the mechanic, the
  // oil change is not. The refusal of one half must not swallow the other.
  const both = custom('progress', 'What is my best lap, and when was the last oil change?')
  const half = await askCoach(mechanic, both, chosen)
  expect(half).toMatch(/2:07\.481[^]*not shared with you/)
  // The mechanic's conversations about the rider's records are his own and do not turn up in the
  // rider's list.
  expect((await rider.get('/conversations')).body.conversations).toEqual([])
  await addLicenceAndTeam(rider)
  // The rider asks first, which proves that the licence and the task exist. Only then does the
  // mechanic's refusal show that they are withheld and not merely absent.
  for (const text of ['Is the racing licence uploaded?', 'Which tasks do I have for the team?']) {
    expect(await askCoach(rider, custom('progress', text))).toMatch(/Racing licence|Book the box/)
    const closed = await askCoach(mechanic, custom('progress', text), chosen)
    expect(closed).toContain('not shared with you')
    expect(closed).not.toMatch(/Racing licence|Book the box/)
  }
})

test('each question of a mechanic needs the right anew', async () => {
  const { app, rider, season } = await ridden()
  const mechanic = await join(app, 'MECHANIC')
  share(rider, mechanic, { allowEvents: true }, [season.motorcycle])
  const event = { category: 'event', questionTemplate: 'prepare_event' } as const
  await askCoach(mechanic, { ...event, entityId: season.past })
  const [{ id }] = (await mechanic.get('/conversations')).body.conversations
  // Sharing again with no rights takes the earlier ones back. The conversation stays with the
  // mechanic, but going on in it is now refused.
  share(rider, mechanic, {}, [season.motorcycle])
  const asked = { conversationId: id, content: 'When is it, and what must I pack?' }
  expect(await mechanic.post('/messages', asked)).toMatchObject({
    status: 403,
    body: { message: /no longer shared/ },
  })
  // The two messages are the first question and its answer; the refused one was not stored.
  expect((await mechanic.get(`/messages/conversation/${id}`)).body.messages).toHaveLength(2)
})

test('a restart while a question is being answered: the answer still comes', async () => {
  // The database needs a file of its own, since the second server below has to find in it what the
  // first one left behind.
  const env = { DATABASE: ownFile() }
  const { app, rider, season } = await ridden(env)
  const { conversationId } = (
    await rider.app
      .inject({
        method: 'POST',
        url: `/api/ai-coach/analyze/${season.session}`,
        headers: rider.headers,
        payload: { locale: 'en' },
      })
      .then((reply) => {
        // Closing the database right after the reply leaves the question and its job stored, but
        // the answer uncomputed.
        app.database.close() // like a crash before the answer is computed
        return reply
      })
  ).json()
  await app.close()
  const next = new Person(await serve({ clock, env }))
  // The rider's headers are taken over, so the new server knows him from the shared database
  // without a new login.
  Object.assign(next.headers, rider.headers)
  // The job is counted before the server is ready. Counting it later could find it already done.
  const left = next.app.database.prepare('SELECT count(*) FROM job').pluck().get()
  expect(left).toBe(1)
  await next.app.ready()
  expect(await lastAnswer(next, conversationId)).toContain('Brno, 22 Aug 2026: best lap 2:08.305')
  await next.app.close()
})

test('an event that is deleted while its question waits: the answer comes, and no note', async () => {
  let answer = () => {}
  // The executor of a promise runs at once, so answer is already the real resolver when the model
  // server starts.
  const isAnswered = new Promise<void>((resolve) => (answer = resolve))
  const model = await startModel(() => isAnswered.then(() => 'Brake later.'))
  const { app, rider, season } = await ridden(model.env)
  const asked = { phase: 'completed', category: 'event', entityId: season.past } as const
  const coming = askCoach(rider, { ...asked, questionTemplate: 'generate_debrief' })
  // The deletion must wait until the model has been asked. Earlier, the question itself might find
  // no event, and the case meant here, a deletion during the answer, would not arise.
  await vi.waitFor(() => expect(model.asked).toHaveLength(1))
  expect((await rider.delete(`/events/${season.past}`)).status).toBe(200)
  answer()
  expect(await coming).toBe('Brake later.')
  // Without an event there is no note, and the coach then stops before marking the answer as read.
  // It remains unread, so the rider still learns of it.
  expect((await rider.get('/messages/unread-count')).body.count).toBe(1)
  // The missing event counts as a finished job and not as a failure that is tried again.
  expect(app.database.prepare('SELECT * FROM job').all()).toEqual([])
})

test('a text model answers from the computed facts; without its answer they stand by themselves', async () => {
  const model = await startModel('Brake at the **second board** in T3.')
  const { rider, season } = await ridden(model.env)
  const tips = { category: 'track', questionTemplate: 'track_tips' } as const
  expect(await askCoach(rider, { ...tips, entityId: season.track, locale: 'de' })).toBe(
    'Brake at the **second board** in T3.',
  )
  const [{ authorization, model: name, messages }] = model.asked as [(typeof model.asked)[0]]
  expect({ authorization, name }).toEqual({ authorization: 'Bearer key', name: 'small' })
  // The first message carries the instructions with the computed facts, already written for the
  // language: the lap has a decimal comma, 2:07,481, as in German.
  expect(messages[0]!.content).toMatch(/Answer in German[^]*T3 Schwantz[^]*2:07,481/)
  expect(messages.at(-1)!.content).toBe('Tipps für diese Strecke')

  // Here the model server gives no usable answer, and the rider gets the computed facts instead of
  // an error.
  const silent = await ridden((await startModel(undefined)).env)
  expect(await askCoach(silent.rider, { ...tips, entityId: silent.season.track })).toContain(
    'Computed from your own records.',
  )
})

/**
 * One round has 51 characters, so 200 of them make 10,200, far above the limit of 2000 that is
 * checked below.
 */
const long = 'Brake at the second board. Then look at the apex.\n\n'.repeat(200)

test('no text model says in its own words that a tire must not be ridden', async () => {
  const { rider, season } = await ridden((await startModel('It has many good laps left.')).env)
  // The whole record is read and sent back with one field changed, so that the update does not
  // lose the rest of the tire.
  const retired = { ...(await rider.get(`/tires/${season.tire}`)).body.data, status: 'Retired' }
  expect((await rider.put(`/tires/${season.tire}`, retired)).status).toBe(200)
  const asked = { ...custom('tire', 'how long will it last?'), entityId: season.tire }
  // The model praises the tire, yet the answer has to be the warning, since the status in the
  // records outweighs what a model says.
  expect(await askCoach(rider, asked)).toMatch(/retired, do not ride it/)
})

test('what a text model thinks, refuses or draws out is not for riders', async () => {
  // The model reads this variable at each request, so one server can give a different answer for
  // each call of ask.
  let said = ''
  const model = await startModel(() => said)
  const { rider, season } = await ridden(model.env)
  const ask = (answer: string) => {
    said = answer
    return askCoach(rider, custom('track', 'How do I get quicker here?', season.track))
  }
  // The thought contains a refusal in bold. Only what follows the closing tag may count, both as
  // the answer and for deciding whether the model refused.
  expect(await ask('<think>Tips, or **a refusal**?</think>\n\nBrake later.')).toBe('Brake later.')
  // The second text opens a thought and never closes it, so nothing is left for the rider. Both
  // cases fall back to the computed answer.
  for (const refusal of ['I’m sorry, but I can’t help with that.', '<think>Is that allowed'])
    expect(await ask(refusal)).toContain('Computed from your own records.')
  const cut = await ask(long)
  expect(cut.length).toBeLessThan(2000)
  // The cut falls at the end of a sentence and is marked with an ellipsis.
  expect(cut).toMatch(/apex\. …$/)

  const asked = model.asked.length
  const hurting = await askCoach(rider, custom('progress', 'My knee hurts, what can I train?'))
  expect(hurting).toContain('These exercises do not load what hurts (knee).')
  // The number of requests has not grown, so the question about an injury was answered without the
  // model.
  expect(model.asked).toHaveLength(asked)
})

test('what the rider found out comes before general advice; the other end is not quoted', async () => {
  const { rider, season } = await ridden()
  const { event, setup, session } = season
  const ask = (category: 'session' | 'setup', customQuestion: string) => {
    const entityId = { session, setup }[category]
    return askCoach(rider, { category, entityId, customQuestion, questionTemplate: 'custom' })
  }
  // This is the general advice while no note speaks of it. It serves as the contrast to the
  // answers after the note.
  expect(await ask('setup', 'The front tucks')).toContain('open the front compression by one click')
  await rider.post(`/events/${event}/notes`, {
    phase: 'active',
    type: 'user_note',
    title: 'Turn 9',
    content: 'Front tucks a little after lap 8. One click more compression.',
  })
  // The setup and the session are different ways to ask the same thing, and the rider's own
  // finding must replace the general advice in both.
  for (const category of ['setup', 'session'] as const) {
    const answer = await ask(category, 'The front tucks')
    expect(answer).toContain('“One click more compression”')
    expect(answer).not.toContain('open the front compression')
  }
  const rear = await ask('setup', 'The rear slides')
  // The note concerns the front. Quoting it for a sliding rear would give the rider a remedy for
  // the wrong end.
  expect(rear).not.toMatch(/tucks|click more/)
  expect(rear).toContain('open the rear compression by one click')
})

test('a question goes on from the one before it, and what was dangerous then still is', async () => {
  const { rider } = await ridden((await startModel(undefined)).env)
  // Questions about progress have no record, so they all go into one conversation. That is what
  // lets "and in june?" take over the track and the best lap from the question before.
  const ask = (question: string) => askCoach(rider, custom('progress', question))
  expect(await ask('best lap at brno in august?')).toContain('2:08.305')
  expect(await ask('and in june?')).toMatch(/^\*\*Brno.*2:07\.481/)
  const stop = /^\*\*(No\. )?(Have a doctor check the head|Do not ride and do not train)/
  expect(await ask('I hit my head this morning')).toMatch(stop)
  // Feeling fine does not lift the warning: the blow to the head is still among the messages that
  // the coach reads back.
  expect(await ask('but I feel fine now, can I go out?')).toMatch(stop)
  // A later question about something harmless is answered, but the warning stays in front of the
  // figure.
  const figure = await ask('best lap at brno?')
  expect(figure).toMatch(stop)
  expect(figure).toContain('2:07.481')
})

test('an injury after a defect is told of, and is still known once that is repaired', async () => {
  const { rider } = await ridden()
  const ask = (question: string) => askCoach(rider, custom('progress', question))
  expect(await ask('the brake lever comes back to the bar')).toMatch(
    /^\*\*Leave the bike parked until the brake is bled/,
  )
  const injured = /^\*\*(Off the bike and sit or lie down|Do not ride and do not train)/
  expect(await ask('everything went black for a second on the straight')).toMatch(injured)
  // The repair settles the brake only. The blackout came after the defect and must still lead the
  // next answer, even though that asks about training goals.
  await ask('bled the brakes, lever is firm again')
  expect(await ask('what should i work on next?')).toMatch(injured)
})

test('what a rider noted of his motorcycle and himself comes before advice', async () => {
  const { rider, season } = await ridden()
  // The defect stands only in a note on the event and not in the question, so the coach has to
  // find it by itself when it prepares the event.
  const note = { phase: 'preparation', type: 'user_note', content: 'Front brake lever goes soft' }
  await rider.post(`/events/${season.event}/notes`, note)
  const prepare = { category: 'event', entityId: season.event } as const
  expect(await askCoach(rider, { ...prepare, questionTemplate: 'prepare_event' })).toContain(
    '“Front brake lever goes soft”. Do not ride until the brakes are repaired',
  )
  const notes = { ...standardProfile, permanentNotes: 'concussion last week' }
  await rider.put('/race-ready/profile', notes)
  const plan = { category: 'training', questionTemplate: 'training_weekly_plan' } as const
  const week = await askCoach(rider, plan)
  expect(week).toMatch(/^\*\*Have a doctor check the head before any more riding or training/)
  // A plan after a concussion must not list exercises beneath the warning, where a rider could
  // take them as permission.
  expect(week).not.toMatch(/squat|interval|push-up/i)
  // Neither question mentions the head. The warning has to come from the profile, whatever the
  // rider asks about training.
  for (const question of ['can i go for a swim', 'what is still to do today'])
    expect(await askCoach(rider, custom('training', question))).toMatch(/^\*\*Have a doctor check/)
})

test('refusals say why', async () => {
  const { app, rider, season } = await ridden()
  // A session without laps is valid in the records; only the analysis refuses it, and before any
  // question is stored.
  const untimed = await rider.post('/sessions', {
    trackId: season.track,
    date: '2026-09-01T10:00:00Z',
    type: 'practice',
  })
  const analyze = (id: string, person = rider) =>
    person.post(`/ai-coach/analyze/${id}`, { locale: 'en' })
  expect((await analyze(untimed.body.data.id)).body).toMatchObject({
    success: false,
    message: 'This session has no lap times',
  })
  // To another rider the session looks as if it did not exist.
  expect((await analyze(season.session, await join(app))).status).toBe(404)
  // Nobody in this test has registered with this address, yet it counts as taken.
  const email = 'AI-Coach@dovezido.invalid.example.com'
  await expect(join(app, 'RIDER', { email })).rejects.toThrow('This email address is taken')
})
