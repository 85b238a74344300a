/*
 * Builds the menu of a mechanic as plain data: two standalone entries, then the groups for shared
 * screens and for work. Labels are translated when the function is called, so it has to run again
 * for another language or a new invitation count. The paths decide what `activePaths` highlights
 * and which groups `leadsTo` expands, and the ids key the icons and the stored state of the
 * groups.
 */
import type { Menu, MenuData } from './menu'

/**
 * Spare Parts has no path and only expands its submenu. The `root` of Inventory catches screens
 * that no path matches: at `/spare-parts/7` neither sub-item matches by path, so `activePaths`
 * falls back to `root` and highlights Inventory. At `/spare-parts/parts-demand` the path of Parts
 * Demand matches, and `root` is not consulted.
 */
export const mechanicMenu = ({ t, invitationCount }: MenuData): Menu => ({
  standalone: [
    { id: 'dashboard', label: t('dashboard', 'Dashboard'), path: '/mechanic/dashboard' },
    { id: 'my-riders', label: t('myRiders', 'My Riders'), path: '/mechanic/riders' },
  ],
  groups: [
    {
      id: 'shared-garage',
      label: t('sharedGarage', 'Shared Garage'),
      items: [
        {
          id: 'shared-motorcycles',
          label: t('sharedMotorcyclesMenu', 'Motorcycles'),
          path: '/shared/motorcycles',
        },
        { id: 'shared-setups', label: t('sharedSetupsMenu', 'Setups'), path: '/shared/setups' },
        {
          id: 'shared-gearing',
          label: t('gearing', 'Gearing Support'),
          path: '/shared/gearing-support',
        },
        {
          id: 'shared-sessions',
          label: t('sharedSessionsMenu', 'Sessions'),
          path: '/shared/sessions',
        },
        { id: 'shared-events', label: t('sharedEventsMenu', 'Events'), path: '/shared/events' },
        {
          id: 'shared-checklists',
          label: t('sharedChecklistsMenu', 'Checklists'),
          path: '/shared/checklists',
        },
      ],
    },
    {
      id: 'work',
      label: t('work', 'Work'),
      items: [
        { id: 'maintenance', label: t('maintenance', 'Maintenance'), path: '/maintenance' },
        {
          id: 'spare-parts',
          label: t('spareParts', 'Spare Parts'),
          subItems: [
            {
              id: 'spare-parts-inventory',
              label: t('sparePartsInventory', 'Inventory'),
              path: '/spare-parts/inventory',
              root: '/spare-parts',
            },
            {
              id: 'spare-parts-demand',
              label: t('sparePartsDemand', 'Parts Demand'),
              path: '/spare-parts/parts-demand',
            },
          ],
        },
        {
          id: 'data-sharing',
          label: t('dataSharing', 'Data Sharing'),
          path: '/sharing',
          badge: invitationCount,
        },
        { id: 'messages', label: t('messages', 'Messages'), path: '/messages' },
      ],
    },
  ],
})
