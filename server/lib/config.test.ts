import { expect, test } from 'vitest'
import { readConfig } from './config'

test.each([
  ['PORT', 'abc'],
  ['PORT', '70000'],
  ['DATABASE', '/no/such/folder/data.sqlite'],
  ['PUBLIC_URL', 'app.example.com'],
  ['PAGE_ORIGIN', 'https://app.example.com/garage'],
  ['API_BASE_URL', 'https://api.example.com'],
  ['BEHIND_PROXY', '1'],
  ['SECRET', 'x'],
  ['ADMIN_PASSWORD', 'abc'],
  ['SMTP_URL', 'foo'],
  ['DOCUMENTS_MB', 'lots'],
  ['STREET_TILES', 'http://tiles.example.com/{z}/{x}/{y}.png'],
])('%s=%s ends the start with a sentence that names it', (name, value) => {
  expect(() => readConfig({ [name]: value })).toThrow(
    new RegExp(`^${name}: (must|needs|The) `, 'i'),
  )
})

test('what is left empty or ends in a stroke is understood', () => {
  const config = readConfig({
    PORT: '',
    SMTP_URL: '',
    WEATHER_URL: '',
    PUBLIC_URL: 'https://app.example.com/',
    PAGE_ORIGIN: 'https://app.example.com/',
    API_BASE_URL: 'https://api.example.com/api/',
  })
  expect(config).toMatchObject({
    port: 3000,
    smtpUrl: undefined,
    weather: { url: '', archiveUrl: '' },
    publicUrl: 'https://app.example.com',
    pageOrigin: 'https://app.example.com',
    client: { API_BASE_URL: 'https://api.example.com/api' },
  })
})
