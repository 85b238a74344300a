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

/** Who rides next. Whoever was planned may have crashed. */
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
/** Where a long name fades out under the arrow, a short one stays clear of it. */
const clear = { paddingRight: 44 }
