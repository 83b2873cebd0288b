export interface GateRequest {
  /** A grown-up has answered rightly. */
  cb?: () => void;
  /** The gate was closed without an answer. */
  nocb?: () => void;
}

declare module '#engine/utils/busEvents' {
  interface BusEvents {
    'parentalgate.show': [request: GateRequest];
  }
}
