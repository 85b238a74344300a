/*
 * Heads the dashboard with the rider's name above a label and a subtitle. A missing or empty name
 * is replaced by a translated default.
 */
import { Box } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { HeaderLabel, PageHeader } from '@/client/ui/screen/PageHeader'

export function Greeting({ name }: { name: string | undefined }) {
  const { t } = useTranslation('dashboard')
  return (
    <Box sx={greeting}>
      <PageHeader
        backButton={false}
        title={name || t('welcomeDefaultName', 'Rider')}
        subtitle={
          <Box component="span" sx={oneLine}>
            <HeaderLabel>{t('heroLabel', 'RIDER DASHBOARD')}</HeaderLabel>
            {t('welcomeSubtitle', 'Track your racing journey with Dovezido')}
          </Box>
        }
      />
    </Box>
  )
}

const oneLine = { fontSize: { xs: '0.75rem', sm: 'inherit' } }
/** Background pattern at the right edge, taken from the logo. */
const mark = 'rgba(20, 38, 79, .09)'
/**
 * Two blocks of 20 by 28 px that touch at one corner: the first ends 20 px from the right edge,
 * the second begins 28 px lower, at the edge itself.
 */
const greeting = {
  pr: { xs: 0, sm: 8 },
  background: `linear-gradient(${mark} 0 0) right 20px top 0 / 20px 28px no-repeat,
    linear-gradient(${mark} 0 0) right 0 top 28px / 20px 28px no-repeat`,
}
