using System.Collections.Concurrent;
using System.Security.Cryptography;

namespace LocalServer.Transport;

/// <summary>The sessions of all clients that have logged in, present and away.</summary>
public sealed class SessionRegistry
{
    private const int IdLength = 16;

    private readonly ConcurrentDictionary<string, Session> sessions = [];

    public int Count => sessions.Count;

    internal string Open(Session session)
    {
        string id = RandomNumberGenerator.GetHexString(IdLength * 2);
        session.Open(id);
        sessions[id] = session;
        return id;
    }

    internal Session? Find(string? id) => id != null && sessions.TryGetValue(id, out var session) ? session : null;

    /// <summary>Forgets the sessions that have ended and those whose client stays away too long.</summary>
    internal void RemoveOld(long now, TimeSpan lifetime)
    {
        foreach (var (id, session) in sessions)
        {
            if (session.Connection == null && now - session.TimeAway > lifetime.TotalMilliseconds)
                session.End();
            if (session.IsEnded)
                sessions.TryRemove(id, out _);
        }
    }
}
