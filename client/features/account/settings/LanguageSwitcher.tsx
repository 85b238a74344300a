import { useTranslation } from 'react-i18next'
import { changeLanguage } from '@/client/i18n/i18n'
import { logger } from '@/client/api/log'
import { SelectField } from '@/client/ui/SelectField'
import { baseCode } from '../signIn/languages'

export function LanguageSwitcher() {
  const { t, i18n } = useTranslation('settings')

  function change(code: string) {
    logger('LanguageSwitcher').info(`Changing language to: ${code}`)
    void changeLanguage(code)
  }

  return (
    <SelectField
      id="language-select"
      label={t('languageSwitcher.label', 'Language')}
      options={[
        { value: 'en', label: t('languageSwitcher.english', 'English') },
        { value: 'pl', label: t('languageSwitcher.polish', 'Polish') },
        { value: 'de', label: t('languageSwitcher.german', 'German') },
        { value: 'es', label: t('languageSwitcher.spanish', 'Spanish') },
      ]}
      value={baseCode(i18n.language)}
      onChange={({ target }) => change(target.value)}
    />
  )
}
