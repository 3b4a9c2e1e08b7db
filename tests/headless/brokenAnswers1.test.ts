import { testBrokenAnswers } from './brokenAnswers';

testBrokenAnswers(1);
