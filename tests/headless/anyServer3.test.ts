import { testAnyServer } from './anyServer';

testAnyServer(3);
