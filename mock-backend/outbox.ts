import type { Message } from './frame'

interface SentMessage extends Message {
  at: string
}

const LIMIT = 500

/** Keeps e-mails and text messages in memory, newest first, instead of sending them. */
export const createOutbox = (now: () => Date) => {
  let messages: SentMessage[] = []
  return {
    send: (message: Message) => {
      messages = [{ ...message, at: now().toISOString() }, ...messages].slice(0, LIMIT)
    },
    list: () => messages,
    clear: () => {
      messages = []
    },
  }
}

export type Outbox = ReturnType<typeof createOutbox>
