export interface SocketEvents {
  onOpen: () => void;
  onMessage: (text: unknown) => void;
  /** Called when the connection closes or couldn't be opened. */
  onLost: () => void;
}

export interface MessageSocket {
  /** Sends a text. Throws if the connection isn't open. */
  send(text: string): void;
  close(): void;
}

export interface MessageSockets {
  open(address: string, events: SocketEvents): MessageSocket;
}

export const messageSockets: MessageSockets = {
  open(address, { onOpen, onMessage, onLost }) {
    const socket = new WebSocket(address);
    socket.onopen = onOpen;
    socket.onmessage = ({ data }) => onMessage(data);
    // A close event follows every error, so errors need no handler.
    socket.onclose = onLost;
    return {
      send(text) {
        if (socket.readyState !== WebSocket.OPEN)
          throw new Error(`The WebSocket isn’t open. Its state is ${socket.readyState}`);
        socket.send(text);
      },
      close: () => socket.close(),
    };
  },
};
