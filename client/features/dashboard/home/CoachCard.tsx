/*
 * Card that leads to the AI coach, both by a press anywhere on it and by its button. The card
 * itself only gets a navigation callback, while the button is a real link to the same path.
 */
import SmartToy from '@mui/icons-material/SmartToyOutlined'
import { Box, Button, Card, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Link, useNavigate } from 'react-router'
import { pressable } from '@/client/ui/theme/pressable'

export function CoachCard() {
  const { t } = useTranslation('aiCoach')
  const navigate = useNavigate()
  return (
    <Card className="wide" {...pressable(() => void navigate('/ai-coach'))} sx={card}>
      <SmartToy color="primary" />
      <Box sx={words}>
        <Typography variant="h6" component="h2">
          {t('dashboard.title', 'AI Racing Coach')}
        </Typography>
        <Typography color="textSecondary">
          {t('dashboard.description', 'Get personalized coaching powered by AI')}
        </Typography>
      </Box>
      <Button
        component={Link}
        to="/ai-coach"
        variant="outlined"
        sx={{ flex: { xs: '1 0 auto', sm: 'none' } }}
      >
        {t('dashboard.askCoach', 'Ask the Coach')}
      </Button>
    </Card>
  )
}

const card = {
  display: 'flex',
  flexWrap: { xs: 'wrap', sm: 'nowrap' },
  alignItems: 'center',
  gap: 1.5,
  px: { xs: 2, sm: 2.5 },
  py: { xs: 1.5, sm: 1 },
  cursor: 'pointer',
}
/**
 * On phones the words grow 999 times as strongly as the button, so they take nearly all free width
 * of a shared line. A button alone on its line grows to fill it.
 */
const words = {
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'baseline',
  flex: { xs: '999 1 140px', sm: '1 1 auto' }, // a long button wraps to its own line
  columnGap: 2,
  minWidth: 0,
}
