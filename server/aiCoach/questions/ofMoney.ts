import type { Topic } from './topics'

/** What a question about money says: "what did it cost?", "how much did I pay?" */
export const ofMoney: Topic[] = ['fee', 'priced', 'spent']
