import { testBrokenAnswers } from './brokenAnswers';

testBrokenAnswers(4);
