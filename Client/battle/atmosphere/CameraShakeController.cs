/*
 * Turns the power of a blast into one of four strengths, each with its own clips, and plays a
 * random clip together with a screen flash and a vibration. The last strength and the end of its
 * timeout are kept, and NewShake compares each new blast with them before it acts.
 */
namespace com.stonecrow.vyr.scenes.battle.ember;

public enum CameraShakingPower { Low, Medium, High, SuperWeapon }

/// <summary>Lets strong blasts on the screen shake the camera. For a while after a shake only a stronger one follows.</summary>
public sealed class CameraShakeController : SceneComponent
{
    [FromTemplate] private ClipPlayer m_animation = null!;
    [FromTemplate] private Clip[] m_lowClips = [], m_mediumClips = [], m_highClips = [], m_superWeaponClips = [];
    [FromTemplate] private int m_shakingTimeout = 4000;

    private long m_newShakingTime;
    private CameraShakingPower m_shakingPower;

    public void NewShake(int power, Vector3 position)
    {
        // The arms are tested from the top, so 99 is Medium. Below 40 the default tuple has null
        // clips, which ends the call.
        var (strength, clips) = power switch
        {
            >= 200 => (CameraShakingPower.SuperWeapon, m_superWeaponClips),
            >= 100 => (CameraShakingPower.High, m_highClips),
            >= 60 => (CameraShakingPower.Medium, m_mediumClips),
            >= 40 => (CameraShakingPower.Low, m_lowClips),
            _ => default,
        };
        var now = Utils.GetMilliTicks();
        // An equal strength is held back too, and a stronger one starts the timeout anew.
        if (clips == null || (now < m_newShakingTime && m_shakingPower >= strength) || !IsOnScreen(position))
            return;
        (m_shakingPower, m_newShakingTime) = (strength, now + m_shakingTimeout);
        if (EmberUtils.RandomObject(clips).IsAlive(out var clip))
            m_animation.Play(clip.Name);
        Hud.GUI2D.FullScreenFlashEffector.Show(strength);
        VyrVibro.BoomMedium();
    }

    private static bool IsOnScreen(Vector3 position) =>
        new Rect(0, 0, Display.Width, Display.Height).Contains(BattleMap3DUtils.WorldPointToScreenPoint(position).AsVector2());
}
