export const shortestPassword = 8

// Only ASCII letters and digits count, not accented letters and digits of other scripts.

export const hasUppercaseLetter = (text: string) => /[A-Z]/.test(text)

export const hasLowercaseLetter = (text: string) => /[a-z]/.test(text)

export const hasDigit = (text: string) => /[0-9]/.test(text)
