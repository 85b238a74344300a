import Place from '@mui/icons-material/Place'
import RouteIcon from '@mui/icons-material/Route'
import TurnRight from '@mui/icons-material/TurnRight'
import { Alert, Box, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { formatDay, formatTime } from '@/client/ui/formats/calendarDay'
import { colours } from '@/client/ui/theme/colours'
import { countryName } from '@/client/ui/formats/countryName'
import { StatItem } from '@/client/ui/figures/StatItem'
import { formatDistance } from '@/client/ui/formats/unitFormatters'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import type { CornerNotesPrintData } from '@/contract/tracks'
import { lapText } from '../lapText'
import { hasContent } from './noteEdits'
import { PrintedNote } from './PrintedNote'

export function CornerNotesSheet({ track, stats, notes }: CornerNotesPrintData) {
  const { t, i18n } = useTranslation('tracks')
  const written = notes.filter(hasContent)

  return (
    <Box component="article" sx={sheet}>
      <Box component="header" sx={{ textAlign: 'center' }}>
        <Typography variant="h1">{track.name}</Typography>
        <Typography variant="h5" component="p" color="textSecondary" sx={{ mt: 0.5 }}>
          {t('cornerNotes.printTitle', 'Corner Notes')}
        </Typography>
        <TrackFacts track={track} />
      </Box>
      {track.imageUrl && <Box component="img" src={track.imageUrl} alt={track.name} sx={picture} />}
      <Statistics stats={stats} />
      <Typography variant="h3" component="h2" sx={section}>
        {t('cornerNotes.notesSection', 'Corner Notes')}
      </Typography>
      {written.length === 0 && (
        <Alert severity="info">
          {t('cornerNotes.noNotesToPrint', 'No notes to print. Add some notes first.')}
        </Alert>
      )}
      {written.map((note) => (
        <PrintedNote key={note.cornerNumber} note={note} noteType={track.cornerNoteType} />
      ))}
      <Typography variant="caption" component="p" color="textSecondary" sx={footer}>
        {t(
          'cornerNotes.printFooter',
          'Printed on {{date}} at {{time}}',
          printMoment(i18n.language),
        )}
      </Typography>
    </Box>
  )
}

function printMoment(language: string) {
  const now = new Date()
  return { date: formatDay(now, language), time: formatTime(now, language) }
}

function TrackFacts({ track }: Pick<CornerNotesPrintData, 'track'>) {
  const { t, i18n } = useTranslation('tracks')
  const { distanceUnit } = useUnits()
  const { location, country, length, numberOfCorners } = track
  const place = [location?.trim(), countryName(country, i18n.language)].filter(Boolean)
  const facts: [icon: ReactNode, text: string | null][] = [
    [<Place key="place" />, location && place.join(', ')],
    [
      <RouteIcon key="length" />,
      length ? formatDistance(length / 1000, distanceUnit, i18n.language) : null,
    ],
    [
      <TurnRight key="corners" />,
      numberOfCorners
        ? t('cornerNotes.cornersCount', '{{count}} corners', { count: numberOfCorners })
        : null,
    ],
  ]
  return (
    <Box sx={factRow}>
      {facts.map(
        ([icon, text], index) =>
          text && (
            <Typography key={index} component="span">
              {icon}
              {text}
            </Typography>
          ),
      )}
    </Box>
  )
}

function Statistics({ stats }: Pick<CornerNotesPrintData, 'stats'>) {
  const { t, i18n } = useTranslation('tracks')
  const { bestLapTime, averageLapTime, totalSessions, lastVisited } = stats
  return (
    <Box component="section" sx={statistics}>
      <Typography variant="h6" component="h2" sx={{ gridColumn: '1 / -1' }}>
        {t('detail.statistics', 'Track Statistics')}
      </Typography>
      <StatItem
        value={lapText(bestLapTime, i18n.language)}
        label={t('bestLapTime', 'Best Lap Time')}
      />
      <StatItem
        value={lapText(averageLapTime, i18n.language)}
        label={t('averageLapTime', 'Average Best Lap')}
      />
      <StatItem value={totalSessions} label={t('totalSessions', 'Total Sessions')} />
      <StatItem
        value={lastVisited ? formatDay(lastVisited, i18n.language) : '---'}
        label={t('lastVisited', 'Last Visited')}
      />
    </Box>
  )
}

const sheet = {
  maxWidth: 900,
  mx: 'auto',
  px: { xs: 2, sm: 4 },
  py: 4,
  bgcolor: '#fff',
  borderRadius: 3,
  boxShadow: '0 4px 12px rgba(0,0,0,.05)',
  '@media print': { maxWidth: 'none', p: 0, borderRadius: 0, boxShadow: 'none' },
}
const factRow = {
  display: 'flex',
  flexWrap: 'wrap',
  justifyContent: 'center',
  columnGap: 3,
  rowGap: 0.5,
  mt: 1.5,
  '& > span': { display: 'inline-flex', alignItems: 'center', gap: 0.75 },
  '& svg': { fontSize: 18, color: 'text.secondary' },
}
const picture = {
  display: 'block',
  maxWidth: '100%',
  maxHeight: 300,
  mx: 'auto',
  mt: 2,
  objectFit: 'contain',
  '@media print': { maxHeight: 200 },
}
const statistics = {
  display: 'grid',
  gridTemplateColumns: { xs: 'repeat(2, minmax(0, 1fr))', sm: 'repeat(4, minmax(0, 1fr))' },
  gap: 1.5,
  mt: 2.5,
  p: 2,
  borderRadius: 2,
  bgcolor: colours.navy50,
  breakInside: 'avoid',
  printColorAdjust: 'exact',
}
const section = { mt: 3, mb: 1.5, pt: 2, borderTop: 1, borderColor: 'divider', breakAfter: 'avoid' }
const footer = { mt: 2, textAlign: 'center', breakBefore: 'avoid' } // avoids a page that contains only the footer
