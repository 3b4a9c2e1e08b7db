import { testBrokenAnswers } from './brokenAnswers';

testBrokenAnswers(3);
