/*
 * Shows who holds or is capturing flags, boxes and check points. The flag's area draws a capture
 * ring and a bonus ring, its stick repaints the cloth, the bonus area fills with progress, and the
 * arrow turns to the camera. Colours come from a ClientBattleSide, where null means neutral in
 * most places. The two areas are reusable, so they let go of their side in Destroy and must be set
 * up again for the next use.
 */
namespace com.stonecrow.vyr.scenes.battle.entities.components;

/// <summary>The two rings of a flag: one shows its capture, a wider one how far its bonus reaches.</summary>
public sealed class ClientFlagAreaComponent : StagehandUsageCheckable, IReusable
{
    /// <summary>The radii in cells for which the template is drawn.</summary>
    public const int DEFAULT_CAPTURE_RADIUS = 2, DEFAULT_ASSIST_RADIUS = 8;

    [FromTemplate] private Clip m_clipCaptureShow = null!, m_clipCaptureHide = null!, m_clipAssistShow = null!, m_clipAssistHide = null!;
    [FromTemplate] private ClipPlayer m_animationCapture = null!, m_animationAssist = null!;
    /// <summary>
    /// The two sprites are halves of one ring: the first shows the progress, the second the rest.
    /// </summary>
    [FromTemplate] private UISprite m_timerSprite0 = null!, m_timerSprite1 = null!;
    [FromTemplate] private Transform m_areaCapture = null!, m_areaAssist = null!;
    [FromTemplate] private Color m_neutralColor = Color.White;

    /// <summary>Without a side the progress keeps its colour.</summary>
    public ClientBattleSide? ProgressSide
    {
        get;
        set
        {
            field = value;
            // Keeping the colour lets the ring run empty in the colour of the side that was
            // capturing.
            if (value != null)
                m_timerSprite0.Color = value.Appearance.OtherColor;
        }
    }

    public float TimerProgress
    {
        get => m_timerSprite0.FillAmount;
        // The parts add up to a full ring: a progress of 0.3 fills the first sprite to 0.3 and the
        // second to 0.7.
        set => (m_timerSprite0.FillAmount, m_timerSprite1.FillAmount) = (value, 1 - value);
    }

    /// <summary>
    /// An area may come back from the pool with the colour of its last flag, so it starts neutral.
    /// </summary>
    public void Create() => SetCaptureSide(null);

    public void Destroy() => ProgressSide = null;

    /// <summary>Both rings begin hidden, neutral and empty.</summary>
    public void Initiate(ClientFlag flag)
    {
        // With a radius of 2 the scale is 2.5 / 2.5 = 1, the size as drawn; a radius of 3 gives
        // 3.5 / 2.5 = 1.4. Half a cell is added on both sides because the ring is centred in the
        // flag's cell.
        m_areaCapture.LocalScale = RingScale(flag.CaptureRadius, DEFAULT_CAPTURE_RADIUS);
        m_areaAssist.LocalScale = RingScale(flag.BonusRaidus, DEFAULT_ASSIST_RADIUS);
        HideAtOnce(m_animationCapture, m_clipCaptureHide);
        HideAtOnce(m_animationAssist, m_clipAssistHide);
        TimerProgress = 0;
    }

    public void SetCaptureSide(ClientBattleSide? side) => m_timerSprite1.Color = side?.Appearance.OtherColor ?? m_neutralColor;

    public void ShowCapture() => m_animationCapture.Play(m_clipCaptureShow.Name);

    public void HideCapture() => m_animationCapture.Play(m_clipCaptureHide.Name);

    public void ShowAssist() => m_animationAssist.Play(m_clipAssistShow.Name);

    public void HideAssist() => m_animationAssist.Play(m_clipAssistHide.Name);

    /// <summary>A radius counts from the edge of the flag's own cell.</summary>
    private static Vector3 RingScale(int radius, int drawnRadius) => new((radius + 0.5f) / (drawnRadius + 0.5f));

    private static void HideAtOnce(ClipPlayer player, Clip hide)
    {
        player.Play(hide.Name);
        // Jumps to the end of the hide clip. The clip has to be playing first for its state to
        // count when sampled.
        player[hide.Name]!.NormalizedTime = 1;
        // Applies the pose now instead of at the next animation update, so the rings are not seen
        // for a moment.
        player.Sample();
    }
}

/// <summary>The pole of a flag. For a new owner the cloth goes down and comes up again in his colour.</summary>
public sealed class ClientFlagStickComponent : SceneComponent
{
    private const float RecolorDelay = 0.2f;

    [FromTemplate(Optional = true)] private Clip? m_clipIdle, m_clipRise, m_clipDown;
    [FromTemplate] private Material m_material = null!;

    private ClipPlayer? m_animation;
    private Material m_workMaterial = null!;
    private ClientBattleSide? m_side;

    public void Initiate()
    {
        RecolorFlag();
        if (m_animation != null && m_clipIdle != null)
            m_animation.Play(m_clipIdle.Name);
    }

    public void SetSide(ClientBattleSide? side)
    {
        // Setting the same side again must not lower the cloth. This also covers null on a fresh
        // stick, whose side is null from the start.
        if (side == m_side)
            return;
        m_side = side;
        // A model that lacks the player or one of the clips cannot move its cloth, so it merely
        // changes colour after the short fixed delay.
        if (m_animation == null || m_clipDown == null || m_clipRise == null || m_clipIdle == null)
        {
            StartRoutine(RecolorAfter(RecolorDelay));
            return;
        }
        m_animation.Play(m_clipDown.Name);
        m_animation.Queue(m_clipRise.Name);
        m_animation.Queue(m_clipIdle.Name);
        // The colour changes when the down clip ends, while the cloth is lowered and before the
        // queued rise clip brings it up.
        StartRoutine(RecolorAfter(m_clipDown.Length));
    }

    protected override void OnCreated()
    {
        m_animation = GetComponent<ClipPlayer>();
        // A copy of its own, shared by the stick's renderers, inactive ones included. Recolouring
        // the template's material would change the other flags as well.
        m_workMaterial = new(m_material);
        foreach (var renderer in GetComponentsInChildren<Renderer>(true))
            renderer.SharedMaterial = m_workMaterial;
    }

    /// <summary>
    /// A material created in code is not freed along with the object that uses it.
    /// </summary>
    protected override void OnDestroyed() => SceneObject.DestroyNow(m_workMaterial);

    private IEnumerator RecolorAfter(float seconds)
    {
        yield return Yielders.ForSeconds(seconds);
        // The side is read now, not when the routine began. If the owner changes twice in quick
        // succession, both routines paint the latest one.
        RecolorFlag();
    }

    private void RecolorFlag()
    {
        // The saturation look stands for no owner and the recolouring for an owner. Each branch
        // turns the other's keyword off, or both effects would mix after a change.
        if (m_side == null)
        {
            m_workMaterial.DisableKeyword("SC_RECOLORING_ON");
            m_workMaterial.EnableKeyword("SC_SATURATION_ON");
            return;
        }
        m_workMaterial.DisableKeyword("SC_SATURATION_ON");
        BattleEmberUtils.InitiateHueRecoloringMaterial(m_workMaterial, m_side.Appearance.BuildingHue, m_side.Appearance.Index);
    }
}

/// <summary>The area around a box or a check point, filling in the colour of the side that captures it.</summary>
public sealed class ClientBonusBoxAreaComponent : StagehandUsageCheckable, IReusable
{
    [FromTemplate] private ClipPlayer m_animation = null!;
    [FromTemplate] private Clip m_clipAreaShow = null!, m_clipAreaTake = null!;
    [FromTemplate] private UISprite m_progressSprite = null!;

    public ClientBattleSide? CaptureSide { get; private set; }

    public float CaptureProgress => m_progressSprite.FillAmount;

    public void Create()
    {
    }

    public void Destroy() => CaptureSide = null;

    public void SetCaptureProgress(ClientBattleSide? side, float progress)
    {
        CaptureSide = side;
        // Without a side the sprite takes the screen's neutral colour, so an area from the pool
        // does not show its last captor.
        m_progressSprite.Color = side?.Appearance.OtherColor ?? ClientBattleContext.Screen.NeutralSideAppearance.OtherColor;
        m_progressSprite.FillAmount = progress;
    }

    public void PlayAreaShow() => m_animation.Play(m_clipAreaShow.Name);

    /// <summary>Afterwards the area goes back to the pool by itself.</summary>
    public void PlayAreaTake()
    {
        // Fills the area completely in the colour of the last side, however far the progress had
        // come.
        SetCaptureProgress(CaptureSide, 1);
        // An inactive object cannot run a routine, so the wait for the clip would never end and
        // the area would not return to the pool.
        if (!SceneObject.ActiveSelf)
        {
            SelfDestroy();
            return;
        }
        m_animation.Play(m_clipAreaTake.Name);
        StartRoutine(GroundActions.AfterClips(m_animation, SelfDestroy));
    }

    public void SelfDestroy() => GroundActions.GiveBack(this);
}

/// <summary>The arrow above a box that the player may take.</summary>
public sealed class ClientBonusBoxTakeableArrowComponent : StagehandUsageCheckable
{
    /// <summary>
    /// Repeated on every update because the camera may move while the arrow is shown.
    /// </summary>
    protected override void OnUpdate() => GroundActions.FaceCamera(Transform);
}
