/*
 * Starts, fades and chains the clips of one model through its ClipPlayer. The public methods turn
 * a clip into its state with GetAnimationState, make it the default where that applies, and then
 * play it, fade it in or queue it behind another. A queued clip is held in
 * m_fadeAnimationQueuedInfo and started by a routine, and StopFadeAnimationQueued drops both
 * together. Within a life, Create comes first and BaseInitiate after it, since Create resets the
 * renderable and the fade length. Clips should be tuned before they are played, because their
 * blend and wrap modes steer the later steps.
 */
namespace com.stonecrow.vyr.scenes.battle.entities;

/// <summary>
/// Plays the clips of a model; any of them may be missing. The clip that was started last is the player's default, so that a model
/// that was hidden goes on with it. At most one clip waits for the end of another.
/// </summary>
public abstract class AbstractEntityAnimation : StagehandUsageCheckable, IReusable
{
    /// <summary>
    /// The name is the handle by which the routine is stopped, so start and stop have to use the
    /// same one.
    /// </summary>
    private const string QueuedFade = nameof(StartFadeAnimationQueuedCoroutine);
    private const float DefaultFadeLength = 0.3f, LongestWait = 30;

    private IClientRenderable? m_entityRenderable;
    /// <summary>
    /// True when the model had no player and an empty one was added. The lack is then reported once
    /// in OnCreated, and not again for each clip that is looked up.
    /// </summary>
    private bool m_animationIsFake;
    private float m_fadeLength = DefaultFadeLength;
    private StartFadeAnimationQueuedInfo? m_fadeAnimationQueuedInfo;

    public ClipPlayer Animation { get; private set; } = null!;
    public SceneObject GameObjectCache => SceneObject;

    /// <summary>
    /// Numbers are rounded to three decimals, so a weight of 0.12345 is shown as 0.123. Without
    /// includeAll only enabled states are listed.
    /// </summary>
    public static string GetPlayedAnimations(ClipPlayer animation, bool includeAll, bool getFullInfo) =>
        string.Join(", ", animation.States.Where(state => includeAll || state.Enabled).Select(state => !getFullInfo
            ? state.Name
            : $"{state.Name}{{enabled={state.Enabled}, weight={state.Weight:0.###}, time={state.Time:0.###}, ntime={state.NormalizedTime:0.###}, " +
              $"speed={state.Speed:0.###}, nspeed={state.NormalizedSpeed:0.###}, wrapMode={state.Wrap}, blendMode={state.Blend}, " +
              $"layer={state.Layer}, length={state.Length:0.###}}}"));

    public string GetPlayedAnimations(bool getFullInfo) => GetPlayedAnimations(Animation, false, getFullInfo);

    public virtual void Create()
    {
        m_entityRenderable = null;
        m_fadeAnimationQueuedInfo = null;
        m_fadeLength = DefaultFadeLength;
    }

    public virtual void Destroy()
    {
        m_entityRenderable = null;
        StopAllAnimations();
    }

    public void BaseInitiate(IClientRenderable entityRenderable, float fadeLength) => (m_entityRenderable, m_fadeLength) = (entityRenderable, fadeLength);

    public void TuneAnimation(Clip? clip, int layer, ClipBlend blendMode, ClipWrap wrapMode, float weight = 1)
    {
        if (GetAnimationState(clip) is { } state)
            (state.Layer, state.Blend, state.Wrap, state.Weight) = (layer, blendMode, wrapMode, weight);
    }

    /// <summary>At once, stopping all others.</summary>
    public void StartAnimation(Clip? clip)
    {
        // A missing clip changes nothing: what plays goes on, and a waiting clip keeps waiting.
        if (GetAnimationState(clip) is not { } state)
            return;
        SetClipAsDefault(state);
        InternalStartAnimation(state);
    }

    /// <summary>An additive clip is laid over what plays; any other takes its place gradually.</summary>
    public void StartFadeAnimation(Clip? clip)
    {
        if (GetAnimationState(clip) is not { } state)
            return;
        SetClipAsDefault(state);
        InternalStartFadeAnimation(state);
    }

    /// <summary>Fades into the next clip when the other has ended, or as soon as nobody sees the model.</summary>
    public void StartFadeAnimationQueued(Clip? nextClip, Clip? waitingClip, bool ignoreInvisibility = false)
    {
        if (GetAnimationState(nextClip) is not { } next)
            return;
        SetClipAsDefault(next);
        var waiting = GetAnimationState(waitingClip);
        if (waiting != null)
            CheckAnimationIsNotLoop(waiting);
        InternalStartFadeAnimationQueued(next, waiting, ignoreInvisibility);
    }

    public void StartQueueAnimations(Clip? clip, Clip? nextClip, bool ignoreInvisibility = false)
    {
        // Without the first clip there is nothing to wait for, so the next one starts at once.
        if (GetAnimationState(clip) is not { } first)
        {
            StartAnimation(nextClip);
            return;
        }
        CheckAnimationIsNotLoop(first);
        InternalStartAnimation(first);
        // Has to follow the start of the first clip. Starting drops any waiting clip, and the wait
        // needs the first clip to be enabled already.
        Follow(first, nextClip, ignoreInvisibility);
    }

    /// <summary>With a negative speed the first clip plays backwards from its end.</summary>
    public void StartQueueFadeAnimations(Clip? clip, Clip? nextClip, bool ignoreInvisibility = false, float speed = 1)
    {
        if (GetAnimationState(clip) is not { } first)
        {
            StartFadeAnimation(nextClip);
            return;
        }
        // The speed stays on the state after this call; TuneAnimation does not reset it.
        first.Speed = speed;
        // Played backwards from time 0 the clip would have nothing left to show. With a length of
        // 2 and a speed of -1 it runs from 2 down to 0.
        if (speed < 0)
            first.Time = first.Length;
        CheckAnimationIsNotLoop(first);
        InternalStartFadeAnimation(first);
        Follow(first, nextClip, ignoreInvisibility);
    }

    /// <summary>What waited for this clip begins now.</summary>
    public void StopAnimation(Clip? clip)
    {
        if (GetAnimationState(clip) is not { } state)
            return;
        // If the stopped clip is the one waited for, its follower fades in here. If it is the
        // follower itself, the wait is dropped and nothing comes after.
        StopFadeAnimationQueued(state);
        Animation.Stop(state.Name);
        // While another clip waits for this one, that clip is normally the default already, and it
        // stays so.
        if (Animation.DefaultClip == clip)
            Animation.DefaultClip = null;
    }

    public void StopAllAnimations()
    {
        StopFadeAnimationQueued();
        // The player is set only in OnCreated, so a call before that has nothing to stop.
        if (Animation == null)
            return;
        Animation.Stop();
        Animation.DefaultClip = null;
    }

    public bool IsPlayingAnimation(Clip? clip) => Animation != null && clip != null && Animation.IsPlaying(clip.Name);

    /// <summary>No clip follows any more.</summary>
    public void Free() => StopAllRoutines();

    protected override void OnCreated()
    {
        var found = GetComponentInChildren<ClipPlayer>();
        m_animationIsFake = found == null;
        if (m_animationIsFake)
            SCDebug.ErrorContext($"{GetType().Name}::Model '{Name}' does not have an Animation component",
                $"{GetType().Name}::Prefab does not have an Animation component", SceneObject);
        // An empty player lets the other methods run on a model without clips; their lookups then
        // find no state.
        Animation = found != null ? found : SceneObject.AddComponent<ClipPlayer>();
    }

    protected void Debug(string message) => SCDebug.WarningContext($"{GetType().Name}.{message}", this);

    protected ClipState? GetAnimationState(Clip? clip)
    {
        if (clip == null || Animation == null)
            return null;
        // The lookup goes by name, so a different clip object with the same name finds the same
        // state.
        var state = Animation[clip.Name];
        if (state == null && !m_animationIsFake)
            SCDebug.ErrorContext(
                $"{GetType().Name}::Animation clip with name '{clip.Name}' is not found in the model '{Name}'. Probably animation clip belongs to another model",
                $"{GetType().Name}::Animation clip is not found in the model. Probably animation clip belongs to another model", SceneObject);
        return state;
    }

    private void Follow(ClipState first, Clip? nextClip, bool ignoreInvisibility)
    {
        var next = GetAnimationState(nextClip);
        // The follower becomes the default while the first clip still plays. Without a follower
        // the first clip takes that place itself.
        SetClipAsDefault(next ?? first);
        if (next != null)
            InternalStartFadeAnimationQueued(next, first, ignoreInvisibility);
    }

    private void SetClipAsDefault(ClipState state)
    {
        // An additive clip only lies over another one, so it never replaces the default.
        if (state.Blend == ClipBlend.Blend)
            Animation.DefaultClip = state.Clip;
    }

    private void CheckAnimationIsNotLoop(ClipState state)
    {
        // A looped clip does not end by itself, so its follower would be held up until the wait is
        // given up. This only reports it; the clip is queued all the same.
        if (state.Wrap is ClipWrap.Loop or ClipWrap.PingPong)
            SCDebug.ErrorContext($"Animation '{state.Name}' in queue cannot be looped (model='{Name}')", "Animation in queue cannot be looped", SceneObject);
    }

    private void InternalStartAnimation(ClipState state)
    {
        StopFadeAnimationQueued();
        Animation.Play(state.Name);
    }

    private void InternalStartFadeAnimation(ClipState state)
    {
        // An additive clip leaves a waiting clip alone, because what that one waits for plays on
        // beneath it.
        if (state.Blend != ClipBlend.Additive)
            StopFadeAnimationQueued();
        FadeIn(state);
    }

    /// <summary>
    /// Leaves the queue untouched, so the waiting routine can call it without stopping itself.
    /// </summary>
    private void FadeIn(ClipState state)
    {
        if (state.Blend == ClipBlend.Additive)
            Animation.Blend(state.Name, 1);
        else
            Animation.CrossFade(state.Name, m_fadeLength);
    }

    private void InternalStartFadeAnimationQueued(ClipState next, ClipState? waiting, bool ignoreInvisibility)
    {
        // Covers a missing clip, one that has already ended and an inactive model; in each case
        // the next clip fades in without a routine.
        if (waiting is not { Enabled: true } || !SceneObject.ActiveInHierarchy)
        {
            InternalStartFadeAnimation(next);
            return;
        }
        // Must come before the new pair is stored, since it clears that field.
        StopFadeAnimationQueued();
        var info = new StartFadeAnimationQueuedInfo(next, waiting, ignoreInvisibility);
        m_fadeAnimationQueuedInfo = info;
        StartRoutine(StartFadeAnimationQueuedCoroutine(info), QueuedFade);
    }

    private void StopFadeAnimationQueued()
    {
        m_fadeAnimationQueuedInfo = null;
        StopRoutine(QueuedFade);
    }

    private void StopFadeAnimationQueued(ClipState stopped)
    {
        if (m_fadeAnimationQueuedInfo is not { } info || (stopped != info.WaitingAnim && stopped != info.NextAnim))
            return;
        StopFadeAnimationQueued();
        if (stopped == info.WaitingAnim)
            FadeIn(info.NextAnim);
    }

    private IEnumerator StartFadeAnimationQueuedCoroutine(StartFadeAnimationQueuedInfo info)
    {
        var startTime = Clock.Time;
        yield return RoutineWait.EndOfFrame;
        while (info.WaitingAnim.Enabled)
        {
            yield return RoutineWait.EndOfFrame;
            // A pause starts the count afresh: after 20 seconds of waiting and a pause, the full
            // 30 are granted again.
            if (ClientBattleContext.IsGraphicPaused)
                startTime = Clock.Time;
            else if (!IsWorthWaiting(info, Clock.Time - startTime))
                break;
        }
        // Reached whether the clip has ended or the wait was given up, so the follower is not
        // lost.
        FadeIn(info.NextAnim);
    }

    private bool IsWorthWaiting(StartFadeAnimationQueuedInfo info, float waited)
    {
        const string TooLong = "Too long wait for the animation is finished";
        // With no renderable set, the model counts as visible.
        if (!Animation.IsActiveAndEnabled || (!info.IgnoreInvisibility && m_entityRenderable is { IsRendererVisible: false }))
            return false;
        // A wait of 29.9 goes on; at 30 it is reported as an error and ended.
        if (waited < LongestWait)
            return true;
        SCDebug.ErrorContext($"{TooLong} (time={waited:0.###}, nextAnim='{info.NextAnim.Name}', waitingAnim='{info.WaitingAnim.Name}', model='{Name}', " +
            $"playedAnimations=[{GetPlayedAnimations(true)}], enabled={Animation.Enabled}, activeInHierarchy={Animation.SceneObject.ActiveInHierarchy})",
            TooLong, SceneObject);
        return false;
    }

    private readonly record struct StartFadeAnimationQueuedInfo(ClipState NextAnim, ClipState WaitingAnim, bool IgnoreInvisibility);
}
