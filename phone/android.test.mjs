import { testFirstDays } from './firstDays.mjs';

testFirstDays('android');
