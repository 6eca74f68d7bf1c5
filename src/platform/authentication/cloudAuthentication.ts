import type { CloudAuthentication } from '../CloudAuthentication';
import { cloudSettings } from '../cloud/cloudSettings';
import { openTextStore } from '../textStore/openTextStore';
import { FirebaseAuthentication } from './FirebaseAuthentication';
import { LocalAuthentication } from './LocalAuthentication';

export const cloudAuthentication: CloudAuthentication = cloudSettings
  ? new FirebaseAuthentication(() => import('../cloud/firebase'))
  : new LocalAuthentication(openTextStore('session'));
