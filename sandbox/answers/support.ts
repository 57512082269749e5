import { on } from '../handlers';

// Simulates the backend endpoints that the app calls to open the support chat.

on('getHaptikState', 'GET', () => ({ data: { restart: false } }));
on('chatJwt', 'GET', ({ person }) => ({ jwtToken: `chat-${person.customerNo}`, expireIn: 3600 }));
