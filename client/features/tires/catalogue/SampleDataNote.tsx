import { Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'

/**
 * A notice that the catalogue is sample data. Must be shown wherever the catalogue is, because
 * riders set pressures by it.
 */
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
