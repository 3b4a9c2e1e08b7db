import { testWithMonkeys } from './monkeys';

testWithMonkeys(3);
