/*
 * Builds the setups page for riders and mechanics alike; the role chooses the base address, the
 * texts and which list is drawn. Screen receives the query as `reads` and hands the loaded setups
 * to the function given as its child. A single dialog state serves the add button, the empty state
 * and the edit action of both lists, and its props drive the form at the bottom. Archiving is
 * wired only into the rider's list.
 */
import Add from '@mui/icons-material/Add'
import CompareArrows from '@mui/icons-material/CompareArrows'
import Tune from '@mui/icons-material/Tune'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { useIsForMechanic } from '@/client/state/useIsForMechanic'
import { Figures } from '@/client/ui/figures/Figures'
import { Screen } from '@/client/ui/screen/Screen'
import { useDeletion } from '@/client/ui/dialogs/useDeletion'
import { SetupFormGlass } from '../SetupFormGlass'
import { setupService, type AnySetup, useAnySetups } from '../setupService'
import { FilteredSetups } from './FilteredSetups'
import { motorcyclesOf, ridersOf } from './SetupFilters'
import { SetupList } from './SetupList'
import { useCreatableMotorcycles } from './useCreatableMotorcycles'
import { useSetupDialog } from './useSetupDialog'

/** The rider's setups; for a mechanic, those that riders share. */
export default function SetupsListPageGlass() {
  const { t } = useTranslation('setups')
  const navigate = useNavigate()
  const isForMechanic = useIsForMechanic()
  // The lists and the compare button build their addresses on this, so a mechanic stays below
  // `/shared/setups`.
  const home = isForMechanic ? '/shared/setups' : '/setups'
  const setups = useAnySetups()
  const dialog = useSetupDialog()
  const creatable = useCreatableMotorcycles()
  const archiving = useArchiving()
  const addText = t('addSetupButton', 'Add Setup')
  // An undefined list sets no limit, while an empty one forbids adding: undefined gives true, `[]`
  // gives false, one motorcycle gives true. The same value hides the button and the action of the
  // empty state.
  const mayAdd = !creatable || creatable.length > 0

  // The archive question and the form stand beside Screen, not within its child function, so they
  // do not depend on a list being drawn.
  return (
    <>
      <Screen
        label={isForMechanic ? t('navigation:sharedGarage', 'Shared Garage') : undefined}
        title={t('pageTitle', 'Motorcycle Setups')}
        intro={
          isForMechanic
            ? t('viewingSharedSetups', 'Viewing setups shared with you by riders')
            : t('pageSubtitle', 'Manage your motorcycle configurations and settings')
        }
        actionButton={mayAdd ? { text: addText, icon: <Add />, onClick: dialog.add } : undefined}
        secondaryButton={
          setups.data?.length
            ? {
                text: t('comparison.compareSetups', 'Compare Setups'),
                icon: <CompareArrows />,
                onClick: () => void navigate(`${home}/compare`),
              }
            : undefined
        }
        reads={setups}
        failure={t('fetchErrorPrefix', 'Error fetching setups: ')}
        empty={{
          icon: <Tune />,
          title: t('emptyTable', 'No setups found.'),
          ...(mayAdd && { actionLabel: addText, onAction: dialog.add }),
        }}
      >
        {(all) =>
          isForMechanic ? (
            <>
              <SharedFigures setups={all} />
              <FilteredSetups setups={all} home={home} onEdit={dialog.edit} />
            </>
          ) : (
            <SetupList setups={all} home={home} onEdit={dialog.edit} onArchive={archiving.ask} />
          )
        }
      </Screen>
      {archiving.question}
      <SetupFormGlass {...dialog.props} sharedMotorcycles={creatable} />
    </>
  )
}

/**
 * Runs archiving through the shared deletion dialog, with `archive` in the place of the removing
 * call. The page needs both parts of the result: `ask` goes to the list as its handler, and
 * `question` must be rendered for the dialog to appear.
 */
function useArchiving() {
  const { t } = useTranslation('setups')
  return useDeletion<AnySetup>({
    remove: setupService.archive,
    title: t('tooltip.archiveSetup', 'Archive Setup'),
    // The name travels separately, since the message below is the same for every setup.
    nameOf: ({ name }) => name,
    message: () => t('archiveConfirm', 'Are you sure you want to archive this setup?'),
    confirm: t('tooltip.archiveSetup', 'Archive Setup'),
    isArchive: true,
    deleted: t('archiveSuccess', 'Setup archived'),
    failed: t('archiveMutationErrorPrefix', 'Error archiving setup: '),
  })
}

/** Counts all shared setups, regardless of the filters. */
function SharedFigures({ setups }: { setups: AnySetup[] }) {
  const { t } = useTranslation('setups')
  return (
    <Figures
      figures={[
        { label: t('totalSetups', 'Total Setups'), value: setups.length },
        { label: t('riders', 'Riders'), value: ridersOf(setups).length },
        { label: t('motorcycles', 'Motorcycles'), value: motorcyclesOf(setups).length },
      ]}
    />
  )
}
