import { act, fireEvent, screen } from '@testing-library/react-native';
import { makeAutoObservable } from 'mobx';
import { RequestState } from '../../stores/RequestState';
import { drawInApp } from '../../testing/drawInApp';
import { LoginScreen } from './LoginScreen';

class FakeAuthentication {
  signInWithGoogleRequest = new RequestState();
  signInWithAppleRequest = new RequestState();
  isRestoringSettings = false;
  signInWithApple = jest.fn();

  constructor() {
    makeAutoObservable(this, { signInWithApple: false });
  }
}

test('the button is busy until the user is signed in and restored', () => {
  const authenticationStore = new FakeAuthentication();
  drawInApp(<LoginScreen />, { dependencies: { authenticationStore } });
  const button = screen.getByRole('button', { name: 'Sign in with Apple' });
  fireEvent.press(button);
  expect(authenticationStore.signInWithApple).toHaveBeenCalledTimes(1);

  act(() => authenticationStore.signInWithAppleRequest.setLoading());
  expect(button).toBeDisabled();
  act(() => {
    authenticationStore.isRestoringSettings = true;
    authenticationStore.signInWithAppleRequest.setSuccess();
  });
  expect(button).toBeDisabled();
  act(() => {
    authenticationStore.isRestoringSettings = false;
  });
  expect(button).toBeEnabled();
});

test.each([
  { flavor: 'varno', texts: ['KESTROVE', 'Stronger kicks. Better katas.'] },
  { flavor: 'quellin', texts: ['Own the court'] },
] as const)('the edition $flavor introduces itself', ({ flavor, texts }) => {
  drawInApp(<LoginScreen />, { flavor, dependencies: { authenticationStore: new FakeAuthentication() } });
  expect(screen.getAllByRole('heading').length).toBe(1);
  for (const text of texts) screen.getByText(text);
  expect(screen.queryByText('LOBELLE')).toBeNull();
});
