import { testFirstDays } from './firstDays.mjs';

testFirstDays('ios');
