import { Skeleton } from '@mui/material'
import { type ComponentProps, type ReactNode, useState } from 'react'
import { HeaderSlot } from './headerSlot'
import { Loaded, type LoadedProps } from '../loading/Loaded'
import { PageHeader } from './PageHeader'

type Props<Data> = Omit<ComponentProps<typeof PageHeader>, 'children' | 'slotRef'> &
  LoadedProps<Data> & {
    /** Chips and further buttons in the header. */
    aside?: ReactNode
  }

/** A screen that loads data. Title and back button are also visible while loading and after an error. */
export function Screen<Data>(props: Props<Data>) {
  const { reads, children, empty, skeleton, failure, notFound, isFresh, ...rest } = props
  const { aside, actionButton, secondaryButton, ...header } = rest
  // the empty state of a list has a button of its own, which the header must not repeat
  const isOffered =
    typeof empty === 'object' && !!empty.onAction && Array.isArray(reads.data) && !reads.data.length
  const isSecond = isOffered && secondaryButton?.text === empty.actionLabel
  const otherButton = actionButton && { ...actionButton, variant: 'outlined' as const }
  const buttons = isSecond
    ? { actionButton: otherButton }
    : { actionButton: isOffered ? undefined : actionButton, secondaryButton }
  // a skeleton keeps the height of the line while the subtitle is loading
  const isLoading = 'subtitle' in header && reads.data === undefined && !reads.error
  const subtitle = header.subtitle || (isLoading && <Skeleton width={180} />)
  return (
    <WithHeader header={{ ...header, ...buttons, subtitle, children: aside }}>
      <Loaded {...{ reads, empty, skeleton, failure, notFound, isFresh }}>{children}</Loaded>
    </WithHeader>
  )
}

type WithHeaderProps = { header: ComponentProps<typeof PageHeader>; children: ReactNode }

/** A component of its own, so that setting the slot does not render the whole screen a second time. */
function WithHeader({ header, children }: WithHeaderProps) {
  const [slot, setSlot] = useState<HTMLElement | null>(null)
  return (
    <>
      <PageHeader {...header} slotRef={setSlot} />
      <HeaderSlot value={slot}>{children}</HeaderSlot>
    </>
  )
}
