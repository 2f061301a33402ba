/*
 * Plays vibrations for scene objects, with the event types coming from their templates. Buttons
 * choose between two types by whether the click was accepted, and effects play their one type on
 * Create; both end in VyrVibro.Event.
 */
namespace com.stonecrow.vyr.services.vibro;

/// <summary>The vibration of a button: one while it is enabled, another while it is not.</summary>
public sealed class GUIPlayVibro : SceneComponent
{
    /// <summary>
    /// Defaults to None, which VyrVibro.Event ignores, so a button without this setting is silent
    /// when enabled.
    /// </summary>
    [FromTemplate] private VyrVibroEventType m_positiveType;
    [FromTemplate] private VyrVibroEventType m_negativeType = VyrVibroEventType.NotifyError;

    public static void PlayVibro(Transform target, bool positive) => PlayVibro(target.SceneObject, positive);

    public static void PlayVibro(SceneObject target, bool positive)
    {
        // A target without a living GUIPlayVibro is passed over silently.
        if (target.GetComponent<GUIPlayVibro>().IsAlive(out var player))
            player.Play(positive);
    }

    public void PlayPositive() => Play(true);

    public void PlayNegative() => Play(false);

    private void OnButtonClick() => Play(true);

    private void OnDisabledButtonClick() => Play(false);

    private void Play(bool positive)
    {
        if (IsActiveAndEnabled)
            VyrVibro.Event(positive ? m_positiveType : m_negativeType);
    }
}

/// <summary>The vibration of a pooled effect.</summary>
public sealed class VyrPlayVibro : SceneComponent, IReusable
{
    [FromTemplate] private VyrVibroEventType m_type;

    public void Create()
    {
        if (Enabled)
            VyrVibro.Event(m_type);
    }

    public void Destroy()
    {
    }
}
