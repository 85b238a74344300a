import { CircularProgress, Stack, type SxProps, type Theme, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'

type Props = { message?: string; fullHeight?: boolean; sx?: SxProps<Theme> }

/** A spinner, for content whose shape is unknown. Lists and cards show a skeleton instead. */
export function LoadingState({ message, fullHeight = true, sx }: Props) {
  const { t } = useTranslation('common')
  const text = message ?? t('loading', 'Loading...')
  return (
    <Stack
      sx={[
        { alignItems: 'center', justifyContent: 'center', gap: 2, p: 3 },
        fullHeight && { minHeight: '50vh' },
        ...(Array.isArray(sx) ? sx : [sx]),
      ]}
    >
      <CircularProgress size={48} aria-label={text} />
      <Typography color="textSecondary">{text}</Typography>
    </Stack>
  )
}
