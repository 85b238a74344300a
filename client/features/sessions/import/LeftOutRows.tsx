import { Alert, Box } from '@mui/material'
import { useTranslation } from 'react-i18next'

/** Lists rows of a file or photo that were not recognised as laps, for the user to check. */
export function LeftOutRows({ rows = [] }: { rows?: string[] }) {
  const { t } = useTranslation('sessions')
  if (!rows.length) return null
  return (
    <Alert severity="warning">
      {t('form.leftOut', 'These rows were not taken over:')}
      <Box component="ul" sx={list} tabIndex={0}>
        {rows.map((row, index) => (
          <li key={index}>{row}</li>
        ))}
      </Box>
    </Alert>
  )
}

const list = { m: 0, pl: 2.5, maxHeight: 120, overflow: 'auto', overflowWrap: 'anywhere' }
