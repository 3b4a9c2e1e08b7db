import { testWithMonkeys } from './monkeys';

testWithMonkeys(4);
