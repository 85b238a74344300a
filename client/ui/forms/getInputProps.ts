/** For fields built without the kit: large on phones, the label always above. */
export const getInputProps = (isPhone = false) => ({
  size: isPhone ? ('medium' as const) : ('small' as const),
  slotProps: { inputLabel: { shrink: true } },
})
