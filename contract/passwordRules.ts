export const shortestPassword = 8

// Accented letters and the digits of other scripts count for none of these.

export const hasUppercaseLetter = (text: string) => /[A-Z]/.test(text)

export const hasLowercaseLetter = (text: string) => /[a-z]/.test(text)

export const hasDigit = (text: string) => /[0-9]/.test(text)
