import type { CrossApp } from './crossList.ts';
import type { CrossIcon } from './icon.ts';

export interface CrossIconsRequest {
  count?: number;
  cb?: (icons: CrossIcon[]) => void;
}

export interface CrossShowRequest {
  item: CrossApp;
  /** Name of the folder with the app's pictures: a language code, or "uni". */
  language: string;
}

declare module '#engine/utils/busEvents' {
  interface BusEvents {
    /** Published when the list and all pictures have been downloaded. */
    'cross.loaded': [];
    'cross.getIcons': [request?: CrossIconsRequest];
    'cross.show': [request: CrossShowRequest];
    'cross.download': [request: CrossShowRequest];
    'cross.hide': [];
  }
}
