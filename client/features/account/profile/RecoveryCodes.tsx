import { Alert, Box, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { scrollIntoView } from '../form/scrollIntoView'
import { CopyButton } from './CopyButton'

/**
 * One-time codes for users who lose their phone. Shown only once, since the server stores only
 * hashes.
 */
export function RecoveryCodes({ codes }: { codes: string[] }) {
  const { t } = useTranslation('profile')
  const label = t('security.mfa.recoveryCodeLabel', 'Recovery Code')
  return (
    <>
      <Alert severity="warning" ref={scrollIntoView} sx={{ scrollMarginTop: 16 }}>
        {t(
          'security.mfa.saveRecoveryCodesWarning',
          'Save these recovery codes in a safe place. You will not be shown them again.',
        )}
      </Alert>
      <Typography variant="subtitle2" component="h4">
        {t('security.mfa.recoveryCodesTitle', 'Recovery Codes')}:
      </Typography>
      <Box component="ul" sx={list}>
        {codes.map((code) => (
          <li key={code}>
            <code>{code}</code>
            <CopyButton text={code} label={label} />
          </li>
        ))}
      </Box>
    </>
  )
}

const list = {
  display: 'grid',
  gridTemplateColumns: 'repeat(auto-fill, minmax(180px, 1fr))',
  columnGap: 2,
  width: '100%',
  m: 0,
  p: 0,
  listStyle: 'none',
  '& li': { display: 'flex', alignItems: 'center', justifyContent: 'space-between' },
  '& code': { fontSize: '1rem' },
}
