import { Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'

/** Stands wherever the catalogue is shown: riders set pressures by what they read. */
export function SampleDataNote() {
  const { t } = useTranslation('tires')
  return (
    <Typography variant="caption" component="p" color="textSecondary" sx={{ my: 1.5 }}>
      {t(
        'sampleData',
        'Sample data: makers, tires and figures are invented. Set your pressures by what the maker of your tires says.',
      )}
    </Typography>
  )
}
