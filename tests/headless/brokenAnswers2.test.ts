import { testBrokenAnswers } from './brokenAnswers';

testBrokenAnswers(2);
