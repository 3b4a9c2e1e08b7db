import { testInAHurry } from './hurry';
import { testWithMonkeys } from './monkeys';

testWithMonkeys(3);
testInAHurry(3);
