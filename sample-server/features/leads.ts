import type { Hono } from 'hono';

export function addLeads(_api: Hono) {}
