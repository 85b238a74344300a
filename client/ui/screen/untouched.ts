/**
 * Whether nothing has been pressed since the page was loaded. Screen readers announce such a page by its title.
 * To focus a heading then would only draw the browser's focus ring around it.
 */
export const isUntouched = () => navigator.userActivation?.hasBeenActive === false
