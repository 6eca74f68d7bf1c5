import type { MediaFile } from '../content/media/MediaEntry';
import type { FileCache } from '../platform/FileCache';
import { fileCache } from '../platform/fileCache/fileCache';
import type { LoggingService } from './LoggingService';

interface Request {
  filename: string;
  onSuccess(path: string): void;
  onError(message: string): void;
}

/** Brings media files onto the device, once, and tells each asker where theirs lies. */
export class CachingService {
  private requests: Request[] = [];

  constructor(
    private readonly loggingService: LoggingService,
    private readonly files: FileCache = fileCache,
  ) {}

  /** Calls one of the two once, unless they are unregistered before. The message is meant for the user. */
  getFile(file: MediaFile, onSuccess: Request['onSuccess'], onError: Request['onError']) {
    const request = { filename: file.filename, onSuccess, onError };
    this.requests.push(request);
    void this.answer(request, file);
  }

  unregisterListeners({ filename }: MediaFile, onSuccess: Request['onSuccess'], onError: Request['onError']) {
    this.requests = this.requests.filter(
      request => request.filename !== filename || request.onSuccess !== onSuccess || request.onError !== onError,
    );
  }

  private async answer(request: Request, { filename, url }: MediaFile) {
    let path: string | undefined;
    let message = '';
    try {
      path = (await this.files.find(filename)) ?? (await this.files.download(url, filename));
    } catch (error) {
      message = this.explain(error as Error, filename);
    }

    if (!this.requests.includes(request)) return;
    this.requests = this.requests.filter(other => other !== request);
    if (path === undefined) request.onError(message);
    else request.onSuccess(path);
  }

  private explain(error: Error, filename: string) {
    // Each platform says it in its own words.
    if (/connection|offline|network|unable to resolve host|timed? ?out/i.test(error.message)) return 'No connection.';
    this.loggingService.warn(`A media file could not be loaded: ${error.message}`, { filename });
    return 'The file could not be loaded.';
  }
}
