import SportsMotorsports from '@mui/icons-material/SportsMotorsports'
import { NativeSelect } from '@mui/material'
import { useTranslation } from 'react-i18next'
import type { EnduranceRaceRider } from '@/contract/enduranceRaces'
import { Fact } from './PlannedWork'

type Props = {
  riders: EnduranceRaceRider[]
  value?: string
  onChange: (riderId: string) => void
}

/** Selects the next rider, who may differ from the planned one, for example after a crash. */
export function RiderChoice({ riders, value = '', onChange }: Props) {
  const { t } = useTranslation('enduranceRaces')
  const names = new Map(riders.map(({ riderId, rider }) => [riderId, rider.name]))
  return (
    <Fact icon={<SportsMotorsports />}>
      <NativeSelect
        value={value}
        onChange={({ target }) => onChange(target.value)}
        inputProps={{ 'aria-label': t('live.rider', 'Rider'), style: clear }}
        sx={choice}
      >
        {!names.has(value) && <option value="">–</option>}
        {[...names].map(([id, name]) => (
          <option key={id} value={id}>
            {name}
          </option>
        ))}
      </NativeSelect>
    </Fact>
  )
}

const choice = { minHeight: 44, font: 'inherit' }
/** Padding, so that a short name does not touch the arrow. Long names fade out under it. */
const clear = { paddingRight: 44 }
