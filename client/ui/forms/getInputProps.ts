/** Size and label position of all text fields, also for those built with MUI directly. */
export const getInputProps = (isPhone = false) => ({
  size: isPhone ? ('medium' as const) : ('small' as const),
  slotProps: { inputLabel: { shrink: true } },
})
