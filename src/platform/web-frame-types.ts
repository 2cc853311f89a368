import type { Ref } from 'react';

export interface WebFrameHandle {
  stopLoading: () => void;
  reload: () => void;
}

export interface WebFrameProps {
  address: string;
  /** Sent with the request for that address. */
  headers?: Record<string, string>;
  /** Runs in the page before its content. */
  script: string;
  softwareLayer: boolean;
  /** Also for every later page that is opened inside. */
  onLoadStart: () => void;
  onLoadEnd: () => void;
  onError: (description: string) => void;
  /** With the address of the page that sent it, which need not be the one that was opened. */
  onMessage: (text: string, sender: string) => void;
  ref: Ref<WebFrameHandle>;
}
