/*
 * Turns feedback for a message into an object, so that the code showing the message just calls
 * Notify without knowing whether it vibrates, sounds, does both or does nothing.
 * FeedbackNotificatorHelper builds these objects, and its overloads with enabled flags put the Nop
 * in place of whatever is switched off. Callers therefore get an object in every case and need no
 * null check.
 */
namespace com.stonecrow.vyr.services;

/// <summary>What is felt or heard when a message appears.</summary>
public abstract class FeedbackNotificator
{
    public abstract void Notify();
}

public sealed class FeedbackNotificatorNop : FeedbackNotificator
{
    public static FeedbackNotificatorNop Instance { get; } = new();

    public override void Notify()
    {
    }
}

/// <summary>
/// Goes through VyrVibro.Event, so the player's switch is looked up at each Notify, not when the
/// object is made.
/// </summary>
public sealed class FeedbackNotificatorVibro(VyrVibroEventType vibroType) : FeedbackNotificator
{
    public override void Notify() => VyrVibro.Event(vibroType);
}

public class FeedbackNotificatorSound<T>(T audioType, bool limitedSound = false) : FeedbackNotificator
    where T : notnull
{
    public override void Notify()
    {
        if (limitedSound)
            AudioHelper.PlayLimitedSound(audioType);
        else
            AudioHelper.PlaySound(audioType);
    }
}

public sealed class FeedbackNotificatorVibroAndSound<T>(VyrVibroEventType vibroType, T audioType, bool limitedSound = false)
    : FeedbackNotificatorSound<T>(audioType, limitedSound)
    where T : notnull
{
    public override void Notify()
    {
        // The sound goes first; if it throws, the vibration is left out.
        base.Notify();
        VyrVibro.Event(vibroType);
    }
}

public static class FeedbackNotificatorHelper
{
    public static FeedbackNotificator Nop => FeedbackNotificatorNop.Instance;

    /// <summary>For the lines of the main screen's feed.</summary>
    public static FeedbackNotificator IFMain { get; } = Vibro(VyrVibroEventType.NotifySuccess);

    /// <summary>
    /// Same event as IFMain but a separate object, so one can be given another event without
    /// touching the other.
    /// </summary>
    public static FeedbackNotificator VibroSuccess { get; } = Vibro(VyrVibroEventType.NotifySuccess);

    public static FeedbackNotificator VibroWarning { get; } = Vibro(VyrVibroEventType.NotifyWarning);

    public static FeedbackNotificator VibroError { get; } = Vibro(VyrVibroEventType.NotifyError);

    public static FeedbackNotificator Vibro(VyrVibroEventType type) => new FeedbackNotificatorVibro(type);

    public static FeedbackNotificator Vibro(bool enabled, VyrVibroEventType type) => enabled ? Vibro(type) : Nop;

    public static FeedbackNotificator Sound<T>(T sound, bool limited = false)
        where T : notnull => new FeedbackNotificatorSound<T>(sound, limited);

    public static FeedbackNotificator Sound<T>(bool enabled, T sound, bool limited = false)
        where T : notnull => enabled ? Sound(sound, limited) : Nop;

    public static FeedbackNotificator VibroAndSound<T>(VyrVibroEventType type, T sound, bool limited = false)
        where T : notnull => new FeedbackNotificatorVibroAndSound<T>(type, sound, limited);

    /// <summary>
    /// Both on gives the combined notificator and sound alone the sound. What remains goes to
    /// Vibro, which gives the vibration if vibroEnabled is true and the Nop if both are off.
    /// </summary>
    public static FeedbackNotificator VibroAndSound<T>(bool vibroEnabled, VyrVibroEventType type, bool soundEnabled, T sound, bool limited = false)
        where T : notnull => vibroEnabled && soundEnabled ? VibroAndSound(type, sound, limited)
            : soundEnabled ? Sound(sound, limited)
            : Vibro(vibroEnabled, type);
}
