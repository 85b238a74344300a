const key = 'aiCoachDisclaimerAccepted'

/** Whether the disclaimer has been accepted on this device. */
export const hasAcceptedAiCoachDisclaimer = () => localStorage.getItem(key) === 'true'

export const acceptAiCoachDisclaimer = () => localStorage.setItem(key, 'true')
