/*
 * Stands in for the coach's answer while it is outstanding: an avatar, three pulsing dots, the
 * expected wait and a note that one may leave the page meanwhile. It takes no props and keeps no
 * state; `ConversationThread` shows it for as long as `thread.isAwaiting` holds.
 */
import SmartToy from '@mui/icons-material/SmartToyOutlined'
import { Avatar, Box, Stack, Typography } from '@mui/material'
import { keyframes } from '@mui/material/styles'
import { useTranslation } from 'react-i18next'

export function AiTypingIndicator() {
  // The first namespace is the default, so `aiCoach.typing` is a nested key inside `messaging`;
  // just `aiCoach:title`, with its colon, reads from the second one.
  const { t } = useTranslation(['messaging', 'aiCoach'])
  return (
    <Stack direction="row" component="output" sx={{ gap: 1 }}>
      <Avatar sx={{ width: 32, height: 32, bgcolor: 'primary.main' }}>
        <SmartToy fontSize="small" />
      </Avatar>
      <Box>
        <Box sx={box}>
          <Stack direction="row" sx={{ gap: 0.75, mb: 1 }} aria-hidden>
            {[0, 0.2, 0.4].map((delay) => (
              <Box key={delay} sx={{ ...dot, animationDelay: `${delay}s` }} />
            ))}
          </Stack>
          <Typography sx={{ fontWeight: 500 }}>
            {t('aiCoach.typing', 'AI Coach is analyzing your data...')}
          </Typography>
          <Typography variant="caption" color="textSecondary" component="p">
            {t('aiCoach.waitTime', 'This may take up to a minute.')}
          </Typography>
          <Typography variant="caption" color="textSecondary" component="p">
            {t(
              'aiCoach.navigateAway',
              'You can navigate away - your answer will be waiting when you return.',
            )}
          </Typography>
        </Box>
        <Typography variant="caption" color="textSecondary">
          {t('aiCoach:title', 'AI Racing Coach')}
        </Typography>
      </Box>
    </Stack>
  )
}

/**
 * Each dot peaks at 30% of the 1.4 s cycle and rests from 60% on. With delays of 0, 0.2 and 0.4 s
 * the first peaks come at 0.42, 0.62 and 0.82 s, which makes a wave.
 */
const swell = keyframes`
  0%, 60%, 100% { opacity: 0.3; transform: scale(0.8) }
  30% { opacity: 1; transform: none }
`
const dot = {
  width: 8,
  height: 8,
  borderRadius: '50%',
  bgcolor: 'primary.main',
  animation: `${swell} 1.4s ease-in-out infinite`,
}
const box = { px: 2, py: 1.5, borderRadius: '4px 16px 16px 16px', bgcolor: 'var(--navy-50)' }
