/*
 * Shows the loaded tires through FilteredTires and holds the state of everything that opens over
 * them: the form, the catalogue and the archive question. One form dialog serves three paths. It
 * opens empty from the add buttons, with default values from a catalogue entry, or with a stored
 * tire from the edit action.
 */
import Add from '@mui/icons-material/Add'
import Tire from '@mui/icons-material/TireRepair'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useIsPhone } from '@/client/ui/theme/breakpoints'
import { Screen } from '@/client/ui/screen/Screen'
import { useDeletion } from '@/client/ui/dialogs/useDeletion'
import type { Tire as TireRecord } from '@/contract/tires'
import { TireCatalogModal } from '../catalogue/TireCatalogModal'
import { TireFormGlass } from '../TireFormGlass'
import { tireService, useTires } from '../tireService'
import { FilteredTires } from './FilteredTires'
import { fromCatalogue } from './tirePrefill'
import { labelledTire } from '../tireText'
import { useTireDialog } from './useTireDialog'

/** The rider's tires, where they can be added, edited and archived. */
export default function TiresListPageGlass() {
  const { t } = useTranslation('tires')
  const isPhone = useIsPhone()
  const tires = useTires()
  // `show` puts the tire in place and opens the dialog, while `props` connects that state to
  // TireFormGlass.
  const dialog = useTireDialog()
  // Kept apart from the form dialog, so closing the catalogue does not touch a form opened from
  // it.
  const [isPicking, setPicking] = useState(false)
  // `ask` starts the archiving of one tire, and `question` has to be rendered on the page for the
  // confirmation to appear.
  const archiving = useArchiving()
  const addText = t('addTireButton', 'Add Tire')

  return (
    <>
      <Screen
        title={t('pageTitle', 'Tires')}
        intro={t('pageSubtitle', 'Track and manage your tire inventory and performance')}
        actionButton={{ text: addText, icon: <Add />, onClick: () => dialog.show() }}
        secondaryButton={{
          text: isPhone
            ? t('catalogShort', 'Catalog')
            : t('viewCatalogButton', 'View Official Catalog'),
          onClick: () => setPicking(true),
        }}
        reads={tires}
        failure={t('fetchErrorPrefix', 'Error fetching tires: ')}
        empty={{
          icon: <Tire />,
          title: t('emptyTable', 'No tires found.'),
          actionLabel: addText,
          // Wrapped so that no argument reaches `show`, which would take whatever it is given as
          // the tire to edit.
          onAction: () => dialog.show(),
        }}
      >
        {(all) => <FilteredTires tires={all} onEdit={dialog.show} onArchive={archiving.ask} />}
      </Screen>
      {archiving.question}
      <TireFormGlass {...dialog.props} />
      <TireCatalogModal
        open={isPicking}
        onClose={() => setPicking(false)}
        onSelect={(entry) => dialog.show(fromCatalogue(entry))}
      />
    </>
  )
}

/**
 * TireRecord is the contract's type under another name, because Tire is the icon in this module.
 * The tire is archived through tireService.archive, and the texts speak of archiving, unlike those
 * on the detail page.
 */
function useArchiving() {
  const { t } = useTranslation('tires')
  return useDeletion<TireRecord>({
    remove: tireService.archive,
    title: t('tooltip.archiveTire', 'Archive Tire'),
    nameOf: labelledTire,
    message: () => t('archiveConfirm', 'Are you sure you want to archive this tire?'),
    confirm: t('tooltip.archiveTire', 'Archive Tire'),
    isArchive: true,
    deleted: t('archiveSuccess', 'Tire archived'),
    failed: t('archiveErrorPrefix', 'Failed to archive tire: '),
  })
}
