/*
 * Two components that answer a button's clicks with sounds, played through AudioHelper and so
 * subject to the player's switch. GUIPlaySound chooses between two sounds by whether the button is
 * enabled, and other code can call it too; GUIPlayTriggeredSound has one sound and plays it for
 * the configured trigger only.
 */
namespace com.stonecrow.vyr.sounds;

/// <summary>The click of a button: one sound while it is enabled, another while it is not.</summary>
public sealed class GUIPlaySound : SceneComponent
{
    [FromTemplate] private GUIPlaySoundItem m_positiveSoundItem = GUIPlaySoundItem.ItemButtonTapActive;
    [FromTemplate] private GUIPlaySoundItem m_negativeSoundItem = GUIPlaySoundItem.ItemButtonTapInactive;

    public static void PlaySound(Transform target, bool positive) => PlaySound(target.SceneObject, positive);

    /// <summary>
    /// A target without the component stays silent, with no error.
    /// </summary>
    public static void PlaySound(SceneObject target, bool positive)
    {
        if (target.GetComponent<GUIPlaySound>().IsAlive(out var player))
            player.Play(positive);
    }

    public void PlayPositiveSound() => Play(true);

    public void PlayNegativeSound() => Play(false);

    private void OnButtonClick() => Play(true);

    private void OnDisabledButtonClick() => Play(false);

    private void Play(bool positive)
    {
        // Checked here so that it holds for calls from code as well as for clicks.
        if (IsActiveAndEnabled)
            AudioHelper.PlaySound(positive ? m_positiveSoundItem : m_negativeSoundItem);
    }
}

/// <summary>A sound for one kind of click.</summary>
public sealed class GUIPlayTriggeredSound : SceneComponent
{
    public enum Trigger { OnEnabledButtonClick, OnDisabledButtonClick, OnClick }

    [FromTemplate] private GUIPlaySoundItem m_soundItem = GUIPlaySoundItem.ItemButtonTapActive;
    [FromTemplate] private Trigger m_trigger = Trigger.OnClick;

    private void OnButtonClick() => Play(Trigger.OnEnabledButtonClick);

    private void OnDisabledButtonClick()
    {
        if (IsActiveAndEnabled)
            Play(Trigger.OnDisabledButtonClick);
    }

    private void OnClick() => Play(Trigger.OnClick);

    private void Play(Trigger trigger)
    {
        // Each handler names its own trigger and only the configured one passes, so a press that
        // raises both OnClick and OnButtonClick sounds once. Without the check for None, a sound
        // called "None" would be asked for.
        if (trigger == m_trigger && m_soundItem != GUIPlaySoundItem.None)
            AudioHelper.PlaySound(m_soundItem);
    }
}
