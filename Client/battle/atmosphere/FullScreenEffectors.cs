/*
 * Plays screen-wide effects in the battle. The flash effector owns one object that is switched on,
 * restarted with the clip for the given power and hidden after it, while the pick-up effector
 * clones a prefab for each event and destroys the clone when its clip ends.
 */
namespace com.stonecrow.vyr.scenes.battle.ember;

/// <summary>The flash over the whole screen that goes with a shake of the camera.</summary>
public sealed class BattleFullScreenFlashEffector : SceneComponent
{
    [FromTemplate] private ClipPlayer m_animation = null!;

    /// <summary>One for each <see cref="CameraShakingPower"/>.</summary>
    [FromTemplate] private Clip[] m_clips = [];

    public void Show(CameraShakingPower power)
    {
        var clip = m_clips.GetValueEx((int)power);
        SceneObject.SetActive(true);
        // An earlier flash may still have a routine waiting to call Hide; left running, it could
        // switch the new flash off midway.
        StopAllRoutines();
        m_animation.Stop();
        m_animation.Play(clip.Name);
        m_animation.Sample();
        StartRoutine(GroundActions.AfterClips(m_animation, Hide));
    }

    public void Hide() => SceneObject.SetActive(false);
}

/// <summary>A sparkle over the whole screen when the player picks something up.</summary>
public sealed class BattleFullScreenEventObjectEffector : SceneComponent
{
    [FromTemplate] private BattleFullScreenEventObjectEffect[] m_effects = [];

    public SceneObject? GetPrefab(ClientEventObjectModelType model) => Array.Find(m_effects, effect => effect.Model == model)?.Prefab;

    public void Show(ClientEventObjectModelType model)
    {
        // A model without an entry, or with a prefab that isn't alive, shows nothing.
        if (!GetPrefab(model).IsAlive(out var prefab))
            return;
        var effect = SceneObject.Clone(prefab, Transform, false);
        var animation = effect.GetComponentInChildren<ClipPlayer>();
        if (animation == null)
            SCDebug.ErrorContext("Component Animation is not found in prefab", prefab);
        // The routine holds its own clone, so overlapping effects end independently of each other.
        StartRoutine(GroundActions.AfterClips(animation, () => SceneObject.Destroy(effect)));
    }

    private sealed class BattleFullScreenEventObjectEffect
    {
        public ClientEventObjectModelType Model;
        public SceneObject? Prefab;
    }
}
