/** Files from the network, kept on the device under a name of their own. */
export interface FileCache {
  /** The address of the complete local copy, if there is one. */
  find(filename: string): Promise<string | undefined>;
  /**
   * Fetches the file and gives the address of its local copy. A half file never counts, and several requests for one
   * file share one download.
   */
  download(url: string, filename: string): Promise<string>;
}
