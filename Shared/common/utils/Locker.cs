using com.stonecrow.extensions;

namespace com.stonecrow.common.utils;

/// <summary>
/// Locked while at least one holder keeps it. <see cref="OnLockChanged"/> tells only when the first
/// one comes and the last one goes.
/// </summary>
public class Locker
{
    private readonly HashSet<object> m_lockers = new(ReferenceEqualityComparer.Instance);

    public event Action OnLockChanged;

    public bool IsLocked => LockCount > 0;

    public int LockCount => m_lockers.Count;

    /// <summary>False when the holder has the lock already.</summary>
    public bool Lock(object lockObject)
    {
        ArgumentNullException.ThrowIfNull(lockObject);
        if (!m_lockers.Add(lockObject))
            return false;
        if (LockCount == 1)
            OnLockChanged.SCSafeInvoke();
        return true;
    }

    /// <summary>False when the holder doesn't have the lock.</summary>
    public bool Unlock(object lockObject)
    {
        ArgumentNullException.ThrowIfNull(lockObject);
        if (!m_lockers.Remove(lockObject))
            return false;
        if (!IsLocked)
            OnLockChanged.SCSafeInvoke();
        return true;
    }

    public bool HasLock(object lockObject)
    {
        ArgumentNullException.ThrowIfNull(lockObject);
        return m_lockers.Contains(lockObject);
    }
}
