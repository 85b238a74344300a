import { isBeforeFirstInteraction } from '@/client/ui/screen/isBeforeFirstInteraction'
import { uncover } from './uncover'

/*
 * Whoever has no mouse, or does not see the page, is where the focus is. It falls to nowhere when what has
 * it goes or is disabled; the next press of Tab would begin at the top, and a screen reader falls silent.
 */

/** What can be pressed. A text field that took the focus by itself would open a phone's keyboard. */
const controls = 'a[href], button, summary, [tabindex="0"]:not(input, textarea)'

/** How long a button may be disabled before the focus goes on, in milliseconds. */
const patience = 1000

type Hold = {
  element: HTMLElement
  /** It, or what stands where it was. */
  place: Element
}

/** What had the focus last, on the page and in each dialog over it: by the child of the body, the latest last. */
const holds = new Map<Element, Hold>()
/** What was disabled, and who has the focus in its stead. */
let lent: { from: HTMLElement; to: HTMLElement } | undefined
let isHeadingAwaited = false
/** The address that somebody came back from. Its link has the focus, once the list is there. */
let wayThere: string | undefined
let windowName: string | undefined
let patienceTimer: ReturnType<typeof setTimeout> | undefined

const isNowhere = () => !document.activeElement || document.activeElement === document.body

const canHold = (element: Element) =>
  element.isConnected &&
  !element.matches(':disabled') &&
  !element.closest('[inert], [aria-hidden=true]') &&
  element.checkVisibility({ visibilityProperty: true })

function give(element: HTMLElement) {
  if (!element.matches(`${controls}, input, textarea, select`)) element.tabIndex = -1
  element.focus({ preventScroll: true })
}

/** The first thing to press in the next row, or beside what is disabled; else the heading over it. */
function neighbourOf({ element, place }: Hold) {
  const around = element.isConnected ? place.parentElement : place
  if (around && !around.matches('main, [role=dialog], :has(main, h1)')) {
    const near = [around, ...around.querySelectorAll(controls)]
    const control = near.find((other) => other.matches(controls) && canHold(other))
    if (control instanceof HTMLElement) return control
  }
  const part = place.closest('section, form, [role=dialog], main')
  const heading = part?.querySelector<HTMLElement>('h1, h2, h3')
  return heading ?? document.querySelector<HTMLElement>('h1')
}

/** `isOver`: what is still disabled will stay so. */
function restore(isOver: boolean) {
  for (const layer of holds.keys()) if (!layer.isConnected) holds.delete(layer)
  const hold = [...holds.values()].at(-1)
  if (!hold || !isNowhere() || isHeadingAwaited) return // a screen on its way has a heading
  const { element } = hold
  if (canHold(element)) return give(element)
  if (element.isConnected && !isOver) {
    patienceTimer ??= setTimeout(() => {
      patienceTimer = undefined
      restore(true)
    }, patience)
    return
  }
  if (element.matches('h1')) return goToHeading() // of a screen that is still being drawn
  const neighbour = neighbourOf(hold)
  if (!neighbour) return
  give(neighbour)
  if (element.isConnected) lent = { from: element, to: neighbour }
}

function goToWayThere() {
  const link = document.querySelector<HTMLElement>(`main a[href="${CSS.escape(wayThere ?? '')}"]`)
  if (!link) return
  wayThere = undefined
  give(link)
}

/** A new screen is there. `left`: the address that somebody comes back from. */
export function arrive(left?: string) {
  const isTaken = document.activeElement?.closest('input, textarea, select, [role=dialog]')
  if (isTaken) return // by a first field that asked for it
  if (isBeforeFirstInteraction()) return
  goToHeading()
  wayThere = left
}

/** The heading has the focus: that is how one hears, and sees, where one is. */
export function goToHeading() {
  const heading = document.querySelector('h1')
  isHeadingAwaited = !heading
  if (heading) give(heading)
}

/** The window is called like its screen: tabs, history and screen readers tell it by that. */
function nameWindow() {
  const heading = document.querySelector('h1')?.textContent
  if (!heading || heading === windowName) return
  windowName = heading
  document.title = `${heading} · Dovezido`
}

function follow(changes: MutationRecord[]) {
  for (const { removedNodes, nextSibling, previousSibling, target } of changes)
    for (const gone of removedNodes)
      for (const hold of holds.values())
        if (gone.contains(hold.place) && target instanceof Element) {
          const beside = [nextSibling, previousSibling].find((node) => node instanceof Element)
          hold.place = beside ?? target
        }
  nameWindow()
  if (isHeadingAwaited) goToHeading()
  if (wayThere) goToWayThere()
  if (lent && canHold(lent.from)) {
    if (document.activeElement === lent.to) give(lent.from)
    lent = undefined
  }
  if (isNowhere() && holds.size) requestAnimationFrame(() => restore(false))
}

function take(target: EventTarget | null) {
  if (!(target instanceof HTMLElement)) return
  const layer = [...document.body.children].find((child) => child.contains(target))
  if (!layer) return
  holds.delete(layer)
  holds.set(layer, { element: target, place: target })
  isHeadingAwaited = false
  if (!target.matches('h1')) wayThere = undefined
  uncover(target)
}

/** A press beside everything takes the focus away on purpose. */
function drop() {
  setTimeout(() => {
    const hold = [...holds.values()].at(-1)
    if (isNowhere() && hold && canHold(hold.element)) holds.clear()
  })
}

/** Keeps the focus somewhere and in sight, and names the window, until it is told to end. */
export function keepFocus() {
  const observer = new MutationObserver(follow)
  observer.observe(document.body, {
    subtree: true,
    childList: true,
    characterData: true,
    attributeFilter: ['disabled'],
  })
  const takeNext = (event: FocusEvent) => take(event.target)
  document.addEventListener('focusin', takeNext)
  document.addEventListener('focusout', drop)
  nameWindow()
  if (!isNowhere()) take(document.activeElement)
  return () => {
    observer.disconnect()
    document.removeEventListener('focusin', takeNext)
    document.removeEventListener('focusout', drop)
    holds.clear()
  }
}
