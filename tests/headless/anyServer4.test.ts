import { testAnyServer } from './anyServer';

testAnyServer(4);
