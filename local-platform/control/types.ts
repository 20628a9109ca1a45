import type { BuildSettings } from '@/device/buildSettings/types';

/** Makes matching requests fail, until cleared or `times` is used up. */
export type Fault = {
  /** Absent matches every method. */
  method?: string;
  /** Part of the path with its query, such as "/v3/communities?". */
  path: string;
  /** How many requests it meets; absent means all of them. */
  times?: number;
  /** Milliseconds to wait before anything is answered. */
  delay?: number;
  /** Absent together with `body`: only the delay happens. */
  status?: number;
  /** Sent as it is: a record as JSON, a text unchanged (for a broken body). */
  body?: unknown;
  /** Never answers. */
  hangs?: boolean;
  /** Cuts the connection without an answer. */
  cuts?: boolean;
  /** The route does its work, but a gateway answers in its place. */
  losesAnswer?: boolean;
};

export type ReceivedRequest = {
  method: string;
  host: string;
  path: string;
  headers: Record<string, string | string[] | undefined>;
  body: unknown;
  status?: number;
};

export type ReceivedFrame = { path: string; userId: number; text: string };

export type Received = {
  requests: ReceivedRequest[];
  /** Analytics events in the order in which they came. */
  events: Record<string, unknown>[];
  /** Websocket frames of the app. */
  frames: ReceivedFrame[];
};

/** The control routes by name: what each takes and answers. */
export type Control = {
  /** Signs a member in without a code. */
  'sign-in': { input: { email: string }; answer: { token: string; userId: number } };
  /** The newest one-time code that went to the address. */
  code: { input: { email: string }; answer: { code: string } };
  fail: { input: Fault; answer: object };
  /** What the app is told when another server serves its page. */
  'build-settings': { input: object; answer: BuildSettings };
  /** Ends all faults. */
  recover: { input: object; answer: object };
  received: { input: object; answer: Received };
  'forget-received': { input: object; answer: object };
  /** Sends a live event to the subscribers of a channel; gives how many received it. */
  push: {
    input: {
      channel: string;
      /** E-mail address of the only receiver. */
      to?: string;
      roomUuid?: string;
      message: { event: string; [field: string]: unknown };
    };
    answer: { count: number };
  };
  /** Cuts all websockets; gives how many. A fault for "/cable" refuses new ones. */
  'cut-sockets': { input: object; answer: { count: number } };
  /** Forgets the world; its next request creates it anew. */
  close: { input: object; answer: object };
};
