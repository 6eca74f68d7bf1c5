export type SessionStage = 'intro' | 'workout' | 'outro';
