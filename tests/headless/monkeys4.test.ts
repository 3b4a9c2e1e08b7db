import { testInAHurry } from './hurry';
import { testWithMonkeys } from './monkeys';

testWithMonkeys(4);
testInAHurry(4);
