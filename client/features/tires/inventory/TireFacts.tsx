/*
 * Two read-only panels with the facts of a tire, one for what it is and one for how much it has
 * been used. Both take the whole tire and format it for the user's language, and the usage panel
 * also applies the user's units. Empty optional values appear as a dash or, for the price, not at
 * all.
 */
import { Chip } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { formatDay } from '@/client/ui/formats/calendarDay'
import { CardRow } from '@/client/ui/tables/CardRow'
import { amountText, getCurrencySymbol } from '@/client/ui/formats/currencyFormat'
import { Panel } from '@/client/ui/screen/Panel'
import { formatDistance } from '@/client/ui/formats/unitFormatters'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import type { Tire } from '@/contract/tires'
import { useTireWords } from '../useTireWords'

/**
 * The keys have to cover each status of the contract, because the chip looks its colour up without
 * a fallback.
 */
const statusColours = { New: 'success', Used: 'warning', Retired: 'error' } as const

type Props = { tire: Tire }

/**
 * `||` turns both null and an empty text into a dash. Orientation and type use `??` and replace
 * only null or undefined; their dash passes through `word` like a real value.
 */
export function GeneralInformation({ tire }: Props) {
  const { t } = useTranslation('tires')
  const word = useTireWords()
  return (
    <Panel title={t('detail.generalInfo', 'General Information')}>
      <CardRow
        label={t('field.status', 'Status')}
        value={<Chip label={word(tire.status)} color={statusColours[tire.status]} />}
      />
      <CardRow label={t('field.make', 'Make')} value={tire.make} />
      <CardRow label={t('field.model', 'Model')} value={tire.model} />
      <CardRow label={t('form.label.compound', 'Compound')} value={tire.compound || '-'} />
      <CardRow label={t('field.size', 'Size')} value={tire.size || '-'} />
      <CardRow
        label={t('field.orientation', 'Orientation')}
        value={word(tire.orientation ?? '-')}
      />
      <CardRow label={t('field.type', 'Type')} value={word(tire.type ?? '-')} />
      <CardRow label={t('form.label.dot', 'DOT Code')} value={tire.dot || '-'} />
    </Panel>
  )
}

/**
 * The price row is left out for null and for 0. The double negation matters there: a bare 0 before
 * `&&` would be rendered by React as the text "0". Laps have no such condition, so an unused tire
 * shows 0.
 */
export function UsageInformation({ tire }: Props) {
  const { t, i18n } = useTranslation('tires')
  // The distance is kept in kilometres, as toDraft sends it, and is turned into the user's unit
  // only for display.
  const { distanceUnit, displayCurrency } = useUnits()
  return (
    <Panel title={t('detail.usageInfo', 'Usage Information')}>
      <CardRow label={t('field.totalLaps', 'Total Laps')} value={tire.laps} />
      <CardRow
        label={t('field.totalDistance', 'Total Distance')}
        value={formatDistance(tire.distance, distanceUnit, i18n.language)}
      />
      <CardRow
        label={t('field.purchaseDate', 'Purchase Date')}
        value={formatDay(tire.createdAt, i18n.language)}
      />
      {!!tire.purchasePrice && (
        <CardRow
          label={t('field.purchasePrice', 'Purchase Price')}
          value={getCurrencySymbol(displayCurrency) + amountText(tire.purchasePrice)}
        />
      )}
    </Panel>
  )
}
