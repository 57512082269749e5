export interface SocketEvents {
  onOpen: () => void;
  onMessage: (text: unknown) => void;
  /** The line is gone, or there never was one. */
  onLost: () => void;
}

export interface MessageSocket {
  /** Throws unless the line is open. */
  send(text: string): void;
  close(): void;
}

/** A line on which both sides send texts at any time. */
export interface MessageSockets {
  open(address: string, events: SocketEvents): MessageSocket;
}

export const messageSockets: MessageSockets = {
  open(address, { onOpen, onMessage, onLost }) {
    const socket = new WebSocket(address);
    socket.onopen = onOpen;
    socket.onmessage = ({ data }) => onMessage(data);
    // An error is always followed by the end.
    socket.onclose = onLost;
    return {
      send(text) {
        if (socket.readyState !== WebSocket.OPEN)
          throw new Error(`The line is in state ${socket.readyState}`);
        socket.send(text);
      },
      close: () => socket.close(),
    };
  },
};
