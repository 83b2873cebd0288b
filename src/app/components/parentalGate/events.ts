export interface GateRequest {
  /** Called after the right answer. */
  cb?: () => void;
  /** Called when the gate is closed without an answer or cannot be shown. After a wrong answer, neither function is called. */
  nocb?: () => void;
}

declare module '#engine/utils/busEvents' {
  interface BusEvents {
    'parentalgate.show': [request: GateRequest];
  }
}
