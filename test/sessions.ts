import { call } from '@/client/api/call'
import type { NewSession } from '@/contract/sessions'
import { r6, sheet } from './garage'
import { signUp } from './signUp'
import { brno } from './tracks'

/**
 * For screen tests: registers a rider with a motorcycle, a setup and a track. Returns the ids that a
 * session needs.
 */
export async function riderWithSetup() {
  await signUp({ name: 'Mira Lang' })
  const motorcycle = (await call('POST /motorcycles', { body: r6 })).data.data!
  const body = { ...sheet, motorcycleId: motorcycle.id }
  const setup = (await call('POST /setups', { body })).data
  const track = (await call('POST /tracks', { body: brno })).data.data!
  return { trackId: track.id, setupId: setup.id }
}

export async function addSession(body: Pick<NewSession, 'trackId'> & Partial<NewSession>) {
  const draft = { date: '2026-06-14T08:20:00Z', type: 'practice', ...body } as const
  return (await call('POST /sessions', { body: draft })).data.data!
}

export const sessions = async () => (await call('GET /sessions', { query: {} })).data.data!

export const session = async (id: string) =>
  (await call('GET /sessions/:id', { params: { id } })).data.data!

/** A CSV file of a timing system with these laps. null is a break of two hours. */
export const timingFile = (laps: (string | null)[]) => {
  const rows = laps.map((lap, index) => `${index + 1},${lap ?? '2:00:00'},130.5 km/h,`)
  return new File([['Lap,Lap Time,Speed,Diff to best', ...rows].join('\n')], 'laps.csv')
}
