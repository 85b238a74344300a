/*
 * Shows the facts of a motorcycle as panels of labels and values. Model data and parts each build
 * a list of pairs, and one common panel renders them, with room for extra content below the rows.
 * The components only read the motorcycle they are given; texts for missing values are chosen
 * here, before the rows are rendered.
 */
import { Box, Card, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { CardRow } from '@/client/ui/tables/CardRow'
import { formatDistance } from '@/client/ui/formats/unitFormatters'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import type { Motorcycle } from '@/contract/motorcycles'

/** Lays out the panels in columns. */
export const FactColumns = ({ children }: { children: ReactNode }) => (
  <Box sx={columns}>{children}</Box>
)

/**
 * One column on small screens and three from `lg` on. Panels start at the top and keep their own
 * height instead of stretching to the tallest. The minimum of 0 lets a column become narrower than
 * its content.
 */
const columns = {
  display: 'grid',
  gap: 2,
  mb: 2,
  alignItems: 'start',
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', lg: 'repeat(3, minmax(0, 1fr))' },
}

type FactsProps = {
  title: string
  /**
   * Labels are used as React keys, so they must be unique within a panel.
   */
  facts: [label: string, value: ReactNode][]
  children?: ReactNode
}

/** A panel with labels and values. */
const Facts = ({ title, facts, children }: FactsProps) => (
  <Card component="section" sx={{ px: 2.5, py: '18px' }}>
    <Typography variant="h6" component="h2" sx={{ mb: 1 }}>
      {title}
    </Typography>
    {facts.map(([label, value]) => (
      <CardRow key={label} label={label} value={value} />
    ))}
    {children}
  </Card>
)

type Props = { motorcycle: Motorcycle; oilService?: ReactNode; children?: ReactNode }

/** Model, odometer and oil service. */
export function MotorcycleDetails({ motorcycle, oilService, children }: Props) {
  const { t, i18n } = useTranslation('motorcycles')
  const { distanceUnit } = useUnits()
  const { nickname, productionYear, variant, odometer } = motorcycle
  const missing = t('common:value.notAvailable', 'Not available')
  // Computed even without a reading, but used below only if the odometer is a number. A reading of
  // 0 therefore counts as known and is shown as a distance.
  const distance = formatDistance(odometer, distanceUnit, i18n.language)
  // The nickname has to stay first, because the row is removed by position if there is none. A
  // year of 0 or an empty variant counts as not available.
  const facts: [string, ReactNode][] = [
    [t('detailTabs.labelNickname', 'Nickname:'), nickname],
    [t('detailTabs.labelMake', 'Make:'), motorcycle.bikeMake],
    [t('detailTabs.labelModel', 'Model:'), motorcycle.bikeModel],
    [t('detailTabs.labelYear', 'Year:'), productionYear || missing],
    [t('detailTabs.labelVariant', 'Variant:'), variant || missing],
    [t('detailTabs.labelOdometer', 'Odometer:'), typeof odometer === 'number' ? distance : missing],
  ]
  // Added at the end, so the position of the nickname does not change. Without a value the row is
  // left out, unlike year or variant, which say that they are missing.
  if (oilService) facts.push([t('detailTabs.labelNextOilService', 'Next Oil Service:'), oilService])
  return (
    <Facts
      title={t('detailTabs.sectionTitleDetails', 'Motorcycle Details')}
      facts={nickname ? facts : facts.slice(1)}
    >
      {children}
    </Facts>
  )
}

/** Parts, suspension and notes. */
export function MotorcycleParts({ motorcycle }: { motorcycle: Motorcycle }) {
  const { t } = useTranslation('motorcycles')
  // Replaces empty and missing parts as well as the saved word, so the user sees it translated.
  // The comparison is exact: 'Stock' with a capital would be shown as it was entered.
  const stock = t('common:value.stock', 'Stock')
  /** The forms save 'stock' for a part that was never changed. */
  const named = (part?: string | null) => (part && part !== 'stock' ? part : stock)
  // A fragment, so that inside `FactColumns` each panel becomes a grid item of its own. Notes have
  // no rows, only content that keeps its line breaks and may break long words; without notes the
  // whole panel is left out.
  return (
    <>
      <Facts
        title={t('detailTabs.sectionTitleComponents', 'Components')}
        facts={[
          [t('detailTabs.labelBrakeCalipers', 'Brake Calipers:'), named(motorcycle.brakeCalipers)],
          [t('detailTabs.labelBrakePads', 'Brake Pads:'), named(motorcycle.brakePads)],
          [t('detailTabs.labelChain', 'Chain:'), named(motorcycle.chain)],
          [t('detailTabs.labelEcu', 'ECU:'), named(motorcycle.ecu)],
          [t('detailTabs.labelExhaustSystem', 'Exhaust System:'), named(motorcycle.exhaustSystem)],
          [t('detailTabs.labelThrottle', 'Throttle:'), named(motorcycle.throttle)],
        ]}
      />
      <Facts
        title={t('detailTabs.sectionTitleSuspension', 'Suspension')}
        facts={[
          [
            t('detailTabs.labelFrontSuspensionMake', 'Front Suspension Make:'),
            named(motorcycle.frontSuspensionMake),
          ],
          [
            t('detailTabs.labelFrontSuspensionModel', 'Front Suspension Model:'),
            named(motorcycle.frontSuspensionModel),
          ],
          [
            t('detailTabs.labelRearSuspensionMake', 'Rear Suspension Make:'),
            named(motorcycle.rearSuspensionMake),
          ],
          [
            t('detailTabs.labelRearSuspensionModel', 'Rear Suspension Model:'),
            named(motorcycle.rearSuspensionModel),
          ],
        ]}
      />
      {motorcycle.notes && (
        <Facts title={t('detailTabs.sectionTitleNotes', 'Notes')} facts={[]}>
          <Box sx={{ whiteSpace: 'pre-wrap', overflowWrap: 'anywhere' }}>{motorcycle.notes}</Box>
        </Facts>
      )}
    </>
  )
}
