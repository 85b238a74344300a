import { Box, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import mark from '@/client/ui/logo/logo-plain.svg'
import { AccountCard } from '../card/AccountCard'
import { AuthLanguageSwitcher } from './AuthLanguageSwitcher'
import { AuthLogo } from '../card/AuthLogo'

type Props = { className: string; subtitle: string; children: ReactNode }

/** Layout shared by the sign-in and the registration page. */
export const FrontDoor = ({ className, subtitle, children }: Props) => (
  <AccountCard
    className={className}
    corner={
      <>
        <Box aria-hidden sx={watermark} />
        <AuthLanguageSwitcher />
      </>
    }
  >
    <AuthLogo style={{ width: 100, height: 100, alignSelf: 'center' }} />
    <Typography variant="h1" sx={{ mt: 2, textAlign: 'center' }}>
      Dovezido
    </Typography>
    <Typography color="text.secondary" sx={{ mt: 0.5, mb: 3, textAlign: 'center' }}>
      {subtitle}
    </Typography>
    {children}
  </AccountCard>
)

/** The logo is a white image; used as a CSS mask it can have any colour. */
const watermark = {
  position: 'fixed',
  inset: 0,
  zIndex: -1,
  opacity: 0.035,
  bgcolor: 'primary.main',
  transform: 'rotate(-14deg)',
  mask: `url("${mark}") -8vh 22vh / 100vh no-repeat`,
}
