import { Box, Stack, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { AuthLogo } from './AuthLogo'

type Props = {
  className: string
  /** Shown under the logo; without a title there is no logo either. */
  title?: string
  subtitle?: string
  children: ReactNode
  /** Shown at the top right of the page, outside of the card. */
  corner?: ReactNode
}

/**
 * Layout of the pages before the sign-in: a card in the middle, on phones at the bottom, in reach
 * of the thumb.
 */
export const AccountCard = ({ className, title, subtitle, children, corner }: Props) => (
  <Box className={className} sx={page}>
    <Box component="header" sx={{ minHeight: 48, justifySelf: 'end' }}>
      {corner}
    </Box>
    <Stack component="main" className="glass-panel" sx={card}>
      {title && (
        <>
          <AuthLogo style={{ width: 72, height: 72, alignSelf: 'center' }} />
          <Typography variant="h1" sx={{ my: 2, textAlign: 'center', textWrap: 'balance' }}>
            {title}
          </Typography>
        </>
      )}
      {subtitle && (
        <Typography color="text.secondary" sx={{ mb: 2, textAlign: 'center' }}>
          {subtitle}
        </Typography>
      )}
      {children}
    </Stack>
  </Box>
)

const page = {
  display: 'grid',
  gridTemplateRows: { xs: '1fr auto', sm: 'auto 1fr' },
  gap: 2,
  minHeight: '100dvh',
  p: 2,
}
const card = {
  width: '100%',
  maxWidth: 420,
  placeSelf: 'center',
  px: { xs: 2.5, sm: 4 },
  py: { xs: 3, sm: 4 },
}
