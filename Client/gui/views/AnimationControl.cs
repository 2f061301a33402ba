/*
 * Moves a panel in and out by sampling clips itself, frame by frame. The public play methods look
 * up a clip by AnimationType and hand it to PlayAnimation, which ends any clip still running, then
 * starts the Play routine or, with nothing to play, calls back at once. StopAnimation is the one
 * place where a started clip's callback is called, whether the clip ran out, was replaced or the
 * panel was hidden. AnimPartialLooper is independent of this and only rewinds a clip.
 */
namespace com.stonecrow.vyr.gui;

/// <summary>
/// Plays the clips by which a panel comes and goes, and keeps touches off it meanwhile. Every callback is called, also when its clip is
/// cut short.
/// </summary>
public class AnimationControl : SceneComponent
{
    private const string m_animationPath = "Design/Interface/Animations/{0}.anim";
    private const float BlockerZ = -300;

    [FromTemplate] public PanelAniType AnimationType = PanelAniType.Full_Panel;
    [FromTemplate] public bool IsAutoPlay;
    [FromTemplate] public AudioFile.PanelTransition TransitionSound;

    private BoxCollider? m_collider;
    private Action? m_callBack;

    /// <summary>
    /// The values run from 1 to 5, then 8 and 9. Any other number has no clips, so playing it only
    /// calls back.
    /// </summary>
    public enum PanelAniType
    {
        Main_Panel_Left = 1, Main_Panel_right, Main_Panel_Normal, Full_Panel, Full_Panel_No_Exit,
        Pop_Panel1 = 8, Pop_Panel2,
    }

    public bool IsPlaying { get; private set; }

    private (string? Opening, string? Closing) Clips => AnimationType switch
    {
        PanelAniType.Main_Panel_Left => ("anim_interface_share_main_enter_right", "anim_interface_share_main_exit_left"),
        PanelAniType.Main_Panel_right => ("anim_interface_share_main_enter_left", "anim_interface_share_main_exit_right"),
        PanelAniType.Main_Panel_Normal => ("anim_interface_share_main_enter", null),
        PanelAniType.Full_Panel => ("anim_interface_share_enter", "anim_interface_share_exit"),
        PanelAniType.Full_Panel_No_Exit => ("anim_interface_share_enter", null),
        PanelAniType.Pop_Panel1 => ("anim_interface_pulse_C_start_01", null),
        PanelAniType.Pop_Panel2 => ("anim_interface_pulse_C_start_02", "anim_interface_pulse_C_end_02"),
        _ => default,
    };

    public void PlayOpenAnimation(Action? onOpenAniEnd = null) => PlayAnimation(Clips.Opening, onOpenAniEnd);

    public void PlayCloseAnimation(Action? onCloseAniEnd = null) => PlayAnimation(Clips.Closing, onCloseAniEnd);

    public void SetSoundType(int type) => TransitionSound = (AudioFile.PanelTransition)type;

    public void PlaySound(AudioFile.PanelTransition type)
    {
        if (!Enum.IsDefined(type))
            SCDebug.DebugFmt("sound id error, id : {0}", type);
        else if (type != AudioFile.PanelTransition.Int_none)
            AudioHelper.PlaySound(type);
    }

    /// <summary>
    /// The blocker is made only for an object with a UIPanel and no collider of its own. Otherwise
    /// m_collider stays null and Block changes IsPlaying alone.
    /// </summary>
    protected override void OnCreated()
    {
        if (GetComponent<BoxCollider>() != null || !GetComponent<UIPanel>().IsAlive(out var panel))
            return;
        m_collider = SceneObject.AddComponent<BoxCollider>();
        (m_collider.Size, m_collider.Center, m_collider.Enabled) = (new(panel.Width, panel.Height, 0), new(0, 0, BlockerZ), false);
    }

    protected override void OnEnabled()
    {
        if (IsAutoPlay)
            PlayOpenAnimation();
    }

    protected override void OnDisabled()
    {
        if (this != null)
            StopAnimation();
    }

    /// <summary>A panel that is hidden has nothing to show, and is done at once.</summary>
    private void PlayAnimation(string? aniName, Action? callBack)
    {
        // Must come before m_callBack is set below, or it would call the new callback instead of
        // the one still waiting.
        StopAnimation();
        // The clip is looked up last, so a hidden panel doesn't load one. An asset that can't be
        // loaded is treated like a type without a clip.
        if (aniName == null || !SceneObject.ActiveInHierarchy || FindClip(aniName) is not { } state)
        {
            callBack?.Invoke();
            return;
        }
        m_callBack = callBack;
        PlaySound(TransitionSound);
        StartRoutine(Play(state));
    }

    private ClipState? FindClip(string aniName)
    {
        var player = SceneObject.GetComponentOrAdd<ClipPlayer>();
        // The clip is loaded only the first time; after that the player holds it under its name.
        if (player[aniName] == null && Assets.Load<Clip>(string.Format(m_animationPath, aniName)).IsAlive(out var clip))
            player.AddClip(clip, aniName);
        return player[aniName];
    }

    /// <summary>Runs on real time, since panels also open while the game stands still.</summary>
    private IEnumerator Play(ClipState state)
    {
        Block(true);
        // When a clip is cut short, the cleanup depends on the stopped routine being disposed,
        // which is what runs the finally block.
        try
        {
            // A clip of 0.5 seconds at 0.2 a frame is shown at 0, 0.2 and 0.4. Its very end isn't
            // sampled here; ShowAtRest sets the final pose.
            for (float time = 0; time < state.Length; time += Clock.RealDelta)
            {
                ShowMoment(state, time);
                yield return null;
            }
        }
        finally
        {
            Block(false);
            ShowAtRest();
        }
        // Follows ShowAtRest without a wait. After a closing clip the panel is back in its open
        // pose, and an owner that hides it in the callback does so in the same step.
        StopAnimation();
    }

    private void ShowMoment(ClipState state, float time)
    {
        (state.Enabled, state.Time) = (true, time);
        // The state is enabled just for this sample, so the player doesn't move the clip on by
        // itself between frames.
        GetComponent<ClipPlayer>()!.Sample();
        state.Enabled = false;
    }

    /// <summary>However a clip ends, the panel is left as it stands when it is open: it may be shown again without one.</summary>
    private void ShowAtRest()
    {
        if (this != null && Clips.Opening is { } opening && FindClip(opening) is { } state)
            ShowMoment(state, state.Length);
    }

    private void StopAnimation()
    {
        StopAllRoutines();
        var callBack = m_callBack;
        // Cleared before the call: a callback that hides the panel comes back here through
        // OnDisabled, and must not be called a second time.
        m_callBack = null;
        callBack?.Invoke();
    }

    private void Block(bool blocks)
    {
        IsPlaying = blocks;
        if (m_collider != null)
            m_collider.Enabled = blocks;
    }
}

/// <summary>An event of the clip sends it back to a point, so that its tail repeats.</summary>
public class AnimPartialLooper : SceneComponent
{
    [FromTemplate] public ClipPlayer Anim = null!;
    [FromTemplate] public string ClipName = "";
    [FromTemplate] public float LoopStartPoint;

    /// <summary>
    /// The point is a fraction of the clip's length: 0.25 in a clip of 2 seconds goes back to 0.5
    /// seconds. Anim must hold a clip named ClipName.
    /// </summary>
    public void OnTriggered() => Anim[ClipName]!.NormalizedTime = LoopStartPoint;
}
