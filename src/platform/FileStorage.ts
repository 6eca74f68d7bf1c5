/** The cloud's file storage. */
export interface FileStorage {
  getDownloadUrl(path: string): Promise<string>;
}
