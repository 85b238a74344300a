import axios from 'axios'
import { env } from './env'

export const apiClient = axios.create({
  baseURL: env().API_BASE_URL || '/api',
  withCredentials: true,
  timeout: 30_000,
  timeoutErrorMessage: 'Request timed out - please try again',
  validateStatus: (status) => status >= 200 && status < 500, // a refusal is an answer too
})
