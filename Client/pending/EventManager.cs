/*
 * Accepts an event with optional arguments and returns without any effect.
 */
namespace Pending;

public static class EventManager { public static void Dispath(EventID id, Dictionary<string, object>? args) { } }
