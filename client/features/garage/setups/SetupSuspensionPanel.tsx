/*
 * Shows fork and shock in one panel each, from the same template. A table with an entry for each
 * end holds what differs, namely titles, built-in parts and extra facts, and the rendering loops
 * over it. Compression, rebound and spring come from the setup through SuspensionFigures, the
 * parts from its motorcycle, and the other settings from extendedData.
 */
import { Box } from '@mui/material'
import { useTranslation } from 'react-i18next'
import type { Setup, SetupExtendedData } from '@/contract/setups'
import { columns } from './detailColumns'
import { DetailGroup, DetailPanel, Facts } from './DetailPanel'
import { SuspensionFigures } from './SetupFigures'

/**
 * The extended data is a prop of its own, and the extra facts are read from it alone, not from
 * setup.extendedData. A caller has to pass the data that matches the setup.
 */
type Props = { setup: Setup; extendedData: SetupExtendedData | null | undefined }

/** Parts and settings of fork and shock, side by side. */
export function SetupSuspensionPanel({ setup, extendedData }: Props) {
  const { t } = useTranslation('setups')
  // Either end may be absent, or the whole suspension object; the facts then carry undefined
  // values.
  const { front, rear } = extendedData?.suspension ?? {}
  // The exact type of end matters, as SuspensionFigures builds field names from it. The facts
  // differ because oil height and type are kept for the fork only, and ride height for the shock
  // only.
  const ends = [
    {
      end: 'front' as const,
      title: t('detail.section.frontSuspension', 'Front Suspension'),
      component: [setup.motorcycle?.frontSuspensionMake, setup.motorcycle?.frontSuspensionModel],
      facts: [
        [t('detail.label.preload', 'Preload'), front?.preload],
        [t('detail.label.oilHeight', 'Oil Height'), front?.oilHeight],
        [t('detail.label.oilType', 'Oil Type'), front?.oilType],
      ] as [string, unknown][],
    },
    {
      end: 'rear' as const,
      title: t('detail.section.rearSuspension', 'Rear Suspension'),
      component: [setup.motorcycle?.rearSuspensionMake, setup.motorcycle?.rearSuspensionModel],
      facts: [
        [t('detail.label.preload', 'Preload'), rear?.preload],
        [t('detail.label.rideHeight', 'Ride Height'), rear?.rideHeight],
      ] as [string, unknown][],
    },
  ]
  // The component group appears if make or model is known. A null make with the model "X" gives
  // "X" without a leading space, and equal values collapse into one.
  return (
    <Box sx={columns}>
      {ends.map(({ end, title, component, facts }) => (
        <DetailPanel key={end} title={title}>
          {component.some(Boolean) && (
            <DetailGroup title={t('detail.label.component', 'Component')}>
              {[...new Set(component)].filter(Boolean).join(' ') /* not "stock stock" */}
            </DetailGroup>
          )}
          <DetailGroup title={t('detail.label.settings', 'Settings')}>
            <SuspensionFigures setup={setup} end={end} />
            <Facts facts={facts} />
          </DetailGroup>
        </DetailPanel>
      ))}
    </Box>
  )
}
