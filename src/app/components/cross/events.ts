import type { CrossApp } from './crossList.ts';
import type { CrossIcon } from './icon.ts';

export interface CrossIconsRequest {
  count?: number;
  cb?: (icons: CrossIcon[]) => void;
}

export interface CrossShowRequest {
  item: CrossApp;
  /** The folder of its pictures. */
  language: string;
}

declare module '#engine/utils/busEvents' {
  interface BusEvents {
    /** The list and its pictures are on the device. */
    'cross.loaded': [];
    'cross.getIcons': [request?: CrossIconsRequest];
    'cross.show': [request: CrossShowRequest];
    'cross.download': [request: CrossShowRequest];
    'cross.hide': [];
  }
}
