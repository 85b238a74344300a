import Edit from '@mui/icons-material/Edit'
import { Box } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate, useParams } from 'react-router'
import { formatMoment } from '@/client/ui/calendarDay'
import { LoadingState } from '@/client/ui/LoadingState'
import { PageHeader } from '@/client/ui/PageHeader'
import type { Setup } from '@/contract/setups'
import { personName } from '../owners'
import { SetupFormGlass } from '../SetupFormGlass'
import { useSetup } from '../setupService'
import { columns } from './detailColumns'
import { DetailPanel, Facts } from './DetailPanel'
import { SetupDetailView } from './SetupDetailView'
import { ArchivedWarning, SetupReadFailure } from './setupNotices'
import { makeAndModel } from './sheet'
import { useSetupDialog } from './useSetupDialog'

export default function SetupDetail() {
  const { id } = useParams()
  const setup = useSetup(id)
  if (setup.isPending) return <LoadingState />
  if (setup.isError) return <SetupReadFailure error={setup.error} onRetry={setup.refetch} />
  return <Detail setup={setup.data} />
}

function Detail({ setup }: { setup: Setup }) {
  const { t } = useTranslation('setups')
  const navigate = useNavigate()
  const isFirstPage = useLocation().key === 'default' // nothing lies behind it to go back to
  const dialog = useSetupDialog()
  const { isArchived } = setup

  return (
    <>
      <PageHeader
        label={t('heroLabel', 'SETUPS')}
        title={setup.name}
        subtitle={makeAndModel(setup)}
        onBack={isFirstPage ? undefined : () => void navigate(-1)}
        actionButton={
          isArchived
            ? undefined
            : {
                text: t('detailPage.editButton', 'Edit Setup'),
                variant: 'outlined',
                icon: <Edit />,
                onClick: () => dialog.edit(setup),
              }
        }
      />
      {isArchived && <ArchivedWarning />}
      <SetupDetailView setup={setup} />
      <Attribution setup={setup} />
      <SetupFormGlass
        {...dialog.props}
        onSubmitSuccess={(stored) => {
          if (stored.id !== setup.id) void navigate(`/setups/${stored.id}`, { replace: true })
        }}
      />
    </>
  )
}

/** Who wrote the sheet, and when. */
function Attribution({ setup }: { setup: Setup }) {
  const { t, i18n } = useTranslation('setups')
  const { createdBy, lastModifiedBy, createdAt, updatedAt } = setup
  return (
    <Box sx={{ ...columns, mt: 2 }}>
      <DetailPanel title={t('detailPage.sectionAttribution', 'Attribution')}>
        <Facts
          facts={[
            [t('detailPage.labelCreatedBy', 'Created By'), personName(createdBy ?? {})],
            [
              t('detailPage.labelLastModifiedBy', 'Last Modified By'),
              personName(lastModifiedBy ?? {}),
            ],
            [t('detailPage.labelCreated', 'Created: '), formatMoment(createdAt, i18n.language)],
            [
              t('detailPage.labelLastUpdated', 'Last Updated: '),
              formatMoment(updatedAt, i18n.language),
            ],
          ]}
        />
      </DetailPanel>
    </Box>
  )
}
