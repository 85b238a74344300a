/*
 * Draws one row of the riders list, with the place as a numbered chip, the name and the main
 * figures, plus whatever actions the parent passes as children. The row stores just the rider's
 * id, so the name is looked up in `members`.
 */
import { Box, Chip, Typography } from '@mui/material'
import { type ReactNode, useId } from 'react'
import { useTranslation } from 'react-i18next'
import { formatLapTime, numberText } from '@/client/ui/formats/unitFormatters'
import { RecordName } from '@/client/ui/tables/recordName'
import type { TeamMember } from '@/contract/teams'
import type { RiderRow } from './wizardData'

type Props = { row: RiderRow; place: number; members: TeamMember[]; children?: ReactNode }

/** One rider: order, lap time and fuel consumption. */
export function RiderLine({ row, place, members, children }: Props) {
  // The language also decides how the lap time and fuel figures are written. Non-breaking spaces
  // keep a number and its unit on the same line.
  const { t, i18n } = useTranslation('enduranceRaces')
  // Links the actions to the name shown, since their labels are alike in every row.
  const nameId = useId()
  // Undefined if the rider is not among the members; the row then reads "Unknown". An empty name
  // falls back to the email.
  const member = members.find(({ userId }) => userId === row.riderId)
  return (
    <Box sx={line}>
      <Chip label={`#${place}`} color="secondary" className="num" />
      <Box sx={{ minWidth: 0, flexGrow: 1, overflowWrap: 'anywhere' }}>
        <Box sx={{ display: 'flex', alignItems: 'center', gap: 1 }}>
          <Typography id={nameId} sx={{ fontWeight: 600 }}>
            {member?.name || member?.email || t('common:unknown', 'Unknown')}
          </Typography>
          {row.riderNumber && <Chip label={row.riderNumber} />}
        </Box>
        <Typography color="textSecondary" className="num">
          {[
            formatLapTime(row.averageLapTimeMs, i18n.language),
            `${row.stintDurationMinutes}\u00A0${t('createRace.minutes', 'min')}`,
            `${numberText(row.fuelConsumptionL100km, i18n.language, { least: 0, most: 2 })}\u00A0L/100km`,
          ].join(' · ')}
        </Typography>
      </Box>
      <RecordName value={{ ids: nameId }}>{children}</RecordName>
    </Box>
  )
}

/**
 * The first row has no top border, so lines appear between rows but not above the list.
 */
const line = {
  display: 'flex',
  alignItems: 'center',
  gap: 1.5,
  py: 1.25,
  borderTop: 1,
  borderColor: 'divider',
  '&:first-of-type': { borderTop: 0 },
}
