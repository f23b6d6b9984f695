import type { Hono } from 'hono';

export function addInquiries(_api: Hono) {}
