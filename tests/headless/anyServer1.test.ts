import { testAnyServer } from './anyServer';

testAnyServer(1);
