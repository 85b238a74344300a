/*
 * Sets a name in bold at 64 to 108 pixels, as large as a width of 936 allows, and puts the place
 * below it unless there is no text for it.
 */
import { ink } from './ink'
import { fittingSize } from './lettering'
import { placeText } from './placeText'

type Props = { name: string; track?: { location?: string | null; country?: string | null } }

/** The subject of a picture: a track, and where it is. */
export const TrackName = ({ name, track }: Props) => (
  <div style={{ textAlign: 'center' }}>
    <div style={{ fontSize: fittingSize(name, 108, 936), fontWeight: 800, lineHeight: 1.1 }}>
      {name}
    </div>
    {placeText(track) && (
      <div style={{ marginTop: 12, fontSize: 40, color: ink.steel }}>{placeText(track)}</div>
    )}
  </div>
)
