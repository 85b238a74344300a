/** Leaves the page for another of ours: everything starts anew there. Tests put their own in its place. */
export const loadPage = (path: string) => window.location.assign(path)
