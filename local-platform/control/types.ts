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
