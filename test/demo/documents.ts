/*
 * Uploads three generated PDF papers for one rider and then describes the corners of a track that
 * already exists. Each request waits for the one before, and since `rider` throws on a refusal, a
 * failed upload also prevents the corner notes. Every paper takes the same path: its title and
 * lines become positioned text in a PDF, which is sent as form data with its type and notes.
 */
import type { DocumentType } from '@/contract/documents'
import type { CornerNote, Track } from '@/contract/tracks'
import { pdfFile } from '../pdfFile'
import type { Person } from './ask'
import { season } from './days'

/** Creates the documents needed for registration at the track, and corner notes. */
export async function fillDocuments(rider: Person, { id }: Track) {
  // `season` is the last completed one, so the year after it ends in the future on any day this
  // runs.
  const validity = `Valid until 31 December ${season + 1}`
  await addPaper(
    rider,
    { type: 'LICENSE', title: `Racing licence ${season + 1}`, notes: validity },
    ['National licence, class B', 'Mira Lang, number 27', validity],
  )
  await addPaper(rider, { type: 'INSURANCE', title: 'Accident insurance' }, [
    'Track days and races in all of Europe',
    'Insured: Mira Lang',
  ])
  await addPaper(rider, { type: 'REGISTRATION', title: 'YZF-R6, for the noise test' }, [
    'Yamaha YZF-R6, 2020',
    'Measured at 5,500 turns: 96 dB',
  ])

  // Also the number of the last note below, so that this note stays within the configured corners.
  const numberOfCorners = 14
  await rider('POST /tracks/:id/corner-notes/configure', {
    params: { id },
    body: { numberOfCorners, cornerNoteType: 'advanced' },
  })
  const notes: CornerNote[] = [
    {
      cornerNumber: 1,
      brakeMarker: 'The 150 board',
      cornerEntry: 'Wide, off the white line',
      apex: 'Late, where the kerb turns red',
      cornerExit: 'All of the road',
    },
    { cornerNumber: 2, cornerEntry: 'Stay left', apex: 'Never touch the inner kerb in the wet' },
    {
      cornerNumber: 9,
      brakeMarker: 'End of the fence',
      cornerEntry: 'Off the brake before leaning in: the front tucks when it is hot',
      apex: 'Second half of the kerb',
    },
    { cornerNumber: numberOfCorners, apex: 'Early', cornerExit: 'Full throttle from the kerb on' },
  ]
  await rider('PUT /tracks/:id/corner-notes', { params: { id }, body: { notes } })
}

type Paper = { type: DocumentType; title: string; notes?: string }

function addPaper(rider: Person, { type, title, notes = '' }: Paper, lines: string[]) {
  const texts = [title, ...lines].map((text, index) => ({ x: 60, y: 770 - index * 24, text }))
  const body = new FormData()
  body.append('file', pdfFile([texts], 'paper.pdf'))
  body.append('title', title)
  body.append('type', type)
  // The default of an empty string matters here, because form data would turn undefined into the
  // text "undefined".
  body.append('notes', notes)
  return rider('POST /documents', { body })
}
