import type { Transport } from './rpcClient';

const PAUSE_BEFORE_NEXT_TRY = 1000;

/** Opens a new websocket whenever the last one has closed, until the transport itself is closed. */
export const webSocketTransport = (address: string, Socket: typeof WebSocket = WebSocket): Transport => {
  let socket: WebSocket | undefined;
  let isClosed = false;
  let nextTry: ReturnType<typeof setTimeout> | undefined;
  return {
    open: ({ onText, onState }) => {
      const connect = () => {
        const opened = new Socket(address);
        socket = opened;
        opened.onopen = () => onState(true);
        opened.onmessage = ({ data }) => onText(String(data));
        opened.onclose = () => {
          onState(false);
          if (!isClosed) nextTry = setTimeout(connect, PAUSE_BEFORE_NEXT_TRY);
        };
      };
      connect();
    },
    send: (text) => socket?.send(text),
    close: () => {
      isClosed = true;
      clearTimeout(nextTry);
      socket?.close();
    },
  };
};
