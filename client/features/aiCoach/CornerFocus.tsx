/*
 * Offers the corners for which the rider has notes as chips and reports each change of the
 * selection to the parent. The parent owns the selection: a press makes a new array from `chosen`,
 * passes it to `onChange` and shows up here with the next render. A press that would exceed the
 * limit changes nothing and shows a hint instead.
 */
import { Box, Chip, Stack, Typography } from '@mui/material'
import { useSnackbar } from 'notistack'
import { useTranslation } from 'react-i18next'
import { useCornerNotes } from '@/client/features/tracks/cornerNotesService'

type Props = {
  trackId: string | undefined
  /** Corner numbers in the order in which they were selected. */
  chosen: number[]
  onChange: (corners: number[]) => void
}

/**
 * The hint and the helper text spell out the number 3, so they and their translations have to
 * change together with this limit.
 */
const most = 3

/** Selects up to three corners of a track to ask about. Hidden if the rider has no corner notes. */
export function CornerFocus({ trackId, chosen, onChange }: Props) {
  const { t } = useTranslation('aiCoach')
  const { enqueueSnackbar } = useSnackbar()
  // While the notes are loading or if they can't be loaded, the list is empty and the section
  // stays hidden.
  const notes = useCornerNotes(trackId).data?.notes ?? []
  if (!notes.length) return null

  // Removal is checked before the limit, so a full selection can still be reduced. From [3, 5, 7],
  // pressing 5 gives [3, 7], and pressing 9 leaves the selection as it is.
  function toggle(corner: number) {
    if (chosen.includes(corner)) return onChange(chosen.filter((one) => one !== corner))
    if (chosen.length < most) return onChange([...chosen, corner])
    enqueueSnackbar(t('cornerFocusMax', 'Focus on up to 3 corners for best results'), {
      variant: 'info',
    })
  }

  return (
    <Box>
      <Typography variant="subtitle2" component="h3">
        <span aria-hidden>🎯</span> {t('cornerFocus', 'Corner Focus')}
      </Typography>
      <Typography color="textSecondary" sx={{ mb: 1, fontSize: '0.8125rem' }}>
        {t(
          'cornerFocusHelper',
          'Pick up to 3 corners to focus on. Great coaching means focused work — master a few corners per session, then move on.',
        )}
      </Typography>
      <Stack direction="row" sx={{ flexWrap: 'wrap', gap: 1 }}>
        {notes.map(({ cornerNumber, cornerName }) => {
          const isChosen = chosen.includes(cornerNumber)
          return (
            <Chip
              key={cornerNumber}
              label={cornerName ? `T${cornerNumber} ${cornerName}` : `T${cornerNumber}`}
              color={isChosen ? 'primary' : 'default'}
              variant={isChosen ? 'filled' : 'outlined'}
              aria-pressed={isChosen}
              onClick={() => toggle(cornerNumber)}
            />
          )
        })}
      </Stack>
    </Box>
  )
}
