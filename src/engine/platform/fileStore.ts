type Bytes = Uint8Array<ArrayBuffer>;

/** The device's files. Every place is an address, a folder's ends in "/". Whatever cannot be done fails. */
export interface FileStore {
  readonly directories: {
    /** The app's data; its folder "files/" is the persistent storage. */
    data: string;
    applicationDocumentsDirectory?: string;
    applicationStorageDirectory?: string;
    externalApplicationStorageDirectory?: string;
  };
  /** Whether that file, or that folder, is there. */
  has(address: string): Promise<boolean>;
  /** The addresses of what lies directly in the folder. */
  list(folder: string): Promise<string[]>;
  read(file: string): Promise<Bytes>;
  /** Makes the folders on the way, and replaces a file that is there. */
  write(file: string, bytes: Bytes): Promise<void>;
  /** A file, or a folder with all that is in it. */
  remove(address: string): Promise<void>;
}
