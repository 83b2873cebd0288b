type Bytes = Uint8Array<ArrayBuffer>;

/** Files on the device. Files and folders are given by address; addresses of folders end with "/". Methods reject when they fail. */
export interface FileStore {
  readonly directories: {
    /** Address of the folder with the app's data. Its subfolder "files/" is the persistent storage. */
    data: string;
    applicationDocumentsDirectory?: string;
    applicationStorageDirectory?: string;
    externalApplicationStorageDirectory?: string;
  };
  /** Whether the file or folder exists. */
  has(address: string): Promise<boolean>;
  /** Returns the addresses of the folder's direct entries. */
  list(folder: string): Promise<string[]>;
  read(file: string): Promise<Bytes>;
  /** Creates missing folders, and replaces an existing file. */
  write(file: string, bytes: Bytes): Promise<void>;
  /** Removes a file, or a folder and everything in it. */
  remove(address: string): Promise<void>;
}
