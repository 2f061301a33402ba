using System.Collections.Concurrent;
using System.Security.Cryptography;

namespace LocalServer.Transport;

/// <summary>The sessions of all clients that have logged in, present and away.</summary>
public sealed class SessionRegistry
{
    private const int IdLength = 16;

    private readonly ConcurrentDictionary<string, Session> sessions = [];
    private readonly Dictionary<string, (sbyte Status, long Time)> reasons = [];

    internal string Open(Session session)
    {
        string id = RandomNumberGenerator.GetHexString(IdLength * 2);
        session.Open(id);
        sessions[id] = session;
        return id;
    }

    internal Session? Find(string? id) => id != null && sessions.TryGetValue(id, out var session) ? session : null;

    /// <summary>What a client is told that can't have this session back.</summary>
    internal sbyte RefusalOf(string? id) =>
        Find(id)?.EndStatus ?? (id != null && reasons.TryGetValue(id, out var reason) ? reason.Status : Session.NotFound);

    /// <summary>Forgets the sessions that have ended and those whose client stays away too long.</summary>
    internal void RemoveOld(long now, TimeSpan lifetime, Action<Session>? ended)
    {
        foreach (var (id, session) in sessions)
        {
            if (session.Connection == null && now - session.TimeAway > lifetime.TotalMilliseconds)
                session.End();
            if (!session.IsEnded)
                continue;
            sessions.TryRemove(id, out _);
            if (session.EndStatus != Session.NotFound)
                reasons[id] = (session.EndStatus, now);
            ended?.Invoke(session);
        }
        foreach (var (id, reason) in reasons)
        {
            if (now - reason.Time > lifetime.TotalMilliseconds)
                reasons.Remove(id);
        }
    }
}
