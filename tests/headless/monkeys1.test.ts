import { testInAHurry } from './hurry';
import { testWithMonkeys } from './monkeys';

testWithMonkeys(1);
testInAHurry(1);
