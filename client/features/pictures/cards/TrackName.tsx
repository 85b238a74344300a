/*
 * Shows the name of a track above its place in the current language. The name is passed
 * separately, so that EventShareCard can give a substitute when there is no track.
 */
import { useTranslation } from 'react-i18next'
import { ink } from './ink'
import { fittingSize } from './lettering'
import { placeText } from './placeText'

type Props = { name: string; track?: { location?: string | null; country?: string | null } }

/** Name and location of a track. */
export function TrackName({ name, track }: Props) {
  const { language } = useTranslation().i18n
  const place = placeText(track, language)
  return (
    <div style={{ textAlign: 'center' }}>
      <div style={{ fontSize: fittingSize(name, 108, 936), fontWeight: 800, lineHeight: 1.1 }}>
        {name}
      </div>
      {place && <div style={{ marginTop: 12, fontSize: 40, color: ink.steel }}>{place}</div>}
    </div>
  )
}
