import { call } from '@/client/api/call'
import type { NewSession } from '@/contract/sessions'
import { r6, sheet } from './garage'
import { signUp } from './signUp'
import { brno } from './tracks'

/** In a browser: a new rider with a motorcycle, its setup and a track, and what a session of hers names. */
export async function riderWithSetup() {
  await signUp({ name: 'Mira Lang' })
  const motorcycle = (await call('POST /motorcycles', { body: r6 })).data.data!
  const body = { ...sheet, motorcycleId: motorcycle.id }
  const setup = (await call('POST /setups', { body })).data
  const track = (await call('POST /tracks', { body: brno })).data.data!
  return { trackId: track.id, setupId: setup.id }
}

export async function addSession(body: Pick<NewSession, 'trackId'> & Partial<NewSession>) {
  const ride = { date: '2026-06-14T08:20:00Z', type: 'practice', ...body } as const
  return (await call('POST /sessions', { body: ride })).data.data!
}

export const sessions = async () => (await call('GET /sessions', { query: {} })).data.data!

export const session = async (id: string) =>
  (await call('GET /sessions/:id', { params: { id } })).data.data!

/** A timing system's file with these laps, and with a break of two hours wherever one is null. */
export const timingFile = (laps: (string | null)[]) => {
  const rows = laps.map((lap, index) => `${index + 1},${lap ?? '2:00:00'},130.5 km/h,`)
  return new File([['Lap,Lap Time,Speed,Diff to best', ...rows].join('\n')], 'laps.csv')
}
