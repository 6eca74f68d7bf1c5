import { cloudSettings } from '../cloud/cloudSettings';
import type { DocumentStore } from '../DocumentStore';
import { openTextStore } from '../textStore/openTextStore';
import { FirebaseDocuments } from './FirebaseDocuments';
import { LocalDocuments } from './LocalDocuments';

export const documentStore: DocumentStore = cloudSettings
  ? new FirebaseDocuments(() => import('../cloud/firebase'))
  : new LocalDocuments(openTextStore('documents'));
