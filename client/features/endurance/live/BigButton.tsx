import SportsScore from '@mui/icons-material/SportsScore'
import Timer from '@mui/icons-material/Timer'
import TwoWheeler from '@mui/icons-material/TwoWheeler'
import { Box, Button, type ButtonProps } from '@mui/material'
import type { LiveAction } from '@/contract/raceAhead'
import { useActionWords } from './useActionWords'

type Props = Pick<ButtonProps, 'variant' | 'color'> & {
  action: LiveAction
  onClick: () => void
  /** Highlights the action that comes next. */
  isMain?: boolean
}

/** Large enough for gloves, and readable at arm's length. */
export function BigButton({ action, isMain = false, onClick, ...button }: Props) {
  const { text, subtitle } = useActionWords()[action]
  const [sign, ...words] = text.split(' ')
  const Icon = icons[action]
  return (
    <Button
      fullWidth
      {...button}
      // ignores the second click of a double click, which would trigger the next action
      onClick={({ detail }) => detail > 1 || onClick()}
      sx={isMain ? main : second}
    >
      <Icon sx={{ fontSize: isMain ? '2.75rem' : '1.5rem' }} />
      <span>
        <Box
          component="span"
          sx={isMain ? mainWords(text) : { display: 'block', fontSize: '1rem' }}
        >
          {/* the icon is drawn above, because not every device has this emoji */}
          <Box component="span" sx={{ fontSize: 0 }}>
            {sign}{' '}
          </Box>
          {words.join(' ')}
        </Box>
        <Box component="span" sx={{ display: 'block', fontWeight: 500, lineHeight: 1.2 }}>
          {subtitle}
        </Box>
      </span>
    </Button>
  )
}

const icons = {
  startStint: TwoWheeler,
  endStint: SportsScore,
  startPitStop: Timer,
  endPitStop: Timer,
}
const both = { gap: 2, textAlign: 'left', lineHeight: 1.3 }
const main = { ...both, minHeight: { xs: 84, lg: 112 }, borderRadius: 3 }
const second = {
  ...both,
  minHeight: 64,
  borderWidth: 2,
  borderColor: 'currentColor',
  borderRadius: 3,
}
/** Longer texts get a smaller font. */
const mainWords = (text: string) => ({
  display: 'block',
  typography: 'h1',
  color: 'inherit',
  fontSize:
    text.length > 22
      ? { xs: '1.875rem', lg: 'min(2.5rem, 4.8cqw)' }
      : { xs: '2.25rem', lg: 'min(3rem, 6.2cqw)' },
})
