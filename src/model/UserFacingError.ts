/** An error whose message is meant for the user. */
export class UserFacingError extends Error {
  override readonly name = 'UserFacingError';
}
