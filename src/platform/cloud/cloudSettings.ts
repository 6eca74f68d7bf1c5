// The bundler writes each value in where its full name stands.
const projectId = process.env.EXPO_PUBLIC_FIREBASE_PROJECT_ID;

/** The cloud project that this build works with. Without one, everything stays on the device. */
export const cloudSettings = projectId
  ? {
      projectId,
      apiKey: process.env.EXPO_PUBLIC_FIREBASE_API_KEY,
      appId: process.env.EXPO_PUBLIC_FIREBASE_APP_ID,
      authDomain: process.env.EXPO_PUBLIC_FIREBASE_AUTH_DOMAIN || `${projectId}.firebaseapp.com`,
    }
  : undefined;
