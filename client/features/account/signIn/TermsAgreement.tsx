/*
 * Renders the consent checkbox with its error text, and turns the marked words of the translated
 * label into links. Both the tick and the error are controlled by the parent.
 */
import { Checkbox, FormControl, FormControlLabel, FormHelperText, Link } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { env } from '@/client/api/env'

type Props = { accepted: boolean; error: boolean; onChange: (isAccepted: boolean) => void }

export function TermsAgreement({ accepted, error, onChange }: Props) {
  const { t } = useTranslation('auth')
  return (
    <FormControl error={error}>
      <FormControlLabel
        control={<Checkbox checked={accepted} onChange={(_, isAccepted) => onChange(isAccepted)} />}
        label={withLinks(
          t(
            'register.termsAgreement',
            'I agree to the <termsLink>Terms of Service</termsLink> and <privacyLink>Privacy Policy</privacyLink>',
          ),
        )}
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

/**
 * Turns the marked words into links, or plain text if no address is configured. A general markup
 * parser would be larger than the form.
 */
function withLinks(text: string) {
  const { termsUrl, privacyUrl } = env()
  return text.split(/(<\w+>.*?<\/\w+>)/).map((part) => {
    // For `<termsLink>Terms of Service</termsLink>`, `mark` is "termsLink" and `words` is "Terms
    // of Service". Plain text does not match, and the empty array leaves both undefined.
    const [, mark, words] = /^<(\w+)>(.*)<\//.exec(part) ?? []
    if (!words) return part
    // A mark other than `termsLink` gets the privacy address, so a third link would need its own
    // case here.
    const url = mark === 'termsLink' ? termsUrl : privacyUrl
    if (!url) return words
    return (
      <Link key={mark} href={url} target="_blank" rel="noopener noreferrer">
        {words}
      </Link>
    )
  })
}
