/**
 * Whether the user has not interacted with the page since it was loaded. Screen readers announce the title
 * of such a page themselves, so focusing its heading would only show a focus ring.
 */
export const isBeforeFirstInteraction = () => navigator.userActivation?.hasBeenActive === false
