/*
 * Routes each vibration request from the static VyrVibro to a device behind IVyrVibro. Event drops
 * None, then asks Instance, which picks the manager's device or, if there is no manager or the
 * player has vibration off, VyrVibroEmpty. The manager supplies VyrVibroEmpty as its device too,
 * so every route currently ends without a vibration.
 */
namespace com.stonecrow.vyr.services.vibro;

public enum VyrVibroEventType
{
    /// <summary>
    /// Zero, and so the value of a field that nobody has set; it stands for no vibration.
    /// </summary>
    None = 0,
    ImpactLight = 1, ImpactMedium = 2, ImpactHeavy = 3,
    NotifySuccess = 11, NotifyWarning = 12, NotifyError = 13,
    BoomLight = 21, BoomMedium = 22, BoomHeavy = 23,
}

/// <summary>Something that the player holds and that can shake.</summary>
public interface IVyrVibro
{
    bool IsSupport { get; }

    void Play(VyrVibroEventType type);
}

public sealed class VyrVibroEmpty : IVyrVibro
{
    public static VyrVibroEmpty Instance { get; } = new();

    public bool IsSupport => false;

    public void Play(VyrVibroEventType type)
    {
    }
}

/// <summary>Chooses the device's vibrator. A desktop has none.</summary>
public sealed class VyrVibroManager : StagehandSingleton<VyrVibroManager, IVyrVibro>
{
    /// <summary>
    /// To support a real vibrator, return its IVyrVibro here; the callers of VyrVibro needn't
    /// change.
    /// </summary>
    protected override IVyrVibro CreateInstance() => VyrVibroEmpty.Instance;
}

/// <summary>The one door to vibration; it minds the player's switch, and does nothing before its manager exists.</summary>
public static class VyrVibro
{
    /// <summary>
    /// Evaluated at each call, so a change of the switch counts from the next event on. The manager
    /// is tested first, so the quality settings aren't read before it exists.
    /// </summary>
    public static IVyrVibro Instance => VyrVibroManager.Instance is { } device && ClientContext.Quality.Vibro ? device : VyrVibroEmpty.Instance;

    /// <summary>Whatever the switch says.</summary>
    public static bool IsSupport => VyrVibroManager.Instance is { IsSupport: true };

    public static void Event(VyrVibroEventType type)
    {
        if (type != VyrVibroEventType.None)
            Instance.Play(type);
    }

    public static void ImpactLight() => Event(VyrVibroEventType.ImpactLight);

    public static void ImpactMedium() => Event(VyrVibroEventType.ImpactMedium);

    public static void ImpactHeavy() => Event(VyrVibroEventType.ImpactHeavy);

    public static void NotifySuccess() => Event(VyrVibroEventType.NotifySuccess);

    public static void NotifyWarning() => Event(VyrVibroEventType.NotifyWarning);

    public static void NotifyError() => Event(VyrVibroEventType.NotifyError);

    public static void BoomLight() => Event(VyrVibroEventType.BoomLight);

    public static void BoomMedium() => Event(VyrVibroEventType.BoomMedium);

    public static void BoomHeavy() => Event(VyrVibroEventType.BoomHeavy);
}
