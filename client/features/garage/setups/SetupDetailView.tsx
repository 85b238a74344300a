/*
 * Lays out the same five parts of a setup in two ways. The list of parts is built once per render;
 * phones get each entry as a folding panel, wider screens get a row of tabs with just the selected
 * content below it. The position in the list ties everything together, as it is both the tab value
 * and the choice of the panel that starts open.
 */
import { Box, Tab, Tabs } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useIsPhone } from '@/client/ui/theme/breakpoints'
import { useTab } from '@/client/ui/screen/useTab'
import type { Setup } from '@/contract/setups'
import { columns } from './detailColumns'
import { FoldingPanel } from './FoldingPanel'
import {
  BasicSettings,
  Brakes,
  Geometry,
  Miscellaneous,
  MotorcycleInformation,
  Notes,
} from './SetupParts'
import { SetupSuspensionPanel } from './SetupSuspensionPanel'

/** The content of a setup in tabs, on phones in collapsible panels. */
export function SetupDetailView({ setup }: { setup: Setup }) {
  const { t } = useTranslation('setups')
  const isPhone = useIsPhone()
  // An index into parts. It is read before the phone branch returns because hooks must run in the
  // same order on each render, even though phones don't use it.
  const [selected, setSelected] = useTab<number>(0)
  // Reordering the entries changes which index belongs to which tab and which panel phones open
  // first. Phones skip the motorcycle information in the first part.
  const parts = [
    {
      title: t('detail.tab.overview', 'Overview'),
      content: (
        <Box sx={columns}>
          <BasicSettings setup={setup} />
          {!isPhone && <MotorcycleInformation setup={setup} />}
        </Box>
      ),
    },
    {
      title: t('detail.tab.suspension', 'Suspension'),
      content: <SetupSuspensionPanel setup={setup} extendedData={setup.extendedData} />,
    },
    { title: t('detail.tab.geometry', 'Geometry'), content: <Geometry setup={setup} /> },
    {
      title: t('detail.tab.misc', 'Miscellaneous'),
      content: (
        <Box sx={columns}>
          <Brakes setup={setup} />
          <Miscellaneous setup={setup} />
        </Box>
      ),
    },
    { title: t('detail.tab.notes', 'Notes'), content: <Notes setup={setup} /> },
  ]

  if (isPhone)
    return parts.map(({ title, content }, index) => (
      <FoldingPanel key={title} title={title} isOpenAtFirst={index === 0}>
        {content}
      </FoldingPanel>
    ))
  // The tabs carry no value of their own, so MUI reports their position: clicking Geometry yields
  // 2, and parts[2] is shown. An index beyond the list shows no content instead of failing.
  return (
    <>
      <Tabs
        value={selected}
        onChange={(_event, next: number) => setSelected(next)}
        aria-label={t('detailPage.sectionDetails', 'Details')}
        sx={{ mb: 2 }}
      >
        {parts.map(({ title }) => (
          <Tab key={title} label={title} />
        ))}
      </Tabs>
      {parts[selected]?.content}
    </>
  )
}
