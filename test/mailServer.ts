import { once } from 'node:events'
import { type AddressInfo, createServer } from 'node:net'

/** A fake SMTP server that stores its mails, or refuses them while `isBusy`. */
export async function startMailServer() {
  const mails: string[] = []
  const state = { isBusy: false }
  const server = createServer((socket) => {
    let letter: string | undefined
    const answer = (line: string) => socket.write(`${line}\r\n`)
    answer(state.isBusy ? '421 Come back later' : '220 Ready')
    socket.setEncoding('utf8').on('data', (text: string) => {
      if (letter === undefined) {
        if (/^DATA/i.test(text)) letter = ''
        return answer(letter === undefined ? '250 Yes' : '354 Go on')
      }
      letter += text
      if (!letter.endsWith('\r\n.\r\n')) return
      mails.push(letter.replaceAll('=\r\n', '')) // joins lines that were wrapped for sending
      letter = undefined
      answer('250 Taken')
    })
  }).listen(0, '127.0.0.1')
  await once(server, 'listening')
  const { port } = server.address() as AddressInfo // an address with a port, not a pipe
  return { url: `smtp://127.0.0.1:${port}`, mails, state, close: () => server.close() }
}
