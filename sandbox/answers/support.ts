import { on } from '../handlers';

// The way to the support.

on('getHaptikState', 'GET', () => ({ data: { restart: false } }));
on('chatJwt', 'GET', ({ person }) => ({ jwtToken: `chat-${person.customerNo}`, expireIn: 3600 }));
