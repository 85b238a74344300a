import { Box, Button, type ButtonProps } from '@mui/material'

type Props = Pick<ButtonProps, 'variant' | 'color' | 'onClick' | 'loading'> & {
  /** Begins with its sign: "🏁 END STINT". */
  text: string
  subtitle: string
  /** The one that comes next. */
  isMain?: boolean
}

/** Hit with a glove on, read at arm's length. */
export function BigButton({ text, subtitle, isMain = false, ...button }: Props) {
  const [sign, ...words] = text.split(' ')
  return (
    <Button fullWidth {...button} sx={isMain ? main : second}>
      <Box component="span" sx={{ fontSize: isMain ? '2rem' : '1.25rem', lineHeight: 1 }}>
        {sign}
      </Box>
      <span>
        <Box component="span" sx={isMain ? mainWords : { display: 'block', fontSize: '1rem' }}>
          {words.join(' ')}
        </Box>
        <Box component="span" sx={{ display: 'block', fontWeight: 500, lineHeight: 1.2 }}>
          {subtitle}
        </Box>
      </span>
    </Button>
  )
}

const both = { gap: 2, textAlign: 'left', lineHeight: 1.3 }
const main = { ...both, minHeight: { xs: 84, lg: 112 }, borderRadius: 3 }
const second = { ...both, minHeight: 64, borderWidth: 2, borderRadius: 3 }
const mainWords = {
  display: 'block',
  typography: 'h1',
  color: 'inherit',
  fontSize: { xs: '2.25rem', lg: '3rem' },
  fontWeight: 400,
  lineHeight: 1,
  letterSpacing: '.02em',
}
