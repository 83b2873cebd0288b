export interface GateRequest {
  /** Called after the right answer. */
  cb?: () => void;
  /** Called when the gate is closed without an answer. */
  nocb?: () => void;
}

declare module '#engine/utils/busEvents' {
  interface BusEvents {
    'parentalgate.show': [request: GateRequest];
  }
}
