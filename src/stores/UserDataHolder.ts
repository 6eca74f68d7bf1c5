/** Whoever keeps something of the signed-in user, on screen or not. */
export interface UserDataHolder {
  /** Back to how it was created, so that nothing of one user reaches the next. */
  forgetUser(): void;
}

export function holdsUserData<Store extends object>(store: Store): store is Store & UserDataHolder {
  return 'forgetUser' in store;
}
