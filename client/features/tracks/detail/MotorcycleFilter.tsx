/*
 * Lets the rider limit the analytics to one motorcycle. It holds no state: the parent passes the
 * choice in and receives the id of the next one.
 */
import { useTranslation } from 'react-i18next'
import { motorcycleName } from '@/client/features/garage/motorcycleName'
import { SelectField } from '@/client/ui/forms/SelectField'
import type { Motorcycle } from '@/contract/motorcycles'
import { Panel } from '@/client/ui/screen/Panel'

type Props = {
  motorcycles: Motorcycle[]
  /**
   * The whole motorcycle, not just its id, because the helper text shows its name. Undefined
   * stands for no filter: the field then has an empty value and the helper text is left out.
   */
  chosen: Motorcycle | undefined
  /** Receives an empty string for all motorcycles. */
  onChoose: (id: string) => void
}

export function MotorcycleFilter({ motorcycles, chosen, onChoose }: Props) {
  const { t } = useTranslation('tracks')
  return (
    <Panel title={t('detail.analyticsTab.filterByMotorcycle', 'Filter by Motorcycle')}>
      <SelectField
        label={t('common:selectMotorcycle', 'Select Motorcycle')}
        placeholder={t('detail.analyticsTab.allMotorcycles', 'All Motorcycles')}
        options={motorcycles.map((each) => ({ value: each.id, label: motorcycleName(each) }))}
        value={chosen?.id ?? ''}
        onChange={({ target }) => onChoose(target.value)}
        helperText={
          chosen &&
          t('detail.analyticsTab.showingDataFor', 'Showing data for: {{motorcycle}}', {
            motorcycle: motorcycleName(chosen),
          })
        }
        sx={{ maxWidth: { sm: 420 } }}
      />
    </Panel>
  )
}
