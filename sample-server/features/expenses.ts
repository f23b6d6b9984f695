import type { Hono } from 'hono';

export function addExpenses(_api: Hono) {}
