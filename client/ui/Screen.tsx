import type { ComponentProps, ReactNode } from 'react'
import { Loaded, type LoadedProps } from './Loaded'
import { PageHeader } from './PageHeader'

type Props<Data> = Omit<ComponentProps<typeof PageHeader>, 'children'> &
  LoadedProps<Data> & {
    /** Chips and further buttons in the header. */
    aside?: ReactNode
  }

/** A screen that reads: its title and the way back stay, whatever becomes of the read. */
export function Screen<Data>(props: Props<Data>) {
  const { reads, children, empty, skeleton, failure, notFound, isFresh, ...rest } = props
  const { aside, actionButton, secondaryButton, ...header } = rest
  // an empty list offers one of the buttons itself
  const isOffered =
    typeof empty === 'object' && !!empty.onAction && Array.isArray(reads.data) && !reads.data.length
  const isSecond = isOffered && secondaryButton?.text === empty.actionLabel
  const otherButton = actionButton && { ...actionButton, variant: 'outlined' as const }
  const buttons = isSecond
    ? { actionButton: otherButton }
    : { actionButton: isOffered ? undefined : actionButton, secondaryButton }
  return (
    <>
      <PageHeader {...header} {...buttons}>
        {aside}
      </PageHeader>
      <Loaded {...{ reads, empty, skeleton, failure, notFound, isFresh }}>{children}</Loaded>
    </>
  )
}
