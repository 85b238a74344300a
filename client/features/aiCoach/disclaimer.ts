const key = 'aiCoachDisclaimerAccepted'

/** Whether somebody on this device has read what the coach is, and what he is not. */
export const hasAcceptedAiCoachDisclaimer = () => localStorage.getItem(key) === 'true'

export const acceptAiCoachDisclaimer = () => localStorage.setItem(key, 'true')
