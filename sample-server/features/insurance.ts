import type { Hono } from 'hono';

export function addInsurance(_api: Hono) {}
