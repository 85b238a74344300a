/** What keeps the server from starting, in a sentence for whoever runs it. */
export class StartError extends Error {}
