import { Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'

/** A notice that the data comes from published figures and was not measured. */
export function ApproximateFigures() {
  const { t } = useTranslation('gearing')
  return (
    <Typography variant="caption" component="p" color="text.secondary" sx={{ mt: 2 }}>
      {t(
        'approximate',
        'Engine figures and gear ratios are approximate: check them against your manual.',
      )}
    </Typography>
  )
}
