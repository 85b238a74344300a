/*
 * Listens for pastes on the whole document, so one mounted hook covers its inputs and textareas.
 * The handler only compares lengths and shows a notice; the paste itself is left to the browser.
 */
import { useSnackbar } from 'notistack'
import { useEffect } from 'react'
import { useTranslation } from 'react-i18next'

const isField = (target: EventTarget | null) =>
  target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement

/** Browsers drop the end of a pasted text that is longer than its field allows: whoever pastes is told. */
export function useCutPasteNotice() {
  const { t } = useTranslation('common')
  const { enqueueSnackbar } = useSnackbar()
  useEffect(() => {
    function onPaste({ target, clipboardData }: ClipboardEvent) {
      // A field without a limit has a maxLength of -1.
      if (!isField(target) || target.maxLength < 0) return
      const { value, selectionStart, selectionEnd, maxLength } = target
      // The paste replaces the selection, so only the rest counts. With 8 characters, 3 of them
      // selected, 5 are kept; pasting 10 more makes 15, which is too long for a field of 12.
      const kept = value.length - ((selectionEnd ?? 0) - (selectionStart ?? 0))
      const length = kept + (clipboardData?.getData('text').length ?? 0)
      if (length > maxLength)
        enqueueSnackbar(
          t('error.pasteCut', 'The end is missing: only {{most}} characters fit here.', {
            most: maxLength,
          }),
          { variant: 'warning' },
        )
    }
    document.addEventListener('paste', onPaste)
    return () => document.removeEventListener('paste', onPaste)
  }, [enqueueSnackbar, t])
}
