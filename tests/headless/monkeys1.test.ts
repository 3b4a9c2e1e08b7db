import { testWithMonkeys } from './monkeys';

testWithMonkeys(1);
