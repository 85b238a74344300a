/*
 * Compares a rider's best dry lap with the best wet one in a small panel. The laps arrive as
 * numbers; lapText writes them out, and wetDifference supplies both the signed text and the flag
 * that picks the colour.
 */
import WaterDrop from '@mui/icons-material/WaterDrop'
import WbSunny from '@mui/icons-material/WbSunny'
import { Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { CardRow } from '@/client/ui/tables/CardRow'
import { lapText } from '../lapText'
import { Panel } from '@/client/ui/screen/Panel'
import { wetDifference } from './trackFigures'

type Props = { dryBest: number | undefined; wetBest: number | undefined }

/** Difference between the best laps in the wet and in the dry. */
export function WeatherCard({ dryBest, wetBest }: Props) {
  const { t, i18n } = useTranslation('tracks')
  // One best lap is enough for the panel; 0 counts as none, like undefined.
  if (!dryBest && !wetBest) return null
  // Undefined unless both laps exist, which drops the third row. With 100000 dry and 110500 wet
  // the text is "+0:10.500" in the error colour; equal laps get the success colour.
  const difference = wetDifference(dryBest, wetBest, i18n.language)

  return (
    <Panel title={t('detail.analyticsTab.weatherComparison', 'Wet vs Dry Performance')}>
      <CardRow
        icon={<WbSunny fontSize="small" />}
        label={t('analytics:performanceTrends.dry', 'Dry')}
        value={lapText(dryBest, i18n.language)}
      />
      <CardRow
        icon={<WaterDrop fontSize="small" />}
        label={t('analytics:performanceTrends.wet', 'Wet')}
        value={lapText(wetBest, i18n.language)}
      />
      {difference && (
        <CardRow
          label={t('detail.analyticsTab.difference', 'Difference')}
          value={
            <Typography
              component="span"
              sx={{ fontWeight: 600, color: difference.isSlower ? 'error.main' : 'success.main' }}
            >
              {difference.text}
            </Typography>
          }
        />
      )}
    </Panel>
  )
}
