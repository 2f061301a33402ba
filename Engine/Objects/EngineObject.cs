namespace Engine;

/// <summary>Base of everything that lives in a scene or is loaded for one. Once destroyed it equals <c>null</c>.</summary>
public abstract class EngineObject
{
    static int lastId;

    /// <summary>Components bear the name of their object.</summary>
    public virtual string Name { get; set; } = "";
    public int InstanceId { get; } = System.Threading.Interlocked.Increment(ref lastId);

    /// <summary>Destroyed, or about to be: from here on it equals <c>null</c>.</summary>
    internal bool IsGone { get; set; }

    /// <summary>Its last hooks have run.</summary>
    internal bool IsReleased { get; private set; }

    /// <summary>The copy, while the tree that this belongs to is being cloned.</summary>
    internal EngineObject? Twin { get; set; }

    public static bool operator ==(EngineObject? a, EngineObject? b) =>
        ReferenceEquals(a, b) || (ReferenceEquals(b, null) ? a!.IsGone : ReferenceEquals(a, null) && b.IsGone);

    public static bool operator !=(EngineObject? a, EngineObject? b) => !(a == b);

    /// <summary>Whether a value is null or destroyed, also when it is held as an interface or a generic type.</summary>
    public static bool IsMissing(object? value) => value is null or EngineObject { IsGone: true };

    /// <summary>As the operators: generic code that knows no engine sees a destroyed object as null too.</summary>
    public override bool Equals(object? other) => ReferenceEquals(this, other) || (IsGone && other is null);

    public override int GetHashCode() => InstanceId;

    public override string ToString() => $"{Name} ({GetType().Name})";

    /// <summary>The end of every object, once: gives back what it holds outside of managed memory.</summary>
    internal virtual void WhenDestroyed()
    {
    }

    internal void Release()
    {
        if (IsReleased)
            return;
        IsGone = true;
        IsReleased = true;
        WhenDestroyed();
    }
}
