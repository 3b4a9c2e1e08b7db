import { testAnyServer } from './anyServer';

testAnyServer(2);
