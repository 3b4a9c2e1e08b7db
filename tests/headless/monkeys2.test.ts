import { testInAHurry } from './hurry';
import { testWithMonkeys } from './monkeys';

testWithMonkeys(2);
testInAHurry(2);
