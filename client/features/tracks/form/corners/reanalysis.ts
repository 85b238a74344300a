/*
 * Asks the server repeatedly whether recordings have been recalculated and reports the counts
 * after each pass. Only pending recordings are asked again; done and failed are final. The loop
 * ends when none is pending, when the time is up or when the signal is aborted.
 */
import { call } from '@/client/api/call'

type Answer = 'done' | 'failed' | 'pending'

export type Progress = { done: number; failed: number; isOver: boolean }

const pauseMs = 3000
const longestMs = 120_000

/** Whether the corner figures of a recording have been recalculated. */
export async function askForCornerFacts(id: string): Promise<Answer> {
  try {
    const answer = await call('GET /telemetry/sessions/:id/corner-facts', { params: { id } })
    // Status 425 (Too Early) means that the figures aren't ready yet, so the recording is asked
    // again. Any thrown error counts as failed instead, which keeps one bad request from rejecting
    // the whole pass.
    if (answer.status === 425) return 'pending'
    return answer.data.success ? 'done' : 'failed'
  } catch {
    return 'failed'
  }
}

type Way = {
  ask: (sessionId: string) => Promise<Answer>
  onProgress: (progress: Progress) => void
  signal: AbortSignal
}

/** Polls each recording until it is ready, with a timeout of two minutes. */
export async function followReanalysis(sessionIds: string[], { ask, onProgress, signal }: Way) {
  const end = Date.now() + longestMs
  const answers = new Map<string, Answer>(sessionIds.map((id) => [id, 'pending']))
  const idsOf = (wanted: Answer) => sessionIds.filter((id) => answers.get(id) === wanted)

  async function pass(): Promise<void> {
    const asked = await Promise.all(
      idsOf('pending').map(async (id) => [id, await ask(id)] as const),
    )
    // Checked after the replies so that a closed dialog gets no progress, and again after the
    // pause so that no new requests go out.
    if (signal.aborted) return
    for (const [id, answer] of asked) answers.set(id, answer)
    // The time is only looked at between passes, so a slow reply or the last pause can extend the
    // wait beyond the limit.
    const isOver = idsOf('pending').length === 0 || Date.now() > end
    onProgress({ done: idsOf('done').length, failed: idsOf('failed').length, isOver })
    if (isOver) return
    await new Promise((resume) => setTimeout(resume, pauseMs))
    if (!signal.aborted) return pass()
  }
  await pass()
}
