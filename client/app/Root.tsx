import { QueryClientProvider } from '@tanstack/react-query'
import { I18nextProvider } from 'react-i18next'
import { Provider } from 'react-redux'
import { i18n } from '@/client/i18n/i18n'
import { queryClient } from '@/client/state/queryClient'
import { store } from '@/client/state/store'
import { App } from './App'

/** The application with its global contexts: the store, the query cache and the texts. */
export const Root = () => (
  <Provider store={store}>
    <QueryClientProvider client={queryClient}>
      <I18nextProvider i18n={i18n}>
        <App />
      </I18nextProvider>
    </QueryClientProvider>
  </Provider>
)
