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
  const { aside, actionButton, ...header } = rest
  // an empty list offers the same button itself
  const isOffered =
    typeof empty === 'object' && !!empty.onAction && Array.isArray(reads.data) && !reads.data.length
  return (
    <>
      <PageHeader {...header} actionButton={isOffered ? undefined : actionButton}>
        {aside}
      </PageHeader>
      <Loaded {...{ reads, empty, skeleton, failure, notFound, isFresh }}>{children}</Loaded>
    </>
  )
}
