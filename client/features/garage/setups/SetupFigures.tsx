/*
 * Renders setup values as large figures with an optional caption and unit. SetupFigures does the
 * layout for any list of figures, and SuspensionFigures fills it with the three values of one end
 * of the motorcycle. Hidden punctuation between the pieces turns the visual grid into readable
 * text, such as "Compression: 12 clicks, Rebound: 10 clicks".
 */
import { Box, Typography } from '@mui/material'
import { visuallyHidden } from '@mui/utils'
import { useTranslation } from 'react-i18next'
import type { Setup } from '@/contract/setups'

/**
 * The value may be text, such as a sprocket pair "15/45". It is rendered without a check, so a 0
 * stays visible, whereas an empty label or unit is left out.
 */
type Figure = { label?: string; value: number | string; unit?: string }

/** Large numbers, readable at arm's length. Screen readers get them as one sentence. */
export const SetupFigures = ({ figures }: { figures: Figure[] }) => (
  <Box sx={figures.length > 1 ? row : undefined}>
    {figures.map(({ label, value, unit }, index) => (
      <Box key={index}>
        {index > 0 && <span style={visuallyHidden}>, </span>}
        {label && (
          <Typography component="span" variant="caption" sx={labelStyle}>
            {label}
            <span style={visuallyHidden}>: </span>
          </Typography>
        )}
        <Typography component="span" variant="h2" className="num" sx={{ fontSize: '2.25rem' }}>
          {value}
        </Typography>
        {unit && (
          <Typography component="span" color="text.secondary">
            {` ${unit}`}
          </Typography>
        )}
      </Box>
    ))}
  </Box>
)

/**
 * Used only for more than one figure; a single one takes the normal flow. The minimum of 0 lets
 * the three columns stay equally wide even when a caption is longer than its share.
 */
const row = { display: 'grid', gridTemplateColumns: 'repeat(3, minmax(0, 1fr))', gap: 1 }
const labelStyle = { display: 'block', fontWeight: 500, color: 'text.secondary' }

/** Compression, rebound and spring of the fork or the shock. */
export function SuspensionFigures({ setup, end }: { setup: Setup; end: 'front' | 'rear' }) {
  // The end is the prefix of the field names: "rear" reads rearCompression, rearRebound and
  // rearSpring.
  const { t } = useTranslation('setups')
  const clicks = t('form.units.clicks', 'clicks')
  return (
    <SetupFigures
      figures={[
        {
          label: t('detail.label.compression', 'Compression'),
          value: setup[`${end}Compression`],
          unit: clicks,
        },
        {
          label: t('detail.label.rebound', 'Rebound'),
          value: setup[`${end}Rebound`],
          unit: clicks,
        },
        {
          label: t('detail.label.spring', 'Spring'),
          value: setup[`${end}Spring`],
          unit: t('form.units.nm', 'N·m'),
        },
      ]}
    />
  )
}
