/** Keeps what the user is told. */
export class FakeNotificationStore {
  readonly errors: string[] = [];

  pushErrorNotification({ message }: Error) {
    this.errors.push(message);
  }
}
