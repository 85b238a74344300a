/*
 * Supplies the translated label and description of each permission template, keyed by template
 * name. It is a hook, so it must be called on each render of a component.
 */
import { useTranslation } from 'react-i18next'
import type { PermissionTemplate } from './inviteFormData'

export function useTemplateTexts() {
  const { t } = useTranslation('dataSharing')
  // The `satisfies` at the end makes a template without texts a type error, yet keeps the exact
  // keys and text types for callers.
  return {
    'read-only': {
      label: t('templates.readOnly', 'Read Only'),
      description: t(
        'templates.readOnly.description',
        'Allows the mechanic to view data but not make changes',
      ),
    },
    maintenance: {
      label: t('templates.maintenance', 'Maintenance'),
      description: t(
        'templates.maintenance.description',
        'Allows the mechanic to view data and add maintenance records',
      ),
    },
    'full-access': {
      label: t('templates.fullAccess', 'Full Access'),
      description: t(
        'templates.fullAccess.description',
        'Gives the mechanic complete view and edit access',
      ),
    },
    custom: {
      label: t('templates.custom', 'Custom'),
      description: t(
        'templates.custom.description',
        'Uses the permissions that you choose yourself',
      ),
    },
  } satisfies Record<PermissionTemplate, object>
}
