/*
 * Serves the corner notes of a track: reading, saving, setting up and a sheet for printing. The
 * track is looked up for the selected rider, while notes and figures go by the writer that
 * writerOf picks. Both writing routes store first and then answer through read, so their reply has
 * the same shape as a plain GET.
 */
import { z } from 'zod'
import { type CornerNotesApi, mostCorners } from '@/contract/tracks'
import type { Owner } from '../lib/access'
import { type Caller, type Handlers, ok } from '../lib/routes'
import { cornerNote, cornerNotesConfig } from './cornerNoteFields'
import type { CornerNoteStore } from './cornerNoteStore'
import type { TrackStore } from './trackStore'

type Asked = { rider: Owner; user: Caller; params: { id: string } }

/** A mechanic reads and writes the selected rider's notes, anybody else their own. */
const writerOf = ({ rider, user }: Asked): Owner => (rider.grant ? rider : { id: user.id })

export function cornerNoteRoutes(
  tracks: TrackStore,
  notes: CornerNoteStore,
): Handlers<CornerNotesApi> {
  const trackOf = ({ rider, user, params }: Asked) => tracks.get(rider, params.id, user.id)

  function read(asked: Asked) {
    const { name, numberOfCorners, cornerNoteType } = trackOf(asked)
    return ok({
      track: { name, numberOfCorners, cornerNoteType },
      notes: notes.list(writerOf(asked), asked.params.id),
    })
  }

  return {
    'GET /tracks/:id/corner-notes': { run: read },
    'PUT /tracks/:id/corner-notes': {
      body: z.object({ notes: z.array(cornerNote).max(mostCorners) }),
      run(asked) {
        notes.save(writerOf(asked), asked.params.id, asked.body.notes)
        // Reads the notes back instead of echoing the body, since a save may send only some fields
        // of a note.
        return read(asked)
      },
    },
    'POST /tracks/:id/corner-notes/configure': {
      body: cornerNotesConfig,
      run(asked) {
        notes.configure(writerOf(asked), asked.params.id, asked.body)
        return read(asked)
      },
    },
    'GET /tracks/:id/corner-notes/print': {
      run(asked) {
        const { name, location, country, length, imageUrl, numberOfCorners, cornerNoteType } =
          trackOf(asked)
        const writer = writerOf(asked)
        // Hides notes above the current count, which list still returns: with 2 corners a note on
        // corner 3 is dropped. A missing count is treated as 0, so the sheet then has no notes.
        const isShown = ({ cornerNumber }: { cornerNumber: number }) =>
          cornerNumber <= (numberOfCorners ?? 0)
        return ok({
          track: { name, location, country, length, imageUrl, numberOfCorners, cornerNoteType },
          stats: notes.stats(writer, asked.params.id),
          notes: notes.list(writer, asked.params.id).filter(isShown),
        })
      },
    },
  }
}
