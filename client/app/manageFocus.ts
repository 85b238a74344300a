import { isBeforeFirstInteraction } from '@/client/ui/screen/isBeforeFirstInteraction'
import { scrollClearOfBars } from './scrollClearOfBars'

/*
 * Focus management for keyboards and screen readers. When the focused element is removed or
 * disabled, the browser moves the focus to the body: the next Tab starts at the top of the page,
 * and a screen reader falls silent. This file moves the focus to the closest useful element
 * instead.
 */

/** Elements that can get the focus. Not text fields, which would open the keyboard of a phone. */
const controls = 'a[href], button, summary, [tabindex="0"]:not(input, textarea)'

/** How long a disabled button may take before its neighbour gets the focus, in milliseconds. */
const patience = 1000

type LastFocus = {
  element: HTMLElement
  /** The element, or the one that is now in its place. */
  place: Element
}

/**
 * The element focused last in each layer, the current layer at the end. A layer is a child of the
 * body: the page, or a dialog above it.
 */
const lastFocus = new Map<Element, LastFocus>()
/** A disabled button, and the neighbour that has the focus until it is enabled again. */
let substitute: { from: HTMLElement; to: HTMLElement } | undefined
let isHeadingAwaited = false
/**
 * After going back: the address of the screen before. Its link gets the focus as soon as it is
 * rendered.
 */
let returnedFrom: string | undefined
let lastHeading: string | undefined
let patienceTimer: ReturnType<typeof setTimeout> | undefined

const isFocusLost = () => !document.activeElement || document.activeElement === document.body

const isFocusable = (element: Element) =>
  element.isConnected &&
  !element.matches(':disabled') &&
  !element.closest('[inert], [aria-hidden=true]') &&
  element.checkVisibility({ visibilityProperty: true })

function focus(element: HTMLElement) {
  if (!element.matches(`${controls}, input, textarea, select`)) element.tabIndex = -1
  element.focus({ preventScroll: true })
}

/**
 * The first control in the next row or beside a disabled button, otherwise the heading above it.
 */
function neighbourOf({ element, place }: LastFocus) {
  const around = element.isConnected ? place.parentElement : place
  if (around && !around.matches('main, [role=dialog], :has(main, h1)')) {
    const near = [around, ...around.querySelectorAll(controls)]
    const control = near.find((other) => other.matches(controls) && isFocusable(other))
    if (control instanceof HTMLElement) return control
  }
  const part = place.closest('section, form, [role=dialog], main')
  const heading = part?.querySelector<HTMLElement>('h1, h2, h3')
  return heading ?? document.querySelector<HTMLElement>('h1')
}

/** `hasWaited`: the element was disabled for too long, so its neighbour gets the focus. */
function restoreFocus(hasWaited: boolean) {
  for (const layer of lastFocus.keys()) if (!layer.isConnected) lastFocus.delete(layer)
  const last = [...lastFocus.values()].at(-1)
  if (!last || !isFocusLost() || isHeadingAwaited) return // the next screen will focus its heading
  const { element } = last
  if (isFocusable(element)) return focus(element)
  if (element.isConnected && !hasWaited) {
    patienceTimer ??= setTimeout(() => {
      patienceTimer = undefined
      restoreFocus(true)
    }, patience)
    return
  }
  if (element.matches('h1')) return focusHeading() // a loading screen has replaced it
  const neighbour = neighbourOf(last)
  if (!neighbour) return
  focus(neighbour)
  if (element.isConnected) substitute = { from: element, to: neighbour }
}

function focusLinkBack() {
  const address = CSS.escape(returnedFrom ?? '')
  const link = document.querySelector<HTMLElement>(`main a[href="${address}"]`)
  if (!link) return
  returnedFrom = undefined
  focus(link)
}

/**
 * Focuses the heading of a new screen. After going back, `from` is the address of the screen
 * before: the link to it gets the focus once it is rendered.
 */
export function focusNewScreen(from?: string) {
  const isTaken = document.activeElement?.closest('input, textarea, select, [role=dialog]')
  if (isTaken) return // by a dialog, or a field with `autoFocus`
  if (isBeforeFirstInteraction()) return
  focusHeading()
  returnedFrom = from
}

/** A focused heading is read aloud, which tells the user that the screen has changed. */
export function focusHeading() {
  const heading = document.querySelector('h1')
  isHeadingAwaited = !heading
  if (heading) focus(heading)
}

/**
 * Sets the title of the document to the heading, for tabs, the browser's history and screen
 * readers.
 */
function updateTitle() {
  const heading = document.querySelector('h1')?.textContent
  if (!heading || heading === lastHeading) return
  lastHeading = heading
  document.title = `${heading} · Dovezido`
}

function onMutations(changes: MutationRecord[]) {
  for (const { removedNodes, nextSibling, previousSibling, target } of changes)
    for (const removed of removedNodes)
      for (const last of lastFocus.values())
        if (removed.contains(last.place) && target instanceof Element) {
          const beside = [nextSibling, previousSibling].find((node) => node instanceof Element)
          last.place = beside ?? target
        }
  updateTitle()
  if (isHeadingAwaited) focusHeading()
  if (returnedFrom) focusLinkBack()
  if (substitute && isFocusable(substitute.from)) {
    if (document.activeElement === substitute.to) focus(substitute.from)
    substitute = undefined
  }
  if (isFocusLost() && lastFocus.size) requestAnimationFrame(() => restoreFocus(false))
}

function rememberFocus(target: EventTarget | null) {
  if (!(target instanceof HTMLElement)) return
  const layer = [...document.body.children].find((child) => child.contains(target))
  if (!layer) return
  lastFocus.delete(layer)
  lastFocus.set(layer, { element: target, place: target })
  isHeadingAwaited = false
  if (!target.matches('h1')) returnedFrom = undefined
  scrollClearOfBars(target)
}

/** A click on an empty part of the page removes the focus on purpose: it is not restored. */
function forgetOnBlur() {
  setTimeout(() => {
    const last = [...lastFocus.values()].at(-1)
    if (isFocusLost() && last && isFocusable(last.element)) lastFocus.clear()
  })
}

/**
 * Starts focus management and keeps the document's title up to date. Returns a function that stops
 * both.
 */
export function manageFocus() {
  const observer = new MutationObserver(onMutations)
  observer.observe(document.body, {
    subtree: true,
    childList: true,
    characterData: true,
    attributeFilter: ['disabled'],
  })
  const onFocus = (event: FocusEvent) => rememberFocus(event.target)
  document.addEventListener('focusin', onFocus)
  document.addEventListener('focusout', forgetOnBlur)
  updateTitle()
  if (!isFocusLost()) rememberFocus(document.activeElement)
  return () => {
    observer.disconnect()
    document.removeEventListener('focusin', onFocus)
    document.removeEventListener('focusout', forgetOnBlur)
    lastFocus.clear()
  }
}
