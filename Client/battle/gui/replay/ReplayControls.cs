/*
 * Controls the playback of a replay: speed, pause, restart, exit and progress. The speed and pause
 * buttons go through the controller, which owns the pause and sets the length of the logic's tick.
 * They show which of them is chosen by reading the clock's scale each frame, so they keep no state
 * in common and follow changes made elsewhere.
 */
namespace com.stonecrow.vyr.scenes.battle.gui.replay;

/// <summary>Speed and pause of a replay. The speed is the length of the logic's tick.</summary>
public class GUIBattleReplayControler : SceneComponent
{
    private const int LongestTick = 1000;

    /// <summary>Played forward it folds the controls away.</summary>
    [FromTemplate] private Tween m_fold = null!;
    [FromTemplate] private SceneObject m_buttonExpand = null!;
    [FromTemplate] private SceneObject m_not_editor = null!;
    [FromTemplate(Optional = true)] private BattleReplayEditor? m_replayEditor;

    private readonly LogicPause m_pause = new();

    public bool IsPaused => m_pause.IsPaused;

    /// <summary>
    /// With a default of 200 ms, double speed gives 100. The clamp keeps at least 1 ms; a speed of
    /// 0 divides to infinity and ends at LongestTick.
    /// </summary>
    public static int TickMilliseconds(float speed) => (int)Math.Clamp(MathF.Round(LogicThread.ProcessLogicTimeoutDefault / speed), 1, LongestTick);

    public void Initiate()
    {
        SceneObject.SetActive(BattleStartModeHelper.IsReplay || ClientBattleContext.IsEditorReplay);
        m_not_editor.SetActive(BattleStartModeHelper.IsReplay);
        if (ClientBattleContext.IsEditorReplay && m_replayEditor != null)
        {
            m_replayEditor.SceneObject.SetActive(true);
            m_replayEditor.Initiate(this);
        }
        ShowAndExpand();
    }

    public void SetSpeed(float speed)
    {
        if (LogicThread.ProcessLogicTimeout == TickMilliseconds(speed))
            return;
        SCDebug.Info($"BattleReplay::Set speed x{speed:0.##}");
        LogicThread.ProcessLogicTimeout = TickMilliseconds(speed);
    }

    public void Pause()
    {
        // In an editor replay the pause button works as a switch, so a second press resumes.
        if (IsPaused && ClientBattleContext.IsEditorReplay)
            Resume();
        else
            m_pause.Pause();
    }

    public void Resume() => m_pause.Resume();

    public void ShowAndExpand() => Fold(false);

    public void HideAndTurn() => Fold(true);

    /// <summary>
    /// Gives back the pause held by this object, so that it doesn't outlast the controls.
    /// </summary>
    protected override void OnDestroyed() => Resume();

    private void Fold(bool isFolded)
    {
        m_fold.Play(isFolded);
        m_buttonExpand.SetActive(isFolded);
    }
}

public class GUIBattleReplaySpeed : SceneComponent
{
    private const float Fastest = 100;

    [FromTemplate] private float m_speed;
    [FromTemplate] private SceneObject m_chosen = null!;

    /// <summary>In this order: resuming sets the time scale to 1.</summary>
    public void OnClick()
    {
        Hud.GUI2D.ReplayControler.SetSpeed(m_speed);
        Hud.GUI2D.ReplayControler.Resume();
        Clock.Scale = m_speed;
    }

    protected override void OnCreated()
    {
        if (m_speed is <= 0 or > Fastest)
            SCDebug.ErrorContext("Invalid speed", this);
    }

    /// <summary>
    /// Exact comparison of floats works here because OnClick assigns this very field to the scale.
    /// </summary>
    protected override void OnUpdate() => m_chosen.SetActive(Clock.Scale == m_speed);

    protected override void OnDestroyed() => Clock.Scale = 1;
}

public class GUIBattleReplayPause : SceneComponent
{
    [FromTemplate] private SceneObject m_chosen = null!;

    public void OnClick() => Hud.GUI2D.ReplayControler.Pause();

    protected override void OnUpdate() => m_chosen.SetActive(Clock.Scale == 0);
}

public class GUIBattleReplayRestart : SceneComponent
{
    /// <summary>
    /// Lets a single restart through; further clicks on this button return early.
    /// </summary>
    private bool m_isRestarted;

    public void OnClick()
    {
        if (!Hud.Changed(ref m_isRestarted, true))
            return;
        Hud.GUI2D.TopCollider.SetActive(true);
        Hud.GUI2D.ReplayControler.Resume();
        Hud.Screen.Starter.ReplayRestart();
    }
}

public class GUIBattleReplayExit : SceneComponent
{
    public void OnClick() => Hud.Screen.InputKeyManager.ShowBattleFinishDialog(false, false);
}

public class GUIBattleReplayProgressBar : SceneComponent
{
    [FromTemplate] private UIProgressBar m_progress = null!;
    [FromTemplate] private UILabel m_lbl = null!;

    private int m_tick = -1;

    protected override void OnCreated()
    {
        m_lbl.SceneObject.SetActive(ClientBattleContext.IsEditorReplay);
        // Without a description the bar stays hidden unless this is an editor replay, which is why
        // the update can take the description as present.
        SceneObject.SetActive(ClientBattleContext.Description != null || ClientBattleContext.IsEditorReplay);
    }

    protected override void OnUpdate()
    {
        int target = ClientBattleContext.ResumptionTick;
        // A normal replay measures time against its duration. An editor replay counts ticks up to
        // the resumption tick: at tick 450 with a target of 300 it shows 300/300.
        if (!ClientBattleContext.IsEditorReplay)
            m_progress.Value = Math.Clamp(BattleTimeUtils.TickTime / Math.Max(ClientBattleContext.Description!.Duration, 1), 0, 1);
        else if (Hud.Changed(ref m_tick, Math.Min(ClientBattleContext.CurrentTick, target)))
            (m_progress.Value, m_lbl.Text) = ((float)m_tick / Math.Max(target, 1), $"{m_tick}/{target}");
    }
}
