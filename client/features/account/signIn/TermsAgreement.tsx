import { Checkbox, FormControl, FormControlLabel, FormHelperText, Link } from '@mui/material'
import type { ReactNode } from 'react'
import { Trans, useTranslation } from 'react-i18next'
import { env } from '@/client/api/env'

type Props = { accepted: boolean; error: boolean; onChange: (isAccepted: boolean) => void }

export function TermsAgreement({ accepted, error, onChange }: Props) {
  const { t } = useTranslation('auth')
  const { termsUrl, privacyUrl } = env()
  return (
    <FormControl error={error}>
      <FormControlLabel
        control={<Checkbox checked={accepted} onChange={(_, isAccepted) => onChange(isAccepted)} />}
        label={
          <Trans
            t={t}
            i18nKey="register.termsAgreement"
            defaults="I agree to the <termsLink>Terms of Service</termsLink> and <privacyLink>Privacy Policy</privacyLink>"
            components={{
              termsLink: <OutsideLink url={termsUrl} />,
              privacyLink: <OutsideLink url={privacyUrl} />,
            }}
          />
        }
      />
      {error && (
        <FormHelperText role="alert">
          {t(
            'register.termsRequired',
            'You must agree to the Terms of Service and Privacy Policy to create an account',
          )}
        </FormHelperText>
      )}
    </FormControl>
  )
}

/** The words alone where this installation names no address. */
const OutsideLink = ({ url, children }: { url?: string; children?: ReactNode }) =>
  url ? (
    <Link href={url} target="_blank" rel="noopener noreferrer">
      {children}
    </Link>
  ) : (
    children
  )
