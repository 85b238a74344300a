/*
 * Offers the permission templates as radio buttons and shows below them what the current choice
 * permits. The component holds no state: it reports the name of the clicked template, and the
 * parent has to pass back both the new name and the permissions that belong to it. The matrix can
 * be edited only while the template is "custom"; for the others it is a read-only preview.
 */
import { FormControlLabel, FormLabel, Radio, RadioGroup, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import type { SharingPermissionFlags } from '@/contract/sharing'
import { PermissionMatrix } from '../permissions/PermissionMatrix'
import type { PermissionTemplate } from './inviteFormData'
import { useTemplateTexts } from './useTemplateTexts'

type Props = {
  selectedTemplate: PermissionTemplate
  onTemplateSelect: (template: PermissionTemplate) => void
  permissions: SharingPermissionFlags
  onPermissionsChange: (changes: Partial<SharingPermissionFlags>) => void
}

export function PermissionTemplateStep({ selectedTemplate, permissions, ...props }: Props) {
  const { t } = useTranslation('dataSharing')
  // The radio buttons follow the key order of the object from `useTemplateTexts`, so reordering
  // its entries reorders the choices.
  const templates = Object.entries(useTemplateTexts())
  // Switches both the heading and the matrix between editing and preview.
  const isCustom = selectedTemplate === 'custom'
  return (
    <>
      <div style={{ width: '100%' }}>
        <FormLabel id="permission-templates">
          {t('templates.title', 'Permission Templates')}
        </FormLabel>
        <RadioGroup
          aria-labelledby="permission-templates"
          value={selectedTemplate}
          onChange={(_event, name) => props.onTemplateSelect(name as PermissionTemplate)} // the value is one of the templates below
        >
          {templates.map(([name, { label, description }]) => (
            <FormControlLabel
              key={name}
              value={name}
              control={<Radio />}
              label={
                <>
                  <Typography component="span" sx={{ fontWeight: 500 }}>
                    {label}
                  </Typography>
                  <Typography component="span" variant="caption" sx={descriptionStyle}>
                    {description}
                  </Typography>
                </>
              }
              sx={{ py: 0.5 }}
            />
          ))}
        </RadioGroup>
      </div>
      <div style={{ width: '100%' }}>
        <Typography variant="h6" component="h3" sx={{ mb: 1 }}>
          {isCustom
            ? t('wizard.step3.customPermissions', 'Custom permissions')
            : t('wizard.step3.templatePreview', 'Template Preview')}
        </Typography>
        <PermissionMatrix
          permissions={permissions}
          onChange={props.onPermissionsChange}
          disabled={!isCustom}
        />
      </div>
    </>
  )
}

/**
 * Declared after the component, which works because it is read only on rendering, when the module
 * has been evaluated.
 */
const descriptionStyle = { display: 'block', color: 'text.secondary' }
