import { Box, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'

export function Greeting({ name }: { name: string | undefined }) {
  const { t } = useTranslation('dashboard')
  return (
    <Box component="header" sx={greeting}>
      <Typography variant="caption" component="div" sx={label}>
        {t('heroLabel', 'RIDER DASHBOARD')}
      </Typography>
      <Box sx={line}>
        <Typography variant="h1" sx={{ fontSize: { xs: '1.75rem', sm: '2.25rem' } }}>
          {name || t('welcomeDefaultName', 'Rider')}
        </Typography>
        <Typography color="textSecondary" sx={{ fontSize: { xs: '0.75rem', sm: '0.875rem' } }}>
          {t('welcomeSubtitle', 'Track your racing journey with Dovezido')}
        </Typography>
      </Box>
    </Box>
  )
}

/** The two fields of the mark stand behind it, at the end. */
const mark = 'rgba(20, 38, 79, .09)'
const greeting = {
  mt: { xs: -0.75, sm: 0 },
  mb: { xs: 1, sm: 2 },
  pr: { xs: 0, sm: 8 },
  background: `linear-gradient(${mark} 0 0) right 20px top 0 / 20px 50% no-repeat,
    linear-gradient(${mark} 0 0) right 0 bottom 0 / 20px 50% no-repeat`,
}
const label = { fontWeight: 600, letterSpacing: '.09em', lineHeight: 1.3, color: 'text.secondary' }
const line = {
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'baseline',
  columnGap: { xs: 1.5, sm: 3 },
}
