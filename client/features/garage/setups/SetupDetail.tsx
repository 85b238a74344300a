/*
 * Shows one setup, addressed by the id in the route, and lets those who may edit it open the form.
 * The loaded record feeds the heading, the edit button and the body, while the dialog state from
 * useSetupDialog drives a SetupFormGlass that is mounted next to the screen. After a save the page
 * moves on if the stored record has another id. Attribution closes the body with who created and
 * changed the record, and when.
 */
import Edit from '@mui/icons-material/Edit'
import { Box } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useNavigate, useParams } from 'react-router'
import { selectUser } from '@/client/api/authSlice'
import { useAppSelector } from '@/client/state/store'
import { formatDateTime } from '@/client/ui/formats/calendarDay'
import { Panel } from '@/client/ui/screen/Panel'
import { RiderChip } from '@/client/ui/tables/RiderChip'
import { Screen } from '@/client/ui/screen/Screen'
import type { Setup } from '@/contract/setups'
import { personName } from '../owners'
import { SetupFormGlass } from '../SetupFormGlass'
import { mayEditSetup, useAnySetup } from '../setupService'
import { columns } from './detailColumns'
import { Facts } from './DetailPanel'
import { SetupDetailView } from './SetupDetailView'
import { ArchivedWarning, useReadTexts } from './setupNotices'
import { motorcycleOf } from './setupText'
import { useCreatableMotorcycles } from './useCreatableMotorcycles'
import { useSetupDialog } from './useSetupDialog'

/** Details of a setup, for its rider and mechanics. */
export default function SetupDetail() {
  const { t } = useTranslation('setups')
  const { id } = useParams()
  const navigate = useNavigate()
  // Undefined when no user is in the store; mayEditSetup gets it as it is.
  const userId = useAppSelector(selectUser)?.id
  const reads = useAnySetup(id)
  const dialog = useSetupDialog()
  const motorcycles = useCreatableMotorcycles()
  // Undefined until the read has delivered, so everything outside the body of Screen needs a
  // fallback: the title falls back to a general one, and the edit button is left out. The body
  // function has its own setup parameter, which hides this one and needs no such check.
  const setup = reads.data

  return (
    <>
      <Screen
        label={t('heroLabel', 'SETUPS')}
        title={setup?.name ?? t('detailPage.title', 'Setup')}
        subtitle={setup && motorcycleOf(setup)}
        aside={<RiderChip rider={setup?.rider} />}
        actionButton={
          setup && mayEditSetup(setup, userId)
            ? {
                text: t('detailPage.editButton', 'Edit Setup'),
                variant: 'outlined',
                icon: <Edit />,
                // The button exists only when setup is loaded and editable, so the dialog gets a
                // real record here.
                onClick: () => dialog.edit(setup),
              }
            : undefined
        }
        reads={reads}
        {...useReadTexts()}
      >
        {(setup) => (
          <>
            {setup.isArchived && <ArchivedWarning />}
            <SetupDetailView setup={setup} />
            <Attribution setup={setup} />
          </>
        )}
      </Screen>
      <SetupFormGlass
        {...dialog.props}
        sharedMotorcycles={motorcycles}
        onSubmitSuccess={(stored) => {
          // A save may report no record, or one with another id than the address. Only in the
          // second case does the page move to that record. Replacing the history entry keeps the
          // back button from returning to the former id.
          if (stored && stored.id !== id) void navigate(`../${stored.id}`, { replace: true })
        }}
      />
    </>
  )
}

/** Author and date. */
function Attribution({ setup }: { setup: Setup }) {
  const { t, i18n } = useTranslation('setups')
  // The two persons may be missing, and personName then gets an empty object instead of null. The
  // dates follow the language currently chosen in i18n.
  const { createdBy, lastModifiedBy, createdAt, updatedAt } = setup
  return (
    <Box sx={{ ...columns, mt: 2 }}>
      <Panel title={t('detailPage.sectionAttribution', 'Attribution')}>
        <Facts
          facts={[
            [t('detailPage.labelCreatedBy', 'Created By'), personName(createdBy ?? {})],
            [
              t('detailPage.labelLastModifiedBy', 'Last Modified By'),
              personName(lastModifiedBy ?? {}),
            ],
            [t('detailPage.labelCreated', 'Created: '), formatDateTime(createdAt, i18n.language)],
            [
              t('detailPage.labelLastUpdated', 'Last Updated: '),
              formatDateTime(updatedAt, i18n.language),
            ],
          ]}
        />
      </Panel>
    </Box>
  )
}
