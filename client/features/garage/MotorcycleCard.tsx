/*
 * Shows one motorcycle as a card with its name, a line of details and, where the data is given, an
 * oil service bar, the owner and the odometer. With `navigateTo` the name becomes a link that is
 * stretched over the whole card, while the buttons in `actions` are raised above it and stay
 * clickable. `RecordName` wraps these buttons and receives the id of the heading.
 */
import { Box, Card, Link, Stack, Typography } from '@mui/material'
import { type ReactNode, useId } from 'react'
import { useTranslation } from 'react-i18next'
import { Link as RouterLink } from 'react-router'
import { CardRow } from '@/client/ui/tables/CardRow'
import { RecordName } from '@/client/ui/tables/recordName'
import { OilServiceIndicator } from './OilServiceIndicator'

type Props = {
  nickname?: string | null
  make: string
  model: string
  year?: number | null
  /** Further details for the line under the name. */
  variant?: string | null
  /** For mechanics, who see the motorcycles of several riders. */
  ownerName?: string
  /**
   * Null or undefined hides the row, whereas 0 is shown. The reading is rounded to one decimal and
   * loses a trailing zero: 1234.56 becomes 1234.6, and 1200 stays 1200.
   */
  odometer?: number | null
  odometerUnit?: string
  /**
   * The bar needs an interval above 0. If the odometer is unknown, the bar counts it as 0.
   */
  oilService?: { lastOilChangeOdometer: number; oilChangeInterval: number }
  navigateTo?: string
  /** Buttons on the card. */
  actions?: ReactNode
}

/** Summary card of a motorcycle. All distances are in `odometerUnit`. */
export function MotorcycleCard({ odometer, odometerUnit = 'km', oilService, ...props }: Props) {
  const { t, i18n } = useTranslation('motorcycles')
  const { nickname, make, model, ownerName, navigateTo, actions } = props
  const nameId = useId()
  // `||` rather than `??`, so that an empty nickname also falls back to make and model.
  const name = nickname || `${make} ${model}`

  return (
    <Card className="motorcycle-card" sx={card}>
      <Stack direction="row" sx={{ justifyContent: 'space-between', gap: 1 }}>
        <Box sx={{ minWidth: 0, overflowWrap: 'anywhere' }}>
          <Typography id={nameId} variant="h3" component="h2" sx={{ fontSize: '1.125rem' }}>
            {navigateTo ? (
              <Link component={RouterLink} to={navigateTo} underline="none" sx={wholeCard}>
                {name}
              </Link>
            ) : (
              name
            )}
          </Typography>
          <Typography color="text.secondary">{describe(props)}</Typography>
        </Box>
        {actions && (
          <Stack direction="row" sx={{ alignItems: 'flex-start', zIndex: 1 }}>
            <RecordName value={{ ids: nameId, isLink: !!navigateTo }}>{actions}</RecordName>
          </Stack>
        )}
      </Stack>
      {oilService && oilService.oilChangeInterval > 0 && (
        <Box sx={{ mt: 2, mb: 1 }}>
          <OilServiceIndicator
            currentOdometer={odometer ?? 0}
            unit={odometerUnit}
            {...oilService}
          />
        </Box>
      )}
      <Box sx={{ mt: 'auto', pt: 1 }}>
        {ownerName && <CardRow label={t('owner', 'Owner')} value={ownerName} />}
        {odometer !== null && odometer !== undefined && (
          <CardRow
            label={t('odometer', 'Odometer')}
            value={`${Number(odometer.toFixed(1)).toLocaleString(i18n.language)} ${odometerUnit}`}
          />
        )}
      </Box>
    </Card>
  )
}

/** "Yamaha YZF-R6 · 2020 · Race build", without the parts that the nickname already contains. */
const describe = ({ nickname, make, model, year, variant }: Props) =>
  [nickname && `${make} ${model}`, year, variant].filter(Boolean).join(' · ') || ' '

/**
 * `position: 'relative'` ties the `::after` area of the link to this card; without it the area
 * would stretch over some outer element. The column layout lets `mt: 'auto'` push the last rows to
 * the bottom of a stretched card.
 */
const card = { position: 'relative', display: 'flex', flexDirection: 'column', px: 2.5, py: '18px' }

/** The link covers the whole card; buttons lie above it. */
const wholeCard = {
  color: 'inherit',
  '&::after': { content: '""', position: 'absolute', inset: 0 },
}
