type Message = { id?: number; content?: string };

/**
 * Whether a chat has shown a message already that has just been sent, compared with what stood there `before`: a read may
 * be quicker than the answer to the sending.
 */
export const showsSent = (content: string, now: Message[], before: Message[] = []) =>
  now.some((message) => message.content === content && !before.some(({ id }) => id === message.id));
