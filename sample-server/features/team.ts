import type { Hono } from 'hono';

export function addTeam(_api: Hono) {}
