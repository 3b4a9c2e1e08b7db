import { testWithMonkeys } from './monkeys';

testWithMonkeys(2);
