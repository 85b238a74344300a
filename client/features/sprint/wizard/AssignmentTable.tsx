/*
 * Renders the planned riders as a list, one line each with name, badges, equipment and target
 * times. Parts that are missing are dropped from the text, and a dash stands in when none is left.
 * It keeps no state and identifies entries by their index, both as the React key and towards the
 * caller.
 */
import { Box, Chip, Stack, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { formatSeconds } from '../raceSeconds'
import type { SprintRiderAssignment } from './riderAssignment'

/**
 * Without children the list is read-only, as in the review step; with it, each line ends in
 * whatever the function returns for its index.
 */
type Props = {
  riders: SprintRiderAssignment[]
  /** Buttons for the entry at this index. */
  children?: (index: number) => ReactNode
}

/** The planned riders with their equipment. */
export function AssignmentTable({ riders, children }: Props) {
  const { t, i18n } = useTranslation('common')
  // Returns false for a time that is not set, which the filter below then removes from the line.
  // The check is on the type and not on truthiness, so it does not treat 0 as missing.
  const timed = (name: string, seconds?: number | null) =>
    typeof seconds === 'number' && `${name} ${formatSeconds(seconds, i18n.language)}`
  return (
    <Box component="ul" sx={list}>
      {riders.map((rider, index) => (
        <Stack component="li" direction="row" key={index} sx={line}>
          <Box sx={{ minWidth: 0, flexGrow: 1, overflowWrap: 'anywhere' }}>
            <Stack direction="row" sx={{ alignItems: 'center', flexWrap: 'wrap', gap: 1 }}>
              <strong>{rider.riderName}</strong>
              {rider.draft.riderNumber && <Chip label={`#${rider.draft.riderNumber}`} />}
              {rider.draft.isMainRider && <Chip color="primary" label={t('main', 'Main')} />}
            </Stack>
            <Typography color="textSecondary">
              {[
                rider.motorcycleName,
                rider.setupName,
                rider.frontTireName,
                rider.rearTireName,
                timed(t('qualifying', 'Qualifying'), rider.draft.targetQualifyingTime),
                timed(t('race', 'Race'), rider.draft.targetRaceTime),
              ]
                .filter(Boolean)
                .join(' · ') || '-'}
            </Typography>
          </Box>
          {children && <div>{children(index)}</div>}
        </Stack>
      ))}
    </Box>
  )
}

const list = { width: '100%', m: 0, p: 0, listStyle: 'none' }
const line = {
  alignItems: 'center',
  gap: 1.5,
  py: 1.25,
  borderBottom: 1,
  borderColor: 'divider',
}
